import { finite } from '../numbers';
import { Button } from './button';
import { DropDown } from './dropdown';

/**
 * A button that opens a list of options. Event `change` is sent with the index after a tap and when code changes it.
 */
export class ComboBox extends Button {
  #labels = '';
  #index = 0;
  #list: DropDown | undefined;

  /** The number of visible rows in the open list. */
  visibleNum = 6;
  /** The number of options per row. With more than one, the list can be wider than the button. */
  columns = 1;
  /** The font size in the open list. */
  itemSize = 24;

  constructor() {
    super();
    this.on('click', this, this.#toggle);
  }

  /** Comma-separated. */
  get labels(): string {
    return this.#labels;
  }
  set labels(labels: string) {
    if (this.destroyed) return;
    this.#labels = labels;
    this.selectedIndex = Math.min(this.#index, Math.max(0, this.#names.length - 1));
    this.#show();
  }

  get selectedIndex(): number {
    return this.#index;
  }
  set selectedIndex(index: number) {
    if (this.destroyed || index === this.#index) return;
    this.#index = finite(index);
    this.#show();
    this.emit('change', index);
  }

  get #names(): string[] {
    return this.#labels ? this.#labels.split(',') : [];
  }

  #show(): void {
    this.label = this.#names[this.#index];
  }

  #toggle(): void {
    if (this.#list) this.#close();
    else this.#open();
  }

  #open(): void {
    this.#list = new DropDown(this, this.#names);
    this.#list.on('close', this, this.#close);
    this.#list.on('choose', this, (index: number) => {
      this.selectedIndex = index;
    });
  }

  #close(): void {
    this.#list?.destroy();
    this.#list = undefined;
  }

  protected override onLeave(): void {
    super.onLeave();
    this.#close();
  }
}
