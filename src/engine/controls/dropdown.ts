import { Sprite, type StagePointerEvent } from '../sprite';
import { stage } from '../stage';
import { Label } from '../text/label';
import type { ComboBox } from './combobox';
import { type Cell, List } from './list';

const colours = {
  border: '#b98a4a',
  background: '#fdf3dc',
  text: '#4a2f1b',
  /** Behind the selected option. */
  selection: '#f0c75e',
};
const BORDER = 3;
/** Keeps the rows clear of the rounded corners. */
const PADDING = 8;
const RADIUS = 12;
/** Minimum distance between a wide list and the edge of the stage. */
const MARGIN = 24;
/** Column width in characters, if there are several columns. */
const COLUMN_CHARACTERS = 5.5;

class Row extends Sprite {
  readonly label = this.addChild(new Label());

  constructor(width: number, fontSize: number) {
    super();
    const height = fontSize * 2;
    Object.assign(this, { width, height });
    Object.assign(this.label, { width, height, fontSize, color: colours.text, align: 'center', valign: 'middle' });
  }
}

/**
 * The open list of a combo box, above everything else. Event `choose` is sent with the index, `close` when the list
 * should be closed.
 */
export class DropDown extends Sprite {
  readonly #box: ComboBox;

  constructor(box: ComboBox, names: readonly string[]) {
    super();
    this.#box = box;
    const { itemSize, visibleNum, columns } = box;
    const rows = Math.ceil(names.length / columns);
    const cell = columns > 1 ? COLUMN_CHARACTERS * itemSize : box.width - 2 * PADDING;
    const list = this.addChild(new List<string, Row>());
    Object.assign(list, { x: PADDING, y: PADDING, repeatX: columns, repeatY: Math.min(visibleNum, rows) });
    list.vScrollBarSkin = '';
    list.template = () => new Row(cell, itemSize);
    list.renderHandler = (row, index) => this.#renderRow(row, index);
    list.mouseHandler = ({ type }, index) => type === 'click' && this.#choose(index);
    list.array = [...names];
    list.scrollTo(box.selectedIndex);
    this.#place(columns * cell + 2 * PADDING, list.height + 2 * PADDING);
    stage.on('press', this, this.#pressed);
  }

  /** Below the box, or above it if there is no room. Wide lists move to the left as far as necessary. */
  #place(width: number, height: number): void {
    this.#roundedRect(0, colours.border, width, height);
    this.#roundedRect(BORDER, colours.background, width, height);
    const topLeft = this.#box.toStage(0, 0);
    const bottomRight = this.#box.toStage(this.#box.width, this.#box.height);
    const scale = (bottomRight.x - topLeft.x) / this.#box.width;
    const isBelow = bottomRight.y + height * scale <= stage.height;
    stage.addChild(this);
    const x = Math.min(topLeft.x, stage.width - MARGIN - width * scale);
    Object.assign(this, { width, height, scaleX: scale, scaleY: scale });
    Object.assign(this, { x, y: isBelow ? bottomRight.y : topLeft.y - height * scale });
  }

  /** Draws a rounded rectangle that is smaller by `inset` on all sides. */
  #roundedRect(inset: number, colour: string, width: number, height: number): void {
    const radius = RADIUS - inset;
    this.draw.rect(RADIUS, inset, width - 2 * RADIUS, height - 2 * inset, colour);
    this.draw.rect(inset, RADIUS, width - 2 * inset, height - 2 * RADIUS, colour);
    for (const x of [RADIUS, width - RADIUS])
      for (const y of [RADIUS, height - RADIUS]) this.draw.circle(x, y, radius, colour);
  }

  #renderRow(row: Row & Cell<string>, index: number): void {
    row.label.text = row.dataSource;
    row.draw.clear();
    if (index === this.#box.selectedIndex) row.draw.rect(0, 0, row.width, row.height, colours.selection);
  }

  #choose(index: number): void {
    this.emit('choose', index);
    this.emit('close');
  }

  /** A press on the box itself is ignored, because the click that follows closes the list. */
  #pressed({ target }: StagePointerEvent): void {
    for (let node = target; node; node = node.parent) if (node === this || node === this.#box) return;
    this.emit('close');
  }
}
