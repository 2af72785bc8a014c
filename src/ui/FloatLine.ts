import { Image, Label, Sprite } from '../engine';
import { GoodsIcon } from './icons/GoodsIcon';

/** Content of a floating line: a text and an optional icon before it. */
export interface Gain {
  readonly text: string;
  /** Id of a currency or an item, whose icon is shown. */
  readonly id?: number;
  /** Any other icon, such as that of an attribute. */
  readonly skin?: string;
}

/** Minimum font size that can be read on a phone while the line is visible. */
const MIN_FONT_SIZE = 26;
/** Longer texts are wrapped. */
const MAX_WIDTH = 600;
const ICON = 46;
const GAP = 12;
const PADDING = { x: 26, y: 11 } as const;

/** Pure colours are hard to read on the dark board. */
const softened: Readonly<Record<string, string>> = { '#ff0000': '#ffb3a0', '#00ff00': '#b4f0c4' };

/** Text on a dark board, positioned by its centre. */
export class FloatLine extends Sprite {
  readonly text: string;

  constructor(gain: Gain, fontSize: number, color: string) {
    super();
    this.text = gain.text;
    const icon = createIcon(gain);
    const label = createLabel(gain.text, Math.max(MIN_FONT_SIZE, fontSize), softened[color] ?? color);
    const left = PADDING.x + (icon ? ICON + GAP : 0);
    const width = left + label.width + PADDING.x;
    const height = Math.max(label.height, icon ? ICON : 0) + 2 * PADDING.y;
    const board = Object.assign(new Image(), { skin: 'common/board.png', sizeGrid: '16,18,16,18', width, height });
    Object.assign(this, { width, height, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false });
    this.addChild(board);
    if (icon) Object.assign(this.addChild(icon), { x: PADDING.x, y: (height - ICON) / 2 });
    Object.assign(this.addChild(label), { x: left, y: (height - label.height) / 2 });
  }
}

function createLabel(text: string, fontSize: number, color: string): Label {
  const label = Object.assign(new Label(), { font: 'tips', bold: true, leading: 4, fontSize, color, text });
  return label.width > MAX_WIDTH ? Object.assign(label, { width: MAX_WIDTH, wordWrap: true, align: 'center' }) : label;
}

function createIcon({ id, skin }: Gain): Sprite | undefined {
  if (skin) return Object.assign(new Image(), { skin, width: ICON, height: ICON });
  if (id === undefined) return undefined;
  const icon = new GoodsIcon();
  icon.setGoodIdData(id, { id }, true, true);
  const scale = ICON / icon.clipQuality.width;
  return Object.assign(icon, { scaleX: scale, scaleY: scale, pivotX: icon.clipQuality.x });
}
