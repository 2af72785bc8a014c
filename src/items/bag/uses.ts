import { EventManager, fire, GameButtomTabIndex, PropType } from '../../core';
import { ModuleManager, ModuleRegister } from '../../ui';

interface Use {
  readonly sound: string;
  act(): unknown;
}

const open = (module: number): Use => ({
  sound: 'common_click_2',
  act: () => ModuleManager.ins.showModuleMediator(module),
});

const dragons: Use = {
  sound: 'common_click_2',
  act: () => fire(EventManager.BOTTOM_BTN_SELECT, GameButtomTabIndex.HERO),
};

/** What the use button does, by the item's effect. Chests are handled by the bag itself; other items have no use. */
export const uses: Partial<Record<number, Use>> = {
  [PropType.ADD_EXP]: {
    sound: 'window_popup',
    act: () => fire(EventManager.OPEN_HERO_AND_CHILD_VIEW, 'FeedView'),
  },
  [PropType.MAKE]: open(ModuleRegister.equipCraftingMediator),
  [PropType.MAKE_DRAWING]: open(ModuleRegister.equipCraftingMediator),
  [PropType.ALTAR_UP_LEVEL]: open(ModuleRegister.altarMediator),
  [PropType.STRENGTHEN]: dragons,
  [PropType.SKILL_RESET]: dragons,
  [PropType.SKILL_AWAKEN]: dragons,
};
