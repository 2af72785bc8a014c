/*
 * Hosts the four tabs of the house and keeps the count on the warehouse tab. The server's reply
 * fills `stateList`; events for registrations, applications and withdrawals then keep it up to
 * date, and `updateWareCount` adds it up with the eggs after a change. The handlers are set before
 * `reqPetMatingStateNum` is sent, so the reply finds its handler. Each page gets the host sprite,
 * and the warehouse also gets a function for looking up counts.
 */
import { EventManager, SoundsManager } from '../../core';
import { ClientSender, type PetMatingStateNum, Protocol } from '../../net';
import { GameDataManager, pages } from '../../state';
import { Screen, type ScreenGroup, type TabRow } from '../../ui';
import { DragonBreed } from './DragonBreed';
import { HouseMainUI } from './HouseMainUI';
import { MarketMain } from './MarketMain';
import { SelfBreed } from './SelfBreed';
import { WareHouseMain } from './WareHouseMain';

const RULE = 14;
const BREEDING = 0;

/** The dragon house, with tabs for breeding with others, breeding one's own dragons, the market and the warehouse. */
export class HouseMainMediator extends Screen<HouseMainUI> {
  static readonly layout = HouseMainUI;
  protected override readonly groups: readonly ScreenGroup[] = ['UIObjs', 'commonUIObjs'];
  protected override readonly page = pages.MEDIATOR_DRAGON_HOUSE;
  /** Number of applications for each registered dragon. */
  private stateList: PetMatingStateNum[] = [];
  private tabs: TabRow | undefined;

  protected initView(): void {
    const view = this.show(new HouseMainUI());
    const { clip_select0, clip_select1, clip_select2, clip_select3, spr_function: host } = view;
    this.closeWith(view.btn_Close);
    this.explainWith(view.btn_Rule, RULE);
    this.answer(Protocol.RES_PET_MATING_STATE_NUM, ({ stateList }) => this.onWebSocketResPetMatingStateNum(stateList));
    this.listen(EventManager.PREVIEW_CLOSE, this.backToBreed);
    this.listen(EventManager.PET_APPLY_MATING_SUCCESS, this.PetRegisterSuccess);
    this.listen(EventManager.PET_REGISTER_SUCCESS, this.PetRegisterSuccess);
    this.listen(EventManager.PET_REGISTER_CANCEL_SUCCESS, this.onPetRegisterCancelSuccess);
    this.listen(EventManager.OPEN_EGG, this.updateWareCount);
    // Reads `stateList` at each call, so it stays right after the array is replaced. A dragon that
    // is not listed counts as 0.
    const countOf = (petId: bigint) => this.stateList.find((state) => state.petId === petId)?.num ?? 0;
    // The order of clips and pages must agree, and breeding with others must stay first, because
    // `backToBreed` picks index 0.
    this.tabs = this.bindPages(
      [clip_select0, clip_select1, clip_select2, clip_select3],
      [
        () => new DragonBreed(host, this),
        () => new SelfBreed(host),
        () => new MarketMain(host),
        () => new WareHouseMain(host, countOf),
      ],
      { again: true },
    );
    SoundsManager.ins.playEffect('cutover_click');
    ClientSender.reqPetMatingStateNum();
    this.updateWareCount();
  }

  private backToBreed(): void {
    SoundsManager.ins.playEffect('cutover_click');
    this.tabs?.choose(BREEDING);
  }

  private onWebSocketResPetMatingStateNum(stateList: readonly PetMatingStateNum[]): void {
    // An empty reply keeps entries that events may have added already.
    if (stateList.length === 0) return;
    // Copied because `PetRegisterSuccess` pushes into the array.
    this.stateList = [...stateList];
    this.updateWareCount();
  }

  private PetRegisterSuccess(petId: bigint): void {
    // A dragon already listed keeps its count instead of being added a second time with 0.
    if (this.stateList.some((state) => state.petId === petId)) return;
    this.stateList.push({ petId, num: 0 });
    this.updateWareCount();
  }

  private onPetRegisterCancelSuccess(petId: bigint): void {
    this.stateList = this.stateList.filter((state) => state.petId !== petId);
    this.updateWareCount();
  }

  /** Shows the number of applications and eggs on the warehouse's tab. */
  private updateWareCount(): void {
    const { img_Count, lab_Count } = this.view;
    // The sum starts from the number of eggs: 2 eggs and two dragons with 3 and 0 applications
    // give 5.
    const count = this.stateList.reduce((sum, { num }) => sum + num, GameDataManager.ins.bagEggDic.length);
    img_Count.visible = count > 0;
    lab_Count.text = count;
  }
}
