import { EventManager } from '../../core';
import type { Sprite } from '../../engine';
import type { EggInfoVo } from '../../state';
import { Page, type Screen } from '../../ui';
import { BreedSuccess } from '../hatch/BreedSuccess';
import { GetDragonInfo } from '../hatch/GetDragonInfo';

/** A tab of the dragon house. Eggs and hatched dragons are shown above it. */
export abstract class HousePage<V extends Sprite = Sprite> extends Page<V> {
  private popup: Screen | undefined;

  /** Shows new eggs that pass the filter, and every dragon that hatches. */
  protected showNewEggs(isOurs: (egg: EggInfoVo) => boolean): void {
    this.listen(EventManager.PET_MATING_SUCCESS, (egg) => isOurs(egg) && this.showEgg(egg));
    this.listen(EventManager.OPEN_EGG, (hero) => this.openChild(new GetDragonInfo(undefined, hero)));
  }

  protected showEgg(egg: EggInfoVo): void {
    this.popUp(new BreedSuccess(undefined, egg));
  }

  /** Opens a screen above the house. It replaces the last one. */
  protected popUp<T extends Screen<any>>(screen: T): T {
    if (this.popup) this.closeChild(this.popup);
    this.popup = screen;
    return this.openChild(screen);
  }

  /** Shows the preview button between the two dragons with a spin. */
  protected showWithSpin(button: Sprite): void {
    Object.assign(button, { visible: true, scaleX: 0, scaleY: 0, rotation: 0 });
    this.move(button, { scaleX: 1, scaleY: 1, rotation: 360 }, 300);
  }
}
