import { ClientSender, Protocol } from '../../net';
import { LayerManager, Screen } from '../../ui';
import { PKDepositViewUI } from './PKDepositViewUI';
import { PKManager } from './PKManager';
import { DUEL_RULES } from './rules';

const [FREE, GOLD, GEMS] = [0, 1, 2];

/** What to fight a duel for. It stays open until the server has sent the invitation. */
export class PKDepositMediator extends Screen<PKDepositViewUI> {
  constructor(
    _row: undefined,
    private readonly toPlayerId: bigint,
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
      PKManager.ins.showApplyTimerView(time);
    });
  }

  private onPkMouseClick(pkType: number): void {
    ClientSender.reqPkApply(this.toPlayerId, pkType);
  }
}
