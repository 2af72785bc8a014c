import { finite } from '../numbers';
import { Sprite } from '../sprite';

export class Box extends Sprite {}

/** The root of a layout. */
export class View extends Box {}

/** Stacks its children vertically. */
export class VBox extends Box {
  private gap = 0;

  get space(): number {
    return this.gap;
  }
  set space(value: number) {
    this.gap = finite(value);
    this.childrenChanged();
  }

  protected override childrenChanged(): void {
    let y = 0;
    for (const child of this.children) {
      child.y = y;
      y += child.height * child.scaleY + this.gap;
    }
    super.childrenChanged();
  }
}
