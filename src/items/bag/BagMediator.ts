/*
 * Shows the player's items, equipment and fragments in one list that is refilled for the open tab.
 * Choosing a tab or a bag update leads to the same refresh, which sorts the entries, takes over
 * their marks for new items and redraws. A tap on an entry then branches by kind: equipment and
 * items open a detail panel over a shared mask, while fragments lead to a question or a tip.
 * Requests go to the server without changing the bag here; the list changes with the next bag
 * update.
 */
import { BagItemType, EventManager, fire, GameConfig, PropType, RoleAttributeType, SoundsManager } from '../../core';
import { ClientSender } from '../../net';
import { CollectionDataManager, EquipVo, GameDataManager, type PropVo, pages } from '../../state';
import type { PropConfig } from '../../tables';
import { type BagItem, floatGains, gainsOf, InfoTips, iconOf, NewGuideManager, Screen } from '../../ui';
import { ChildConfirmation } from '../ChildConfirmation';
import { EquipInfoInBagMediator } from '../card/EquipInfoInBagMediator';
import { EquipSplitHandler, ResOpenBoxHandler } from '../handlers';
import { BatchSplitMediator } from '../split/BatchSplitMediator';
import { SplitedMateriaMediator } from '../split/SplitedMateriaMediator';
import { BagViewUI } from './BagViewUI';
import { BatchUseDilog } from './BatchUseDilog';
import { DebrisSort, isComplete, SortByQuality } from './order';
import { uses } from './uses';

const { GOODS, EQUIP, DEBRIS, WAR_INFO, EGG } = BagItemType;

/** Tabs from left to right. */
const TABS = [GOODS, EQUIP, DEBRIS] as const;
/** These kinds have no tab, so their marks for new items are cleared when the bag opens. */
const HIDDEN = [WAR_INFO, EGG] as const;
/**
 * Only shown after the slash in the count. Nothing here stops the list from growing beyond it.
 */
const EQUIP_ROOM = 60;
const GUIDE_DELAY = 500;

/**
 * Name handed to the list of gains for the refining value, which chests can contain.
 */
const CHEST_NAMES = { [RoleAttributeType.EQUIP_SMELT]: '装备精炼值' };

type Entry = PropVo | EquipVo;

/** Items, equipment and fragments of the player. */
export class BagMediator extends Screen<BagViewUI> {
  static readonly layout = BagViewUI;
  /**
   * Decides which bag is listed, how cells are drawn and what a tap does, so it must be set before
   * the list is refreshed.
   */
  private kind: (typeof TABS)[number] = GOODS;
  private goods: Entry[] = [];
  /** New entries. They stay marked until the list is sorted again. */
  private newGoods = new Set<Entry>();
  /**
   * The item that the use button acts on. It outlives the closing of the panel and is cleared only
   * by a change of tab.
   */
  private selected: PropVo | undefined;
  /**
   * Created at the first tap on a piece of equipment and then reused for the others.
   */
  private equipInfo: EquipInfoInBagMediator | undefined;
  /**
   * The latest result of a split. The next one replaces it, so that results don't pile up.
   */
  private splitResult: SplitedMateriaMediator | undefined;

  protected initView(): void {
    const view = this.show(new BagViewUI(), undefined, { many: false });
    for (const kind of HIDDEN) GameConfig.ISNEW_GOODS_ARRAY[kind] = false;
    // Opening the fragment tab is itself a step of the guide, as is a tap on the first fragment.
    this.tap(view.clip_Debris, this.guideStepDone);
    SoundsManager.ins.playEffect('cutover_click');
    this.bindTabs([view.clip_Con, view.clip_Equip, view.clip_Debris], this.onSideBar, { again: true });
    this.listenTo(view.img_detailMask, 'click', this.hideDetails);
    this.tap(view.btn_Use, this.onUseClick);
    this.tap(view.btn_BatchSplit, this.onBatchSplit);
    this.listen(EventManager.BAG_UPDATE, this.UpdateBagByEvent);
    this.answer(ResOpenBoxHandler, ({ goodsList }) => floatGains(gainsOf(goodsList, { names: CHEST_NAMES }), 22));
    this.answer(EquipSplitHandler, ({ goodsList }) => {
      // The piece on display may be the one that was just split, so its panel is closed before the
      // result appears.
      this.hideDetails();
      this.splitResult?.dispose();
      this.splitResult = this.openChild(new SplitedMateriaMediator(goodsList));
    });
  }

  /** Runs after locked tabs have been greyed out. */
  protected override opened(): void {
    CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_BAG);
    this.after(GUIDE_DELAY, () => NewGuideManager.ins.initGuide());
    // Repeated here because it reads whether the tabs are grey, which is settled only now.
    this.UpdateSideBarNewState();
  }

  /**
   * The new kind comes first, since the refresh at the end depends on it. The selection is dropped
   * so that the use button can't act on an item of the tab just left.
   */
  private onSideBar(index: number): void {
    this.kind = TABS[index] ?? GOODS;
    this.selected = undefined;
    this.hideDetails();
    this.view.btn_BatchSplit.visible = this.kind === EQUIP;
    // The refresh scrolls to the top only when there are new entries, so a change of tab has to do
    // it itself.
    this.view.pan_Goods.scrollTo(0);
    this.UpdateBagByEvent();
  }

  /**
   * An entry counts as new for one refresh. If two arrive, the first refresh puts them in front,
   * remembers them and resets their flags; the next one finds no flags, so they move to their
   * place by quality and lose their icon.
   */
  private UpdateBagByEvent(): void {
    const { view, kind } = this;
    // Sorting has to read the flags before they are reset below, because new entries go to the
    // front.
    this.goods = this.sorted();
    this.newGoods = new Set(this.goods.filter(({ isNew }) => isNew));
    for (const entry of this.newGoods) entry.isNew = false;
    // Twelve pieces of equipment read 12/60, twelve items or fragments 12/N.
    view.lab_Count.text = `${this.goods.length}/${kind === EQUIP ? EQUIP_ROOM : 'N'}`;
    this.fill(view.pan_Goods, this.goods, this.drawItem, this.onBagItem);
    // New entries are at the top. Without any, the scroll position stays, so that the player can split piece after
    // piece.
    if (this.newGoods.size > 0) view.pan_Goods.scrollTo(0);
    if (kind === EQUIP) CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_EQUIP);
    if (kind === DEBRIS) CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_FRAGMENT);
    this.UpdateSideBarNewState();
  }

  /**
   * The sorting functions return new arrays, so the order of the stored bags isn't touched.
   */
  private sorted(): Entry[] {
    const { bagGoodsDic, bagEquipDic, bagDebrisDic } = GameDataManager.ins;
    if (this.kind === EQUIP) return SortByQuality(bagEquipDic.values);
    return this.kind === DEBRIS ? DebrisSort(bagDebrisDic.values) : SortByQuality(bagGoodsDic.values);
  }

  private drawItem(cell: BagItem, entry: Entry, index: number): void {
    cell.InitItem(this.kind, entry, index);
    // Asks the remembered set, because the entry's own flag has already been reset when its cell
    // is drawn.
    cell.ShowNewIcon(this.newGoods.has(entry));
  }

  /**
   * Clears the marks of the open tab and of locked ones, which the player could not clear, and updates the main screen's
   * mark.
   */
  private UpdateSideBarNewState(): void {
    const { img_GoodNew, img_EquipNew, img_DebrisNew, clip_Equip, clip_Debris } = this.view;
    const news = GameConfig.ISNEW_GOODS_ARRAY;
    news[this.kind] = false;
    if (clip_Equip.gray) news[EQUIP] = false;
    if (clip_Debris.gray) news[DEBRIS] = false;
    // A kind that has had no news yet may have no value in the array, hence the strict comparison.
    img_GoodNew.visible = news[GOODS] === true;
    img_EquipNew.visible = news[EQUIP] === true;
    img_DebrisNew.visible = news[DEBRIS] === true;
    // Sent last, so that listeners find the flags already updated.
    fire(EventManager.BAG_NEW_STATE_UPDATE);
  }

  /**
   * Items and fragments share a class, so only the open tab can tell them apart.
   */
  private onBagItem(entry: Entry): void {
    if (entry instanceof EquipVo) this.showEquip(entry);
    else if (this.kind === DEBRIS) this.onDebris(entry);
    else this.showDetail(entry);
  }

  // Selected entry

  private showEquip(piece: EquipVo): void {
    const { box_EquipDetail, img_detailMask } = this.view;
    this.equipInfo ??= this.openChild(new EquipInfoInBagMediator(box_EquipDetail, this.whileOpen(this.hideDetails)));
    this.equipInfo.UpdateEquipInfo(piece);
    box_EquipDetail.visible = true;
    img_detailMask.visible = true;
    SoundsManager.ins.playEffect('window_popup');
  }

  private showDetail(prop: PropVo): void {
    const { view } = this;
    const row = prop.getPropConfig();
    // Without a table row there is nothing to describe, and the earlier selection stays as it was.
    if (!row) return;
    this.selected = prop;
    this.UpdateDetail(row);
    view.img_Details.visible = true;
    view.img_detailMask.visible = true;
    SoundsManager.ins.playEffect('window_popup');
  }

  /** The panel's height follows the text. */
  private UpdateDetail({ name, desc, icon, effect }: PropConfig): void {
    const { img_Icon, img_equipBg, img_equip, lab_Name, img_nameBg, lab_Desc, img_bg, btn_Use } = this.view;
    // Drawings show the small icon of the equipment on a sheet of paper, other items their own
    // icon. Each branch also resets the other's picture, since the panel is reused from item to
    // item.
    const isPaper = effect === PropType.MAKE_DRAWING;
    img_equipBg.visible = isPaper;
    img_equip.skin = isPaper ? iconOf.equip(icon) : '';
    img_Icon.skin = isPaper ? '' : iconOf.prop(icon);
    lab_Name.text = name;
    // The plate is measured after the name is set, and centred on 375, half the stage width. A
    // name 120 wide gives a plate of 188 at x 281.
    img_nameBg.width = lab_Name.textWidth + 68;
    img_nameBg.x = 375 - img_nameBg.width / 2;
    lab_Desc.text = desc;
    // The panel ends at 700 or 35 below the text, whichever is lower. With the text at 558, a
    // height of 150 gives 743, a panel 303 high and a button at 776; up to 107 the panel keeps its
    // smallest size.
    const bottom = Math.max(700, lab_Desc.y + lab_Desc.textHeight + 35);
    img_bg.height = bottom - img_bg.y;
    btn_Use.y = bottom + 33;
  }

  /**
   * Closes either kind of detail together with the mask. The selected item is kept, so this may
   * run before it is used.
   */
  private hideDetails(): void {
    const { img_Details, box_EquipDetail, img_detailMask } = this.view;
    for (const part of [img_Details, box_EquipDetail, img_detailMask]) part.visible = false;
  }

  private onUseClick(): void {
    const { selected } = this;
    this.hideDetails();
    // Falls back to 0 when nothing is selected or the item has no row.
    const effect = selected?.getPropConfig()?.effect ?? 0;
    const use = uses[effect];
    // An item without a use still makes a sound, but nothing opens.
    SoundsManager.ins.playEffect(effect === PropType.CHEST ? 'common_click_2' : (use?.sound ?? 'window_popup'));
    if (selected && effect === PropType.CHEST) this.openChild(new BatchUseDilog(selected));
    else use?.act();
  }

  private onDebris(debris: PropVo): void {
    const row = debris.getPropConfig();
    // The guide points at the first entry, so only a tap on that one completes its step, even if
    // the fragment has no row.
    if (debris === this.goods[0]) this.guideStepDone();
    if (!row) return;
    // Enough fragments lead to the question whether to combine them, too few only to a
    // description.
    if (isComplete(debris)) this.DebrisCom(debris, row);
    else InfoTips.ins.showByGood(row);
  }

  private DebrisCom({ propId }: PropVo, { number5 }: PropConfig): void {
    SoundsManager.ins.playEffect('common_click_2');
    // Runs only after a yes. Until then neither the request is sent nor the guide moved on.
    const compound = () => {
      ClientSender.reqPetCompound(propId);
      this.guideStepDone();
    };
    this.openChild(new ChildConfirmation(`是否要进行碎片合成[${number5}]`, compound));
  }

  private onBatchSplit(): void {
    this.hideDetails();
    this.openChild(new BatchSplitMediator());
  }
}
