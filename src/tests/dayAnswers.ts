import type { MessageFields } from '../net/MessageType';
import type { Messages, PetInfo } from '../net/messages';

/** An answer of the server: message name and fields. */
export type Answer = { [K in keyof Messages]: readonly [name: K, fields: MessageFields<Messages[K]>] }[keyof Messages];

/**
 * Species of dragons 31 and 33 at login and of 35, which hatches later. Several dragons share one
 * `configId`, so the state has to tell them apart by `petId`: freeing 33 must leave 31 and 35 in
 * place.
 */
const RAPTOR = 110000001;
/**
 * Species of dragon 32, in the lineup from the start, and of 34, which is drawn during the day.
 * The draw arrives twice with the same `petId`, and the second answer must not add another dragon.
 */
const FLAMETAIL = 110000002;
/**
 * A single stack with `propId` 1. Its answers carry the new total, not a difference: 10 at login,
 * 12 before the bag is built, then 4 twice. The expected end is therefore 4, and repeating an
 * answer changes nothing.
 */
const RAW_MEAT = 401011001;
/**
 * Used for pieces 11, 13 and 14. Piece 11 adds 48 to the attack of dragon 31, which stands at 120
 * after feeding, hence the 168 in the first `ResEquipLoading`. Piece 13 has no `att`, so handlers
 * also meet equipment without an attribute, and it is removed before the bag is built.
 */
const SCARF = 414100011;
/**
 * Used for pieces 12 and 15. When 12 replaces 11 on dragon 31, the attack is 120 + 55 = 175, not
 * 168 + 55, because the bonus of the earlier piece is lost. Keep these sums in step when changing
 * an attribute value. Piece 12 is locked before the bag is built, and the lock must survive being
 * put on.
 */
const BETTER_SCARF = 414100012;
/**
 * Shared by eggs 21, 22 and 23. The first is there at login, and the other two come from breeding
 * and name a parent in `petId`. Egg 22 is removed again by `ResEggInfo` with type 2, so 21 and 23
 * remain.
 */
const EGG = 431111001;
/**
 * Serves both as an attribute type of the player and as an id in lists of goods. Just the
 * attribute answers count towards the expected 5000 + 1200 = 6200; the 500 in mail 62 and the 800
 * for time offline are not added to it.
 */
const GOLD = 102;
/**
 * Sent only at login, with 10003. The answer for time offline names the same value as its
 * `sceneId`, one below the highest gate at that moment.
 */
const GATE = 204;
/**
 * Starts at 10004 and is set to 10005 by a `ResAttribute` during the day. That message carries the
 * new value itself, whereas `ResAttributeUp` carries an increase; mixing them up here would give
 * 20009.
 */
const HIGHEST_GATE = 205;

/**
 * Only the id, species and force differ between dragons; the rest is a common start that later
 * answers change. For dragon 31, level 10 becomes 11, and `skillCount` goes from 2 to 3 and back
 * to 2 when a skill is learned. Skill 131010111 gives way to 131010112. Each call builds new
 * objects, so the repeated draw of 34 brings equal data but not the same object. The attributes
 * here are called `defense` and `speed`, while `ResAltarUp` sends `def` and `spd`.
 */
const pet = (petId: bigint, configId: number, force: number): MessageFields<PetInfo> => ({
  petId,
  configId,
  lv: 10,
  image: 11,
  matingLimit: 5,
  skillCount: 2,
  qualityId: 10003,
  attInfo: { atk: 100, defense: 50, speed: 30, hp: 900, crit_Bfb: 1500, force },
  skillList: [{ skillId: 131010111, exp: 20, type: 1 }],
});

/**
 * Used for friends and for applicants alike; the list it is put in decides which one a person is.
 * 51 starts as a friend and ends up blocked, 52 is accepted, and 53 stays an applicant. Player 54
 * is not built here and appears only as an id, which covers blocking somebody who is in neither
 * list. `ResFriendGift` spreads the result to add gifts to the same person.
 */
const friend = (playerId: bigint, playerName: string) => ({ playerId, playerName, lv: 20, force: 3000, near: 10 });

/** From login until the village opens, where the bag is built. */
export const loginAnswers: readonly Answer[] = [
  [
    'ResPlayerInfo',
    {
      playerInfo: { userId: 7n, playerId: 1001n, playerName: '小满', createTime: 1_600_000_000, gender: 1 },
      playerAttributeList: [
        { attType: 201, attValue: 12n },
        { attType: GOLD, attValue: 5000n },
        { attType: 999, attValue: 9_007_199_254_740_993n },
        { attType: 203, attValue: 1001n },
        { attType: GATE, attValue: 10003n },
        { attType: HIGHEST_GATE, attValue: 10004n },
      ],
    },
  ],
  [
    'ResPackAllInfo',
    {
      equipMaxNum: 100,
      eggMaxNum: 20,
      propList: [{ propId: 1n, configId: RAW_MEAT, num: 10 }],
      equipList: [
        { equipId: 11n, configId: SCARF, att: { type: 14, value: 48 } },
        { equipId: 12n, configId: BETTER_SCARF, att: { type: 14, value: 55 } },
        { equipId: 13n, configId: SCARF },
      ],
      eggList: [{ eggId: 21n, configId: EGG }],
    },
  ],
  [
    'ResPetAllInfo',
    {
      petList: [pet(31n, RAPTOR, 500), pet(32n, FLAMETAIL, 700), pet(33n, RAPTOR, 300)],
      gridList: [{ gridId: 0, petId: 32n }, { gridId: 1, petId: 31n }, { gridId: 2 }],
      drillPetIdList: [33n],
    },
  ],
  ['ResFriendAllInfo', { friendList: [friend(51n, '阿青')], applyList: [friend(52n, '石头'), friend(53n, '小鹿')] }],
  [
    'ResMailInfo',
    {
      type: 4,
      mailList: [
        { mailId: 61n, title: '欢迎', read: 1, get: 1, time: 100 },
        { mailId: 62n, title: '补偿', time: 200, goodsList: [{ id: GOLD, num: 500n }] },
      ],
    },
  ],
  ['ResQuestMainInfo', { questId: 1000005, targetValue: 3 }],
  ['ResOnlineRewardInfo', { sid: 1, time: 60 }],
  ['ResForceRewardInfo', { time: 3600, getList: [1, 2] }],
  ['ResSucceed', { code: 20001 }],
  ['ResSkinNewMsg', {}],
  ['ResChatRecord', { worldChatList: [{ playerId: 51n, content: '早[:7]' }], noticeList: [{ id: 71n, configId: 7 }] }],
  ['ResOffLineAwardInfo', { type: 1, offTime: 7200, sceneId: 10003, goodsList: [{ id: GOLD, num: 800n }] }],
  // Changes to the bag before it is built.
  ['ResPropInfo', { type: 3, propInfo: { propId: 1n, configId: RAW_MEAT, num: 12 } }],
  ['ResEquipInfo', { type: 2, equipInfo: { equipId: 13n, configId: SCARF } }],
  ['ResEquipInfo', { type: 3, equipInfo: { equipId: 12n, configId: BETTER_SCARF, lock: 1 } }],
];

/** Answers of a busy day, including duplicates, late ones and some for unknown ids. */
export const dayAnswers: readonly Answer[] = [
  // Fights
  ['ResAttributeUp', { playerAttributeList: [{ attType: GOLD, attValue: 1200n }] }],
  ['ResAttribute', { playerAttributeList: [{ attType: HIGHEST_GATE, attValue: 10005n }] }],
  [
    'ResFightEnd',
    {
      type: 1,
      isWin: true,
      equipList: [{ equipId: 14n, configId: SCARF }],
      firstWarList: [{ warId: 71n, configId: 5 }],
    },
  ],
  [
    'ResPetSkillLvExpInfo',
    {
      infoList: [
        { petId: 31n, skillId: 131010112, exp: 5 },
        { petId: 99n, skillId: 1 },
      ],
    },
  ],

  // Draws
  ['ResGacha', { petList: [pet(34n, FLAMETAIL, 900)], equipList: [{ equipId: 15n, configId: BETTER_SCARF }] }],
  ['ResGacha', { petList: [pet(34n, FLAMETAIL, 900)], equipList: [{ equipId: 15n, configId: BETTER_SCARF }] }],

  // VIP gifts
  ['ResVipAward', { type: 2, vipId: 1 }],
  ['ResVipAward', { type: 1, vipId: 1 }],

  // Feeding, equipment and skills
  ['ResPropInfo', { type: 3, propInfo: { propId: 1n, configId: RAW_MEAT, num: 4 } }],
  ['ResPropInfo', { type: 3, propInfo: { propId: 1n, configId: RAW_MEAT, num: 4 } }],
  ['ResPetLvExpInfo', { infoList: [{ petId: 31n, exp: 40, lv: 11, atk: 120, force: 560, skillCount: 3 }] }],
  ['ResEquipLoading', { petId: 31n, equipId: 11n, attInfo: { atk: 168, speed: 30, force: 850 } }],
  ['ResEquipLoading', { petId: 31n, equipId: 12n, attInfo: { atk: 175, speed: 30, force: 890 } }],
  ['ResEquipLoading', { petId: 31n, equipId: 12n, attInfo: { atk: 175, speed: 30, force: 890 } }],
  ['ResEquipAttAdd', { petId: 31n, equipId: 12n, addValue: 3, att: { type: 2, value: 300 } }],
  ['ResEquipAttAdd', { petId: 31n, equipId: 12n }],
  ['ResEquipLock', { equipId: 11n }],
  ['ResPetStudySkill', { petId: 31n, skillCount: 2, skill: { skillId: 131020111, type: 3 } }],
  ['ResPetStudySkill', { petId: 31n, skillCount: 2, skill: { skillId: 131020111, type: 3 } }],
  ['ResPetSkillUp', { petId: 31n, skillId: 131020111, skill: { skillId: 131020121, type: 3, upCount: 1 } }],
  [
    'ResPetGridInfo',
    {
      type: 3,
      gridList: [
        { gridId: 1, petId: 34n },
        { gridId: 2, petId: 31n },
      ],
    },
  ],
  ['ResAltarUp', { altarId: 3, petAttList: [{ petId: 32n, atk: 105, def: 55, spd: 33, hp: 950, force: 760 }] }],
  ['ResDrillPetEnd', { petId: 33n, exp: 100 }],

  // Breeding
  [
    'ResPetMating',
    { petId1: 31n, mating1: 1, petId2: 32n, mating2: 1, egg: { eggId: 22n, configId: EGG, petId: 31n } },
  ],
  ['ResPetRegister', { petId: 33n, nextRegisterTime: 9_999_999_999_999n }],
  ['ResPetMatingConsent', { petId: 33n, mating: 2, eggInfo: { eggId: 23n, configId: EGG, petId: 33n } }],
  ['ResPetMatingTimeout', { petId: 77n }],
  ['ResPetHatch', { petInfo: pet(35n, RAPTOR, 200) }],
  ['ResEggInfo', { type: 2, eggInfo: { eggId: 22n, configId: EGG } }],
  ['ResPetFree', { petIdList: [33n, 77n] }],
  ['ResPetLock', { petId: 33n, isLock: true }],

  // The expedition. Of the lineup's two dragons, one leaves it again.
  ['ResExpeditionAtkInfo', { petList: [32n, 35n], petInfoList: [{ petId: 34n, currentHp: 5 }] }],
  ['ResExpeditionChange', { petIdList: [32n] }],

  // Mails
  ['ResMailAward', { mailIdList: [62n, 99n] }],
  ['ResMailInfo', { type: 1, mailList: [{ mailId: 63n, title: '晚安', time: 300 }] }],
  ['ResMailDelete', {}],

  // Friends
  ['ResFriendOperation', { type: 1, toPlayerId: 52n }],
  ['ResFriendOperation', { type: 1, toPlayerId: 52n }],
  ['ResFriendOperation', { type: 3, toPlayerId: 51n }],
  ['ResFriendOperation', { type: 3, toPlayerId: 54n }],
  [
    'ResFriendGift',
    {
      friendInfo: { ...friend(52n, '石头'), giftInfoList: [{ configId: 1, num: 1 }] },
      giftInfo: { configId: 1, num: 3 },
    },
  ],
  ['ResFriendChat', { sendPlayerId: 52n, toPlayerId: 1001n, msg: '在吗' }],
  ['ResChat', { type: 1, chatInfo: { playerId: 1001n, playerName: '小满', content: '都来[:12]' } }],
  ['ResChatNotice', { notice: { id: 72n, configId: 7 } }],

  // The clan
  [
    'ResClansQuestInfo',
    {
      active: 20,
      activeList: [{ activeId: 10001, state: 1 }],
      questList: [{ questId: 10001, targetValue: 3, state: 1 }],
    },
  ],
  ['ResClansQuestAward', { questId: 10001, state: 2, active: 30, activeList: [{ activeId: 10001, state: 1 }] }],
  ['ResClansQuestAward', { questId: 10001, state: 2, active: 30, activeList: [{ activeId: 10001, state: 1 }] }],
  ['ResClansQuestActiveAward', { activeInfo: { activeId: 10001, state: 2 } }],

  // Quests and activities
  [
    'ResQuestEveryDayInfo',
    {
      active: 30,
      activeList: [{ activeId: 10001, state: 1 }, { activeId: 10002 }],
      questList: [
        { questId: 10002, targetValue: 1, state: 1 },
        { questId: 10001, targetValue: 2 },
      ],
    },
  ],
  [
    'ResQuestEveryDayAward',
    {
      questId: 10002,
      state: 2,
      active: 15,
      exp: 800,
      activeList: [{ activeId: 10001, state: 1 }, { activeId: 10002 }],
    },
  ],
  ['ResQuestEveryDayActiveAward', { activeInfo: { activeId: 10001, state: 2 } }],
  ['ResQuestMainAward', { questId: 1000005, nextQuestId: 1000006, targetValue: 1 }],
  ['ResQuestMainInfo', {}],
  [
    'ResActivityList',
    { activityList: [{ activityId: 10001 }, { activityId: 10007 }, { activityId: 10008, isNewMsg: true }] },
  ],
  ['ResActivitySignUpAddUp', { sid: 5 }],
  ['ResActivitySignUpAddUp', { sid: 5 }],
  ['ResForceRewardInfo', { type: 1, time: 3000, getList: [3] }],
  ['ResAttribute', {}],
];
