/*
 * Lays out and fills one row of the offer list. Attributes and skills sit in two groups over the
 * same area, and updateItem shows one of them at a time. Texts, icons and portrait are filled only
 * when the row receives another offer, so flipping the switch costs no more than two changes of
 * visibility.
 */
import { layout } from '../../engine';
import { ConfigManager } from '../../tables';
import { showPortrait } from '../../ui';
import { image, inks, label, picture, words } from '../../ui/parts';
import { type Offer, offeredParent } from '../card/Parent';
import { featureLine, gradeLine, showTraits, skillPlaces } from '../card/traits';

const SearchItemUI = layout({
  type: 'View',
  props: { width: 620, height: 140 },
  child: [
    picture('mating/row.png', {}),
    {
      type: 'Clip',
      var: 'clip_heroQua',
      props: { x: 19, y: 8, width: 90, height: 90, skin: 'unpack/comp/clip_wpk.png' },
    },
    image('img_Icon', { x: 25, y: 14, width: 78, height: 78 }),
    label('lab_PlayerName', {
      x: 8,
      y: 99,
      width: 112,
      align: 'center',
      fontSize: 18,
      bold: true,
      color: inks.head,
    }),
    {
      type: 'Clip',
      var: 'clip_Origin',
      props: { x: 130, y: 8, width: 36, height: 36, skin: 'common/clip_shuxing.png' },
    },
    label('lab_Name', { x: 174, y: 10, fontSize: 27, font: 'title' }),
    image('img_sex', { y: 10, width: 30, height: 30 }),
    {
      type: 'Sprite',
      var: 'spr_feature',
      child: [
        ...gradeLine(134, 52, 108),
        words('特征', { x: 138, y: 93, fontSize: 18, color: inks.quiet }),
        ...featureLine(186, 87, 32, 38),
      ],
    },
    { type: 'Sprite', var: 'spr_skill', child: [...skillPlaces(138, 54, 6, 70)] },
    picture('common/btn_right.png', { x: 594, y: 64, anchorX: 0.5, anchorY: 0.5, scaleX: 0.62, scaleY: 0.62 }),
  ],
});

/** A row with another player's dragon, showing attributes or skills. */
export class SearchItem extends SearchItemUI {
  private shown: Offer | undefined;

  updateItem(offer: Offer, showSkill: boolean): void {
    // Offers are compared by identity, so new data has to arrive as a new object to be drawn.
    if (offer !== this.shown) this.fill(offer);
    this.shown = offer;
    this.spr_skill.visible = showSkill;
    this.spr_feature.visible = !showSkill;
  }

  private fill(offer: Offer): void {
    const tables = ConfigManager.ins;
    showTraits(this, offeredParent(offer));
    // The sex icon follows the end of the name, so this has to run after showTraits, which is
    // given the row to fill. A name 80 wide puts the icon at 174 + 80 + 12 = 266.
    this.img_sex.x = this.lab_Name.x + this.lab_Name.textWidth + 12;
    this.lab_PlayerName.text = offer.playerName;
    // A quality without a table row falls back to frame 0.
    this.clip_heroQua.index = tables.getHeroQualityConfig(offer.toQualityId)?.getShowQualityInd() ?? 0;
    showPortrait(this.img_Icon, tables.getHeroTypeConfig(offer.configId)?.icon, offer.toImage);
  }
}
