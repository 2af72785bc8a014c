/*
 * Checks the layout, child order, coordinate conversion and lifetime of display nodes without
 * starting a stage. `Picture` stands for a control whose size becomes known late, so the layout
 * tests set constraints first and sizes afterwards. Expected values are plain arithmetic on an
 * image of 40 × 20, and they must hold whichever of parent, node or image gets its size last.
 */
import { expect, test } from 'vitest';
import { Box } from './controls/boxes';
import type { Size } from './geometry';
import { Sprite } from './sprite';

/** A control whose image can load late. */
class Picture extends Sprite {
  #size: Size = { width: 0, height: 0 };

  override naturalSize(): Size {
    return this.#size;
  }

  load(width: number, height: number): void {
    this.#size = { width, height };
    this.sizeChanged();
  }
}

// Constraints place the scaled outline, and x and y then follow from the anchor. With `right: 10`
// and `anchorX: 0.5`, the left edge is 200 - 10 - 40 = 150 and x is 150 + 20 = 170. A mirrored
// node extends to the left of its x, so `right: 0` gives 200. A constraint wins over x, and NaN
// counts as 0.
test.each<[Partial<Sprite>, [x: number, y: number]]>([
  [{ x: 7, y: 8 }, [7, 8]],
  [{ centerX: 0, centerY: -5, x: 7 }, [80, 35]],
  [{ right: 10, bottom: 5 }, [150, 75]],
  [{ right: 10, top: 5, anchorX: 0.5, anchorY: 1 }, [170, 25]],
  [{ centerX: 0, scaleX: 2, anchorX: 0.5 }, [100, 0]],
  [{ right: 0, scaleX: -1 }, [200, 0]],
  [{ centerX: Number.NaN, y: Number.NaN }, [80, 0]],
])('a late image of 40 × 20 is positioned by %o', (look, place) => {
  const parent = new Box();
  const picture = Object.assign(parent.addChild(new Picture()), look);
  parent.width = 200;
  parent.height = 100;
  picture.load(40, 20);
  expect([picture.x, picture.y]).toEqual(place);
  // The result is the same if the node moves to another parent that gets its size later.
  const other = new Box();
  // The new parent still has no size here, so the constraints have to be applied again when its
  // width and height are set.
  other.addChild(picture);
  Object.assign(other, { width: 200, height: 100 });
  expect([picture.x, picture.y]).toEqual(place);
});

// The size reaches from the container's origin to the farthest edge of the child. Turned by 90°,
// the image covers x from 80 to 100 and y from 50 to 90, hence 100 × 90. Around its centre at 45°
// it extends (20 + 10) × 0.7071 = 21.21 each way. A child with `centerX` counts with its width
// alone, as its x depends on the container's size.
test.each<[Partial<Sprite>, [width: number, height: number]]>([
  [{}, [140, 70]],
  [{ scaleX: 2, scaleY: 0.5 }, [180, 60]],
  [{ scaleX: -1 }, [100, 70]],
  [{ anchorX: 0.5, pivotY: 20 }, [120, 50]],
  [{ rotation: 90 }, [100, 90]],
  [{ rotation: 45, anchorX: 0.5, anchorY: 0.5 }, [121.21, 71.21]],
  [{ width: 10, height: 0 }, [110, 50]],
  [{ scrollRect: { x: 5, y: 5, width: 15, height: 5 } }, [115, 55]],
  [{ centerX: 0 }, [40, 70]],
  [{ visible: false }, [0, 0]],
])('a container with an image of 40 × 20 at 100, 50 and %o includes all of it', (look, size) => {
  const box = new Box();
  const picture = box.addChild(new Picture());
  Object.assign(picture, { x: 100, y: 50 }, look).load(40, 20);
  const round = (value: number) => Math.round(value * 100) / 100;
  expect([round(box.width), round(box.height)]).toEqual(size);
});

test("constraints to a container's size are updated when its children change", () => {
  const screen = Object.assign(new Box(), { width: 750 });
  const box = Object.assign(screen.addChild(new Box()), { centerX: 0 });
  const child = Object.assign(box.addChild(new Sprite()), { width: 100, x: 10 });
  const badge = Object.assign(box.addChild(new Sprite()), { right: 0, width: 10 });
  expect([box.x, badge.x]).toEqual([320, 100]);
  // The box grows from 110 to 210, so its x becomes (750 - 210) / 2 = 270 and the badge moves to
  // 210 - 10 = 200. On the stage that is 270 + 200 = 470.
  child.x = 110;
  expect([box.x, badge.x, badge.toStage(0, 0).x]).toEqual([270, 200, 470]);
});

test('child indexes are clamped', () => {
  const box = new Box();
  const [a, b, c] = ['a', 'b', 'c'].map((name) => box.addChild(Object.assign(new Sprite(), { name })));
  // Compares the list of children with the renderer's container, which must stay in the same
  // order. Container objects without an entry in `names` join as empty text.
  const order = () => [
    box.children.map(({ name }) => name).join(''),
    box.container.children.map((it) => names.get(it)).join(''),
  ];
  const names = new Map(box.children.map(({ container, name }) => [container, name]));
  if (!a || !b || !c) return;
  // The container may hold the node's own drawing besides its children, so an index in one list
  // can't be used for the other.
  box.draw.rect(0, 0, 1, 1, '#ffffff');
  box.addChild(a);
  expect(order()).toEqual(['bca', 'bca']);
  box.setChildIndex(a, -3);
  expect(order()).toEqual(['abc', 'abc']);
  // The index counts after the node has been taken out: without a the list is bc, and position 1
  // is before c.
  box.addChildAt(a, 1);
  expect(order()).toEqual(['bac', 'bac']);
  box.setChildIndex(b, 99);
  expect(order()).toEqual(['acb', 'acb']);
  new Box().addChild(c);
  expect(order()).toEqual(['ab', 'ab']);
  expect([box.childNamed('b'), box.childNamed('c'), box.childIndex(c)]).toEqual([b, undefined, -1]);
});

test('coordinates are converted through scales, rotations and scrolled windows', () => {
  const outer = Object.assign(new Box(), { x: 100, y: 10, scaleX: 2 });
  outer.scrollRect = { x: 30, y: 0, width: 50, height: 50 };
  const inner = Object.assign(outer.addChild(new Sprite()), { x: 40, y: 20, rotation: 90 });
  // Rotation turns (5, 3) into (-3, 5), and the position makes it (37, 25). Scrolling subtracts 30
  // from x, the scale doubles 7 to 14, and the outer position gives (114, 35).
  const point = inner.toStage(5, 3);
  expect([point.x, point.y].map(Math.round)).toEqual([114, 35]);
  const back = inner.fromStage(point.x, point.y);
  expect([back.x, back.y].map(Math.round)).toEqual([5, 3]);
  // A scale of 0 has no inverse, so the result would not be finite and the origin is returned.
  outer.scaleX = 0;
  expect(outer.fromStage(7, 7)).toEqual({ x: 0, y: 0 });
});

test('a destroyed node returns defaults and ignores changes', () => {
  const parent = new Sprite();
  const node = parent.addChild(new Sprite());
  node.x = 5;
  node.width = 50;
  node.destroy();
  node.x = 7;
  // A destroyed parent returns the new node without attaching it, so `childCount` stays 0.
  node.addChild(new Sprite());
  node.destroy();
  expect([node.x, node.width, node.childCount, node.parent, parent.childCount]).toEqual([0, 0, 0, undefined, 0]);
});

test('a node with keepAlive is detached with its children when its screen is destroyed', () => {
  const screen = new Sprite();
  const host = screen.addChild(new Sprite());
  const kept = host.addChild(new Sprite());
  kept.keepAlive = true;
  const inside = kept.addChild(new Sprite());
  // The host is destroyed along with the screen, but it only detaches `kept`, whose own child
  // therefore stays attached and alive. The flag doesn't matter when `destroy` is called on the
  // node itself, as below.
  screen.destroy();
  expect([host.destroyed, kept.destroyed, inside.destroyed, kept.parent]).toEqual([true, false, false, undefined]);
  const next = new Sprite();
  expect(next.addChild(kept).parent).toBe(next);
  kept.destroy();
  expect([kept.destroyed, inside.destroyed]).toEqual([true, true]);
});
