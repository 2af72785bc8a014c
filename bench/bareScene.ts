import { autoDetectRenderer, Container, Graphics, Matrix, Sprite as PixiSprite, type Texture } from 'pixi.js';
import { stage } from '../src/engine/index.ts';
import type { Quad } from '../src/engine/quads.ts';
import { pixelOf } from '../src/engine/testFiles.ts';
import type { Times } from './measurements.ts';

/** Quarter size, since software rendering takes long for each pixel. */
const SCALE = 0.25;
/** Frames per measurement, and number of measurements. */
const FRAMES = 8;
const ROUNDS = 61;

/** Starts the stage for measurements that include rendering. */
export async function startQuarter(): Promise<void> {
  const parent = document.createElement('div');
  parent.style.cssText = `position: relative; width: ${750 * SCALE}px; height: ${1334 * SCALE}px`;
  document.body.append(parent);
  await stage.start({ parent });
}

const placed = <T extends Container>(picture: T, matrix: Matrix): T => {
  picture.setFromMatrix(matrix);
  return picture;
};

function spriteOf({ texture, x, y, width, height }: Quad, matrix: Matrix): PixiSprite {
  const { orig } = texture;
  const stretch = new Matrix(width / (orig.width || 1), 0, 0, height / (orig.height || 1), x, y);
  return placed(new PixiSprite(texture), stretch.prepend(matrix));
}

/** Copies a container's own pictures as plain objects of the renderer. */
function ownPictures(container: Container): Container[] {
  const { worldTransform: matrix } = container;
  if (container instanceof Graphics)
    return container.parent?.mask === container ? [] : [placed(new Graphics(container.context), matrix)];
  const { texture, quads = [] } = container as { texture?: Texture; quads?: readonly Quad[] };
  return texture ? [placed(new PixiSprite(texture), matrix)] : quads.map((quad) => spriteOf(quad, matrix));
}

const picturesOf = (container: Container): Container[] =>
  container.visible ? [...ownPictures(container), ...container.children.flatMap(picturesOf)] : [];

/** Milliseconds per frame, including the GPU's work. */
function timeOf(canvas: HTMLCanvasElement, frame: () => void): number {
  const start = performance.now();
  for (let i = 0; i < FRAMES; i++) frame();
  pixelOf(canvas, 0, 0);
  return (performance.now() - start) / FRAMES;
}

/** Lets pending file loads finish between frames. */
export const filesArrive = () => new Promise((done) => setTimeout(done));

/** Frames of the stage against a plain scene of the same pictures, all of them moving. Returns the median round. */
export async function againstBareScene(frame: () => void): Promise<Times> {
  const size = { width: 750, height: 1334, resolution: SCALE };
  const bare = await autoDetectRenderer({ ...size, preference: 'webgl', antialias: true });
  const rounds: Times[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await filesArrive();
    const ours = timeOf(stage.canvas, frame);
    const pictures = picturesOf(stage.container);
    const scene = new Container({ children: pictures });
    const plain = timeOf(bare.canvas as HTMLCanvasElement, () => {
      for (const picture of pictures) picture.x--;
      bare.render(scene);
    });
    rounds.push({ ours, plain });
  }
  rounds.sort((a, b) => a.ours / a.plain - b.ours / b.plain);
  return rounds[Math.floor(ROUNDS / 2)] ?? { ours: 0, plain: 0 };
}
