import { type BattleType, SoundEffectType, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { BaseMediator, ModuleManager } from '../../ui';
import { Tableau } from '../../ui/roles';
import { BattleEngine } from '../BattleEngine';
import type { FightLogInfo } from '../log/FightLogInfo';
import { FightLogs } from '../log/FightLogs';
import { defeat, victory } from './verdicts';

const QUIET = 0.1;

/**
 * The result of a server fight. Closing it in any way ends the fight: what is left of the playback is removed and the next
 * fight starts.
 */
export abstract class FightResult<V extends Sprite> extends BaseMediator<V> {
  /** The kinds of fights that end with this screen. */
  protected abstract readonly kinds: readonly BattleType[];
  /** The fight of this result; undefined if the screen is opened without one. */
  protected log: FightLogInfo | undefined;

  override open(): this {
    this.log = FightLogs.ins.resultOf(...this.kinds);
    return super.open();
  }

  protected override closing(): void {
    BattleEngine.ins.challegenBossFastEnd(this.log);
    ModuleManager.ins.backToParentModule(true);
  }

  /** Shows victory or defeat, and lowers the music for its sound. */
  protected showVerdict(place: Sprite, isWin: boolean): void {
    place.addChild(new Tableau(isWin ? victory : defeat));
    const sounds = SoundsManager.ins;
    if (sounds.voiceLock) return;
    sounds.duckMusic(QUIET);
    sounds.playerSoundByEnum(isWin ? SoundEffectType.SUCCESS : SoundEffectType.FAIL, 1, () => sounds.duckMusic(1));
  }

  /** Binds a control that closes the result, which ends the fight, and then opens something else. */
  protected closeAndOpen(control: Sprite, go: () => unknown, sound = 'common_click_2'): void {
    this.tap(control, () => {
      SoundsManager.ins.playEffect(sound);
      this.dispose();
      go();
    });
  }
}
