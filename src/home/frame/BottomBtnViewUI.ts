/*
 * Lays out the five tabs along the bottom. Each comes from one helper as a button with an icon and
 * an enlarged touch area, plus a caption picture beside it. The place of a tab also serves as the
 * name of its button, so a button can be found by number as well as by its `var`.
 */
import { layout } from '../../engine';
import { picture, redDot } from '../../ui/parts';

const BAR_HEIGHT = 128;

/** Distance between two tabs. */
const STEP = 150;

/**
 * Place 2 puts the button at 2 * 150 + 19 = 319 and centres the caption at 375. The touch area is
 * 132 wide, so neighbours 150 apart do not overlap.
 */
const tab = <const V extends string>(name: V, place: number, skin: string, title: string) =>
  [
    {
      type: 'Button',
      var: name,
      props: { name: place, x: place * STEP + 19, width: 112, height: 104 },
      child: [
        { type: 'Image', props: { name: 'imgIcon', skin } },
        { type: 'Rect', renderType: 'hit', props: { x: -10, y: -6, width: 132, height: 134 } },
      ],
    },
    picture(title, { x: place * STEP + 75, y: 84, anchorX: 0.5 }),
  ] as const;

export class BottomBtnViewUI extends layout({
  type: 'View',
  props: { width: 750, height: BAR_HEIGHT, mouseThrough: true },
  child: [
    picture('main/bar.png', { y: BAR_HEIGHT - 62 }),
    { type: 'Sprite', var: 'btnSpineSpr' },
    ...tab('btnHome', 0, 'main/btn_cunluo.png', 'main/img_txt_village.png'),
    ...tab('btnWorldMap', 1, 'main/btn_ditu.png', 'main/img_txt_map.png'),
    ...tab('btnBattle', 2, 'main/btn_battle.png', 'main/img_txt_fight.png'),
    ...tab('btnHero', 3, 'main/btn_hero.png', 'main/img_txt_pet.png'),
    ...tab('btnBag', 4, 'main/btn_bag.png', 'main/img_txt_bag.png'),
    redDot('img_petNew', 552, 2),
    redDot('img_IsNew', 702, 2),
  ],
}) {}
