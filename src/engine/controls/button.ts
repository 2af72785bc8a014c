import type { Area, Size } from '../geometry';
import { finite } from '../numbers';
import { sceneChanges } from '../sceneChanges';
import { TextBox, type TextStyle } from '../text/textbox';
import { type TextValue, textOf } from '../text/textControl';
import type { Texture } from '../textures';
import { Skinned } from './skinned';

/** An image with a caption. It can show another image and caption colour while it is pressed. */
export class Button extends Skinned {
  #text: TextBox | undefined;
  #label = '';
  #colours = '#000000';
  #states = 1;
  #isPressed = false;

  override get catches(): boolean {
    return true;
  }

  /**
   * The number of images in the skin, one above the other. 1: always shown; 2: normal, pressed; 3: normal, unused,
   * pressed.
   */
  get stateNum(): number {
    return this.#states;
  }
  set stateNum(value: number) {
    this.#states = Math.max(1, finite(value));
    this.#watchPress();
    this.sizeChanged();
  }

  get label(): string {
    return this.#label;
  }
  set label(value: TextValue) {
    if (this.destroyed) return;
    const before = this.#label;
    this.#label = textOf(value);
    // Another caption usually means another action, which a double tap must not trigger.
    if (this.isStaged && before && before !== this.#label) sceneChanges.changed(this);
    this.#caption.write(this.#label);
    this.sizeChanged();
  }

  get labelSize(): number {
    return this.#caption.style.fontSize;
  }
  set labelSize(value: number) {
    this.#restyle({ fontSize: finite(value) });
  }

  /** Comma-separated colours: normal, unused, pressed. */
  get labelColors(): string {
    return this.#colours;
  }
  set labelColors(colours: string) {
    this.#colours = colours;
    this.#watchPress();
    this.#restyle({ color: colours.split(',')[0] });
    this.showPress();
  }

  get labelBold(): boolean {
    return this.#caption.style.bold;
  }
  set labelBold(bold: boolean) {
    this.#restyle({ bold });
  }

  get labelFont(): string {
    return this.#caption.style.font;
  }
  set labelFont(font: string) {
    this.#restyle({ font });
  }

  get labelStroke(): number {
    return this.#caption.style.stroke;
  }
  set labelStroke(value: number) {
    this.#restyle({ stroke: finite(value) });
  }

  get labelStrokeColor(): string {
    return this.#caption.style.strokeColor;
  }
  set labelStrokeColor(strokeColor: string) {
    this.#restyle({ strokeColor });
  }

  get labelPadding(): string {
    return this.#caption.style.padding;
  }
  set labelPadding(padding: string) {
    this.#restyle({ padding });
  }

  /** Without an image, the size is that of the caption. */
  override naturalSize(): Size {
    const size = super.naturalSize();
    return size.width || !this.#text ? size : this.#text.natural;
  }

  /** Whether to use the caption colour for pressed buttons. */
  protected get isDown(): boolean {
    return this.#isPressed;
  }

  /** The index of the shown image, from the top. */
  protected get state(): number {
    return this.#isPressed ? this.#states - 1 : 0;
  }

  protected override partOf({ width, height }: Texture): Area {
    const part = height / this.#states;
    return { x: 0, y: this.state * part, width, height: part };
  }

  protected override onResize(): void {
    super.onResize();
    // Without a set size or image, the caption gives the button its size and isn't fitted into it.
    const hasRoom = this.ownWidth !== undefined || super.naturalSize().width > 0;
    this.#text?.resize(hasRoom ? this.width : undefined, this.height);
  }

  protected override onLeave(): void {
    this.#press(false);
    this.#text?.releasePictures();
  }

  /** Created on demand, because the captions of many buttons are part of their image. */
  get #caption(): TextBox {
    if (!this.#text) {
      this.#text = new TextBox({ align: 'center', valign: 'middle', fit: true });
      this.underlay(this.#text);
    }
    return this.#text;
  }

  #restyle(style: Partial<TextStyle>): void {
    if (this.destroyed) return;
    this.#caption.restyle(style);
    this.sizeChanged();
  }

  #watchPress(): void {
    this.on('press', this, this.#press, [true]);
    this.on('release', this, this.#press, [false]);
    this.on('leave', this, this.#press, [false]);
  }

  #press(isPressed: boolean): void {
    if (this.#isPressed === isPressed) return;
    this.#isPressed = isPressed;
    this.showPress();
  }

  protected showPress(): void {
    this.onResize();
    const [normal = '#000000', over = normal, pressed = over] = this.#colours.split(',');
    this.#text?.restyle({ color: this.isDown ? pressed : normal });
  }
}
