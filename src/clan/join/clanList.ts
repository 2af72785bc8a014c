/*
 * Provides a list of clans that other screens can place in their layout and fill. clanList
 * describes the list, with ClanApplyItem as its row, and showClans binds data and taps to it. A
 * tap on the apply button runs the join checks, sends the request and marks the row as applied; a
 * tap on the detail button passes the clan on as an event.
 */
import { EventManager, fire, SoundsManager } from '../../core';
import { type List, layout } from '../../engine';
import { type ClansInfo, ClientSender } from '../../net';
import { ConfigManager } from '../../tables';
import { TipsManager } from '../../ui';
import { memberCount } from '../../ui/memberCount';
import { button, buttonSkins, image, inks, label, picture, well, words } from '../../ui/parts';
import { tidy } from '../../ui/tidy';
import { value } from '../parts';
import { canJoin } from './canJoin';

const SIZE = { width: 640, height: 168 } as const;
const small = { fontSize: 21 } as const;

/** A clan with its terms for new members. */
class ClanApplyItem extends layout({
  type: 'View',
  props: SIZE,
  child: [
    image('ground', { ...SIZE, skin: 'common/row.png', sizeGrid: '40,40,44,40' }),
    picture('clan/crest.png', { x: 16, y: 22, width: 96, height: 109 }),
    label('lab_Name', { x: 126, y: 12, width: 236, fontSize: 28, font: 'title', color: inks.head }),
    label('lab_NeedCheck', { x: 366, y: 20, width: 126, align: 'right', fontSize: 19, bold: true, color: '#b4560c' }),
    well(120, 54, 374, 42),
    ...value('lab_ClanRank', '公会排名:', 130, 64, 86, { ...small, width: 30 }),
    ...value('lab_ClanLv', '公会等级:', 246, 64, 86, { ...small, width: 20 }),
    ...value('lab_PeopleCount', '部落人数:', 354, 64, 86, { ...small, width: 52 }),
    words('申请条件', { x: 130, y: 110, fontSize: 20, bold: true, color: inks.head }),
    ...value('lab_Lv', '等级>', 230, 111, 50, { ...small, width: 40 }),
    ...value('lab_Force', '战力>', 330, 111, 50, { ...small, width: 112 }),
    button('btn_Apply', '申请', 'jade', { x: 506, y: 14, width: 120, height: 66 }),
    button('btn_Detail', '详情', 'teal', { x: 506, y: 84, width: 120, height: 62 }),
  ],
}) {}

/**
 * Takes the position and height from the caller, while the width is that of a row. Rows repeat
 * every 182 units (168 + 14), so a height of 168 shows exactly one and 768 shows four and part of
 * a fifth.
 */
export const clanList = <const V extends string>(name: V, y: number, height: number) =>
  ({
    type: 'List',
    var: name,
    props: { x: 55, y, width: SIZE.width, height, spaceY: 14, vScrollBarSkin: '' },
    child: [{ type: 'View', renderType: 'render', runtime: ClanApplyItem }],
  }) as const;

/**
 * Sets the note and the button in both of their states, so that a row drawn again, or for another
 * clan, keeps nothing from before.
 */
function drawClan(
  row: ClanApplyItem,
  { clansName, rank, lv, memberNum, isCheckJoin, checkLv, checkForce }: ClansInfo,
  isApplied: boolean,
): void {
  row.lab_Name.text = tidy(clansName);
  row.lab_NeedCheck.text = isCheckJoin ? '[需要审批]' : '';
  row.lab_ClanRank.text = rank;
  row.lab_ClanLv.text = lv;
  row.lab_PeopleCount.text = memberCount(memberNum, lv);
  row.lab_Lv.text = checkLv;
  row.lab_Force.text = checkForce;
  row.btn_Apply.skin = buttonSkins[isApplied ? 'off' : 'jade'];
  row.btn_Apply.label = isApplied ? '已申请' : '申请';
  row.btn_Apply.mouseEnabled = !isApplied;
}

/** Shows clans that the player can apply to. `wait` returns the seconds until the player may join one. */
export function showClans(list: List<ClansInfo, ClanApplyItem>, clans: readonly ClansInfo[], wait = () => 0): void {
  // Holds the clan objects themselves, not their IDs. It belongs to this one call, so filling the
  // list again starts with no clan marked.
  const applied = new Set<ClansInfo>();
  list.fill(
    clans,
    (row, clan) => drawClan(row, clan, applied.has(clan)),
    (clan, hit, row) => {
      // Taps on the rest of the row do nothing and make no sound.
      if (hit !== row.btn_Apply && hit !== row.btn_Detail) return;
      SoundsManager.ins.playEffect('common_click_2');
      if (hit === row.btn_Detail) fire(EventManager.SHOW_CLAN_DETAIL, clan);
      else if (apply(clan, wait())) {
        applied.add(clan);
        // Draws the rows again, which turns the button of the clan just added grey and stops
        // further taps on it.
        list.refresh();
      }
    },
  );
}

/** Returns whether the application was sent. */
function apply(clan: ClansInfo, wait: number): boolean {
  // A clan level without a table entry gets no limit, because no member count reaches Infinity.
  const { maxNum = Infinity } = ConfigManager.ins.getClanLevel(clan.lv) ?? {};
  // canJoin has already shown its reason, so no second message follows.
  if (!canJoin(clan, wait)) return false;
  // With maxNum 30, a clan of 30 is full, while one of 29 still gets the request.
  const isFull = clan.memberNum >= maxNum;
  TipsManager.ins.showCenterFloatMsg(isFull ? '该帮派人数已满,请选择其他帮派申请' : '已申请');
  if (!isFull) ClientSender.reqClansApplyJoin(clan.clansId);
  return !isFull;
}
