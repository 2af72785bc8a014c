import { SoundsManager, VipBuyType } from '../../core';
import { layout } from '../../engine';
import { GameDataManager } from '../../state';
import { ClientComData, ConfigManager } from '../../tables';
import { LayerManager } from '../LayerManager';
import { button, cover, inks, label, page, picture, priceLine, roundButton, well, words } from '../parts';

const digits = { skin: 'common/clip_wjzl.png', sheet: '0123456789' } as const;

const BuyUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('btn_Close', 0.5),
    page(91, 498, 568, 338),
    well(120, 534, 510, 192),
    words('您当前是', { x: 216, y: 552 }),
    picture('vip/vip_icon.png', { x: 330, y: 548, height: 32 }),
    { type: 'FontClip', var: 'cur_vip', props: { x: 396, y: 552, ...digits } },
    words('额外挑战购买次数', { x: 190, y: 612 }),
    label('cur_buyTime', { x: 400, y: 612, color: inks.value, bold: true }),
    {
      type: 'Box',
      var: 'box_Next',
      props: { x: 0, y: 672 },
      child: [
        words('(升级至', { x: 176 }),
        picture('vip/vip_icon.png', { x: 266, y: -4, height: 32 }),
        { type: 'FontClip', var: 'next_vip', props: { x: 332, ...digits } },
        label('next_buyTime', { x: 378 }),
      ],
    },
    button('btn_Sure', '购买', 'gold', { x: 190, y: 742, width: 180, height: 72 }),
    priceLine('lab_Gems', 'comp/icon_zhenszhu.png', 392, 758, 150),
    roundButton('Close', 'common/btn_close.png', 606, 478, { name: 'btnClose' }),
  ],
});

/** A purchase whose daily count depends on the VIP level. Its owner places it and does the buying. */
export class BuybyVipDialog extends BuyUI {
  constructor(private readonly vipBuyType: VipBuyType) {
    super();
    this.btn_Close.on('click', this, this.onClose);
    this.Close.on('click', this, this.onClose);
  }

  show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }

  updateView(boughtTime = 0): void {
    if (this.vipBuyType !== VipBuyType.ARENA) return;
    const vipId = Number(GameDataManager.ins.selfPlayerData.vipId);
    const limit = ConfigManager.ins.getVipConfig(vipId)?.arenaBuyTimes ?? 0;
    const next = ConfigManager.ins.getVipConfig(vipId + 1);
    this.cur_vip.value = vipId - 1;
    this.cur_buyTime.text = `${boughtTime}/${limit}`;
    this.box_Next.visible = next !== undefined;
    this.next_vip.value = vipId;
    this.next_buyTime.text = `可购买${next?.arenaBuyTimes ?? 0}次)`;
    const { arenaPrice, arenaPriceLimit } = ClientComData;
    this.lab_Gems.text = (boughtTime < arenaPrice.length ? arenaPrice[boughtTime] : arenaPriceLimit) || 0;
    this.btn_Sure.disabled = boughtTime >= limit;
  }

  DestroySelf(): void {
    LayerManager.ins.removeToLayer(this, LayerManager.UI_LAYER, false, true);
    this.destroy();
  }

  private onClose(): void {
    SoundsManager.ins.playEffect('close_click');
    this.hide();
  }
}
