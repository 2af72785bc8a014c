// Written by scripts/proto/types.ts from the schemas in res/outside/proto. Run it again after a change there.

export interface ActivityInfo {
  /**
   * ReqActivityInfo takes this value to ask for the details of one entry.
   */
  activityId: number;
  isNewMsg: boolean;
}

/**
 * One offer. It comes in bulk in ResActivityLimitShopInfo and singly in ResActivityLimitShopBuy
 * with the same shape, so one routine can show both.
 */
export interface ActivityLimitGoodsInfo {
  /**
   * Identifies the offer and not the item. ReqActivityLimitShopBuy sends nothing else, so itemId
   * must not be used in its place.
   */
  sid: number;
  itemId: number;
  itemNum: number;
  /** items left on the server; negative for a personal offer */
  num: number;
  /** purchases left for the player */
  buyNum: number;
  /**
   * Read together with moneyNum: an amount means nothing without the currency it is in.
   */
  moneyType: number;
  moneyNum: number;
}

/**
 * A reward with its claim state. The personal answers 124204 and 124205 and the server-wide ones
 * 124206 and 124207 share it, and the record does not say which it belongs to, so the message id
 * has to decide.
 */
export interface ActivityConsumeRewardInfo {
  rewardId: number;
  /** 0 not achieved, 1 claimable, 2 claimed */
  state: number;
}

/**
 * A row of an activity ranking. It has the same fields as RankPlayerInfo, so TypeScript accepts
 * one for the other. The place itself is not a field, so keep the order of the list.
 */
export interface ActivityRankInfo {
  playerId: bigint;
  playerName: string;
  gender: number;
  fashionBody: number;
  fashionBorder: number;
  clanName: string;
  vipId: number;
  num: number;
}

/**
 * A tier without a number of its own. ReqActivityFixedPayAward names a tier by an index that
 * starts at 0, so sorting or filtering the list loses the number to send.
 */
export interface FixedPayInfo {
  money: number;
  /** claims available now */
  count: number;
  /** claims in total */
  totalNum: number;
}

/** 124101 */
export type ReqActivityList = Record<never, never>;

/** 124102 */
export interface ReqActivityInfo {
  /**
   * There is no ResActivityInfo in messageNames, so a handler for the details has to be registered
   * under the id of the activity's own answer.
   */
  activityId: number;
}

/** 124103 */
export interface ReqActivityLimitShopBuy {
  sid: number;
}

/** 124104 */
export interface ReqActivityConsumeAward {
  /**
   * ReqActivityConsumeServerAward has the same shape. The compiler cannot catch a mix-up of the
   * two; the ids 124104 and 124105 alone separate the personal reward from the server-wide one.
   */
  rewardId: number;
}

/** 124105 */
export interface ReqActivityConsumeServerAward {
  rewardId: number;
}

/** 124106 */
export type ReqActivitySignUp = Record<never, never>;

/** 124107 */
export interface ReqActivitySignUpAddUp {
  sid: number;
}

/** 124108 */
export interface ReqActivityEveryDayPayAward {
  /**
   * ReqActivityTotalDayLoginAward also consists of one day, so the compiler accepts either record
   * for the other. The message id decides which reward is meant.
   */
  day: number;
}

/** 124109 */
export type ReqActivityFirstPayAward = Record<never, never>;

/** 124110 */
export interface ReqActivityTotalDayLoginAward {
  day: number;
}

/** 124111 */
export interface ReqActivityTotalPayAward {
  /**
   * The tier is named by its amount, not by its position as in ReqActivityFixedPayAward.
   */
  money: number;
}

/** 124112 */
export interface ReqActivityFixedPayAward {
  /** the first tier is 0 */
  index: number;
}

/** 124134 */
export interface ReqActivityLevelReward {
  level: number;
}

/** 124201 */
export interface ResActivityList {
  activityList: ActivityInfo[];
}

/** 124202 */
export interface ResActivityLimitShopInfo {
  /** server time in seconds */
  nextUpdateTime: number;
  endTime: number;
  goodsList: ActivityLimitGoodsInfo[];
}

/** 124203 */
export interface ResActivityLimitShopBuy {
  /**
   * Optional, as are the other nested records in these messages, so check for undefined before
   * reading it. Lists are typed as present and can be looped over directly.
   */
  goodsInfo?: ActivityLimitGoodsInfo;
}

/** 124204 */
export interface ResActivityConsumeSoloInfo {
  consume: number;
  endTime: number;
  infoList: ActivityConsumeRewardInfo[];
}

/** 124205 */
export interface ResActivityConsumeAward {
  /**
   * The whole entry and not just its id, so the matching one in the infoList of 124204 can be
   * replaced by rewardId.
   */
  rewardInfo?: ActivityConsumeRewardInfo;
}

/** 124206 */
export interface ResActivityConsumeServerInfo {
  consume: number;
  endTime: number;
  infoList: ActivityConsumeRewardInfo[];
}

/** 124207 */
export interface ResActivityConsumeServerAward {
  /**
   * Belongs to the infoList of 124206. Looking it up in the personal list of 124204 could hit an
   * unrelated entry, since both are keyed by rewardId.
   */
  rewardInfo?: ActivityConsumeRewardInfo;
}

/** 124208 */
export interface ResActivityConsumeSoloRankInfo {
  consume: number;
  /** -1 when not ranked */
  rank: number;
  endTime: number;
  /**
   * The player's own rank stands apart from this list, so a player outside the list can still be
   * shown a place, or -1.
   */
  rankList: ActivityRankInfo[];
}

/** 124209 */
export interface ResActivitySignUpInfo {
  signupDays: number;
  month: number;
  /** 1 when signed today */
  isSign: number;
  /**
   * The capital letter comes from the schema. Read it with this spelling: addUpGotList would be
   * undefined.
   */
  AddUpGotList: number[];
}

/** 124210 */
export interface ResActivitySignUp {
  sid: number;
  /**
   * The same counter as in ResActivitySignUpInfo, so a shown calendar can be updated from this
   * answer without asking for the whole state again.
   */
  signupDays: number;
}

/** 124211 */
export interface ResActivitySignUpAddUp {
  sid: number;
}

/** 124212 */
export interface ResActivityEveryDayPayInfo {
  endTime: number;
  payMoney: number;
  /** days with a recharge */
  payNum: number;
  /** days claimed */
  getList: number[];
}

/** 124213 */
export interface ResActivityEveryDayPayAward {
  day: number;
}

/** 124214 */
export type ResActivityFirstPayAward = Record<never, never>;

/** 124215 */
export interface ResActivityTotalDayLoginInfo {
  loginNum: number;
  /** days claimed */
  getList: number[];
}

/** 124216 */
export interface ResActivityTotalDayLoginAward {
  day: number;
}

/** 124217 */
export interface ResActivityTotalPayInfo {
  endTime: number;
  payMoney: number;
  /** tiers claimed */
  getList: number[];
}

/** 124218 */
export interface ResActivityTotalPayAward {
  /**
   * Names the claimed tier by its amount, as the request does, so it can be added to the getList
   * of 124217.
   */
  money: number;
}

/** 124219 */
export interface ResActivityPaySoloRankInfo {
  payNum: number;
  /** -1 when not ranked */
  rank: number;
  endTime: number;
  /**
   * Has the same row type as ResActivityConsumeSoloRankInfo, so one ranking view can serve both
   * answers.
   */
  rankList: ActivityRankInfo[];
}

/** 124220 */
export interface ResActivityFixedPayInfo {
  endTime: number;
  fixedPayList: FixedPayInfo[];
}

/** 124221 */
export interface ResActivityFixedPayAward {
  /**
   * Returns the index from the request. The tier with index 0 is a valid one, so do not test this
   * value for truth.
   */
  index: number;
}

/** 124238 */
export interface ResActivityLevelRewardInfo {
  lvGotList: number[];
  endTime: number;
}

/** 124239 */
export interface ResActivityLevelReward {
  level: number;
}

/**
 * New attributes of one dragon. The names def and spd differ from defense and speed in AttAllInfo
 * and PetLvExpInfo, so the values have to be copied field by field.
 */
export interface AltarPetAtt {
  petId: bigint;
  atk: number;
  def: number;
  spd: number;
  hp: number;
  force: number;
}

/** 123101 */
export type ReqAltarInfo = Record<never, never>;

/** 123102 */
export type ReqAltarUp = Record<never, never>;

/** 123201 */
export interface ResAltarInfo {
  altarId: number;
}

/** 123202 */
export interface ResAltarUp {
  altarId: number;
  /**
   * Each entry names its dragon by petId, so the entries can be applied in any order.
   */
  petAttList: AltarPetAtt[];
}

/** An entry of a reward, a cost or a preview. */
export interface Goods {
  /** row id of an item, or attribute type of a currency */
  id: number;
  /**
   * A bigint, while PropInfo.num is a number. Adding the two throws a TypeError: 5n + 3 fails, and
   * 5n + BigInt(3) gives 8n.
   */
  num: bigint;
}

/** One stack of items in the bag. */
export interface PropInfo {
  /**
   * Identifies this stack; configId identifies the kind of item. ReqUse, ReqEquipMake and
   * ReqPetCompound want the stack, so passing configId there would name the wrong thing.
   */
  propId: bigint;
  configId: number;
  num: number;
}

/** A dragon's attributes. Percentages are in ten-thousandths. */
export interface AttAllInfo {
  atk: number;
  defense: number;
  speed: number;
  hp: number;
  /**
   * A value of 2500 stands for 25 percent: divide by 100 to show it, or by 10,000 to use it as a
   * factor. The same goes for the other fields that end in _Bfb.
   */
  atk_Bfb: number;
  defense_Bfb: number;
  speed_Bfb: number;
  hp_Bfb: number;
  dodge_Bfb: number;
  hitBuff_Bfb: number;
  dodgeBuff_Bfb: number;
  tenacity_Bfb: number;
  crit_Bfb: number;
  critDamage_Bfb: number;
  reduceDamage_Bfb: number;
  hpAdd_Bfb: number;
  sourceDamage_Bfb: number;
  sourceType: number;
  sourceLv: number;
  force: number;
}

/** A player in a ranking. */
export interface RankPlayerInfo {
  /**
   * Player ids are bigints throughout these messages. Compare them with other bigints: 7n === 7 is
   * false, although 7n == 7 is true.
   */
  playerId: bigint;
  playerName: string;
  gender: number;
  fashionBody: number;
  fashionBorder: number;
  clanName: string;
  vipId: number;
  /** the value ranked by; the gate id in the gate ranking */
  num: number;
}

/**
 * An opponent as listed in ResArenaInfo and ResArenaMatch. Its playerId and rank are what
 * ReqArenaFight needs as toPlayerId and toRank.
 */
export interface ArenaFighterInfo {
  playerId: bigint;
  playerName: string;
  force: number;
  lv: number;
  rank: number;
  fashionBody: number;
  fashionHand: number;
  fashionBorder: number;
}

/**
 * One attack on the player's place. Here isWin means that the defender won, while in FightLogInfo
 * it means that the challenger won, so one fight can have opposite values in the two records.
 */
export interface ArenaDefLogInfo {
  /**
   * ReqFightLogInfo takes a log id to fetch a whole fight. Since 0 asks for the tutorial fight
   * there, an unset id does not fail but shows the wrong fight.
   */
  logId: bigint;
  atkName: string;
  atkLv: number;
  lastRank: number;
  rank: number;
  /** the defender won */
  isWin: boolean;
  /** seconds */
  time: number;
}

/** 114101 */
export type ReqArenaInfo = Record<never, never>;

/** 114102 */
export type ReqArenaMatch = Record<never, never>;

/** 114103 */
export type ReqArenaBuyNum = Record<never, never>;

/** 114104 */
export interface ReqArenaFight {
  toPlayerId: bigint;
  /**
   * The opponent's rank as the client knows it. Refusal code 57 tells the player that the rank has
   * changed and that the list must be refreshed, so take this value from the latest fighterList.
   */
  toRank: number;
  rank: number;
}

/** 114105 */
export type ReqArenaDefLog = Record<never, never>;

/** 114106 */
export type ReqArenaRank = Record<never, never>;

/** 114201 */
export interface ResArenaInfo {
  rank: number;
  /** challenges left today */
  num: number;
  /** challenges bought today */
  buyNum: number;
  /**
   * ResArenaMatch brings a list of the same type without the counters, so replace just the
   * opponents when that answer arrives.
   */
  fighterList: ArenaFighterInfo[];
}

/** 114202 */
export interface ResArenaMatch {
  fighterList: ArenaFighterInfo[];
}

/** 114203 */
export interface ResArenaBuyNum {
  /**
   * Both counters have the names they have in ResArenaInfo: num is what is left and buyNum what
   * has been bought.
   */
  num: number;
  buyNum: number;
}

/** 114204 */
export interface ResArenaResult {
  /**
   * Seen from the player who made the challenge, as ReqArenaFight has no answer of its own name
   * and this message takes that place among the arena answers.
   */
  isWin: boolean;
  rank: number;
  upRank: number;
  gems: number;
  gold: number;
}

/** 114205 */
export interface ResArenaDefLog {
  logList: ArenaDefLogInfo[];
}

/** 114206 */
export interface ResArenaRank {
  /**
   * Given apart from rankList, so a player who is not in the list can still see a place.
   */
  selfRank: number;
  rankList: RankPlayerInfo[];
}

/**
 * A boss as it stands in a list. The answers 119201 and 116223 share this record, and nothing in
 * it tells a clan's boss from the others, so keep the two lists apart.
 */
export interface BossInfo {
  bossId: number;
  /** 0 when killed */
  hp: number;
}

/**
 * A row of a damage ranking. It has a name but no player id, so it cannot be used to look up or
 * visit the player, nor to find the player's own row with certainty.
 */
export interface BossRankInfo {
  playerName: string;
  force: number;
  damage: number;
}

/** 119101 */
export type ReqBossListInfo = Record<never, never>;

/** 119102 */
export interface ReqBossInfo {
  bossId: number;
}

/** 119103 */
export interface ReqBossChallenge {
  /**
   * messageNames has no ResBossChallenge, so do not wait for an answer of that name.
   */
  bossId: number;
}

/** 119104 */
export interface ReqBossRank {
  bossId: number;
}

/** 119201 */
export interface ResBossListInfo {
  /** seconds until the bosses appear; 0 or less while they are present */
  startTime: number;
  /** boss attacked by this player, 0 for none */
  bossId: number;
  /**
   * An entry has no field for the player's own attack; that is the bossId of the message, where 0
   * means none.
   */
  bossList: BossInfo[];
}

/** 119202 */
export interface ResBossInfo {
  bossId: number;
  /** -1 when not ranked */
  rank: number;
  damage: number;
  /** challenges left */
  num: number;
  /** seconds left */
  endTime: number;
  hp: number;
  /**
   * Separate from the time left, so check both before offering a challenge.
   */
  isFightEnd: boolean;
  image: number;
}

/** 119203 */
export interface ResBossRank {
  /** -1 when not ranked */
  rank: number;
  damage: number;
  rankList: BossRankInfo[];
}

/**
 * A chat line without a time of its own. The order of the lists and of arrival is all that tells
 * which line is newer.
 */
export interface ChatInfo {
  playerId: bigint;
  playerName: string;
  fashionBody: number;
  fashionBorder: number;
  /**
   * The same kind of field is called vipId in RankPlayerInfo, MemberInfo and FriendInfo, so a
   * shared player view needs both spellings.
   */
  vipLv: number;
  /**
   * ReqChat sends its text as contents, with an s. The compiler reports a mix-up in typed code,
   * but a cast would hide it.
   */
  content: string;
  gender: number;
}

export interface NoticeInfo {
  id: bigint;
  /** 0 for free text */
  configId: number;
  /**
   * Runs parallel to urlArgs: the entry at position 2 there holds the links of the argument at
   * position 2 here. Filtering or sorting one of them alone breaks the pairs.
   */
  args: string[];
  /** ids that each argument links to, joined by "," */
  urlArgs: string[];
}

/** 113101 */
export interface ReqChatRecord {
  num: number;
}

/** 113102 */
export interface ReqChat {
  /** 1 world, 2 clan */
  type: number;
  contents: string;
}

/** 113103 */
export interface ReqChatLookEquip {
  /**
   * The owner has to be sent with the piece, because the equipment of another player is not among
   * the client's own records.
   */
  toPlayerId: bigint;
  equipId: bigint;
}

/** 113104 */
export interface ReqChatLookPet {
  toPlayerId: bigint;
  petId: bigint;
}

/** 113201: messages from before the login, newest first */
export interface ResChatRecord {
  /**
   * The newest line is at index 0, while later lines arrive one at a time through ResChat. A view
   * that grows downwards has to go through this list backwards first.
   */
  worldChatList: ChatInfo[];
  clanChatList: ChatInfo[];
  noticeList: NoticeInfo[];
}

/** 113202 */
export interface ResChat {
  /**
   * Uses the channel numbers of ReqChat: 1 is the world and 2 the clan.
   */
  type: number;
  chatInfo?: ChatInfo;
}

/** 113203 */
export interface ResChatNotice {
  notice?: NoticeInfo;
}

/** 113204 */
export interface ResChatLookEquip {
  /**
   * May be absent, so a tap on a link in the chat can end without a piece to show.
   */
  equip?: EquipInfo;
}

/** 113205 */
export interface ResChatLookPet {
  petInfo?: PetInfo;
}

/**
 * A clan as listed for players who look for one. ResClansList, ResClansSearch, ResClansListRefresh
 * and ResClansRank share it, so a new field here reaches all four.
 */
export interface ClansInfo {
  clansId: bigint;
  clansName: string;
  memberNum: number;
  rank: number;
  lv: number;
  /** applications need approval */
  isCheckJoin: boolean;
  /**
   * Stands with isCheckJoin and checkForce in the setting messages as well. The three together
   * decide who may join and are read and written as a set.
   */
  checkLv: number;
  checkForce: number;
  outNotice: string;
  masterName: string;
}

/**
 * A row of the member list with just the fields that the list needs. The rest, such as the outfit
 * and the force, is in MemberInfo, which ReqClansMemberInfo fetches for one player.
 */
export interface MemberSimpleInfo {
  playerId: bigint;
  playerName: string;
  job: number;
  gx: number;
  /** 0 online, else when the member left, in seconds */
  time: number;
}

export interface MemberInfo {
  playerId: bigint;
  playerName: string;
  force: number;
  time: number;
  gender: number;
  lv: number;
  fashionBody: number;
  fashionBorder: number;
  vipId: number;
  job: number;
}

/**
 * An applicant. It has the fields of MemberInfo except job, so a MemberInfo can be used where an
 * applicant is expected, but not the other way round.
 */
export interface ClansApplyInfo {
  playerId: bigint;
  playerName: string;
  gender: number;
  lv: number;
  fashionBody: number;
  fashionBorder: number;
  vipId: number;
  force: number;
  time: number;
}

export interface ClansDonateInfo {
  donateId: number;
  /** donations of today */
  num: number;
}

/**
 * A line of the donation log. It names the donor by name without an id, so two donors of the same
 * name cannot be told apart.
 */
export interface ClansDonateLogInfo {
  playerName: string;
  donateId: number;
  /** seconds */
  time: number;
}

export interface ClansBuildInfo {
  buildId: number;
  buildLv: number;
}

/** 116101 */
export interface ReqClansCreate {
  /**
   * There is no ResClansCreate. A successful creation shows in ResClansEnterInfo, whose isCreate
   * is true.
   */
  clansName: string;
}

/** 116102 */
export interface ReqClansEnterInfo {
  /** only clans that accept everyone */
  isNoCheck: boolean;
}

/** 116103 */
export interface ReqClansSearch {
  clansId: bigint;
}

/** 116104 */
export interface ReqClansApplyJoin {
  /**
   * A second request is held back while the first one is unanswered, so the sender returns false
   * for the second of two quick taps.
   */
  clansId: bigint;
}

/** 116105 */
export interface ReqClansMemberInfo {
  toPlayerId: bigint;
}

/** 116106 */
export type ReqClansMemberListInfo = Record<never, never>;

/** 116107 */
export type ReqClansApplyList = Record<never, never>;

/** 116108 */
export interface ReqClansCheckApply {
  /** 1 accept, 2 reject, 3 reject all */
  type: number;
  /**
   * Type 3 rejects all applicants, so no single player is meant then.
   */
  playerId: bigint;
}

/** 116109 */
export type ReqClansCheckInfo = Record<never, never>;

/** 116110 */
export interface ReqClansCheckSetting {
  /**
   * The three settings are required together. A change of one has to repeat the current values of
   * the other two, or it would overwrite them.
   */
  isCheckJoin: boolean;
  checkLv: number;
  checkForce: number;
}

/** 116111 */
export interface ReqClansChangeJob {
  /**
   * Job 0 expels the player, so a job that was left unset is not harmless here.
   */
  playerId: bigint;
  /** 0 expels */
  job: number;
}

/** 116112 */
export interface ReqClansChangeMaster {
  toPlayerId: bigint;
}

/** 116113 */
export type ReqClansQuit = Record<never, never>;

/** 116114 */
export type ReqClansDelete = Record<never, never>;

/** 116115 */
export type ReqClansRecruit = Record<never, never>;

/** 116116 */
export type ReqClansNoticeInfo = Record<never, never>;

/** 116117 */
export type ReqClansNoticeMore = Record<never, never>;

/** 116118 */
export interface ReqClansNoticeChange {
  /** 1 name, 2 notice, 3 manifesto */
  type: number;
  /**
   * A name, a notice or a manifesto, depending on the type before it. The three share this field,
   * so a length limit has to be chosen by type.
   */
  content: string;
}

/** 116119 */
export interface ReqClansDonate {
  donateId: number;
}

/** 116120 */
export interface ReqClansGetDonateReward {
  /**
   * The claimed ones of today are in the todayIdList of ResClansNoticeInfo, which tells whether
   * this request still makes sense.
   */
  rewardId: number;
}

/** 116121 */
export type ReqClansBuildInfo = Record<never, never>;

/** 116122 */
export interface ReqClansBuildUp {
  buildId: number;
}

/** 116123 */
export type ReqClansQuestInfo = Record<never, never>;

/** 116124 */
export interface ReqClansQuestAward {
  questId: number;
}

/** 116125 */
export interface ReqClansQuestActiveAward {
  activeId: number;
}

/** 116126 */
export interface ReqClansListRefresh {
  isNoCheck: boolean;
}

/** 116127 */
export type ReqClansBossListInfo = Record<never, never>;

/** 116128 */
export interface ReqClansBossInfo {
  bossId: number;
}

/** 116129 */
export interface ReqClansBossChallenge {
  /**
   * Has no answer of its own name in messageNames, like ReqBossChallenge.
   */
  bossId: number;
}

/** 116130 */
export interface ReqClansBossRank {
  bossId: number;
}

/** 116131 */
export type ReqClansRank = Record<never, never>;

/** 116201 */
export interface ResClansEnterInfo {
  clansId: bigint;
  /**
   * Comes with the clan's id on entering; the members themselves need ReqClansMemberListInfo.
   */
  memberNum: number;
  /** the clan was just created */
  isCreate: boolean;
  job: number;
  gx: number;
  lv: number;
}

/** 116202 */
export interface ResClansList {
  /** seconds until the player may join a clan */
  joinTime: number;
  clansInfoList: ClansInfo[];
}

/** 116203 */
export interface ResClansSearch {
  /** absent if there is no such clan */
  clansInfo?: ClansInfo;
}

/** 116204 */
export interface ResClansMemberInfo {
  memberInfo?: MemberInfo;
}

/** 116205 */
export interface ResClansMemberListInfo {
  memberList: MemberSimpleInfo[];
}

/** 116206 */
export interface ResClansApplyList {
  applyList: ClansApplyInfo[];
}

/** 116207 */
export interface ResClansCheckApply {
  /**
   * Repeats the type of the request. With type 3 the whole list of applicants has to be emptied
   * and not just the entry of one player.
   */
  type: number;
  playerId: bigint;
}

/** 116208 */
export interface ResClansCheckInfo {
  isCheckJoin: boolean;
  checkLv: number;
  checkForce: number;
}

/** 116209 */
export interface ResClansChangeJob {
  /**
   * A job of 0 means in the request that the player is expelled, so look for it before showing the
   * value as a rank.
   */
  playerId: bigint;
  job: number;
}

/** 116210 */
export interface ResClansChangeMaster {
  /** the player's new job */
  job: number;
  /**
   * The player who takes over, with toJob as the new job. The message changes two members at once,
   * so a member list must be updated in two places.
   */
  toPlayerId: bigint;
  toJob: number;
}

/** 116211 */
export interface ResClansNoticeInfo {
  clansId: bigint;
  clansName: string;
  lv: number;
  exp: number;
  notice: string;
  outNotice: string;
  todayValue: number;
  todayMoney: number;
  /** chests claimed today */
  todayIdList: number[];
  /**
   * Counts the donations of today for each donateId. A kind that is missing from the list has to
   * be handled by the reader.
   */
  donateList: ClansDonateInfo[];
  logList: ClansDonateLogInfo[];
}

/** 116212 */
export interface ResClansNoticeMore {
  /**
   * The same record as in the logList of ResClansNoticeInfo, so the longer log can use the same
   * row view.
   */
  logList: ClansDonateLogInfo[];
}

/** 116213 */
export interface ResClansNoticeChange {
  type: number;
  content: string;
}

/** 116214 */
export interface ResClansDonate {
  lv: number;
  todayValue: number;
  todayMoney: number;
  exp: number;
  /**
   * Spelled like this in the schema. The corrected spelling would read undefined at run time, so
   * use this name as it stands.
   */
  doanteInfo?: ClansDonateInfo;
  /**
   * One new line for the log, not the log itself, so add it to the list that is shown.
   */
  logInfo?: ClansDonateLogInfo;
}

/** 116215 */
export interface ResClansGetDonateReward {
  rewardId: number;
  goodsList: Goods[];
}

/** 116216 */
export interface ResClansBuildInfo {
  money: number;
  buildList: ClansBuildInfo[];
}

/** 116217 */
export interface ResClansBuildUp {
  /**
   * The clan's money after the upgrade, in the same field as in ResClansBuildInfo, so replace the
   * old amount and do not subtract the price again.
   */
  money: number;
  buildInfo?: ClansBuildInfo;
}

/** 116218 */
export interface ResClansQuestInfo {
  active: number;
  /**
   * Uses the same records as the daily quests in ResQuestEveryDayInfo. The ids can overlap between
   * the two, so do not keep both in one table.
   */
  activeList: QuestActiveInfo[];
  questList: QuestEveryDayInfo[];
}

/** 116219 */
export interface ResClansQuestNewMsg {
  /**
   * No request of a matching name exists, so a handler has to be registered before the message
   * comes.
   */
  isNewMsg: boolean;
}

/** 116220 */
export interface ResClansQuestAward {
  questId: number;
  state: number;
  active: number;
  exp: number;
  gold: number;
  /**
   * The whole list is sent again, because a claimed quest can make further rewards claimable.
   * Replace the old list with it.
   */
  activeList: QuestActiveInfo[];
}

/** 116221 */
export interface ResClansQuestActiveAward {
  activeInfo?: QuestActiveInfo;
  goodsList: Goods[];
}

/** 116222 */
export interface ResClansListRefresh {
  /**
   * The same list as in ResClansList without the waiting time, so keep the joinTime that came
   * before.
   */
  clansInfoList: ClansInfo[];
}

/** 116223 */
export interface ResClansBossListInfo {
  startTime: number;
  bossId: number;
  bossList: BossInfo[];
}

/** 116224 */
export interface ResClansBossInfo {
  /**
   * ResBossInfo has the same fields in the same order and explains the special values, such as -1
   * for a player without a rank.
   */
  bossId: number;
  rank: number;
  damage: number;
  num: number;
  endTime: number;
  hp: number;
  isFightEnd: boolean;
  image: number;
}

/** 116225 */
export interface ResClansBossRank {
  rank: number;
  damage: number;
  rankList: BossRankInfo[];
}

/** 116226 */
export interface ResClansRank {
  selfRank: number;
  /**
   * The clan of the player, apart from the list and optional: a player without a clan has none to
   * show.
   */
  selfClans?: ClansInfo;
  rankList: ClansInfo[];
}

/**
 * A training slot. It stays in the list when it is empty, with petId 0n, so the length of the list
 * counts the slots and not the dragons in training.
 */
export interface DrillGridInfo {
  id: number;
  /** 0 for an empty slot */
  petId: bigint;
  drillId: number;
  /** seconds left */
  time: number;
}

/** 118101 */
export type ReqDrillNewMsg = Record<never, never>;

/** 118102 */
export type ReqDrillGridInfo = Record<never, never>;

/** 118103 */
export interface ReqDrillPet {
  id: number;
  /**
   * The dragon to put into the slot. A slot number of 0 is used in the tests, so do not treat that
   * value as missing.
   */
  petId: bigint;
  drillId: number;
}

/** 118104 */
export interface ReqDrillPetEnd {
  /**
   * Ends the training by slot and not by dragon. The answer then names the dragon that was in it.
   */
  id: number;
}

/** 118201 */
export interface ResDrillNewMsg {
  isNewMsg: boolean;
}

/** 118202 */
export interface ResDrillGridInfo {
  /** 1 slot added, 3 slot changed, 4 all slots */
  type: number;
  /**
   * With type 4 it holds every slot and can replace the old list. With types 1 and 3 it holds the
   * affected slots, so replacing the list would lose the others.
   */
  gridList: DrillGridInfo[];
}

/** 118203 */
export interface ResDrillPetEnd {
  petId: bigint;
  exp: number;
  skillExp: number;
  /** seconds trained */
  time: number;
  /**
   * The slot after the end of the training, so the view can be updated without another request.
   */
  grid?: DrillGridInfo;
}

export interface EquipAttInfo {
  type: number;
  value: number;
}

/**
 * One piece of equipment, the same record in the bag, on a dragon, in mail and in a chat link. The
 * binding and the lock are numbers here and not booleans, so compare them with 1.
 */
export interface EquipInfo {
  equipId: bigint;
  /**
   * The kind of the piece. Two pieces of one kind differ in equipId, which is what the requests
   * expect.
   */
  configId: number;
  /** 1 bound */
  binding: number;
  /** 1 locked */
  lock: number;
  addLv: number;
  /**
   * Written with a capital letter, while ResEquipAttAdd calls its field addValue. Copying between
   * the two by name would leave this one unchanged.
   */
  AddValue: number;
  /**
   * A single attribute beside the list that follows. A total has to include both.
   */
  att?: EquipAttInfo;
  attList: EquipAttInfo[];
}

/** 109101 */
export interface ReqEquipMake {
  /** the blueprint in the bag */
  propId: bigint;
}

/** 109102 */
export interface ReqEquipLoading {
  /**
   * Here it is the dragon that puts the piece on. The requests for locking and intensifying use 0
   * in this field for a piece in the bag.
   */
  petId: bigint;
  equipId: bigint;
}

/** 109103 */
export interface ReqEquipUnLoading {
  petId: bigint;
  equipId: bigint;
}

/** 109104 */
export interface ReqEquipLock {
  /** 0 for equipment in the bag */
  petId: bigint;
  equipId: bigint;
}

/** 109105 */
export interface ReqEquipAttAdd {
  /** 0 for equipment in the bag */
  petId: bigint;
  equipId: bigint;
  /** luck stones used */
  luckNum: number;
}

/** 109106 */
export interface ReqEquipSplit {
  /**
   * A list in spite of its singular name, so even one piece has to be sent as an array: [7n].
   */
  equipId: bigint[];
}

/** 109201 */
export interface ResEquipMake {
  equip?: EquipInfo;
}

/** 109202 */
export interface ResEquipLoading {
  petId: bigint;
  equipId: bigint;
  /**
   * The dragon's attributes after the change. They are a complete record, so replace the old one
   * and do not add the bonus of the piece.
   */
  attInfo?: AttAllInfo;
}

/** 109203 */
export interface ResEquipUnLoading {
  petId: bigint;
  equipId: bigint;
  attInfo?: AttAllInfo;
}

/** 109204: the lock was toggled */
export interface ResEquipLock {
  /** 0 for equipment in the bag */
  petId: bigint;
  /**
   * The answer does not carry the new state. The client has to flip the lock it knows, and
   * handling one answer twice would flip it back.
   */
  equipId: bigint;
}

/** 109205 */
export interface ResEquipAttAdd {
  /**
   * Needed to find the piece: with 0 it is in the bag, otherwise on the dragon of this id.
   */
  petId: bigint;
  equipId: bigint;
  /** 0 when intensifying failed */
  addValue: number;
  /** extra attribute gained */
  att?: EquipAttInfo;
}

/** 109206 */
export interface ResEquipSplit {
  goodsList: Goods[];
}

export interface ExpeditionEnemyInfo {
  playerId: bigint;
  playerName: string;
  force: number;
  lv: number;
  fashionBody: number;
  fashionHand: number;
  gender: number;
}

/**
 * An enemy dragon without an id, so its position in the list is all that tells two of a kind
 * apart.
 */
export interface ExpeditionEnemyPetInfo {
  configId: number;
  image: number;
  force: number;
  hp: number;
  maxHp: number;
  qualityId: number;
}

/**
 * Holds the current hit points alone. Everything else about the dragon has to come from the
 * PetInfo with the same petId.
 */
export interface ExpeditionPetInfo {
  petId: bigint;
  currentHp: number;
}

/** 122101 */
export type ReqExpeditionInfo = Record<never, never>;

/** 122102 */
export interface ReqExpeditionChange {
  /**
   * The complete team in the order chosen by the player. ResExpeditionChange returns a list of the
   * same kind, and that is the one to store.
   */
  petIdList: bigint[];
}

/** 122103 */
export type ReqExpeditionAtkInfo = Record<never, never>;

/** 122104 */
export interface ReqExpeditionFight {
  toPlayerId: bigint;
}

/** 122105 */
export interface ReqExpeditionAward {
  boxId: number;
}

/** 122201 */
export interface ResExpeditionInfo {
  /** current stage; above 15 if all are cleared */
  index: number;
  /**
   * Can be absent, above all when every stage is cleared and index is above 15, so check it before
   * showing an opponent.
   */
  enemy?: ExpeditionEnemyInfo;
  /**
   * The second word is in lower case, unlike most lists here. The numbers are those that
   * ReqExpeditionAward sends as boxId.
   */
  awardlist: number[];
}

/** 122202 */
export interface ResExpeditionChange {
  petIdList: bigint[];
}

/** 122203 */
export interface ResExpeditionAtkInfo {
  enemyPetlist: ExpeditionEnemyPetInfo[];
  /**
   * The ids of the chosen dragons. The state of the dragons is in petInfoList, so join the two by
   * petId and not by position.
   */
  petList: bigint[];
  petInfoList: ExpeditionPetInfo[];
}

/** 122204 */
export interface ResExpeditionAward {
  boxId: number;
}

export interface FighterPlayerInfo {
  playerId: bigint;
  playerName: string;
  fashionBody: number;
  fashionHand: number;
  maxMp: number;
  gender: number;
}

/**
 * A dragon or an enemy in a fight. Its petId counts within the fight, so it must not be used to
 * look up a PetInfo of the player.
 */
export interface FighterPetInfo {
  /** id within the fight */
  petId: bigint;
  /** row id of the dragon, or of the enemy in a PvE fight */
  configId: number;
  suitId: number;
  maxHp: number;
  image: number;
  hp: number;
  sourceType: number;
}

/**
 * An effect on a fighter with the rounds it still lasts.
 */
export interface BuffInfo {
  type: number;
  value: number;
  /** rounds left */
  num: number;
}

/** State of a fighter after an action or at the start of a round. */
export interface SpriteInfo {
  fighterId: bigint;
  /** only for the acting fighter: 0 none, 1 normal attack, else a skill id */
  skillId: number;
  hp: number;
  mp: number;
  /**
   * A complete list for this moment, so replace the effects shown before. Adding to them would
   * keep those that have ended.
   */
  buffList: BuffInfo[];
}

/**
 * One action: the acting fighter in atk and the fighters it affects in the two lists. The records
 * hold states after the action, so a damage number has to come from the difference to the state
 * before.
 */
export interface AtkInfo {
  isCrit: boolean;
  /**
   * Optional by type, so a player of the log has to cope with an action without an acting fighter.
   */
  atk?: SpriteInfo;
  friendList: SpriteInfo[];
  enemyList: SpriteInfo[];
}

/** One round. */
export interface VsInfo {
  /**
   * Played in order, because each state builds on the one before.
   */
  atkList: AtkInfo[];
  /**
   * States of the fighters at the start of a round, as SpriteInfo describes. They also correct a
   * display that skipped an action.
   */
  spriteList: SpriteInfo[];
}

/**
 * A whole fight, decided before it is shown: the two sides with their dragons, the rounds and the
 * result. Showing it needs no further messages.
 */
export interface FightLogInfo {
  logId: bigint;
  /** the challenger won */
  isWin: boolean;
  fightType: number;
  challenge?: FighterPlayerInfo;
  challengePetList: FighterPetInfo[];
  /** only in fights between players */
  toChallenge?: FighterPlayerInfo;
  /**
   * In a PvE fight the enemies stand here although toChallenge is absent, so do not skip this list
   * when there is no opposing player.
   */
  toChallengePetList: FighterPetInfo[];
  /**
   * One entry for each round, in the order of play.
   */
  vsList: VsInfo[];
}

/** 108101 */
export interface ReqFightLogInfo {
  /** 0 for the tutorial fight */
  logId: bigint;
}

/** 108201 */
export interface ResFightLogInfo {
  logInfo?: FightLogInfo;
}

/**
 * A count of one kind of gift. In FriendInfo it counts the gifts to one friend, and in
 * ResFriendAllInfo the totals of the player, so the place where it stands decides what it means.
 */
export interface FriendGiftInfo {
  configId: number;
  num: number;
}

/**
 * A player in the friend messages. Friends, applicants, blocked players and suggestions all use
 * this record, so it does not tell which of them the player is.
 */
export interface FriendInfo {
  playerId: bigint;
  playerName: string;
  gender: number;
  lv: number;
  fashionBody: number;
  fashionHand: number;
  fashionBorder: number;
  vipId: number;
  force: number;
  near: number;
  /** 0 online, else when the player left, in seconds */
  time: number;
  /** gifts to this friend */
  giftInfoList: FriendGiftInfo[];
}

export interface FriendPetInfo {
  configId: number;
  lv: number;
  force: number;
  qualityId: number;
  image: number;
}

/**
 * What is shown when a player is looked at more closely. It lacks the fields time, near and vipId
 * of FriendInfo, so it cannot replace that record.
 */
export interface FriendMoreInfo {
  playerId: bigint;
  playerName: string;
  gender: number;
  lv: number;
  fashionBody: number;
  fashionHand: number;
  fashionBorder: number;
  force: number;
  clanName: string;
  /**
   * Spelled in lower case, unlike petList in other messages.
   */
  petlist: FriendPetInfo[];
}

/** 112101 */
export type ReqFriendPush = Record<never, never>;

/** 112102 */
export interface ReqFriendSearch {
  toPlayerId: bigint;
}

/** 112103 */
export interface ReqFriendApply {
  toPlayerId: bigint;
}

/** 112104 */
export interface ReqFriendOperation {
  /** 1 agree, 2 refuse, 3 block, 4 unblock, 5 delete */
  type: number;
  /** with types 1 and 2, 0 means all applicants */
  toPlayerId: bigint;
}

/** 112105 */
export interface ReqFriendMoreInfo {
  /** identifies the requesting screen; returned unchanged */
  type: number;
  /**
   * The answer holds this player's data in moreInfo, which is optional, so a screen has to cope
   * with a player who is not found.
   */
  toPlayerId: bigint;
}

/** 112106 */
export interface ReqFriendGift {
  giftId: number;
  toPlayerId: bigint;
}

/** 112107 */
export type ReqFriendAllInfo = Record<never, never>;

/** 112108 */
export interface ReqFriendFight {
  /**
   * A fight with a friend shares the waiting place with the other fights: in the tests it is
   * refused while a fight of another kind is unanswered.
   */
  toPlayerId: bigint;
}

/** 112109 */
export interface ReqFriendChat {
  toPlayerId: bigint;
  msg: string;
}

/** 112201 */
export interface ResFriendPush {
  pushList: FriendInfo[];
}

/** 112202 */
export interface ResFriendSearch {
  /**
   * Absent when the search finds nobody, so this is a normal result and not an error.
   */
  info?: FriendInfo;
}

/** 112203 */
export interface ResFriendApply {
  toPlayerId: bigint;
}

/** 112204 */
export interface ResFriendOperation {
  type: number;
  /**
   * With types 1 and 2 the value 0 stands for all applicants in the request, so check for 0n
   * before looking for a single player in the list.
   */
  toPlayerId: bigint;
}

/** 112205 */
export interface ResFriendMoreInfo {
  type: number;
  moreInfo?: FriendMoreInfo;
}

/** 112206 */
export interface ResFriendGift {
  friendInfo?: FriendInfo;
  /** the player's total for that gift */
  giftInfo?: FriendGiftInfo;
}

/** 112207 */
export interface ResFriendAllInfo {
  /**
   * Three separate lists of one record type. An accepted or blocked player has to be moved between
   * them by the client, because ResFriendOperation brings just a type and an id.
   */
  friendList: FriendInfo[];
  applyList: FriendInfo[];
  blackList: FriendInfo[];
  /** the player's totals */
  giftInfoList: FriendGiftInfo[];
}

/** 112208 */
export interface ResFriendChatFail {
  toPlayerId: bigint;
  time: number;
}

/** 112209 */
export interface ResFriendChat {
  /**
   * Both ends of the message are given. The partner in the conversation is the one of the two ids
   * that is not the player's own, whoever wrote the line.
   */
  sendPlayerId: bigint;
  toPlayerId: bigint;
  msg: string;
}

/** 199101 */
export interface ReqGMComm {
  /** the full line, including the leading "#" */
  comm: string;
}

/** 101101 */
export interface ReqLogin {
  /** session code from the gate */
  code: string;
  /**
   * Taken from the entry chosen in ResServerList, whose address is also the one to connect to
   * before this is sent.
   */
  serverId: number;
  agentId: number;
  /** 1 Android and desktop, 2 iOS */
  clientId: number;
  deviceId: string;
}

/** 101102 */
export type ReqHeart = Record<never, never>;

/** 101103 */
export interface ReqCreatePlayer {
  /** 0 female, 1 male */
  gender: number;
  /**
   * If the name is already taken, the answer is ResError with code 4, and the player can try
   * another one.
   */
  playerName: string;
}

/** 101201 */
export interface ResHeart {
  /** the server's clock in seconds */
  time: number;
}

/** 101202 */
export interface ResError {
  /** 1 server full, 2 role not loaded, 3 role not stored, 4 name taken, 5 no role yet */
  code: number;
}

/** 101203: the account has logged in elsewhere */
export type ResSubstitute = Record<never, never>;

/**
 * A mail with its attachments. They are split over four lists by kind, so a mail without
 * attachments is one in which all four are empty.
 */
export interface MailBean {
  mailId: bigint;
  title: string;
  content: string;
  /**
   * A number like the claim state that follows. Opening a mail and claiming it are separate steps,
   * so a read mail can still hold attachments.
   */
  read: number;
  /** 1 when the attachments are claimed */
  get: number;
  /** seconds */
  time: number;
  goodsList: Goods[];
  equipList: EquipInfo[];
  warList: WarInfo[];
  eggList: EggInfo[];
}

/** 111101 */
export interface ReqOpenMail {
  mailId: bigint;
}

/** 111102 */
export interface ReqMailAward {
  /** 0 claims all */
  mailId: bigint;
}

/** 111103 */
export interface ReqMailDelete {
  /** 0 deletes all that are read and claimed */
  mailId: bigint;
}

/** 111201 */
export interface ResMailInfo {
  /** 1 new mail, 4 the whole mailbox */
  type: number;
  /**
   * With type 4 the list replaces the mailbox, and with type 1 it is added to it.
   */
  mailList: MailBean[];
}

/** 111202 */
export interface ResMailAward {
  /**
   * A list, because one request with the id 0 can claim many mails. Mark these mails and not the
   * one from the request.
   */
  mailIdList: bigint[];
}

/** 111203 */
export interface ResMailDelete {
  mailId: bigint;
}

/** 106101 */
export type ReqMapNormalFight = Record<never, never>;

/** 106102: the client has finished playing a fight */
export type ReqTrueFightEnd = Record<never, never>;

/** 106103: fight the boss of the next gate */
export type ReqMapSceneFight = Record<never, never>;

/** 106104: quick adventure */
export type ReqMapSpeedFight = Record<never, never>;

/** 106105 */
export interface ReqMapSweepFight {
  /**
   * There is no ResMapSweepFight. The rewards of a sweep come in ResOffLineAwardInfo with type 3.
   */
  sceneId: number;
}

/** 106106 */
export type ReqMapBuySweep = Record<never, never>;

/** 106108 */
export interface ReqMapChangeScene {
  sceneId: number;
}

/** 106109 */
export type ReqMapNormalFightEnd = Record<never, never>;

/** 106110 */
export type ReqMapSceneRank = Record<never, never>;

/** 106201 */
export type ResMapNormalFight = Record<never, never>;

/** 106202 */
export interface ResOffLineAwardInfo {
  /** 1 offline, 2 quick adventure, 3 sweep */
  type: number;
  /** seconds rewarded */
  offTime: number;
  /**
   * The gate that the rewards belong to.
   */
  sceneId: number;
  goodsList: Goods[];
  equipList: EquipInfo[];
  warList: WarInfo[];
}

/** 106203 */
export interface ResFightEnd {
  /** kind of fight */
  type: number;
  /**
   * On a defeat the record still has all its lists, so show the rewards by their content and not
   * by this flag alone.
   */
  isWin: boolean;
  goodsList: Goods[];
  equipList: EquipInfo[];
  warList: WarInfo[];
  /** rewards for the first clearance */
  firstGoodsList: Goods[];
  firstEquipList: EquipInfo[];
  firstWarList: WarInfo[];
}

/** 106206 */
export interface ResMapSceneRank {
  /**
   * The num of the rows in this ranking is a gate id and not a score, so it needs a lookup before
   * it is shown.
   */
  selfRank: number;
  rankList: RankPlayerInfo[];
}

/** 104101 */
export interface ReqUse {
  /**
   * The stack in the bag, not the kind of item. The new amount comes separately in ResPropInfo.
   */
  propId: bigint;
  num: number;
  args: string;
}

/** 104201: the whole bag after login */
export interface ResPackAllInfo {
  /**
   * The limits of the bag for equipment, wars and eggs. There is none for ordinary items, which
   * lie in stacks.
   */
  equipMaxNum: number;
  warMaxNum: number;
  eggMaxNum: number;
  /**
   * Replaces everything the client held. Later changes come one at a time in the messages 104202
   * to 104205.
   */
  propList: PropInfo[];
  equipList: EquipInfo[];
  warList: WarInfo[];
  eggList: EggInfo[];
}

/** 104202 */
export interface ResPropInfo {
  /** 1 added, 2 deleted, 3 updated */
  type: number;
  /**
   * With type 2 the record is the one to remove, so use its propId and do not store it.
   */
  propInfo?: PropInfo;
}

/** 104203 */
export interface ResEquipInfo {
  /** 1 added, 2 deleted, 3 updated */
  type: number;
  /**
   * The same three types as in ResPropInfo. An update brings the whole piece, so replace the old
   * record by equipId.
   */
  equipInfo?: EquipInfo;
}

/** 104204 */
export interface ResWarInfo {
  /** 1 added, 2 deleted, 3 updated */
  type: number;
  warInfo?: WarInfo;
}

/** 104205 */
export interface ResEggInfo {
  /** 1 added, 2 deleted, 3 updated */
  type: number;
  eggInfo?: EggInfo;
}

/** 104206 */
export interface ResOpenBox {
  goodsList: Goods[];
}

/** 103101 */
export interface ReqPay {
  /** the tier's price */
  payId: number;
}

/** 103102 */
export interface ReqPayIOS {
  verifyInfo: string;
}

/** 103201 */
export interface ResPay {
  playerId: bigint;
  /**
   * Appears again in ResPaySuccess, which connects the confirmation with the payment that was
   * started. A bigint, so turn it into a string before putting it into JSON, because
   * JSON.stringify() throws on it.
   */
  payOrderId: bigint;
  payId: number;
  backUrl: string;
  infos: string;
  argList: string[];
}

/** 103202 */
export interface ResPaySuccess {
  payId: number;
  payOrderId: bigint;
  transactionId: string;
}

/**
 * A skill as a dragon has it. An advance changes skillId itself, which is why ResPetSkillUp
 * carries the old id beside the new record.
 */
export interface PetSkillInfo {
  skillId: number;
  exp: number;
  /** 1 innate, 2 inherited, 3 learned */
  type: number;
  upCount: number;
}

/**
 * A dragon of the player. Its two market times are milliseconds in a bigint, while
 * PetRegisterInfo.endTime is seconds in a number. Comparing a bigint with a number by < works, but
 * subtracting one from the other throws.
 */
export interface PetInfo {
  petId: bigint;
  configId: number;
  lv: number;
  exp: number;
  /** 0 female, 1 male */
  gender: number;
  /**
   * Counts against matingLimit, so a dragon is used up when the two are equal.
   */
  mating: number;
  matingLimit: number;
  atkQuality: number;
  defQuality: number;
  hpQuality: number;
  spdQuality: number;
  atkGrow: number;
  defGrow: number;
  hpGrow: number;
  spdGrow: number;
  atkGrowNum: number;
  defGrowNum: number;
  hpGrowNum: number;
  spdGrowNum: number;
  /** skill points left */
  skillCount: number;
  image: number;
  /** end of its market registration, in milliseconds; 0 for none */
  nextRegisterTime: bigint;
  /** end of its mating application, in milliseconds; 0 for none */
  nextApplyTime: bigint;
  isLock: boolean;
  qualityId: number;
  /**
   * Optional and complete. ResPetUpdateAtt and the equipment answers bring newer versions of it,
   * so keep it replaceable as a whole.
   */
  attInfo?: AttAllInfo;
  featureList: number[];
  skillList: PetSkillInfo[];
  equipList: EquipInfo[];
}

/** An egg. The fields from `toGender` on describe the other parent. */
export interface EggInfo {
  eggId: bigint;
  configId: number;
  /** the player's own parent dragon */
  petId: bigint;
  /** the other parent still exists */
  isExist: boolean;
  toGender: number;
  toMating: number;
  toMatingLimit: number;
  toAtk: number;
  toDef: number;
  toHp: number;
  toSpd: number;
  toImage: number;
  toSourceType: number;
  toQualityId: number;
  toFeatureList: number[];
  /**
   * Just the ids, while PetInfo.skillList holds records with experience and type. The other
   * parent's skills therefore cannot be shown with that detail.
   */
  toSkillList: number[];
}

/** A cell of the lineup. */
export interface PetGridInfo {
  gridId: number;
  /** 0 for an empty cell */
  petId: bigint;
}

export interface PetLvExpInfo {
  /**
   * Names the dragon to change. The other fields of its PetInfo stay as they are.
   */
  petId: bigint;
  exp: number;
  lv: number;
  /** this and the following fields are 0 if unchanged */
  atk: number;
  /**
   * Copy it only if it is not 0. Writing 0 over the old value would wipe an attribute that did not
   * change.
   */
  defense: number;
  speed: number;
  hp: number;
  force: number;
  skillCount: number;
}

/**
 * The new experience of one skill, found by petId and skillId together, because several dragons
 * can have the same skill.
 */
export interface PetSkillLvExpInfo {
  petId: bigint;
  skillId: number;
  exp: number;
}

export interface PetAttAllInfo {
  petId: bigint;
  attInfo?: AttAllInfo;
}

/** Another player's dragon on the breeding market. */
export interface PetRegisterInfo {
  /**
   * The owner of the dragon. The market requests name a dragon by petId alone, so this is for
   * display and for visiting the player.
   */
  playerId: bigint;
  playerName: string;
  petId: bigint;
  configId: number;
  /**
   * PetInfo codes 0 for female and 1 for male. The filter in ReqPetMatingBazaar uses 1 and 2 with
   * 0 for all, so add one to turn a dragon's value into a filter: female 0 becomes 1.
   */
  toGender: number;
  toAtk: number;
  toDef: number;
  toHp: number;
  toSpd: number;
  toImage: number;
  toSourceType: number;
  toQualityId: number;
  toMating: number;
  toMatingLimit: number;
  /** seconds */
  endTime: number;
  toFeatureList: number[];
  toSkillList: number[];
}

/** Another player's dragon that has applied to mate with a registered dragon of this player. */
export interface PetOthersApplyInfo {
  /**
   * This record has the fields of PetRegisterInfo except endTime, so one view can show both if it
   * treats the time as optional.
   */
  playerId: bigint;
  playerName: string;
  petId: bigint;
  configId: number;
  toGender: number;
  toAtk: number;
  toDef: number;
  toHp: number;
  toSpd: number;
  toImage: number;
  toSourceType: number;
  toQualityId: number;
  toMating: number;
  toMatingLimit: number;
  toFeatureList: number[];
  toSkillList: number[];
}

/**
 * An application that a dragon of the player has made. petId is the player's own dragon, and the
 * dragon it applied to is in registerInfo.
 */
export interface PetMyApplyInfo {
  petId: bigint;
  registerInfo?: PetRegisterInfo;
}

export interface PetMatingStateNum {
  petId: bigint;
  /** applications received */
  num: number;
}

/** 105101 */
export type ReqPetRandomCreate = Record<never, never>;

/** 105102 */
export interface ReqPetAlterGrid {
  /** 1 add, 2 remove, 3 swap two cells, 4 replace the lineup */
  type: number;
  /**
   * The cells that the type refers to. A cell received from the server can be sent back as it is,
   * with its 64-bit id unchanged, which the tests check.
   */
  gridList: PetGridInfo[];
}

/** 105103 */
export interface ReqPetFeed {
  petId: bigint;
  /**
   * Uses whole PropInfo records, but num has to be the amount to feed and not the amount in the
   * bag.
   */
  propList: PropInfo[];
}

/** 105104 */
export interface ReqPetCompound {
  /** the fragments in the bag */
  propId: bigint;
}

/** 105106 */
export interface ReqPetStudySkill {
  /**
   * The skill is not chosen here; the answer tells which one was learned, if any.
   */
  petId: bigint;
}

/** 105107 */
export interface ReqPetResetSkill {
  petId: bigint;
  /** skills to keep */
  skillIdList: number[];
}

/** 105108 */
export interface ReqPetSkillUp {
  /**
   * The skill is named by its current id. After an advance the id is different, so take it from
   * the latest record.
   */
  petId: bigint;
  skillId: number;
}

/** 105109 */
export interface ReqPetMating {
  /**
   * Both parents belong to the player here. Mating with another player's dragon goes through the
   * requests from 105121 on.
   */
  petId1: bigint;
  petId2: bigint;
  /** the parent whose skills are locked, 0 for none */
  lockSkillPetId: bigint;
  /** 14 attack, 15 defence, 16 speed, 17 hit points */
  lockAttList: number[];
}

/** 105110 */
export interface ReqPetEvolve {
  petId: bigint;
  /** dragons consumed */
  bePetIdList: bigint[];
  /**
   * Stacks in the bag, beside the dragons that are consumed.
   */
  propIdList: bigint[];
}

/** 105111 */
export interface ReqPetHatch {
  eggId: bigint;
}

/** 105119 */
export interface ReqPetFree {
  /**
   * Several dragons in one request. Remove from the list the ones named in ResPetFree, which is
   * the server's confirmation.
   */
  petIdList: bigint[];
}

/** 105120 */
export interface ReqPetLock {
  /**
   * Carries no wanted state, so it toggles the lock. The answer has the new state in isLock.
   */
  petId: bigint;
}

/** 105121 */
export interface ReqPetSpeedMating {
  petId: bigint;
}

/** 105122 */
export interface ReqPetRegisterCancel {
  petId: bigint;
}

/** 105123 */
export interface ReqPetMatingSearch {
  petId: bigint;
  isAutoMating: boolean;
}

/** 105124 */
export interface ReqPetApplyMating {
  petId: bigint;
  toPetId: bigint;
  /**
   * Follows ReqPetMating: 0 locks no skills, and lockAttList uses the numbers 14 to 17.
   */
  lockSkillPetId: bigint;
  lockAttList: number[];
}

/** 105125 */
export interface ReqPetApplyMatingCancel {
  /**
   * The pair of dragons identifies the application, because one registered dragon can receive
   * several.
   */
  petId: bigint;
  toPetId: bigint;
}

/** 105126 */
export interface ReqPetRegister {
  petId: bigint;
  isAutoMating: boolean;
  lockSkillPetId: bigint;
  lockAttList: number[];
}

/** 105127 */
export interface ReqPetMatingBazaar {
  /** profession, 0 for all */
  petType: number;
  /** kind, 0 for all */
  configId: number;
  /** 0 all, 1 female, 2 male */
  gender: number;
  /**
   * Combined with the filters before and after it, all in one request, so a change of one filter
   * sends the others again.
   */
  isAutoMating: boolean;
  /** empty for all */
  qualityIdList: number[];
}

/** 105128 */
export type ReqPetMatingStateNum = Record<never, never>;

/** 105129 */
export interface ReqPetMatingApplyTarget {
  petId: bigint;
}

/** 105130 */
export interface ReqPetMatingApplyList {
  petId: bigint;
}

/** 105131 */
export interface ReqPetMatingConsent {
  /**
   * The player's registered dragon; toPetId is the applicant that is accepted. Swapping them names
   * a pair that does not exist.
   */
  petId: bigint;
  toPetId: bigint;
}

/** 105201: all dragons after login */
export interface ResPetAllInfo {
  /**
   * The lineup refers to dragons by petId, so read petList first if the cells are to be shown with
   * their dragons.
   */
  gridList: PetGridInfo[];
  petList: PetInfo[];
  /**
   * Dragons in training or on an expedition are listed by id. PetInfo has no field for either
   * state, so these two lists have to be kept.
   */
  drillPetIdList: bigint[];
  expeditionPetIdList: bigint[];
}

/** 105202 */
export interface ResPetGridInfo {
  /** 1 cells added, 3 cells changed */
  type: number;
  /**
   * Holds just the cells concerned. The type numbers differ from those in ReqPetAlterGrid: 3 means
   * changed here and a swap there.
   */
  gridList: PetGridInfo[];
}

/** 105203 */
export interface ResPetInfo {
  /** 1 added, 2 deleted, 3 changed, 4 for display only */
  type: number;
  /**
   * With type 4 the dragon is for display and must not be added to the player's dragons. With type
   * 2 it names the one to remove.
   */
  petInfo?: PetInfo;
}

/** 105204 */
export interface ResPetLvExpInfo {
  infoList: PetLvExpInfo[];
}

/** 105205 */
export interface ResPetSkillLvExpInfo {
  infoList: PetSkillLvExpInfo[];
}

/** 105206 */
export interface ResPetStudySkill {
  petId: bigint;
  /**
   * Comes also when nothing was learned, so update the points before looking at the skill.
   */
  skillCount: number;
  /** absent, or with id 0, if nothing was learned */
  skill?: PetSkillInfo;
}

/** 105207 */
export interface ResPetResetSkill {
  petId: bigint;
  skillCount: number;
  /**
   * The complete list after the reset, including the skills that were kept, so it replaces the old
   * one.
   */
  skillList: PetSkillInfo[];
}

/** 105208 */
export interface ResPetSkillUp {
  petId: bigint;
  /** before the advance */
  skillId: number;
  /** absent, or with id 0, if it failed */
  skill?: PetSkillInfo;
}

/** 105209 */
export interface ResPetMating {
  petId1: bigint;
  /**
   * The new count of the first parent. Each parent has its own count, and both must be stored.
   */
  mating1: number;
  petId2: bigint;
  mating2: number;
  egg?: EggInfo;
}

/** 105210 */
export interface ResPetAddMatingCount {
  petId: bigint;
  /**
   * Sent without a request of a matching name, so it can arrive for a dragon that the player is
   * not looking at.
   */
  matingCount: number;
}

/** 105211 */
export interface ResPetEvolve {
  petInfo?: PetInfo;
}

/** 105218 */
export interface ResPetFree {
  petIdList: bigint[];
}

/** 105219 */
export interface ResPetUpdateAtt {
  /**
   * Each entry holds a full set of attributes for one dragon, in contrast to ResPetLvExpInfo,
   * where 0 means unchanged.
   */
  attInfoList: PetAttAllInfo[];
}

/** 105220 */
export interface ResPetLock {
  petId: bigint;
  /**
   * The new state itself, so handling the answer twice does no harm, unlike ResEquipLock.
   */
  isLock: boolean;
}

/** 105221 */
export interface ResPetSpeedMating {
  petId: bigint;
  /** end of the registration, milliseconds; 0 when not registered */
  nextRegisterTime: bigint;
  /** a partner was found; the following fields are valid only then */
  isSuccess: boolean;
  /**
   * Valid only if a partner was found. Otherwise it reads 0, and storing it would reset the
   * dragon's count.
   */
  mating: number;
  eggInfo?: EggInfo;
}

/** 105222 */
export interface ResPetRegisterCancel {
  petId: bigint;
}

/** 105223 */
export interface ResPetMatingApplyBeReject {
  /**
   * Names the player's own dragon whose application was rejected. It comes without a request, so
   * the dragon's application time has to be cleared here.
   */
  petId: bigint;
}

/** 105224 */
export interface ResPetMatingSearch {
  registerList: PetRegisterInfo[];
}

/** 105225 */
export interface ResPetApplyMating {
  petId: bigint;
  /** milliseconds */
  nextApplyTime: bigint;
}

/** 105226 */
export interface ResPetRegister {
  petId: bigint;
  /** milliseconds */
  nextRegisterTime: bigint;
}

/** 105227 */
export interface ResPetMatingBazaar {
  registerList: PetRegisterInfo[];
}

/** 105228 */
export interface ResPetMatingStateNum {
  stateList: PetMatingStateNum[];
}

/** 105229 */
export interface ResPetMatingApplyTarget {
  info?: PetMyApplyInfo;
  /** lock items spent */
  lockNum: number;
  /**
   * What the player locked when applying, so the screen can show it again. 0 means that no skills
   * are locked.
   */
  lockSkillPetId: bigint;
  lockAttList: number[];
}

/** 105230 */
export interface ResPetMatingApplyList {
  petId: bigint;
  lockNum: number;
  lockSkillPetId: bigint;
  lockAttList: number[];
  /**
   * The locked settings before this list belong to the registered dragon and hold for every
   * applicant in it.
   */
  applyList: PetOthersApplyInfo[];
}

/** 105231 */
export interface ResPetMatingConsent {
  petId: bigint;
  /**
   * The dragon's new mating count. The egg that results is in eggInfo, which is optional.
   */
  mating: number;
  eggInfo?: EggInfo;
}

/** 105232 */
export interface ResPetMatingTimeout {
  /**
   * Has no request of a matching name. Neither the reason nor the partner is given, so just the
   * state of this dragon can be updated.
   */
  petId: bigint;
}

/** 105233 */
export interface ResPetHatch {
  petInfo?: PetInfo;
}

/** 121101 */
export interface ReqPkApply {
  toPlayerId: bigint;
  /** 0 free, 1 for gold, 2 for gems */
  pkType: number;
}

/** 121102 */
export interface ReqPkCancel {
  /** always the challenger */
  playerId: bigint;
}

/** 121103 */
export interface ReqPkFight {
  /** the challenger */
  playerId: bigint;
}

/** 121201 */
export interface ResPkApply {
  /** seconds left to respond */
  time: number;
}

/** 121202 */
export interface ResPkTargetApply {
  /**
   * The challenger. ReqPkFight and ReqPkCancel expect this id, also when the challenged player
   * sends them.
   */
  playerId: bigint;
  playerName: string;
  fashionBody: number;
  fashionBorder: number;
  pkType: number;
  force: number;
  lv: number;
  gender: number;
}

/** 121203 */
export type ResPkCancel = Record<never, never>;

/** 121204 */
export interface ResPkFightResult {
  /**
   * From the view of the player who receives it; the rewards follow in the list.
   */
  isWin: boolean;
  goodsList: Goods[];
}

/**
 * The player's own record. Amounts of currencies are not in it but in the attribute list that
 * comes with it in ResPlayerInfo.
 */
export interface PlayerInfo {
  userId: bigint;
  playerId: bigint;
  playerName: string;
  /** seconds */
  createTime: number;
  /** 0 female, 1 male */
  gender: number;
  clansName: string;
  /** recharge tiers already paid */
  payList: number[];
  /** gates whose first reward is unclaimed */
  sceneAwardList: number[];
  /** VIP levels whose gift is claimed */
  vipAwardList: number[];
}

export interface PlayerAttribute {
  attType: number;
  /**
   * A total in ResPlayerInfo and ResAttribute, but a signed change in ResAttributeUp. With 100n in
   * hand, 30n leads to 30n in the first case and to 130n in the second.
   */
  attValue: bigint;
}

/** 102101 */
export interface ReqGacha {
  /** 0 gold, 1 gems */
  type: number;
  /** 0 free, 1 once, 2 ten times */
  numType: number;
}

/** 102102 */
export interface ReqGuideUpdate {
  /**
   * No answer of a matching name exists, so the client cannot wait for a confirmation.
   */
  guideId: number;
}

/** 102103 */
export interface ReqSetGameSetting {
  /** 1 refuses duels */
  isRejectPk: number;
}

/** 102104 */
export interface ReqVipAward {
  /** 1 daily gift, 2 gift of a VIP level */
  type: number;
  /**
   * Matters with type 2, where it names the level whose gift is claimed.
   */
  vipId: number;
}

/** 102105 */
export type ReqOnlineReward = Record<never, never>;

/** 102106 */
export interface ReqForceReward {
  sid: number;
}

/** 102107 */
export interface ReqCdkReward {
  cdk: string;
}

/** 102108 */
export type ReqGemToGold = Record<never, never>;

/** 102109 */
export type ReqForceRank = Record<never, never>;

/** 102201: the player's record after login or role creation */
export interface ResPlayerInfo {
  /**
   * Optional, while the attribute list is typed as present, so check it before taking over the
   * name and the lists of claims.
   */
  playerInfo?: PlayerInfo;
  playerAttributeList: PlayerAttribute[];
}

/** 102202: general success */
export interface ResSucceed {
  /**
   * The code tells which action succeeded. ServerResSuccessed fires an event for 20001 and passes
   * the other codes on without one.
   */
  code: number;
}

/** 102203: general refusal */
export interface ResFailure {
  /**
   * ServerResFailure looks up a text by this number. It does not name the refused request, so the
   * whole list of waiting requests is released.
   */
  code: number;
}

/** 102204: new values of attributes */
export interface ResAttribute {
  /**
   * Just the attributes that changed, so merge them by attType and keep the others.
   */
  playerAttributeList: PlayerAttribute[];
}

/** 102205: signed changes of attributes */
export interface ResAttributeUp {
  /**
   * Add these values. Writing them over the old ones, as is right for ResAttribute, would replace
   * a balance by its last change.
   */
  playerAttributeList: PlayerAttribute[];
}

/** 102206 */
export interface ResGacha {
  goodsList: Goods[];
  equipList: EquipInfo[];
  warList: WarInfo[];
  petList: PetInfo[];
  /** given with every draw */
  finalGoodsList: Goods[];
}

/** 102207 */
export interface ResSetGameSetting {
  isRejectPk: number;
}

/** 102208 */
export interface ResVipAward {
  /**
   * Uses the types of ReqVipAward: 1 for the daily gift, 2 for the gift of a level.
   */
  type: number;
  vipId: number;
}

/** 102209 */
export interface ResOnlineRewardInfo {
  /** the current step, 0 when all are done */
  sid: number;
  /** seconds until it can be claimed */
  time: number;
}

/** 102210 */
export interface ResForceRewardInfo {
  /** 0 after login, 1 after a claim */
  type: number;
  /** seconds until the offer ends */
  time: number;
  /** after login all claimed rows, else the one just claimed */
  getList: number[];
}

/** 102211 */
export interface ResCdkReward {
  goods: Goods[];
  /**
   * Kinds of equipment without ids of pieces, so they are enough to show the reward. The pieces
   * themselves come through the bag messages.
   */
  equipConfigidList: number[];
  warConfigidList: number[];
}

/** 102212 */
export interface ResGemToGold {
  /** exchanges made today */
  times: number;
  golds: number;
}

/** 102213 */
export interface ResForceRank {
  selfRank: number;
  rankList: RankPlayerInfo[];
}

/**
 * A reward for activity points, used by the daily quests and by the clan quests.
 */
export interface QuestActiveInfo {
  activeId: number;
  /** 0 not achieved, 1 claimable, 2 claimed */
  state: number;
}

/**
 * A daily or clan quest with its state. The text and the goal are not sent, so they need a lookup
 * by questId.
 */
export interface QuestEveryDayInfo {
  questId: number;
  targetValue: number;
  /** 0 not achieved, 1 claimable, 2 claimed */
  state: number;
}

/** 117101 */
export type ReqQuestMainAward = Record<never, never>;

/** 117102 */
export interface ReqQuestEveryDayAward {
  questId: number;
}

/** 117103 */
export interface ReqQuestEveryDayActiveAward {
  activeId: number;
}

/** 117104 */
export type ReqQuestEveryDayInfo = Record<never, never>;

/** 117201 */
export interface ResQuestMainInfo {
  /** 0 when all are done */
  questId: number;
  targetValue: number;
  isFinish: boolean;
}

/** 117202 */
export interface ResQuestMainAward {
  /**
   * The quest just rewarded. The next one follows in nextQuestId, so the view can move on without
   * waiting for ResQuestMainInfo.
   */
  questId: number;
  goodsList: Goods[];
  /** 0 when none is left */
  nextQuestId: number;
  targetValue: number;
  isFinish: boolean;
}

/** 117203 */
export interface ResQuestEveryDayInfo {
  active: number;
  activeList: QuestActiveInfo[];
  questList: QuestEveryDayInfo[];
}

/** 117204 */
export interface ResQuestEveryDayNewMsg {
  /**
   * Just a hint for a marker. The quests themselves have to be requested.
   */
  isNewMsg: boolean;
}

/** 117205 */
export interface ResQuestEveryDayAward {
  questId: number;
  state: number;
  active: number;
  exp: number;
  gold: number;
  gems: number;
  /**
   * Sent again with every claim, since the new points can change the state of several rewards.
   * Replace the old list.
   */
  activeList: QuestActiveInfo[];
}

/** 117206 */
export interface ResQuestEveryDayActiveAward {
  activeInfo?: QuestActiveInfo;
  goodsList: Goods[];
}

/**
 * An offer in a shop. What is left to buy is sent, not what was bought: with maxBuyNum 5 and
 * buyNum 2, three purchases have been made.
 */
export interface ShopGoodsInfo {
  /**
   * Identifies the offer and is a bigint, unlike configId, which tells the kind of item.
   */
  goodsId: bigint;
  configId: number;
  num: number;
  moneyType: number;
  money: number;
  /** purchases left */
  buyNum: number;
  maxBuyNum: number;
}

/** 115101 */
export interface ReqShopInfo {
  id: number;
}

/** 115102 */
export interface ReqShopRefresh {
  id: number;
}

/** 115103 */
export interface ReqShopBuy {
  id: number;
  /**
   * Distinguishes waiting purchases. In the tests a second tap on the same goods is held back,
   * while a purchase of other goods goes through.
   */
  goodsId: bigint;
}

/** 115201 */
export interface ResShopInfo {
  id: number;
  /** refreshes made today */
  reNum: number;
  /**
   * A refresh brings a whole new list through this message, as messageNames has no ResShopRefresh.
   */
  goodsList: ShopGoodsInfo[];
}

/** 115202 */
export interface ResShopBuy {
  id: number;
  /**
   * The offer after the purchase. Replace the old one by goodsId, so that buyNum is current.
   */
  goods?: ShopGoodsInfo;
}

/**
 * A step from one skill to the next. ReqUpSkill sends it and ResUpSkill returns it, so the client
 * can replace skillId by toSkillId.
 */
export interface SkillUpInfo {
  /** 0 for a new skill */
  skillId: number;
  toSkillId: number;
}

/**
 * A slot for a skill in fights. Its gridId is a bigint, while PetGridInfo.gridId is a number, so
 * 1n and 1 do not meet as keys of one Map.
 */
export interface GridInfo {
  gridId: bigint;
  /** 0 for an empty slot */
  skillId: number;
}

/** 107101 */
export type ReqAllSkillInfo = Record<never, never>;

/** 107102 */
export type ReqFightSkillList = Record<never, never>;

/** 107103 */
export interface ReqUpSkill {
  /**
   * Several steps in one request, so the player can spend a number of points and confirm them
   * once.
   */
  skillList: SkillUpInfo[];
}

/** 107104 */
export type ReqResetSkill = Record<never, never>;

/** 107105 */
export interface ReqAlterGridSkill {
  /** 1 PvE, 2 PvP */
  type: number;
  /**
   * The slot and its new skill. With skillId 0 the slot is emptied.
   */
  grid?: GridInfo;
}

/** 107201 */
export interface ResAllSkillInfo {
  /** points left */
  skillCount: number;
  /**
   * A list in spite of its singular name: the ids of the learned skills.
   */
  skillId: number[];
}

/** 107202 */
export interface ResFightSkillList {
  /**
   * The lineups for PvE and PvP are separate. Changing one leaves the other alone, and the type in
   * ReqAlterGridSkill selects it.
   */
  pveGridList: GridInfo[];
  pvpGridList: GridInfo[];
}

/** 107203 */
export interface ResUpSkill {
  skillCount: number;
  skillList: SkillUpInfo[];
}

/** 107204 */
export interface ResResetSkill {
  /**
   * The points after the reset. The learned skills are not listed, so the client has to clear them
   * itself.
   */
  skillCount: number;
}

/** 107205 */
export interface ResAlterGridSkill {
  type: number;
  grid?: GridInfo;
}

export interface SkinPetInfo {
  skinId: number;
  /** 1 activated, 2 claimed */
  state: number;
}

/** 125101 */
export interface ReqSkinInfo {
  /**
   * ReqSkinPetInfo has the same shape, so the compiler accepts one for the other. The id decides
   * whether the overview or just one species is sent.
   */
  petConfigId: number;
}

/** 125102 */
export interface ReqSkinPetInfo {
  petConfigId: number;
}

/** 125103 */
export interface ReqSkinAward {
  skinId: number;
}

/** 125104 */
export interface ReqSkinActivateAward {
  /**
   * A target of the collection, named by its count. ResSkinInfo gives the highest one claimed,
   * which is the value to compare with.
   */
  awardCount: number;
}

/** 125201 */
export type ResSkinNewMsg = Record<never, never>;

/** 125202 */
export interface ResSkinInfo {
  petConfigId: number;
  /** highest target claimed */
  awardCount: number;
  skinList: SkinPetInfo[];
  /** species collected */
  activateList: number[];
  /** species with a claimable reward */
  newMsgList: number[];
}

/** 125203 */
export interface ResSkinPetInfo {
  petConfigId: number;
  /**
   * The skins of one species. ResSkinInfo contains the same two fields and more, so both can
   * update the view through one routine.
   */
  skinList: SkinPetInfo[];
}

/** 125204 */
export interface ResSkinAward {
  skinId: number;
}

/** 125205 */
export interface ResSkinActivateAward {
  awardCount: number;
}

/**
 * An opponent with the force and the picture of its dragons. The two lists run parallel, so
 * position 0 in both belongs to the same dragon.
 */
export interface TfMousterInfo {
  id: bigint;
  configId: number;
  isWin: boolean;
  forceList: number[];
  imageList: number[];
}

/** 120101 */
export type ReqTfInfo = Record<never, never>;

/** 120102 */
export interface ReqTfFight {
  id: bigint;
}

/** 120103 */
export type ReqTfRefresh = Record<never, never>;

/** 120201 */
export interface ResTfInfo {
  /**
   * A counter for the fights. ResTfFight brings it again after a fight, and ResTfRefresh leaves it
   * out, so keep the old value then.
   */
  atkNum: number;
  refreshNum: number;
  infoList: TfMousterInfo[];
}

/** 120202 */
export interface ResTfFight {
  isWin: boolean;
  atkNum: number;
  /**
   * The opponent after the fight, to replace the entry in infoList.
   */
  info?: TfMousterInfo;
}

/** 120203 */
export interface ResTfRefresh {
  refreshNum: number;
  infoList: TfMousterInfo[];
}

/**
 * A game server as the gate offers it. Its ip and port are the two arguments that the manager's
 * connect() takes to change from the gate to the game.
 */
export interface Gate2ClientServerInfo {
  serverId: number;
  serverName: string;
  port: number;
  ip: string;
  /** 0 maintenance, 1 full, 2 recommended */
  state: number;
}

export interface G2CNoticeInfo {
  title: string;
  content: string;
}

/** 202102 */
export interface ReqRegisterUser {
  /**
   * The answer to this and to the other account requests is a ResUserCode, as messageNames has no
   * other answer with a login state.
   */
  userName: string;
  userPass: string;
}

/** 202103 */
export interface ReqUserLogin {
  userName: string;
  userPass: string;
}

/** 202104: login through a channel of the native shell */
export interface ReqUserQuickLogin {
  /**
   * A number here. The tests pass the string '7' to the sender and find 7 in the message, so the
   * sender converts it.
   */
  agentId: number;
  channelId: string;
  channelUid: string;
  token: string;
}

/** 202105 */
export interface ReqUserQuickIOSLogin {
  agentId: number;
  channelUid: string;
  token: string;
}

/** 202201 */
export interface ResUserCode {
  /** 1 success, 2 to 7 reasons for the refusal */
  state: number;
  /** session code for the game server */
  code: string;
}

/** 202203 */
export interface ResServerList {
  /**
   * Servers under maintenance are listed too, so check the state before connecting.
   */
  serverInfoList: Gate2ClientServerInfo[];
}

/** 202204 */
export interface ResNotice2Client {
  noticeInfo?: G2CNoticeInfo;
}

/**
 * An item of its own kind in the bag, beside equipment and eggs. It has no amount, so two of one
 * kind are two records with different warId.
 */
export interface WarInfo {
  warId: bigint;
  configId: number;
}

/**
 * Connects the name of a message with its type, so that a function with a parameter of type keyof
 * Messages can infer the fields from the name. It also holds records such as Goods that are parts
 * of messages and have no id in messageNames.
 */
export interface Messages {
  ActivityInfo: ActivityInfo;
  ActivityLimitGoodsInfo: ActivityLimitGoodsInfo;
  ActivityConsumeRewardInfo: ActivityConsumeRewardInfo;
  ActivityRankInfo: ActivityRankInfo;
  FixedPayInfo: FixedPayInfo;
  ReqActivityList: ReqActivityList;
  ReqActivityInfo: ReqActivityInfo;
  ReqActivityLimitShopBuy: ReqActivityLimitShopBuy;
  ReqActivityConsumeAward: ReqActivityConsumeAward;
  ReqActivityConsumeServerAward: ReqActivityConsumeServerAward;
  ReqActivitySignUp: ReqActivitySignUp;
  ReqActivitySignUpAddUp: ReqActivitySignUpAddUp;
  ReqActivityEveryDayPayAward: ReqActivityEveryDayPayAward;
  ReqActivityFirstPayAward: ReqActivityFirstPayAward;
  ReqActivityTotalDayLoginAward: ReqActivityTotalDayLoginAward;
  ReqActivityTotalPayAward: ReqActivityTotalPayAward;
  ReqActivityFixedPayAward: ReqActivityFixedPayAward;
  ReqActivityLevelReward: ReqActivityLevelReward;
  ResActivityList: ResActivityList;
  ResActivityLimitShopInfo: ResActivityLimitShopInfo;
  ResActivityLimitShopBuy: ResActivityLimitShopBuy;
  ResActivityConsumeSoloInfo: ResActivityConsumeSoloInfo;
  ResActivityConsumeAward: ResActivityConsumeAward;
  ResActivityConsumeServerInfo: ResActivityConsumeServerInfo;
  ResActivityConsumeServerAward: ResActivityConsumeServerAward;
  ResActivityConsumeSoloRankInfo: ResActivityConsumeSoloRankInfo;
  ResActivitySignUpInfo: ResActivitySignUpInfo;
  ResActivitySignUp: ResActivitySignUp;
  ResActivitySignUpAddUp: ResActivitySignUpAddUp;
  ResActivityEveryDayPayInfo: ResActivityEveryDayPayInfo;
  ResActivityEveryDayPayAward: ResActivityEveryDayPayAward;
  ResActivityFirstPayAward: ResActivityFirstPayAward;
  ResActivityTotalDayLoginInfo: ResActivityTotalDayLoginInfo;
  ResActivityTotalDayLoginAward: ResActivityTotalDayLoginAward;
  ResActivityTotalPayInfo: ResActivityTotalPayInfo;
  ResActivityTotalPayAward: ResActivityTotalPayAward;
  ResActivityPaySoloRankInfo: ResActivityPaySoloRankInfo;
  ResActivityFixedPayInfo: ResActivityFixedPayInfo;
  ResActivityFixedPayAward: ResActivityFixedPayAward;
  ResActivityLevelRewardInfo: ResActivityLevelRewardInfo;
  ResActivityLevelReward: ResActivityLevelReward;
  AltarPetAtt: AltarPetAtt;
  ReqAltarInfo: ReqAltarInfo;
  ReqAltarUp: ReqAltarUp;
  ResAltarInfo: ResAltarInfo;
  ResAltarUp: ResAltarUp;
  Goods: Goods;
  PropInfo: PropInfo;
  AttAllInfo: AttAllInfo;
  RankPlayerInfo: RankPlayerInfo;
  ArenaFighterInfo: ArenaFighterInfo;
  ArenaDefLogInfo: ArenaDefLogInfo;
  ReqArenaInfo: ReqArenaInfo;
  ReqArenaMatch: ReqArenaMatch;
  ReqArenaBuyNum: ReqArenaBuyNum;
  ReqArenaFight: ReqArenaFight;
  ReqArenaDefLog: ReqArenaDefLog;
  ReqArenaRank: ReqArenaRank;
  ResArenaInfo: ResArenaInfo;
  ResArenaMatch: ResArenaMatch;
  ResArenaBuyNum: ResArenaBuyNum;
  ResArenaResult: ResArenaResult;
  ResArenaDefLog: ResArenaDefLog;
  ResArenaRank: ResArenaRank;
  BossInfo: BossInfo;
  BossRankInfo: BossRankInfo;
  ReqBossListInfo: ReqBossListInfo;
  ReqBossInfo: ReqBossInfo;
  ReqBossChallenge: ReqBossChallenge;
  ReqBossRank: ReqBossRank;
  ResBossListInfo: ResBossListInfo;
  ResBossInfo: ResBossInfo;
  ResBossRank: ResBossRank;
  ChatInfo: ChatInfo;
  NoticeInfo: NoticeInfo;
  ReqChatRecord: ReqChatRecord;
  ReqChat: ReqChat;
  ReqChatLookEquip: ReqChatLookEquip;
  ReqChatLookPet: ReqChatLookPet;
  ResChatRecord: ResChatRecord;
  ResChat: ResChat;
  ResChatNotice: ResChatNotice;
  ResChatLookEquip: ResChatLookEquip;
  ResChatLookPet: ResChatLookPet;
  ClansInfo: ClansInfo;
  MemberSimpleInfo: MemberSimpleInfo;
  MemberInfo: MemberInfo;
  ClansApplyInfo: ClansApplyInfo;
  ClansDonateInfo: ClansDonateInfo;
  ClansDonateLogInfo: ClansDonateLogInfo;
  ClansBuildInfo: ClansBuildInfo;
  ReqClansCreate: ReqClansCreate;
  ReqClansEnterInfo: ReqClansEnterInfo;
  ReqClansSearch: ReqClansSearch;
  ReqClansApplyJoin: ReqClansApplyJoin;
  ReqClansMemberInfo: ReqClansMemberInfo;
  ReqClansMemberListInfo: ReqClansMemberListInfo;
  ReqClansApplyList: ReqClansApplyList;
  ReqClansCheckApply: ReqClansCheckApply;
  ReqClansCheckInfo: ReqClansCheckInfo;
  ReqClansCheckSetting: ReqClansCheckSetting;
  ReqClansChangeJob: ReqClansChangeJob;
  ReqClansChangeMaster: ReqClansChangeMaster;
  ReqClansQuit: ReqClansQuit;
  ReqClansDelete: ReqClansDelete;
  ReqClansRecruit: ReqClansRecruit;
  ReqClansNoticeInfo: ReqClansNoticeInfo;
  ReqClansNoticeMore: ReqClansNoticeMore;
  ReqClansNoticeChange: ReqClansNoticeChange;
  ReqClansDonate: ReqClansDonate;
  ReqClansGetDonateReward: ReqClansGetDonateReward;
  ReqClansBuildInfo: ReqClansBuildInfo;
  ReqClansBuildUp: ReqClansBuildUp;
  ReqClansQuestInfo: ReqClansQuestInfo;
  ReqClansQuestAward: ReqClansQuestAward;
  ReqClansQuestActiveAward: ReqClansQuestActiveAward;
  ReqClansListRefresh: ReqClansListRefresh;
  ReqClansBossListInfo: ReqClansBossListInfo;
  ReqClansBossInfo: ReqClansBossInfo;
  ReqClansBossChallenge: ReqClansBossChallenge;
  ReqClansBossRank: ReqClansBossRank;
  ReqClansRank: ReqClansRank;
  ResClansEnterInfo: ResClansEnterInfo;
  ResClansList: ResClansList;
  ResClansSearch: ResClansSearch;
  ResClansMemberInfo: ResClansMemberInfo;
  ResClansMemberListInfo: ResClansMemberListInfo;
  ResClansApplyList: ResClansApplyList;
  ResClansCheckApply: ResClansCheckApply;
  ResClansCheckInfo: ResClansCheckInfo;
  ResClansChangeJob: ResClansChangeJob;
  ResClansChangeMaster: ResClansChangeMaster;
  ResClansNoticeInfo: ResClansNoticeInfo;
  ResClansNoticeMore: ResClansNoticeMore;
  ResClansNoticeChange: ResClansNoticeChange;
  ResClansDonate: ResClansDonate;
  ResClansGetDonateReward: ResClansGetDonateReward;
  ResClansBuildInfo: ResClansBuildInfo;
  ResClansBuildUp: ResClansBuildUp;
  ResClansQuestInfo: ResClansQuestInfo;
  ResClansQuestNewMsg: ResClansQuestNewMsg;
  ResClansQuestAward: ResClansQuestAward;
  ResClansQuestActiveAward: ResClansQuestActiveAward;
  ResClansListRefresh: ResClansListRefresh;
  ResClansBossListInfo: ResClansBossListInfo;
  ResClansBossInfo: ResClansBossInfo;
  ResClansBossRank: ResClansBossRank;
  ResClansRank: ResClansRank;
  DrillGridInfo: DrillGridInfo;
  ReqDrillNewMsg: ReqDrillNewMsg;
  ReqDrillGridInfo: ReqDrillGridInfo;
  ReqDrillPet: ReqDrillPet;
  ReqDrillPetEnd: ReqDrillPetEnd;
  ResDrillNewMsg: ResDrillNewMsg;
  ResDrillGridInfo: ResDrillGridInfo;
  ResDrillPetEnd: ResDrillPetEnd;
  EquipAttInfo: EquipAttInfo;
  EquipInfo: EquipInfo;
  ReqEquipMake: ReqEquipMake;
  ReqEquipLoading: ReqEquipLoading;
  ReqEquipUnLoading: ReqEquipUnLoading;
  ReqEquipLock: ReqEquipLock;
  ReqEquipAttAdd: ReqEquipAttAdd;
  ReqEquipSplit: ReqEquipSplit;
  ResEquipMake: ResEquipMake;
  ResEquipLoading: ResEquipLoading;
  ResEquipUnLoading: ResEquipUnLoading;
  ResEquipLock: ResEquipLock;
  ResEquipAttAdd: ResEquipAttAdd;
  ResEquipSplit: ResEquipSplit;
  ExpeditionEnemyInfo: ExpeditionEnemyInfo;
  ExpeditionEnemyPetInfo: ExpeditionEnemyPetInfo;
  ExpeditionPetInfo: ExpeditionPetInfo;
  ReqExpeditionInfo: ReqExpeditionInfo;
  ReqExpeditionChange: ReqExpeditionChange;
  ReqExpeditionAtkInfo: ReqExpeditionAtkInfo;
  ReqExpeditionFight: ReqExpeditionFight;
  ReqExpeditionAward: ReqExpeditionAward;
  ResExpeditionInfo: ResExpeditionInfo;
  ResExpeditionChange: ResExpeditionChange;
  ResExpeditionAtkInfo: ResExpeditionAtkInfo;
  ResExpeditionAward: ResExpeditionAward;
  FighterPlayerInfo: FighterPlayerInfo;
  FighterPetInfo: FighterPetInfo;
  BuffInfo: BuffInfo;
  SpriteInfo: SpriteInfo;
  AtkInfo: AtkInfo;
  VsInfo: VsInfo;
  FightLogInfo: FightLogInfo;
  ReqFightLogInfo: ReqFightLogInfo;
  ResFightLogInfo: ResFightLogInfo;
  FriendGiftInfo: FriendGiftInfo;
  FriendInfo: FriendInfo;
  FriendPetInfo: FriendPetInfo;
  FriendMoreInfo: FriendMoreInfo;
  ReqFriendPush: ReqFriendPush;
  ReqFriendSearch: ReqFriendSearch;
  ReqFriendApply: ReqFriendApply;
  ReqFriendOperation: ReqFriendOperation;
  ReqFriendMoreInfo: ReqFriendMoreInfo;
  ReqFriendGift: ReqFriendGift;
  ReqFriendAllInfo: ReqFriendAllInfo;
  ReqFriendFight: ReqFriendFight;
  ReqFriendChat: ReqFriendChat;
  ResFriendPush: ResFriendPush;
  ResFriendSearch: ResFriendSearch;
  ResFriendApply: ResFriendApply;
  ResFriendOperation: ResFriendOperation;
  ResFriendMoreInfo: ResFriendMoreInfo;
  ResFriendGift: ResFriendGift;
  ResFriendAllInfo: ResFriendAllInfo;
  ResFriendChatFail: ResFriendChatFail;
  ResFriendChat: ResFriendChat;
  ReqGMComm: ReqGMComm;
  ReqLogin: ReqLogin;
  /**
   * The constants in Protocol are spelled differently: the heartbeat is sent as REQ_SERV_HERT and
   * travels under 101102, the id of this message.
   */
  ReqHeart: ReqHeart;
  ReqCreatePlayer: ReqCreatePlayer;
  ResHeart: ResHeart;
  ResError: ResError;
  ResSubstitute: ResSubstitute;
  MailBean: MailBean;
  ReqOpenMail: ReqOpenMail;
  ReqMailAward: ReqMailAward;
  ReqMailDelete: ReqMailDelete;
  ResMailInfo: ResMailInfo;
  ResMailAward: ResMailAward;
  ResMailDelete: ResMailDelete;
  ReqMapNormalFight: ReqMapNormalFight;
  ReqTrueFightEnd: ReqTrueFightEnd;
  ReqMapSceneFight: ReqMapSceneFight;
  ReqMapSpeedFight: ReqMapSpeedFight;
  ReqMapSweepFight: ReqMapSweepFight;
  ReqMapBuySweep: ReqMapBuySweep;
  ReqMapChangeScene: ReqMapChangeScene;
  ReqMapNormalFightEnd: ReqMapNormalFightEnd;
  ReqMapSceneRank: ReqMapSceneRank;
  ResMapNormalFight: ResMapNormalFight;
  ResOffLineAwardInfo: ResOffLineAwardInfo;
  ResFightEnd: ResFightEnd;
  ResMapSceneRank: ResMapSceneRank;
  ReqUse: ReqUse;
  ResPackAllInfo: ResPackAllInfo;
  ResPropInfo: ResPropInfo;
  ResEquipInfo: ResEquipInfo;
  ResWarInfo: ResWarInfo;
  ResEggInfo: ResEggInfo;
  ResOpenBox: ResOpenBox;
  ReqPay: ReqPay;
  ReqPayIOS: ReqPayIOS;
  ResPay: ResPay;
  ResPaySuccess: ResPaySuccess;
  PetSkillInfo: PetSkillInfo;
  PetInfo: PetInfo;
  EggInfo: EggInfo;
  PetGridInfo: PetGridInfo;
  PetLvExpInfo: PetLvExpInfo;
  PetSkillLvExpInfo: PetSkillLvExpInfo;
  PetAttAllInfo: PetAttAllInfo;
  PetRegisterInfo: PetRegisterInfo;
  PetOthersApplyInfo: PetOthersApplyInfo;
  PetMyApplyInfo: PetMyApplyInfo;
  PetMatingStateNum: PetMatingStateNum;
  ReqPetRandomCreate: ReqPetRandomCreate;
  ReqPetAlterGrid: ReqPetAlterGrid;
  ReqPetFeed: ReqPetFeed;
  ReqPetCompound: ReqPetCompound;
  ReqPetStudySkill: ReqPetStudySkill;
  ReqPetResetSkill: ReqPetResetSkill;
  ReqPetSkillUp: ReqPetSkillUp;
  ReqPetMating: ReqPetMating;
  ReqPetEvolve: ReqPetEvolve;
  ReqPetHatch: ReqPetHatch;
  ReqPetFree: ReqPetFree;
  ReqPetLock: ReqPetLock;
  ReqPetSpeedMating: ReqPetSpeedMating;
  ReqPetRegisterCancel: ReqPetRegisterCancel;
  ReqPetMatingSearch: ReqPetMatingSearch;
  ReqPetApplyMating: ReqPetApplyMating;
  ReqPetApplyMatingCancel: ReqPetApplyMatingCancel;
  ReqPetRegister: ReqPetRegister;
  ReqPetMatingBazaar: ReqPetMatingBazaar;
  ReqPetMatingStateNum: ReqPetMatingStateNum;
  ReqPetMatingApplyTarget: ReqPetMatingApplyTarget;
  ReqPetMatingApplyList: ReqPetMatingApplyList;
  ReqPetMatingConsent: ReqPetMatingConsent;
  ResPetAllInfo: ResPetAllInfo;
  ResPetGridInfo: ResPetGridInfo;
  ResPetInfo: ResPetInfo;
  ResPetLvExpInfo: ResPetLvExpInfo;
  ResPetSkillLvExpInfo: ResPetSkillLvExpInfo;
  ResPetStudySkill: ResPetStudySkill;
  ResPetResetSkill: ResPetResetSkill;
  ResPetSkillUp: ResPetSkillUp;
  ResPetMating: ResPetMating;
  ResPetAddMatingCount: ResPetAddMatingCount;
  ResPetEvolve: ResPetEvolve;
  ResPetFree: ResPetFree;
  ResPetUpdateAtt: ResPetUpdateAtt;
  ResPetLock: ResPetLock;
  ResPetSpeedMating: ResPetSpeedMating;
  ResPetRegisterCancel: ResPetRegisterCancel;
  ResPetMatingApplyBeReject: ResPetMatingApplyBeReject;
  ResPetMatingSearch: ResPetMatingSearch;
  ResPetApplyMating: ResPetApplyMating;
  ResPetRegister: ResPetRegister;
  ResPetMatingBazaar: ResPetMatingBazaar;
  ResPetMatingStateNum: ResPetMatingStateNum;
  ResPetMatingApplyTarget: ResPetMatingApplyTarget;
  ResPetMatingApplyList: ResPetMatingApplyList;
  ResPetMatingConsent: ResPetMatingConsent;
  ResPetMatingTimeout: ResPetMatingTimeout;
  ResPetHatch: ResPetHatch;
  ReqPkApply: ReqPkApply;
  ReqPkCancel: ReqPkCancel;
  ReqPkFight: ReqPkFight;
  ResPkApply: ResPkApply;
  ResPkTargetApply: ResPkTargetApply;
  ResPkCancel: ResPkCancel;
  ResPkFightResult: ResPkFightResult;
  PlayerInfo: PlayerInfo;
  PlayerAttribute: PlayerAttribute;
  ReqGacha: ReqGacha;
  ReqGuideUpdate: ReqGuideUpdate;
  ReqSetGameSetting: ReqSetGameSetting;
  ReqVipAward: ReqVipAward;
  ReqOnlineReward: ReqOnlineReward;
  ReqForceReward: ReqForceReward;
  ReqCdkReward: ReqCdkReward;
  ReqGemToGold: ReqGemToGold;
  ReqForceRank: ReqForceRank;
  ResPlayerInfo: ResPlayerInfo;
  ResSucceed: ResSucceed;
  /**
   * Decoded under Protocol.RESP_OPREATE_FAIL. Search for both spellings before changing how
   * refusals are handled.
   */
  ResFailure: ResFailure;
  ResAttribute: ResAttribute;
  ResAttributeUp: ResAttributeUp;
  ResGacha: ResGacha;
  ResSetGameSetting: ResSetGameSetting;
  ResVipAward: ResVipAward;
  ResOnlineRewardInfo: ResOnlineRewardInfo;
  ResForceRewardInfo: ResForceRewardInfo;
  ResCdkReward: ResCdkReward;
  ResGemToGold: ResGemToGold;
  ResForceRank: ResForceRank;
  QuestActiveInfo: QuestActiveInfo;
  QuestEveryDayInfo: QuestEveryDayInfo;
  ReqQuestMainAward: ReqQuestMainAward;
  ReqQuestEveryDayAward: ReqQuestEveryDayAward;
  ReqQuestEveryDayActiveAward: ReqQuestEveryDayActiveAward;
  ReqQuestEveryDayInfo: ReqQuestEveryDayInfo;
  ResQuestMainInfo: ResQuestMainInfo;
  ResQuestMainAward: ResQuestMainAward;
  ResQuestEveryDayInfo: ResQuestEveryDayInfo;
  ResQuestEveryDayNewMsg: ResQuestEveryDayNewMsg;
  ResQuestEveryDayAward: ResQuestEveryDayAward;
  ResQuestEveryDayActiveAward: ResQuestEveryDayActiveAward;
  ShopGoodsInfo: ShopGoodsInfo;
  ReqShopInfo: ReqShopInfo;
  ReqShopRefresh: ReqShopRefresh;
  ReqShopBuy: ReqShopBuy;
  ResShopInfo: ResShopInfo;
  ResShopBuy: ResShopBuy;
  SkillUpInfo: SkillUpInfo;
  GridInfo: GridInfo;
  ReqAllSkillInfo: ReqAllSkillInfo;
  ReqFightSkillList: ReqFightSkillList;
  ReqUpSkill: ReqUpSkill;
  ReqResetSkill: ReqResetSkill;
  ReqAlterGridSkill: ReqAlterGridSkill;
  ResAllSkillInfo: ResAllSkillInfo;
  ResFightSkillList: ResFightSkillList;
  ResUpSkill: ResUpSkill;
  ResResetSkill: ResResetSkill;
  ResAlterGridSkill: ResAlterGridSkill;
  SkinPetInfo: SkinPetInfo;
  ReqSkinInfo: ReqSkinInfo;
  ReqSkinPetInfo: ReqSkinPetInfo;
  ReqSkinAward: ReqSkinAward;
  ReqSkinActivateAward: ReqSkinActivateAward;
  ResSkinNewMsg: ResSkinNewMsg;
  ResSkinInfo: ResSkinInfo;
  ResSkinPetInfo: ResSkinPetInfo;
  ResSkinAward: ResSkinAward;
  ResSkinActivateAward: ResSkinActivateAward;
  TfMousterInfo: TfMousterInfo;
  ReqTfInfo: ReqTfInfo;
  ReqTfFight: ReqTfFight;
  ReqTfRefresh: ReqTfRefresh;
  ResTfInfo: ResTfInfo;
  ResTfFight: ResTfFight;
  ResTfRefresh: ResTfRefresh;
  Gate2ClientServerInfo: Gate2ClientServerInfo;
  G2CNoticeInfo: G2CNoticeInfo;
  ReqRegisterUser: ReqRegisterUser;
  ReqUserLogin: ReqUserLogin;
  ReqUserQuickLogin: ReqUserQuickLogin;
  ReqUserQuickIOSLogin: ReqUserQuickIOSLogin;
  /**
   * Decoded under Protocol.RESP_USER_LOGIN. State 1 reaches the login callback, and a refused
   * state is announced through LOGIN_REFUSED.
   */
  ResUserCode: ResUserCode;
  ResServerList: ResServerList;
  ResNotice2Client: ResNotice2Client;
  WarInfo: WarInfo;
}

/** The files of the schemas, without their ending. */
export const schemaNames = [
  'activityMessage',
  'altarMessage',
  'apublicBean',
  'arenaMessage',
  'bossMessage',
  'chatMessage',
  'clansMessage',
  'drillMessage',
  'equipMessage',
  'expeditionMessage',
  'fightMessage',
  'friendMessage',
  'gmMessage',
  'loginMessage',
  'mailMessage',
  'mapMessage',
  'packMessage',
  'payMessage',
  'petMessage',
  'pkMessage',
  'playerMessage',
  'questMessage',
  'shopMessage',
  'skillMessage',
  'skinMessage',
  'tfMessage',
  'userMessage',
  'warMessage',
] as const;

/** Which message travels under an id. */
export const messageNames = {
  101101: 'ReqLogin',
  101102: 'ReqHeart',
  101103: 'ReqCreatePlayer',
  101201: 'ResHeart',
  101202: 'ResError',
  101203: 'ResSubstitute',
  102101: 'ReqGacha',
  102102: 'ReqGuideUpdate',
  102103: 'ReqSetGameSetting',
  102104: 'ReqVipAward',
  102105: 'ReqOnlineReward',
  102106: 'ReqForceReward',
  102107: 'ReqCdkReward',
  102108: 'ReqGemToGold',
  102109: 'ReqForceRank',
  102201: 'ResPlayerInfo',
  102202: 'ResSucceed',
  102203: 'ResFailure',
  102204: 'ResAttribute',
  102205: 'ResAttributeUp',
  102206: 'ResGacha',
  102207: 'ResSetGameSetting',
  102208: 'ResVipAward',
  102209: 'ResOnlineRewardInfo',
  102210: 'ResForceRewardInfo',
  102211: 'ResCdkReward',
  102212: 'ResGemToGold',
  102213: 'ResForceRank',
  103101: 'ReqPay',
  103102: 'ReqPayIOS',
  103201: 'ResPay',
  103202: 'ResPaySuccess',
  104101: 'ReqUse',
  104201: 'ResPackAllInfo',
  104202: 'ResPropInfo',
  104203: 'ResEquipInfo',
  104204: 'ResWarInfo',
  104205: 'ResEggInfo',
  104206: 'ResOpenBox',
  105101: 'ReqPetRandomCreate',
  105102: 'ReqPetAlterGrid',
  105103: 'ReqPetFeed',
  105104: 'ReqPetCompound',
  105106: 'ReqPetStudySkill',
  105107: 'ReqPetResetSkill',
  105108: 'ReqPetSkillUp',
  105109: 'ReqPetMating',
  105110: 'ReqPetEvolve',
  105111: 'ReqPetHatch',
  105119: 'ReqPetFree',
  105120: 'ReqPetLock',
  105121: 'ReqPetSpeedMating',
  105122: 'ReqPetRegisterCancel',
  105123: 'ReqPetMatingSearch',
  105124: 'ReqPetApplyMating',
  105125: 'ReqPetApplyMatingCancel',
  105126: 'ReqPetRegister',
  105127: 'ReqPetMatingBazaar',
  105128: 'ReqPetMatingStateNum',
  105129: 'ReqPetMatingApplyTarget',
  105130: 'ReqPetMatingApplyList',
  105131: 'ReqPetMatingConsent',
  105201: 'ResPetAllInfo',
  105202: 'ResPetGridInfo',
  105203: 'ResPetInfo',
  105204: 'ResPetLvExpInfo',
  105205: 'ResPetSkillLvExpInfo',
  105206: 'ResPetStudySkill',
  105207: 'ResPetResetSkill',
  105208: 'ResPetSkillUp',
  105209: 'ResPetMating',
  105210: 'ResPetAddMatingCount',
  105211: 'ResPetEvolve',
  105218: 'ResPetFree',
  105219: 'ResPetUpdateAtt',
  105220: 'ResPetLock',
  105221: 'ResPetSpeedMating',
  105222: 'ResPetRegisterCancel',
  105223: 'ResPetMatingApplyBeReject',
  105224: 'ResPetMatingSearch',
  105225: 'ResPetApplyMating',
  105226: 'ResPetRegister',
  105227: 'ResPetMatingBazaar',
  105228: 'ResPetMatingStateNum',
  105229: 'ResPetMatingApplyTarget',
  105230: 'ResPetMatingApplyList',
  105231: 'ResPetMatingConsent',
  105232: 'ResPetMatingTimeout',
  105233: 'ResPetHatch',
  106101: 'ReqMapNormalFight',
  106102: 'ReqTrueFightEnd',
  106103: 'ReqMapSceneFight',
  106104: 'ReqMapSpeedFight',
  106105: 'ReqMapSweepFight',
  106106: 'ReqMapBuySweep',
  106108: 'ReqMapChangeScene',
  106109: 'ReqMapNormalFightEnd',
  106110: 'ReqMapSceneRank',
  106201: 'ResMapNormalFight',
  106202: 'ResOffLineAwardInfo',
  106203: 'ResFightEnd',
  106206: 'ResMapSceneRank',
  107101: 'ReqAllSkillInfo',
  107102: 'ReqFightSkillList',
  107103: 'ReqUpSkill',
  107104: 'ReqResetSkill',
  107105: 'ReqAlterGridSkill',
  107201: 'ResAllSkillInfo',
  107202: 'ResFightSkillList',
  107203: 'ResUpSkill',
  107204: 'ResResetSkill',
  107205: 'ResAlterGridSkill',
  108101: 'ReqFightLogInfo',
  108201: 'ResFightLogInfo',
  109101: 'ReqEquipMake',
  109102: 'ReqEquipLoading',
  109103: 'ReqEquipUnLoading',
  109104: 'ReqEquipLock',
  109105: 'ReqEquipAttAdd',
  109106: 'ReqEquipSplit',
  109201: 'ResEquipMake',
  109202: 'ResEquipLoading',
  109203: 'ResEquipUnLoading',
  109204: 'ResEquipLock',
  109205: 'ResEquipAttAdd',
  109206: 'ResEquipSplit',
  111101: 'ReqOpenMail',
  111102: 'ReqMailAward',
  111103: 'ReqMailDelete',
  111201: 'ResMailInfo',
  111202: 'ResMailAward',
  111203: 'ResMailDelete',
  112101: 'ReqFriendPush',
  112102: 'ReqFriendSearch',
  112103: 'ReqFriendApply',
  112104: 'ReqFriendOperation',
  112105: 'ReqFriendMoreInfo',
  112106: 'ReqFriendGift',
  112107: 'ReqFriendAllInfo',
  112108: 'ReqFriendFight',
  112109: 'ReqFriendChat',
  112201: 'ResFriendPush',
  112202: 'ResFriendSearch',
  112203: 'ResFriendApply',
  112204: 'ResFriendOperation',
  112205: 'ResFriendMoreInfo',
  112206: 'ResFriendGift',
  112207: 'ResFriendAllInfo',
  112208: 'ResFriendChatFail',
  112209: 'ResFriendChat',
  113101: 'ReqChatRecord',
  113102: 'ReqChat',
  113103: 'ReqChatLookEquip',
  113104: 'ReqChatLookPet',
  113201: 'ResChatRecord',
  113202: 'ResChat',
  113203: 'ResChatNotice',
  113204: 'ResChatLookEquip',
  113205: 'ResChatLookPet',
  114101: 'ReqArenaInfo',
  114102: 'ReqArenaMatch',
  114103: 'ReqArenaBuyNum',
  114104: 'ReqArenaFight',
  114105: 'ReqArenaDefLog',
  114106: 'ReqArenaRank',
  114201: 'ResArenaInfo',
  114202: 'ResArenaMatch',
  114203: 'ResArenaBuyNum',
  114204: 'ResArenaResult',
  114205: 'ResArenaDefLog',
  114206: 'ResArenaRank',
  115101: 'ReqShopInfo',
  115102: 'ReqShopRefresh',
  115103: 'ReqShopBuy',
  115201: 'ResShopInfo',
  115202: 'ResShopBuy',
  116101: 'ReqClansCreate',
  116102: 'ReqClansEnterInfo',
  116103: 'ReqClansSearch',
  116104: 'ReqClansApplyJoin',
  116105: 'ReqClansMemberInfo',
  116106: 'ReqClansMemberListInfo',
  116107: 'ReqClansApplyList',
  116108: 'ReqClansCheckApply',
  116109: 'ReqClansCheckInfo',
  116110: 'ReqClansCheckSetting',
  116111: 'ReqClansChangeJob',
  116112: 'ReqClansChangeMaster',
  116113: 'ReqClansQuit',
  116114: 'ReqClansDelete',
  116115: 'ReqClansRecruit',
  116116: 'ReqClansNoticeInfo',
  116117: 'ReqClansNoticeMore',
  116118: 'ReqClansNoticeChange',
  116119: 'ReqClansDonate',
  116120: 'ReqClansGetDonateReward',
  116121: 'ReqClansBuildInfo',
  116122: 'ReqClansBuildUp',
  116123: 'ReqClansQuestInfo',
  116124: 'ReqClansQuestAward',
  116125: 'ReqClansQuestActiveAward',
  116126: 'ReqClansListRefresh',
  116127: 'ReqClansBossListInfo',
  116128: 'ReqClansBossInfo',
  116129: 'ReqClansBossChallenge',
  116130: 'ReqClansBossRank',
  116131: 'ReqClansRank',
  116201: 'ResClansEnterInfo',
  116202: 'ResClansList',
  116203: 'ResClansSearch',
  116204: 'ResClansMemberInfo',
  116205: 'ResClansMemberListInfo',
  116206: 'ResClansApplyList',
  116207: 'ResClansCheckApply',
  116208: 'ResClansCheckInfo',
  116209: 'ResClansChangeJob',
  116210: 'ResClansChangeMaster',
  116211: 'ResClansNoticeInfo',
  116212: 'ResClansNoticeMore',
  116213: 'ResClansNoticeChange',
  116214: 'ResClansDonate',
  116215: 'ResClansGetDonateReward',
  116216: 'ResClansBuildInfo',
  116217: 'ResClansBuildUp',
  116218: 'ResClansQuestInfo',
  116219: 'ResClansQuestNewMsg',
  116220: 'ResClansQuestAward',
  116221: 'ResClansQuestActiveAward',
  116222: 'ResClansListRefresh',
  116223: 'ResClansBossListInfo',
  116224: 'ResClansBossInfo',
  116225: 'ResClansBossRank',
  116226: 'ResClansRank',
  117101: 'ReqQuestMainAward',
  117102: 'ReqQuestEveryDayAward',
  117103: 'ReqQuestEveryDayActiveAward',
  117104: 'ReqQuestEveryDayInfo',
  117201: 'ResQuestMainInfo',
  117202: 'ResQuestMainAward',
  117203: 'ResQuestEveryDayInfo',
  117204: 'ResQuestEveryDayNewMsg',
  117205: 'ResQuestEveryDayAward',
  117206: 'ResQuestEveryDayActiveAward',
  118101: 'ReqDrillNewMsg',
  118102: 'ReqDrillGridInfo',
  118103: 'ReqDrillPet',
  118104: 'ReqDrillPetEnd',
  118201: 'ResDrillNewMsg',
  118202: 'ResDrillGridInfo',
  118203: 'ResDrillPetEnd',
  119101: 'ReqBossListInfo',
  119102: 'ReqBossInfo',
  119103: 'ReqBossChallenge',
  119104: 'ReqBossRank',
  119201: 'ResBossListInfo',
  119202: 'ResBossInfo',
  119203: 'ResBossRank',
  120101: 'ReqTfInfo',
  120102: 'ReqTfFight',
  120103: 'ReqTfRefresh',
  120201: 'ResTfInfo',
  120202: 'ResTfFight',
  120203: 'ResTfRefresh',
  121101: 'ReqPkApply',
  121102: 'ReqPkCancel',
  121103: 'ReqPkFight',
  121201: 'ResPkApply',
  121202: 'ResPkTargetApply',
  121203: 'ResPkCancel',
  121204: 'ResPkFightResult',
  122101: 'ReqExpeditionInfo',
  122102: 'ReqExpeditionChange',
  122103: 'ReqExpeditionAtkInfo',
  122104: 'ReqExpeditionFight',
  122105: 'ReqExpeditionAward',
  122201: 'ResExpeditionInfo',
  122202: 'ResExpeditionChange',
  122203: 'ResExpeditionAtkInfo',
  122204: 'ResExpeditionAward',
  123101: 'ReqAltarInfo',
  123102: 'ReqAltarUp',
  123201: 'ResAltarInfo',
  123202: 'ResAltarUp',
  124101: 'ReqActivityList',
  124102: 'ReqActivityInfo',
  124103: 'ReqActivityLimitShopBuy',
  124104: 'ReqActivityConsumeAward',
  124105: 'ReqActivityConsumeServerAward',
  124106: 'ReqActivitySignUp',
  124107: 'ReqActivitySignUpAddUp',
  124108: 'ReqActivityEveryDayPayAward',
  124109: 'ReqActivityFirstPayAward',
  124110: 'ReqActivityTotalDayLoginAward',
  124111: 'ReqActivityTotalPayAward',
  124112: 'ReqActivityFixedPayAward',
  124134: 'ReqActivityLevelReward',
  124201: 'ResActivityList',
  124202: 'ResActivityLimitShopInfo',
  124203: 'ResActivityLimitShopBuy',
  124204: 'ResActivityConsumeSoloInfo',
  124205: 'ResActivityConsumeAward',
  124206: 'ResActivityConsumeServerInfo',
  124207: 'ResActivityConsumeServerAward',
  124208: 'ResActivityConsumeSoloRankInfo',
  124209: 'ResActivitySignUpInfo',
  124210: 'ResActivitySignUp',
  124211: 'ResActivitySignUpAddUp',
  124212: 'ResActivityEveryDayPayInfo',
  124213: 'ResActivityEveryDayPayAward',
  124214: 'ResActivityFirstPayAward',
  124215: 'ResActivityTotalDayLoginInfo',
  124216: 'ResActivityTotalDayLoginAward',
  124217: 'ResActivityTotalPayInfo',
  124218: 'ResActivityTotalPayAward',
  124219: 'ResActivityPaySoloRankInfo',
  124220: 'ResActivityFixedPayInfo',
  124221: 'ResActivityFixedPayAward',
  124238: 'ResActivityLevelRewardInfo',
  124239: 'ResActivityLevelReward',
  125101: 'ReqSkinInfo',
  125102: 'ReqSkinPetInfo',
  125103: 'ReqSkinAward',
  125104: 'ReqSkinActivateAward',
  125201: 'ResSkinNewMsg',
  125202: 'ResSkinInfo',
  125203: 'ResSkinPetInfo',
  125204: 'ResSkinAward',
  125205: 'ResSkinActivateAward',
  199101: 'ReqGMComm',
  202102: 'ReqRegisterUser',
  202103: 'ReqUserLogin',
  202104: 'ReqUserQuickLogin',
  202105: 'ReqUserQuickIOSLogin',
  202201: 'ResUserCode',
  202203: 'ResServerList',
  202204: 'ResNotice2Client',
} as const;
