/*
 * Lets a dragon learn, forget and advance skills. Learning spends one of the dragon's skill
 * points, and a reset returns one for each skill it removes. The type stored with a skill decides
 * whether a reset may remove it. The handlers change the dragon's data in place and answer with
 * the result.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import { weightedOf } from '../../src/tables/draws.ts';
import { needOne, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { takeProp } from '../rules/bag.ts';
import { pay } from '../rules/currencies.ts';
import { dragonOf, familyOf, MAX_SKILLS } from '../rules/dragons.ts';

/**
 * Where a skill comes from, as stored in its type. A reset keeps the dragon's own skills without
 * the client listing them.
 */
enum Source {
  OWN = 1,
  LEARNED = 3,
}

/** Learning, resetting and advancing dragon skills. */
export const requests: Requests = {
  [Protocol.REQ_PET_STUDY_SKILL](player, { petId }) {
    const { tables, chance } = player.world;
    const pet = dragonOf(player, petId);
    const group = tables.getHeroSkillGroupConfig(tables.getHeroTypeConfig(pet.configId)?.skillGroup ?? 0);
    // A dragon without a skill group gets the same refusal as one without points.
    if (pet.skillCount <= 0 || !group) return refuse(Reason.NO_SKILL_POINTS);
    if (pet.skillList.length >= MAX_SKILLS) refuse(Reason.SKILL_TOP);
    // Spent before the draw, so an empty draw costs the point as well.
    pet.skillCount--;
    const known = pet.skillList.map(({ skillId }) => familyOf(skillId));
    // Leaves out whole families, so a dragon cannot draw a skill related to one it already has.
    const pool = weightedOf(`${group.mainPool};${group.subPool}`).filter(({ key }) => !known.includes(familyOf(+key)));
    // emptyProb is the chance to draw nothing. The answer then has no skill, only the lowered
    // count.
    const drawn = chance.happens(group.emptyProb) ? undefined : chance.weighted(pool, ({ weight }) => weight);
    const skill = drawn && { skillId: Number(drawn.key), exp: 0, type: Source.LEARNED, upCount: 0 };
    if (skill) pet.skillList.push(skill);
    player.send(Protocol.RES_PET_STUDY_SKILL, { petId, skillCount: pet.skillCount, skill });
  },

  [Protocol.REQ_PET_RESET_SKILL](player, { petId, skillIdList }) {
    const pet = dragonOf(player, petId);
    const isKept = ({ skillId, type }: (typeof pet.skillList)[number]) =>
      type === Source.OWN || skillIdList.includes(skillId);
    const forgotten = pet.skillList.filter((skill) => !isKept(skill));
    if (forgotten.length === 0) refuse(Reason.ALL_SKILLS_KEPT);
    const locks = skillIdList.length;
    const { skillResetPara_a: a, skillResetPara_b: b, skillResetPara_c: c, skillResetExchange } = ClientComData;
    // The price grows with the number of locked skills: none costs c times the exchange rate, two
    // cost 4a + 2b + c times it.
    pay(player, RoleAttributeType.GEMS, (a * locks ** 2 + b * locks + c) * skillResetExchange);
    pet.skillList = pet.skillList.filter(isKept);
    pet.skillCount += forgotten.length;
    player.send(Protocol.RES_PET_RESET_SKILL, { petId, skillCount: pet.skillCount, skillList: pet.skillList });
  },

  [Protocol.REQ_PET_SKILL_UP](player, { petId, skillId }) {
    const { tables, chance } = player.world;
    const skill = needOne(dragonOf(player, petId).skillList, (one) => one.skillId === skillId, Reason.NO_SKILL);
    const row = tables.getHeroSkillConfig(skillId);
    if (!row?.rankNextId) return refuse(Reason.SKILL_TOP);
    // The item is used up before the draw, so a failed attempt costs the same as a successful one.
    takeProp(player, ClientComData.skillAdvancedItem, 1);
    const hasRisen = chance.happens(row.upRankprobability);
    // Advancing replaces the skill's id in place. The answer therefore names the skill by the
    // requested id and carries the new one inside skill.
    if (hasRisen) Object.assign(skill, { skillId: row.rankNextId, exp: 0, upCount: skill.upCount + 1 });
    player.send(Protocol.RES_PET_SKILL_UP, { petId, skillId, skill: hasRisen ? skill : undefined });
  },
};
