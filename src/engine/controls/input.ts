import type { StagePointerEvent } from '../input';
import { finite } from '../numbers';
import { stage } from '../stage';
import { TextBox, type TextStyle } from '../text/textbox';
import { type TextValue, textOf } from '../text/textControl';
import { Editor } from './editor';
import { Skinned } from './skinned';

/**
 * Takes typed text in the page's own input while it has the focus. Event `input` on every change by typing, `enter` when
 * that key has closed the keyboard.
 */
export class TextInput extends Skinned {
  readonly #box = new TextBox({ valign: 'middle', cut: true });
  #editor: Editor | undefined;
  #text = '';
  #prompt = '';
  #promptColor = '#a9a9a9';
  #type: 'text' | 'password' = 'text';
  #isLong = false;
  style: TextStyle = this.#box.style;

  /** The characters that may be typed, as in "0-9"; none allows all. */
  restrict: string | undefined;
  /** Counted in UTF-16 units; 0 sets no limit. */
  maxChars = 0;

  constructor() {
    super();
    this.underlay(this.#box);
    this.on('click', this, this.focus);
  }

  override get catches(): boolean {
    return true;
  }

  get text(): string {
    return this.#text;
  }
  set text(value: TextValue) {
    if (this.destroyed) return;
    this.#text = textOf(value);
    this.#editor?.write(this.#text);
    this.#write();
  }

  get prompt(): string {
    return this.#prompt;
  }
  set prompt(prompt: string) {
    this.#prompt = prompt;
    this.#write();
  }

  get promptColor(): string {
    return this.#promptColor;
  }
  set promptColor(colour: string) {
    this.#promptColor = colour;
    this.#write();
  }

  get type(): 'text' | 'password' {
    return this.#type;
  }
  set type(type: 'text' | 'password') {
    this.#type = type;
    this.#write();
  }

  get multiline(): boolean {
    return this.#isLong;
  }
  set multiline(value: boolean) {
    this.#isLong = value;
    this.#restyle({ wordWrap: value, valign: value ? 'top' : 'middle' });
  }

  get font(): string {
    return this.style.font;
  }
  set font(font: string) {
    this.#restyle({ font });
  }

  get fontSize(): number {
    return this.style.fontSize;
  }
  set fontSize(value: number) {
    this.#restyle({ fontSize: finite(value) });
  }

  get color(): string {
    return this.style.color;
  }
  set color(color: string) {
    this.#restyle({ color });
  }

  get bold(): boolean {
    return this.style.bold;
  }
  set bold(bold: boolean) {
    this.#restyle({ bold });
  }

  get align(): TextStyle['align'] {
    return this.style.align;
  }
  set align(align: TextStyle['align']) {
    this.#restyle({ align });
  }

  /** Room around the text: "top,right,bottom,left". */
  get padding(): string {
    return this.style.padding;
  }
  set padding(padding: string) {
    this.#restyle({ padding });
  }

  get focused(): boolean {
    return !!this.#editor;
  }

  /** Only a tap may open a phone's keyboard. */
  focus(): void {
    if (this.#editor || this.destroyed || !this.isStaged) return;
    this.#box.visible = false;
    this.#editor = new Editor(this);
    stage.on('press', this, this.#pressed);
  }

  blur(): void {
    const editor = this.#editor;
    if (!editor) return;
    this.#editor = undefined;
    stage.offOwner(this);
    editor.close();
    this.#box.visible = true;
    this.#write();
  }

  /** Takes typed text as far as it is allowed. */
  typed(text: string): void {
    const before = this.#text;
    this.text = this.#allowed(text);
    if (this.#text !== before) this.emit('input');
  }

  entered(): void {
    this.blur();
    this.emit('enter');
  }

  #allowed(text: string): string {
    const rest = this.restrict ? text.replace(new RegExp(`[^${this.restrict}]`, 'gu'), '') : text;
    // half of a character that needs two units is none
    return this.maxChars ? rest.slice(0, this.maxChars).replace(/[\ud800-\udbff]$/, '') : rest;
  }

  #pressed({ target }: StagePointerEvent): void {
    if (target !== this) this.blur();
  }

  #restyle(style: Partial<TextStyle>): void {
    if (this.destroyed) return;
    this.style = { ...this.style, ...style };
    this.#write();
  }

  /** Shows the text, dots in its place, or what is to be typed here. */
  #write(): void {
    if (this.destroyed) return;
    const dots = '•'.repeat(this.#text.length);
    this.#box.restyle({ ...this.style, color: this.#text ? this.style.color : this.#promptColor });
    this.#box.write((this.#type === 'password' ? dots : this.#text) || this.#prompt);
  }

  protected override onResize(): void {
    super.onResize();
    this.#box.resize(this.width, this.height);
  }

  protected override onLeave(): void {
    this.blur();
    this.#box.forget();
  }
}
