/*
 * Stages a fixed fight between two made-up dragons and the enemies of one gate, and returns only
 * its log. The dragons get their attributes by the same calculation as real ones, and the usual
 * simulation runs the fight. A lost fight is repeated with further random numbers from the same
 * source.
 */
import { BattleType } from '../../src/core/enums';
import type { FighterPlayerInfo, FightLogInfo } from '../../src/net/messages';
import { ConfigManager } from '../../src/tables/ConfigManager';
import type { Chance } from '../Chance';
import { attributesOf } from './attributes';
import { enemyCombatants } from './combatants';
import { dragonAttributes } from './dragonAttributes';
import { dragonSkills } from './effects';
import type { Combatant } from './Fighter';
import { simulateFight } from './simulateFight';

/** The two adult dragons that fight for a new player, against the enemies of the first boss gate. */
const ADULT_DRAGONS = [110001001, 110001002];
const BOSS_GATE = 10010;

/**
 * The fighter ids are 1 and 2, far below those of the enemies. The attributes pass through the
 * message format because the display data needs the final hit points and the element.
 */
function adultDragon(configId: number, place: number): Combatant {
  const attInfo = dragonAttributes({
    configId,
    lv: 9,
    atkQuality: 5,
    defQuality: 5,
    hpQuality: 5,
    spdQuality: 5,
    atkGrow: 30,
    defGrow: 60,
    hpGrow: 150,
    spdGrow: 50,
    featureList: [],
    equipList: [],
  });
  // If the species is unknown, the id 0 is passed on; ids without a skill row are skipped.
  const skill = ConfigManager.ins.getHeroTypeConfig(configId)?.skillKey ?? 0;
  return {
    info: {
      petId: BigInt(place + 1),
      configId,
      suitId: 0,
      maxHp: attInfo.hp,
      image: 11,
      hp: attInfo.hp,
      sourceType: attInfo.sourceType,
    },
    attributes: attributesOf(attInfo),
    skills: dragonSkills([skill]),
  };
}

/** The tutorial fight shows how strong dragons can become. The player always wins. */
export function exerciseFight(player: FighterPlayerInfo, chance: Chance): FightLogInfo {
  const masters = ConfigManager.ins.getGateSceneConfig(BOSS_GATE)?.getMastersAry().map(Number) ?? [];
  // Builds all combatants anew for each try, so that no try starts with the wounds of the last.
  const fight = () =>
    simulateFight(
      [{ player, fighters: ADULT_DRAGONS.map(adultDragon) }, { fighters: enemyCombatants(masters, chance) }],
      BattleType.PVE_EXERCISE,
      chance,
    ).log;
  let log = fight();
  // With the first fight, this makes at most 21 fights. The last log is returned whatever its
  // result.
  for (let tries = 0; !log.isWin && tries < 20; tries++) log = fight();
  return log;
}
