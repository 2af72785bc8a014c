/*
 * Lays out two panels of equal size on the same spot, the log panel hidden at first; BoardTopView
 * shows one at a time and fills the named parts. It also finishes the geometry: lab_clanID has no
 * x here, since it follows the drawn width of the clan's name, and img_lvEX has no width, since
 * that shows the share of experience. The fill starts at 339, 267 inside a frame at 334, 262 and
 * is 20 high in 30, which leaves the 5 pixels on each side that BoardTopView's FRAME subtracts, so
 * move or resize them together.
 */
import { layout } from '../../engine';
import { button, image, inks, label, picture, well, words } from '../../ui/parts';
import { digits, light } from '../parts';
import { LINE, slate } from './donationLine';

/**
 * One row for a donation. The rows are 34 apart, from 216 to 352. BoardTopView addresses them by
 * name, so another row needs an entry in its list of lines too.
 */
const line = <const V extends string>(name: V, y: number) =>
  ({ type: 'HTMLDivElement', var: name, props: { x: 64, y, width: 620, ...LINE } }) as const;

/**
 * A button at the right edge: from x 562 it ends at 686. The scrolling texts beside it end at 554,
 * which leaves a gap of 8.
 */
const change = <const V extends string>(name: V, caption: string, x: number, y: number) =>
  button(name, caption, 'teal', { x, y, width: 124, height: 64, labelSize: 22 });

/** The upper half of the board: the clan's name and texts, or the latest donations. */
export class BoardTopUI extends layout({
  type: 'View',
  props: { width: 750, height: 470, mouseThrough: true },
  child: [
    {
      type: 'Box',
      var: 'pan_Info',
      props: { width: 750, height: 470, mouseThrough: true },
      child: [
        picture('clan/crest.png', { x: 46, y: 206, width: 140, height: 159 }),
        words('部落名称:', { x: 204, y: 216, fontSize: 21, color: inks.quiet }),
        label('lab_ClanName', { x: 296, y: 210, width: 196, fontSize: 27, font: 'title', color: inks.head }),
        label('lab_clanID', { y: 216, width: 90, fontSize: 21, color: inks.quiet, ...digits }),
        change('btn_ChangeName', '修改名称', 562, 196),
        words('部落等级:', { x: 204, y: 265, fontSize: 21, color: inks.quiet }),
        label('lab_ClanLv', { x: 296, y: 259, width: 32, fontSize: 28, color: inks.value, ...digits }),
        image('img_lvexBg', {
          x: 334,
          y: 262,
          width: 354,
          height: 30,
          skin: 'common/bar.png',
          sizeGrid: '14,15,14,15',
        }),
        image('img_lvEX', { x: 339, y: 267, height: 20, skin: 'common/bar_gold.png', sizeGrid: '9,10,9,10' }),
        label('lab_ExpVal', { x: 334, y: 264, width: 354, align: 'center', fontSize: 20, ...digits, ...light }),
        well(200, 300, 488, 70),
        words('部落宣言:', { x: 212, y: 310, fontSize: 20, color: inks.quiet }),
        label('lab_Manifesto', {
          ...{ x: 304, y: 308, width: 250, height: 56, fontSize: 20 },
          ...{ wordWrap: true, leading: 4, overflow: 'scroll' },
        }),
        change('btn_ChangeManifesto', '修改宣言', 562, 303),
        well(46, 378, 642, 70),
        words('部落公告:', { x: 60, y: 388, fontSize: 20, color: inks.quiet }),
        label('lab_Notice', {
          ...{ x: 152, y: 386, width: 402, height: 56, fontSize: 20 },
          ...{ wordWrap: true, leading: 4, overflow: 'scroll' },
        }),
        change('btn_ChangeNotice', '修改公告', 562, 381),
      ],
    },
    {
      type: 'Box',
      var: 'pan_Logs',
      props: { width: 750, height: 470, mouseThrough: true, visible: false },
      child: [
        ...slate(44, 206, 660, 184),
        line('html_0', 216),
        line('html_1', 250),
        line('html_2', 284),
        line('html_3', 318),
        line('html_4', 352),
        label('lab_NoneLogs', { x: 44, y: 286, width: 660, align: 'center', text: '还没有人捐献', ...LINE }),
        button('btn_LookMore', '查看更多', 'teal', { x: 280, y: 394, width: 190, height: 64 }),
      ],
    },
  ],
}) {}
