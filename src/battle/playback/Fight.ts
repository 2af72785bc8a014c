/*
 * Plays a whole log as one generator: it waits for models and effects, shows wounds brought into
 * the fight, then goes through each round's starting state and its actions in order. Effects begin
 * to load in the constructor, but play itself waits for start. Scene, sequence and current action
 * each own their timers, so cancel has to stop all three. skip cancels too, then sets the final
 * poses straight from the log's result.
 */
import { BattleType } from '../../core';
import { ClientComData } from '../../tables';
import type { BaseRole } from '../display';
import type { FightLogInfo } from '../log/FightLogInfo';
import type { AtkInfo, VsInfo } from '../log/rounds';
import { shareLeft } from './BossBattleData';
import { FightAction } from './FightAction';
import { FightEffects } from './FightEffects';
import { atSpeed, FightScene } from './FightScene';
import { fall, stand } from './poses';
import { pause, Sequence, type Steps } from './Sequence';

const LOADING_POLL = 100;
/** Maximum time a fight waits for its models and effects. */
const MAX_LOADING = 15_000;
const ROUND_START = 500;

/** Kinds in which fighters can start with fewer hit points. */
const canStartWounded: readonly BattleType[] = [
  BattleType.PVE_GAINT,
  BattleType.PVE_CLAN_GAINT,
  BattleType.PVP_EXPEDITION,
];

/** One fight log, played round by round. */
export class Fight {
  /** The playback has ended, was skipped or was cancelled. */
  isEnd = false;
  readonly scene: FightScene;
  private readonly effects: FightEffects;
  private readonly sequence: Sequence;
  private action: FightAction | undefined;

  constructor(
    heroes: readonly BaseRole[],
    enemies: readonly BaseRole[],
    readonly log: FightLogInfo,
    done: () => void,
  ) {
    this.scene = new FightScene(heroes, enemies, log);
    this.effects = new FightEffects(log);
    // The body of play runs only when the sequence asks for its first step, so creating it here
    // starts nothing. isEnd is set before done, so the callback already sees an ended fight.
    this.sequence = new Sequence(this.play(), () => {
      this.isEnd = true;
      done();
    });
  }

  start(): void {
    this.sequence.run();
  }

  cancel(): void {
    this.isEnd = true;
    this.sequence.cancel();
    this.action?.cancel();
    this.scene.cancel();
  }

  /** Skips the rest: all figures return to their positions, and the losing side is dead. */
  skip(): void {
    // Cancelling first keeps pending steps and hits from changing the figures after their final
    // poses are set.
    this.cancel();
    const { field } = this.scene;
    const losers = this.log.isWin ? field.enemies : field.heroes;
    for (const role of field.roleAry) {
      field.bringHome(role);
      if (losers.includes(role)) fall(role);
      else stand(role);
    }
  }

  private *play(): Steps {
    yield* this.load();
    if (canStartWounded.includes(this.log.fightType)) this.showWounds();
    yield pause(atSpeed(ClientComData.bossBattlePauseTime));
    for (const round of this.log.vsList) {
      this.showStart(round);
      yield pause(ROUND_START);
      // The action gets resume as its done callback, so the next one starts only after all its
      // hits have been shown.
      for (const info of round.atkList) yield (resume) => this.act(info, resume);
      yield pause(atSpeed(ClientComData.bossBattlePauseTime));
    }
  }

  private *load(): Steps {
    const isSettled = ({ isLoaded, baseRoleVo }: BaseRole) => isLoaded || !baseRoleVo;
    const isReady = () => this.effects.isLoaded && this.scene.field.roleAry.every(isSettled);
    // The first check comes before any pause, so a fight that is ready doesn't wait. Otherwise it
    // polls at most 150 times (15,000 / 100) and then plays with whatever has loaded.
    for (let waited = 0; !isReady() && waited < MAX_LOADING; waited += LOADING_POLL) yield pause(LOADING_POLL);
  }

  private showWounds(): void {
    for (const { petId, hp, maxHp } of [...this.log.challengePetList, ...this.log.toChallengePetList]) {
      const role = this.scene.field.role(petId);
      // setBlood takes the lost share: with 0.25 left it gets 0.75.
      role?.setBlood(1 - shareLeft(hp, maxHp));
      if (role && hp <= 0) fall(role);
    }
  }

  private showStart({ spriteList }: VsInfo): void {
    const { board, field } = this.scene;
    for (const { fighterId, mp, buffList } of spriteList) {
      const role = field.role(fighterId);
      // Hits report the buffs that are new since.
      role?.baseRoleVo?.getNewBuffs(buffList);
      if (role?.isPlayer) role.updateEnergyView(mp);
      else if (role) board.update(role, { defId: String(fighterId), onlyUpdateBuff: true, buffList });
    }
  }

  private act(info: AtkInfo, done: () => void): void {
    this.action = new FightAction(this.scene, info, done);
    this.action.start();
  }
}
