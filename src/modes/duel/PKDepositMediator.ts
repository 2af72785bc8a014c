import { ClientSender, Protocol } from '../../net';
import { LayerManager, Screen } from '../../ui';
import { PKDepositViewUI } from './PKDepositViewUI';
import { DUEL_RULES } from './rules';

const [FREE, GOLD, GEMS] = [0, 1, 2];

/** The choice of the deposit. It stays open until the server has sent the invitation. */
export class PKDepositMediator extends Screen<PKDepositViewUI> {
  /** `applied` receives the seconds that the invited player has to respond. */
  constructor(
    private readonly toPlayerId: bigint,
    private readonly applied: (time: number) => unknown,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new PKDepositViewUI(), LayerManager.TIP_LAYER, { mask: true });
    this.closeBeside();
    this.closeWith(view.btnClose);
    this.explainWith(view.btnRule, DUEL_RULES);
    this.tap(view.btnFree, this.onPkMouseClick, FREE);
    this.tap(view.btnGold, this.onPkMouseClick, GOLD);
    this.tap(view.btnGems, this.onPkMouseClick, GEMS);
    this.answer(Protocol.RES_PK_APPLY, ({ time }) => {
      this.dispose();
      this.applied(time);
    });
  }

  private onPkMouseClick(pkType: number): void {
    ClientSender.reqPkApply(this.toPlayerId, pkType);
  }
}
