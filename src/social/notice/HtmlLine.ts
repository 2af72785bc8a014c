import { HtmlText, type Sprite } from '../../engine';
import type { Line } from '../chat/lines/LineColumn';

const LEFT = 10;
const WIDTH = 730;

/** The last lines run over the panel's picture. */
const RIM = { stroke: 2.5, strokeColor: '#160d12' } as const;

const newText = (): HtmlText => Object.assign(new HtmlText(), { x: LEFT, width: WIDTH, ...RIM });

let ruler: HtmlText | undefined;

/** Rich text as a line of a column; `follow` hears which link was tapped. */
export class HtmlLine implements Line {
  readonly height: number;

  constructor(
    private readonly markup: string,
    private readonly follow?: (link: string) => unknown,
  ) {
    ruler ??= newText();
    ruler.innerHTML = markup;
    this.height = ruler.contentHeight;
  }

  draw(): Sprite {
    const text = Object.assign(newText(), { innerHTML: this.markup });
    if (this.follow) text.on('link', text, this.follow);
    return text;
  }
}
