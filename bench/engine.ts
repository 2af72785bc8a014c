/*
 * Holds three benches for the engine: moving many pictures, creating a large layout, and what
 * remains after views are closed. The first two run the same work with the engine's objects and
 * with plain renderer objects, using one small picture served from memory. The third compares the
 * engine with itself, after few and after many views, and its results are counts instead of times.
 */
import { Container, Sprite as PixiSprite, Text as PixiText, type Texture as PixiTexture } from 'pixi.js';
import { Box, frames, Image, layout, loader, stage, timers, tween } from '../src/engine/index.ts';
import { serveFiles, testPicture } from '../src/engine/testFiles.ts';
import type { Texture } from '../src/engine/textures.ts';
import type { Times } from './measurements.ts';
import { compare, startSmall } from './page.ts';

const PICTURES = 2000;
const FRAMES = 10;

/** Starts the stage and loads one picture. */
async function startWithPicture(): Promise<Texture> {
  await startSmall();
  // The picture must be served before the loader asks for it.
  serveFiles({ 'unpack/a.png': testPicture(32, 32, '#c04020') });
  await new Promise<void>((done) => loader.load('unpack/a.png', { done }));
  const texture = loader.texture('unpack/a.png');
  if (!texture) throw new Error('the picture is missing');
  return texture;
}

/** Moves all pictures in each frame. */
function moveAll(pictures: readonly { x: number; y: number }[]): void {
  for (let frame = 0; frame < FRAMES; frame++) {
    for (const [i, picture] of pictures.entries()) {
      // Each frame adds 3 to x and 5 to y, so no picture rests between frames. Picture 107 goes
      // from x 749 to 2, since 752 wraps at 750.
      picture.x = (i * 7 + frame * 3) % 750;
      picture.y = (i * 13 + frame * 5) % 1334;
    }
    frames.step(16);
  }
}

function compareMoves(raw: PixiTexture): Times {
  const ours = new Box();
  const plain = new Container();
  const places = Array.from({ length: PICTURES });
  // Both sets of pictures are created before the comparison, so their creation is not part of the
  // compared work.
  const images = places.map(() => ours.addChild(Object.assign(new Image(), { skin: 'unpack/a.png' })));
  const sprites = places.map(() => plain.addChild(new PixiSprite(raw)));
  return compare(
    () => {
      stage.addChild(ours);
      moveAll(images);
      stage.removeChild(ours);
    },
    () => {
      // Plain sprites go straight into the renderer's container, past the engine's own child list.
      // Each side removes its pictures afterwards, so the other runs without them.
      stage.container.addChild(plain);
      moveAll(sprites);
      stage.container.removeChild(plain);
    },
    21,
  );
}

/** Moving pictures against plain sprites. Repeated with new objects, since the memory layout affects the times. */
export async function movingPictures(): Promise<Times> {
  const { raw } = await startWithPicture();
  const times = [1, 2, 3, 4].map(() => compareMoves(raw));
  // The two minimums are taken separately and can come from different runs: 5 against 4 and 4.8
  // against 4.3 give 4.8 and 4.
  return {
    ours: Math.min(...times.map(({ ours }) => ours)),
    plain: Math.min(...times.map(({ plain }) => plain)),
  };
}

/**
 * One row makes ten controls: the box, its eight children and the label inside the button. Row 3
 * starts at y 120.
 */
const row = (i: number) =>
  [
    {
      type: 'Box',
      props: { x: 20, y: i * 40, width: 700, height: 40 },
      child: [
        { type: 'Image', props: { x: 4, y: 4, skin: 'unpack/a.png' } },
        { type: 'Image', props: { x: 44, y: 4, width: 200, height: 32, skin: 'unpack/a.png' } },
        { type: 'Label', props: { x: 50, y: 8, text: `金币 ${i}`, fontSize: 20, color: '#ffffff' } },
        { type: 'Label', props: { x: 150, y: 8, text: '攻击', fontSize: 20, color: '#ffeecc' } },
        {
          type: 'Button',
          props: { x: 400, y: 4, skin: 'unpack/a.png' },
          child: [{ type: 'Label', props: { x: 2, y: 2, text: '升级', fontSize: 18, color: '#ffffff' } }],
        },
        { type: 'Image', props: { x: 500, y: 4, skin: 'unpack/a.png', alpha: 0.5 } },
        { type: 'Image', props: { x: 550, y: 4, skin: 'unpack/a.png', visible: false } },
        { type: 'Label', props: { x: 600, y: 8, text: '12:00:00', fontSize: 20, color: '#ffffff' } },
      ],
    },
  ] as const;

const rows = Array.from({ length: 25 }, (_, i) => i);

/** 250 controls: pictures, texts and buttons in rows. */
class ScreenUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...rows.flatMap(row),
    {
      type: 'List',
      var: 'list',
      props: { repeatX: 1, repeatY: 5, vScrollBarSkin: '' },
      child: [{ type: 'Box', renderType: 'render', props: { width: 100, height: 20 }, child: [{ type: 'Label' }] }],
    },
  ],
}) {}

/**
 * Repeats the contents of `row` by hand. Sizes, texts and positions must be changed in both
 * places, or the comparison no longer covers the same tree.
 */
function plainScreen({ raw }: Texture): Container {
  const put = <T extends Container>(object: T, x: number, y: number): T => {
    object.position.set(x, y);
    return object;
  };
  const picture = (x: number, y: number) => put(new PixiSprite(raw), x, y);
  const text = (text: string, x: number, y: number, fontSize: number, fill: string) =>
    put(new PixiText({ text, style: { fontSize, fill } }), x, y);
  const screen = new Container();
  for (const i of rows) {
    const line = put(new Container(), 20, i * 40);
    const bar = picture(44, 4);
    bar.setSize(200, 32);
    const button = put(new Container(), 400, 4);
    button.addChild(picture(0, 0), text('升级', 2, 2, 18, '#ffffff'));
    const pale = picture(500, 4);
    pale.alpha = 0.5;
    const hidden = picture(550, 4);
    hidden.visible = false;
    // Children are added in the same order as in `row`, so both versions stack alike.
    line.addChild(picture(4, 4), bar, text(`金币 ${i}`, 50, 8, 20, '#ffffff'), text('攻击', 150, 8, 20, '#ffeecc'));
    line.addChild(button, pale, hidden, text('12:00:00', 600, 8, 20, '#ffffff'));
    screen.addChild(line);
  }
  return screen;
}

/** Creating a layout of 250 controls against creating the same tree of plain renderer objects. */
export async function layouts(): Promise<Times> {
  const texture = await startWithPicture();
  // One run creates ten screens.
  const repeat = (work: () => unknown) => () => {
    for (let i = 0; i < 10; i++) work();
  };
  return compare(
    repeat(() => new ScreenUI()),
    repeat(() => plainScreen(texture)),
  );
}

/** Counts objects that are created and not released, by wrapping both functions. */
function countHeld(target: object, take: string, give: string): () => number {
  let held = 0;
  const tap = (name: string, step: number) => {
    const original = Reflect.get(target, name) as (...args: unknown[]) => unknown;
    // A regular function, because the original needs the `this` of the actual caller, such as the
    // WebGL context.
    Reflect.set(target, name, function (this: unknown, ...args: unknown[]) {
      held += step;
      return original.apply(this, args);
    });
  };
  // The result counts calls since wrapping: three takes and one give leave 2. The wrappers stay in
  // place for the rest of the page's life.
  tap(take, 1);
  tap(give, -1);
  return () => held;
}

/** Finalizers of one collection can release objects for the next. */
const COLLECTIONS = 5;

/** Forces full garbage collections. On a busy machine, the browser's own can come later than the bench waits. */
async function clearAway(): Promise<void> {
  const { gc } = globalThis as { gc?: (options: object) => Promise<void> };
  // Browsers offer `gc` to pages only when started with a flag for it. Failing here is better than
  // counting views that merely wait for collection.
  if (!gc) throw new Error('the browser does not let the page collect garbage');
  for (let round = 0; round < COLLECTIONS; round++) {
    await gc({ type: 'major', execution: 'async' });
    // Finalizers run in tasks of their own, so the page has to yield before the next round.
    await new Promise((next) => setTimeout(next));
  }
}

/** Uses a listener, a timer, a tween, drawing and a filter, as real screens do. */
class BusyScreen extends ScreenUI {
  override onEnter(): void {
    stage.on('click', this, this.hear);
    timers.every(100, this, this.hear);
    // The tween is far longer than the frames stepped before the view is destroyed, so it is still
    // running at that moment.
    tween(this, { alpha: 0.5 }, 1e6, { owner: this });
    this.draw.rect(0, 0, 100, 100, '#203040');
    this.gray = true;
  }

  private hear(): void {
    this.list.refresh();
  }
}

/** Textures, listeners, timers and views left after opening and closing a large view 200 times, against 10 times. */
export async function leftovers(): Promise<Times> {
  // Wrapped before the stage starts, so that its own textures and listeners are counted too. They
  // are part of both results and do not change the difference.
  const textures = countHeld(WebGL2RenderingContext.prototype, 'createTexture', 'deleteTexture');
  const listeners = countHeld(EventTarget.prototype, 'addEventListener', 'removeEventListener');
  await startWithPicture();
  let opened = 0;
  let alive = 0;
  // The count falls when a view is really collected, not when it is destroyed. Any reference left
  // behind in the engine therefore shows up as a living view.
  const ends = new FinalizationRegistry(() => alive--);
  const open = () => {
    const view = stage.addChild(new BusyScreen());
    ends.register(view, undefined);
    opened++;
    alive++;
    frames.step(16);
    frames.step(100);
    view.destroy();
    frames.step(16);
  };
  const heldAfter = async (times: number) => {
    // `times` is a total since the start, so the second call opens 190 more views, not 200.
    while (opened < times) open();
    await clearAway();
    return textures() + listeners() + timers.count + alive;
  };
  // The small count must come first, since views that were opened cannot be taken back. If each
  // view left one listener behind, the second result would be higher by 190.
  const plain = await heldAfter(10);
  return { plain, ours: await heldAfter(200) };
}
