import { loader } from '../../engine';
import { ClientComData } from '../../tables';
import type { FightLogInfo } from '../log/FightLogInfo';
import { skillShow } from './skillShow';

/** The effects of all skills that a log tells of. */
function effectsOf(log: FightLogInfo): Set<string> {
  const players = [log.challenge?.playerId, log.toChallenge?.playerId];
  const actors = log.vsList.flatMap(({ atkList }) => atkList.flatMap(({ atk }) => atk ?? []));
  const shows = actors
    .filter(({ skillId }) => skillId > 1)
    .flatMap(({ skillId, fighterId }) => {
      const { cast, hit } = skillShow(skillId, players.includes(fighterId));
      return [cast.modelId, hit.modelId];
    });
  const effects = new Set([ClientComData.commonAttack, ClientComData.commonBite, ...shows]);
  effects.delete('0');
  return effects;
}

/** Keeps the effects of a fight at hand, so that each is there in the very moment of its blow. */
export class FightEffects {
  private readonly held: unknown[] = [];
  private open = 0;

  constructor(log: FightLogInfo) {
    for (const name of effectsOf(log)) {
      this.hold(`res/atlas/ani/${name}.atlas`);
      this.hold(`res/ani/skills/${name}.ani`);
    }
  }

  /** Also when some are missing. */
  get isLoaded(): boolean {
    return this.open === 0;
  }

  private hold(url: string): void {
    this.open++;
    loader.fetch(url, (file) => {
      this.held.push(file);
      this.open--;
    });
  }
}
