/*
 * Maps screen names to functions that open each screen with fixed sample data, without a server
 * answer or a filled bag as the source of that data. Some entries go through `ModuleManager` by
 * name, the others construct the mediator and call `open` directly.
 */
import { EquipVo, PropVo } from '../state';
import { ModuleManager } from '../ui';
import { BatchUseDilog } from './bag/BatchUseDilog';
import { EquipIntensifyMediator } from './intensify/EquipIntensifyMediator';
import { IntensifySucceedMediator } from './intensify/IntensifySucceedMediator';
import { CraftingSucceedMediator } from './smithy/CraftingSucceedMediator';
import { PaperChooseMediator } from './smithy/PaperChooseMediator';
import { BatchSplitMediator } from './split/BatchSplitMediator';
import { SplitedMateriaMediator } from './split/SplitedMateriaMediator';

/**
 * One instance shared by several entries, so a screen that changes it affects what the next one
 * shows. The level of 3 makes it an intensified piece.
 */
const piece = new EquipVo().parseBaseData({
  equipId: 1n,
  configId: 414100311,
  addLv: 3,
  att: { type: 15, value: 267 },
  attList: [{ type: 2, value: 250 }],
});
const chests = new PropVo({ propId: 1n, configId: 401141001, num: 3 });
/**
 * Stands in for the callbacks, so closing or choosing has no further effect.
 */
const nothing = () => {};

export default {
  EquipDetailMediator: () => ModuleManager.ins.showScreen('EquipDetailMediator', { equipvo: piece, petId: 1n }),
  EquipChangeMediator: () => ModuleManager.ins.showScreen('EquipChangeMediator', { petId: 1n, position: 1 }),
  LookEquipView: () => ModuleManager.ins.showScreen('LookEquipView', piece),
  BatchUseDilog: () => new BatchUseDilog(chests).open(),
  EquipIntensifyMediator: () => new EquipIntensifyMediator(piece).open(),
  IntensifySucceedMediator: () => new IntensifySucceedMediator(piece, piece.attList[0], nothing).open(),
  CraftingSucceedMediator: () => new CraftingSucceedMediator(piece, nothing).open(),
  PaperChooseMediator: () => new PaperChooseMediator(nothing).open(),
  BatchSplitMediator: () => new BatchSplitMediator().open(),
  // The amount is a bigint.
  SplitedMateriaMediator: () => new SplitedMateriaMediator([{ id: 105, num: 1350n }]).open(),
};
