import type { Sprite } from '../engine';
import type { HeroVo } from '../state';
import { Screen, type ScreenGroup } from '../ui';

/** What the dragon screen provides to the views that it hosts. */
export interface DragonHost {
  /** Containers of the upper view and of the open tab's page. */
  readonly topBoxView: Sprite;
  readonly middleBoxView: Sprite;
  showLineupMediator(): void;
  showEquipMediator(): void;
  /** Selects a dragon. Without an argument, shows the selected dragon again. */
  updateProperty(heroVo?: HeroVo): void;
  /** Marks the dragons of the lineup in the list, after a change. */
  updateListIconSelect(): void;
}

/** A part of the dragon screen that shows the selected dragon. The screen opens, refreshes and closes it. */
export abstract class DragonView<V extends Sprite = Sprite> extends Screen<V> {
  protected override readonly groups: readonly ScreenGroup[] = [];

  constructor(
    protected readonly heroMediator: DragonHost,
    protected heroVo: HeroVo | undefined,
  ) {
    super();
  }

  /** Shows another dragon, or changes of the same one. */
  abstract updateProperty(heroVo: HeroVo): void;

  /** Called after a tap on a dragon in the list. */
  onHeroTap(_heroVo: HeroVo): void {}
}
