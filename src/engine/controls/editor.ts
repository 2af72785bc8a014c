import { hit } from '../hit';
import type { Sprite } from '../sprite';
import { stage } from '../stage';
import { cssFont } from '../text/fonts';
import type { TextStyle } from '../text/textbox';
import { frames } from '../time';

/** A control with editable text. */
export interface Field extends Sprite {
  readonly text: string;
  readonly type: 'text' | 'password';
  readonly multiline: boolean;
  readonly style: TextStyle;
  /** Sets typed text. The control may shorten it. */
  typed(text: string): void;
  /** Called on Enter in a single-line field. */
  entered(): void;
  blur(): void;
}

/** An HTML input placed over a control while it has the focus. It is needed for phone keyboards and input methods. */
export class Editor {
  readonly #element: HTMLInputElement | HTMLTextAreaElement;
  readonly #follow = () => (isUsable(this.field) ? this.#align() : this.field.blur());
  #isComposing = false;

  constructor(private readonly field: Field) {
    const element = document.createElement(field.multiline ? 'textarea' : 'input');
    if (field.type === 'password') element.setAttribute('type', 'password');
    element.autocomplete = 'off';
    element.spellcheck = false;
    element.value = field.text;
    element.addEventListener('compositionstart', () => {
      this.#isComposing = true;
    });
    element.addEventListener('compositionend', () => {
      this.#isComposing = false;
      this.#readText();
    });
    element.addEventListener('input', () => this.#readText());
    element.addEventListener('blur', () => field.blur());
    element.enterKeyHint = field.multiline ? 'enter' : 'done';
    element.onkeydown = (event) => {
      if (event.key === 'Enter' && !field.multiline && !isComposing(event)) field.entered();
      if (event.key !== 'Tab') return;
      event.preventDefault();
      field.emit('tab');
    };
    this.#element = element;
    this.#align();
    document.body.append(element);
    frames.add('lists', this.#follow);
    // This closes the field that had the focus, which also ends `keepInView`.
    element.focus();
    stage.keepInView(field);
  }

  /** Shows text set by code. The caret stays if the text hasn't changed. */
  write(text: string): void {
    if (this.#element.value !== text) this.#element.value = text;
  }

  close(): void {
    frames.remove('lists', this.#follow);
    stage.keepInView(undefined);
    // Browsers drop a composition with its element. Phone keyboards compose every word, which must not be lost.
    if (this.#isComposing) this.field.typed(this.#element.value);
    this.#element.remove();
  }

  /** Text that is still being composed is ignored. */
  #readText(): void {
    if (!this.#isComposing) this.field.typed(this.#element.value);
  }

  /** Keeps the element aligned with the control. */
  #align(): void {
    const { field } = this;
    const { left, top, width } = stage.canvas.getBoundingClientRect();
    const scale = width / stage.width;
    const from = field.toStage(0, 0);
    const to = field.toStage(field.width, field.height);
    const zoom = (scale * (to.x - from.x)) / (field.width || 1);
    const { style } = field;
    const [above = 0, right = 0, below = 0, before = 0] = style.padding.split(',').map(Number);
    const css = {
      left: `${left + from.x * scale}px`,
      top: `${top + from.y * scale}px`,
      width: `${field.width}px`,
      height: `${field.height}px`,
      transform: `scale(${zoom})`,
      padding: `${above}px ${right}px ${below}px ${before}px`,
      font: cssFont(style.font, style.fontSize, style.bold),
      color: style.color,
      caretColor: style.color,
      textAlign: style.align,
      lineHeight: '1.2',
    };
    Object.assign(this.#element.style, resetStyle, css);
  }
}

/**
 * Whether the key press belongs to an input method. For the last key of a composition, Safari reports this only by key
 * code 229.
 */
const isComposing = (event: KeyboardEvent): boolean => event.isComposing || event.keyCode === 229;

/** Removes the browser's default style. */
const resetStyle = {
  position: 'fixed',
  transformOrigin: '0 0',
  boxSizing: 'border-box',
  margin: '0',
  border: '0',
  outline: '0',
  resize: 'none',
  background: 'transparent',
  userSelect: 'text',
};

/** Whether a tap on the field would reach it. */
const isUsable = (field: Sprite): boolean =>
  isEnabled(field) && hit(stage, field.toStage(field.width / 2, field.height / 2)) === field;

const isEnabled = ({ disabled, parent }: Sprite): boolean => !disabled && (!parent || isEnabled(parent));
