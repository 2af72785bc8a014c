import { finite } from '../numbers';
import type { StagePointerEvent } from '../sprite';
import { stage } from '../stage';
import { TextBox, type TextStyle } from '../text/textbox';
import { type TextValue, textOf } from '../text/textControl';
import { Editor } from './editor';
import { Skinned } from './skinned';

/**
 * A text field. While it has the focus, it is edited with an HTML input. Event `input` is sent when the player changes
 * the text, `enter` when the Enter key has closed the keyboard, `tab` on the Tab key.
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

  /** Allowed characters, as in a regular expression's character class: "0-9". Undefined allows all. */
  restrict: string | undefined;
  /** In UTF-16 units; 0 for no limit. */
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

  /** Padding: "top,right,bottom,left". */
  get padding(): string {
    return this.style.padding;
  }
  set padding(padding: string) {
    this.#restyle({ padding });
  }

  get focused(): boolean {
    return !!this.#editor;
  }

  /** Phones open the keyboard only if this is called during a tap. */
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

  /** Sets typed text after applying `restrict` and `maxChars`. */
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
    // Removes half of a surrogate pair at the end.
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

  /** Shows the text, dots for a password, or the prompt. */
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
    this.#box.releasePictures();
  }
}
