import { ClientSender, type PetRegisterInfo, Protocol, type ResPetMatingSearch } from '../../net';
import { ManualSearchUI } from './ManualSearchUI';
import { OffersScreen } from './OffersScreen';

const SHOWN = 6;

/** Searches other players' dragons that match one of the player's. */
export class ManualSearch extends OffersScreen<ManualSearchUI> {
  private isAutoMating = false;

  constructor(
    private readonly heroId: bigint,
    /** Called with the chosen dragon, or with undefined if the player closes the search. */
    private readonly found: (partner?: PetRegisterInfo) => unknown,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new ManualSearchUI());
    this.bindSwitch();
    this.tapWithSound(view.btn_Change, 'refresh_click', this.onChange);
    this.tapWithSound(view.btn_Close, 'close_click', () => this.leaveWith());
    this.tap(view.btn_AutoAgree, this.onAutoAgree);
    this.answer(Protocol.RES_PET_MATING_SEARCH, this.resPetMatingSearch);
    this.onChange();
  }

  private onChange(): void {
    this.view.lab_NullTip.visible = this.view.list_Offers.array.length === 0;
    ClientSender.reqPetMatingSearch(this.heroId, this.isAutoMating);
  }

  /** If the answer is empty, the previous rows stay, under a note. */
  private resPetMatingSearch({ registerList }: ResPetMatingSearch): void {
    const { lab_NullTip, spr_NobodyNew, list_Offers } = this.view;
    if (registerList.length > 0) this.showOffers(registerList.slice(0, SHOWN), this.leaveWith);
    lab_NullTip.visible = list_Offers.array.length === 0;
    spr_NobodyNew.visible = registerList.length === 0 && !lab_NullTip.visible;
  }

  private onAutoAgree(): void {
    this.isAutoMating = !this.isAutoMating;
    this.view.img_check.visible = this.isAutoMating;
  }

  private leaveWith(partner?: PetRegisterInfo): void {
    this.dispose();
    this.found(partner);
  }
}
