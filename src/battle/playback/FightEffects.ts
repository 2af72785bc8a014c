import { loader } from '../../engine';
import { ClientComData } from '../../tables';
import type { FightLogInfo } from '../log/FightLogInfo';
import { skillShow } from './skillShow';

/** The effects of all skills in a log. */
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

/** Preloads the effects of a fight, so that they show in time. */
export class FightEffects {
  private readonly files: unknown[] = [];
  private pending = 0;

  constructor(log: FightLogInfo) {
    for (const name of effectsOf(log)) {
      this.load(`res/atlas/ani/${name}.atlas`);
      this.load(`res/ani/skills/${name}.ani`);
    }
  }

  /** Also true if some have failed to load. */
  get isLoaded(): boolean {
    return this.pending === 0;
  }

  private load(url: string): void {
    this.pending++;
    loader.fetch(url, (file) => {
      this.files.push(file);
      this.pending--;
    });
  }
}
