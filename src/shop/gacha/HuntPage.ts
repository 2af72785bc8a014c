import type { Sprite } from '../../engine';
import { Page } from '../../ui';
import type { Hunt, Prize } from './hunts';

/** A full-screen part of a draw, over the draw screen. */
export abstract class HuntPage<V extends Sprite> extends Page<V> {
  constructor(
    host: Sprite,
    protected readonly items: readonly Prize[],
    protected readonly hunt: Hunt,
    /** Called with true to draw again. */
    protected readonly leave: (again: boolean) => unknown,
  ) {
    super(host);
  }
}
