/*
 * Holds the layout pieces that the house pages share: dragon places, preview button, hint and
 * dragon tray. They are plain layout data, which a page spreads into its own children and then
 * reaches through the `var` names. Places and preview button start hidden, and the page's code
 * shows them when there is something to show.
 */
import type { LayoutProps } from '../../engine';
import { IconView } from '../../ui';
import { haze, image, picture, roundButton, titleStyle, tray, words } from '../../ui/parts';
import { DragonInfoVer } from '../card/DragonInfoVer';

/** Size of a tab's page. */
export const PAGE = { width: 750, height: 1030, mouseThrough: true } as const;

/**
 * The `const` type parameters keep each name as a literal type instead of string. `closeX` counts
 * from the card's own left edge: 44 in the card at 0 and 315 in the card at 345 put the buttons at
 * 44 and 660, near the outer sides. The hit area starts 10 pixels above and to the left of the
 * button, which makes it easier to tap.
 */
const card = <const S extends string, D extends string, B extends string>(
  side: S,
  dragon: D,
  close: B,
  x: number,
  closeX: number,
) =>
  ({
    type: 'Sprite',
    var: side,
    props: { x, visible: false },
    child: [
      { type: 'View', runtime: DragonInfoVer, var: dragon },
      {
        ...roundButton(close, 'mating/btn_xx.png', closeX, 276),
        child: [{ type: 'Rect', renderType: 'hit', props: { x: -10, y: -10, width: 68, height: 70 } }],
      },
    ],
  }) as const;

/** The places of the two dragons. An empty place shows a stone dragon. */
export const pair = [
  picture('mating/img_dizuo_2.png', { x: 76, y: 289 }),
  picture('mating/img_dizuo_2.png', { x: 421, y: 289 }),
  image('img_left', { x: -8, y: -56, skin: 'mating/own.png' }),
  image('img_right', { x: 358, y: -56, skin: 'mating/partner.png' }),
  card('spr_left', 'left_dragon', 'btn_closeLeft', 0, 44),
  card('spr_right', 'right_dragon', 'btn_closeRight', 345, 315),
] as const;

/**
 * The pivot makes x and y refer to the point 70, 70 inside the button, so a spin turns around that
 * point and not around the corner. SelfBreed uses the name btn_preview; the warehouse spreads this
 * object and replaces `var` with btn_PreView, so a change here affects both pages.
 */
export const previewButton = {
  type: 'Button',
  var: 'btn_preview',
  props: { x: 375, y: 280, pivotX: 70, pivotY: 70, skin: 'mating/icon_yulan.png', visible: false },
  child: [words('预览', { x: 12, y: 94, width: 116, align: 'center', ...titleStyle(25) })],
} as const;

/** Text for the next step, with an arrow down to the player's dragons. */
export const hint = <const V extends string>(name: V, text: string, x: number, width: number, props?: LayoutProps) =>
  ({
    type: 'Sprite',
    var: name,
    props: { x, y: 428, ...props },
    child: [
      haze(0, 0, width, 240),
      words(text, {
        x: 20,
        y: 26,
        width: width - 40,
        height: 120,
        align: 'center',
        valign: 'middle',
        leading: 12,
        wordWrap: true,
        ...titleStyle(30),
      }),
      picture('mating/arrow_rise.png', {
        x: width / 2,
        y: 190,
        anchorX: 0.5,
        anchorY: 0.5,
        scaleX: 1.7,
        scaleY: -1.7,
      }),
    ],
  }) as const;

/** List of the player's dragons. A mark shows each one's breeding status. */
export const dragonTray = [
  tray(-2, 740, 754, 266),
  {
    type: 'List',
    var: 'pan_dragons',
    props: { x: 12, y: 762, width: 730, height: 222, repeatX: 6, spaceX: -10, spaceY: -10, vScrollBarSkin: '' },
    child: [
      {
        type: 'View',
        renderType: 'render',
        props: { width: 130, height: 130 },
        child: [
          { type: 'View', runtime: IconView, var: 'icon' },
          { type: 'Clip', var: 'clip_Standing', props: { x: 4, y: -2, skin: 'mating/standing.png' } },
        ],
      },
    ],
  },
] as const;
