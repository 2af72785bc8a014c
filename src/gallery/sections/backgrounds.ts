/*
 * Shows background parts in a grid of three columns and row pictures in two, each with the name
 * used in code. Both grids are computed from the objects they list, so a new entry appears without
 * a change to the layout.
 */
import { layout } from '../../engine';
import {
  board,
  card,
  frame,
  haze,
  heading,
  inks,
  page,
  picture,
  plaque,
  redDot,
  rowSkins,
  sheet,
  slab,
  tab,
  tray,
  well,
  words,
} from '../../ui/parts';
import { PAGE, type Section } from '../section';

/**
 * The keys become the captions below the tiles.
 */
const backgrounds = { page, sheet, card, well, slab, tray, board, haze, plaque, frame };
const WIDTH = 196;
const HEIGHT = 128;

const tiles = Object.entries(backgrounds).flatMap(([name, background], i) => {
  // Tile 4 lands in the second column and second row, at 222 and 208.
  const [x, y] = [(i % 3) * 222, 48 + Math.floor(i / 3) * 160];
  return [
    background(x, y, WIDTH, HEIGHT),
    words(name, { x, y: y + HEIGHT, width: WIDTH, align: 'center', fontSize: 20, color: inks.quiet }),
  ];
});

const rows = Object.entries(rowSkins).flatMap(([name, skin], i) => {
  // Row 3 lands at 326 and 824.
  const [x, y] = [(i % 2) * 326, 738 + Math.floor(i / 2) * 86];
  return [
    picture(skin, { x, y, width: 314, height: 80, sizeGrid: '40,40,44,40' }),
    words(name, { x: x + 24, y: y + 24 }),
  ];
});

/** All backgrounds of texts, rows and windows, with the names of their layout parts. */
class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('底板', 0),
    ...tiles,
    heading('列表行', 694),
    ...rows,
    tab('btn_First', '第一页', 20, 924, { index: 0 }),
    tab('btn_Second', '很长的标签名', 196, 924),
    redDot('img_New', 340, 928, { visible: true }),
  ],
}) {}

/**
 * A fraction places the page between whole numbers without renumbering others.
 */
export default { title: '底板', order: 4.5, page: Page } satisfies Section;
