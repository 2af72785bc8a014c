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
    this.tapWithSound(view.btn_Close, 'close_click', this.Close);
    this.tap(view.btn_AutoAgree, this.onAutoAgree);
    this.answer(Protocol.RES_PET_MATING_SEARCH, this.resPetMatingSearch);
    this.onChange();
  }

  private onChange(): void {
    this.view.lab_NullTip.visible = true;
    ClientSender.reqPetMatingSearch(this.heroId, this.isAutoMating);
  }

  /** If the answer is empty, the previous rows stay, under the note. */
  private resPetMatingSearch({ registerList }: ResPetMatingSearch): void {
    if (registerList.length === 0) return;
    this.showOffers(registerList.slice(0, SHOWN), this.found);
    this.view.lab_NullTip.visible = false;
  }

  private onAutoAgree(): void {
    this.isAutoMating = !this.isAutoMating;
    this.view.img_check.visible = this.isAutoMating;
  }

  private Close(): void {
    this.dispose();
    this.found();
  }
}
