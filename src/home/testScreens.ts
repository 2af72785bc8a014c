/*
 * Maps screen names to functions that open each screen with fixed data, so that it can be shown
 * without playing up to it.
 */
import { ModuleManager, ModuleRegister } from '../ui';
import { HookEarningsMediator } from './earnings/HookEarningsMediator';
import { SweepBuyMediator } from './earnings/SweepBuyMediator';
import { RoleInfoMediator } from './head/RoleInfoMediator';

const goodsList = [{ id: 102, num: 3n }];
const report = { type: 1, offTime: 60, sceneId: 10003, goodsList, equipList: [], warList: [] };

const LAND = 1001;

export default {
  GateListMediator: () => ModuleManager.ins.showModuleMediator(ModuleRegister.gateListMediator, LAND),
  // The cast lets the report pass with just the few fields given above.
  HookEarningsMediator: () => new HookEarningsMediator(report as never).open(),
  SweepBuyMediator: () => new SweepBuyMediator().open(),
  RoleInfoMediator: () => new RoleInfoMediator().open(),
};
