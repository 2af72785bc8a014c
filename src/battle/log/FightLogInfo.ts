import { BattleType } from '../../core';
import type { FightLogInfo as Message, FighterPetInfo as PetMessage } from '../../net/messages';
import { GameDataManager } from '../../state';
import { FighterPetInfo } from './FighterPetInfo';
import { FighterPlayerInfo } from './FighterPlayerInfo';
import { VsInfo } from './rounds';

const FIRST_GATE = 10001;

/** A server fight from this player's side. */
export class FightLogInfo {
  readonly logId: bigint;
  /** Whether the challenger has won. In a duel this may be the other player. */
  readonly isWin: boolean;
  readonly fightType: BattleType;
  /** Whether both sides are players. */
  readonly IsPvp: boolean;
  readonly challenge: FighterPlayerInfo | undefined;
  readonly challengePetList: readonly FighterPetInfo[];
  readonly toChallenge: FighterPlayerInfo | undefined;
  readonly toChallengePetList: readonly FighterPetInfo[];
  readonly vsList: readonly VsInfo[];
  /** The gate whose map is the background: the player's current gate, or that of the crusade target. */
  readonly gateId: bigint | undefined;

  constructor(log: Message) {
    this.logId = log.logId;
    this.isWin = log.isWin;
    this.fightType = log.fightType;
    this.IsPvp = log.toChallenge !== undefined;
    const sides = [
      { player: log.challenge, pets: log.challengePetList },
      { player: log.toChallenge, pets: log.toChallengePetList },
    ] as const;
    const [own, other] = isOwnDuelDefence(log) ? [sides[1], sides[0]] : sides;
    this.challenge = own.player && new FighterPlayerInfo(own.player);
    this.toChallenge = other.player && new FighterPlayerInfo(other.player);
    this.challengePetList = this.fighters(own.pets, false);
    this.toChallengePetList = this.fighters(other.pets, true);
    this.vsList = log.vsList.map((round) => new VsInfo(round));
    this.gateId = backgroundGateOf(log);
  }

  private fighters(pets: readonly PetMessage[], isEnemy: boolean): FighterPetInfo[] {
    return pets.map((pet, index) => {
      const fighter = new FighterPetInfo(pet, index, isEnemy);
      fighter.initBaseData(this.IsPvp, this.fightType);
      return fighter;
    });
  }
}

function backgroundGateOf({ fightType }: Message): bigint | undefined {
  const { pveMap, selfPlayerData } = GameDataManager.ins;
  const isChosen = fightType === BattleType.PVE_CRUSADE && pveMap >= FIRST_GATE;
  return isChosen ? BigInt(pveMap) : selfPlayerData.mapSceneId;
}

/** Swaps the sides of a duel if the other player was the challenger. */
const isOwnDuelDefence = ({ fightType, toChallenge }: Message): boolean =>
  fightType === BattleType.PVP_PK &&
  toChallenge !== undefined &&
  toChallenge.playerId === GameDataManager.ins.selfPlayerData.playerId;
