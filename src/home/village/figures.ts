import { Sprite } from '../../engine';
import { GameDataManager } from '../../state';
import { ModuleManager, ModuleRegister } from '../../ui';
import { UIRole, UISpine } from '../../ui/roles';
import type { PlayerVillageViewUI } from './PlayerVillageViewUI';

/** Something of the village that moves. */
type Build = (view: PlayerVillageViewUI) => void;

interface Stand {
  /** The figure's standing point in its control. */
  readonly at: readonly [x: number, y: number];
  readonly scale?: number;
  readonly mirrored?: boolean;
  /** Until the player has come so far it stands still. */
  readonly module?: number;
}

const figure =
  (control: keyof PlayerVillageViewUI & `btn${string}`, model: string, stand: Stand): Build =>
  (view) => {
    const { at, scale = 0.5, mirrored = false, module } = stand;
    const isOpen = module === undefined || ModuleManager.ins.getModuleOpenById(module);
    new UISpine(model, 'village', isOpen).addParent(view[control], ...at, mirrored ? -scale : scale, scale);
  };

/** The player's own figure, beneath the sign. */
const player: Build = ({ imgRole }) =>
  new UIRole(GameDataManager.ins.selfPlayerData.gender).addParent(imgRole.addChildAt(new Sprite(), 0), 54, 180);

export const figures: readonly Build[] = [
  player,
  figure('btnHunting', 'shoulie', { at: [85, 112], module: ModuleRegister.gachaMediator }),
  figure('btnCooking', 'penren', { at: [54, 180], scale: 1 }),
  figure('btnShoper', 'shenmishangdian', {
    at: [124, 170],
    scale: 0.4,
    mirrored: true,
    module: ModuleRegister.shopMysteryMediator,
  }),
  figure('btnMail', 'xinxiang', { at: [80, 240] }),
  figure('btnPromiseStone', 'xuyuanshi', { at: [82, 120] }),
  figure('btnDragonHouse', 'longshe', { at: [121, 134], module: ModuleRegister.houseMainMediator }),
  figure('btnForgin', 'tiejiangpu', { at: [94, 90], module: ModuleRegister.equipCraftingMediator }),
  figure('btnAbattoir', 'jingjichang', { at: [130, 66], module: ModuleRegister.arenaMediator }),
  figure('btnTrain', 'xunlongchang', { at: [125, 74], module: ModuleRegister.trainingMainMediator }),
  figure('btnBlackMarket', 'heishi', { at: [109, 140], module: ModuleRegister.shopBlackMediator }),
  figure('btnAltar', 'gushu', { at: [158, 350], module: ModuleRegister.altarMediator }),
  figure('btn_Expedition', 'yuanzheng', { at: [136, 82], module: ModuleRegister.expeditionMainMediator }),
  figure('btn_Tf', 'taofa', { at: [96, 88], module: ModuleRegister.againstMainMediator }),
  figure('btn_Clan', 'buluo', { at: [130, 116], module: ModuleRegister.clanApplyMediator }),
];
