import { HtmlText, type Sprite } from '../../engine';
import type { Line } from '../chat/lines/LineColumn';

const LEFT = 10;
const WIDTH = 730;

/** Keeps the last lines readable above the panel's picture. */
const OUTLINE = { stroke: 2.5, strokeColor: '#160d12' } as const;

const newText = (): HtmlText => Object.assign(new HtmlText(), { x: LEFT, width: WIDTH, ...OUTLINE });

let measuringText: HtmlText | undefined;

/** Rich text as a line of a column. `follow` is called with the tapped link. */
export class HtmlLine implements Line {
  readonly height: number;

  constructor(
    private readonly markup: string,
    private readonly follow?: (link: string) => unknown,
  ) {
    measuringText ??= newText();
    measuringText.innerHTML = markup;
    this.height = measuringText.contentHeight;
  }

  draw(): Sprite {
    const text = Object.assign(newText(), { innerHTML: this.markup });
    if (this.follow) text.on('link', text, this.follow);
    return text;
  }
}
