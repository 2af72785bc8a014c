/*
 * Shows the player's profile in a window and redeems gift codes typed into it. The static `show`
 * is the way in: it checks progress and keeps the one open instance, which closing forgets again.
 * A code goes to the server, and the answer opens a preview of the gifts. The figures are filled
 * in once on opening and do not follow later changes.
 */
import { consoleLog } from '../../core';
import { ClientSender, handlerOf, Protocol, type ResCdkReward } from '../../net';
import { GameDataManager, pages } from '../../state';
import { type Goods, GoodsPreviewDialog, LayerManager, Screen, TipsManager } from '../../ui';
import { experience, fillBar } from './experience';
import { RoleInfoViewUI } from './RoleInfoViewUI';

/** Gate that opens the window. */
const OPEN_GATE = 10007;

class ResCdkRewardHandler extends handlerOf(Protocol.RES_CDK_REWARD) {}

/** Contents of a gift code. Equipment and war patterns come as ids, one of each. */
export function giftsOf({ goods, equipConfigidList, warConfigidList }: ResCdkReward): Goods[] {
  // Goods come first and keep their counts. One kind of goods, two equipment ids and one war
  // pattern give four entries. An id sent twice stays two entries of one each.
  return [...goods, ...[...equipConfigidList, ...warConfigidList].map((id) => ({ id, num: 1 }))];
}

/** The player's own profile, with the rarer currencies and the field for gift codes. */
export class RoleInfoMediator extends Screen<RoleInfoViewUI> {
  protected override readonly page = pages.MEDIATOR_PERSONAL_DATA;
  private static opened: RoleInfoMediator | undefined;

  /** Opens the window, unless it is open or still locked. */
  static show(): void {
    // The class is named instead of using `this`, because the head bar passes `show` on as a bare
    // function.
    if (RoleInfoMediator.opened) return;
    // Missing progress counts as 0 and leaves the window locked. Comparing a bigint with a number
    // is allowed here; only arithmetic would need a conversion.
    if ((GameDataManager.ins.selfPlayerData.mapSceneMaxId ?? 0n) < OPEN_GATE)
      TipsManager.ins.showCenterFloatMsg('到达边陲之地7后开放');
    else RoleInfoMediator.opened = new RoleInfoMediator().open();
  }

  protected initView(): void {
    const view = this.show(new RoleInfoViewUI(), LayerManager.UI_LAYER, { mask: true });
    this.showPlayer(view);
    this.tap(view.btn_close, this.dispose);
    this.tap(view.btn_changName, this.onChangeName);
    this.tap(view.btn_conversion, this.onSubCDK);
    this.answer(ResCdkRewardHandler, this.onCdkRewar);
  }

  protected override closing(): void {
    // Without this, `show` would take the closed window for an open one and never open another.
    RoleInfoMediator.opened = undefined;
  }

  private showPlayer(view: RoleInfoViewUI): void {
    const player = GameDataManager.ins.selfPlayerData;
    const { exp, needed, share } = experience(player);
    view.img_icon.skin = player.gender ? 'rolehead/img_man.png' : 'rolehead/img_woman.png';
    view.img_gender.skin = player.gender ? 'rolehead/man.png' : 'rolehead/woman.png';
    view.lbl_name.text = player.playerName;
    view.lbl_id.text = player.playerId;
    view.lab_Lv.text = player.level;
    view.lab_exp.text = `${exp}/${needed}`;
    fillBar(view.pro_exp, share);
    // Same rule as in the head bar: the level shown is the id less one, and a missing id shows 0.
    view.clip_vipLevel.value = Number(player.vipId ?? 1n) - 1;
    view.lab_ClanId.text = player.clanId ?? 0;
    view.lab_smelt.text = player.equipSmelt ?? 0;
    view.lab_arenaCoin.text = player.arenaCoin ?? 0;
    view.lab_expedtionCoin.text = player.expeditionCoin ?? 0;
    view.lab_draFriendShip.text = player.dragonFriendshopCoin ?? 0;
  }

  private onChangeName(): void {
    consoleLog('修改昵称！！！');
  }

  private onSubCDK(): void {
    const { text } = this.view.input_cdk;
    // An empty field sends nothing.
    if (text) ClientSender.reqCdkReward(text);
  }

  private onCdkRewar(answer: ResCdkReward): void {
    this.openChild(new GoodsPreviewDialog('奖励预览', giftsOf(answer)));
  }
}
