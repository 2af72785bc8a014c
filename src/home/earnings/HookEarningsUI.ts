/*
 * Describes the earnings window as data, from which `layout` makes the base class. Two helpers
 * build the repeated parts: `line` for a caption with its value, `amount` for a currency. The
 * texts written here suit the idle fight, and HookEarningsMediator replaces some of them for a
 * sweep.
 */
import { layout } from '../../engine';
import { banner, button, cover, inks, label, page, picture, well, words } from '../../ui/parts';

const title = { color: inks.head, bold: true } as const;

/**
 * Caption and value share one named box, so the mediator can move or hide the pair through that
 * name. The value starts at 139 + 176 = 315 on the page.
 */
const line = <const B extends string, const T extends string, const V extends string>(
  box: B,
  caption: T,
  value: V,
  text: string,
  y: number,
) =>
  ({
    type: 'Box',
    var: box,
    props: { x: 139, y },
    child: [label(caption, { text, ...title }), label(value, { x: 176, width: 300 })],
  }) as const;

/**
 * Returns a list of nodes, which the caller has to spread into `child`. The value is right-aligned
 * and ends 16 before the edge of the well: with x 127 and width 212 it runs from 181 to 323, and
 * the well ends at 339.
 */
const amount = <const V extends string>(name: V, icon: string, text: string, x: number, width: number) =>
  [
    well(x, 436, width, 56),
    picture(icon, { x: x + 10, y: 443, width: 40, height: 40 }),
    words(text, { x: x + 54, y: 450, fontSize: 22, color: inks.head }),
    label(name, {
      x: x + 54,
      y: 450,
      width: width - 70,
      align: 'right',
      color: inks.value,
      font: 'digits',
      bold: true,
    }),
  ] as const;

/** Earnings of the idle fight, a quick adventure or a sweep. The ribbon has no caption: its title is a picture. */
export class HookEarningsUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Shade'),
    page(85, 250, 580, 826),
    ...banner('lab_Title', '', 206, 'middle'),
    { type: 'Image', var: 'img_Title', props: { x: 375, y: 216, anchorX: 0.5, skin: 'common/hook.png' } },
    line('box_Map', 'lab_MapTitle', 'lab_HookMap', '挂机地图:', 316),
    line('box_Time', 'lab_TimeTitle', 'lab_HookTime', '本次挂机时间:', 354),
    label('lab_GainTitle', { x: 139, y: 400, ...title }),
    ...amount('lab_Goldnum', 'comp/icon_beike.png', '金贝', 127, 212),
    ...amount('lab_Petexp', 'res/outside/icons/props/I_exp.png', '宠物经验 ', 347, 276),
    words('本次挂机额外获得以下道具:', { x: 139, y: 508, ...title }),
    well(127, 544, 496, 410),
    {
      type: 'Panel',
      props: { x: 131, y: 552, width: 488, height: 394, vScrollBarSkin: '' },
      child: [{ type: 'Sprite', var: 'basePosition', props: { x: 4, y: 10 } }],
    },
    label('lab_wu', { x: 127, y: 732, width: 496, align: 'center', color: inks.quiet, text: '无' }),
    button('btn_Sure', '确定', 'gold', { x: 275, y: 966, width: 200 }),
  ],
}) {}
