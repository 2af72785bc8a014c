import type { Sprite } from '../../engine';
import { Page } from '../../ui';
import type { Hunt, Prize } from './hunts';

/** A stage of a hunt, which covers the screen where it began. */
export abstract class HuntPage<V extends Sprite> extends Page<V> {
  constructor(
    host: Sprite,
    protected readonly items: readonly Prize[],
    protected readonly hunt: Hunt,
    /** Hears whether to hunt again. */
    protected readonly leave: (again: boolean) => unknown,
  ) {
    super(host);
  }
}
