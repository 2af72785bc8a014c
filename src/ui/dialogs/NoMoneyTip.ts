/*
 * Tells the player that a currency is short and offers a way to get it. `show` checks the player's
 * progress, remembers the currency and sets the coin and button text to match, then opens the
 * dialog. The remembered currency later decides in `skipDialog` what the button does. Closing only
 * takes the dialog off, so the same instance serves the next call.
 */
import { layout } from '../../engine';
import { GameDataManager } from '../../state';
import { LayerManager } from '../LayerManager';
import { ModuleManager } from '../ModuleManager';
import { button, image, page, roundButton, well, words } from '../parts';
import { TipsManager } from '../TipsManager';
import { UIManager } from '../UIManager';

/** Gate from which the dialog is available. */
const OPEN_GATE = 10007;

/**
 * These values are not exported, only their type is, so callers pass a plain 0 or 1.
 */
const GOLD = 0;
const GEMS = 1;
export type Currency = typeof GOLD | typeof GEMS;

const looks = {
  [GOLD]: { coin: 'comp/icon_dabeike.png', go: '立即购买' },
  [GEMS]: { coin: 'comp/icon_dazhenzhu.png', go: '立即充值' },
};

const NoMoneyTipUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    page(115, 524, 520, 296),
    well(146, 560, 458, 122),
    image('img_Coin', { x: 226, y: 584, width: 72, height: 72 }),
    words('当前货币不足,\n是否前往获取?', { x: 316, y: 582, fontSize: 28, leading: 4 }),
    button('btn_Sure', '', 'gold', { x: 275, y: 702, width: 200 }),
    roundButton('btn_Close', 'common/btn_close.png', 588, 508, { name: 'btnClose' }),
  ],
});

/** Shown when the player can't pay a price: leads to the missing currency. */
export class NoMoneyTip extends NoMoneyTipUI {
  private static instance: NoMoneyTip | undefined;
  static get ins(): NoMoneyTip {
    NoMoneyTip.instance ??= new NoMoneyTip();
    return NoMoneyTip.instance;
  }

  private type: Currency = GOLD;

  constructor() {
    super();
    this.btn_Sure.on('click', this, this.skipDialog);
    this.btn_Close.on('click', this, this.dispose);
  }

  show(type: Currency): void {
    // A missing gate counts as 0 and is refused. Gate 10006 brings only the floating message,
    // 10007 opens the dialog.
    if (Number(GameDataManager.ins.selfPlayerData.mapSceneMaxId ?? 0) < OPEN_GATE) {
      TipsManager.ins.showCenterFloatMsg('到达边陲之地7后解锁');
      return;
    }
    this.type = type;
    this.img_Coin.skin = looks[type].coin;
    this.btn_Sure.label = looks[type].go;
    UIManager.ins.add(this, ['UIObjs']);
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER, false, true);
  }

  dispose(): void {
    UIManager.ins.remove(this);
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
  }

  /**
   * Gems lead only to a message that the feature is not open yet, gold to the exchange screen.
   */
  private skipDialog(): void {
    if (this.type === GEMS) TipsManager.ins.showNotOpenYet();
    else ModuleManager.ins.showScreen('GemToGoldMediator');
  }
}
