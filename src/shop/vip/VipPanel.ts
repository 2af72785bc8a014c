/*
 * Draws one VIP level: its condition, its privileges and two gifts with their claim buttons. It
 * takes two calls, fill for the texts of the table row and updateBtn for the claim state, and the
 * second can be repeated alone after a claim. The panel reads no player data and handles no taps;
 * VipMediator passes in the state and listens to the buttons.
 */
import { layout } from '../../engine';
import type { VipConfig } from '../../tables';
import { button, card, inks, label, picture, plaque, row, rowSkins, titleStyle } from '../../ui/parts';
import { centred } from '../parts';
import { dailyGift, gradeGift } from './gifts';

/**
 * One line of the privilege list. At a height of 39, seven lines fill the list's 273 exactly.
 */
const PRIVILEGE = {
  type: 'Box',
  renderType: 'render',
  props: { width: 606, height: 39 },
  child: [
    {
      type: 'Image',
      var: 'img_Ground',
      props: { width: 606, height: 39, skin: 'common/well.png', sizeGrid: '18,18,18,18', alpha: 0.6 },
    },
    picture('common/img_tip_ysz.png', { x: 12, y: 4, width: 32, height: 32 }),
    label('lab_Text', { x: 56, y: 7, width: 540, fontSize: 23 }),
  ],
} as const;

/**
 * Builds the field names from the given name: 'Daily' yields img_Daily, clip_Daily,
 * text_DailyAward and btn_GetDaily. The const type parameter keeps the name literal, so these
 * fields are typed on VipPanel, and renaming a gift means renaming its uses below.
 */
const gift = <const N extends string>(name: N, x: number, title: string, chest: string) =>
  ({
    type: 'Box',
    props: { x, y: 496 },
    child: [
      row(`img_${name}`, 314, 350),
      { type: 'Clip', var: `clip_${name}`, props: { x: 111, y: -64, skin: chest } },
      centred(title, 157, 46),
      label(`text_${name}Award`, { x: 30, y: 78, width: 262, height: 154, fontSize: 23, wordWrap: true, leading: 8 }),
      button(`btn_Get${name}`, '领取', 'gold', { x: 47, y: 240, width: 220, height: 92 }),
    ],
  }) as const;

/** The privileges and gifts of one VIP level. */
export class VipPanel extends layout({
  type: 'View',
  props: { width: 670, height: 860 },
  child: [
    plaque(215, 4, 240, 64),
    label('lab_VipLevel', { x: 215, y: 12, width: 240, align: 'center', ...titleStyle(36, '#ffe27a') }),
    card(14, 78, 642, 340),
    label('lab_Condition', {
      ...{ x: 24, y: 96, width: 622, align: 'center', fontSize: 25 },
      ...{ bold: true, color: inks.head },
    }),
    { type: 'List', var: 'text_ShowVip', props: { x: 32, y: 130, width: 606, height: 273 }, child: [PRIVILEGE] },
    gift('Daily', 14, 'vip/img_mrlb.png', 'Activity/clip_bx5.png'),
    gift('Vip', 342, 'vip/img_tqlb.png', 'clan/clip_bx4.png'),
  ],
}) {
  fill(grade: VipConfig): void {
    // The first entry is the condition for the level and the rest are its privileges; an empty
    // list leaves the condition blank and the list without lines.
    const [condition = '', ...privileges] = grade.getVipPrerogative();
    // Table rows count from 1 but levels from 0, so the row with sid 1 reads VIP0.
    this.lab_VipLevel.text = `VIP${grade.sid - 1}`;
    this.lab_Condition.text = condition;
    this.text_ShowVip.fill(privileges, (cell, privilege, i) => {
      // Shades every other line, beginning with the first. It is set either way, so a reused cell
      // can't keep the wrong shade.
      cell.img_Ground.visible = i % 2 === 0;
      cell.lab_Text.text = privilege;
    });
    this.text_DailyAward.text = listed(dailyGift(grade));
    this.text_VipAward.text = listed(gradeGift(grade));
  }

  /** Claimed gifts show an open chest. */
  updateBtn(isReached: boolean, isDailyTaken: boolean, isVipTaken: boolean): void {
    const { due, done, open } = rowSkins;
    // A claimed gift looks done even before the level is considered; otherwise a reached level is
    // marked as due and an unreached one gets the plain row.
    const ground = (isTaken: boolean) => (isTaken ? done : isReached ? due : open);
    this.btn_GetDaily.disabled = !isReached || isDailyTaken;
    this.btn_GetVip.disabled = !isReached || isVipTaken;
    this.img_Daily.skin = ground(isDailyTaken);
    this.img_Vip.skin = ground(isVipTaken);
    this.clip_Daily.index = isDailyTaken ? 0 : 1;
    this.clip_Vip.index = isVipTaken ? 0 : 1;
  }
}

/**
 * Writes one gift per line: place 1 with num 5 becomes "1.", the name and " × 5". No gifts give an
 * empty text.
 */
const listed = (gifts: readonly { place: number; name: string; num: number }[]): string =>
  gifts.map(({ place, name, num }) => `${place}.${name} × ${num}`).join('\n');
