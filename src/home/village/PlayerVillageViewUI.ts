/*
 * Describes the home village as a tree of nodes that `layout` turns into a view class: a wide
 * middle layer and a near layer in front of it, both inside `panelView`. Small builders make the
 * repeated parts, and their const type parameters keep each `var` as a literal name. Some names
 * are also looked up at run time: `entrancesOf` finds a building by the `enterBtnName` of the
 * module table, and the mediator finds signs and locks as `imgName` and `imgLock`. A building
 * renamed here alone silently loses its entrance.
 */
import { type LayoutNode, layout } from '../../engine';
import { label, picture, titleStyle } from '../../ui/parts';

/**
 * Position and size in the parent's coordinates. The size also places the mist cloud of a closed
 * building: 232 by 137 puts its centre at x 116, y 120.56.
 */
type Box = readonly [x: number, y: number, width: number, height: number];

/**
 * Turns [690, 234, 170, 112] into named props, which can be spread where a node needs more than
 * these four.
 */
const place = ([x, y, width, height]: Box) => ({ x, y, width, height });

/** A building's animation is added to its control later. */
const building = <const V extends string, const C extends readonly LayoutNode[]>(name: V, box: Box, ...child: C) =>
  ({ type: 'Button', var: name, props: place(box), child }) as const;

/** A sign with the building's name, and a lock for closed buildings. */
const sign = (name: string, x: number, y: number, scale = 1) =>
  ({
    type: 'Image',
    props: { name: 'imgName', x, y, scaleX: scale, scaleY: scale, skin: `playervillage/${name}.png` },
    child: [picture('common/lock.png', { name: 'imgLock', x: -8, y: 4, width: 38, height: 39, visible: false })],
  }) as const;

/** Position of the red mark. */
const reminder = <const V extends string>(name: V, x: number, y: number) =>
  ({ type: 'Sprite', var: name, props: { x, y } }) as const;

/** Touch area of a building. The corners are relative to x and y. */
const outline = (x: number, y: number, points: string) =>
  ({ type: 'Poly', renderType: 'hit', props: { x, y, points } }) as const;

/**
 * Buildings are direct children of the layer, because `coverClosed` goes through direct children
 * only and `moveToComponet` takes a building's `x` as its place on the layer. Later nodes are
 * drawn over earlier ones, so the pictures come before the buildings. `spr_Cloud` stays last: the
 * mediator inserts the drifting clouds right after it, which puts them over the buildings. The
 * strip at x 2130 begins where the layer's own width ends. `btnPromiseStone` has no sign, so
 * `coverClosed` passes it over.
 */
const middleLayer = [
  {
    type: 'Sprite',
    var: 'imgBgMiddle',
    props: { x: 100 },
    child: [
      // Visible through gaps between the leaves at the left end.
      picture('unpack/playervillage/near_r.jpg', { x: -20 }),
      picture('unpack/playervillage/img_middle1.png', {}),
      picture('unpack/playervillage/img_middle2.png', { x: 1014 }),
    ],
  },
  picture('unpack/playervillage/near_r.jpg', { x: 2130, y: 1, height: 1334 }),
  building(
    'btnHunting',
    [690, 234, 170, 112],
    sign('img_txt_hunt', 63, -33),
    reminder('img_hunting', 165, -6),
    outline(34, 54, '2,-47,110,-50,135,55,-13,49'),
  ),
  building(
    'btn_Expedition',
    [943, 225, 237, 93],
    sign('img_txt_expedition', 79, -27),
    outline(22, 23, '-3,-20,189,-14,201,64,-4,69'),
  ),
  building(
    'btnTrain',
    [1313, 232, 232, 137],
    sign('img_txt_train', 70, -29),
    reminder('img_traing', 198, -2),
    outline(8, 36, '-10,20,106,-37,223,32,145,101,-2,67'),
  ),
  {
    type: 'Button',
    var: 'btnPromiseStone',
    props: { ...place([486, 332, 175, 133]), visible: false, mouseEnabled: false },
  },
  building(
    'btnAbattoir',
    [979, 427, 259, 131],
    sign('img_txt_arena', 88, -37),
    outline(23, 12, '-17,6,218,5,219,118,7,113'),
  ),
  building(
    'btnDragonHouse',
    [729, 545, 262, 146],
    sign('img_txt_house', 95, -38),
    reminder('img_dragon', 197, -11),
    outline(22, 31, '-33,44,133,-46,248,19,74,114'),
  ),
  building(
    'btnAltar',
    [1670, 347, 320, 359],
    sign('img_txt_tree', 90, 200),
    reminder('img_altar', 192, 227),
    outline(34, 57, '3,312,74,221,-19,164,-10,20,139,-53,422,52,222,200,277,301'),
  ),
  building(
    'btn_Tf',
    [1347, 582, 201, 167],
    sign('img_txt_send', 62, -15),
    outline(79, 93, '-78,-92,106,-37,60,77,-68,27'),
  ),
  building(
    'btnForgin',
    [459, 725, 199, 166],
    sign('img_txt_smithy', 46, -29),
    outline(18, 41, '7,-18,106,-37,182,35,65,118,-10,56'),
  ),
  building(
    'btn_Clan',
    [1072, 708, 256, 226],
    sign('img_txt_country', 66, 2),
    outline(91, 36, '-43,79,-28,8,106,-37,152,32,157,168,-6,181,-95,151'),
  ),
  building(
    'btnBlackMarket',
    [1465, 945, 217, 188],
    sign('img_blackshop', 76, -16),
    outline(30, 15, '-35,162,-10,20,80,-13,178,38,193,165'),
  ),
  { type: 'Sprite', var: 'spr_Cloud', props: place([3075, 329, 44, 42]) },
] as const;

/**
 * `revisePos` sets this layer's x every frame to the middle layer's x times 1737 / 2130, so -270
 * there gives about -220 here. The starting x of -270 in the view lasts only until that first
 * runs. `btnShoper` starts hidden; `showShoper` shows it if the merchant's end time still lies
 * ahead, and then lets `labTimer` count down. `btnMail` is bound by the mediator itself, with
 * `img_email` as its mark.
 */
const nearLayer = [
  picture('unpack/playervillage/bg_near.png', {}),
  picture('unpack/playervillage/bg_near2.png', { x: 1015, y: 494 }),
  {
    type: 'Image',
    var: 'imgRole',
    props: place([589, 845, 150, 182]),
    child: [
      sign('img_txt_protagonist', 30, -33, 0.9),
      reminder('img_roleSkill', 119, 0),
      outline(2, 50, '3,-45,144,-50,135,129,24,128'),
    ],
  },
  {
    type: 'Button',
    var: 'btnShoper',
    props: { ...place([258, 953, 268, 175]), pivotX: 17, pivotY: 49, visible: false },
    child: [
      sign('img_txt_store', 65, -27, 0.9),
      label('labTimer', {
        ...place([68, -58, 125, 38]),
        ...titleStyle(30),
        font: 'digits',
        bold: true,
        align: 'center',
        text: '00:00:00',
      }),
      outline(12, 82, '4,92,-10,20,106,-37,247,23,200,96'),
    ],
  },
  {
    type: 'Button',
    var: 'btnCooking',
    props: { ...place([787, 956, 121, 223]), mouseEnabled: false },
    child: [picture('playervillage/btn_cooking.png', { x: -15, y: 160 })],
  },
  building(
    'btnMail',
    [943, 1012, 162, 260],
    sign('img_txt_enail', 39, -17, 0.9),
    reminder('img_email', 134, 11),
    outline(26, 32, '-17,11,106,-37,119,161,9,156'),
  ),
  {
    type: 'Button',
    var: 'btnPlant',
    props: { x: 194, y: 1128, skin: 'unpack/playervillage/btn_plant.png', mouseEnabled: false },
  },
] as const;

/** The middle layer follows the finger, the near one moves less. `noticeSpr` holds the fixed entrances. */
export class PlayerVillageViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    {
      type: 'Box',
      var: 'panelView',
      props: { width: 2030, height: 1334 },
      child: [
        { type: 'Sprite', var: 'sprElements', props: { x: -270, width: 2130, height: 1334 }, child: middleLayer },
        { type: 'Sprite', var: 'imgBgNear', props: { x: -270, width: 1737, mouseThrough: true }, child: nearLayer },
      ],
    },
    { type: 'Sprite', var: 'noticeSpr', props: { ...place([1, 0, 750, 1334]), mouseThrough: true } },
  ],
}) {}
