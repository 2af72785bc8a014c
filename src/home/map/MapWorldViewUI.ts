/*
 * Lays out the world map as one wide board inside a panel of screen size: four pieces of sea,
 * thirteen lands with the village, then the mist and four clouds. The list order is the drawing
 * order, so lands further down cover those before them. Each land carries its tower, which `Land`
 * finds by the name `imgTower`, and a polygon that limits its touch area. `cloudsOver` reads the
 * same polygon to place clouds on a closed land: the 8 points of `imgBlock2` give two clouds, at
 * points 0 and 4.
 */
import { layout } from '../../engine';
import { picture } from '../../ui/parts';

/**
 * For a land this is its place on the board, for a tower its place within the land.
 */
type Point = readonly [x: number, y: number];

/** Touch area of a land. */
const coast = (points: string, x = 0, y = 0) => ({ type: 'Poly', renderType: 'hit', props: { x, y, points } }) as const;

/** A land with its tower. */
const land = <const V extends string>(name: V, skin: string, [x, y]: Point, tower: Point, points: string) =>
  ({
    type: 'Image',
    var: name,
    props: { x, y, skin: `unpack/worldmap/${skin}.png` },
    child: [picture('worldmap/img_tower1.png', { name: 'imgTower', x: tower[0], y: tower[1] }), coast(points)],
  }) as const;

/** A cloud that covers the map until it has opened. */
const cloud = <const V extends string>(name: V, x: number, y: number, width: number, height: number) =>
  ({ type: 'Image', var: name, props: { x, y, width, height, skin: `unpack/worldmap/${name}.png` } }) as const;

/** The sea, the lands from back to front, and the clouds. */
const board = [
  picture('unpack/worldmap/bg_1.jpg', {}),
  picture('unpack/worldmap/bg_2.jpg', { x: 750 }),
  picture('unpack/worldmap/bg_3.jpg', { x: 1501 }),
  picture('unpack/worldmap/bg_4.jpg', { x: 2253 }),
  land('imgBlock2', 'p4', [515, 501], [353, 142], '187,216,58,113,41,-5,344,20,519,60,582,157,501,287,335,353'),
  land('imgBlock5', 'p7', [981, 90], [273, 27], '296,193,179,209,16,163,155,12,241,19,335,63,369,127'),
  land('imgBlock3', 'p5', [260, 155], [125, 33], '283,332,135,185,38,52,273,31,449,105,506,249,498,343'),
  land('imgBlock4', 'p6', [563, 88], [416, 172], '212,429,159,240,-4,95,124,30,579,232,562,435,477,489'),
  land('imgBlock1', 'p3', [231, 622], [257, -18], '361,235,149,254,111,193,177,109,326,15,433,80,696,303'),
  land('imgBlock0', 'p1', [447, 857], [138, 50], '117,407,108,266,11,141,115,30,206,9,476,98,483,180'),
  {
    type: 'Image',
    var: 'imgVillage',
    props: { x: 408, y: 857, skin: 'unpack/worldmap/p2.png' },
    child: [coast('98,98,81,73,87,21,160,8,206,24,189,72,142,105', 7, 2)],
  },
  land(
    'imgBlock6',
    'p8',
    [872, 91],
    [339, 421],
    '244,760,93,836,22,782,134,699,287,229,513,101,584,132,610,383,527,661,371,766',
  ),
  land('imgBlock7', 'p9', [938, 839], [110, 38], '241,301,88,270,33,172,14,93,232,12,422,76,477,205'),
  land('imgBlock8', 'p10', [1277, 643], [230, 102], '106,280,14,205,189,120,105,56,167,1,345,104,368,247'),
  land('imgBlock11', 'p14', [1633, 376], [138, 38], '201,312,79,266,31,155,56,58,209,10,341,79,333,247'),
  land(
    'imgBlock9',
    'p12',
    [1415, 450],
    [95, 8],
    '257,408,203,275,32,173,12,106,79,10,216,48,255,162,401,254,415,334,432,456',
  ),
  land(
    'imgBlock10',
    'p13',
    [1821, 559],
    [141, 84],
    '180,354,49,331,12,148,137,107,179,20,529,197,682,319,526,369,381,373,274,289',
  ),
  land(
    'imgBlock12',
    'p11',
    [1281, 36],
    [674, 178],
    '691,392,545,343,288,444,170,323,31,35,586,24,1189,683,1131,747,889,647,714,513',
  ),
  {
    type: 'Image',
    var: 'wumaiImage',
    props: { x: -775, y: 446, width: 3078, height: 1204, anchorX: 0.5, anchorY: 0.5, skin: 'worldmap/wumai.png' },
  },
  cloud('yun1', -370, -263, 1623, 959),
  cloud('yun2', -1009, 805, 1597, 711),
  cloud('yun3', -1068, 180, 1599, 1027),
  cloud('yun4', 13, 711, 1032, 824),
] as const;

/** The world map: a board to drag, with one land for each map. */
export class MapWorldViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    {
      type: 'Box',
      var: 'panelBlock',
      props: { width: 750, height: 1334 },
      child: [{ type: 'Box', var: 'sprElements', props: { width: 2600, height: 1334 }, child: board }],
    },
    { type: 'Sprite', var: 'noticeSpr', props: { width: 750, height: 1334, mouseThrough: true } },
  ],
}) {
  /** In the order of the map table. */
  get blocks() {
    // Index i belongs to entry i of `GameConfig.GATE_MAP_KEYS`, so an image inserted or left out
    // in the middle would give all later maps the wrong land. The board's own order cannot serve
    // here: it starts with `imgBlock2` and `imgBlock5`, as it follows the overlap of the lands.
    // `imgBlock0` has to stay first, because the mediator attaches the village to the first land
    // and raises that land when the map opens.
    return [
      this.imgBlock0,
      this.imgBlock1,
      this.imgBlock2,
      this.imgBlock3,
      this.imgBlock4,
      this.imgBlock5,
      this.imgBlock6,
      this.imgBlock7,
      this.imgBlock8,
      this.imgBlock9,
      this.imgBlock10,
      this.imgBlock11,
      this.imgBlock12,
    ];
  }
}
