/*
 * Simulated pointer input runs through the real stage here, and the tests check which nodes hear
 * which events. Nodes are built with `put`, their listeners write into `heard`, and a test
 * compares the entries with the expected ones. `heard` is also the owner of the `note` listeners,
 * so one call takes them off the stage again. The stage is shared by all tests, which is why its
 * children and listeners are cleared after each one, and time moves on through `frames.step`.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Box } from './controls/boxes';
import { Button } from './controls/button';
import type { Size } from './geometry';
import { sceneChanges } from './sceneChanges';
import type { PointerType, StagePointerEvent } from './sprite';
import { Sprite } from './sprite';
import { stage } from './stage';
import { point, quickTap, tap } from './testPointer';
import { textureMemory } from './textureMemory';
import { frames } from './time';

/** A control with an image of 100 × 100. */
class Picture extends Sprite {
  /**
   * Any result but undefined makes `hasSize` true, so a picture can serve as the background of a
   * control inside it. At 0 × 0 it contains no point, as the right and bottom edges are outside.
   */
  override naturalSize(): Size {
    return this.destroyed ? { width: 0, height: 0 } : { width: 100, height: 100 };
  }
}

type Look = Partial<Omit<Sprite, 'children' | 'container'>>;

/** Adds a node of 100 × 100, or a box without a size. */
function put(parent: Sprite, name: string, look: Look = {}, kind: new () => Sprite = Picture): Sprite {
  // The look is applied before the node joins its parent. The node is returned, so calls nest: the
  // inner `put` makes the parent of the outer one.
  return parent.addChild(Object.assign(new kind(), { name, ...look }));
}

const heard: string[] = [];
/**
 * An entry reads "click row at list": the type, the node that was hit, and the node whose listener
 * runs. The target is "none" if a click reaches the stage without one.
 */
const note = ({ type, target, current }: StagePointerEvent) =>
  heard.push(`${type} ${target?.name ?? 'none'} at ${current === stage ? 'stage' : current.name}`);
const types: PointerType[] = ['press', 'move', 'release', 'click', 'leave'];
const listenTo = (node: Sprite) => {
  for (const type of types) node.on(type, heard, note);
};
/** The name of the node that a tap hits. */
function hits(x: number, y: number): string {
  // Only entries of this tap may count. The second word of each entry is the target, so one click
  // heard by the stage gives one name; if other `note` listeners are active, their targets are
  // joined in with commas.
  heard.length = 0;
  stage.on('click', heard, note);
  tap(x, y);
  return heard.map((line) => line.split(' ')[1]).join();
}

beforeAll(async () => {
  frames.manual();
  await stage.start();
  // `note` reads the target's name, and the stage itself is the target where no other node is hit.
  stage.name = 'stage';
});
afterEach(() => {
  // Loops over a copy, so that destroying a child can't disturb the iteration.
  for (const child of [...stage.children]) child.destroy();
  stage.offOwner(heard);
  heard.length = 0;
});

/**
 * With `mouseEnabled` set, a node catches taps without having a listener.
 */
const button: Look = { mouseEnabled: true };

// Each row builds something over a 100 × 100 button called "below" and names the node that should
// get a tap at 50, 50. In the concave shape, a ray to the right from that point crosses the
// outline at x = 81.25 and x = 100. Two crossings are an even number, so the point is outside and
// the tap goes to "below".
test.each<[string, (below: Sprite) => void, string]>([
  ['an image without a listener', () => put(stage, 'top'), 'below'],
  ['an image with a listener', () => listenToClick(put(stage, 'top')), 'top'],
  ['a transparent one', () => put(stage, 'top', { ...button, alpha: 0 }), 'top'],
  ['a hidden one', () => put(stage, 'top', { ...button, visible: false }), 'below'],
  ['one of scale 0', () => put(stage, 'top', { ...button, scaleX: 0 }), 'below'],
  ['one with mouseEnabled false', () => listenToClick(put(stage, 'top', { mouseEnabled: false })), 'below'],
  [
    'a child of one with mouseEnabled false',
    () => put(put(stage, 'top', { mouseEnabled: false }), 'child', button),
    'below',
  ],
  ['a caption on a button', () => put(put(stage, 'top', button), 'caption'), 'top'],
  ['a screen with a button elsewhere', () => put(put(stage, 'top'), 'child', { ...button, x: 300 }), 'top'],
  ['a screen with a hidden button', () => put(put(stage, 'top'), 'child', { ...button, visible: false }), 'top'],
  [
    'a screen with a disabled button elsewhere',
    () => put(put(stage, 'top'), 'child', { ...button, disabled: true, x: 300 }),
    'top',
  ],
  ['a screen without controls', () => put(put(stage, 'top'), 'child'), 'below'],
  ['a container without a size', () => put(put(stage, 'top', {}, Box), 'child', { ...button, x: 300 }), 'below'],
  [
    'a container with a set size',
    () => put(put(stage, 'top', { width: 99, height: 99 }, Box), 'child', { ...button, x: 300 }),
    'top',
  ],
  [
    'a screen that lets taps through',
    () => put(put(stage, 'top', { mouseThrough: true }), 'child', { ...button, x: 300 }),
    'below',
  ],
  [
    'a child of a screen that lets taps through',
    () => put(put(stage, 'top', { mouseThrough: true }), 'child', button),
    'child',
  ],
  ['a listening node without a size', () => put(listenToClick(put(stage, 'top', {}, Box)), 'child'), 'top'],
  [
    'a listening node whose children are elsewhere',
    () => put(listenToClick(put(stage, 'top', {}, Box)), 'child', { x: 300 }),
    'below',
  ],
  ['a child outside its parent', () => put(put(stage, 'top', { x: 300 }), 'child', { ...button, x: -300 }), 'child'],
  [
    'a child outside its parent with hitTestPrior',
    () => put(put(stage, 'top', { x: 300, hitTestPrior: true }), 'child', { ...button, x: -300 }),
    'below',
  ],
  [
    'content outside its scroll rectangle',
    () => put(put(stage, 'top', { scrollRect: { x: 60, y: 0, width: 40, height: 100 } }), 'child', button),
    'below',
  ],
  [
    'content inside its scroll rectangle',
    () =>
      put(put(stage, 'top', { scrollRect: { x: 200, y: 0, width: 100, height: 100 } }), 'child', { ...button, x: 200 }),
    'child',
  ],
  [
    'a point outside a round hit shape',
    () => put(stage, 'top', { hitArea: { hit: { kind: 'circle', x: 0, y: 0, radius: 60 } } }),
    'below',
  ],
  [
    'a hit shape outside the rectangle',
    () => put(stage, 'top', { x: 100, hitArea: { hit: polygon(-60, 0, 0, 0, -60, 90) } }),
    'top',
  ],
  [
    'a concave hit shape',
    () => put(stage, 'top', { hitArea: { hit: polygon(0, 0, 100, 0, 100, 100, 70, 20, 0, 100) } }),
    'below',
  ],
  [
    'an unhit shape',
    () => put(stage, 'top', { ...button, hitArea: { unhit: polygon(40, 40, 60, 40, 60, 60, 40, 60) } }),
    'below',
  ],
])('a tap at the middle of %s', (_, build, target) => {
  // It has to be added first: `hit` searches children from the last to the first, so whatever
  // `build` adds is tried before it.
  put(stage, 'below', button);
  build(stage);
  expect(hits(50, 50)).toBe(target);
});

function listenToClick(node: Sprite): Sprite {
  // The listener does nothing; its presence alone makes the node catch taps, through
  // `hasPointerListener`.
  node.on('click', node, () => {});
  return node;
}

function polygon(...points: number[]) {
  // Even positions hold x and the next one holds y, so 40, 40, 60, 40 becomes the corners (40, 40)
  // and (60, 40). Odd positions add nothing.
  const corners = points.flatMap((x, i) => (i % 2 ? [] : [{ x, y: points[i + 1] ?? 0 }]));
  return { kind: 'polygon', points: corners } as const;
}

test('each event reaches the stage before the next one is dispatched', () => {
  const list = put(stage, 'list');
  const row = put(list, 'row');
  for (const node of [row, list, stage]) listenTo(node);
  tap(50, 50);
  // The hit node comes first and the stage last. `up` dispatches the release before the click, so
  // the nine entries form three complete paths.
  const pathOf = (type: string) => ['row', 'list', 'stage'].map((at) => `${type} row at ${at}`);
  expect(heard).toEqual([...pathOf('press'), ...pathOf('release'), ...pathOf('click')]);
});

test('a disabled row can be dragged, but only the stage gets its click', () => {
  const list = put(stage, 'list');
  const row = put(list, 'row', { disabled: true });
  const button = put(row, 'button');
  for (const node of [button, row, list, stage]) listenTo(node);
  tap(50, 50);
  // `enabledPart` cuts the path after the disabled row, which leaves the list and the stage, with
  // the list as target. The click needs the whole path to take taps, so it goes to the stage
  // alone, without a target.
  expect(heard).toEqual([
    ...['press list at list', 'press list at stage'],
    ...['release list at list', 'release list at stage'],
    'click none at stage',
  ]);
  row.disabled = false;
  button.lockTaps(500);
  // The nodes still listen to all types, so `hits` also returns the targets of press and release.
  // That is why the name is searched for rather than compared.
  expect(hits(50, 50)).toContain('none');
  frames.step(500);
  expect(hits(50, 50)).toContain('button');
});

test('a pressed pointer sends leave, and further pointers are ignored', () => {
  const [left, right] = [put(stage, 'left'), put(stage, 'right', { x: 200 })];
  for (const node of [left, right]) listenTo(node);
  // Without a press, a move only updates the pointer position, so nothing is heard.
  point('move', 250, 50);
  point('down', 50, 50);
  point('down', 250, 50, 2);
  point('up', 250, 50, 2);
  point('move', 60, 50);
  point('move', 250, 50);
  // The press began on "left" and ends on "right", so there is a release but no click, not even
  // one for the stage.
  point('up', 250, 50);
  expect(heard).toEqual([
    'press left at left',
    'move left at left',
    'leave left at left',
    'move right at right',
    'release right at right',
  ]);
});

test('a cancelled touch sends release at the last position, without a click', () => {
  listenTo(put(stage, 'node'));
  point('down', 50, 50);
  point('move', 60, 60);
  // A cancel doesn't update the pointer, so the release is sent from 60, 60 and the 0, 0 given
  // here is ignored.
  point('cancel', 0, 0);
  expect(heard.at(-1)).toBe('release node at node');
  expect(stage.pointer()).toEqual({ x: 60, y: 60 });
});

test('the path of an event is fixed before its first listener is called', () => {
  const screen = put(stage, 'screen');
  const close = put(screen, 'close');
  const unbound = () => heard.push('unbound');
  // This handler removes a later listener, destroys the parent of its own node and then throws.
  // The remaining listener of the node and the one on the stage must be called all the same.
  close.on('click', screen, () => {
    close.off('click', screen, unbound);
    screen.destroy();
    throw new Error('a fault in one handler');
  });
  // Registered when the click starts but removed before its turn, so it must not be called.
  close.on('click', screen, unbound);
  close.on('click', heard, note);
  stage.on('click', heard, note);
  tap(50, 50);
  expect(heard).toEqual(['click close at close', 'click close at stage']);
});

test('adding a listener again keeps its position and replaces its arguments', () => {
  const node = put(stage, 'node');
  const tell = (text: string) => heard.push(text);
  node.on('click', heard, tell, ['old']);
  node.on('click', node, () => heard.push('second'));
  // Same owner and function as the first call, so this replaces "old" but stays ahead of "second".
  node.on('click', heard, tell, ['new']);
  tap(50, 50);
  expect(heard).toEqual(['new', 'second']);
});

test('disabling all input still ends a press that has begun', () => {
  listenTo(stage);
  point('down', 50, 50);
  stage.mouseEnabled = false;
  point('move', 60, 50);
  // With input disabled the path is empty. The release then goes to the stage, and no click
  // follows because the press had a target.
  point('up', 60, 50);
  tap(50, 50);
  // The clean-up after each test doesn't reset this, and later tests would hear no press at all.
  stage.mouseEnabled = undefined;
  expect(heard).toEqual(['press stage at stage', 'release stage at stage']);
});

test.each<[string, (top: Sprite, next: Sprite) => void]>([
  ['by removing another', (top) => top.destroy()],
  ['by adding it', (_, next) => stage.addChild(next)],
  [
    'by showing it',
    (_, next) => {
      next.visible = true;
    },
  ],
])('a double tap does not hit a node that the first tap has revealed %s', (_, act) => {
  const next = put(stage, 'next', button);
  next.on('click', heard, note);
  const top = put(stage, 'top');
  // The other two cases start with `next` beneath `top`; here it must already lie above it,
  // hidden, so that showing it is the only change.
  if (_ === 'by showing it') Object.assign(stage.addChild(next), { visible: false });
  top.on('click', stage, () => act(top, next));
  // Building the scene also changes it; from here on only what the first tap does should count.
  sceneChanges.clear();
  const { isReady } = textureMemory;
  // Simulates textures that are still loading.
  textureMemory.isReady = () => false;
  quickTap(50, 50);
  frames.step(1000);
  quickTap(50, 50);
  textureMemory.isReady = isReady;
  frames.step(16);
  // The wait counts from the frame that can show `next`, not from the first tap, which is over a
  // second ago. A tap 290 ms after that frame is still ignored, one after 590 ms is accepted.
  frames.step(290);
  quickTap(50, 50);
  expect(heard).toEqual([]);
  frames.step(300);
  quickTap(50, 50);
  expect(heard).toEqual(['click next at next']);
});

test('a double tap does not trigger the action that the first tap has put on the same button', () => {
  const toggle = new Button();
  Object.assign(stage.addChild(toggle), { width: 100, height: 100, label: 'cancel' });
  toggle.on('click', stage, () => {
    // Noted before the label changes, so an entry names the action that the tap has triggered.
    heard.push(toggle.label);
    toggle.label = toggle.label === 'cancel' ? 'publish' : 'cancel';
  });
  sceneChanges.clear();
  quickTap(50, 50);
  quickTap(50, 50);
  frames.step(16);
  frames.step(200);
  quickTap(50, 50);
  expect(heard).toEqual(['cancel']);
  frames.step(300);
  quickTap(50, 50);
  expect(heard).toEqual(['cancel', 'publish']);
});

test('a quick tap at another position works on a new view as soon as it is rendered', () => {
  const shade = put(stage, 'shade', { ...button, width: 750, height: 1334 });
  shade.on('click', heard, note);
  // The shade starts beneath "top"; adding it again brings it to the front.
  put(stage, 'top').on('click', stage, () => stage.addChild(shade));
  sceneChanges.clear();
  quickTap(50, 50);
  quickTap(50, 900);
  expect(heard).toEqual([]);
  // One frame is enough here, as the next tap is far from the first. At the same position it would
  // still be ignored.
  frames.step(16);
  quickTap(50, 900);
  expect(heard).toEqual(['click shade at shade']);
});

test('an unchanged control takes every quick tap, even if nodes around it change', () => {
  const plus = put(stage, 'plus', button);
  const tip = put(stage, 'tip', button);
  plus.on('click', heard, note);
  plus.on('click', stage, () => {
    // The tip moves from above the button to beneath it, and the button is hidden and shown again
    // within one handler. Neither leaves the button itself changed, so no tap may be lost, though
    // no frame passes between them.
    tip.removeSelf();
    stage.addChildAt(tip, 0);
    plus.visible = false;
    plus.visible = true;
  });
  // The tip lies over the button at first and would otherwise catch the first tap.
  tip.mouseEnabled = false;
  sceneChanges.clear();
  for (let i = 0; i < 5; i++) quickTap(50, 50);
  expect(heard).toHaveLength(5);
});

test.each([
  ['on a small control', 210, 'left'],
  ['beside it', 185, 'left'],
  ['closer to the next one', 262, 'right'],
  ['outside its extended touch area', 150, 'ground'],
  ['beside one that is covered by a window', 485, 'window'],
  ['on a large neighbour', 395, 'large'],
])('a tap %s hits the right node', (_, x, target) => {
  // All taps are at y = 415, the middle of the small controls. At x = 262 the tap is 32 from the
  // edge of "left" at 230 but only 8 from "right" at 270. At 395 it is 15 from "near", but "large"
  // contains the point and wins. At 485 it is 15 from "covered", yet inside the window above it.
  const small = { ...button, width: 30, height: 30, y: 400 };
  const ground = put(stage, 'ground', { ...button, width: 750, height: 1334 });
  put(ground, 'left', { ...small, x: 200 }).on('click', stage, () => {});
  put(ground, 'right', { ...small, x: 270 }).on('click', stage, () => {});
  put(ground, 'near', { ...small, x: 350 }).on('click', stage, () => {});
  put(ground, 'large', { ...button, x: 385, y: 350 }).on('click', stage, () => {});
  put(ground, 'covered', { ...small, x: 500 }).on('click', stage, () => {});
  put(stage, 'window', { ...button, x: 480, y: 350, width: 200, height: 400 });
  expect(hits(x, 415)).toBe(target);
});
