import { SoundsManager } from '../../core';
import type { SoundEffectType } from '../../core/enums';
import type { Sprite } from '../../engine';
import { BaseMediator, ModuleManager } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { FightLogs } from '../log/FightLogs';

const QUIET = 0.1;

/** How a fight that the server has decided went. However the screen closes, the fight is over then. */
export abstract class FightResult<V extends Sprite & { sprAni: Sprite }> extends BaseMediator<V> {
  protected readonly log = FightLogs.ins.current;

  /** Leaves the fight behind: what still stands of it goes, and the next one gets its turn. */
  protected abstract leaveFight(): void;

  protected override closing(): void {
    if (this.log && this.log === FightLogs.ins.current) this.leaveFight();
    ModuleManager.ins.backToParentModule(true);
  }

  /** The verdict stays on its last frame, and the music makes room for its call. */
  protected proclaim(animation: string, call: SoundEffectType): void {
    const verdict = new FrameAnimation(this.view.sprAni, 0, 0, false, 1, 1, false);
    verdict.playAni(animation, false, verdict, () => verdict.goToAndStop());
    const sounds = SoundsManager.ins;
    if (sounds.voiceLock) return;
    sounds.duckMusic(QUIET);
    sounds.playerSoundByEnum(call, 1, () => sounds.duckMusic(1));
  }
}
