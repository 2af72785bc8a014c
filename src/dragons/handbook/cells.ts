/*
 * Defines the three small views that the handbook repeats: a skill, a skin and a kind. They hold
 * pictures and labels but no logic, so whoever owns a cell sets its icon, text and marks. Marks
 * for selection and the radio image start hidden, whereas the cover of a kind starts visible and
 * has to be switched off.
 */
import { layout } from '../../engine';
import { image, inks, label, nameStyle } from '../../ui/parts';

/**
 * The given props are spread first, so a caller can set place and size but cannot replace the skin
 * or the clip count.
 */
const frame = (props: object) =>
  ({ type: 'Clip', var: 'clip_frame', props: { ...props, skin: 'unpack/comp/clip_wpk.png', clipX: 7 } }) as const;

/** A skill of a dragon. */
export class SkillCell extends layout({
  type: 'View',
  props: { width: 100, height: 92, mouseEnabled: true },
  child: [
    image('img_frame', { x: 12, y: -6, skin: 'handbook/born.png', visible: false }),
    image('img_skill', { x: 20, width: 60, height: 60 }),
    label('txt_skill', { y: 66, width: 100, align: 'center', fontSize: 18, color: inks.light, ...nameStyle }),
  ],
}) {}

/** One of a kind's six skins. */
export class SkinCell extends layout({
  type: 'View',
  props: { width: 90, height: 125 },
  child: [
    frame({ y: 8, width: 90, height: 90 }),
    image('img_icon', { x: 8, y: 16, width: 74, height: 74, mouseEnabled: true }),
    image('img_selected', { x: -8, width: 106, height: 106, skin: 'handbook/chosen.png', visible: false }),
    image('img_radio', { x: 66, y: -2, skin: 'common/img_radio1.png', visible: false }),
  ],
}) {}

/** A kind of dragon. Kinds that were never owned are covered. */
export class KindCell extends layout({
  type: 'View',
  props: { width: 117, height: 130 },
  child: [
    frame({ x: 11, width: 95, height: 95 }),
    image('img_icon', { x: 19, y: 8, width: 79, height: 79, mouseEnabled: true }),
    image('img_black_frame', { x: 8, y: -2, skin: 'handbook/unknown.png' }),
    image('img_selected', { x: 3, y: -8, skin: 'handbook/chosen.png', visible: false }),
    label('txt_pet_name', { y: 98, width: 117, align: 'center', fontSize: 19, ...nameStyle }),
    image('img_radio', { x: 84, y: -8, skin: 'common/img_radio1.png', visible: false }),
  ],
}) {}
