import { EventManager, fire, SoundsManager } from '../../core';
import { ClientSender, type PetRegisterInfo, Protocol } from '../../net';
import { ConfigManager } from '../../tables';
import { ALL_KINDS, kindsOf, namesOf } from './kinds';
import { MarketListUI } from './MarketListUI';
import { OffersScreen } from './OffersScreen';

const TOP_QUALITY = 7;

/** Ids of the quality rows for an entry of the grade filter: "all" first, then from the best grade down. */
function qualitiesOf(gradeIndex: number): number[] {
  if (gradeIndex === 0) return [];
  const quality = TOP_QUALITY + 1 - gradeIndex;
  const rows = ConfigManager.ins.heroQualityDic.values.filter(({ qualityType }) => qualityType === quality);
  return rows.map(({ sid }) => sid);
}

/** All dragons on the market. A change of the filters applies to the next request. */
export class MarketList extends OffersScreen<MarketListUI> {
  private readonly kinds = kindsOf();
  private isAutoMating = false;

  constructor(private readonly chosen: (partner: PetRegisterInfo) => unknown) {
    super();
  }

  protected initView(): void {
    const view = this.show(new MarketListUI());
    view.box_DragonVar.labels = namesOf(this.kinds);
    this.bindSwitch();
    this.tap(view.box_DragonVar, () => SoundsManager.ins.playEffect('list_expansion'));
    this.tap(view.btn_AutoAgree, this.onAutoChange);
    this.tapWithSound(view.btn_Change, 'refresh_click', this.onChange);
    this.tapWithSound(view.btn_Close, 'close_click', this.onClose);
    this.answer(Protocol.RES_PET_MATING_BAZAAR, ({ registerList }) => this.showAll(registerList));
    this.onChange();
  }

  private onChange(): void {
    const { isCheckType, box_DragonVar, isCheckGrade, isCheckSex } = this.view;
    const kind = this.kinds[box_DragonVar.selectedIndex] ?? ALL_KINDS;
    this.showAll([]);
    ClientSender.ReqPetMatingBazaar(
      isCheckType.selectedIndex,
      kind.sid,
      isCheckSex.selectedIndex,
      this.isAutoMating,
      qualitiesOf(isCheckGrade.selectedIndex),
    );
  }

  private showAll(offers: readonly PetRegisterInfo[]): void {
    this.showOffers(offers, this.chosen);
    this.view.lab_NullTip.visible = offers.length === 0;
  }

  private onAutoChange(): void {
    this.isAutoMating = !this.isAutoMating;
    this.view.img_check.visible = this.isAutoMating;
  }

  /** Without a chosen dragon the market tab is empty, so the dragon house returns to its first tab. */
  private onClose(): void {
    fire(EventManager.PREVIEW_CLOSE);
    this.dispose();
  }
}
