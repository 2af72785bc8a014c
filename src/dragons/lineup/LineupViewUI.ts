/*
 * Lays out the field of the lineup: five places, two lock labels, the power of a dragon and the
 * buttons. The places and their locks are built by two helpers that take the same field
 * coordinates, so a place and its lock must be moved together.
 */
import { layout } from '../../engine';
import { image, label, picture, roundButton, titleStyle } from '../../ui/parts';
import { digits } from '../parts';

/** Scale of figures and places on this field. */
export const CELL_SCALE = 0.64;

/** A place of the lineup. Its touch area includes the dragon's legs and belly, not only the ground. */
export class LineupGridViewUI extends layout({
  type: 'View',
  props: { width: 280, height: 140, scaleX: CELL_SCALE, scaleY: CELL_SCALE, mouseEnabled: true },
  child: [
    { type: 'Rect', renderType: 'hit', props: { x: 20, y: -130, width: 240, height: 270 } },
    { type: 'Clip', var: 'clipShadow', props: { width: 280, height: 140, skin: 'hero/lineup/clip_lineuppos.png' } },
    { type: 'Box', var: 'spr_Role', props: { x: 140, y: 70 } },
  ],
}) {}

/**
 * Here x and y are the point where the dragon stands. Subtracting half of the scaled size puts the
 * middle of the cell there: for (472, 268) the cell starts at (382.4, 223.2).
 */
const grid = <const N extends number>(n: N, x: number, y: number) =>
  ({
    type: 'View',
    var: `grid${n}` as const,
    runtime: LineupGridViewUI,
    props: { name: n, x: x - 140 * CELL_SCALE, y: y - 70 * CELL_SCALE },
  }) as const;

/**
 * The label is 180 wide, so starting 90 to the left centers it on the place. It stays hidden until
 * the mediator compares the player's level with the needed one.
 */
const lock = <const N extends number>(n: N, x: number, y: number) =>
  ({
    type: 'Label',
    var: `lab_grid${n}` as const,
    props: { x: x - 90, y: y - 4, width: 180, align: 'center', visible: false, ...titleStyle(23) },
    child: [picture('hero/lineup/locked.png', { x: 60, y: -66 })],
  }) as const;

/** The field with five places, the farthest first. */
export class LineupViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 576 },
  child: [
    picture('unpack/hero/field.jpg', {}),
    grid(3, 132, 268),
    grid(0, 472, 268),
    grid(1, 302, 356),
    grid(4, 132, 446),
    grid(2, 472, 446),
    lock(3, 132, 268),
    lock(4, 132, 446),
    image('img_property', { x: 666, y: 126, skin: 'hero/lineup/btn_property.png', mouseEnabled: true }),
    roundButton('btn_recommend', 'hero/lineup/btn_recommend.png', 646, 216),
    roundButton('btnInfo', 'hero/lineup/btn_info.png', 666, 306),
    picture('common/img_zhanli2.png', { x: 572, y: 390 }),
    label('lblForce', { x: 610, y: 394, width: 106, align: 'center', ...digits, fontSize: 25, color: '#ffd860' }),
    roundButton('btn_AutoUp', 'hero/lineup/btn_auto.png', 550, 428),
  ],
}) {}
