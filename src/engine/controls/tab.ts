import { finite } from '../numbers';
import { Sprite } from '../sprite';
import { Button } from './button';

/** A button that looks chosen while its page is open: then its upper picture shows. */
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

  protected override get state(): number {
    return this.#isChosen ? 0 : this.stateNum - 1;
  }
}

type Word =
  'labelSize' | 'labelColors' | 'labelBold' | 'labelFont' | 'labelStroke' | 'labelStrokeColor' | 'labelPadding';
type Look = Partial<Pick<Button, 'stateNum' | Word>> & { skin?: string | undefined };

/** A row of buttons of which one is chosen. Event `change` tells the index, on a tap and when code changes it. */
export class Tab extends Sprite {
  #labels = '';
  #index = 0;
  #space = 0;
  #look: Look = { stateNum: 2 };

  /** By comma. */
  get labels(): string {
    return this.#labels;
  }
  set labels(labels: string) {
    if (this.destroyed) return;
    this.#labels = labels;
    const names = labels ? labels.split(',') : [];
    for (const button of this.#buttons.slice(names.length)) button.destroy();
    for (const [i, label] of names.entries()) Object.assign(this.#buttons[i] ?? this.#addButton(i), { label });
    this.selectedIndex = Math.min(this.#index, Math.max(0, names.length - 1));
    this.#mark();
  }

  get selectedIndex(): number {
    return this.#index;
  }
  set selectedIndex(index: number) {
    if (this.destroyed || index === this.#index) return;
    this.setIndexSilently(index);
    this.emit('change', index);
  }

  /** Puts a refused choice back. */
  setIndexSilently(index: number): void {
    this.#index = finite(index);
    this.#mark();
  }

  /** The picture of each button: chosen and, below it, at rest. */
  get skin(): string | undefined {
    return this.#look.skin;
  }
  set skin(skin: string | undefined) {
    this.#dress({ skin });
  }

  get stateNum(): number {
    return this.#look.stateNum ?? 1;
  }
  set stateNum(stateNum: number) {
    this.#dress({ stateNum });
  }

  get labelSize(): number {
    return this.#look.labelSize ?? 12;
  }
  set labelSize(labelSize: number) {
    this.#dress({ labelSize });
  }

  /** At rest, an unused one, and chosen, by comma. */
  get labelColors(): string {
    return this.#look.labelColors ?? '#000000';
  }
  set labelColors(labelColors: string) {
    this.#dress({ labelColors });
  }

  get labelBold(): boolean {
    return !!this.#look.labelBold;
  }
  set labelBold(labelBold: boolean) {
    this.#dress({ labelBold });
  }

  get labelFont(): string {
    return this.#look.labelFont ?? 'chat';
  }
  set labelFont(labelFont: string) {
    this.#dress({ labelFont });
  }

  get labelStroke(): number {
    return this.#look.labelStroke ?? 0;
  }
  set labelStroke(labelStroke: number) {
    this.#dress({ labelStroke });
  }

  get labelStrokeColor(): string {
    return this.#look.labelStrokeColor ?? '#000000';
  }
  set labelStrokeColor(labelStrokeColor: string) {
    this.#dress({ labelStrokeColor });
  }

  get labelPadding(): string {
    return this.#look.labelPadding ?? '0,0,0,0';
  }
  set labelPadding(labelPadding: string) {
    this.#dress({ labelPadding });
  }

  /** Between two buttons. */
  get space(): number {
    return this.#space;
  }
  set space(space: number) {
    this.#space = finite(space);
    this.childrenChanged();
  }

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
    const button = this.addChild(Object.assign(new TabButton(), this.#look));
    button.on('click', this, this.#choose, [index]);
    return button;
  }

  #choose(index: number): void {
    this.selectedIndex = index;
  }

  #dress(look: Look): void {
    this.#look = { ...this.#look, ...look };
    for (const button of this.#buttons) Object.assign(button, look);
  }

  #mark(): void {
    for (const [i, button] of this.#buttons.entries()) button.isChosen = i === this.#index;
  }
}
