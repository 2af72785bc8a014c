/*
 * Draws one dragon in a square icon with marks on top. `setData` takes everything from the
 * `HeroVo`, keeps it in `heroVo` and ends by setting the lineup tick through `setSelect`. Callers
 * can change the tick and the selection frame afterwards, but the next `setData` sets the tick
 * again.
 */
import { GameConfig } from '../../core';
import { layout } from '../../engine';
import { GameDataManager, type HeroVo } from '../../state';
import { image, inks, label, nameStyle, redDot } from '../parts';
import { showPortrait } from './portrait';

const IconViewUI = layout({
  type: 'View',
  props: { width: 130, height: 130 },
  child: [
    {
      type: 'Clip',
      var: 'clipBG',
      props: { x: 15, y: 4, width: 100, height: 100, skin: 'unpack/comp/clip_wpk.png' },
    },
    image('imgIcon', { x: 24, y: 13, width: 82, height: 82 }),
    image('img_Choice', { x: 10, y: -1, width: 110, height: 110, skin: 'hero/img_bg_kuangxz.png', visible: false }),
    redDot('img_New', 94, -2),
    label('lab_name', {
      y: 104,
      width: 130,
      fontSize: 20,
      align: 'center',
      ...nameStyle,
      visible: false,
    }),
    label('lab_lv', {
      x: 22,
      y: 76,
      width: 86,
      fontSize: 18,
      align: 'center',
      color: inks.light,
      ...nameStyle,
      visible: false,
    }),
    image('imgTick', { x: 80, y: 62, skin: 'common/img_tip_ysz.png', visible: false }),
    image('img_petNew', { x: 2, y: -8, skin: 'hero/img_petnew.png', visible: false }),
  ],
});

/** A dragon's icon: quality, picture, name, level, and whether it is in the lineup. */
export class IconView extends IconViewUI {
  heroVo: HeroVo | undefined;
  /**
   * Last state of the tick, kept so that `setSelect` can toggle it.
   */
  private selectTick = false;

  setData(heroVo: HeroVo, needNew = false, showName = false, showLv = false): void {
    this.heroVo = heroVo;
    heroVo.calQualityData();
    const kind = heroVo.getHeroTypeConfig();
    const quality = heroVo.getShowQualityInd();
    this.img_New.visible = needNew && heroVo.canLearnSkill;
    this.clipBG.index = quality;
    this.lab_name.text = kind?.name;
    // A quality without a colour of its own gets the light ink.
    this.lab_name.color = GameConfig.QUALITY_COLORS[quality] ?? inks.light;
    this.lab_lv.text = `${heroVo.lv}级`;
    // The flags only switch the labels on; false leaves their visibility as it is.
    if (showName) this.lab_name.visible = true;
    if (showLv) this.lab_lv.visible = true;
    showPortrait(this.imgIcon, kind?.icon, heroVo.image);
    // The grid place may be empty or hold another dragon, so the ids are compared too.
    const place = GameDataManager.ins.selfPlayerData.heroLineupDic.get(heroVo.lineupGrid);
    this.setSelect(place?.heroId === heroVo.heroId);
  }

  /**
   * Without an argument the tick changes to its opposite.
   */
  setSelect(isSelected = !this.selectTick): void {
    this.selectTick = isSelected;
    this.imgTick.visible = isSelected;
  }

  Choiced(isChosen: boolean): void {
    this.img_Choice.visible = isChosen;
  }

  dispose(): void {
    this.removeSelf();
  }
}
