/*
 * Turns calls from the game into protocol messages for the socket. A call collects the fields,
 * encode makes bytes of them by the schema for the protocol id, and WebSocketManager gets the id
 * and the body. Two paths lead there: send passes a request on at every call and returns nothing,
 * while once first registers it with pendingRequests and returns whether it went out. fight is
 * once with the fight log as its answer. Moving a request from one path to the other therefore
 * also changes what its callers get back.
 */
import { SysTemPlatformType } from '../core/enums';
import { GameConfig } from '../core/GameConfig';
import type { MessageFields, MessageType } from './MessageType';
import { type Messages, messageNames } from './messages';
import { Protocol } from './Protocol';
import { pendingRequests } from './pendingRequests';
import { defineProtoClass } from './schemas';
import { session } from './session';
import { WebSocketManager } from './WebSocketManager';

/**
 * The type of the table itself, so the compiler knows which message name belongs to which protocol
 * id.
 */
type MessageNames = typeof messageNames;
/**
 * Looks up the fields by the literal protocol id: id to message name, name to message, message to
 * fields. A wrong or missing field in a request below is thus a compile error. An id without an
 * entry in the table falls back to object, which checks hardly anything, so a new request with
 * fields needs its entry in messageNames first.
 */
type FieldsOf<Id> = Id extends keyof MessageNames ? MessageFields<Messages[MessageNames[Id]]> : object;

/**
 * The cast lets any number index the table. An id without a schema gives undefined here instead of
 * an exception, and the caller decides what to do with it.
 */
function encode<Id extends number>(id: Id, fields: FieldsOf<Id>): Uint8Array | undefined {
  const type: MessageType<object> | undefined = defineProtoClass(messageNames[id as keyof MessageNames]);
  return type?.encode(fields);
}

/** Sends a request with the fields of its message. Without fields the frame is a header only. */
function send<Id extends number>(id: Id, fields?: FieldsOf<Id>): void {
  // Stays undefined in two cases: no fields were given, or they were given but could not be
  // encoded. The next line tells the two apart.
  const body = fields && encode(id, fields);
  // A request whose fields have no schema is dropped, so that it does not go out as a bare header.
  // A body of zero bytes is still an object and therefore truthy, so it is sent.
  if (body || !fields) WebSocketManager.ins.sendMsg(id, body);
}

/**
 * Sends a request that must count only once, because it costs, grants or decides something. Returns whether it was
 * sent: not without a connection, nor while an identical request is pending.
 */
function once<Id extends number>(id: Id, answer: number | readonly number[], fields?: FieldsOf<Id>): boolean {
  const connection = WebSocketManager.ins;
  // Encoded before the check below, because pendingRequests gets the bytes together with the id.
  const body = fields && encode(id, fields);
  // The order matters: the connection is tested first, and the short circuit then skips add. The
  // other way round, a request made offline would be registered as pending though it was never
  // sent. flat turns a single answer id into a list and leaves a list as it is: 7 becomes [7], and
  // [7, 8] stays [7, 8].
  if (!connection.connected || !pendingRequests.add(id, body, [answer].flat())) return false;
  // Reached only after the request has been registered, so it is already pending when it goes out.
  connection.sendMsg(id, body);
  return true;
}

/** Requests a fight, unless another one is pending. The server answers with the fight log. */
const fight = <Id extends number>(id: Id, fields?: FieldsOf<Id>): boolean =>
  once(id, Protocol.RES_TRUE_FIGHT_LOG_INFO, fields);

/**
 * A function and not a constant, so the platform is read at each login and may be set after this
 * module has loaded. iOS gives 2, every other platform 1.
 */
const clientId = (): number => (GameConfig.SYS_PLATFORM_TYPE === SysTemPlatformType.IOS ? 2 : 1);

/** One function per request. Answers arrive at the registered handlers. */
export class ClientSender {
  // Login
  static loginServReq = (serverId: number) =>
    send(Protocol.REQ_SERV_LOGIN, { code: session.code, serverId, agentId: 1, clientId: clientId(), deviceId: '' });
  /**
   * Goes through send, so each beat is passed on even if an earlier one has had no answer.
   */
  static servHeartReq = () => send(Protocol.REQ_SERV_HERT);
  /**
   * A server error is listed beside the player's data because the creation can also end that way.
   * A caller that gets false knows that nothing was sent.
   */
  static createPlayerReq = (gender: number, playerName: string) =>
    once(Protocol.REQ_CREATE_PLAYER, [Protocol.RESP_PLAYER_INFO, Protocol.RESP_SERV_ERROR], { gender, playerName });

  // Player
  static reqGacha = (type: number, numType: number) => once(Protocol.REQ_GACHA, Protocol.RESP_GACHA, { type, numType });
  /**
   * Returns nothing, so the caller cannot tell from the call whether the step reached the socket.
   */
  static reqGuideUpdate = (guideId: number) => send(Protocol.REQ_GUIDE_UPDATE, { guideId });
  /**
   * The flag travels as a number, so a boolean has to be converted by the caller.
   */
  static ReqSetGameSetting = (isRejectPk: number) => send(Protocol.REQ_SET_GAME_SETTING, { isRejectPk });
  static reqVipAward = (type: number, vipId: number) =>
    once(Protocol.REQ_VIP_AWARD, Protocol.RES_VIP_AWARD, { type, vipId });
  /** The server knows the current step, so the id is not sent. */
  static reqOnlineGetDonateReward = (_rewardId?: number) =>
    once(Protocol.REQ_ONLINE_REWARD, Protocol.RES_ONLINE_REWARD_INFO);
  /**
   * Here the sid is needed to name the reward, unlike in reqOnlineGetDonateReward above, which
   * ignores its argument.
   */
  static reqForceGetDonateReward = (sid: number) =>
    once(Protocol.REQ_FORCE_REWARD, Protocol.RES_FORCE_REWARD_INFO, { sid });
  /**
   * The code is sent exactly as given; trimming or changing case is up to the caller.
   */
  static reqCdkReward = (cdk: string) => once(Protocol.REQ_CDK_REWARD, Protocol.RES_CDK_REWARD, { cdk });
  static reqGemToGold = () => once(Protocol.REQ_GEM_TO_GOLD, Protocol.RES_GEM_TO_GOLD);
  static reqForceRank = () => send(Protocol.REQ_FORCE_RANK);

  // Payment
  static reqPay = (payId: number) => once(Protocol.REQ_PAY, Protocol.RES_PAY, { payId });
  /**
   * Uses send, so the same verifyInfo can be submitted again at once, and there is no result to
   * test as there is with reqPay.
   */
  static reqPayIos = (verifyInfo: string) => send(Protocol.REQ_PAY_IOS, { verifyInfo });

  // Bag
  static reqUse = (propId: bigint, num: number, args = '') =>
    once(Protocol.REQ_USE, [Protocol.RES_OPEN_BOX, Protocol.RESP_OPREATE_SUCCESS], { propId, num, args });

  // Dragons and breeding
  static reqPetRandomCreate = () => send(Protocol.REQ_PET_RANDOM_CREATE);
  /**
   * The message calls the dragon petId while the game's cells call it heroId, so each cell is
   * rebuilt: { gridId: 3, heroId: 7n } becomes { gridId: 3, petId: 7n }. Other properties of a
   * cell are left out.
   */
  static reqPetAlterGrid = (type: number, cells: readonly { gridId: number; heroId: bigint }[]) =>
    once(Protocol.REQ_PET_ALTER_GRID, Protocol.RESP_PET_GRID_INFO, {
      type,
      gridList: cells.map(({ gridId, heroId }) => ({ gridId, petId: heroId })),
    });
  /**
   * Not guarded against repetition: two calls with the same dragon and items make two requests.
   */
  static reqPetFeed = (petId: bigint, propList: readonly { propId: bigint; num: number }[]) =>
    send(Protocol.REQ_PET_FEED, { petId, propList });
  /**
   * The expected answer is the one named after random creation; there is no separate answer id for
   * compounding here.
   */
  static reqPetCompound = (propId: bigint) =>
    once(Protocol.REQ_PET_COMPOUND, Protocol.RESP_PET_RANDOM_CREATE, { propId });
  static reqPetStudySkill = (petId: bigint) =>
    once(Protocol.REQ_PET_STUDY_SKILL, Protocol.RES_PET_STUDY_SKILL, { petId });
  /**
   * The ids go out as one list in a single request, so one answer covers them together.
   */
  static reqPetResetSkill = (petId: bigint, skillIdList: readonly number[]) =>
    once(Protocol.REQ_PET_RESET_SKILL, Protocol.RES_PET_RESET_SKILL, { petId, skillIdList });
  static reqPetSkillUp = (petId: bigint, skillId: number) =>
    once(Protocol.REQ_PET_SKILL_UP, Protocol.RES_PET_SKILL_UP, { petId, skillId });
  /**
   * The first three arguments are all bigints, so the compiler does not notice if they are passed
   * in the wrong order.
   */
  static reqPetMating = (petId1: bigint, petId2: bigint, lockSkillPetId: bigint, lockAttList: readonly number[]) =>
    once(Protocol.REQ_PET_MATING, Protocol.RES_PET_MATING, { petId1, petId2, lockSkillPetId, lockAttList });
  /**
   * Both lists have the same type: the dragons come first and the props second, and swapping them
   * still compiles.
   */
  static reqPetEvolve = (petId: bigint, bePetIdList: readonly bigint[], propIdList: readonly bigint[]) =>
    once(Protocol.REQ_PET_EVOLVE, Protocol.RES_PET_EVOLVE, { petId, bePetIdList, propIdList });
  static reqPetHatch = (eggId: bigint) => once(Protocol.REQ_PET_HATCH, Protocol.RES_PET_HATCH, { eggId });
  static reqPetReqMating = (petId: bigint, toPetId: bigint) => send(Protocol.REQ_PET_REQ_MATING, { petId, toPetId });
  /**
   * Despite its name, qualityIdList is a single number here, as it is in
   * reqPetMatingTargetRefresh. ReqPetMatingBazaar takes a real list.
   */
  static reqPetMatingAllInfo = (petType: number, configId: number, gender: number, qualityIdList: number) =>
    send(Protocol.REQ_PET_MATING_ALLINFO, { petType, configId, gender, qualityIdList });
  static reqPetSelectReqList = (petId: bigint) => send(Protocol.REQ_PET_SELECT_REQ_LIST, { petId });
  /**
   * The decision is a number and not a boolean, unlike isAutoMating in the requests further down.
   */
  static reqPetMatingChoose = (petId: bigint, toPetId: bigint, isConsent: number) =>
    send(Protocol.REQ_PET_MATING_CHOOSE, { petId, toPetId, isConsent });
  static reqPetMatingTargetRefresh = (petType: number, configId: number, gender: number, qualityIdList: number) =>
    send(Protocol.REQ_PET_MATING_TARGET_REFRESH, { petType, configId, gender, qualityIdList });
  static reqPetMatingTargetLook = (toPlayerId: bigint, toPetId: bigint) =>
    send(Protocol.REQ_PET_MATING_TARGET_LOOK, { toPlayerId, toPetId });
  /**
   * Releases several dragons with one request. The list goes out as given: the isExpedition mark
   * on a dragon is not consulted here, so callers have to filter.
   */
  static reqPetFree = (petIdList: readonly bigint[]) =>
    once(Protocol.REQ_PET_FREE, Protocol.RES_PET_FREE, { petIdList });
  /**
   * Only the dragon's id is sent, not whether it should end up locked or unlocked.
   */
  static reqPetLock = (petId: bigint) => send(Protocol.REQ_PET_LOCK, { petId });
  static reqPetSpeedMating = (petId: bigint) =>
    once(Protocol.REQ_PET_SPEEDMATING, Protocol.RES_PET_SPEEDMATING, { petId });
  static reqPetRegisterCancel = (petId: bigint) =>
    once(Protocol.REQ_PET_REGISTER_CANCEL, Protocol.RES_PET_REGISTER_CANCEL, { petId });
  static reqPetMatingSearch = (petId: bigint, isAutoMating: boolean) =>
    send(Protocol.REQ_PET_MATING_SEARCH, { petId, isAutoMating });
  static reqPetApplyMating = (petId: bigint, toPetId: bigint, lockSkillPetId: bigint, lockAttList: readonly number[]) =>
    once(Protocol.REQ_PET_APPLY_MATING, Protocol.RES_PET_APPLY_MATING, { petId, toPetId, lockSkillPetId, lockAttList });
  /**
   * Expects the same answer id as reqPetApplyMating, so the handler of that answer serves both
   * applying and cancelling.
   */
  static reqPetApplyMatingCancel = (petId: bigint, toPetId: bigint) =>
    once(Protocol.REQ_PET_APPLY_MATING_CANCEL, Protocol.RES_PET_APPLY_MATING, { petId, toPetId });
  static reqPetRegister = (
    petId: bigint,
    isAutoMating: boolean,
    lockSkillPetId: bigint,
    lockAttList: readonly number[],
  ) => once(Protocol.REQ_PET_REGISTER, Protocol.RES_PET_REGISTER, { petId, isAutoMating, lockSkillPetId, lockAttList });
  /**
   * The only one of these market queries that sends a list of qualities together with
   * isAutoMating.
   */
  static ReqPetMatingBazaar = (
    petType: number,
    configId: number,
    gender: number,
    isAutoMating: boolean,
    qualityIdList: readonly number[],
  ) => send(Protocol.REQ_PET_MATING_BAZAAR, { petType, configId, gender, isAutoMating, qualityIdList });
  static reqPetMatingStateNum = () => send(Protocol.REQ_PET_MATING_STATE_NUM);
  static reqPetMatingApplyTarget = (petId: bigint) => send(Protocol.REQ_PET_MATING_APPLY_TARGET, { petId });
  static reqPetMatingApplyList = (petId: bigint) => send(Protocol.REQ_PET_MATING_APPLY_LIST, { petId });
  static ReqPetMatingConsent = (petId: bigint, toPetId: bigint) =>
    once(Protocol.REQ_PET_MATING_CONSENT, Protocol.RES_PET_MATING_CONSENT, { petId, toPetId });

  // Map and stage fights
  static reqMapNormalFight = () => send(Protocol.REQ_MAP_NORMAL_FIGHT);
  /**
   * Reports the end without going through fight, so no fight log is registered as its answer.
   */
  static reqTureFightEnd = () => send(Protocol.REQ_TRUE_FIGHT_END);
  static reqMapSceneFight = () => fight(Protocol.REQ_MAP_SCENE_FIGHT);
  /**
   * Shares its answer with reqMapSweepFight: both expect the offline award message, which alone
   * does not show which of the two was asked.
   */
  static reqMapSpeedFight = () => once(Protocol.REQ_MAP_SPEED_FIGHT, Protocol.RES_OFF_LINE_AWARD_INFO);
  static reqMapSweepFight = (sceneId: number) =>
    once(Protocol.REQ_MAP_SWEEP_FIGHT, Protocol.RES_OFF_LINE_AWARD_INFO, { sceneId });
  /**
   * Expects the general success message, which several other requests in this class also name as
   * their answer. A handler for it cannot assume that it belongs to this purchase.
   */
  static reqMapBuySweep = () => once(Protocol.REQ_MAP_BUY_SWEEP, Protocol.RESP_OPREATE_SUCCESS);
  static reqMapChangeScene = (sceneId: number) => send(Protocol.REQ_MAP_CHANGE_SCENE, { sceneId });
  static reqMapNormalFightEnd = () => send(Protocol.REQ_MAP_NORMAL_FIGHT_END);
  static reqMapSceneRank = () => send(Protocol.REQ_MAP_SCENE_RANK);

  // Role skills
  static reqAllSkillInfo = () => send(Protocol.REQ_ALL_SKILL_INFO);
  static reqFightSkillList = () => send(Protocol.REQ_FIGHT_SKILL_LIST);
  /**
   * Copies just the two ids of each change, so callers may pass richer objects without the rest
   * reaching the encoder.
   */
  static reqUpSkill = (changes: readonly { skillId: number; toSkillId: number }[]) =>
    once(Protocol.REQ_UP_SKILL, Protocol.RESP_UP_SKILL, {
      skillList: changes.map(({ skillId, toSkillId }) => ({ skillId, toSkillId })),
    });
  static reqResetSkill = () => once(Protocol.REQ_RESET_SKILL, Protocol.RESP_RESET_SKILL);
  /**
   * The cell is nested in its own grid object. Its gridId is a bigint, while the gridId in
   * reqPetAlterGrid is a number.
   */
  static reqAlterGridSkill = (type: number, { gridId, skillId }: { gridId: bigint; skillId: number }) =>
    once(Protocol.REQ_ALTER_GRID_SKILL, Protocol.RESP_ALTER_GRID_SKILL, { type, grid: { gridId, skillId } });

  // Fight logs
  static reqFightLogInfo = (logId: bigint) => send(Protocol.REQ_FIGHT_LOG_INFO, { logId });

  // Equipment
  static reqEquipMake = (propId: bigint) => once(Protocol.REQ_EQUIP_MAKE, Protocol.RES_EQUIP_MAKE, { propId });
  static reqEquipLoading = (petId: bigint, equipId: bigint) => send(Protocol.REQ_EQUIP_LOADING, { petId, equipId });
  static reqEquipUnLoading = (petId: bigint, equipId: bigint) =>
    once(Protocol.REQ_EQUIP_UNLOADING, Protocol.RES_EQUIP_UNLOADING, { petId, equipId });
  /**
   * Like reqPetLock, it names the target but not the wanted state.
   */
  static reqEquipLock = (petId: bigint, equipId: bigint) => send(Protocol.REQ_EQUIP_LOCK, { petId, equipId });
  static reqEquipAttAdd = (petId: bigint, equipId: bigint, luckNum: number) =>
    once(Protocol.REQ_EQUIP_ATT_ADD, Protocol.RES_EQUIP_ATT_ADD, { petId, equipId, luckNum });
  /**
   * Takes a list in spite of the singular name, so several pieces can be split in one request.
   */
  static reqEquipSplit = (equipId: readonly bigint[]) =>
    once(Protocol.REQ_EQUIP_SPLIT, Protocol.RES_EQUIP_SPLIT, { equipId });

  // Mail
  static reqOpenMail = (mailId: bigint) => send(Protocol.REQ_OPEN_MAIL, { mailId });
  /**
   * Claiming grants something and is therefore guarded, while opening and deleting a mail use
   * send.
   */
  static reqMailAward = (mailId: bigint) => once(Protocol.REQ_MAIL_AWARD, Protocol.RES_MAIL_AWARD, { mailId });
  static reqMailDelete = (mailId: bigint) => send(Protocol.REQ_MAIL_DELETE, { mailId });

  // Friends
  static reqFriendPush = () => send(Protocol.REQ_FRIEND_PUSH);
  static reqFriendSearch = (toPlayerId: bigint) => send(Protocol.REQ_FRIEND_SEARCH, { toPlayerId });
  static reqFriendApply = (toPlayerId: bigint) =>
    once(Protocol.REQ_FRIEND_APPLY, Protocol.RES_FRIEND_APPLY, { toPlayerId });
  /**
   * One request serves several actions, chosen by type; the answer id is the same for each of
   * them.
   */
  static reqFriendOperation = (type: number, toPlayerId: bigint) =>
    once(Protocol.REQ_FRIEND_OPERATION, Protocol.RES_FRIEND_OPERATION, { type, toPlayerId });
  static reqFriendMoreInfo = (type: number, toPlayerId: bigint) =>
    send(Protocol.REQ_FRIEND_MORE_INFO, { type, toPlayerId });
  static reqFriendGift = (giftId: number, toPlayerId: bigint) =>
    once(Protocol.REQ_FRIEND_GIFT, Protocol.RES_FRIEND_GIFT, { giftId, toPlayerId });
  /**
   * The mixed case of the constant is how Protocol spells it.
   */
  static reqFriendAllInfo = () => send(Protocol.REQ_FRIEND_All_Info);
  static reqFriendFight = (toPlayerId: bigint) => fight(Protocol.REQ_FRIEND_FIGHT, { toPlayerId });
  /**
   * Through send, the same text can be sent twice in a row; once would hold back the second while
   * the first is pending.
   */
  static reqFriendChat = (toPlayerId: bigint, msg: string) => send(Protocol.REQ_FRIEND_CHAT, { toPlayerId, msg });

  // Chat
  static reqChat = (type: number, contents: string) => send(Protocol.REQ_CHAT, { type, contents });
  static reqChatLookEquip = (toPlayerId: bigint, equipId: bigint) =>
    send(Protocol.REQ_CHAT_LOOK_EQUIP, { toPlayerId, equipId });
  static reqChatLookPet = (toPlayerId: bigint, petId: bigint) =>
    send(Protocol.REQ_CHAT_LOOK_PET, { toPlayerId, petId });

  // Arena
  static reqArenaInfo = () => send(Protocol.REQ_ARENA_INFO);
  static reqArenaMatch = () => send(Protocol.REQ_ARENA_MATCH);
  static reqArenaBuyNum = () => once(Protocol.REQ_ARENA_BUY_NUM, Protocol.RES_ARENA_BUY_NUM);
  /**
   * toRank comes before rank. Both are numbers, so a swap would compile.
   */
  static reqArenaFight = (toPlayerId: bigint, toRank: number, rank: number) =>
    fight(Protocol.REQ_ARENA_FIGHT, { toPlayerId, toRank, rank });
  static reqArenaDefLog = () => send(Protocol.REQ_ARENA_DEFLOG);
  static reqArenaRank = () => send(Protocol.REQ_ARENA_RANK);

  // Shops
  static reqShopInfo = (id: number) => send(Protocol.REQ_SHOP_INFO, { id });
  /**
   * Expects the shop's contents as the answer, the same kind of message a plain reqShopInfo is
   * named for, so one handler can redraw the shop in both cases.
   */
  static reqShopRefresh = (id: number) => once(Protocol.REQ_SHOP_REFRESH, Protocol.RES_SHOP_INFO, { id });
  static reqShopBuy = (id: number, goodsId: bigint) =>
    once(Protocol.REQ_SHOP_BUY, Protocol.RES_SHOP_BUY, { id, goodsId });

  // Clans
  static reqClansCreate = (clansName: string) =>
    once(Protocol.REQ_CLANS_CREATE, Protocol.RES_CLANS_ENTER_INFO, { clansName });
  static reqClansEnterInfo = (isNoCheck: boolean) => send(Protocol.REQ_CLANS_ENTER_INFO, { isNoCheck });
  static reqClansSearch = (clansId: bigint) => send(Protocol.REQ_CLANS_SEARCH, { clansId });
  /**
   * Two answers are accepted: a plain success, or the clan's own data.
   */
  static reqClansApplyJoin = (clansId: bigint) =>
    once(Protocol.REQ_CLANS_APPLY_JOIN, [Protocol.RESP_OPREATE_SUCCESS, Protocol.RES_CLANS_ENTER_INFO], { clansId });
  static reqClansMemberInfo = (toPlayerId: bigint) => send(Protocol.REQ_CLANS_MEMBER_INFO, { toPlayerId });
  static reqClansMemberListInfo = () => send(Protocol.REQ_CLANS_MEMBER_LIST_INFO);
  static reqClansApplyList = () => send(Protocol.REQ_CLANS_APPLY_LIST);
  static reqClansCheckApply = (type: number, playerId: bigint) =>
    once(Protocol.REQ_CLANS_CHECK_APPLY, Protocol.RES_CLANS_CHECK_APPLY, { type, playerId });
  static reqClansCheckInfo = () => send(Protocol.REQ_CLANS_CHECK_INFO);
  /**
   * The three settings travel together, so a caller that changes one of them must also pass the
   * current values of the other two.
   */
  static reqClansCheckSetting = (isCheckJoin: boolean, checkLv: number, checkForce: number) =>
    send(Protocol.REQ_CLANS_CHECK_SETTING, { isCheckJoin, checkLv, checkForce });
  static reqClansChangeJob = (playerId: bigint, job: number) =>
    once(Protocol.REQ_CLANS_CHANGE_JOB, Protocol.RES_CLANS_CHANGE_JOB, { playerId, job });
  static reqClansChangeMaster = (toPlayerId: bigint) =>
    once(Protocol.REQ_CLANS_CHANGE_MASTER, Protocol.RES_CLANS_CHANGE_MASTER, { toPlayerId });
  /**
   * Quitting, deleting and recruiting have no fields and expect the same general success message,
   * so the answer by itself does not show which of them succeeded.
   */
  static reqClansQuit = () => once(Protocol.REQ_CLANS_QUIT, Protocol.RESP_OPREATE_SUCCESS);
  static reqClansDelete = () => once(Protocol.REQ_CLANS_DELETE, Protocol.RESP_OPREATE_SUCCESS);
  static reqClansRecruit = () => once(Protocol.REQ_CLANS_RECRUIT, Protocol.RESP_OPREATE_SUCCESS);
  static reqClansNoticeInfo = () => send(Protocol.REQ_CLANS_NOTICE_INFO);
  static reqClansNoticeMore = () => send(Protocol.REQ_CLANS_NOTICE_MORE);
  static reqClansNoticeChange = (type: number, content: string) =>
    once(Protocol.REQ_CLANS_NOTICE_CHANGE, Protocol.RES_CLANS_NOTICE_CHANGE, { type, content });
  static reqClansDonate = (donateId: number) =>
    once(Protocol.REQ_CLANS_DONATE, Protocol.RES_CLANS_DONATE, { donateId });
  /**
   * The id names a reward, whereas the id in reqClansDonate names a kind of donation; both are
   * numbers and easily confused.
   */
  static reqClansGetDonateReward = (rewardId: number) =>
    once(Protocol.REQ_CLANS_GET_DONATE_REWARD, Protocol.RES_CLANS_GET_DONATE_REWARD, { rewardId });
  static reqClansBuildInfo = () => send(Protocol.REQ_CLANS_BUILD_INFO);
  static reqClansBuildUp = (buildId: number) =>
    once(Protocol.REQ_CLANS_BUILD_UP, Protocol.RES_CLANS_BUILD_UP, { buildId });
  static reqClansQuestInfo = () => send(Protocol.REQ_CLANS_QUEST_INFO);
  static reqClansQuestAward = (questId: number) =>
    once(Protocol.REQ_CLANS_QUEST_AWARD, Protocol.RES_CLANS_QUEST_AWARD, { questId });
  /**
   * Takes the id of an activity reward, not of a quest; single quests go through
   * reqClansQuestAward.
   */
  static reqClansQuestActiveAward = (activeId: number) =>
    once(Protocol.REQ_CLANS_QUEST_ACTIVE_AWARD, Protocol.RES_CLANS_QUEST_ACTIVE_AWARD, { activeId });
  static reqClansListRefresh = (isNoCheck: boolean) => send(Protocol.REQ_CLANS_LIST_REFRESH, { isNoCheck });
  static reqClansBossListInfo = () => send(Protocol.REQ_CLANS_BOSS_LISTINFO);
  static reqClansBossInfo = (bossId: number) => send(Protocol.REQ_CLANS_BOSS_INFO, { bossId });
  /**
   * The answer is the fight log, so the caller learns here only whether the request went out and
   * not how the fight ended.
   */
  static reqClansBossChallenge = (bossId: number) => fight(Protocol.REQ_CLANS_BOSS_CHALLENGE, { bossId });
  static reqClansBossRank = (bossId: number) => send(Protocol.REQ_CLANS_BOSS_RANK, { bossId });
  static reqClansRank = () => send(Protocol.REQ_CLANS_RANK);

  // Quests
  static reqMainQuestInfo = () => send(Protocol.REQ_QUEST_MAIN_AWARD);
  static reqQuestMainAward = () => once(Protocol.REQ_QUEST_MAIN_AWARD, Protocol.RES_QUEST_MAIN_AWARD);
  static reqQuestEveryDayAward = (questId: number) =>
    once(Protocol.REQ_QUEST_EVERYDAY_AWARD, Protocol.RES_QUEST_EVERYDAY_AWARD, { questId });
  static reqQuestEveryDayActiveAward = (activeId: number) =>
    once(Protocol.REQ_QUEST_EVERYDAY_ACTIVE_AWARD, Protocol.RES_QUEST_EVERYDAY_ACTIVE_AWARD, { activeId });
  static reqQuestEveryDayInfo = () => send(Protocol.REQ_QUEST_EVERYDAY_INFO);

  // Training ground
  static reqDrillNewMsg = () => send(Protocol.REQ_DRILL_NEW_MSG);
  static reqDrillGridInfo = () => send(Protocol.REQ_DRILL_GRID_INFO);
  /**
   * Expects the grid's state as the answer, while reqDrillPetEnd has an answer of its own. id and
   * drillId are both numbers, one before and one after the dragon.
   */
  static reqDrillPet = (id: number, petId: bigint, drillId: number) =>
    once(Protocol.REQ_DRILL_PET, Protocol.RES_DRILL_GRID_INFO, { id, petId, drillId });
  static reqDrillPetEnd = (id: number) => once(Protocol.REQ_DRILL_PET_END, Protocol.RES_DRILL_PET_END, { id });

  // World boss
  static reqBossListInfo = () => send(Protocol.REQ_BOSS_LISTINFO);
  static reqBossInfo = (bossId: number) => send(Protocol.REQ_BOSS_INFO, { bossId });
  static reqBossChallenge = (bossId: number) => fight(Protocol.REQ_BOSS_CHALLENGE, { bossId });
  static reqBossRank = (bossId: number) => send(Protocol.REQ_BOSS_RANK, { bossId });

  // Crusade
  static reqTfInfo = () => send(Protocol.REQ_TF_INFO);
  /**
   * The target's id is a bigint, unlike the bossId of the boss fights above.
   */
  static reqTfFight = (id: bigint) => fight(Protocol.REQ_TF_FIGHT, { id });
  static reqTfRefresh = () => once(Protocol.REQ_TF_REFRESH, Protocol.RES_TF_REFRESH);

  // Duels
  static reqPkApply = (toPlayerId: bigint, pkType: number) =>
    once(Protocol.REQ_PK_APPLY, Protocol.RES_PK_APPLY, { toPlayerId, pkType });
  /**
   * Uses send and returns nothing, whereas applying and fighting report whether they were sent.
   */
  static reqPkCancel = (playerId: bigint) => send(Protocol.REQ_PK_CANCEL, { playerId });
  static reqPkFight = (playerId: bigint) => fight(Protocol.REQ_PK_FIGHT, { playerId });

  // Expedition
  static reqExpeditionInfo = () => send(Protocol.REQ_EXPEDITION_INFO);
  /**
   * Sends the whole lineup and not a difference. It is not guarded, so a further change can follow
   * before the first is answered; the handler of RES_EXPEDITION_CHANGE then marks the dragons anew
   * from the list in the answer.
   */
  static reqExpeditionChange = (petIdList: readonly bigint[]) => send(Protocol.REQ_EXPEDITION_CHANGE, { petIdList });
  static reqExpeditionAtkInfo = () => send(Protocol.REQ_EXPEDITION_ATK_INFO);
  static reqExpeditionFight = (toPlayerId: bigint) => fight(Protocol.REQ_EXPEDITION_FIGHT, { toPlayerId });
  /**
   * Guarded because it claims a chest; false means that nothing was sent, so there is no answer to
   * wait for.
   */
  static reqExpeditionAward = (boxId: number) =>
    once(Protocol.REQ_EXPEDITION_AWARD, Protocol.RES_EXPEDITION_AWARD, { boxId });

  // Altar
  static reqAltarInfo = () => send(Protocol.REQ_ALTAR_INFO);
  static reqAltarUp = () => once(Protocol.REQ_ALTAR_UP, Protocol.RES_ALTAR_UP);

  // Activities
  static ReqActivityList = () => send(Protocol.REQ_ACTIVITY_LIST);
  static ReqActivityInfo = (activityId: number) => send(Protocol.REQ_SINGLE_ACTIVITY_INFO, { activityId });
  static ReqActivityLimitShopBuy = (sid: number) =>
    once(Protocol.REQ_ACTIVITY_LIMIT_SHOP_BUY, Protocol.RES_ACTIVITY_LIMIT_SHOP_BUY, { sid });
  static ReqActivityConsumeAward = (rewardId: number) =>
    once(Protocol.REQ_ACTIVITY_CONSUME_AWARD, Protocol.RES_ACTIVITY_CONSUME_AWARD, { rewardId });
  /**
   * Takes the same parameter as ReqActivityConsumeAward; only the protocol id tells the two kinds
   * of reward apart.
   */
  static ReqActivityConsumeServerAward = (rewardId: number) =>
    once(Protocol.REQ_ACTIVITY_CONSUME_SERVER_AWARD, Protocol.RES_ACTIVITY_CONSUME_SERVER_AWARD, { rewardId });
  /**
   * Lists two answers, the sign-up itself and the sign-up information.
   */
  static ReqActivitySignUp = () =>
    once(Protocol.REQ_ACTIVITY_SIGN_UP, [Protocol.RES_ACTIVITY_SIGN_UP, Protocol.RES_ACTIVITY_SIGN_UP_INFO]);
  static ReqActivitySignUpAddUp = (sid: number) =>
    once(Protocol.REQ_ACTIVITY_SIGN_UP_ADD_UP, Protocol.RES_ACTIVITY_SIGN_UP_ADD_UP, { sid });
  static ReqActivityEveryDayPayAward = (day: number) =>
    once(Protocol.REQ_ACTIVITY_EVERY_DAY_PAY_AWARD, Protocol.RES_ACTIVITY_EVERY_DAY_PAY_AWARD, { day });
  static ReqActivityFirstPayAward = () =>
    once(Protocol.REQ_ACTIVITY_FIRST_PAY_AWARD, Protocol.RES_ACTIVITY_FIRST_PAY_AWARD);
  static ReqActivityTotalDayLoginAward = (day: number) =>
    once(Protocol.REQ_ACTIVITY_TOTAL_DAY_LOGIN_AWARD, Protocol.RES_ACTIVITY_TOTAL_DAY_LOGIN_AWARD, { day });
  /**
   * The reward is named by an amount of money and not by a row id, while the fixed payment below
   * uses an index.
   */
  static ReqActivityTotalPayAward = (money: number) =>
    once(Protocol.REQ_ACTIVITY_TOTAL_PAY_AWARD, Protocol.RES_ACTIVITY_TOTAL_PAY_AWARD, { money });
  static reqActivityFixedPayAward = (index: number) =>
    once(Protocol.REQ_ACTIVITY_FIXED_PAY_AWARD, Protocol.RES_ACTIVITY_FIXED_PAY_AWARD, { index });
  static reqActivityLevelReward = (level: number) =>
    once(Protocol.REQ_ACTIVITY_LEVEL_REWARD, Protocol.RES_ACTIVITY_LEVEL_REWARD, { level });

  // Handbook
  static reqSkinInfo = (petConfigId: number) => send(Protocol.REQ_SKIN_INFO, { petConfigId });
  static reqSkinPetInfo = (petConfigId: number) => send(Protocol.REQ_SKIN_PET_INFO, { petConfigId });
  static reqSkinAward = (skinId: number) => once(Protocol.REQ_SKIN_AWARD, Protocol.RES_SKIN_AWARD, { skinId });
  /**
   * Takes a count rather than a skinId, so it must not be given the argument meant for
   * reqSkinAward.
   */
  static reqSkinActivateAward = (awardCount: number) =>
    once(Protocol.REQ_SKIN_ACTIVATE_AWARD, Protocol.RES_SKIN_ACTIVATE_AWARD, { awardCount });

  // Game master
  static reqGmMsg = (comm: string) => send(Protocol.REQ_GM_COM, { comm });

  // Gate server
  static registerReq = (userName: string, userPass: string) => send(Protocol.REQ_USER_REGISTER, { userName, userPass });
  /**
   * Does not wait for a connection as ReqUserQuickLogin does, so the caller has to see to that
   * first.
   */
  static loginReq = (userName: string, userPass: string) => send(Protocol.REQ_USER_LOGIN, { userName, userPass });
  /** The native shell may log in before the gate is connected, and the player cannot repeat this login by hand. */
  static ReqUserQuickLogin = (agentId: number | string, channelId: string, channelUid: string, token: string) =>
    WebSocketManager.ins.whenConnected(() =>
      send(Protocol.REQ_USER_QUICK_LOGIN, { agentId: Number(agentId), channelId, channelUid, token }),
    );
  /**
   * Unlike the quick login above, it passes agentId on unconverted, has no channelId, and is sent
   * at once instead of through whenConnected.
   */
  static ReqUserQuickIosLogin = (agentId: number, channelUid: string, token: string) =>
    send(Protocol.REQ_USER_QUICK_IOS_LOGIN, { agentId, channelUid, token });
}
