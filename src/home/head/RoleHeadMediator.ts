/*
 * Keeps the head bar in step with the player's data and plays the level-up effect. The data is
 * read afresh from GameDataManager at every update event, so nothing is cached here; a change of
 * gold alone refreshes just that number. The view belongs to the frame's layout and is handed in,
 * not created.
 */
import { EventManager } from '../../core';
import type { Sprite } from '../../engine';
import { GameDataManager } from '../../state';
import { BaseMediator, ModuleManager, TipsManager } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { experience, fillBar } from './experience';
import type { RoleHeadViewUI } from './RoleHeadViewUI';
import { RoleInfoMediator } from './RoleInfoMediator';

/** The head bar: the player's name, level, power and currencies. */
export class RoleHeadMediator extends BaseMediator<RoleHeadViewUI> {
  private levelupAni1: FrameAnimation | undefined;
  private levelupAni2: FrameAnimation | undefined;

  /** `figure` returns the player's figure in the idle fight, if there is one. */
  constructor(
    view: RoleHeadViewUI,
    private readonly figure: () => Sprite | undefined,
  ) {
    super();
    // Set before `open`, because initView reads the view at once and never calls `show`.
    this.view = view;
  }

  updatePlayerInfo(): void {
    const player = GameDataManager.ins.selfPlayerData;
    const { view } = this;
    view.imgHead.skin = player.gender ? 'rolehead/img_man.png' : 'rolehead/img_woman.png';
    view.lblName.text = player.playerName;
    view.fontLv.text = player.level;
    view.fontAtk.value = player.force ?? 0;
    // The number shown is one less than the id: id 1, or no id, shows 0, and id 4 shows 3.
    view.clipVip.value = Number(player.vipId ?? 1n) - 1;
    fillBar(view.progressRoleExp, experience(player).share);
    view.fontGems.text = player.gems ?? 0;
    this.UpdateGold();
  }

  UpdateGold(): void {
    this.view.fontGold.text = GameDataManager.ins.selfPlayerData.gold ?? 0;
  }

  protected initView(): void {
    const { imgHead, btnAddGold, btnDiamond } = this.view;
    this.tap(imgHead, RoleInfoMediator.show);
    this.tap(btnAddGold, () => ModuleManager.ins.showScreen('GemToGoldMediator'));
    this.tap(btnDiamond, () => TipsManager.ins.showNotOpenYet());
    this.listen(EventManager.UPDATE_PLAYER_INFO, this.updatePlayerInfo);
    this.listen(EventManager.GOLD_UPDATE, this.UpdateGold);
    this.listen(EventManager.ROLE_LEVEL_UP, this.levelUpAni);
    // Events report only later changes, so the bar is filled once by hand.
    this.updatePlayerInfo();
  }

  protected override closing(): void {
    this.endLevelUp();
  }

  /** Plays over the player's picture and, if the idle fight is shown, over the figure there. */
  private levelUpAni(): void {
    const figure = this.figure();
    // A second level-up may come while the first effect still plays. The old animations end before
    // their fields are overwritten, or nothing could dispose of them any more.
    this.endLevelUp();
    this.levelupAni1 = new FrameAnimation(this.view.spr_ani, 103, 62);
    this.levelupAni1.playAni('hero_level_up');
    // Without a figure only the effect over the picture plays.
    if (!figure) return;
    this.levelupAni2 = new FrameAnimation(figure, 15, -60);
    this.levelupAni2.playAni('battle_level_up');
  }

  private endLevelUp(): void {
    this.levelupAni1?.dispose();
    this.levelupAni2?.dispose();
  }
}
