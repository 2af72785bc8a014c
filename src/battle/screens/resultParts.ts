/*
 * Builds the layout pieces that fight results share: turning rays, a dark band and the row of
 * shortcuts. Each function takes the height at which its piece sits and returns plain layout data,
 * so a screen spreads or nests the result among its own children.
 */
import { picture } from '../../ui/parts';

/** Rotating rays behind the title of a result. */
export const rays = (y: number) =>
  ({
    type: 'Image',
    var: 'imgRays',
    props: {
      x: 375,
      y,
      anchorX: 0.5,
      anchorY: 0.5,
      width: 1100,
      height: 1100,
      alpha: 0.4,
      skin: 'common/img_xzgx.png',
    },
  }) as const;

/** The dark band behind a result. */
export const band = (y: number, height: number) =>
  picture('unpack/gacha/img_bg_10lcgx.png', {
    x: -6,
    y,
    width: 762,
    height,
    sizeGrid: '10,10,10,10',
    mouseEnabled: true,
  });

/**
 * The name's literal type is kept, so the finished view has a typed control for it. The title
 * hangs centred at 104 of the picture's 123 height.
 */
const shortcut = <const V extends string>(name: V, x: number, y: number, skin: string, title: string) =>
  ({
    type: 'Image',
    var: name,
    props: { x, y, width: 159, height: 123, skin, mouseEnabled: true },
    child: [picture(title, { centerX: 0, y: 104 })],
  }) as const;

/** The shortcuts of the defeat screens. */
export const shortcuts = (y: number) =>
  [
    shortcut('img_house', 33, y, 'arenasettle/3.png', 'arena/img_fyhd.png'),
    shortcut('img_pet', 208, y, 'arenasettle/2.png', 'arenasettle/img_txt_1.png'),
    shortcut('img_equip', 383, y, 'arenasettle/4.png', 'arenasettle/img_txt_4.png'),
    shortcut('img_altar', 558, y, 'arenasettle/1.png', 'arenasettle/img_txt_2.png'),
  ] as const;
