import { layout } from '../../engine';
import { GameDataManager } from '../../state';
import { LayerManager } from '../LayerManager';
import { button, image, page, roundButton, words } from '../parts';
import { TipsManager } from '../TipsManager';
import { UIManager } from '../UIManager';

/** From this gate on the player can be sent to get more. */
const OPEN_GATE = 10007;

export type Currency = 0 | 1;
const GOLD = 0;
const GEMS = 1;

const NoMoneyTipUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    page(125, 533, 500, 268),
    words('当前货币不足,是否前往获取?', { x: 150, y: 606, width: 450, fontSize: 28, align: 'center' }),
    {
      ...button('btn_Sure', '', 'gold', { x: 275, y: 688, width: 200 }),
      child: [image('img_btn', { centerX: 0, centerY: -4 })],
    },
    roundButton('btn_Close', 'common/btn_close.png', 572, 512),
  ],
});

let openExchange: () => void = () => {};

/** A price cannot be paid: offers the way to the missing currency. */
export class NoMoneyTip extends NoMoneyTipUI {
  private static instance: NoMoneyTip | undefined;
  static get ins(): NoMoneyTip {
    NoMoneyTip.instance ??= new NoMoneyTip();
    return NoMoneyTip.instance;
  }

  /** The screen that changes gems into gold. */
  static leadTo(exchange: () => void): void {
    openExchange = exchange;
  }

  private type: Currency = GOLD;

  constructor() {
    super();
    this.btn_Sure.on('click', this, this.skipDialog);
    this.btn_Close.on('click', this, this.dispose);
  }

  show(type: Currency): void {
    if (Number(GameDataManager.ins.selfPlayerData.mapSceneMaxId ?? 0) < OPEN_GATE) {
      TipsManager.ins.showCenterFloatMsg('到达边陲之地7后解锁');
      return;
    }
    this.type = type;
    this.img_btn.skin = type === GOLD ? 'Activity/img_ligm.png' : 'Activity/img_licz.png';
    UIManager.ins.add(this, ['UIObjs']);
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER, false, true);
  }

  dispose(): void {
    UIManager.ins.remove(this);
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER, false, true);
  }

  private skipDialog(): void {
    if (this.type === GEMS) TipsManager.ins.showCenterFloatMsg('该功能暂未开放', 28, '#ffffff');
    else openExchange();
  }
}
