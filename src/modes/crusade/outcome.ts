/*
 * Answers the result of a crusade fight: a loss opens the fail screen, while a win turns the
 * reward text of the fight's config row into goods for the success screen.
 */
import { on, Protocol, type ResTfFight } from '../../net';
import { type AlwaysOn, GoodsVo } from '../../state';
import { ConfigManager, goodsIn } from '../../tables';
import { ModuleManager, ModuleRegister } from '../../ui';

function showOutcome({ isWin, info }: ResTfFight): void {
  if (!isWin) {
    ModuleManager.ins.showScreen('BattleFailMediator');
    return;
  }
  // A win without `info` or without a config row still opens the success screen, with the goods
  // that '0' parses to.
  const { reward = '0' } = ConfigManager.ins.getCrusadeInfoConfig(info?.configId) ?? {};
  const items = goodsIn(reward).map(({ id, num }) => new GoodsVo({ id, num: BigInt(num) }));
  ModuleManager.ins.showModuleMediator(ModuleRegister.battleSuccessMediator, items);
}

/** Registered for the whole run: the board may be closed before its fight ends. */
export const alwaysOn: AlwaysOn = [on(Protocol.RES_TF_FIGHT, showOutcome)];
