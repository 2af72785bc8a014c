/*
 * Draws one dragon as a small card and arranges such cards in a list of six columns. The layout
 * names the parts of a card, `show` fills them from a `HeroVo`, and `freeList` hands the class to
 * the list as the renderer of its cells. The release screen and its confirmation window both place
 * this list, so both reach it as `pan_BatchFree`.
 */
import { layout } from '../../engine';
import type { HeroVo } from '../../state';
import { showPortrait } from '../../ui';
import { image, inks, label, nameStyle, picture } from '../../ui/parts';

const MALE = 1;

const FreeDragonIconUI = layout({
  type: 'View',
  props: { width: 108, height: 130 },
  child: [
    { type: 'Clip', var: 'clip_Bg', props: { x: 4, y: 2, width: 100, height: 100, skin: 'unpack/comp/clip_wpk.png' } },
    image('img_Dragon', { x: 13, y: 11, width: 82, height: 82 }),
    { type: 'Clip', var: 'clip_Type', props: { x: 0, y: 0, skin: 'hero/clip_kind.png', scaleX: 0.7, scaleY: 0.7 } },
    { type: 'Clip', var: 'clip_gender', props: { x: 76, y: 2, skin: 'common/clip_sex.png', scaleX: 0.9, scaleY: 0.9 } },
    image('img_canMating', { x: 72, y: 66, width: 30, height: 32, skin: 'mating/icon_shizi.png' }),
    label('lab_Lv', { y: 102, width: 108, align: 'center', fontSize: 20, color: inks.light, ...nameStyle }),
    {
      type: 'Image',
      var: 'img_Chosed',
      props: { x: -1, y: -3, width: 110, height: 110, skin: 'hero/img_bg_kuangxz.png' },
      child: [picture('common/img_tip_ysz.png', { x: 34, y: 34 })],
    },
  ],
});

/** A dragon that can be released. */
export class FreeDragonIcon extends FreeDragonIconUI {
  /**
   * Sets each changing part on every call, so nothing of a dragon shown earlier stays in the cell.
   */
  show(hero: HeroVo, isChosen: boolean): void {
    const kind = hero.getHeroTypeConfig();
    this.clip_Bg.index = hero.getShowQualityInd();
    // The key is shifted down by one to give the frame: key 3 shows frame 2. Without a
    // configuration the index becomes -1.
    this.clip_Type.index = (kind?.professionTypeKey ?? 0) - 1;
    this.clip_gender.index = hero.gender === MALE ? 1 : 0;
    // With a limit of 3 the mark shows up to the second mating and goes with the third. The
    // breeding filter in `releases.ts` uses the same comparison, so both must change together.
    this.img_canMating.visible = hero.matingLimit > hero.mating;
    this.lab_Lv.text = `${hero.lv}级`;
    this.img_Chosed.visible = isChosen;
    showPortrait(this.img_Dragon, kind?.icon, hero.image);
  }
}

/** Dragons in rows of six. */
export const freeList = (x: number, y: number, height: number) =>
  ({
    type: 'List',
    var: 'pan_BatchFree',
    props: { x, y, width: 648, height, repeatX: 6, spaceY: 6, vScrollBarSkin: '' },
    child: [{ type: 'View', renderType: 'render', runtime: FreeDragonIcon }],
  }) as const;
