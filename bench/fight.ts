import { autoDetectRenderer, Container, Sprite as PixiSprite, type Texture } from 'pixi.js';
import { anyTeam, seeded } from '../server/fight/anyFight.ts';
import { type Side, simulateFight } from '../server/fight/index.ts';
import { BattleEngine } from '../src/battle/index.ts';
import { FightLogInfo } from '../src/battle/log/FightLogInfo.ts';
import { castOf, prepareTables } from '../src/battle/testStage.ts';
import { BattleType } from '../src/core/index.ts';
import { stage } from '../src/engine/index.ts';
import { TestClock } from '../src/engine/testClock.ts';
import { pixelOf } from '../src/engine/testFiles.ts';
import { LayerManager } from '../src/ui/index.ts';
import type { Times } from './measurements.ts';

const FRAME = 16;
/** Frames that are timed together, and how often; the fight goes on all the while. */
const FRAMES = 8;
const ROUNDS = 61;
/** A quarter of the size: software that draws in the place of graphics hardware takes long for each pixel. */
const SCALE = 0.25;

/** Both keepers with five dragons each. */
function fullFight(): FightLogInfo {
  const random = seeded(7);
  const team = (id: bigint): Side => {
    const side = anyTeam(id, random);
    return side.fighters.length === 5 ? side : team(id);
  };
  return new FightLogInfo(simulateFight([team(10_000_001n), team(10_000_002n)], BattleType.PVP_AREAM, random).log);
}

/** Every picture that is shown now, as a plain sprite on the same place. */
function picturesOf(container: Container): PixiSprite[] {
  if (!container.visible) return [];
  const below = container.children.flatMap(picturesOf);
  const { texture } = container as { texture?: Texture };
  if (!texture) return below;
  const sprite = new PixiSprite(texture);
  sprite.setFromMatrix(container.worldTransform);
  return [sprite, ...below];
}

const filesArrive = () => new Promise((done) => setTimeout(done));

/** Milliseconds for a frame, until its pixels are there. */
function timeOf(canvas: HTMLCanvasElement, frame: () => void): number {
  const start = performance.now();
  for (let i = 0; i < FRAMES; i++) frame();
  pixelOf(canvas, 0, 0);
  return (performance.now() - start) / FRAMES;
}

async function beginFight(): Promise<TestClock> {
  const parent = document.createElement('div');
  parent.style.cssText = `position: relative; width: ${750 * SCALE}px; height: ${1334 * SCALE}px`;
  document.body.append(parent);
  await stage.start({ parent });
  LayerManager.ins.init();
  await prepareTables();
  const clock = new TestClock();
  const log = fullFight();
  const { heroes, enemies } = castOf(log);
  BattleEngine.ins.challegenBoss(heroes, enemies, log);
  while (![...heroes, ...enemies].every(({ isLoaded }) => isLoaded)) {
    clock.step(FRAME);
    await filesArrive();
  }
  return clock;
}

/** Twelve figures that fight with all their effects, against a bare scene of the same pictures, moment by moment. */
export async function twelveFigures(): Promise<Times> {
  const clock = await beginFight();
  const bare = await autoDetectRenderer({
    preference: 'webgl',
    width: 750,
    height: 1334,
    resolution: SCALE,
    antialias: true,
  });
  const rounds: Times[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await filesArrive();
    const ours = timeOf(stage.canvas, () => clock.step(FRAME));
    const pictures = picturesOf(stage.container);
    const scene = new Container({ children: pictures });
    const plain = timeOf(bare.canvas as HTMLCanvasElement, () => {
      for (const picture of pictures) picture.x++;
      bare.render(scene);
    });
    rounds.push({ ours, plain });
  }
  rounds.sort((a, b) => a.ours / a.plain - b.ours / b.plain);
  return rounds[Math.floor(ROUNDS / 2)] ?? { ours: 0, plain: 0 };
}
