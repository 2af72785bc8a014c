/*
 * Layout classes are built from small trees and then inspected right after construction, without
 * rendering a frame. The trees cover nested layouts, list cell templates and hit shapes, and the
 * last test checks that faulty trees are reported.
 */
import { beforeAll, expect, test } from 'vitest';
import { layout, strictLayouts } from '.';
import { frames } from './time';

beforeAll(() => {
  frames.manual();
  strictLayouts();
});

class GridUI extends layout({
  type: 'View',
  props: { width: 60, height: 30 },
  child: [{ type: 'Image', var: 'icon', props: { x: 7 } }],
}) {}

/** Like real components, it reads its size and fields in the constructor. */
class Grid extends GridUI {
  /**
   * Field initialisers run once `super()` has returned, and by then the tree has been applied. So
   * this is 60 / 2 = 30, even though the parent layout sets more properties later.
   */
  readonly middle = this.width / 2;
  readonly iconPlace = this.icon.x;
}

class ScreenUI extends layout({
  type: 'View',
  props: { height: 1334, width: 750 },
  child: [
    { type: 'Box', var: 'box', props: { centerX: 0, width: 100 }, child: [{ type: 'Label', var: 'title' }] },
    { type: 'View', var: 'grid', runtime: Grid, props: { x: 5 } },
    { type: 'View', var: 'wide', runtime: GridUI, props: { width: 99 } },
    {
      type: 'List',
      var: 'list',
      props: { repeatX: 1, repeatY: 2 },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 50, height: 20 },
          child: [{ type: 'Label', var: 'line' }],
        },
      ],
    },
    {
      type: 'Button',
      var: 'land',
      child: [{ type: 'Poly', renderType: 'hit', props: { points: '0,0,10,0,10,10', x: 5, y: 1 } }],
    },
  ],
}) {}

test('a layout has its fields and size after construction', () => {
  const screen = new ScreenUI();
  expect([screen.width, screen.height, screen.childCount]).toEqual([750, 1334, 5]);
  // Centred in the parent: (750 - 100) / 2 = 325.
  expect([screen.box.x, screen.title.parent]).toEqual([325, screen.box]);
  expect([screen.grid.middle, screen.grid.iconPlace, screen.grid.x]).toEqual([30, 7, 5]);
  // The outer tree overrides the width of 60, while the height of 30 comes from the class's own
  // tree.
  expect([screen.wide.width, screen.wide.height]).toEqual([99, 30]);
  expect(screen.list.cells[0]?.line.parent).toBe(screen.list.cells[0]);
  // Names inside a cell template become fields of each cell, not of the screen.
  expect('line' in screen).toBe(false);
  // The position of the Poly is added to its points, so 10, 10 becomes 15, 11.
  expect(screen.land.hitArea?.hit).toMatchObject({ kind: 'polygon', points: [{ x: 5, y: 1 }, {}, { x: 15, y: 11 }] });
});

test('errors in a tree are detected', () => {
  // @ts-expect-error no control has such a property
  const Misspelt = layout({ type: 'View', child: [{ type: 'Box', props: { widht: 5 } }] });
  const Twice = layout({ type: 'View', child: [{ type: 'Box', var: 'top' }] });
  // `layout` only keeps the tree; it is applied in the constructor, so the error appears on `new`.
  expect(() => new Misspelt()).toThrow('widht');
  expect(() => new Twice()).toThrow('top');
});
