/*
 * Lays out the recharge page: the progress bar, three shelves and nine packs in rows of three. The
 * shelves come before the packs among the children, so the packs are drawn over them.
 */
import { layout } from '../../engine';
import { label, picture, STAGE } from '../../ui/parts';
import { figures } from '../parts';
import { progress } from './progress';

/** The labels on a pack. */
class PackTag extends layout({
  type: 'View',
  props: { width: 144, height: 184, mouseEnabled: false },
  child: [
    label('font_gems', { y: 98, width: 144, align: 'center', ...figures, stroke: 0, fontSize: 27, color: '#ffe9a8' }),
    label('lab_money', { y: 138, width: 144, align: 'center', ...figures, fontSize: 23 }),
    { type: 'Image', var: 'img_firstCharge', props: { x: -12, y: -12, skin: 'vip/img_sc.png' } },
  ],
}) {}

/** The touch area is larger than the picture. */
const SIZE = 1.26;

/**
 * Column is i % 3 and row is i / 3 rounded down: pack 5 stands at x 68 + 2 * 217 = 502 and y 412 +
 * 284 = 696. The literal type of i keeps names such as btn_recharge5 known to the compiler.
 */
const pack = <const I extends number>(i: I) =>
  ({
    type: 'Button',
    var: `btn_recharge${i}`,
    props: {
      ...{ x: 68 + (i % 3) * 217, y: 412 + Math.floor(i / 3) * 284 },
      ...{ skin: `vip/pay_${i}.png`, scaleX: SIZE, scaleY: SIZE },
    },
    child: [{ type: 'View', runtime: PackTag, var: `tag${i}` }],
  }) as const;

/**
 * The step of 284 must equal that of the packs.
 */
const shelf = (row: number) => picture('unpack/vip/shelf.png', { x: 46, y: 622 + row * 284 });

const behind = [...progress, ...[0, 1, 2].map(shelf)] as const;

/** The gem packs on shelves. */
export class reChargeUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseThrough: true },
  child: [...behind, pack(0), pack(1), pack(2), pack(3), pack(4), pack(5), pack(6), pack(7), pack(8)],
}) {}

/** The places of the packs, in table order. */
export const PLACES = [0, 1, 2, 3, 4, 5, 6, 7, 8] as const;
