import { FightLogs } from '../../battle';
import { on, Protocol, type ResArenaResult } from '../../net';
import { type AlwaysOn, CollectionDataManager, moduleEvents } from '../../state';
import { ModuleManager } from '../../ui';

function showOutcome(result: ResArenaResult): void {
  ModuleManager.ins.showScreen('settleMediator', result);
  const { challenge, challengePetList = [], vsList = [] } = FightLogs.ins.current ?? {};
  const about = [challenge?.playerId ?? 0n, challengePetList.length, vsList.length];
  CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_ARENA_FIGHT, about.join('_'));
}

/** Registered for the whole run: the arena may be closed before its fight ends. */
export const alwaysOn: AlwaysOn = [on(Protocol.RES_ARENA_RESULT, showOutcome)];
