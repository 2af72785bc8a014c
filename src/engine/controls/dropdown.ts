import type { PointerNews } from '../input';
import { Sprite } from '../sprite';
import { stage } from '../stage';
import { Label } from '../text/label';
import type { ComboBox } from './combobox';
import { type Cell, List } from './list';

const FRAME = 2;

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
    const { width, itemSize, visibleNum } = box;
    const list = this.addChild(new List<string, Row>());
    Object.assign(list, { x: FRAME, y: FRAME, repeatX: 1, repeatY: Math.min(visibleNum, names.length) });
    list.vScrollBarSkin = '';
    list.template = () => new Row(width - 2 * FRAME, itemSize);
    list.renderHandler = (row, index) => this.#paint(row, index);
    list.mouseHandler = ({ type }, index) => type === 'click' && this.#choose(index);
    list.array = [...names];
    list.scrollTo(box.selectedIndex);
    this.#place(list.height + 2 * FRAME);
    stage.on('press', this, this.#pressed);
  }

  /** Under the box, or above it where the stage ends. */
  #place(height: number): void {
    const { width } = this.#box;
    const [, , , frame = '', ground = ''] = this.#box.itemColors.split(',');
    this.draw.rect(0, 0, width, height, frame).rect(FRAME, FRAME, width - 2 * FRAME, height - 2 * FRAME, ground);
    const corner = this.#box.toStage(0, 0);
    const foot = this.#box.toStage(width, this.#box.height);
    const scale = (foot.x - corner.x) / width;
    const isBelow = foot.y + height * scale <= stage.height;
    stage.addChild(this);
    Object.assign(this, { width, height, scaleX: scale, scaleY: scale });
    Object.assign(this, { x: corner.x, y: isBelow ? foot.y : corner.y - height * scale });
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
  #pressed({ target }: PointerNews): void {
    for (let node = target; node; node = node.parent) if (node === this || node === this.#box) return;
    this.emit('close');
  }
}
