/*
 * Lists the screens of the game and the parts of screens as one table of modules. The helper
 * screen makes a row from defaults and a few options, parts builds on it to number the tabs of one
 * parent, and between writes runs of sids. MODULES collects the rows, and copies of them go to
 * table. Parents and children refer to each other by sid in two separate fields, and neither is
 * derived from the other, so a changed sid must be followed up by hand in both.
 */
import type { ModuleConfig } from '../../src/tables/rows';
import { table } from './format.ts';

interface Module {
  readonly sid: number;
  readonly name: string;
  /** Class name of the screen; "0" for a part of another screen. */
  readonly moduleName: string;
  /** Name of the control that opens it. */
  readonly enterBtnName: string;
  /** Gate that unlocks it; 0 for none. */
  readonly openScene: number;
  /**
   * The helper screen sets 1, and Options leaves this field out, so rows made by the helpers have
   * no other level.
   */
  readonly openLv: number;
  /**
   * Sids of the parents, separated by commas: the daily quests have '100001,100002,100003'. "0"
   * for none.
   */
  readonly parentSid: string;
  /**
   * Sids of the children in the same form, "0" for none.
   */
  readonly subSid: string;
  /** Index of the tab, for parts of a screen. */
  readonly data1: number;
  /**
   * 1 or 0: screen starts from 1, parts sets 0.
   */
  readonly fullScreen: number;
}

const VILLAGE = '100001';

/**
 * What a call of screen may override. An option left out keeps its default, but one passed as
 * undefined would replace it, because the options are spread last.
 */
type Options = Partial<Pick<Module, 'openScene' | 'parentSid' | 'subSid' | 'fullScreen'>>;

const screen = (
  sid: number,
  name: string,
  moduleName: string,
  enterBtnName: string,
  options: Options = {},
): Module => ({
  sid,
  name,
  moduleName,
  enterBtnName,
  openScene: 0,
  openLv: 1,
  parentSid: VILLAGE,
  subSid: '0',
  data1: 0,
  fullScreen: 1,
  ...options,
});

/** Parts of a screen, in the order of its tabs. */
const parts = (parent: string, ...list: [sid: number, name: string, control: string, gate?: number][]): Module[] =>
  list.map(([sid, name, control, openScene = 0], index) => ({
    ...screen(sid, name, '0', control, { openScene, parentSid: parent, fullScreen: 0 }),
    data1: index,
  }));

/**
 * Both ends count: 200701 to 200703 gives '200701,200702,200703'. A last sid below the first gives
 * an empty string, not the "0" that stands for no children.
 */
const between = (first: number, last: number): string =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index).join(',');

/**
 * Order matters inside a call of parts, because the position becomes data1: 200305 comes fifth and
 * gets 4. The village has two calls so that both groups count from 0; in a single call 200201
 * would get 2. Only the sid tells rows apart: 100016 and 100017 share ShopMediator, and 100013 and
 * 100014 share btn_Clan. Row 200901 has a class of its own, so it is made with screen, not parts.
 */
export const MODULES: readonly Module[] = [
  screen(1000, '战斗胜利', 'BattleSuccessMediator', '0', { parentSid: '100003' }),
  screen(100001, '村落', 'PlayerVillageMediator', 'btnHome', { parentSid: '0', subSid: between(100006, 100019) }),
  screen(100002, '地图', 'MapWorldMediator', 'btnWorldMap', { parentSid: '0', subSid: '200901' }),
  screen(100003, '战斗', 'MapBattleMediator', 'btnBattle', { parentSid: '0' }),
  screen(100004, '宠物', 'HeroMediator', 'btnHero', { parentSid: '0', subSid: between(200301, 200305) }),
  screen(100005, '背包', 'BagMediator', 'btnBag', { parentSid: '0', subSid: between(200401, 200405) }),
  screen(100006, '龙蛋市场', 'GachaMediator', 'btnHunting', { openScene: 10001, subSid: '200101,200102' }),
  screen(100007, '龙舍', 'HouseMainMediator', 'btnDragonHouse', { openScene: 10004, subSid: between(200201, 200204) }),
  screen(100008, '铁匠铺', 'EquipCraftingMediator', 'btnForgin', { openScene: 10019 }),
  screen(100009, '好友', 'FriendMainMediator', 'btn_friend', { openScene: 10005, subSid: between(200701, 200703) }),
  screen(100010, '讨伐', 'AgainstMainMediator', 'btn_Tf', { openScene: 10014 }),
  screen(100011, '古树', 'AltarMediator', 'btnAltar', { openScene: 10014 }),
  screen(100012, '竞技场', 'ArenaMediator', 'btnAbattoir', { openScene: 10016 }),
  screen(100013, '部落申请', 'ClanApplyMediator', 'btn_Clan', { openScene: 10023, fullScreen: 0 }),
  screen(100014, '部落', 'ClanMainMediator', 'btn_Clan', { openScene: 10023 }),
  screen(100015, '驯龙场', 'TrainingMainMediator', 'btnTrain', { openScene: 10026 }),
  screen(100016, '黑市', 'ShopMediator', 'btnBlackMarket', { openScene: 10005 }),
  screen(100017, '神秘商人', 'ShopMediator', 'btnShoper', { openScene: 10005 }),
  screen(100018, '远征', 'ExpeditionMainMediator', 'btn_Expedition', { openScene: 10031 }),
  screen(100019, '成长任务', 'GrowTaksInfoMediator', 'btnGrow', { parentSid: '100001,100002,100003', fullScreen: 0 }),
  screen(100020, '日常任务', 'QuestDailyMediator', 'btnDaily', { openScene: 10005, parentSid: '100001,100002,100003' }),
  screen(100021, '主角技能', 'roleSkillMain', 'imgRole', { openScene: 10010 }),
  ...parts(VILLAGE, [200101, '普通狩猎', 'btnNormal', 10001], [200102, '精英狩猎', 'btnElites', 10001]),
  ...parts(
    VILLAGE,
    [200201, '龙舍培育', 'tabBtn', 10004],
    [200202, '龙舍大厅', 'tabBtn', 10004],
    [200203, '龙舍寄售', 'tabBtn', 10004],
    [200204, '龙舍申请', 'tabBtn', 10004],
  ),
  ...parts(
    '100004',
    [200301, '宠物技能', 'btnSkill', 10002],
    [200302, '宠物进化', 'btnAdvance'],
    [200303, '宠物特征', 'btnSpecial', 10003],
    [200304, '宠物喂养', 'btnFeed', 10002],
    [200305, '宠物布阵', 'btnLineup'],
  ),
  ...parts(
    '100005',
    [200401, '背包物品', 'img_Bag'],
    [200402, '背包装备', 'clip_Equip', 10003],
    [200403, '背包战纹', 'clip_War', 10100],
    [200404, '背包碎片', 'clip_Debris', 10012],
    [200405, '背包宠物蛋', 'clip_Egg', 10004],
  ),
  ...parts(
    '100009',
    [200701, '好友界面（好友管理）', 'tabBtn', 10005],
    [200702, '好友申请', 'tabBtn', 10005],
    [200703, '黑名单', 'tabBtn', 10005],
  ),
  screen(200901, '扫荡', 'GateListMediator', 'btnSweep', { openScene: 10012, parentSid: '100002', fullScreen: 0 }),
];

/**
 * The copies keep MODULES unchanged whatever table does with its rows. A shallow copy is enough,
 * since the fields are plain numbers and strings.
 */
export const module = table<ModuleConfig>(
  'module',
  MODULES.map((row) => ({ ...row })),
);
