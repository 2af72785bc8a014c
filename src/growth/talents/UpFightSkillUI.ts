/*
 * Places three layers over the stage: a sheet with the two rows of slots, the details panel, and
 * the list for choosing a talent. The panel starts at y 1400 and is moved by the mediator; at 1062
 * its sheet begins at 1014, just under the close button, which ends at 1002. The list is hidden at
 * first, and its dark backing takes the mouse so that clicks don't reach the slots behind it.
 */
import { layout } from '../../engine';
import {
  button,
  cover,
  emptyNote,
  heading,
  image,
  inks,
  label,
  page,
  picture,
  rowSkins,
  STAGE,
  sheet,
  titleStyle,
} from '../../ui/parts';
import { UpSkillIcon } from './UpSkillIcon';

/**
 * Icons are 150 wide and 166 apart, which leaves gaps of 16. The fourth starts at 52 + 3 * 166 =
 * 550 and ends at 700, inside the sheet's edge at 725.
 */
const place = <const V extends string>(name: V, i: number, y: number) =>
  ({ type: 'View', runtime: UpSkillIcon, var: name, props: { x: 52 + i * 166, y } }) as const;

/**
 * Template for one talent in the list. The picture is 10 lower than the row, which makes the gap
 * between rows. The mediator fills the named parts for each talent.
 */
const ROW = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 620, height: 156 },
  child: [
    picture(rowSkins.open, { width: 620, height: 146, sizeGrid: '40,40,44,40' }),
    picture('roleskill/brGrid_hl.png', { x: 62, y: 70, anchorX: 0.5, anchorY: 0.5, scaleX: 0.78, scaleY: 0.78 }),
    image('img_Icon', { x: 42, y: 50, width: 40, height: 40 }),
    label('lab_Name', { x: 118, y: 14, width: 320, font: 'title', fontSize: 26, color: inks.head }),
    label('lab_desc', { x: 118, y: 45, width: 332, height: 92, fontSize: 18, wordWrap: true, leading: 1 }),
    button('btn_Select', '上阵', 'jade', { x: 462, y: 36, width: 140, height: 68 }),
  ],
} as const;

/** Slots for talents in fights: one row against players, one for adventures. */
export class UpFightSkillUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    sheet(25, 300, 700, 600),
    heading('对战技能', 340),
    place('pvp_0', 0, 398),
    place('pvp_1', 1, 398),
    place('pvp_2', 2, 398),
    place('pvp_3', 3, 398),
    heading('冒险技能', 596),
    place('pve_0', 0, 654),
    place('pve_1', 1, 654),
    place('pve_2', 2, 654),
    place('pve_3', 3, 654),
    button('btn_UpClose', '关闭', 'teal', { x: 275, y: 922, width: 200, height: 80 }),
    {
      type: 'Box',
      var: 'spr_Detail',
      props: { y: 1400, width: 750, height: 128 },
      child: [
        sheet(10, -48, 730, 176),
        picture('roleskill/brGrid_hl.png', { x: 34, y: -28 }),
        image('imge_icon', { x: 70, y: 8, width: 52, height: 52 }),
        label('lab_DetailName', { x: 172, y: -24, width: 540, font: 'title', fontSize: 32, color: inks.head }),
        label('lab_DetailDesc', { x: 172, y: 22, width: 540, height: 92, fontSize: 22, wordWrap: true, leading: 5 }),
      ],
    },
    {
      type: 'Box',
      var: 'spr_UpSkill',
      props: { ...STAGE, visible: false },
      child: [
        picture('common/bg_hei.png', { ...STAGE, sizeGrid: '4,4,4,4', alpha: 0.8, mouseEnabled: true }),
        page(28, 150, 694, 900),
        {
          type: 'Label',
          props: { y: 176, width: 750, align: 'center', text: '选择技能', ...titleStyle(36) },
        },
        {
          type: 'List',
          var: 'list_Skills',
          props: { x: 65, y: 246, width: 620, height: 732, vScrollBarSkin: '' },
          child: [ROW],
        },
        emptyNote('lab_tip', '你还没有学习任何技能', 660),
        button('btn_ClseUpSkill', '关闭', 'teal', { x: 275, y: 1066, width: 200, height: 80 }),
      ],
    },
  ],
}) {}

/**
 * Taken from the layout itself, so a part renamed in `ROW` shows up as a type error in the code
 * that draws the rows.
 */
export type selectSkillItem = UpFightSkillUI['list_Skills']['cells'][number];
