import type { LayoutProps } from '../engine';
import { ConfigManager } from '../tables';
import { inks, label, well, words } from '../ui/parts';

/** Pictures of the hall and its buildings, and the atlas for their screens. */
export const HALL = ['unpack/clan/bg.jpg', 'res/atlas/clan_1.atlas', 'res/outside/icons/build/0.png'] as const;

export const digits = { font: 'digits', bold: true } as const;

/** Outlined light text for scenes and wood. */
export const light = { color: inks.light, stroke: 4, strokeColor: '#2b1420' } as const;

/** A caption followed by its value. */
export const value = <const V extends string>(
  name: V,
  caption: string,
  x: number,
  y: number,
  gap: number,
  props?: LayoutProps,
) =>
  [
    words(caption, { x, y, fontSize: 19, color: inks.quiet }),
    label(name, { x: x + gap, y: y - 3, width: 80, fontSize: 23, color: inks.value, ...digits, ...props }),
  ] as const;

/** A text field in a recessed frame. */
export const field = <const V extends string>(
  name: V,
  [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
  props: LayoutProps,
) =>
  [
    well(x, y, width, height),
    { type: 'TextInput', var: name, props: { x, y, width, height, fontSize: 27, color: inks.ink, ...props } },
  ] as const;

/** Undefined for players without a job. */
export const rightsOf = (job: number) => ConfigManager.ins.getClanMember(job);
