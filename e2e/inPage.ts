/** What tests do inside the page: `Site` calls these functions. */
import { hit } from '../src/engine/hit.ts';
import { frames, type List, provideHost, type Sprite, stage } from '../src/engine/index.ts';
import { sceneChanges } from '../src/engine/sceneChanges.ts';
import { TestClock } from '../src/engine/testClock.ts';
import { timers } from '../src/engine/time.ts';
import type { Disposable } from '../src/ui/index.ts';

/** A control by its name in the layout, a text, or a cell of a list or a part of the cell. */
export type Target = string | { text: string } | { list: string; index: number; part?: string };

type Fields = Readonly<Record<string, unknown>>;

/** A control counts as still after this time without movement, in milliseconds of the game's clock. */
const REST = 160;

const fieldsOf = (node: Sprite) => node as unknown as Fields;
const isSeen = (node: Sprite): boolean =>
  node === stage || (node.visible && node.parent !== undefined && isSeen(node.parent));
const shown = (node: Sprite): Sprite[] => (node.visible ? [node, ...node.children.flatMap(shown)] : []);
const wordsOf = (node: Sprite) => [fieldsOf(node).text, fieldsOf(node).label];

/** The topmost visible control with this name, or else any. */
export function control(name: string): Sprite | undefined {
  const named = (node: Sprite): unknown[] => [fieldsOf(node)[name] ?? [], ...node.children.map(named)];
  const all = named(stage).flat(Infinity) as Sprite[];
  return all.findLast(isSeen) ?? all[0];
}

function find(target: Target): Sprite | undefined {
  if (typeof target === 'string') return control(target);
  if ('text' in target) return shown(stage).findLast((node) => wordsOf(node).includes(target.text));
  const cell = (control(target.list) as List | undefined)?.cellAt(target.index);
  return target.part && cell ? (fieldsOf(cell)[target.part] as Sprite | undefined) : cell;
}

/** Whether a control and all its parents are visible. */
export function isShown(name: string): boolean {
  const node = control(name);
  return node !== undefined && isSeen(node);
}

/** Whether a tap on the target's centre, or on a picture in it, would reach it now. False while it moves. */
export async function isInReach(target: Target): Promise<boolean> {
  const node = find(target);
  if (!node) return false;
  const middle = () => node.toStage(node.width / 2, node.height / 2);
  const { x, y } = middle();
  await new Promise<void>((next) => timers.once(REST, stage, next, [], { apart: true }));
  const rests = node.isStaged && middle().x === x && middle().y === y;
  const path: Sprite[] = [];
  for (let at = hit(stage, { x, y }); at; at = at.parent) path.push(at);
  // The row or button around a text takes its taps.
  const owner = typeof target === 'object' && 'text' in target ? node.parent : node;
  const isReached = path.some((one) => one === owner) || path[0] === owner?.parent;
  const counts = sceneChanges.isOnScreen(path, { x, y }) && !sceneChanges.isSecondTap(path, { x, y });
  return rests && isReached && counts && path.every(({ takesTaps }) => takesTaps);
}

/** Centre of the target on the page. */
export function middle(target: Target): [x: number, y: number] {
  const node = find(target);
  if (!node) throw new Error(`nothing on the stage to tap: ${JSON.stringify(target)}`);
  const { left, top, width } = stage.canvas.getBoundingClientRect();
  const { x, y } = node.toStage(node.width / 2, node.height / 2);
  const scale = width / stage.width;
  return [left + x * scale, top + y * scale];
}

/** Horizontal centre of a control on the stage. */
export const across = (name: string): number | undefined => {
  const node = control(name);
  return node?.toStage(node.width / 2, 0).x;
};

/** Floating texts since the last tap: they disappear faster than a test can read them. */
const tips = new Set<unknown>();
const noteTips = (node: Sprite): void => {
  if (!node.visible) return;
  tips.add(fieldsOf(node).text);
  node.children.forEach(noteTips);
};
frames.add('lists', () => stage.children.slice(-1).forEach(noteTips));

export const forgetTips = (): void => tips.clear();

/** All visible texts, including those on buttons, and texts that have floated by since the last tap. */
export const texts = (): string[] =>
  [...tips, ...shown(stage).flatMap(wordsOf)].filter((text): text is string => typeof text === 'string');

/** Sets the game's speed relative to real time, with fewer frames when it is faster. */
export function hurry(times: number): void {
  frames.setSpeed(times);
  provideHost({
    setTimeout: (fn, ms) => setTimeout(fn, ms / times),
    setInterval: (fn, ms) => setInterval(fn, ms / times),
  });
}

export const pause = (): void => frames.manual();
export const resume = (): void => frames.automatic();

let clock: TestClock | undefined;

/** Stops the game's clock. It only advances by `step`. */
export const hold = (): void => {
  clock = new TestClock(Date.now());
};

/** Advances the game by one frame of `ms`. */
export const step = (ms: number): void => clock?.step(ms);

let opened: Disposable | undefined;

export const closeScreen = (): void => opened?.dispose();

/** Opens a screen by its name or module id, and closes the one opened before. */
export async function openScreen(which: string, datas?: number): Promise<void> {
  const { ins } = (await import('../src/ui/index.ts')).ModuleManager;
  closeScreen();
  opened = Number(which) ? ins.showModuleMediator(Number(which), datas) : ins.showScreen(which, datas);
}
