import { finite } from '../numbers';
import { Button } from './button';
import { DropDown } from './dropdown';

/** A button that opens a list of words to choose from. Event `change` tells the index, on a tap and when code changes it. */
export class ComboBox extends Button {
  #labels = '';
  #index = 0;
  #list: DropDown | undefined;

  /** Rows that the open list shows at once. */
  visibleNum = 6;
  /** Words in a row of the open list. With more than one it is as wide as they need. */
  columns = 1;
  /** Size of the words in the open list. */
  itemSize = 24;
  /** By comma: ground and words of the chosen row, words, frame and ground of the others. */
  itemColors = '#f0c75e,#4a2f1b,#4a2f1b,#b98a4a,#fdf3dc';

  constructor() {
    super();
    this.on('click', this, this.#toggle);
  }

  /** By comma. */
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
