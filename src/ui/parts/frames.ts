import { backdrop, cover, page } from './backgrounds';
import { roundButton } from './buttons';
import { picture } from './pictures';
import { FREE, STAGE } from './places';
import { titleStyle } from './words';

const banners = { small: 320, middle: 420, large: 540 } as const;
const bannerSkins = {
  small: 'common/banner_small.png',
  middle: 'common/btn_bg_tcbt.png',
  large: 'common/banner_large.png',
};

/** Ribbon with a title, centred on the stage. `name` is the field of its label. */
export const banner = <const V extends string>(
  name: V,
  title: string,
  y: number,
  size: keyof typeof banners = 'small',
) => {
  const x = (STAGE.width - banners[size]) / 2;
  const style = { ...titleStyle(38), align: 'center', height: 46, valign: 'middle', overflow: 'fit' } as const;
  return [
    picture(bannerSkins[size], { x, y }),
    { type: 'Label', var: name, props: { ...style, text: title, x: x + 60, y: y + 17, width: banners[size] - 120 } },
  ] as const;
};

/** Title of a full screen. */
export const screenTitle = (title: string) => banner('lab_title', title, 106, 'middle');

/** Full screen between the head bar and the tabs: backdrop, page, title and close button. Content starts at y 184. */
export const framedScreen = (title: string) =>
  [
    backdrop,
    page(14, 140, 722, FREE.y + FREE.height - 140),
    ...screenTitle(title),
    roundButton('btn_Close', 'common/btn_close.png', 664, 126, { name: 'btnClose' }),
  ] as const;

/** Window in the middle of the stage: shade, page, title and close button. `name` is the field of the title's label. */
export const framedWindow = <const V extends string = 'lab_title'>(
  title: string,
  width: number,
  height: number,
  shade?: number,
  name = 'lab_title' as V,
  ribbon: keyof typeof banners = 'middle',
) => {
  const x = (STAGE.width - width) / 2;
  const y = (STAGE.height - height) / 2;
  return [
    cover('img_Mask', shade),
    page(x, y, width, height),
    ...banner(name, title, y - 46, ribbon),
    roundButton('btn_Close', 'common/btn_close.png', x + width - 56, y - 16, { name: 'btnClose' }),
  ] as const;
};
