/*
 * Opens clan screens with small sample data. The default export maps the name of a screen to a
 * function that builds and opens it, so no screen exists until its entry is called. The entries
 * share one clan, one member and the job of a leader, and some screens need no data at all.
 */
import type { ClansInfo, MemberInfo, ResClansNoticeInfo } from '../net';
import { BoardMainMediator } from './board/BoardMainMediator';
import { ChangeNameMediator } from './board/ChangeNameMediator';
import { ChangeNoticeMediator } from './board/ChangeNoticeMediator';
import { DonateLogsMediator } from './board/DonateLogsMediator';
import { ClanApplyMediator } from './join/ClanApplyMediator';
import { ClanDetailMediator } from './join/ClanDetailMediator';
import { ClanSearchMediator } from './join/ClanSearchMediator';
import { CreateClanMediator } from './join/CreateClanMediator';
import { ApplyTermSetMediator } from './lobby/ApplyTermSetMediator';
import { ClanLobbyMediator } from './lobby/ClanLobbyMediator';
import { MemberApplyMediator } from './lobby/MemberApplyMediator';
import { MemberDetailView } from './lobby/MemberDetailView';
import { MemberInfoVo } from './lobby/MemberInfoVo';
import { BuildMainMediator } from './works/BuildMainMediator';
import { ClanTaskMediator } from './works/ClanTaskMediator';

const LEADER = 4;
const clan = { clansId: 10001n, clansName: '云海', masterName: '石头', lv: 1, memberNum: 3, checkLv: 5 } as ClansInfo;
/**
 * An ordinary member, job 1, so that the leader who views the details outranks him.
 */
const member = new MemberInfoVo({ playerId: 51n, playerName: '石头', job: 1, lv: 20 } as MemberInfo);
const board = { clansId: 10001n, clansName: '云海', lv: 1, logList: [], donateList: [], todayIdList: [] };

/**
 * The board gets its data from a server answer and not from its constructor, so the handler is
 * called directly with a sample answer once the screen is open. The lists in it are empty and both
 * notices are blank.
 */
function openBoard(): BoardMainMediator {
  const screen = new BoardMainMediator(LEADER).open();
  screen.onWebSocketResClansNoticeInfo({
    ...board,
    exp: 5,
    notice: '',
    outNotice: '',
    todayValue: 30,
    todayMoney: 0,
  } as ResClansNoticeInfo);
  return screen;
}

export default {
  ApplyTermSetMediator: () => new ApplyTermSetMediator().open(),
  BoardMainMediator: openBoard,
  // The second argument is the clan's level. At level 1, buildings that ask for a higher level
  // show their lock.
  BuildMainMediator: () => new BuildMainMediator(LEADER, 1).open(),
  ChangeNameMediator: () => new ChangeNameMediator().open(),
  ChangeNoticeMediator: () => new ChangeNoticeMediator('notice').open(),
  // This screen takes its list of clans through the constructor, so it needs no answer afterwards.
  ClanApplyMediator: () => new ClanApplyMediator(undefined, { joinTime: 5, clansInfoList: [clan] }).open(),
  ClanDetailMediator: () => new ClanDetailMediator(undefined, clan).open(),
  ClanLobbyMediator: () => new ClanLobbyMediator(LEADER).open(),
  ClanSearchMediator: () => new ClanSearchMediator().open(),
  ClanTaskMediator: () => new ClanTaskMediator().open(),
  CreateClanMediator: () => new CreateClanMediator().open(),
  DonateLogsMediator: () => new DonateLogsMediator().open(),
  MemberApplyMediator: () => new MemberApplyMediator().open(),
  MemberDetailView: () => new MemberDetailView(LEADER, member).open(),
};
