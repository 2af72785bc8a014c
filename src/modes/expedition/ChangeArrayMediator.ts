/*
 * Lets the player pick up to five dragons for the expedition. `battlePetList` is the caller's own
 * array and the one record of the choice: a tap edits it, and the icon and the counter are then
 * redrawn from it. `petInfoList` is just read, to find each dragon's health. Confirming sends the
 * list and closes the screen.
 */
import { ExpeditionHeroState, SoundsManager } from '../../core';
import { ClientSender, type ExpeditionPetInfo } from '../../net';
import { GameDataManager, type HeroVo } from '../../state';
import { ClientComData } from '../../tables';
import { Screen } from '../../ui';
import { ChangeArrayUI } from './ChangeArrayUI';
import type { HeroIconByBlood } from './HeroIconByBlood';
import { currentHpOf } from './wounds';

/**
 * Matches the five places that `BattleArrayUI` has for the player's dragons.
 */
const MOST = 5;

/** Chooses the lineup among dragons that have reached the level. Dead dragons can't be chosen. */
export class ChangeArrayMediator extends Screen<ChangeArrayUI> {
  /** Changes `battlePetList`, so that a fight can start before the server has confirmed the lineup. */
  constructor(
    private readonly petInfoList: readonly ExpeditionPetInfo[],
    private readonly battlePetList: bigint[],
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new ChangeArrayUI());
    this.tapWithSound(view.btn_Sure, 'determine_click', this.onSure);
    this.initArrView();
    this.updateSelectedCount();
  }

  /** Lists the dragons that have reached the level. */
  private initArrView(): void {
    const { view } = this;
    const { expeditionPetLv } = ClientComData;
    // A dragon exactly at the required level is included.
    const heroes = GameDataManager.ins.selfPlayerData.heroVoDic.values.filter(({ lv }) => lv >= expeditionPetLv);
    view.lab_NoPet.text = heroes.length === 0 ? `宠物达到${expeditionPetLv}级可上阵` : '';
    // The tap handler gets the icon as well, so that one tap redraws one icon instead of the whole
    // list.
    this.fill(view.pan_Dragons, heroes, this.drawHero, (hero, _hit, icon) => this.onSelect(hero, icon));
  }

  private drawHero(icon: HeroIconByBlood, hero: HeroVo): void {
    icon.setData(hero, currentHpOf(hero, this.petInfoList));
    icon.updateIconState(this.stateOf(hero));
  }

  private stateOf(hero: HeroVo): ExpeditionHeroState {
    // Checked before the lineup, so a dead dragon that is still in the list is shown as dead and a
    // tap doesn't change it.
    if (currentHpOf(hero, this.petInfoList) <= 0) return ExpeditionHeroState.DEAD;
    return this.battlePetList.includes(hero.heroId) ? ExpeditionHeroState.CHECKED : ExpeditionHeroState.NORMAL;
  }

  private onSelect(hero: HeroVo, icon: HeroIconByBlood): void {
    const { battlePetList } = this;
    SoundsManager.ins.playEffect('select_click');
    const state = this.stateOf(hero);
    // CHECKED means that the id is in the list, so `indexOf` can't give -1 here, which would
    // remove the last entry. New choices go to the end: tapping 1n twice turns [1n, 2n] into [2n,
    // 1n]. With five chosen, tapping a sixth changes nothing.
    if (state === ExpeditionHeroState.CHECKED) battlePetList.splice(battlePetList.indexOf(hero.heroId), 1);
    else if (state === ExpeditionHeroState.NORMAL && battlePetList.length < MOST) battlePetList.push(hero.heroId);
    // The state is worked out again, because the list may have changed since the first call.
    icon.updateIconState(this.stateOf(hero));
    this.updateSelectedCount();
  }

  private updateSelectedCount(): void {
    this.view.lab_selectedCount.text = `${this.battlePetList.length}/${MOST}`;
  }

  private onSure(): void {
    // Sends the list as it stands, even when it is empty; `onChallenge` is what refuses an empty
    // lineup.
    ClientSender.reqExpeditionChange(this.battlePetList);
    this.dispose();
  }
}
