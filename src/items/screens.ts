/*
 * Gathers the six item screens in one default export, keyed by class name, so that other code can
 * pick a screen by its name.
 */
import { BagMediator } from './bag/BagMediator';
import { EquipDetailMediator } from './card/EquipDetailMediator';
import { LookEquipView } from './card/LookEquipView';
import { EquipChangeMediator } from './choice/EquipChangeMediator';
import { EquipSmeltMediator } from './smelt/EquipSmeltMediator';
import { EquipCraftingMediator } from './smithy/EquipCraftingMediator';

export default {
  BagMediator,
  EquipChangeMediator,
  EquipCraftingMediator,
  EquipDetailMediator,
  EquipSmeltMediator,
  LookEquipView,
};
