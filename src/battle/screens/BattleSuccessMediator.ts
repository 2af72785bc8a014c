/*
 * Opens the victory view, announces the changed scene and, if there are rewards, enters them in
 * the battle report and reveals them in turn. `showRewards` prepares the icons, and `popIn` then
 * calls itself with the remaining ones after each animation. The confirm button closes the screen
 * and lets the guide continue.
 */
import { BattleReportDataType, BattleType, EventManager, fire, GameButtomTabIndex, SoundsManager } from '../../core';
import { GameDataManager, HeroVo } from '../../state';
import { ConfigManager, type ModuleConfig } from '../../tables';
import { GetHeroView, type Goods, type GoodsIcon, LayerManager, ModuleManager, NewGuideManager } from '../../ui';
import { BattleReportData } from '../report/BattleReportData';
import { BattleSuccessViewUI } from './BattleSuccessViewUI';
import { FightResult } from './FightResult';

const POP = 300;
/** Ten turns of the rays, longer than the screen is open. */
const SPIN = 240_000;

/** The victory screen, which reveals the rewards one by one. */
export class BattleSuccessMediator extends FightResult<BattleSuccessViewUI> {
  protected override readonly groups = ['UIObjs', 'battleUIObjs'] as const;
  protected readonly kinds = [BattleType.PVE_BOSS, BattleType.PVE_CRUSADE];

  /** Without a list the rewards are hidden. */
  constructor(
    row: ModuleConfig | undefined,
    private readonly items?: readonly Goods[],
  ) {
    super(row);
  }

  protected initView(): void {
    const view = this.show(new BattleSuccessViewUI(), LayerManager.TOP_LAYER, { many: true });
    this.tap(view.btnSure, this.onBtnSure);
    // Ten turns of 360 degrees in 240 seconds make one turn every 24 seconds.
    this.move(view.imgRays, { rotation: 3600 }, SPIN);
    this.showVerdict(view.sprAni, true);
    NewGuideManager.ins.initGuide();
    view.lblModuleOpen.text = nextFeature();
    fire(EventManager.SCENE_ID_CHANGED);
    if (this.items) this.showRewards(this.items);
  }

  private showRewards(items: readonly Goods[]): void {
    // Rewards beyond the number of icons in the view are neither shown nor reported.
    const icons = this.view.icons.slice(0, items.length);
    icons.forEach((icon, index) => {
      const item = items[index];
      // An empty or zero `id` falls back to `configId`.
      if (item) icon.setGoodIdData(Number(item.id || item.configId), item);
      // The icons start transparent and tiny, the state from which `popIn` enlarges them.
      Object.assign(icon, { alpha: 0, scaleX: 0.01, scaleY: 0.01, visible: true });
    });
    // Names and qualities are read back from the icons, so these must have received their goods
    // before.
    const rewardDatas = icons.map(({ qualityInd, itemName, itemNum }) => ({
      qualityInd,
      name: itemName,
      num: itemNum,
    }));
    // Written before the animation, so the entry is there even if the screen is closed early.
    BattleReportData.ins.addBattleReportVo(BattleReportDataType.REWARD, { rewardDatas });
    this.popIn(icons);
  }

  /** A dragon's reveal delays the next reward. */
  private popIn([icon, ...others]: readonly GoodsIcon[]): void {
    // Ends the chain: three icons lead to calls with 3, 2, 1 and 0 of them.
    if (!icon) return;
    const revealNext = this.whileOpen(() => this.popIn(others));
    const done = () => {
      // A dragon in the last place gets no separate reveal, as no reward is waiting behind it.
      if (icon.goods instanceof HeroVo && others.length > 0) GetHeroView.ins.show(icon.goods, revealNext);
      else revealNext();
    };
    this.move(icon, { alpha: 1, scaleX: 1, scaleY: 1 }, POP, { done });
  }

  private onBtnSure(): void {
    SoundsManager.ins.playEffect('determine_click');
    this.dispose();
    // Only boss fights switch to the battle tab.
    if (this.log?.fightType === BattleType.PVE_BOSS) ModuleManager.ins.curModuleId = GameButtomTabIndex.BATTLE;
    NewGuideManager.ins.battleExceptionGuide();
    NewGuideManager.ins.dispatchCompelteEvent();
  }
}

/** The next feature that the player unlocks. */
function nextFeature(): string {
  const tables = ConfigManager.ins;
  // A missing gate row counts as 0, which means no feature to announce.
  const moduleId = tables.getGateSceneConfig(GameDataManager.ins.selfPlayerData.mapSceneId)?.moduleID ?? 0;
  const module = moduleId > 0 ? tables.getModuleConfig(moduleId) : undefined;
  const gate = module && tables.getGateSceneConfig(module.openScene);
  // The text stays empty if the module or the gate that opens it has no row.
  return gate ? `达到 ${gate.gateName} 即将开启 ${module.name} 功能` : '';
}
