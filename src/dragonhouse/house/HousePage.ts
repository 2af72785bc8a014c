import { EventManager } from '../../core';
import type { Sprite } from '../../engine';
import type { EggInfoVo } from '../../state';
import { Page, type Screen } from '../../ui';
import { BreedSuccess } from '../hatch/BreedSuccess';
import { GetDragonInfo } from '../hatch/GetDragonInfo';

/** A tab of the dragon house. What comes of the matings that begin here is shown over it. */
export abstract class HousePage<V extends Sprite = Sprite> extends Page<V> {
  private readonly popups = new Map<unknown, Screen>();

  /** Shows the eggs that are this tab's concern, and whatever hatches. */
  protected welcome(isOurs: (egg: EggInfoVo) => boolean): void {
    this.listen(EventManager.PET_MATING_SUCCESS, (egg) => isOurs(egg) && this.showEgg(egg));
    this.listen(EventManager.OPEN_EGG, (hero) => this.popUp(new GetDragonInfo(undefined, hero)));
  }

  /** An egg ends whatever led to it. */
  protected showEgg(egg: EggInfoVo): void {
    for (const screen of this.popups.values()) this.closeChild(screen);
    this.popups.clear();
    this.popUp(new BreedSuccess(undefined, egg));
  }

  /** Opens a screen over the house, in the place of the last one of its kind. */
  protected popUp<T extends Screen<any>>(screen: T): T {
    const last = this.popups.get(screen.constructor);
    if (last) this.closeChild(last);
    this.popups.set(screen.constructor, screen);
    return this.openChild(screen);
  }

  /** The way to the preview springs up between the two dragons. */
  protected spinIn(button: Sprite): void {
    Object.assign(button, { visible: true, scaleX: 0, scaleY: 0, rotation: 0 });
    this.move(button, { scaleX: 1, scaleY: 1, rotation: 360 }, 300);
  }
}
