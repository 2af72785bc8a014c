import type { Sprite } from '../engine';
import { Screen } from './Screen';
import type { ScreenGroup } from './UIManager';

/** Content of one tab of a screen. It is added to the screen's view and closes with it. */
export abstract class Page<V extends Sprite = Sprite> extends Screen<V> {
  protected override readonly groups: readonly ScreenGroup[] = [];

  constructor(private readonly host: Sprite) {
    super();
  }

  protected override show(view: V): V {
    return super.show(view, this.host);
  }
}
