/*
 * Builds one row for each level of each talent form and derives from the layout of the tree how
 * the rows link to each other. `treeOf` walks through `PLACES`; a slot with a design goes to
 * `activeRows`, any other to `attributeRows`, and both hand a `Step` to `talentRow`, which works
 * out ids, links and costs. Links are calculated with `talentSid` and not looked up, so they hold
 * only while rows and links use the same level limits and slot order. An element yields 8 * 11 + 4
 * * 4 + 8 * 3 = 128 rows.
 */
import type { AdvanceSkillConfig, RoleSkillConfig } from '../../../src/tables/rows';
import { type Columns, table } from '../format.ts';
import { PLAYER_ACTION, TALENT_ATTRIBUTES, TALENT_ELEMENTS, type TalentElement, talentIcon } from '../names.ts';
import { describe, type Effect, effectColumn, scaled, TARGET } from './effects.ts';
import { TALENT_ATTRIBUTES_OF, TALENT_DESIGNS, type TalentDesign } from './talentDesigns.ts';

/**
 * Slots in the talent tree: first digit column (1 to 5), second digit row (1 to 8). All elements have the same twenty.
 * The screen fills its slots in this order.
 */
const PLACES = [22, 12, 24, 14, 26, 16, 28, 18, 31, 33, 35, 37, 42, 52, 44, 54, 46, 56, 48, 58] as const;
type Place = (typeof PLACES)[number];

/**
 * Same order as the entries of `TALENT_DESIGNS`, left before right in each row of the tree; the
 * index also picks the icon.
 */
const ACTIVES: readonly Place[] = [22, 42, 24, 44, 26, 46, 28, 48];
const CENTRE: readonly Place[] = [31, 33, 35, 37];
const SMALL: readonly Place[] = [12, 52, 14, 54, 16, 56, 18, 58];

/** Slots unlocked by a talent at its highest level. */
const UNLOCKS: Partial<Record<Place, readonly Place[]>> = {
  31: [22, 42],
  22: [12, 33],
  42: [33, 52],
  33: [24, 44],
  24: [14, 35],
  44: [35, 54],
  35: [26, 46],
  26: [16, 37],
  46: [37, 56],
  37: [28, 48],
  28: [18],
  48: [58],
};

/**
 * The order of the keys sets `elementType` and the element's part of every id.
 */
const ELEMENTS = Object.keys(TALENT_ELEMENTS) as TalentElement[];
const LEVELS = { active: 5, advanced: 3, centre: 4, small: 3 };

/**
 * Asked only for slots that unlock others. Those are active or central, so the small slots with
 * their limit of 3 need no case.
 */
const fullLevel = (place: Place): number => (ACTIVES.includes(place) ? LEVELS.active : LEVELS.centre);

/** Seven digits for the talent, one for the form (1 basic, 2 and 3 advanced), one for the level. */
const talentSid = (element: TalentElement, place: Place, form = 1, level = 1): number =>
  (1500000 + (ELEMENTS.indexOf(element) + 1) * 100 + PLACES.indexOf(place) + 1) * 100 + form * 10 + level;

interface Step {
  readonly element: TalentElement;
  readonly place: Place;
  /**
   * 1 for the basic form, 2 and 3 for the advanced ones; it is the tens digit of the id. Slot 22
   * of the first element has 150010111 at form 1, level 1, and 150010121 at form 2, level 1.
   */
  readonly form: number;
  readonly level: number;
  readonly limit: number;
}

/**
 * An empty list becomes `0`, which stands for no reference.
 */
const list = (sids: readonly number[]): string => sids.join(',') || '0';

function talentRow(step: Step, name: string, icon: string, kind: 1 | 2 | 3, effects: readonly Effect[]) {
  const { element, place, form, level, limit } = step;
  // The slots that follow are named at the top level of the basic form and at every level of an
  // advanced one, since an advanced form is linked from that top level.
  const isFull = form > 1 || level === limit;
  const canTurn = kind === 1 && form === 1 && level === limit;
  // Reads `UNLOCKS` backwards. Slot 33 has the leaders 22 and 42, so its `preSkillId` lists the
  // rows of both at level 5; slot 31 has none and gets `0`.
  const leaders = PLACES.filter((other) => UNLOCKS[other]?.includes(place));
  // The row digit sets the price of active talents: rows 2, 4, 6 and 8 cost 2, 3, 4 and 4 `mp`.
  const depth = place % 10;
  const column = (index: number) => (effects[index] ? effectColumn(effects[index]) : '0');
  return {
    sid: talentSid(element, place, form, level),
    elementType: ELEMENTS.indexOf(element) + 1,
    skillName: name,
    skillDescription: describe(effects),
    skillIcon: icon,
    skillType: kind,
    skillLevel: level,
    skillLevelLimit: limit,
    skilPosition: place,
    preSkillId: form > 1 ? '0' : list(leaders.map((other) => talentSid(element, other, 1, fullLevel(other)))),
    nextSkillId: level < limit ? talentSid(element, place, form, level + 1) : 0,
    rearSkillId: isFull ? list((UNLOCKS[place] ?? []).map((other) => talentSid(element, other))) : '0',
    skillLink1: canTurn ? talentSid(element, place, 2) : 0,
    skillLink2: canTurn ? talentSid(element, place, 3) : 0,
    mp: kind === 1 ? 2 + Math.floor(depth / 3) : 0,
    cd: kind === 1 ? 2 : 0,
    skillPoints: 1,
    skillCombination: '0',
    skillEffect1: column(0),
    skillEffect2: column(1),
    skillEffect3: column(2),
    modelId: kind === 1 ? `${element}_aura` : '0',
    modelType: 5,
    modelTime: 1500,
    subModelId: kind === 1 ? hitEffect(element, effects) : '0',
    subModelType: 5,
    subModelTime: 5500,
    heroAction: kind === 1 ? PLAYER_ACTION : '0',
    heroSound: kind === 1 ? `skill_${element}` : '0',
  } satisfies Columns<RoleSkillConfig>;
}

/** Attacks show their element, other talents the type of support. Both sides show the same effect. */
function hitEffect(element: TalentElement, effects: readonly Effect[]): string {
  const types = effects.map(({ type }) => type);
  // The order of the checks settles mixed talents: 潮音 both revives and heals, and shows `revive`.
  if (types.includes(30)) return 'revive';
  if (types.some((type) => type === 64 || type === 65 || type === 22)) return types.includes(14) ? 'drain' : 'heal';
  if (types.includes(29)) return 'shield';
  if (types.includes(14)) return `${element}_${effects.some(({ target }) => target >= 50) ? 'burst' : 'strike'}`;
  return types.includes(18) ? `${element}_strike` : 'rally';
}

const steps = (count: number): number[] => Array.from({ length: count }, (_, index) => index + 1);

function activeRows(element: TalentElement, place: Place, design: TalentDesign) {
  const icon = talentIcon(element, ACTIVES.indexOf(place) + 1);
  const born = steps(LEVELS.active).map((level) => {
    const effects = design.effects.map((effect) => scaled(effect, (level - 1) * 1.5));
    return talentRow({ element, place, form: 1, level, limit: LEVELS.active }, design.name, icon, 1, effects);
  });
  // Here `scaled` gets 9, 12 and 15, against at most 6 for the basic form. The index 0 or 1 of the
  // turn becomes form 2 or 3.
  const turned = design.turns.flatMap(([name, ...effects], index) =>
    steps(LEVELS.advanced).map((level) => {
      const step = { element, place, form: index + 2, level, limit: LEVELS.advanced };
      return talentRow(
        step,
        name,
        icon,
        1,
        effects.map((effect) => scaled(effect, 6 + level * 3)),
      );
    }),
  );
  return [...born, ...turned];
}

const ELEMENT_WORDS: Record<TalentElement, string> = { fire: '焰', land: '岩', wind: '风', water: '潮' };
const ATTRIBUTE_TEXTS: Record<number, readonly [suffix: string, attribute: string, value: number]> = {
  1: ['力量', '攻击', 150],
  2: ['锋芒', '暴击', 120],
  3: ['狂猛', '暴伤', 400],
  4: ['生机', '生命上限', 150],
  5: ['甘露', '治疗加成', 300],
  6: ['清明', '异常抵抗', 250],
  7: ['坚壁', '防御', 200],
  8: ['厚甲', '免伤', 80],
  9: ['不屈', '韧性', 150],
  10: ['迅捷', '速度', 120],
  11: ['洞察', '异常命中', 250],
  12: ['灵动', '闪避', 80],
};

/**
 * Talents in the centre column and the small slots raise an attribute of all dragons. The bonus of the centre column is
 * twice as high.
 */
function attributeRows(element: TalentElement, place: Place) {
  const isCentre = CENTRE.includes(place);
  const index = isCentre ? CENTRE.indexOf(place) : CENTRE.length + SMALL.indexOf(place);
  const attribute = TALENT_ATTRIBUTES_OF[element][index] ?? 1;
  const [suffix = '', words = '', value = 0] = ATTRIBUTE_TEXTS[attribute] ?? [];
  const limit = isCentre ? LEVELS.centre : LEVELS.small;
  const { icon } = TALENT_ATTRIBUTES[attribute as keyof typeof TALENT_ATTRIBUTES];
  return steps(limit).map((level) => {
    // Attribute 1 has the value 150: slot 31 of fire gives 300 to 1200 over four levels, slot 12
    // of land 150 to 450 over three.
    const raised = value * level * (isCentre ? 2 : 1);
    const effect = { type: attribute, value: raised, target: TARGET.ownSide, words: `己方全体宠物的${words}提升{p}` };
    return talentRow(
      { element, place, form: 1, level, limit },
      `${ELEMENT_WORDS[element]}之${suffix}`,
      icon,
      isCentre ? 2 : 3,
      [effect],
    );
  });
}

function treeOf(element: TalentElement) {
  return PLACES.flatMap((place) => {
    // For slots outside `ACTIVES` the index is -1 and the design undefined. An element with fewer
    // than eight designs would get an attribute talent in the active slot, without an error.
    const design = TALENT_DESIGNS[element][ACTIVES.indexOf(place)];
    return design ? activeRows(element, place, design) : attributeRows(element, place);
  });
}

const rows = ELEMENTS.flatMap(treeOf);

/**
 * The advanced forms are in this table too. The filter below finds them by the form digit, as in
 * `Math.floor(150010121 / 10) % 10` = 2, and takes only their first level, which makes 16 rows per
 * element.
 */
export const heroSkill = table<RoleSkillConfig>('hero_skill', rows);

/** The server needs the advanced forms in a table of their own. */
export const advanceSkill = table<AdvanceSkillConfig>(
  'advance_skill',
  rows
    .filter(({ sid, skillLevel }) => Math.floor(sid / 10) % 10 > 1 && skillLevel === 1)
    .map((row) => ({
      sid: row.sid,
      elementType: row.elementType,
      skillLevel: row.skillLevel,
      skillName: row.skillName,
      skillIcon: row.skillIcon,
      skillEffect1: row.skillEffect1,
      skillEffect2: row.skillEffect2,
      skillEffect3: row.skillEffect3,
      skillCombination: '0',
    })),
);
