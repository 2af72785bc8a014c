import { ShopType } from '../../core';
import { ModuleRegister } from '../../ui';

/** A building that leads to a module. */
export interface Entrance {
  readonly module: number;
  /** What the module's screen is told. */
  readonly datas?: unknown;
  /** Open also to players who have not come so far: the guide leads there early. */
  readonly isOpenToAll?: boolean;
  /** Locked, it answers without a sound. */
  readonly isQuietWhileLocked?: boolean;
  /** The reminder that the visit settles. */
  readonly reminder?: 'img_traing' | 'img_hunting' | 'img_dragon' | 'img_roleSkill' | 'img_altar';
}

/** By the control in the village. */
export const entrances = {
  btnTrain: { module: ModuleRegister.trainingMainMediator, reminder: 'img_traing' },
  btnBlackMarket: { module: ModuleRegister.shopBlackMediator, datas: ShopType.SHOP_BLACK },
  btnShoper: { module: ModuleRegister.shopMysteryMediator, datas: ShopType.SHOP_SHADOM },
  btnAbattoir: { module: ModuleRegister.arenaMediator },
  btnHunting: { module: ModuleRegister.gachaMediator, isOpenToAll: true, reminder: 'img_hunting' },
  btnDragonHouse: { module: ModuleRegister.houseMainMediator, reminder: 'img_dragon' },
  btnForgin: { module: ModuleRegister.equipCraftingMediator },
  btn_Tf: { module: ModuleRegister.againstMainMediator, isQuietWhileLocked: true },
  btnAltar: { module: ModuleRegister.altarMediator, reminder: 'img_altar' },
  btn_Expedition: { module: ModuleRegister.expeditionMainMediator },
  imgRole: { module: ModuleRegister.roleSkillMediator, isOpenToAll: true, reminder: 'img_roleSkill' },
} as const satisfies Record<string, Entrance>;

export type EntranceName = keyof typeof entrances;

/** Where a quest leads, by the module that it names; some modules are parts of a building's. */
export const jumps: Partial<Record<number, EntranceName>> = {
  [ModuleRegister.equipCraftingMediator]: 'btnForgin',
  [ModuleRegister.gachaMediator]: 'btnHunting',
  [ModuleRegister.houseMainMediator]: 'btnDragonHouse',
  [ModuleRegister.againstMainMediator]: 'btn_Tf',
  [ModuleRegister.shopBlackMediator]: 'btnBlackMarket',
  [ModuleRegister.trainingMainMediator]: 'btnTrain',
  /** Breeding, the elite hunt, and fragments in the bag. */
  200201: 'btnDragonHouse',
  200102: 'btnHunting',
  200404: 'btnHunting',
};

/** Buildings that a quest only brings into view: there the player goes in himself. */
export const landmarks: Partial<Record<number, EntranceName>> = {
  [ModuleRegister.arenaMediator]: 'btnAbattoir',
  [ModuleRegister.expeditionMainMediator]: 'btn_Expedition',
  /** The hall of the dragon house. */
  200202: 'btnDragonHouse',
};
