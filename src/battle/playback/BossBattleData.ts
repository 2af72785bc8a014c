import { BattleType } from '../../core';
import type { BuffInfo } from '../../state';
import type { FighterPetInfo } from '../log/FighterPetInfo';
import type { FightLogInfo } from '../log/FightLogInfo';
import type { SpriteInfo } from '../log/rounds';

/** A change of a fighter's hit points or buffs: the payload of `PVE_BOSS_BLOOD_UPDATE`. */
export interface BloodUpdate {
  /** The fighter's id as decimal text. */
  readonly defId: string;
  /** Only the buffs change. */
  readonly onlyUpdateBuff?: boolean;
  /** The fighter was revived. */
  readonly isRelife?: boolean;
  /** The change of hit points: negative for damage. */
  readonly hurt?: number;
  /** The share of hit points left, from 0 to 1; 0 only for dead fighters. */
  readonly percent?: number;
  /** The change as a share of the greatest hit points; only its size counts. */
  readonly hurtPercent?: number;
  /** The new buffs; undefined if they are unchanged. */
  readonly buffList?: readonly BuffInfo[];
}

export type Outcome = Required<Omit<BloodUpdate, 'onlyUpdateBuff'>>;

const share = (part: number, whole: number): number => (whole > 0 ? part / whole : 0);

/** Minimum share that a living fighter shows. */
const MIN_SHARE = 0.01;
export const shareLeft = (hp: number, maxHp: number, isAlive = hp > 0): number =>
  isAlive ? Math.min(1, Math.max(MIN_SHARE, share(hp, maxHp))) : 0;

/** The log being played, with the hit points that are currently shown. */
export class BossBattleData {
  /** Gate bosses and the practice fight are played on the battle tab itself. */
  readonly isPveBoss: boolean;
  readonly isBeast: boolean;
  private readonly pets: ReadonlyMap<string, FighterPetInfo>;
  private readonly players: readonly (bigint | undefined)[];
  /** Damage by bleeding and poison since the fighter's last death. The log's hit points don't include it. */
  private readonly ticks = new Map<string, number>();

  constructor(readonly fightLogInfo: FightLogInfo) {
    const { fightType, challengePetList, toChallengePetList, challenge, toChallenge } = fightLogInfo;
    this.isPveBoss = fightType === BattleType.PVE_BOSS || fightType === BattleType.PVE_EXERCISE;
    this.isBeast = fightType === BattleType.PVE_GAINT || fightType === BattleType.PVE_CLAN_GAINT;
    this.pets = new Map([...toChallengePetList, ...challengePetList].map((pet) => [pet.roleId, pet]));
    this.players = [challenge?.playerId, toChallenge?.playerId];
  }

  isPlayer(fighterId: bigint): boolean {
    return this.players.includes(fighterId);
  }

  /** Applies bleeding or poison to the shown hit points and returns the change. */
  tick(defId: string, damage: number, isAlive: boolean): BloodUpdate {
    const pet = this.pets.get(defId);
    if (!pet) return { defId, hurt: -damage, percent: 1, hurtPercent: 0 };
    this.ticks.set(defId, (this.ticks.get(defId) ?? 0) + damage);
    const percent = shareLeft(this.shownHp(pet), pet.maxHp, isAlive);
    return { defId, hurt: -damage, percent, hurtPercent: share(damage, pet.maxHp) };
  }

  /** Applies an entry to the shown hit points and returns the change. Call it once per hit. */
  calHurtData({ fighterId, hp, buffList }: SpriteInfo): Outcome {
    const defId = String(fighterId);
    const pet = this.pets.get(defId);
    if (!pet) return { defId, hurt: 0, percent: 1, hurtPercent: 0, isRelife: false, buffList };
    const hurt = hp - pet.hp;
    const isRelife = pet.hp <= 0 && hurt > 0;
    pet.hp = hp;
    if (hp <= 0) this.ticks.delete(defId);
    const percent = shareLeft(this.shownHp(pet), pet.maxHp, hp > 0);
    return { defId, hurt, percent, hurtPercent: share(hurt, pet.maxHp), isRelife, buffList };
  }

  private shownHp({ roleId, hp }: FighterPetInfo): number {
    return hp - (this.ticks.get(roleId) ?? 0);
  }
}
