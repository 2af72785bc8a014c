import type { Payload } from '../core';
import { ModuleManager, ModuleRegister } from '../ui';

const IN_CLAN = 2;

/** Opens the hall after the player has joined a clan from its details, unless another screen has already opened it. */
export function openHall([kind, message]: Payload<'ENTER_CLAN'>): void {
  const { clanMainMediator } = ModuleRegister;
  if (kind === IN_CLAN && ModuleManager.ins.curModuleId !== clanMainMediator)
    ModuleManager.ins.showModuleMediator(clanMainMediator, message);
}
