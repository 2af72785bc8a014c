import { picture } from '../../ui/parts';

/** Turns slowly behind the words of a result. */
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

/** A dark band across the stage, on which the rest of a result stands. */
export const band = (y: number, height: number) =>
  picture('unpack/gacha/img_bg_10lcgx.png', {
    x: -6,
    y,
    width: 762,
    height,
    sizeGrid: '10,10,10,10',
    mouseEnabled: true,
  });
