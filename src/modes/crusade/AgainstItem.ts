/*
 * Draws the card of one crusade target: map picture, name, suggested power, stars and up to three
 * rewards. The card starts hidden and appears with the first target that has a table row. It is
 * then reused for later targets, so an update has to set or hide whatever the previous one left
 * behind. Taps are not handled here; the board attaches them to the button and the picture.
 */
import { layout } from '../../engine';
import { ConfigManager, type CrusadeInfoConfig, goodsIn } from '../../tables';
import { GoodsIcon } from '../../ui';
import { button, image, inks, label, picture, titleStyle, words } from '../../ui/parts';
import type { TfMousterInfoVo } from './TfMousterInfoVo';

/**
 * Places count from the right: 0 is at 290, 1 at 264, 2 at 238 and 3 at 212.
 */
const star = <const V extends string>(name: V, place: number) =>
  image(name, { x: 290 - place * 26, y: 194, width: 28, height: 28, skin: 'common/star.png' });

const good = <const V extends string>(name: V, x: number) =>
  ({ type: 'View', var: name, runtime: GoodsIcon, props: { x, y: 250, scaleX: 0.8, scaleY: 0.8 } }) as const;

/** The layout of a target's card. */
class AgainstItemUI extends layout({
  type: 'View',
  props: { width: 370, height: 350, visible: false },
  child: [
    picture('against/poster.png', {}),
    {
      type: 'Panel',
      props: { x: 22, y: 22, width: 326, height: 206 },
      child: [image('img_sceneBg', { y: -6, width: 398, height: 216, mouseEnabled: true })],
    },
    picture('against/strip.png', { x: 22, y: 190 }),
    words('建议战斗力 :', { x: 34, y: 198, fontSize: 19, color: inks.light }),
    label('lab_SuggestFight', { x: 142, y: 194, width: 66, color: '#ffe27a', font: 'digits', bold: true }),
    star('imgdesc_start0', 0),
    star('imgdesc_start1', 1),
    star('imgdesc_start2', 2),
    star('imgdesc_start3', 3),
    picture('against/frame.png', {}),
    { type: 'Clip', var: 'tab_color', props: { y: -2, skin: 'against/clip_color.png', clipY: 5 } },
    label('lab_Name', { x: 18, y: 7, width: 324, align: 'center', ...titleStyle(28) }),
    good('good_0', 8),
    good('good_1', 79),
    good('good_2', 150),
    button('btn_Challenge', '挑战', 'gold', { x: 234, y: 246, width: 114, height: 76 }),
    {
      type: 'Panel',
      var: 'pan_IsWin',
      props: { width: 370, height: 350, visible: false, mouseEnabled: true },
      child: [picture('against/beaten.png', {})],
    },
  ],
}) {}

/** The picture of the target's map. */
export const mapPictureOf = ({ map }: CrusadeInfoConfig): string => `res/outside/icons/maps/${map}.png`;

/** Positions that differ between the left and the right column. */
const columns = [
  { name: 18, ribbon: 0, land: -28 },
  { name: 28, ribbon: 23, land: 0 },
] as const;

export class AgainstItem extends AgainstItemUI {
  /**
   * Filled after the layout's constructor has run, so the named nodes must exist by then. The
   * order matches the place numbers.
   */
  private readonly stars = [this.imgdesc_start0, this.imgdesc_start1, this.imgdesc_start2, this.imgdesc_start3];
  private readonly goods = [this.good_0, this.good_1, this.good_2];

  /** A target without a table row leaves the card unchanged. */
  updateItem({ configId, force, isWin }: TfMousterInfoVo, index: number): void {
    const row = ConfigManager.ins.getCrusadeInfoConfig(configId);
    if (!row) return;
    this.visible = true;
    this.lab_Name.text = row.name;
    this.lab_SuggestFight.text = force;
    this.img_sceneBg.skin = mapPictureOf(row);
    // The same value picks the ribbon's frame and the number of stars.
    this.tab_color.index = row.desc;
    // With a value of 2, places 0 and 1 are shown, the two on the right.
    for (const [i, one] of this.stars.entries()) one.visible = i < row.desc;
    this.pan_IsWin.visible = isWin;
    this.btn_Challenge.visible = !isWin;
    this.showReward(row);
    this.arrange(index);
  }

  /**
   * Rewards beyond the third are not shown, and icons without a reward are hidden, since the card
   * may have shown more before.
   */
  private showReward({ reward }: CrusadeInfoConfig): void {
    const items = goodsIn(reward);
    for (const [i, icon] of this.goods.entries()) {
      const item = items[i];
      icon.visible = item !== undefined;
      if (!item) continue;
      icon.setGoodIdData(item.id, item, false, true);
    }
  }

  /**
   * Even places are in the left column and odd ones in the right, as the board lists its cards row
   * by row.
   */
  private arrange(index: number): void {
    const { name, ribbon, land } = columns[index % 2 ? 1 : 0];
    this.lab_Name.x = name;
    this.tab_color.x = ribbon;
    this.img_sceneBg.x = land;
  }
}
