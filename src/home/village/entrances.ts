import { ShopType } from '../../core';
import type { Sprite } from '../../engine';
import { ConfigManager } from '../../tables';
import { ModuleRegister } from '../../ui';

/** Differences from a building that only opens its module. */
interface Special {
  /** Passed to the module's screen. */
  readonly datas?: unknown;
  /** Ignores the module's lock, because the guide leads there early. */
  readonly isOpenToAll?: boolean;
  /** Plays no sound while it is locked. */
  readonly isQuietWhileLocked?: boolean;
  /** The mark that a visit clears. */
  readonly reminder?: 'img_traing' | 'img_hunting' | 'img_dragon' | 'img_roleSkill' | 'img_altar';
}

export interface Entrance extends Special {
  readonly module: number;
  readonly building: Sprite;
}

const special: Partial<Record<number, Special>> = {
  [ModuleRegister.trainingMainMediator]: { reminder: 'img_traing' },
  [ModuleRegister.shopBlackMediator]: { datas: ShopType.SHOP_BLACK },
  [ModuleRegister.shopMysteryMediator]: { datas: ShopType.SHOP_SHADOM },
  [ModuleRegister.gachaMediator]: { isOpenToAll: true, reminder: 'img_hunting' },
  [ModuleRegister.houseMainMediator]: { reminder: 'img_dragon' },
  [ModuleRegister.againstMainMediator]: { isQuietWhileLocked: true },
  [ModuleRegister.altarMediator]: { reminder: 'img_altar' },
  [ModuleRegister.roleSkillMediator]: { isOpenToAll: true, reminder: 'img_roleSkill' },
};

/** The modules that are entered from the village. The module table names the building of each. */
export function entrancesOf(view: Sprite): Map<number, Entrance> {
  const controls = view as unknown as Record<string, Sprite | undefined>;
  const rows = ConfigManager.ins.moduleConfigDic.values;
  const children = rows.filter(({ parentSid }) => parentSid === String(ModuleRegister.playerVillageMediator));
  return new Map(
    children.flatMap(({ sid, enterBtnName }): [number, Entrance][] => {
      const building = controls[enterBtnName];
      return building ? [[sid, { module: sid, building, ...special[sid] }]] : [];
    }),
  );
}

/** Modules inside a building, as quests name them, with the building's own module. */
const owners: Partial<Record<number, number>> = {
  200201: ModuleRegister.houseMainMediator,
  200102: ModuleRegister.gachaMediator,
  200404: ModuleRegister.gachaMediator,
};

const openedByQuests: readonly number[] = [
  ModuleRegister.equipCraftingMediator,
  ModuleRegister.gachaMediator,
  ModuleRegister.houseMainMediator,
  ModuleRegister.againstMainMediator,
  ModuleRegister.shopBlackMediator,
  ModuleRegister.trainingMainMediator,
];

/** The entrance that a quest opens to reach its target, if it opens any. */
export function questEntrance(entrances: ReadonlyMap<number, Entrance>, target: number): Entrance | undefined {
  const module = owners[target] ?? target;
  return openedByQuests.includes(module) ? entrances.get(module) : undefined;
}
