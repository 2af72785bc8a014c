import { EventManager, fire, GameButtomTabIndex } from '../core';
import type { Label, Sprite } from '../engine';
import { GameDataManager } from '../state';
import { ConfigManager } from '../tables';
import { ModuleManager } from './ModuleManager';
import { ModuleRegister } from './ModuleRegister';

/** Pictures that lead to the features that make dragons stronger. */
type Shortcuts = Readonly<Record<'img_house' | 'img_pet' | 'img_equip' | 'img_altar', Sprite>>;
type Tips = Readonly<Record<'tips_0' | 'tips_2' | 'tips_3', Label>>;

const modules = [
  ['img_house', 'tips_0', ModuleRegister.houseMainMediator],
  ['img_equip', 'tips_2', ModuleRegister.equipCraftingMediator],
  ['img_altar', 'tips_3', ModuleRegister.altarMediator],
] as const;

/** Passes each shortcut to `bind`, with a function that opens its feature. */
export function bindShortcuts(view: Shortcuts, bind: (shortcut: Sprite, go: () => unknown) => unknown): void {
  for (const [name, , module] of modules) bind(view[name], () => ModuleManager.ins.showModuleMediator(module));
  bind(view.img_pet, () => fire(EventManager.BOTTOM_BTN_SELECT, GameButtomTabIndex.HERO));
}

/** Disables the shortcuts whose gate the player has not reached, and shows the names of the gates. */
export function lockShortcuts(view: Shortcuts & Tips): void {
  const { mapSceneMaxId = 0n } = GameDataManager.ins.selfPlayerData;
  for (const [name, tip, module] of modules) {
    const gate = ConfigManager.ins.getModuleConfig(module)?.openScene ?? 0;
    const isLocked = mapSceneMaxId < gate;
    view[name].disabled = isLocked;
    view[tip].text = isLocked ? ConfigManager.ins.getGateSceneConfig(gate)?.gateName : '';
  }
}
