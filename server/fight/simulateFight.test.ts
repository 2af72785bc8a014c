/*
 * Checks the simulation through its logs instead of its inner state. Many seeded fights are
 * replayed by a witness, which follows the hit points of each fighter and notes the events it
 * sees. The logs must be consistent, and all expected events must occur at least once. Further
 * tests cover repeatability, the difficulty of two gates and the tutorial fight.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { BattleType, SkillEffect } from '../../src/core/enums';
import type { AtkInfo, FightLogInfo, SpriteInfo } from '../../src/net/messages';
import type { ConfigManager } from '../../src/tables/ConfigManager';
import { tablesFromDisk } from '../../src/tables/fromDisk';
import { Chance } from '../Chance';
import { dragonCombatant, enemyCombatants, exerciseFight, type Side, simulateFight } from '.';
import { anyDragon, anyFight, player } from './anyFight';
import { isWound } from './Fighter';

let tables: ConfigManager;
beforeAll(() => {
  tables = tablesFromDisk();
});

/** Replays a log as the client does, and tracks the hit points of all fighters. */
class Witness {
  readonly hp = new Map<bigint, number>();
  readonly most = new Map<bigint, number>();
  /** Damage by bleeding and poison, which the log's hit points don't include. */
  private readonly wounds = new Map<bigint, number>();
  readonly seen = new Set<string>();
  /**
   * Either entry is undefined if that side has no player.
   */
  private readonly players: readonly (bigint | undefined)[];

  constructor(readonly log: FightLogInfo) {
    this.players = [log.challenge?.playerId, log.toChallenge?.playerId];
    for (const { petId, hp, maxHp } of [...log.challengePetList, ...log.toChallengePetList]) {
      this.hp.set(petId, hp);
      this.most.set(petId, maxHp);
    }
  }

  /**
   * An unknown id counts as dead.
   */
  isAlive = (id: bigint): boolean => (this.hp.get(id) ?? 0) > 0;

  watch({ isCrit, atk, friendList, enemyList }: AtkInfo): void {
    if (!atk) throw new Error('Nobody acts');
    // Players are exempt, as they have no hit points.
    if (!this.players.includes(atk.fighterId)) expect(this.isAlive(atk.fighterId), 'who acts is alive').toBe(true);
    if (isCrit) this.seen.add('critical hit');
    // The actor comes first, so that its wounds are counted before the other sprites are read.
    for (const sprite of [atk, ...friendList, ...enemyList]) this.see(sprite, sprite === atk);
  }

  private see({ fighterId, hp, buffList, skillId }: SpriteInfo, isActor: boolean): void {
    // Without this, a player who acts would fail the check for a known fighter below.
    if (isActor && this.players.includes(fighterId)) return;
    const before = this.hp.get(fighterId);
    const most = this.most.get(fighterId) ?? 0;
    expect(before, 'a fighter of this fight').toBeDefined();
    // Wounds tick only on the fighter's own turn, so the buffs of other sprites are not counted.
    const ticks = isActor ? buffList.filter(isWound).map(({ value }) => value) : [];
    // Wounds add up over the fight: 20 from earlier turns and 30 now make 50, so a logged value of
    // 200 means 150 real hit points. Death resets them, and a revived fighter starts without any.
    const wounds = hp > 0 ? ticks.reduce((sum, value) => sum + value, this.wounds.get(fighterId) ?? 0) : 0;
    this.wounds.set(fighterId, wounds);
    // `Math.min(1, hp)` is 1 for a living fighter with whole hit points and 0 for a dead one, so
    // one check fits both.
    expect(hp - wounds, 'who lives has hit points').toBeGreaterThanOrEqual(Math.min(1, hp));
    expect(hp - wounds).toBeLessThanOrEqual(most);
    if (before === 0 && hp > 0) this.seen.add('revival');
    // Skill id 0 marks a turn without an action. If the actor is dead in such an entry, its wounds
    // have killed it.
    if (hp === 0 && (before ?? 0) > 0) this.seen.add(isActor && skillId === 0 ? 'death by wounds' : 'death');
    for (const { type } of buffList) {
      if (type === SkillEffect.TYPE66) this.seen.add('dodge');
      if (type === SkillEffect.TYPE67) this.seen.add('resistance');
      if (type === SkillEffect.TYPE29) this.seen.add('shield');
      if (type === SkillEffect.TYPE19) this.seen.add('poison');
    }
    // Stored last, because the checks for revival and death compare with the value before.
    this.hp.set(fighterId, hp);
  }

  livesOn(side: readonly { petId: bigint }[]): boolean {
    return side.some(({ petId }) => this.isAlive(petId));
  }
}

describe('500 fights of all kinds', () => {
  test('have valid logs', () => {
    const seen = new Set<string>();
    for (let seed = 1; seed <= 500; seed++) {
      const log = anyFight(seed);
      const witness = new Witness(log);
      expect(log.vsList.length).toBeLessThanOrEqual(15);
      for (const { atkList, spriteList } of log.vsList) {
        // Taken before the actions are replayed, since the sprite list describes the start of the
        // round. Living fighters must be listed, but additional ones would not be noticed.
        const living = [...witness.hp].filter(([, hp]) => hp > 0).map(([id]) => id);
        const told = spriteList.map(({ fighterId }) => fighterId);
        expect(living.every((id) => told.includes(id))).toBe(true);
        for (const action of atkList) witness.watch(action);
      }
      const [own, foes] = [witness.livesOn(log.challengePetList), witness.livesOn(log.toChallengePetList)];
      // If both sides live, the shares of hit points decide, which the witness doesn't check.
      // Otherwise the win must match the survival of the own side; if nobody is left, the fight is
      // lost.
      if (own && foes) witness.seen.add('draw by time');
      else expect(log.isWin, `seed ${seed}`).toBe(own);
      for (const event of witness.seen) seen.add(event);
    }
    // The comparison is exact: a missing event fails as well as an unexpected one. A change in the
    // use of random numbers can make a rare event disappear from these seeds.
    expect([...seen].sort()).toEqual([
      'critical hit',
      'death',
      'death by wounds',
      'dodge',
      'draw by time',
      'poison',
      'resistance',
      'revival',
      'shield',
    ]);
  });

  test('have the same result for the same seed', () => {
    for (const seed of [3, 4, 14]) expect(anyFight(seed)).toEqual(anyFight(seed));
  });
});

test('a new player can win at the first gate, but not at the last', () => {
  const wins = (gate: number, lv: number) => {
    // Seeding with the gate id makes the number of wins repeatable.
    const chance = Chance.seeded(gate);
    const masters = tables.getGateSceneConfig(gate)?.getMastersAry().map(Number) ?? [];
    // A function, so that each of the 40 fights gets newly created dragons instead of wounded
    // ones.
    const own = (): Side => ({
      player: player(1n),
      fighters: [1n, 2n].map((id) => dragonCombatant(anyDragon(id, lv, chance))),
    });
    const fights = Array.from({ length: 40 }, () =>
      simulateFight([own(), { fighters: enemyCombatants(masters, chance) }], BattleType.PVE_BOSS, chance),
    );
    return fights.filter(({ log }) => log.isWin).length;
  };
  // At least 33 of 40 fights must be won, which leaves room for bad luck.
  expect(wins(10001, 2)).toBeGreaterThan(32);
  expect(wins(10062, 2)).toBe(0);
});

test('the tutorial fight is always won', () => {
  // Covers the seeds 1 to 29, including any repeated tries within a call.
  for (let seed = 1; seed < 30; seed++) expect(exerciseFight(player(1n), Chance.seeded(seed)).isWin).toBe(true);
});
