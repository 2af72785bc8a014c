import type { StagePointerEvent } from '../input';
import { Sprite } from '../sprite';
import { stage } from '../stage';
import { Label } from '../text/label';
import type { ComboBox } from './combobox';
import { type Cell, List } from './list';

const FRAME = 3;
/** Between the frame and the rows, so that these keep clear of the round corners. */
const EDGE = 8;
const RADIUS = 12;
/** What a wide list keeps from the edge of the stage. */
const MARGIN = 24;
/** The width of a column, in letters. */
const COLUMN = 5.5;

class Row extends Sprite {
  readonly words = this.addChild(new Label());

  constructor(width: number, fontSize: number) {
    super();
    const height = fontSize * 2;
    Object.assign(this, { width, height });
    Object.assign(this.words, { width, height, fontSize, align: 'center', valign: 'middle' });
  }
}

/** The open list of a combo box, above everything else. Event `choose` tells the index, `close` that it is over. */
export class DropDown extends Sprite {
  readonly #box: ComboBox;

  constructor(box: ComboBox, names: readonly string[]) {
    super();
    this.#box = box;
    const { itemSize, visibleNum, columns } = box;
    const rows = Math.ceil(names.length / columns);
    const cell = columns > 1 ? COLUMN * itemSize : box.width - 2 * EDGE;
    const list = this.addChild(new List<string, Row>());
    Object.assign(list, { x: EDGE, y: EDGE, repeatX: columns, repeatY: Math.min(visibleNum, rows) });
    list.vScrollBarSkin = '';
    list.template = () => new Row(cell, itemSize);
    list.renderHandler = (row, index) => this.#paint(row, index);
    list.mouseHandler = ({ type }, index) => type === 'click' && this.#choose(index);
    list.array = [...names];
    list.scrollTo(box.selectedIndex);
    this.#place(columns * cell + 2 * EDGE, list.height + 2 * EDGE);
    stage.on('press', this, this.#pressed);
  }

  /** Under the box, or above it where the stage ends; a wide one is moved to the left as far as it needs. */
  #place(width: number, height: number): void {
    const [, , , frame = '', ground = ''] = this.#box.itemColors.split(',');
    this.#slab(0, frame, width, height);
    this.#slab(FRAME, ground, width, height);
    const corner = this.#box.toStage(0, 0);
    const foot = this.#box.toStage(this.#box.width, this.#box.height);
    const scale = (foot.x - corner.x) / this.#box.width;
    const isBelow = foot.y + height * scale <= stage.height;
    stage.addChild(this);
    const x = Math.min(corner.x, stage.width - MARGIN - width * scale);
    Object.assign(this, { width, height, scaleX: scale, scaleY: scale });
    Object.assign(this, { x, y: isBelow ? foot.y : corner.y - height * scale });
  }

  /** A rectangle with round corners, smaller on all sides by `inset`. */
  #slab(inset: number, colour: string, width: number, height: number): void {
    const radius = RADIUS - inset;
    this.draw.rect(RADIUS, inset, width - 2 * RADIUS, height - 2 * inset, colour);
    this.draw.rect(inset, RADIUS, width - 2 * inset, height - 2 * RADIUS, colour);
    for (const x of [RADIUS, width - RADIUS])
      for (const y of [RADIUS, height - RADIUS]) this.draw.circle(x, y, radius, colour);
  }

  #paint(row: Row & Cell<string>, index: number): void {
    const [chosenGround = '', chosenWords = '', words = ''] = this.#box.itemColors.split(',');
    const isChosen = index === this.#box.selectedIndex;
    row.words.text = row.dataSource;
    row.words.color = isChosen ? chosenWords : words;
    row.draw.clear();
    if (isChosen) row.draw.rect(0, 0, row.width, row.height, chosenGround);
  }

  #choose(index: number): void {
    this.emit('choose', index);
    this.emit('close');
  }

  /** A press on the box closes the list by the click that follows. */
  #pressed({ target }: StagePointerEvent): void {
    for (let node = target; node; node = node.parent) if (node === this || node === this.#box) return;
    this.emit('close');
  }
}
