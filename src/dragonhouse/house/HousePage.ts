import { EventManager } from '../../core';
import type { Sprite } from '../../engine';
import type { EggInfoVo } from '../../state';
import { Page, type Screen } from '../../ui';
import { BreedSuccess } from '../hatch/BreedSuccess';
import { GetDragonInfo } from '../hatch/GetDragonInfo';

/** A tab of the dragon house. Eggs and hatched dragons are shown above it. */
export abstract class HousePage<V extends Sprite = Sprite> extends Page<V> {
  private readonly popups = new Map<unknown, Screen>();

  /** Shows new eggs that pass the filter, and every dragon that hatches. */
  protected showNewEggs(isOurs: (egg: EggInfoVo) => boolean): void {
    this.listen(EventManager.PET_MATING_SUCCESS, (egg) => isOurs(egg) && this.showEgg(egg));
    this.listen(EventManager.OPEN_EGG, (hero) => this.popUp(new GetDragonInfo(undefined, hero)));
  }

  /** Shows an egg and closes all other popups of this tab. */
  protected showEgg(egg: EggInfoVo): void {
    for (const screen of this.popups.values()) this.closeChild(screen);
    this.popups.clear();
    this.popUp(new BreedSuccess(undefined, egg));
  }

  /** Opens a screen above the house. It replaces an open one of the same class. */
  protected popUp<T extends Screen<any>>(screen: T): T {
    const last = this.popups.get(screen.constructor);
    if (last) this.closeChild(last);
    this.popups.set(screen.constructor, screen);
    return this.openChild(screen);
  }

  /** Shows the preview button between the two dragons with a spin. */
  protected showWithSpin(button: Sprite): void {
    Object.assign(button, { visible: true, scaleX: 0, scaleY: 0, rotation: 0 });
    this.move(button, { scaleX: 1, scaleY: 1, rotation: 360 }, 300);
  }
}
