import type { Sprite } from '../engine';
import type { HeroVo } from '../state';
import { Screen, type ScreenGroup } from '../ui';

/** What the dragon screen offers to the views that it hosts. */
export interface DragonHost {
  /** Where the upper view and the page of a tab stand. */
  readonly topBoxView: Sprite;
  readonly middleBoxView: Sprite;
  showLineupMediator(): void;
  showEquipMediator(): void;
  /** Chooses a dragon; without one the chosen dragon is shown anew. */
  updateProperty(heroVo?: HeroVo): void;
  /** The lineup has changed: shows in the list who stands in it. */
  updateListIconSelect(): void;
}

/** A part of the dragon screen that shows the chosen dragon. The screen opens it, refreshes it and closes it. */
export abstract class DragonView<V extends Sprite = Sprite> extends Screen<V> {
  protected override readonly groups: readonly ScreenGroup[] = [];

  constructor(
    protected readonly heroMediator: DragonHost,
    protected heroVo: HeroVo | undefined,
  ) {
    super();
  }

  /** Shows another dragon, or what has changed of the one it shows. */
  abstract updateProperty(heroVo: HeroVo): void;

  /** A dragon was tapped in the list. */
  pick(_heroVo: HeroVo): void {}

  /** A finger draws a dragon out of the list. Answers whether it can be carried somewhere. */
  lift(_heroVo: HeroVo): boolean {
    return false;
  }
}
