/*
 * Plays a fight on the common fight screen and adds click sounds to its speed and skip buttons.
 */
import { BattleType, SoundsManager } from '../../core';
import { GameDataManager } from '../../state';
import { NewGuideManager } from '../../ui';
import { FightScreen } from './FightScreen';

/** A crusade fight on the map of its target. */
export class ChallegenBossMediator extends FightScreen {
  protected readonly playerGrid = BattleType.PVE_BOSS;

  protected override initView(): void {
    super.initView();
    // The base class has already chosen the background from the log, so resetting `pveMap` here
    // doesn't affect it.
    GameDataManager.ins.pveMap = -1;
    NewGuideManager.ins.dispatchCompelteEvent();
  }

  protected override onBtnTimes(): void {
    SoundsManager.ins.playEffect('battle_fast');
    super.onBtnTimes();
  }

  protected override onBtnFast(): void {
    SoundsManager.ins.playEffect('common_click_2');
    super.onBtnFast();
  }
}
