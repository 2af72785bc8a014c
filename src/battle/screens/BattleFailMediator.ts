import { BattleType, EventManager, GameButtomTabIndex, SoundEffectType, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { LayerManager, ModuleManager, ModuleRegister } from '../../ui';
import { BattleEngine } from '../BattleEngine';
import { BattleFailViewUI } from './BattleFailViewUI';
import { FightResult } from './FightResult';

const open = (moduleId: number) => () => ModuleManager.ins.showModuleMediator(moduleId);

/** The fight is lost: the player gives up, tries again or goes where dragons become stronger. */
export class BattleFailMediator extends FightResult<BattleFailViewUI> {
  protected override readonly groups = ['UIObjs'] as const;

  protected initView(): void {
    const view = this.show(new BattleFailViewUI(), LayerManager.TOP_LAYER, { many: true });
    this.tap(view.bg, () => this.dispose());
    this.way(view.btnGiveup, () => {}, 'cancel_click');
    this.way(view.btnBattleAgain, () => this.fightAgain());
    this.way(view.img_house, open(ModuleRegister.houseMainMediator));
    this.way(view.img_equip, open(ModuleRegister.equipCraftingMediator));
    this.way(view.img_altar, open(ModuleRegister.altarMediator));
    this.way(view.img_pet, () =>
      EventManager.ins.dispatchEvent(EventManager.BOTTOM_BTN_SELECT, GameButtomTabIndex.HERO),
    );
    this.proclaim('challengeFail', SoundEffectType.FAIL);
  }

  protected leaveFight(): void {
    BattleEngine.ins.challegenBossFastEnd();
  }

  private way(control: Sprite, go: () => unknown, sound = 'common_click_2'): void {
    this.tap(control, () => {
      SoundsManager.ins.playEffect(sound);
      this.dispose();
      go();
    });
  }

  private fightAgain(): void {
    const { curAgainstId } = GameDataManager.ins;
    if (this.log?.fightType === BattleType.PVE_BOSS) ClientSender.reqMapSceneFight();
    else if (this.log?.fightType === BattleType.PVE_CRUSADE && curAgainstId)
      ClientSender.reqTfFight(BigInt(curAgainstId));
  }
}
