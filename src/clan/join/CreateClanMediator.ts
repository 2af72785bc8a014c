/*
 * Asks for a clan name and sends the request to create the clan. The VIP level and price shown
 * come from the same table values that refusalReason later checks. A tap on the create button runs
 * through that check, then the word and character checks, and sends a request only if all of them
 * let the name pass.
 */
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { ClientComData } from '../../tables';
import { CommonUtil, Screen, TipsManager } from '../../ui';
import { button, framedWindow, inks, label, priceLine, STAGE, words } from '../../ui/parts';
import { field } from '../parts';

const MAX_LENGTH = 6;

const CreateClanUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('创建部落', 600, 500),
    words('给部落起个名字', { y: 488, width: 750, align: 'center', bold: true, color: inks.head }),
    ...field('input_ClanName', [155, 530, 440, 70], { fontSize: 32, bold: true, align: 'center' }),
    words('部落名字不能超过6个字', { y: 612, width: 750, align: 'center', fontSize: 21, color: inks.quiet }),
    label('lab_tip', { x: 170, y: 664, width: 250, align: 'right', fontSize: 23 }),
    {
      type: 'Button',
      var: 'btn_join_vip',
      props: {
        ...{ x: 430, y: 646, width: 140, height: 64 },
        ...{ label: '[加入VIP]', labelSize: 23, labelBold: true, labelColors: '#b4560c' },
      },
    },
    priceLine('lab_consumeGem', 'comp/icon_zhenszhu.png', 300, 710, 150),
    button('btn_Create', '创建', 'gold', { x: 255, y: 756, width: 240, height: 88 }),
  ],
});

export class CreateClanMediator extends Screen<InstanceType<typeof CreateClanUI>> {
  protected initView(): void {
    const view = this.show(new CreateClanUI());
    const { createClanVipLv, createClanCost } = ClientComData;
    view.lab_tip.text = `VIP${createClanVipLv}才可创建部落`;
    view.lab_consumeGem.text = createClanCost;
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_Create, 'common_click_2', this.onCreate);
    this.tap(view.btn_join_vip, () => TipsManager.ins.showNotOpenYet());
  }

  /** The window stays open until the hall opens. */
  private onCreate(): void {
    const { input_ClanName } = this.view;
    const refusal = refusalReason(input_ClanName.text);
    if (refusal) {
      TipsManager.ins.showCenterFloatMsg(refusal);
      return;
    }
    // From here on the returned name counts, not the typed one: it is checked for special
    // characters, put back into the field and sent, so the player sees the name that was
    // requested.
    const name = CommonUtil.checkBlockWord(input_ClanName.text);
    if (CommonUtil.checkSpecialCharacter(name)) return;
    input_ClanName.text = name;
    ClientSender.reqClansCreate(name);
  }
}

/**
 * Returns the first reason that applies, in the order VIP, gems, name length, or undefined if
 * there is none. Missing player values count as 0.
 */
function refusalReason(name: string): string | undefined {
  const { vipId = 0n, gems = 0n } = GameDataManager.ins.selfPlayerData;
  // vipId is one above the level it is compared as: if the table asks for 3, vipId 4 passes and 3
  // is refused. Number() is needed because subtracting a number from a bigint throws, while
  // comparing the two, as with gems below, is allowed.
  if (Number(vipId) - 1 < ClientComData.createClanVipLv) return 'VIP等级不足,创建公会失败';
  if (gems < ClientComData.createClanCost) return '钻石不足,创建公会失败';
  return name.length > MAX_LENGTH ? '部落名最多为6个字' : undefined;
}
