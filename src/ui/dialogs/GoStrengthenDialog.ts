import { EventManager, GameButtomTabIndex, SoundsManager } from '../../core';
import { type Image, type Label, layout } from '../../engine';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { LayerManager } from '../LayerManager';
import { ModuleManager } from '../ModuleManager';
import { ModuleRegister } from '../ModuleRegister';
import { button, cover, label, picture, titleStyle } from '../parts';
import { UIManager } from '../UIManager';

const entry = <const V extends string, const T extends string>(
  name: V,
  tip: T,
  skin: string,
  title: string,
  x: number,
) =>
  [
    {
      type: 'Image',
      var: name,
      props: { x, y: 560, width: 123, height: 123, skin, mouseEnabled: true },
      child: [
        {
          type: 'Label',
          props: { y: 112, width: 123, align: 'center', text: title, ...titleStyle(26) },
        },
      ],
    },
    label(tip, { x: x - 10, y: 712, width: 143, fontSize: 23, align: 'center', color: '#ff8a70', visible: false }),
  ] as const;

const GoStrengthenUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_bg'),
    picture('common/img_bg6deep.png', { x: -20, y: 520, width: 790, height: 330, sizeGrid: '26,26,26,26' }),
    ...entry('img_house', 'tips_0', 'comp/go_house.png', '龙舍', 55),
    ...entry('img_pet', 'tips_1', 'comp/go_pet.png', '宠物', 228),
    ...entry('img_equip', 'tips_2', 'comp/go_equip.png', '铁匠铺', 400),
    ...entry('img_altar', 'tips_3', 'comp/go_altar.png', '古树', 572),
    button('btn_Sure', '确定', 'gold', { x: 280, y: 756, height: 72 }),
  ],
});

/** Shortcuts to the modules that make dragons stronger. */
export class GoStrengthenDialog extends GoStrengthenUI {
  private static instance: GoStrengthenDialog | undefined;
  static get ins(): GoStrengthenDialog {
    GoStrengthenDialog.instance ??= new GoStrengthenDialog();
    return GoStrengthenDialog.instance;
  }

  constructor() {
    super();
    this.enter(this.img_house, ModuleRegister.houseMainMediator);
    this.enter(this.img_equip, ModuleRegister.equipCraftingMediator);
    this.enter(this.img_altar, ModuleRegister.altarMediator);
    this.img_pet.on('click', this, this.leave, [
      () => EventManager.ins.dispatchEvent(EventManager.BOTTOM_BTN_SELECT, GameButtomTabIndex.HERO),
    ]);
    this.btn_Sure.on('click', this, this.dispose);
    this.on('beside', this, this.dispose);
  }

  show(): void {
    UIManager.ins.add(this, ['UIObjs']);
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER, false, true);
    this.lock(this.img_house, this.tips_0, ModuleRegister.houseMainMediator);
    this.lock(this.img_equip, this.tips_2, ModuleRegister.equipCraftingMediator);
    this.lock(this.img_altar, this.tips_3, ModuleRegister.altarMediator);
  }

  dispose(): void {
    UIManager.ins.remove(this);
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
    if (GoStrengthenDialog.instance === this) GoStrengthenDialog.instance = undefined;
    this.destroy();
  }

  private enter(entry: Image, moduleId: number): void {
    entry.on('click', this, this.leave, [() => ModuleManager.ins.showModuleMediator(moduleId)]);
  }

  private leave(go: () => unknown): void {
    SoundsManager.ins.playEffect('common_click_2');
    go();
    this.dispose();
  }

  /** Disables an entry whose gate the player has not reached, and shows the gate's name. */
  private lock(entry: Image, tip: Label, moduleId: number): void {
    const gate = ConfigManager.ins.getModuleConfig(moduleId)?.openScene ?? 0;
    entry.disabled = Number(GameDataManager.ins.selfPlayerData.mapSceneMaxId ?? 0) < gate;
    const row = entry.disabled ? ConfigManager.ins.getGateSceneConfig(gate) : undefined;
    tip.visible = row !== undefined;
    tip.text = row?.gateName;
  }
}
