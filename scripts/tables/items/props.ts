/*
 * Writes the `prop` table, which describes every item the player can hold. Names and icons come
 * from `PROPS` and are joined by id with the purposes and texts in `USES`; dragon fragments and
 * blueprints are derived from the species and from `BLUEPRINTS`. All of them pass through `row`,
 * which fills the shared columns, and the derived kinds then overwrite the numbered columns with
 * their own meaning.
 */
import type { PropConfig } from '../../../src/tables/rows';
import { GRADES } from '../dragons/grades.ts';
import { fragmentsOf, kindSid } from '../dragons/kinds.ts';
import { table } from '../format.ts';
import { PROPS, type PropId, SPECIES, type Species } from '../names.ts';
import { BLUEPRINTS } from './equipment.ts';

/** Purposes of items, with the values of `PropType`. Items with 0 are consumed by a specific screen. */
const KIND = {
  plain: 0,
  food: 1,
  material: 2,
  intensify: 3,
  altar: 4,
  reset: 5,
  awaken: 6,
  fragment: 7,
  blueprint: 8,
  ticket: 9,
  gift: 12,
  gene: 13,
  chest: 14,
};

/**
 * What an item does, apart from its name and icon. `effect` takes a value of `KIND`, which decides
 * how `number1` is to be understood.
 */
interface Use {
  readonly quality: number;
  readonly effect: number;
  readonly desc: string;
  /** Food: experience. Chests: id of the reward box. */
  readonly number1?: number;
}

/**
 * The experience is passed once and goes into both the column and the text, so the two cannot
 * differ. The doubled backslash leaves a literal backslash and n in the value; a real line break
 * is whitespace, which `table` rejects.
 */
const food = (quality: number, number1: number, desc: string): Use => ({
  quality,
  effect: KIND.food,
  number1,
  desc: `${desc}\\n喂给宠物可获得${number1}点经验。`,
});
const material = (quality: number, desc: string): Use => ({
  quality,
  effect: KIND.material,
  desc: `${desc}\\n铁匠铺打造装备的材料。`,
});
/**
 * `number1` must be the id of a box in `boxes.ts`. The description repeats the contents by hand,
 * so a change to the box needs a change here: box 73 holds 2000 gold, as the text of 409999001
 * says.
 */
const chest = (quality: number, number1: number, desc: string): Use => ({ quality, effect: KIND.chest, number1, desc });
const use = (quality: number, effect: number, desc: string): Use => ({ quality, effect, desc });
const scrap = (quality: number, purpose = '用于打造装备。'): Use =>
  use(quality, KIND.material, `分解装备后留下的碎片，叮当作响。\\n${purpose}`);

/**
 * The `Record` type makes the compiler demand an entry for each id in `PROPS` and refuse ids that
 * are not there.
 */
const USES: Record<PropId, Use> = {
  401011001: food(0, 150, '还带着露水的新鲜生肉，小家伙们的最爱。'),
  401011002: food(1, 600, '滋滋冒油的烤肉串，老远就能闻到香味。'),
  401011003: food(2, 1800, '刷了三遍野蜂蜜的肋排，吃完要舔爪子。'),
  401011004: food(3, 5400, '用山谷香草烤的鱼，连最挑嘴的龙也点头。'),
  401011005: food(4, 21600, '村民庆祝丰收时才摆出来的一大桌。'),
  401011006: food(5, 43200, '据说龙王醒来的那天，吃的就是这个。'),
  401021001: material(0, '结实的棉线团，奶奶们冬天的手艺。'),
  401021002: material(1, '织着云纹的绸料，又轻又韧。'),
  401021003: material(1, '鞣制得恰到好处的皮革。'),
  401021004: material(2, '用脱落的兽牙磨成的扣子。'),
  401021005: material(2, '沉甸甸的黑铁锭，敲起来声音很正。'),
  401021006: material(3, '在月光下会自己发亮的秘银鳞片。'),
  401021007: material(3, '从天上落下来的石头，摸着还有一点暖。'),
  401021008: material(4, '封着一口龙焰的结晶，请勿靠近干草。'),
  401031001: use(1, KIND.intensify, '会嗡嗡作响的符石，装备碰到它就精神起来。\\n强化装备的必需品。'),
  401041001: use(3, KIND.altar, '刻着愿望的小石头，古树听得懂。\\n献给古树，提升全部宠物的属性。'),
  401091001: use(2, KIND.ticket, '凭此券可在龙蛋市场普通狩猎一次。'),
  401091002: use(3, KIND.ticket, '凭此券可在龙蛋市场连续普通狩猎十次。'),
  401091003: use(4, KIND.ticket, '凭此券可在龙蛋市场精英狩猎一次。'),
  401091004: use(5, KIND.ticket, '凭此券可在龙蛋市场连续精英狩猎十次。'),
  401141001: chest(1, 1, '今天开了个好头。打开可获得金贝与食物。'),
  401141002: chest(2, 2, '今天过得很充实。打开可获得金贝与强化石。'),
  401141003: chest(3, 3, '今天也很努力。打开可获得金贝与祈愿石。'),
  401141004: chest(4, 4, '今天没有遗憾。打开可获得钻石、金贝与惊喜。'),
  401141101: chest(3, 5, '铁匠铺老板攒下的存货。打开可获得大量强化石。'),
  401141111: chest(4, 78, '锁得很紧的图纸匣。打开可获得一整套传说图纸。'),
  401141121: chest(5, 79, '匣子烫手，图纸完好。打开可获得一整套不朽图纸。'),
  409991001: use(3, KIND.plain, '喝一口，从头来过。\\n重置主角已学会的全部天赋，返还天赋点。'),
  409991002: use(2, KIND.reset, '味道像昨天的梦。\\n让宠物忘掉已领悟的技能，返还技能点。'),
  409991003: use(4, KIND.awaken, '长在古树最高处的果实，一年只熟几颗。\\n让宠物的技能进阶。'),
  409993001: use(3, KIND.gene, '装着一点点“像妈妈”和一点点“像爸爸”。\\n繁衍时锁定想要遗传的属性或技能。'),
  409991101: scrap(0),
  409991102: scrap(1),
  409991103: scrap(2),
  409991104: scrap(3),
  409991105: scrap(4, '用于打造和强化装备。'),
  409991106: use(5, KIND.plain, '最好的装备留下的碎片，还带着龙焰的余温。\\n值得珍藏的纪念。'),
  409991201: use(4, KIND.plain, '四片叶子的好运气。\\n强化时放入，每颗提升5%成功率。'),
  409992001: use(1, KIND.gift, '送礼'),
  409992002: use(2, KIND.gift, '送礼'),
  409992003: use(3, KIND.gift, '送礼'),
  409999001: chest(1, 73, '口袋里翻出来的零钱。打开可获得2000金贝。'),
  409999002: chest(2, 74, '系不上口的钱袋。打开可获得5000金贝。'),
  409999003: chest(3, 75, '商队留在村口的谢礼。打开可获得10000金贝。'),
  409999004: chest(4, 76, '盖着蜡封的金匣。打开可获得20000金贝。'),
  409999005: chest(5, 77, '龙睡过的金子，还是热的。打开可获得50000金贝。'),
};

/**
 * `number5` is the text '0' and not a number, because the first row sets the column types and
 * fragments and blueprints store names there. `sortId` groups by purpose and then by quality,
 * which works while qualities stay below 100: a chest of quality 4 gets 1404.
 */
const row = (sid: number, name: string, icon: string, { quality, effect, desc, number1 = 0 }: Use) => ({
  sid,
  name,
  desc,
  icon,
  quality,
  effect,
  number1,
  number2: 0,
  number3: 0,
  number4: 0,
  number5: '0',
  intro: '0',
  sortId: effect * 100 + quality,
});

/**
 * `Object.keys` returns strings despite the cast, so the id is converted back to keep the sid
 * column numeric.
 */
const props = (Object.keys(PROPS) as unknown as PropId[]).map((sid) =>
  row(Number(sid), PROPS[sid].name, PROPS[sid].icon, USES[sid]),
);

/** `leastGrade` is the minimum of all four aptitude grades. */
function fragment(sid: number, { number, name, model, rarity }: Species, count = fragmentsOf(rarity), leastGrade = 0) {
  // `count` appears both in this text and in `number2`. For the S fragments it is passed as 20,
  // since the default would be computed from their raised rarity of 5. Their species number is
  // unchanged, so `number1` still names the ordinary dragon.
  const desc = `集齐${count}个，就能合成一只${name}。`;
  return {
    ...row(sid, `${name}碎片`, `${model}11`, { quality: rarity, effect: KIND.fragment, desc }),
    number1: kindSid(number),
    number2: count,
    number3: leastGrade,
    number5: name,
  };
}

/** Fragments of dragons that start with S aptitudes. */
const S_GRADE_FRAGMENTS = [32, 31, 3]
  .flatMap((number) => SPECIES[number - 1] ?? [])
  .map((species, index) =>
    fragment(401079901 + index, { ...species, name: `${species.name}S`, rarity: 5 }, 20, GRADES.indexOf('s')),
  );

/**
 * Ordinary items must come first or at least share all columns of `row`, as `table` takes the
 * columns from the first row. A column added only to later rows would be dropped without an error.
 */
export const prop = table<PropConfig>('prop', [
  ...props,
  ...SPECIES.map((species) => fragment(401071000 + species.number, species)),
  ...S_GRADE_FRAGMENTS,
  ...BLUEPRINTS.map(({ sid, name, icon, quality, attribute, amount, mastery, set }) => ({
    ...row(sid, name, icon, { quality, effect: KIND.blueprint, desc: `在铁匠铺照着图纸，就能打造出${set}的部件。` }),
    number1: attribute,
    number2: amount,
    number3: mastery,
    number5: set,
  })),
]);
