import { finite } from '../numbers';
import { Sprite } from '../sprite';

/** Shows only one of its children "item0", "item1" and so on. */
export class ViewStack extends Sprite {
  #index = 0;

  /** −1 shows none. */
  get selectedIndex(): number {
    return this.#index;
  }
  set selectedIndex(index: number) {
    this.#index = finite(index);
    this.#choose();
  }

  protected override childrenChanged(): void {
    this.#choose();
    super.childrenChanged();
  }

  #choose(): void {
    for (const child of this.children) {
      const name = String(child.name);
      if (/^item\d+$/.test(name)) child.visible = name === `item${this.#index}`;
    }
  }
}
