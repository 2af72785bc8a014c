/*
 * Shows a received duel invitation and sends the player's decision. The invitation supplies the
 * opponent's half of the view and the kind of deposit, while the player's own half comes from the
 * game data. Refusing closes the screen at once, but accepting closes it just when the request
 * reports success. Both answers name the challenger by the invitation's `playerId`.
 */
import { GameConfig } from '../../core';
import { ClientSender, Protocol, type ResPkTargetApply } from '../../net';
import { GameDataManager } from '../../state';
import { ClientComData } from '../../tables';
import { LayerManager, Screen } from '../../ui';
import { tidy } from '../../ui/tidy';
import { PKApplySureViewUI } from './PKApplySureViewUI';
import { DUEL_RULES } from './rules';

/** Width of the bar's end that the light covers. */
const RIM = 30;
/**
 * How far the light reaches back over the end of the panel.
 */
const LIGHT = 9;

/** Lets the invited player accept or refuse a duel. */
export class PKApplySureMediator extends Screen<PKApplySureViewUI> {
  constructor(private readonly invitation: ResPkTargetApply) {
    super();
  }

  protected initView(): void {
    const view = this.show(new PKApplySureViewUI(), LayerManager.TIP_LAYER, { mask: true });
    this.explainWith(view.btnHelp, DUEL_RULES);
    this.tap(view.btnAccess, this.onBtnAccess);
    this.tap(view.btnRefuse, this.onBtnRefuse);
    // Accepting would pay the new stake, which this screen doesn't show.
    this.answer(Protocol.RES_PK_TARGET_APPLY, ({ playerId }) => {
      // An invitation from a different player leaves this one open, since its stake is still the
      // one on display.
      if (playerId === this.invitation.playerId) this.dispose();
    });
    this.showPlayers();
    this.showDeposit();
  }

  private onBtnAccess(): void {
    // When `reqPkFight` returns false, the screen stays, so the player can try again or refuse.
    if (ClientSender.reqPkFight(this.invitation.playerId)) this.dispose();
  }

  private onBtnRefuse(): void {
    ClientSender.reqPkCancel(this.invitation.playerId);
    this.dispose();
  }

  private showPlayers(): void {
    const { view, invitation } = this;
    const own = GameDataManager.ins.selfPlayerData;
    view.head1.setData(true, invitation.gender);
    view.head2.setData(true, own.gender, -1);
    view.lblName1.text = tidy(invitation.playerName);
    view.lblName2.text = own.playerName;
    view.lblPower1.text = invitation.force;
    view.lblPower2.text = own.force;
    // The own force is a bigint that may be missing. It becomes a number here, because `showShare`
    // divides and bigints can't be mixed with numbers.
    this.showShare(invitation.force, Number(own.force ?? 0n));
  }

  private showShare(theirs: number, own: number): void {
    const { imgProgressBg, imgProgress, panelProgress, imgProLight } = this.view;
    // The challenger's share of the total force. With 30000 against 10000 and a bar of 608, `part`
    // is 456. Two forces of 0 would divide by zero, so they count as an even 304.
    const part = imgProgressBg.width * (theirs + own > 0 ? theirs / (theirs + own) : 0.5);
    imgProgress.width = part;
    // The panel is narrower than the picture in it by the part under the light: 456 becomes 426. A
    // share under 30 would turn negative and is held at 0.
    panelProgress.width = Math.max(0, part - RIM);
    // Depends on the panel's new width, so it comes last: 71 + 426 - 9 puts the light at 488.
    imgProLight.x = panelProgress.x + panelProgress.width - LIGHT;
  }

  private showDeposit(): void {
    const { boxConsume, lblConsume, imgMoney } = this.view;
    const { pkDepositGold, pkDepositGems } = ClientComData;
    const deposits = [
      undefined,
      { amount: pkDepositGold, skin: GameConfig.ICON_SHELL_URL },
      { amount: pkDepositGems, skin: GameConfig.ICON_PEARL_URL },
    ];
    // `pkType` is the index: 0 is the free duel, 1 takes gold and 2 takes gems. A type outside the
    // list also gives undefined and hides the box.
    const deposit = deposits[this.invitation.pkType];
    boxConsume.visible = deposit !== undefined;
    if (!deposit) return;
    lblConsume.text = `x${deposit.amount}`;
    imgMoney.skin = deposit.skin;
  }
}
