/**
 * Simulates a typical player at all gates to find difficulty peaks. Prints how often the gate is won two levels below
 * the recommended level, at that level, and three levels above it. For gates at the maximum level, it varies the
 * development of the dragons by 10 % instead. Run it after changing enemies or skills.
 */

import { Chance } from '../../../server/Chance';
import { enemyCombatants, simulateFight } from '../../../server/fight';
import { BattleType } from '../../../src/core/enums';
import { tablesFromDisk } from '../../../src/tables/fromDisk';
import { ALL_GATES } from '../world/maps.ts';
import { typicalTalents, typicalTeam } from './typicalTeam.ts';

const FIGHTS = 30;
/** At the last gate, the player's dragons are better developed than usual by this share. */
const MASTER = 0.6;
const player = { playerId: 1n, playerName: '驯龙师', fashionBody: 0, fashionHand: 0, maxMp: 6, gender: 0 };

const tables = tablesFromDisk();

function winsAt(gate: { sid: number; masters: string }, level: number, care: number) {
  const chance = Chance.seeded(gate.sid * 100 + level);
  const { fighters, power } = typicalTeam({ level: Math.max(1, Math.min(60, level)), care });
  let wins = 0;
  let rounds = 0;
  for (let fight = 0; fight < FIGHTS; fight++) {
    const enemies = enemyCombatants(gate.masters.split(',').map(Number), chance);
    const { log } = simulateFight(
      [{ player, talents: typicalTalents(level), fighters }, { fighters: enemies }],
      BattleType.PVE_BOSS,
      chance,
    );
    if (log.isWin) wins++;
    rounds += log.vsList.length;
  }
  return { share: Math.round((100 * wins) / FIGHTS), rounds: rounds / FIGHTS, power };
}

console.log('gate              level   power  early  in time  late  rounds');
for (const gate of tables.sceneDic.values) {
  const mastery = ALL_GATES.find(({ sid }) => sid === gate.sid)?.mastery ?? 0;
  const care = 1 + MASTER * mastery;
  const [early, now, late] =
    mastery > 0
      ? [-0.1, 0, 0.1].map((more) => winsAt(gate, gate.level, care + more))
      : [-2, 0, 3].map((ahead) => winsAt(gate, gate.level + ahead, 1));
  console.log(
    gate.gateName.padEnd(12, '　'),
    String(gate.level).padStart(4),
    String(now?.power).padStart(8),
    `${early?.share}%`.padStart(6),
    `${now?.share}%`.padStart(8),
    `${late?.share}%`.padStart(6),
    (now?.rounds ?? 0).toFixed(1).padStart(7),
  );
}
