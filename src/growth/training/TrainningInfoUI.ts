/*
 * Lays out the chosen dragon's card above three cards with kinds of training. `kind` builds each
 * card from the same parts and puts its key into the variable names, through which the mediator
 * fills in time, gains and price.
 */
import { layout } from '../../engine';
import { HeroCard } from '../../social/cards/HeroCard';
import { button, card, inks, label, page, picture, priceLine, roundButton, STAGE, words } from '../../ui/parts';

/**
 * The cards start 230 px apart, which leaves 4 px between them.
 */
const WIDTH = 226;
const caption = { x: 16, fontSize: 20, color: inks.quiet } as const;
/**
 * The column ends at 112 + 98 = 210, which leaves 16 px to the edge, as much as the captions have
 * on the left.
 */
const value = { x: 112, width: 98, align: 'right', color: inks.value, font: 'digits', bold: true } as const;

/**
 * The `const` type parameters keep the names as literal types, so that the view gets typed fields
 * such as `label_JuniorTime`. Key and button name are separate because they can differ, as with
 * `Height` and `btn_High`.
 */
const kind = <const K extends string, const B extends string>(
  key: K,
  name: B,
  title: string,
  emblem: string,
  coin: string,
  x: number,
) =>
  ({
    type: 'Box',
    props: { x, y: 660, width: WIDTH, height: 494 },
    child: [
      card(0, 0, WIDTH, 494),
      picture(`training/trainingInfo/icon_xlc_${emblem}py.png`, { x: WIDTH / 2, y: 12, anchorX: 0.5 }),
      words('训练时长：', { ...caption, y: 182 }),
      label(`label_${key}Time`, { ...value, y: 180, fontSize: 23 }),
      words('宠物经验：', { ...caption, y: 222 }),
      words('技能经验：', { ...caption, y: 256 }),
      label(`label_${key}Get`, { ...value, y: 220, fontSize: 23, leading: 10 }),
      priceLine(`lab_${key}Price`, `comp/${coin}.png`, 28, 316),
      {
        ...button(name, title, 'jade', { x: 18, y: 380, width: 190, height: 84 }),
        // The touch area covers the whole card.
        child: [{ type: 'Rect', renderType: 'hit', props: { x: -18, y: -380, width: WIDTH, height: 494 } }],
      },
    ],
  }) as const;

/** The selected dragon, and three kinds of training with their gains and prices. */
export class TrainningInfoUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    picture('unpack/training/img_trainingBg.png', { mouseEnabled: true }),
    { type: 'View', runtime: HeroCard, var: 'infoUi', props: { x: 190, y: 128, scaleX: 0.66, scaleY: 0.66 } },
    page(14, 630, 722, 560),
    kind('Junior', 'btn_Junior', '初级训练', 'cj', 'icon_beike', 32),
    kind('Middle', 'btn_Middle', '中级训练', 'hj', 'icon_zhenszhu', 262),
    kind('Height', 'btn_High', '高级训练', 'zj', 'icon_zhenszhu', 492),
    roundButton('btn_Exit', 'common/btn_back.png', 664, 108),
  ],
}) {}
