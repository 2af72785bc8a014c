/*
 * Shows image effects, nine-part scaling, clip frames, picture digits and progress bars. The
 * layout holds the still pictures; the constructor starts a width tween on the frame and then
 * `#count`, which updates the clips and digits and calls itself again when a bar's tween is done.
 */
import { type LayoutProps, layout, tween } from '../../engine';
import { board, heading, inks, picture, words } from '../../ui/parts';
import { portrait } from '../dragons';
import { PAGE, type Section } from '../section';

/**
 * Turning and mirroring happen around the middle, so the portrait stays in its cell. Its position
 * is therefore the cell's centre: half of 122 is 61, added to x and to 48 for y.
 */
const centred = { anchorX: 0.5, anchorY: 0.5 } as const;
const small = { fontSize: 20, color: inks.quiet } as const;

/**
 * Each look is spread last over the common picture properties, so it can override them. The index
 * lines up the cell, the portrait and the caption.
 */
const looks: [string, LayoutProps][] = [
  ['原样', {}],
  ['半透明', { alpha: 0.5 }],
  ['灰色', { gray: true }],
  ['旋转', { rotation: 15 }],
  ['镜像', { scaleX: -1 }],
];

class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('图片', 0),
    ...looks.map((_, i) => picture('common/cell.png', { x: i * 130, y: 48, width: 122, height: 122 })),
    ...looks.map(([, look], i) =>
      picture(portrait('yanweilong'), { x: i * 130 + 61, y: 109, width: 104, height: 104, ...centred, ...look }),
    ),
    ...looks.map(([text], i) => words(text, { x: i * 130, y: 174, width: 122, align: 'center', ...small })),

    heading('九宫格', 220),
    picture('common/img_bg_2.png', { x: 0, y: 268, width: 190, height: 130, sizeGrid: '60,60,60,60' }),
    { type: 'Image', var: 'img_Frame', props: { x: 206, y: 268, height: 130, skin: 'common/img_bg_2.png' } },
    picture('comp/btn_2g.png', { x: 0, y: 412, width: 642, height: 70, sizeGrid: '30,36,34,36' }),

    heading('分帧', 506),
    { type: 'Clip', var: 'clip_Element', props: { x: 12, y: 552, skin: 'common/clip_shuxing.png' } },
    { type: 'Clip', var: 'clip_Sex', props: { x: 86, y: 556, skin: 'common/clip_sex.png' } },
    { type: 'Clip', var: 'clip_Frame', props: { x: 150, y: 538, skin: 'unpack/comp/clip_wpk.png' } },

    heading('数字', 660),
    board(0, 706, 310, 44),
    {
      type: 'FontClip',
      var: 'font_Power',
      props: { y: 714, width: 310, align: 'center', skin: 'common/clip_wjzl.png', sheet: '0123456789' },
    },
    {
      type: 'FontClip',
      var: 'font_Grade',
      props: { x: 350, y: 706, skin: 'common/clip_sxdj.png', sheet: 'dcbaszxe', value: 'dcbaszxe' },
    },

    heading('进度', 776),
    { type: 'ProgressBar', var: 'bar_Day', props: { x: 121, y: 824, skin: 'common/progress.png' } },
    { type: 'ProgressBar', var: 'bar_Wide', props: { y: 874, width: 642, skin: 'common/progress.png' } },
  ],
}) {
  constructor() {
    super();
    this.img_Frame.sizeGrid = this.bar_Wide.sizeGrid = '60,60,60,60';
    this.bar_Wide.sizeGrid = '14,15,14,15';
    // Borders keep their size when the frame grows, and shrink when it becomes too narrow.
    this.img_Frame.width = 60;
    // At its widest the frame reaches 206 + 430 = 636, within the 642 used by the page.
    tween(this.img_Frame, { width: 430 }, 1500, { ease: 'backInOut', yoyo: true });
    this.#count(0);
  }

  /**
   * Each remainder matches the number of frames cycled through. Step 9 gives element 3, sex 1,
   * frame 2, power 71271 and full bars; step 10 sends the bars back to 0.
   */
  #count(step: number): void {
    this.clip_Element.index = step % 6;
    this.clip_Sex.index = step % 2;
    this.clip_Frame.index = step % 7;
    this.font_Power.value = step * 7919;
    tween(this.bar_Day, { value: (step % 5) / 4 }, 600, { ease: 'expoOut' });
    // Only this tween carries `done`. Adding it to the other bar as well would start two chains,
    // each doubling again at every step.
    tween(this.bar_Wide, { value: (step % 5) / 4 }, 600, { ease: 'expoOut', done: () => this.#count(step + 1) });
  }
}

export default { title: '图片', order: 3, page: Page } satisfies Section;
