/*
 * Arranges the buildings, two round buttons and two signs over the background. ClanMainMediator
 * finds the buttons by their names to bind them, and writes the values of the signs.
 */
import { layout } from '../../engine';
import { board, inks, label, picture, roundButton, STAGE, scenery, words } from '../../ui/parts';
import { digits } from '../parts';

/** A building; x and y are the middle of its lower edge. */
const place = <const V extends string>(name: V, skin: string, x: number, y: number) =>
  ({ type: 'Button', var: name, props: { x, y, anchorX: 0.5, anchorY: 1, skin: `clan/btn_${skin}.png` } }) as const;

/**
 * Places the parts of one sign relative to x; just the value has a name, since the rest never
 * changes. For x 96 the board spans 110 to 362 and the value 256 to 352, which leaves 10 at the
 * right. The second sign, at 384, starts beyond that. The result is an array, so it has to be
 * spread into child.
 */
const sign = <const V extends string>(name: V, icon: string, title: string, x: number) =>
  [
    board(x + 14, 118, 252, 50),
    picture(icon, { x, y: 117, width: 50, height: 50 }),
    words(title, { x: x + 58, y: 131, fontSize: 22, bold: true, color: inks.light }),
    label(name, { x: x + 160, y: 128, width: 96, align: 'center', fontSize: 26, color: '#ffe27a', ...digits }),
  ] as const;

/** The clan's valley, with a building for each of its screens. */
export class ClanMainUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    scenery('unpack/clan/bg.jpg'),
    place('btn_Pve', 'taofa', 132, 490),
    place('btn_Pvp', 'zhengba', 612, 494),
    place('btn_ClanLobby', 'dating', 375, 812),
    place('btn_Board', 'gonggao', 120, 946),
    place('btn_Tasks', 'renwu', 630, 946),
    place('btn_Shop', 'shangdian', 150, 1192),
    place('btn_BuildCenter', 'jianzhu', 598, 1192),
    roundButton('btn_Close', 'common/btn_back.png', 14, 110),
    roundButton('btn_Rule', 'common/btn_help.png', 666, 110),
    ...sign('lab_ConVal', 'clan/img_ghgx.png', '个人贡献:', 96),
    ...sign('lab_ClanPerson', 'clan/img_ghb.png', '公会人数:', 384),
  ],
}) {}
