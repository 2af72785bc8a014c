import { Image, Label, Sprite } from '../engine';
import { GoodsIcon } from './icons/GoodsIcon';

/** Something to float: words, and before them a picture of what they tell of. */
export interface Gain {
  readonly text: string;
  /** A currency or an item, by its id in the tables. */
  readonly id?: number;
  /** Any other small picture, such as that of an attribute. */
  readonly skin?: string;
}

/** Smaller words cannot be read on a phone before they are gone. */
const LEAST_SIZE = 26;
/** Longer texts take several lines. */
const LONGEST = 600;
const PICTURE = 46;
const GAP = 12;
const EDGE = { x: 26, y: 11 } as const;

/** Pure colours glare on the dark board. */
const softened: Readonly<Record<string, string>> = { '#ff0000': '#ffb3a0', '#00ff00': '#b4f0c4' };

/** Words on a dark board, placed by its middle. */
export class FloatLine extends Sprite {
  readonly text: string;

  constructor(gain: Gain, fontSize: number, color: string) {
    super();
    this.text = gain.text;
    const picture = pictureOf(gain);
    const words = wordsOf(gain.text, Math.max(LEAST_SIZE, fontSize), softened[color] ?? color);
    const left = EDGE.x + (picture ? PICTURE + GAP : 0);
    const width = left + words.width + EDGE.x;
    const height = Math.max(words.height, picture ? PICTURE : 0) + 2 * EDGE.y;
    const board = Object.assign(new Image(), { skin: 'common/board.png', sizeGrid: '16,18,16,18', width, height });
    Object.assign(this, { width, height, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false });
    this.addChild(board);
    if (picture) Object.assign(this.addChild(picture), { x: EDGE.x, y: (height - PICTURE) / 2 });
    Object.assign(this.addChild(words), { x: left, y: (height - words.height) / 2 });
  }
}

function wordsOf(text: string, fontSize: number, color: string): Label {
  const words = Object.assign(new Label(), { font: 'tips', bold: true, leading: 4, fontSize, color, text });
  return words.width > LONGEST ? Object.assign(words, { width: LONGEST, wordWrap: true, align: 'center' }) : words;
}

function pictureOf({ id, skin }: Gain): Sprite | undefined {
  if (skin) return Object.assign(new Image(), { skin, width: PICTURE, height: PICTURE });
  if (id === undefined) return undefined;
  const icon = new GoodsIcon();
  icon.setGoodIdData(id, { id }, true, true);
  const scale = PICTURE / icon.clipQuality.width;
  return Object.assign(icon, { scaleX: scale, scaleY: scale, pivotX: icon.clipQuality.x });
}
