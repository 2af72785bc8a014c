import { Label, Panel, Sprite } from '../../../engine';
import { ChatDataManager } from '../ChatDataManager';

/** Something that a column shows: its height is known before it is drawn. */
export interface Line {
  readonly height: number;
  draw(): Sprite;
}

interface Placed {
  readonly line: Line;
  readonly top: number;
  view?: Sprite;
}

const GAP = ChatDataManager.ITEM_PADDING;
/** Above the first line and below the last. */
const EDGE = 9;
/** Whoever is so near to the end reads the newest lines. */
const NEAR = 30;

/**
 * Lines of any height one under the other, of which only those in view are drawn. It follows the newest line as long as
 * the reader is there; whoever has scrolled up finds all where it was.
 */
export class LineColumn extends Panel {
  private lines: Placed[] = [];
  private readonly drawn = new Set<Placed>();
  private readonly content = Object.assign(new Sprite(), { width: 0, height: 0 });
  /** What is read where there are no lines. */
  readonly note = Object.assign(new Label(), { x: 36, y: 96, font: 'text', fontSize: 24, color: '#9cc3c0' });

  constructor() {
    super();
    this.addChild(this.content);
    this.addChild(this.note);
  }

  /** Shows other lines, the newest of them. */
  fill(lines: readonly Line[]): void {
    this.clear();
    const placed: Placed[] = [];
    for (const line of lines) append(placed, line);
    this.measure(placed);
    this.lines = placed;
    this.showEnd();
  }

  /** Adds a line. While nobody reads older ones no more than `most` are kept; `isOwn` brings it into view at once. */
  add(line: Line, most: number, isOwn = false): void {
    const isAtEnd = isOwn || this.place > this.farthest - NEAR;
    if (isAtEnd) for (const old of this.lines.splice(0, this.lines.length + 1 - most)) this.wipe(old);
    append(this.lines, line);
    this.measure();
    if (isAtEnd) this.showEnd();
  }

  clear(): void {
    for (const placed of this.drawn) this.wipe(placed);
    this.lines = [];
    this.measure();
  }

  /** Grows or shrinks at its upper edge: what is read stays where it is on the stage. */
  growUp(by: number): void {
    const { place } = this;
    this.height += by;
    this.place = place - by;
  }

  private get place(): number {
    return this.scrollBar?.scrollValue ?? 0;
  }
  private set place(value: number) {
    if (this.scrollBar) this.scrollBar.scrollValue = value;
  }

  private get farthest(): number {
    return this.scrollBar?.max ?? 0;
  }

  /** Lines keep their places; when the oldest go, all move up together. */
  private measure(lines: readonly Placed[] = this.lines): void {
    this.content.y = EDGE - (lines[0]?.top ?? EDGE);
    this.content.height = endOf(lines) + EDGE;
    this.note.visible = lines.length === 0;
  }

  private showEnd(): void {
    this.place = this.farthest;
  }

  protected override onScroll(): void {
    const from = (this.scrollRect?.y ?? 0) - this.content.y;
    const to = from + this.height;
    for (const placed of this.drawn) if (!isWithin(placed, from, to)) this.wipe(placed);
    for (let i = this.firstBelow(from); i < this.lines.length; i++) {
      const placed = this.lines[i];
      if (!placed || placed.top >= to) break;
      if (!placed.view) this.bring(placed);
    }
  }

  /** The first line that ends below a height. */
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

  private bring(placed: Placed): void {
    placed.view = this.content.addChild(placed.line.draw());
    placed.view.y = placed.top;
    this.drawn.add(placed);
  }

  private wipe(placed: Placed): void {
    placed.view?.destroy();
    placed.view = undefined;
    this.drawn.delete(placed);
  }
}

const endOf = (lines: readonly Placed[]): number => {
  const last = lines.at(-1);
  return last ? last.top + last.line.height : 0;
};

function append(lines: Placed[], line: Line): void {
  lines.push({ line, top: lines.length > 0 ? endOf(lines) + GAP : EDGE });
}

const isWithin = ({ top, line }: Placed, from: number, to: number): boolean => top < to && top + line.height > from;
