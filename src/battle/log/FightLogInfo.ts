import { BattleType } from '../../core';
import type { FightLogInfo as Message, FighterPetInfo as PetMessage } from '../../net/messages';
import { GameDataManager } from '../../state';
import { FighterPetInfo } from './FighterPetInfo';
import { FighterPlayerInfo } from './FighterPlayerInfo';
import { VsInfo } from './rounds';

const FIRST_GATE = 10001;

/** A fight that the server has decided, from the side of this player. */
export class FightLogInfo {
  readonly logId: bigint;
  /** Whoever challenged has won, which in a duel may be the other player. */
  readonly isWin: boolean;
  readonly fightType: BattleType;
  /** Between players. */
  readonly IsPvp: boolean;
  readonly challenge: FighterPlayerInfo | undefined;
  readonly challengePetList: readonly FighterPetInfo[];
  readonly toChallenge: FighterPlayerInfo | undefined;
  readonly toChallengePetList: readonly FighterPetInfo[];
  readonly vsList: readonly VsInfo[];
  /** The gate on whose land it takes place: the player's own one, or that of the crusade's board. */
  readonly gateId: bigint | undefined;
  /** It was played to its end, skipped or called off. */
  isOver = false;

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
    this.gateId = landOf(log);
  }

  private fighters(pets: readonly PetMessage[], isEnemy: boolean): FighterPetInfo[] {
    return pets.map((pet, index) => {
      const fighter = new FighterPetInfo(pet, index, isEnemy);
      fighter.initBaseData(this.IsPvp, this.fightType);
      return fighter;
    });
  }
}

function landOf({ fightType }: Message): bigint | undefined {
  const { pveMap, selfPlayerData } = GameDataManager.ins;
  const isChosen = fightType === BattleType.PVE_CRUSADE && pveMap >= FIRST_GATE;
  return isChosen ? BigInt(pveMap) : selfPlayerData.mapSceneId;
}

/** In a duel the player's own dragons stand on the own side, also when the other one has asked for it. */
const isOwnDuelDefence = ({ fightType, toChallenge }: Message): boolean =>
  fightType === BattleType.PVP_PK &&
  toChallenge !== undefined &&
  toChallenge.playerId === GameDataManager.ins.selfPlayerData.playerId;
