/*
 * Connects the buttons of the defeat view to their actions; each one closes the screen, and all
 * but giving up then open something or start another fight.
 */
import { BattleType } from '../../core';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { bindShortcuts, LayerManager } from '../../ui';
import { BattleFailViewUI } from './BattleFailViewUI';
import { FightResult } from './FightResult';

/** The defeat screen: give up, fight again, or open a feature that makes dragons stronger. */
export class BattleFailMediator extends FightResult<BattleFailViewUI> {
  protected override readonly groups = ['UIObjs'] as const;
  protected readonly kinds = [BattleType.PVE_BOSS, BattleType.PVE_CRUSADE];

  protected initView(): void {
    const view = this.show(new BattleFailViewUI(), LayerManager.TOP_LAYER, { many: true });
    this.tap(view.bg, () => this.dispose());
    // Nothing follows the closing here; only the sound differs.
    this.closeAndOpen(view.btnGiveup, () => {}, 'cancel_click');
    this.closeAndOpen(view.btnBattleAgain, () => this.fightAgain());
    bindShortcuts(view, (shortcut, go) => this.closeAndOpen(shortcut, go));
    this.showVerdict(view.sprAni, false);
  }

  private fightAgain(): void {
    // Without a log both values are undefined and no fight is requested.
    const { fightType, gateId } = this.log ?? {};
    if (fightType === BattleType.PVE_BOSS) ClientSender.reqMapSceneFight();
    else if (fightType === BattleType.PVE_CRUSADE) fightCrusadeAgain(gateId);
  }
}

/** Challenges the same target again. */
function fightCrusadeAgain(gateId = -1n): void {
  const state = GameDataManager.ins;
  // `pveMap` changes only if there is a target and the request returns a truthy value; it becomes
  // -1 when the log names no gate.
  if (state.curAgainstId && ClientSender.reqTfFight(state.curAgainstId)) state.pveMap = Number(gateId);
}
