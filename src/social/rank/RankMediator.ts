import { LookPlayerType } from '../../core';
import { type ClansInfo, ClientSender, Protocol, type RankPlayerInfo, type ResClansRank } from '../../net';
import { ConfigManager, type ModuleConfig } from '../../tables';
import { LayerManager, ModuleManager, Screen } from '../../ui';
import { type ClanRow, type PlayerRanks, type PlayerRow, RankViewUI } from './RankViewUI';

const TROPHIES = 3;

const { reqForceRank, reqArenaRank, reqClansRank, reqMapSceneRank } = ClientSender;
/** What each tab asks for when it is first shown. */
const requests = [reqForceRank, reqArenaRank, reqClansRank, reqMapSceneRank];

interface PlayerBoard {
  selfRank: number;
  rankList: readonly RankPlayerInfo[];
}

const gateName = (sid: number): string => ConfigManager.ins.getGateSceneConfig(sid)?.gateName ?? '';

function drawPlace({ rank_bg, rank_num, top_img }: PlayerRow | ClanRow, index: number): void {
  const hasTrophy = index < TROPHIES;
  rank_bg.visible = !hasTrophy;
  rank_num.value = index + 1;
  top_img.visible = hasTrophy;
  if (hasTrophy) top_img.skin = `arena/img_jjcf${index + 1}.png`;
}

function drawPlayer(row: PlayerRow, player: RankPlayerInfo, index: number): void {
  drawPlace(row, index);
  row.head.skin = player.gender === 1 ? 'rolehead/img_man.png' : 'rolehead/img_woman.png';
  row.a_sex.index = player.gender;
  row.player_name.text = player.playerName;
  row.clans_name.text = player.clanName;
  row.vip.value = Math.max(0, player.vipId - 1);
}

function drawClan(row: ClanRow, clan: ClansInfo, index: number): void {
  drawPlace(row, index);
  row.clans_name.text = clan.clansName;
  row.clans_lv.text = clan.lv;
  row.people_num.text = `${clan.memberNum}/${ConfigManager.ins.getClanLevel(clan.lv)?.maxNum ?? ''}`;
}

/** Who leads: by power, in the arena, among clans and on the map. */
export class RankMediator extends Screen<RankViewUI> {
  private readonly asked = new Set<number>();

  constructor(
    _row: ModuleConfig | undefined,
    private readonly first = 0,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new RankViewUI(), LayerManager.TIP_LAYER);
    this.closeWith(view.btn_close);
    this.answer(Protocol.RES_FORCE_RANK, (board) => this.showPlayers(view.pnl_force, board));
    this.answer(Protocol.RES_ARENA_RANK, (board) => this.showPlayers(view.pnl_pvp, board));
    this.answer(Protocol.RES_MAP_SCENE_RANK, (board) => this.showPlayers(view.pnl_scene, board, gateName));
    this.answer(Protocol.RES_CLANS_RANK, this.showClans);
    this.hear(view.tab_Title, 'change', this.turnTo);
    view.tab_Title.setIndexSilently(this.first);
    this.turnTo(this.first);
  }

  private turnTo(tab: number): void {
    const { pnl_force, pnl_pvp, pnl_clans, pnl_scene } = this.view;
    for (const [i, panel] of [pnl_force, pnl_pvp, pnl_clans, pnl_scene].entries()) panel.visible = i === tab;
    if (this.asked.has(tab)) return;
    this.asked.add(tab);
    requests[tab]?.();
  }

  private showPlayers(
    panel: PlayerRanks,
    { selfRank, rankList }: PlayerBoard,
    valueOf: (num: number) => string = String,
  ): void {
    panel.self_rank.text = selfRank;
    const draw = (row: PlayerRow, player: RankPlayerInfo, index: number) => {
      drawPlayer(row, player, index);
      row.rank_value.text = valueOf(player.num);
    };
    this.fill(panel.list_rank, rankList, draw, ({ playerId }, hit, row) => {
      if (hit === row.head) ClientSender.reqFriendMoreInfo(LookPlayerType.CHAT, playerId);
    });
  }

  private showClans({ selfRank, selfClans, rankList }: ResClansRank): void {
    const { self_rank, clans_name, list_rank } = this.view.pnl_clans;
    self_rank.text = selfRank;
    clans_name.text = selfClans?.clansName ?? '';
    this.fill(list_rank, rankList, drawClan, (clan, hit, row) => {
      if (hit === row.btn_info) ModuleManager.ins.showScreen('ClanDetailMediator', clan);
    });
  }
}
