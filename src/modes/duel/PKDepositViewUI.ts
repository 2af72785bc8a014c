/*
 * Lays out the choice between a free duel, one for gold and one for gems. `kind` builds the frame
 * and pictures that the three cards share, and each button then adds its own labels. The mediator
 * reacts to the buttons but writes no text, so the amounts on display are the ones given here.
 */
import { layout } from '../../engine';
import { inks, label, page, picture, roundButton, titleStyle, words } from '../../ui/parts';

/**
 * Shared by the two price labels, which add x, width and text.
 */
const price = { y: 296, fontSize: 29, align: 'center', font: 'digits', bold: true } as const;

/** `art` is part of the picture names. */
const kind = (title: string, x: number, banner: string, art: string) =>
  ({
    props: { x, y: 154, width: 200, height: 350 },
    child: [
      picture(`pk/img_bg_${art}jd.png`, {}),
      picture(`pk/btn_jd_${banner}.png`, { y: 224 }),
      words(title, { y: 231, width: 200, align: 'center', ...titleStyle(28) }),
      picture(`pk/img_bg_${banner === 'gj' ? 'gj' : art}.png`, { x: 10, y: 290 }),
    ],
  }) as const;

/**
 * Each button spreads its card first and then sets `child` again. The later `child` replaces the
 * spread one, so it has to repeat the card's pictures before adding labels.
 */
const free = kind('友谊决斗', 26, 'yy', 'yy');
const gold = kind('初级决斗', 228, 'cj', 'cj');
/**
 * The one card whose `banner` and `art` differ. Its background uses 'hj', while the picture at the
 * bottom follows the banner 'gj' through the condition in `kind`.
 */
const gems = kind('高级决斗', 430, 'gj', 'hj');

/**
 * The coin stands left of the price, whose label starts at 70.
 */
const coin = (skin: string) => picture(`comp/${skin}.png`, { x: 30, y: 294 });

/** The three kinds of duel. */
export class PKDepositViewUI extends layout({
  type: 'View',
  props: { width: 657, height: 550 },
  child: [
    page(0, 0, 657, 550),
    words('请选择并交纳决斗押金', {
      ...{ y: 44, width: 657, align: 'center' },
      ...{ font: 'title', fontSize: 34, color: inks.head },
    }),
    words('战败方押金将被扣除作为公证费和胜者奖励', {
      ...{ y: 98, width: 657, align: 'center' },
      ...{ fontSize: 22, color: inks.quiet },
    }),
    {
      type: 'Button',
      var: 'btnFree',
      ...free,
      child: [
        ...free.child,
        label('lblFree', { y: 299, width: 200, align: 'center', text: '（免费）', fontSize: 26, bold: true }),
      ],
    },
    {
      type: 'Button',
      var: 'btnGold',
      ...gold,
      child: [...gold.child, coin('icon_beike'), label('lblGold', { x: 70, width: 104, text: 'x1000', ...price })],
    },
    {
      type: 'Button',
      var: 'btnGems',
      ...gems,
      child: [...gems.child, coin('icon_zhenszhu'), label('lblGems', { x: 70, width: 104, text: 'x10', ...price })],
    },
    roundButton('btnRule', 'pk/icon_xq.png', -6, -8),
    roundButton('btnClose', 'common/btn_close.png', 592, -12),
  ],
}) {}
