/*
 * Lays out the quick adventure window: a card with the current gate, the earnings and the number
 * left, then the button and its price. The named labels have no text here, because
 * QuickAdventureMediator fills them from the player's data.
 */
import { layout } from '../../engine';
import { banner, button, card, cover, inks, label, page, priceLine, roundButton, words } from '../../ui/parts';

/**
 * Spread into each caption of the card, so they all start at x 148 and differ only in y.
 */
const title = { x: 148, color: inks.head, bold: true } as const;

/**
 * The gem icon and its number sit in the box `img_ShowGems`, so hiding that box removes both when
 * the adventure is free.
 */
export class QuickAdventureUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Shade'),
    page(75, 400, 600, 530),
    ...banner('lab_Title', '快速冒险', 352),
    card(115, 458, 520, 262),
    words('当前关卡:', { ...title, y: 480 }),
    label('lab_curGate', { x: 268, y: 480, width: 350 }),
    words('冒险收益:', { ...title, y: 530 }),
    label('lab_baseTime', { x: 268, y: 530, width: 350, color: inks.value, bold: true }),
    label('lab_proMin', { x: 148, y: 576, width: 456, height: 70, fontSize: 22, leading: 6, wordWrap: true }),
    words('当前剩余次数:', { ...title, y: 664 }),
    label('lba_surplusNum', { x: 312, y: 664, width: 60, color: inks.value, font: 'digits', bold: true }),
    words('(获得贵族等级可获得更多次数)', {
      x: 115,
      y: 734,
      width: 520,
      fontSize: 20,
      align: 'center',
      color: inks.quiet,
    }),
    button('btn_Go', '', 'gold', { x: 275, y: 770, width: 200 }),
    {
      type: 'Box',
      var: 'img_ShowGems',
      props: { x: 290, y: 852 },
      child: [priceLine('lab_Gems', 'comp/icon_zhenszhu.png', 0, 0)],
    },
    roundButton('btn_Close', 'common/btn_close.png', 618, 384, { name: 'btnClose' }),
  ],
}) {}
