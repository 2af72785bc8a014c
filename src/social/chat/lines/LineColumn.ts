import { Label, Panel, Sprite } from '../../../engine';
import { ChatDataManager } from '../ChatDataManager';

/** An entry of a column. Its height is known before it is drawn. */
export interface Line {
  readonly height: number;
  draw(): Sprite;
}

interface PlacedLine {
  readonly line: Line;
  readonly top: number;
  view?: Sprite;
}

const GAP = ChatDataManager.ITEM_PADDING;
/** Padding above the first and below the last line. */
const PADDING = 9;

/** A scrolling column of lines with different heights, which draws only the visible ones. */
export class LineColumn extends Panel {
  private lines: PlacedLine[] = [];
  private readonly drawn = new Set<PlacedLine>();
  private readonly content = Object.assign(new Sprite(), { width: 0, height: 0 });
  /** Shown while there are no lines. */
  readonly note = Object.assign(new Label(), { x: 36, y: 96, font: 'text', fontSize: 24, color: '#9cc3c0' });

  constructor() {
    super();
    this.addChild(this.content);
    this.addChild(this.note);
  }

  /** Replaces all lines and scrolls to the newest. */
  fill(lines: readonly Line[]): void {
    this.clear();
    const placed: PlacedLine[] = [];
    for (const line of lines) append(placed, line);
    this.measure(placed);
    this.lines = placed;
    this.showEnd();
  }

  /** Adds a line, removes the oldest above `max`, and scrolls to the new one if `follow` is set. */
  add(line: Line, max: number, follow = true): void {
    for (const old of this.lines.splice(0, this.lines.length + 1 - max)) this.eraseLine(old);
    append(this.lines, line);
    this.measure();
    if (follow) this.showEnd();
  }

  clear(): void {
    for (const placed of this.drawn) this.eraseLine(placed);
    this.lines = [];
    this.measure();
  }

  /** Changes the height at the upper edge. Visible lines keep their position on the stage. */
  growUp(by: number): void {
    const { scrollY } = this;
    this.height += by;
    this.scrollY = scrollY - by;
  }

  private get scrollY(): number {
    return this.scrollBar?.scrollValue ?? 0;
  }
  private set scrollY(value: number) {
    if (this.scrollBar) this.scrollBar.scrollValue = value;
  }

  /** Lines keep their `top` when older ones are removed. Only the content's offset changes. */
  private measure(lines: readonly PlacedLine[] = this.lines): void {
    this.content.y = PADDING - (lines[0]?.top ?? PADDING);
    this.content.height = endOf(lines) + PADDING;
    this.note.visible = lines.length === 0;
  }

  private showEnd(): void {
    this.scrollY = this.scrollBar?.max ?? 0;
  }

  protected override onScroll(): void {
    const from = (this.scrollRect?.y ?? 0) - this.content.y;
    const to = from + this.height;
    for (const placed of this.drawn) if (!isWithin(placed, from, to)) this.eraseLine(placed);
    for (let i = this.firstBelow(from); i < this.lines.length; i++) {
      const placed = this.lines[i];
      if (!placed || placed.top >= to) break;
      if (!placed.view) this.drawLine(placed);
    }
  }

  /** Index of the first line that ends below y. */
  private firstBelow(y: number): number {
    let [low, high] = [0, this.lines.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      const { top = 0, line } = this.lines[middle] ?? {};
      if (top + (line?.height ?? 0) > y) high = middle;
      else low = middle + 1;
    }
    return low;
  }

  private drawLine(placed: PlacedLine): void {
    placed.view = this.content.addChild(placed.line.draw());
    placed.view.y = placed.top;
    this.drawn.add(placed);
  }

  private eraseLine(placed: PlacedLine): void {
    placed.view?.destroy();
    placed.view = undefined;
    this.drawn.delete(placed);
  }
}

const endOf = (lines: readonly PlacedLine[]): number => {
  const last = lines.at(-1);
  return last ? last.top + last.line.height : 0;
};

function append(lines: PlacedLine[], line: Line): void {
  lines.push({ line, top: lines.length > 0 ? endOf(lines) + GAP : PADDING });
}

const isWithin = ({ top, line }: PlacedLine, from: number, to: number): boolean => top < to && top + line.height > from;
