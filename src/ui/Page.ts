import type { Sprite } from '../engine';
import { Screen } from './Screen';
import type { ScreenGroup } from './UIManager';

/** What a screen shows behind one of its tabs. It stands in the screen's own view, and closes with it. */
export abstract class Page<V extends Sprite = Sprite> extends Screen<V> {
  protected override readonly groups: readonly ScreenGroup[] = [];

  constructor(private readonly host: Sprite) {
    super();
  }

  protected override show(view: V): V {
    return super.show(view, this.host);
  }
}
