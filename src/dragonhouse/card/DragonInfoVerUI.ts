/*
 * Lays out one half of a breeding pair for the card class that extends it. Plate, details, quality
 * and sex mark are children of `spr_move`, so moving this one sprite slides them together, while
 * the dragon's sprite lies outside it and stays in place. Several controls have no x here, because
 * the card sets it according to the side.
 */
import { layout } from '../../engine';
import { image, label, plaque, words } from '../../ui/parts';
import { featureLine, gradeWells, skillPlaces } from './traits';

/**
 * Drives both the clip names in the layout and the array of clips. The literal types let the
 * compiler know the fields `clip_egg0` to `clip_egg4`.
 */
const EGGS = [0, 1, 2, 3, 4] as const;

/** One half of a pair: the dragon on its pedestal, and a plate that slides in below it. */
export class DragonInfoVerUI extends layout({
  type: 'View',
  props: { width: 405, height: 750, mouseThrough: true },
  child: [
    {
      type: 'Sprite',
      var: 'spr_move',
      props: { y: 307 },
      child: [
        image('img_bg_plate', { y: 40, width: 450, height: 403 }),
        {
          type: 'Sprite',
          var: 'spr_Info',
          props: { y: 48 },
          child: [
            {
              type: 'Sprite',
              var: 'spr_Name',
              props: { y: 3 },
              child: [
                plaque(0, 0, 236, 50),
                { type: 'Clip', var: 'clip_Origin', props: { x: 8, y: 3, skin: 'common/clip_shuxing.png' } },
                label('lab_Name', { x: 42, y: 7, width: 186, align: 'center', font: 'title', fontSize: 24 }),
              ],
            },
            words('产卵 :', { x: 62, y: 55, fontSize: 20 }),
            ...EGGS.map(
              (i) =>
                ({
                  type: 'Clip',
                  var: `clip_egg${i}`,
                  props: { x: 118 + i * 32, y: 49, width: 28, height: 32, skin: 'hero/clip_dandan.png' },
                }) as const,
            ),
            ...gradeWells(12, 83),
            words('特征:', { x: 18, y: 195, fontSize: 20 }),
            ...featureLine(70, 188, 38, 44),
            ...skillPlaces(42, 235, 3, 90, 68),
          ],
        },
        {
          type: 'Clip',
          var: 'clip_DragonQua',
          props: { y: 13, skin: 'unpack/comp/clip_petQua.png', scaleX: 0.7, scaleY: 0.7 },
        },
        image('img_sex', { y: 97 }),
      ],
    },
    { type: 'Sprite', var: 'spr_Dragon', props: { x: 193, y: 322 } },
  ],
}) {
  /**
   * Kept in index order, which is also the order from left to right: egg 0 lies at x 118 and egg 4
   * at 246.
   */
  protected readonly eggs = EGGS.map((i) => this[`clip_egg${i}`]);
}
