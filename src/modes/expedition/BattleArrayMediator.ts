/*
 * Shows the opponent of a stage above the player's lineup and starts the fight. Opening it
 * requests the details, and the answer fills both rows of icons. The health in `petInfoList`
 * decides which dragons may stay in `petList`. That same array goes to `ChangeArrayMediator`,
 * which edits it in place, and the server's answer to a change then redraws the row.
 */
import {
  ClientSender,
  type ExpeditionEnemyInfo,
  type ExpeditionEnemyPetInfo,
  type ExpeditionPetInfo,
  Protocol,
  type ResExpeditionAtkInfo,
  type ResExpeditionChange,
} from '../../net';
import { GameDataManager, type HeroVo } from '../../state';
import { Screen, TipsManager } from '../../ui';
import { UIRole } from '../../ui/roles';
import { tidy } from '../../ui/tidy';
import { BattleArrayUI } from './BattleArrayUI';
import { ChangeArrayMediator } from './ChangeArrayMediator';
import { currentHpOf } from './wounds';

/**
 * Space between the end of the name and the gender sign.
 */
const GAP = 10;

/** The opponent of the next stage and the player's lineup against them. */
export class BattleArrayMediator extends Screen<BattleArrayUI> {
  private enemyPetlist: readonly ExpeditionEnemyPetInfo[] = [];
  private petList: bigint[] = [];
  /** The player's dragons that have fought today. */
  private petInfoList: readonly ExpeditionPetInfo[] = [];

  constructor(private readonly enemyInfo: ExpeditionEnemyInfo) {
    super();
  }

  protected initView(): void {
    const view = this.show(new BattleArrayUI());
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_ChangeArr, 'common_click_2', this.onChangeArr);
    this.tapWithSound(view.btn_Challenge, 'common_click_2', this.onChallenge);
    this.answer(Protocol.RES_EXPEDITION_ATK_INFO, this.resExpeditionAtkInfo);
    this.answer(Protocol.RES_EXPEDITION_CHANGE, this.resExpeditionChange);
    this.showEnemy();
    // Sent after both answers are registered and the opponent is drawn, so the reply finds its
    // handler and a finished view.
    ClientSender.reqExpeditionAtkInfo();
  }

  private showEnemy(): void {
    const { view } = this;
    const { playerName, gender, lv } = this.enemyInfo;
    view.lab_Name.text = tidy(playerName);
    view.clip_gender.index = gender;
    // The sign follows the visible text. With a label at 362 and a text 120 wide it lands at 492.
    // A text longer than the label's 236 counts as 236, which stops the sign at 608.
    view.clip_gender.x = view.lab_Name.x + Math.min(view.lab_Name.width, view.lab_Name.textWidth) + GAP;
    view.lab_Lv.text = `${lv}级`;
    new UIRole(gender).addParent(view.spr_Role, 0, 0);
  }

  /** Lists that are missing in the answer have not changed. */
  private resExpeditionAtkInfo({ enemyPetlist, petList, petInfoList }: ResExpeditionAtkInfo): void {
    if (enemyPetlist.length > 0) this.enemyPetlist = enemyPetlist;
    if (petList.length > 0) this.petList = petList;
    if (petInfoList.length > 0) this.petInfoList = petInfoList;
    this.updateEnemyPetList();
    // Comes after `petInfoList` is set, because the filter for dead dragons reads it.
    this.updatePetList();
  }

  private resExpeditionChange({ petIdList }: ResExpeditionChange): void {
    this.petList = petIdList;
    this.updatePetList();
  }

  private updateEnemyPetList(): void {
    for (const [i, icon] of this.view.enemies.entries()) {
      const pet = this.enemyPetlist[i];
      // Icons past the end of the list are hidden, so a team of three leaves two places empty.
      icon.visible = pet !== undefined;
      if (pet) icon.setExpeditionEnemyData(pet);
    }
  }

  /** Removes dragons that are dead or no longer the player's from the lineup. */
  private updatePetList(): void {
    // An id without a hero becomes an empty list, which `flatMap` drops. From [1n, 2n, 3n], with
    // 2n not found and 3n at 0 health, just 1n remains.
    const heroes = this.petList.flatMap((id) => GameDataManager.ins.getHeroVoByHeroId(id) ?? []).filter(this.isAlive);
    // Written back so that `onChallenge` counts the dragons that are really shown, not the ids
    // that were received.
    this.petList = heroes.map(({ heroId }) => heroId);
    for (const [i, icon] of this.view.own.entries()) {
      const hero = heroes[i];
      icon.visible = hero !== undefined;
      if (hero) icon.setData(hero, currentHpOf(hero, this.petInfoList));
    }
  }

  /**
   * An arrow function, because `filter` receives it without its object and a plain method would
   * lose `this`.
   */
  private readonly isAlive = (hero: HeroVo): boolean => currentHpOf(hero, this.petInfoList) > 0;

  private onChangeArr(): void {
    // Passes the array itself, not a copy: choices made there already count in `onChallenge`, even
    // while the icons here wait for the server's answer.
    this.openChild(new ChangeArrayMediator(this.petInfoList, this.petList));
    this.guideStepDone();
  }

  private onChallenge(): void {
    // The limit is the number of icons in the player's row, which is five. The fight request names
    // just the opponent, so the lineup has to reach the server by `reqExpeditionChange`.
    if (this.petList.length > this.view.own.length) TipsManager.ins.showCenterFloatMsg('上阵宠物数量超过最大上限');
    else if (this.petList.length === 0) TipsManager.ins.showCenterFloatMsg('请选择上阵宠物');
    else {
      ClientSender.reqExpeditionFight(this.enemyInfo.playerId);
      this.dispose();
    }
  }
}
