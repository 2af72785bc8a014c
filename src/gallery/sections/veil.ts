/*
 * Covers a board of dragons and two buttons with a dark veil that has a round hole, which follows
 * the pointer while it is held. Press, release and move events lead to `#drag`, and `#move` shifts
 * the visible hole and the click area together. A button that receives a click reports it in the
 * label.
 */
import { layout, Sprite } from '../../engine';
import { button, heading, inks, label, picture, words } from '../../ui/parts';
import { dragons, portrait } from '../dragons';
import { PAGE, type Section } from '../section';

/**
 * Used for the drawn circle and for the click area, which must agree, or clicks would not match
 * what is visible.
 */
const RADIUS = 80;

class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('挖洞', 0),
    words('拖动亮处；只有亮处的按钮收点击', { y: 46, width: 642, align: 'center', color: inks.quiet }),
    {
      type: 'Box',
      var: 'box_Ground',
      props: { y: 92, width: 642, height: 620 },
      child: [
        ...dragons.flatMap(([model], i) => [
          picture('common/cell.png', { x: (i % 4) * 164, y: Math.floor(i / 4) * 164, width: 150, height: 150 }),
          picture(portrait(model), { x: (i % 4) * 164 + 10, y: Math.floor(i / 4) * 164 + 10, width: 130, height: 130 }),
        ]),
        button('btn_Left', '左边', 'gold', { x: 60, y: 520 }),
        button('btn_Right', '右边', 'jade', { x: 392, y: 520 }),
      ],
    },
    label('lab_News', { y: 740, width: 642, align: 'center', color: inks.value }),
  ],
}) {
  /** Cached as a picture. Without it, the hole would be cut into everything beneath. */
  readonly #veil = this.box_Ground.addChild(Object.assign(new Sprite(), { cacheAs: 'bitmap', mouseEnabled: true }));
  /**
   * Must follow `#veil`, since fields initialise in order. With this blend mode only the opacity
   * of the circle matters, not its colour.
   */
  readonly #hole = this.#veil.addChild(Object.assign(new Sprite(), { blendMode: 'destination-out' }));
  #isHeld = false;

  constructor() {
    super();
    const { width, height } = this.box_Ground;
    Object.assign(this.#veil, { width, height });
    this.#veil.draw.rect(0, 0, width, height, '#1d2a33', 0.78);
    this.#hole.draw.circle(0, 0, RADIUS, '#ffffff');
    // Starts the hole over the left button, which sits at x 60, y 520.
    this.#move(155, 558);
    this.btn_Left.on('click', this, this.#tell, ['左边']);
    this.btn_Right.on('click', this, this.#tell, ['右边']);
    this.on('press', this, () => this.#hold(true));
    this.on('release', this, () => this.#hold(false));
    this.on('move', this, this.#drag);
  }

  #tell(name: string): void {
    this.lab_News.text = `${name}的按钮收到了点击`;
  }

  #hold(isHeld: boolean): void {
    this.#isHeld = isHeld;
    // Moves the hole to the pointer at once on a press, without waiting for a move event. On
    // release the flag is already false, so nothing moves.
    this.#drag();
  }

  #drag(): void {
    // Coordinates are relative to `box_Ground`, where the veil sits at the origin, so they suit
    // the hole unchanged.
    const { x, y } = this.box_Ground.pointer();
    if (this.#isHeld) this.#move(x, y);
  }

  #move(x: number, y: number): void {
    Object.assign(this.#hole, { x, y });
    this.#veil.hitArea = { unhit: { kind: 'circle', x, y, radius: RADIUS } };
  }
}

export default { title: '遮罩', order: 9, page: Page } satisfies Section;
