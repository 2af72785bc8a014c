/*
 * Runs the smithy screen around one piece of state, `selectedPaper`. The chooser hands a blueprint
 * to `UpdateSelectedPaper`, which stores it and redraws the page through `UpdateView`; that in
 * turn fills the material panel and decides whether the craft button is enabled. A tap on the
 * button sends the request, and the server's answer opens the success window. Closing that window
 * clears the blueprint, so the page returns to its empty state with fresh mastery figures.
 */
import { BagItemType, EventManager, GameConfig, ShopType } from '../../core';
import { ClientSender } from '../../net';
import { CollectionDataManager, type EquipVo, GameDataManager, moduleEvents, type PropVo, pages } from '../../state';
import { ConfigManager } from '../../tables';
import { ModuleManager, Screen } from '../../ui';
import { inks } from '../../ui/parts';
import { EquipMakeHandler } from '../handlers';
import { CraftingMateriaMediator } from './CraftingMateriaMediator';
import { CraftingSucceedMediator } from './CraftingSucceedMediator';
import { BAR, EquipCraftingUI } from './EquipCraftingUI';
import { masteryOf } from './mastery';
import { PaperChooseMediator } from './PaperChooseMediator';

const RULE = 1;
const PLACE = { empty: 'equip/papers/btn_place.png', taken: 'equip/papers/place.png' } as const;
/** Text colours on the page, and on the dark board without a blueprint. */
const MASTERY = { placed: '#8c1300', empty: '#e7da9c' } as const;
/** Last digit in the ids of mutated pieces. */
const MUTATED = 2;

/** The smithy: makes equipment from blueprints. */
export class EquipCraftingMediator extends Screen<EquipCraftingUI> {
  static readonly layout = EquipCraftingUI;
  protected override readonly page = pages.MEDIATOR_SMITHY;
  private selectedPaper: PropVo | undefined;
  private materials: CraftingMateriaMediator | undefined;
  private succeeded: CraftingSucceedMediator | undefined;

  protected override assets(): readonly string[] {
    return ['res/atlas/equip/papers.atlas'];
  }

  protected initView(): void {
    const view = this.show(new EquipCraftingUI());
    this.closeWith(view.btn_Close);
    this.explainWith(view.btn_RuleTip, RULE);
    this.tapWithSound(view.btn_PaperShop, 'common_click_2', this.onPaperShop);
    this.tapWithSound(view.btn_ChosePaper, 'window_popup', this.onChosePaper);
    this.tapWithSound(view.btn_Crafting, 'common_click_2', this.onCrafting);
    this.answer(EquipMakeHandler, this.onWebSocketResEquipMake);
    // A purchase refreshes only the refining value, so the blueprint in the ring and its material
    // panel stay as they are.
    this.listen(EventManager.UPDATE_GOODS_BUY, this.updateCoin);
    this.UpdateView();
  }

  private UpdateSelectedPaper(paper: PropVo | undefined): void {
    this.selectedPaper = paper;
    this.UpdateView();
  }

  private updateCoin(): void {
    this.view.lab_refine_num.text = GameDataManager.ins.selfPlayerData.equipSmelt;
  }

  /**
   * Redraws everything that depends on `selectedPaper`. `showPaper` has to run before
   * `CanCreateEquip`, because it creates and fills the material panel that the check asks for its
   * verdict.
   */
  private UpdateView(): void {
    const { view, selectedPaper } = this;
    this.updateMastery();
    this.updateCoin();
    view.box_NoPaper.visible = !selectedPaper;
    view.box_MaterialView.visible = selectedPaper !== undefined;
    view.btn_ChosePaper.skin = selectedPaper ? PLACE.taken : PLACE.empty;
    // These three parts lie in the ring, outside the two boxes switched above, so each needs its
    // own visibility.
    for (const part of [view.view_Icon, view.img_nameBg, view.img_equipName])
      part.visible = selectedPaper !== undefined;
    if (selectedPaper) this.showPaper(selectedPaper);
    view.btn_Crafting.disabled = !this.CanCreateEquip();
  }

  private updateMastery(): void {
    const { lab_lvtxt, lab_lv, lab_MasteryExp, img_expStrip } = this.view;
    const { masteryLv = 0n, masteryExp = 0n } = GameDataManager.ins.selfPlayerData;
    const row = ConfigManager.ins.getEquipCreateLevelConfig(Number(masteryLv));
    const { text, share } = masteryOf(Number(masteryExp), row);
    lab_lv.text = masteryLv;
    lab_MasteryExp.text = text;
    // With 50 of 200 experience the share is 0.25 and the strip 41.5 wide; a full share gives the
    // whole 166. `masteryOf` caps the share at 1, so surplus experience cannot push the strip
    // beyond its bar. A level without a table row gives share 0 and no text, which hides the
    // strip.
    img_expStrip.width = share * BAR;
    img_expStrip.visible = share > 0;
    for (const label of [lab_lvtxt, lab_lv, lab_MasteryExp])
      label.color = this.selectedPaper ? MASTERY.placed : MASTERY.empty;
  }

  private showPaper(paper: PropVo): void {
    const { view } = this;
    const row = paper.getPropConfig();
    // The panel is created for the first blueprint and reused for later ones. Without a blueprint
    // only its parent box is hidden, so the panel itself survives.
    this.materials ??= this.openChild(new CraftingMateriaMediator(view.box_MaterialView));
    this.materials.UpdateView(paper);
    // The layout starts with this button hidden. The first blueprint reveals it, and from then on
    // this class only switches `disabled`.
    view.btn_Crafting.visible = true;
    view.view_Icon.setData(BagItemType.GOODS, { id: paper.configId }, true, true);
    view.img_equipName.text = row?.name;
    // A blueprint without a table row takes the colour of quality 0, and a quality without a
    // colour falls back to `inks.light`.
    view.img_equipName.color = GameConfig.QUALITY_COLORS[row?.quality ?? 0] ?? inks.light;
  }

  /**
   * Requires a table row for the current mastery level, a recipe for the blueprint, a level at
   * least as high as the recipe's, and enough materials according to the panel. Before the first
   * blueprint there is no panel, so the comparison with `true` fails and the result is false.
   */
  private CanCreateEquip(): boolean {
    const { masteryLv = 0n } = GameDataManager.ins.selfPlayerData;
    const isKnown = ConfigManager.ins.getEquipCreateLevelConfig(Number(masteryLv)) !== undefined;
    const recipe = ConfigManager.ins.getEquipCreateConfig(this.selectedPaper?.configId);
    return isKnown && recipe !== undefined && masteryLv >= recipe.lv && this.materials?.UpdateCanCreate() === true;
  }

  private onCrafting(): void {
    // Checks again at the tap, since the button's state dates from the last `UpdateView` and the
    // player's data may have changed since.
    if (this.selectedPaper && this.CanCreateEquip()) ClientSender.reqEquipMake(this.selectedPaper.propId);
  }

  /** A second answer is ignored while the first piece is still shown. */
  private onWebSocketResEquipMake(piece: EquipVo): void {
    if (this.succeeded) return;
    // Clearing `succeeded` lets the next answer through again; clearing the blueprint redraws the
    // empty page.
    const done = this.whileOpen(() => {
      this.succeeded = undefined;
      this.UpdateSelectedPaper(undefined);
    });
    this.succeeded = this.openChild(new CraftingSucceedMediator(piece, done));
    const { configId } = piece;
    // The last decimal digit carries the form: 414100312 gives 2 and is reported as 1, while
    // 414100311 gives 1 and is reported as 0.
    const form = configId % 10 === MUTATED ? 1 : 0;
    const { masteryLv } = GameDataManager.ins.selfPlayerData;
    const data = [configId, piece.getEquipConfig()?.quality ?? 0, form, masteryLv].join('_');
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_CRAFTING_EQUIP, data);
  }

  private onPaperShop(): void {
    // The shop is opened by name and not through `openChild`, so it is added to `subMediators` by
    // hand, provided that one was returned.
    const shop = ModuleManager.ins.showScreen('ShopMediator', ShopType.SHOP_SMELT);
    if (shop) this.subMediators.push(shop);
  }

  private onChosePaper(): void {
    this.openChild(new PaperChooseMediator(this.whileOpen(this.UpdateSelectedPaper)));
    this.guideStepDone();
  }
}
