import { BagMediator } from './bag/BagMediator';
import { EquipChangeMediator } from './card/EquipChangeMediator';
import { EquipDetailMediator } from './card/EquipDetailMediator';
import { LookEquipView } from './card/LookEquipView';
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
