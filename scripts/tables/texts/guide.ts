/*
 * Builds the rows of the beginners' guide, whose steps point at a control, show a picture or show
 * text. `button`, `picture` and `text` hand their arguments to `step`, which fills the columns of
 * one row; `after` then adds the gate that a group of steps waits for. The groups are flattened
 * into one list, and a step gets its sid from its position there only when the table is made. The
 * order of the list is therefore data: `save` options refer to steps by that number.
 */
import type { NewGuideConfig } from '../../../src/tables/rows';
import { type Columns, table } from '../format.ts';

/** What ends a step on a control: names of events that screens fire. */
const OPENED = 'GUIDE_MODULE_LOAD';
/**
 * The spelling is part of the value: it has to equal the name that the screens fire. The compiler
 * cannot notice a difference, because `step` takes any string as its end event. The same holds for
 * the other names here.
 */
const TAPPED = 'GUIDE_BTN_CLICKE';
/**
 * Steps such as `btn_AutoUp`, `btn_Go` and `btn_Crafting` end on this instead of the tap, so a tap
 * alone does not finish them; they last until the screen has fired this event.
 */
const ANSWERED = 'GUIDE_SERVER_RES';
/**
 * Used by a single step, the first hunt with `btnBuyOne`. The step after it, `btnGetSure` on the
 * same module, also waits 2000 ms instead of the usual 300 before it shows.
 */
const PLAYED = 'GUIDE_EFFECT_PLAY';
/**
 * Goes into the same column as the event names, though it has another form. Only the step on
 * `equip_Head` after gate 10003 ends this way; the step on the same control after gate 10007 ends
 * on a tap.
 */
const CHOSEN = '1';

/** Drawn on whatever screen is open. */
const ANY = '0';

/**
 * Everything here may be left out; `step` supplies the defaults. `save` is the sid of a row, not a
 * distance from the current step: `btnBuyOne` is step 3 and has 7, so after a restart the guide
 * goes on at step 7, `btnHero`, and not at the hunting results of steps 4 to 6. As 1 has its own
 * meaning, step 1 cannot be named as a target.
 */
interface Options {
  /** 1 repeats the step after a restart; a larger number is the step that the server then remembers. */
  readonly save?: number;
  /** The guide can begin anew right after this step. */
  readonly done?: boolean;
  /** Milliseconds before the step shows. */
  readonly delay?: number;
  /** A bubble's text, and how far its middle stands from the control's. Without a place it is not shown. */
  readonly says?: readonly [text: string, x?: number, y?: number];
}

/**
 * Leaves out the two columns that a step cannot know by itself: `after` adds the gate as
 * `triggerValue`, and the sid follows from the position in the whole list.
 */
type Step = Omit<Columns<NewGuideConfig>, 'sid' | 'triggerValue'>;

/**
 * Fills one row for all three kinds of step. `value` depends on `type`: the control's name for 1,
 * the picture's file for 2, and '0' for 3, whose words go into `desc`. `modules` is one id or
 * several joined by commas, without spaces, or ANY. The end type, end time and trigger type are
 * the same in every row.
 */
function step(type: 1 | 2 | 3, value: string, modules: string, endEvent: string, options: Options): Step {
  // Without `says`, the text becomes '0' and both offsets stay undefined, so `textPos` is '0' as
  // well. The test below is for undefined, not for zero, so 0 is a real offset: `['…', 0, 180]`
  // gives '0,180'. Only x is tested, so x and y must be given together or both left out.
  const { save = 0, done = false, delay = 300, says: [desc, x, y] = ['0'] } = options;
  return {
    type,
    value,
    desc,
    endType: 2,
    endTime: 0,
    endEvent,
    triggerType: 2,
    triggerModuleId: modules,
    isSave: save,
    isComplete: done ? 1 : 0,
    textPos: x === undefined ? '0' : `${x},${y}`,
    delayTime: delay,
  };
}

/** Points at a control, in one of the modules. */
const button = (control: string, modules: string, end: string, options: Options = {}) =>
  step(1, control, modules, end, options);
/**
 * No control is involved, so the end event is '0' and `value` carries the path of the image. No
 * picture in the list has a bubble, so their `desc` and `textPos` are both '0'.
 */
const picture = (file: string, modules: string, options: Options = {}) => step(2, file, modules, '0', options);
/**
 * The words travel as `says` without a place, which puts them into `desc` and leaves `textPos` at
 * '0'. They are spread in last, so a `says` among the options would be overwritten; `save`, `done`
 * and `delay` pass through.
 */
const text = (words: string, modules: string, options: Options = {}) =>
  step(3, '0', modules, '0', { ...options, says: [words] });

/** Steps that wait until the keeper has come to a gate. */
const after = (gate: number, ...steps: Step[]) => steps.map((one) => ({ ...one, triggerValue: gate }));

/**
 * Sids count through all groups without starting again: the group of gate 0 holds steps 1 to 14,
 * so the step of gate 1000 is 15 and the group of 10002 begins at 16. Whoever inserts or removes a
 * step must adjust each `save` above 1 that points behind that place, throughout the list. A new
 * step before `btnBattle`, now 16, would make the `save: 16` of the two steps before it 17. In
 * `after(1000, …)` the number is a gate, while the '1000' given to `button` is a module.
 */
const STEPS = [
  ...after(
    0,
    button('btnGetSure', ANY, OPENED, {
      save: 2,
      done: true,
      delay: 2000,
      says: ['真漂亮的小家伙！点这里带它回家吧', 0, 180],
    }),
    button('btnHunting', '100001', OPENED, { save: 1, says: ['点击狩猎，去龙蛋市场看看猎人们的收获', -100, 250] }),
    button('btnBuyOne', '100006', PLAYED, { save: 7, says: ['第一次狩猎免费，试试手气吧', 100, -200] }),
    button('btnGetSure', '100006', TAPPED, { delay: 2000, says: ['又有新伙伴啦！快跟它打个招呼', 0, 200] }),
    button('btnSure', '100006', TAPPED),
    button('btnClose', '100006', TAPPED, { done: true }),
    button('btnHero', '100001', OPENED, { save: 1, says: ['去看看你的宠物们吧', -100, -400] }),
    button('btnLineup', '100004', TAPPED, { save: 1, says: ['点击阵容，安排谁来出战', -200, 200] }),
    button('btn_AutoUp', '100004', ANSWERED, {
      save: 10,
      done: true,
      says: ['点一下，让伙伴们自动站好位置', -300, 300],
    }),
    button('btnBattle', '100001,100003,100004', TAPPED, { save: 1, says: ['队伍准备好了，出发去战斗吧', 0, -400] }),
    button('btnGrow', '100003', OPENED, { save: 1, says: ['成长任务会告诉你接下来该做什么', -100, 250] }),
    text('完成成长任务可以获得丰厚的奖励，不知道做什么时就来看看它吧', ANY, { save: 1 }),
    button('btn_Button', '100019', TAPPED, { save: 1 }),
    button('btnChallengeBoss', '100003', OPENED, {
      save: 16,
      done: true,
      says: ['打败首领，就能前往下一关啦', -100, -400],
    }),
  ),
  ...after(1000, button('btnSure', '1000', TAPPED, { save: 16, done: true })),
  ...after(
    10002,
    button('btnBattle', '100001,100003', OPENED),
    button('btnGrow', '100003', OPENED, { save: 1, says: ['任务完成了，快来领取奖励', -100, 250] }),
    button('btn_Button', '100019', ANSWERED, { save: 25 }),
    text('奖励到手！下一个任务已经在等你了', '100019', { done: true }),
    button('btn_close', '100019', TAPPED, { save: 25, done: true, says: ['先关掉它，我们再去冒险', -200, 400] }),
    button('btnFastBattle', '100003', TAPPED, { save: 1, says: ['赶时间？试试快速冒险', -200, 180] }),
    button('btn_Go', '100003', ANSWERED, { save: 25, says: ['每天第一次使用都是免费的哟', 0, 200] }),
    button('btn_Sure', '100003', TAPPED, { says: ['收获满满，点这里收下吧', 0, 180] }),
    button('btn_Close', '100003', TAPPED, { done: true }),
    button('btnHero', '100001,100003', OPENED, { save: 1, says: ['宠物拿到技能点了，去看看吧', -100, -400] }),
    button('btnSkill', '100004', TAPPED, { says: ['点击技能，让宠物学点新本事', 200, 300] }),
    picture('newguide/guide_jineng.png', '100004'),
    button('btnGSkillStudy', '100004', OPENED, { save: 37, says: ['空着的格子可以领悟新技能', 120, 180] }),
    text('消耗一个技能点，宠物就有机会从一组技能中领悟到一个', '100004'),
    button('btnStart', '100004', TAPPED, { save: 37, says: ['看看有哪些技能，再点击开始领悟', 0, 180] }),
    text('卡片翻过去了，跟着手指翻开它看看吧', '100004', { save: 37, delay: 2500 }),
    button('btnGUnderstandSkill', '100004', ANSWERED, { save: 37 }),
    button('btnSkillStartClose', '100004', TAPPED, { save: 37, says: ['看完结果，关闭后继续'] }),
    text('技能用得越多越熟练，熟练后会自动升级', '100004'),
    button('btnFeed', '100004', TAPPED, { save: 1, says: ['战斗后肚子饿了，喂它吃点东西吧', -100, 400] }),
    button('btn_QuickFeed', '100004', TAPPED, { save: 37, done: true }),
    button('btnBattle', ANY, TAPPED, { save: 37, says: ['吃饱学足，回到战场', 0, -400] }),
    button('btnChallengeBoss', '100003', OPENED, { save: 40, done: true, says: ['挑战首领，让它见识新技能', 0, 350] }),
  ),
  ...after(
    10003,
    button('btnSure', '1000', TAPPED, { save: 40, done: true, delay: 1000, says: ['赢得漂亮！收下战利品', 0, 190] }),
    button('btnHero', '100001,100003', OPENED, { says: ['战利品里有一件装备，给宠物穿上吧', -100, -400] }),
    button('equip_Head', '100004', CHOSEN, { save: 44 }),
    button('btnGChoiceEquip', '100004', ANSWERED, { save: 44, says: ['就选它，点击选择', -100, 400] }),
    text('穿上装备，宠物的战力提升了！头、背、腿、尾都可以穿戴装备', ANY, { done: true }),
    button('btnBattle', ANY, TAPPED, { save: 1, says: ['换上新装备，继续前进', 0, -400] }),
    button('btnChallengeBoss', '100003', OPENED, { save: 47, done: true }),
  ),
  ...after(
    10004,
    button('btnSure', '1000', TAPPED, { save: 47, done: true, delay: 1000, says: ['势不可挡！继续吧', 0, 180] }),
    button('btnHero', '100001,100003', OPENED, { save: 1 }),
    button('btnSkill', '100004', TAPPED, { save: 1, says: ['再来看看技能', 200, 300] }),
    button('btnGHeroChoice', ANY, TAPPED, { save: 1, says: ['选中这只技能已经满级的宠物', 200, -200] }),
    button('btnAdvanced', ANY, TAPPED, { save: 53, says: ['技能满级后可以进阶，威力大增', -200, 180] }),
    button('btnStartAnvanced', ANY, ANSWERED, { save: 53, done: true, says: ['消耗一颗觉醒果实，开始进阶', 0, 180] }),
    button('btnSure', ANY, TAPPED, { save: 53, done: true, says: ['进阶成功！点击确定', 0, 180] }),
    button('btnHome', '100001,100003,100004', OPENED, { save: 1, says: ['村落里的龙舍开张了，回去看看', 400, -400] }),
    button('btnDragonHouse', '100001', OPENED, { save: 1, says: ['龙舍是龙宝宝诞生的地方', 0, 180] }),
    picture('newguide/guide_longshe.png', '100007', { save: 1 }),
    text('让两只宠物在龙舍相遇，就有机会得到继承了它们优点的龙蛋', ANY),
    button('btnGDragonHouse', '100007', TAPPED, { says: ['选中宠物', 200, -200] }),
    button('btn_quickMatch', ANY, TAPPED, { save: 60, says: ['快速匹配会为它找到合适的伴侣', 0, 180] }),
    button('btnGOpenEgg', ANY, ANSWERED, { done: true, says: ['恭喜你成功获得一个龙蛋，点击打开吧', 0, 180] }),
    button('btnHero', ANY, OPENED, { save: 1, says: ['新伙伴孵出来了，让它也加入队伍'] }),
    button('btnLineup', '100004', TAPPED, { save: 1 }),
    button('btn_AutoUp', '100004', ANSWERED, { save: 63, done: true, says: ['点一下，换上最强的阵容', -300, 300] }),
    button('btnBattle', ANY, TAPPED, { save: 1, says: ['阵容已经就绪，出发吧', 0, -400] }),
    button('btnChallengeBoss', '100003', OPENED, { save: 66, done: true, says: ['首领就在前面，上吧', 0, 180] }),
  ),
  ...after(
    10005,
    button('btnSure', '1000', TAPPED, { save: 66, done: true }),
    button('btnHome', '100001,100003,100004', OPENED, { save: 1, says: ['每日任务开启了，回村落看看', 400, -400] }),
    button('btnDaily', '100001', OPENED, { save: 1, says: ['每天的任务都在这里', -200, 400] }),
    text('完成每日任务可获得活跃度，活跃度越高，能打开的宝箱越多', '100001', { save: 70 }),
  ),
  ...after(
    10007,
    button('btnSure', '1000', TAPPED, { save: 70, done: true }),
    button('btnHero', '100001,100003,100004', OPENED, { save: 1, says: ['装备也可以变得更强，去看看吧', -100, -400] }),
    button('equip_Head', '100004', TAPPED, { save: 1 }),
    button('btnOpenIntensify', '100004', TAPPED, { save: 76 }),
    picture('newguide/guide_qianghua.png', '100004', { save: 1 }),
    button('btn_Intensify', '100004', ANSWERED, { save: 76, says: ['开始强化吧', -120, -400] }),
    text('强化会提升装备的基础属性，放入幸运石更容易成功', '100004', { done: true }),
    button('btnBattle', ANY, TAPPED, { save: 79 }),
    button('btnChallengeBoss', '100003', OPENED, { save: 79, says: ['带着强化后的装备挑战首领', 0, 180] }),
  ),
  ...after(
    10010,
    button('btnSure', '1000', TAPPED, { save: 79, done: true }),
    button('btnHome', '100001,100003', OPENED, { save: 1, says: ['你自己也要成长，回村落看看主角', 400, -400] }),
    button('imgRole', '100001', OPENED, { says: ['点击你的角色，学习天赋', 0, 180] }),
    picture('newguide/guide_zhujue.png', ANY),
    button('btn_UpFightSkill', ANY, TAPPED, { save: 85, says: ['天赋要放进技能栏，战斗时才会用上', 200, 300] }),
    button('btn_UpClose', ANY, TAPPED, { save: 85, done: true, delay: 500, says: ['准备好了，点击关闭', 0, 180] }),
  ),
  ...after(
    10012,
    button('btnSure', '1000', TAPPED, { save: 85, done: true }),
    button('btnWorldMap', '100001,100003', OPENED, { save: 1, says: ['去世界地图看看走过的路', 100, -600] }),
    button('imgBlock1', '100002', OPENED, { save: 1 }),
    button('btnGuideSweep', '200901', ANSWERED, {
      save: 90,
      done: true,
      says: ['已经通过的关卡可以扫荡，立刻获得奖励', -200, 300],
    }),
    button('btn_Sure', '200901', TAPPED, { save: 90, done: true, says: ['扫荡完成，收下奖励吧', 0, 180] }),
    text('每天都有免费的扫荡次数，记得用完哦', '200901', { save: 90, done: true }),
    button('btnBag', ANY, OPENED, { save: 1 }),
    button('clip_Debris', '100005', TAPPED, { save: 1 }),
    picture('newguide/guide_suipian.png', '100005', { save: 96 }),
    button('bagGuideItem', '100005', TAPPED, { save: 1 }),
    button('btnConfirSure', '100005', ANSWERED, { save: 96, done: true, says: ['点击合成宠物吧！', -200, 200] }),
    button('btnGetSure', '100005', TAPPED, { done: true, delay: 2000, says: ['碎片变成了新伙伴'] }),
    button('btnHero', ANY, OPENED, { save: 1, says: ['让它也来试试身手', -100, -400] }),
    button('btnLineup', '100004', TAPPED, { save: 1 }),
    button('btn_AutoUp', '100004', ANSWERED, { save: 101, done: true }),
    button('btnBattle', ANY, TAPPED, { save: 1 }),
  ),
  ...after(
    10014,
    button('btnSure', '1000', TAPPED, { save: 106, done: true, says: ['讨伐板上贴出了第一张悬赏', 0, 180] }),
    button('btnHome', '100001,100003', OPENED),
    button('btn_Tf', '100001', OPENED, { save: 1, says: ['这里张贴着附近的悬赏令', 0, 180] }),
    picture('newguide/guide_taofa.png', '100010', { save: 1 }),
    button('btn_Challenge', '100010', OPENED, { save: 106, done: true, says: ['挑一个对手，开始讨伐'] }),
    button('btnSure', '1000', TAPPED, { save: 106, done: true }),
    button('btnHome', ANY, OPENED, { save: 111, says: ['讨伐得来的祈愿石可以献给古树', 400, -400] }),
    button('btnAltar', '100001', OPENED, { save: 1, says: ['古树听得见你的愿望'] }),
    button('btn_Up', '100011', TAPPED, { save: 1, says: ['献上祈愿石，提升古树等级'] }),
    text('古树每升一级，所有宠物都会变强', '100011', { save: 110, done: true }),
  ),
  ...after(
    10016,
    button('btnSure', '1000', TAPPED, { save: 111, done: true }),
    button('btnHome', '100003', OPENED, { save: 1, says: ['竞技场的号角响了，回村落看看', 400, -400] }),
    button('btnAbattoir', '100001', OPENED, { save: 1, says: ['和其他驯龙师一较高下吧', -200, 600] }),
    picture('newguide/guide_jjc.png', '100012', { save: 1 }),
    text('击败排名更高的对手就能取代他的位置，每天都有排名奖励', '100012', { save: 116, done: true }),
  ),
  ...after(
    10019,
    button('btnSure', '1000', TAPPED, { save: 116, done: true }),
    button('btnHome', '100001,100003', OPENED, { save: 1, says: ['铁匠铺的炉火点起来了，回去看看', 400, -400] }),
    button('btnForgin', '100001', OPENED, { save: 1 }),
    button('btn_ChosePaper', '100008', TAPPED, { save: 123, says: ['先放入一张图纸', 0, 400] }),
    button('btn_Chose', '100008', TAPPED, { save: 1 }),
    text('材料、精炼值和金贝都够了，就可以动手打造', '100008', { save: 1 }),
    button('btn_Crafting', '100008', ANSWERED, { save: 123 }),
    button('btn_Sure', '100008', TAPPED, { save: 123, done: true, says: ['叮！新装备出炉', 0, -400] }),
    button('btnHero', '100001,100003', OPENED, { save: 1 }),
    button('btn_QuickUpEquip', '100004', TAPPED, { save: 1 }),
    text('一键换装会为宠物换上背包里最好的装备', '100004', { save: 129 }),
    text('多余的装备可以分解，获得精炼值和碎片', '100004'),
    text('凑齐同一套装的部件，还有额外的属性加成', '100004', { save: 129, done: true }),
  ),
  ...after(
    10023,
    button('btnSure', '1000', TAPPED, { save: 129, done: true }),
    button('btnHome', '100001,100003', OPENED, { says: ['部落向你敞开了大门，回村落看看', 0, 180] }),
    button('btn_Clan', '100001', OPENED, { save: 1, says: ['加入部落，认识更多伙伴'] }),
    picture('newguide/guide_buluo1.png', '100013', { save: 1 }),
    picture('newguide/guide_buluo2.png', '100013', { save: 1 }),
    text('选个你喜欢的部落加入吧', '100013', { save: 134, done: true }),
  ),
  ...after(
    10031,
    button('btnSure', '1000', TAPPED, { save: 136, says: ['远征的道路已经打开', 0, 180] }),
    button('btnHome', '100001,100003', OPENED, { says: ['回到村落，准备远征'] }),
    button('btn_Expedition', '100001', OPENED, { save: 1, says: ['从这里踏上远征'] }),
    picture('newguide/guide_yuanzheng.png', '100018', { save: 140 }),
    button('btnExpeditionCard', '100018', OPENED, { save: 1, says: ['点击远征敌人槽位'] }),
    button('btn_ChangeArr', '100018', TAPPED, { save: 1, says: ['点击调整阵容，需要等级到达20级的宠物才能出战哦'] }),
    text('远征中不会自动回复生命值，次日会重置，请谨慎选择队伍', '100018', { save: 140, done: true }),
  ),
];

/**
 * Numbering happens here, after the groups have been flattened, because a group does not know how
 * many steps precede it. Sids start at 1 and have no gaps; the last of the present steps is 140. A
 * step has no sid of its own, so the spread cannot replace the number.
 */
export const newGuide = table<NewGuideConfig>(
  'new_guide',
  STEPS.map((one, index) => ({ sid: index + 1, ...one })),
);
