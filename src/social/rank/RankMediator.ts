/*
 * Runs the ranking window with its four tabs. Selecting a tab shows its panel and, the first time,
 * sends its request; the answer arrives as a protocol message and fills the panel of its own
 * ranking, whichever tab is open by then. Tabs are known by index alone, so requests, panels and
 * title pictures must keep the same order. The row functions build on one another: first the rank,
 * then the player, then the value that is particular to the ranking.
 */
import { LookPlayerType } from '../../core';
import type { Label, List } from '../../engine';
import {
  type ClansInfo,
  ClientSender,
  Protocol,
  type RankPlayerInfo,
  type ResClansRank,
  type ResForceRank,
} from '../../net';
import { ConfigManager, type ModuleConfig } from '../../tables';
import { LayerManager, ModuleManager, Screen } from '../../ui';
import { memberCount } from '../../ui/memberCount';
import { tidy } from '../../ui/tidy';
import { type ClanRow, type PlayerRow, RankViewUI, type SceneRow, type TabCell } from './RankViewUI';

const CUPS = 3;
const MALE = 1;

/**
 * Called later as members of the array below, not of ClientSender, so they must not rely on
 * `this`.
 */
const { reqForceRank, reqArenaRank, reqClansRank, reqMapSceneRank } = ClientSender;
/** Request for the ranking of each tab. */
const requests = [reqForceRank, reqArenaRank, reqClansRank, reqMapSceneRank];

/**
 * Index 2 is place 3 and gets rank/row_3.png with a cup; index 3 is place 4 and gets the plain row
 * with its number. Both cases set the same properties, so a row drawn before for another place
 * keeps nothing of it.
 */
function drawRank({ ground, rank_bg, rank_num, top_img }: PlayerRow | SceneRow | ClanRow, index: number): void {
  const place = index + 1;
  const hasCup = place <= CUPS;
  ground.skin = hasCup ? `rank/row_${place}.png` : 'rank/row.png';
  rank_bg.visible = !hasCup;
  rank_num.text = hasCup ? '' : place;
  top_img.skin = hasCup ? `arena/img_jjcf${place}.png` : '';
}

function drawPlayer(row: PlayerRow | SceneRow, player: RankPlayerInfo, index: number): void {
  drawRank(row, index);
  const isMale = player.gender === MALE;
  row.head.skin = isMale ? 'rolehead/img_man.png' : 'rolehead/img_woman.png';
  row.a_sex.index = isMale ? 1 : 0;
  row.player_name.text = tidy(player.playerName);
  row.clans_name.text = tidy(player.clanName);
  // One below vipId, but not under 0: both 0 and 1 show VIP 0, and 4 shows VIP 3.
  row.vip.text = `VIP ${Math.max(0, player.vipId - 1)}`;
}

/**
 * Serves the power and the arena ranking, whose panels both call their value field force_num.
 */
function drawForceRow(row: PlayerRow, player: RankPlayerInfo, index: number): void {
  drawPlayer(row, player, index);
  row.force_num.text = player.num;
}

/** A gate that the tables don't know is shown by its number. */
function drawSceneRow(row: SceneRow, player: RankPlayerInfo, index: number): void {
  drawPlayer(row, player, index);
  // In this ranking, num is the id of a gate and not an amount.
  row.scene_name.text = ConfigManager.ins.getGateSceneConfig(player.num)?.gateName ?? player.num;
}

function drawClanRow(row: ClanRow, { clansName, lv, memberNum }: ClansInfo, index: number): void {
  drawRank(row, index);
  row.clans_name.text = tidy(clansName);
  row.clans_lv.text = lv;
  row.people_num.text = memberCount(memberNum, lv);
}

/** Rankings by power, arena, clans and map. Each is requested when its tab is first selected. */
export class RankMediator extends Screen<RankViewUI> {
  /**
   * Tabs are only added, so returning to one shows the list as it was filled before, without a new
   * request.
   */
  private readonly requested = new Set<number>();
  /**
   * -1 is no tab, so the first selection passes the check for an unchanged tab, even if it is tab
   * 0.
   */
  private tab = -1;

  constructor(
    _row: ModuleConfig | undefined,
    private readonly first = 0,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new RankViewUI(), LayerManager.TIP_LAYER);
    const { pnl_force, pnl_pvp, pnl_scene } = view;
    this.closeWith(view.btn_close);
    this.closeForOthers();
    this.answer(Protocol.RES_FORCE_RANK, (board) => this.showPlayers(pnl_force, board, drawForceRow));
    this.answer(Protocol.RES_ARENA_RANK, (board) => this.showPlayers(pnl_pvp, board, drawForceRow));
    this.answer(Protocol.RES_MAP_SCENE_RANK, (board) => this.showPlayers(pnl_scene, board, drawSceneRow));
    this.answer(Protocol.RES_CLANS_RANK, this.onRecvClansRankList);
    // Comes after the answers are registered, because selecting a tab sends its request at once.
    this.onSelectTitle(this.first);
  }

  private onSelectTitle(tab: number): void {
    if (tab === this.tab) return;
    this.tab = tab;
    const { list_title, pnl_force, pnl_pvp, pnl_clans, pnl_scene } = this.view;
    for (const [i, panel] of [pnl_force, pnl_pvp, pnl_clans, pnl_scene].entries()) panel.visible = i === tab;
    // All titles are filled again on a change, because drawTab compares each with this.tab, which
    // therefore has to be set before.
    this.fill(list_title, [0, 1, 2, 3], this.drawTab, this.onSelectTitle);
    if (!this.requested.has(tab)) requests[tab]?.();
    this.requested.add(tab);
  }

  private drawTab({ clip_title }: TabCell, tab: number): void {
    clip_title.skin = `rank/z0${tab + 1}.png`;
    // Frame 0 is the look of the selected tab, frame 1 that of the others.
    clip_title.index = tab === this.tab ? 0 : 1;
  }

  private onRecvClansRankList({ selfRank, selfClans, rankList }: ResClansRank): void {
    const { self_rank, clans_name, list_rank } = this.view.pnl_clans;
    self_rank.text = selfRank;
    clans_name.text = tidy(selfClans?.clansName ?? '');
    this.fill(list_rank, rankList, drawClanRow, (clan, hit, row) => {
      // A tap elsewhere in the row does nothing.
      if (hit === row.btn_info) ModuleManager.ins.showScreen('ClanDetailMediator', clan);
    });
  }

  /**
   * Shared by three rankings, since their panels have the same two fields and their boards are
   * read only for selfRank and rankList. What differs is the function that draws a row.
   */
  private showPlayers(
    { self_rank, list_rank }: { self_rank: Label; list_rank: List },
    { selfRank, rankList }: ResForceRank,
    draw: typeof drawForceRow | typeof drawSceneRow,
  ): void {
    self_rank.text = selfRank;
    this.fill(list_rank, rankList, draw, ({ playerId }, hit, row) => {
      if (hit === row.head) ClientSender.reqFriendMoreInfo(LookPlayerType.CHAT, playerId);
    });
  }
}
