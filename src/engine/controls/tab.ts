/*
 * Builds a row of buttons from a comma-separated list and keeps one index as the selection. Taps
 * and code both go through the `selectedIndex` setter, which stores the index, marks the matching
 * button and only then sends `change`. The buttons are looked up among the children each time, so
 * child order is tab order. Style values are kept as well as passed on, so that buttons added
 * later look like the existing ones.
 */
import { finite } from '../numbers';
import { Sprite } from '../sprite';
import { Button } from './button';

/** Shows the upper image of its skin while it is selected. */
class TabButton extends Button {
  #isChosen = false;

  set isChosen(value: boolean) {
    if (value === this.#isChosen) return;
    this.#isChosen = value;
    this.showPress();
  }

  protected override get isDown(): boolean {
    return this.#isChosen;
  }

  /**
   * The upper image has number 0. An unselected button uses the last one, so with a `stateNum` of
   * 2 it shows image 1, and with 1 both cases show image 0.
   */
  protected override get state(): number {
    return this.#isChosen ? 0 : this.stateNum - 1;
  }
}

type LabelStyle =
  'labelSize' | 'labelColors' | 'labelBold' | 'labelFont' | 'labelStroke' | 'labelStrokeColor' | 'labelPadding';
type ButtonStyle = Partial<Pick<Button, 'stateNum' | LabelStyle>> & { skin?: string | undefined };

/**
 * A row of buttons of which one is selected. Event `change` is sent with the index after a tap and when code changes
 * it.
 */
export class Tab extends Sprite {
  #labels = '';
  #index = 0;
  #space = 0;
  #style: ButtonStyle = { stateNum: 2 };

  /** Comma-separated. */
  get labels(): string {
    return this.#labels;
  }
  set labels(labels: string) {
    if (this.destroyed) return;
    this.#labels = labels;
    // Splitting an empty string would give one empty name, and so one button without text.
    const names = labels ? labels.split(',') : [];
    for (const button of this.#buttons.slice(names.length)) button.destroy();
    // Existing buttons are reused and only get a new label. Surplus ones were taken from the end,
    // so the index bound to each remaining button still fits.
    for (const [i, label] of names.entries()) Object.assign(this.#buttons[i] ?? this.#addButton(i), { label });
    // With index 3 and the new labels "a,b", the selection moves to 1 and `change` is sent. An
    // index of −1 stays, so nothing becomes selected.
    this.selectedIndex = Math.min(this.#index, Math.max(0, names.length - 1));
    // Needed even after the line above: if the index stayed the same, its setter returned early
    // and new buttons aren't marked yet.
    this.#updateButtons();
  }

  get selectedIndex(): number {
    return this.#index;
  }
  set selectedIndex(index: number) {
    if (this.destroyed || index === this.#index) return;
    this.setIndexSilently(index);
    // Sent last, so a handler already reads the new index and can undo it with `setIndexSilently`.
    this.emit('change', index);
  }

  /** Doesn't send `change`, e.g. to undo a selection. */
  setIndexSilently(index: number): void {
    this.#index = finite(index);
    this.#updateButtons();
  }

  /** The image of each button: selected above, normal below. */
  get skin(): string | undefined {
    return this.#style.skin;
  }
  set skin(skin: string | undefined) {
    this.#setStyle({ skin });
  }

  get stateNum(): number {
    return this.#style.stateNum ?? 1;
  }
  set stateNum(stateNum: number) {
    this.#setStyle({ stateNum });
  }

  get labelSize(): number {
    return this.#style.labelSize ?? 12;
  }
  set labelSize(labelSize: number) {
    this.#setStyle({ labelSize });
  }

  /** Comma-separated colours: normal, unused, selected. */
  get labelColors(): string {
    return this.#style.labelColors ?? '#000000';
  }
  set labelColors(labelColors: string) {
    this.#setStyle({ labelColors });
  }

  get labelBold(): boolean {
    return !!this.#style.labelBold;
  }
  set labelBold(labelBold: boolean) {
    this.#setStyle({ labelBold });
  }

  get labelFont(): string {
    return this.#style.labelFont ?? 'chat';
  }
  set labelFont(labelFont: string) {
    this.#setStyle({ labelFont });
  }

  get labelStroke(): number {
    return this.#style.labelStroke ?? 0;
  }
  set labelStroke(labelStroke: number) {
    this.#setStyle({ labelStroke });
  }

  get labelStrokeColor(): string {
    return this.#style.labelStrokeColor ?? '#000000';
  }
  set labelStrokeColor(labelStrokeColor: string) {
    this.#setStyle({ labelStrokeColor });
  }

  get labelPadding(): string {
    return this.#style.labelPadding ?? '0,0,0,0';
  }
  set labelPadding(labelPadding: string) {
    this.#setStyle({ labelPadding });
  }

  /** Gap between buttons. */
  get space(): number {
    return this.#space;
  }
  set space(space: number) {
    this.#space = finite(space);
    this.childrenChanged();
  }

  /**
   * Places the buttons from left to right. With widths of 80 and a space of 5, they start at 0, 85
   * and 170. Other children keep their position.
   */
  protected override childrenChanged(): void {
    let x = 0;
    for (const button of this.#buttons) {
      button.x = x;
      x += button.width + this.#space;
    }
    super.childrenChanged();
  }

  get #buttons(): TabButton[] {
    return this.children.filter((child) => child instanceof TabButton);
  }

  #addButton(index: number): TabButton {
    const button = this.addChild(Object.assign(new TabButton(), this.#style));
    button.on('click', this, this.#choose, [index]);
    return button;
  }

  #choose(index: number): void {
    this.selectedIndex = index;
  }

  #setStyle(style: ButtonStyle): void {
    // Merges, so that setting one property keeps the others. Existing buttons receive just the
    // changed ones.
    this.#style = { ...this.#style, ...style };
    for (const button of this.#buttons) Object.assign(button, style);
  }

  #updateButtons(): void {
    for (const [i, button] of this.#buttons.entries()) button.isChosen = i === this.#index;
  }
}
