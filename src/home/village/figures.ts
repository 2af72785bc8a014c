/*
 * Builds the animated figures that stand in the village. Each entry of the exported list is a
 * function that waits for a view and then adds one animation to it, so the list itself can be
 * created before a village exists. Apart from the player's own figure, the entries come from one
 * factory, which ties a model to a building's control and reads the module table when the entry is
 * run.
 */
import { Sprite } from '../../engine';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { UIRole, UISpine } from '../../ui/roles';
import type { PlayerVillageViewUI } from './PlayerVillageViewUI';

/** Adds an animation to the village. */
type Build = (view: PlayerVillageViewUI) => void;

interface Placement {
  /** Position of the figure in its control. */
  readonly at: readonly [x: number, y: number];
  /**
   * Defaults to 0.5 for both axes.
   */
  readonly scale?: number;
  readonly mirrored?: boolean;
}

const figure =
  (control: keyof PlayerVillageViewUI & `btn${string}`, model: string, placement: Placement): Build =>
  (view) => {
    // Mirroring negates the horizontal scale only: the entry with scale 0.4 and mirrored is added
    // with -0.4 and 0.4.
    const { at, scale = 0.5, mirrored = false } = placement;
    // The control's name is the key into the module table. A control without a row there counts as
    // open, so its figure is animated.
    const module = ConfigManager.ins.moduleConfigDic.values.find(({ enterBtnName }) => enterBtnName === control);
    // Figures of closed buildings are not animated.
    const isOpen = module?.isOpen() ?? true;
    new UISpine(model, 'village', isOpen).addParent(view[control], ...at, mirrored ? -scale : scale, scale);
  };

/** The player's figure, below the sign. */
const player: Build = ({ imgRole }) =>
  new UIRole(GameDataManager.ins.selfPlayerData.gender).addParent(imgRole.addChildAt(new Sprite(), 0), 54, 180);

export const figures: readonly Build[] = [
  player,
  figure('btnHunting', 'shoulie', { at: [85, 112] }),
  figure('btnCooking', 'penren', { at: [54, 180], scale: 1 }),
  figure('btnShoper', 'shenmishangdian', { at: [124, 170], scale: 0.4, mirrored: true }),
  figure('btnMail', 'xinxiang', { at: [80, 240] }),
  figure('btnPromiseStone', 'xuyuanshi', { at: [82, 120] }),
  figure('btnDragonHouse', 'longshe', { at: [121, 134] }),
  figure('btnForgin', 'tiejiangpu', { at: [94, 90] }),
  figure('btnAbattoir', 'jingjichang', { at: [130, 66] }),
  figure('btnTrain', 'xunlongchang', { at: [125, 74] }),
  figure('btnBlackMarket', 'heishi', { at: [109, 140] }),
  figure('btnAltar', 'gushu', { at: [158, 350] }),
  figure('btn_Expedition', 'yuanzheng', { at: [136, 82] }),
  figure('btn_Tf', 'taofa', { at: [96, 88] }),
  figure('btn_Clan', 'buluo', { at: [130, 116] }),
];
