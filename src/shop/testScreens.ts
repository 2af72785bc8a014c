import { GoodsVo } from '../state';
import { LayerManager, ModuleManager } from '../ui';
import { GachaOneEffect } from './gacha/GachaOneEffect';
import { GoodsOneView } from './gacha/GoodsOneView';
import { GoodsTenView } from './gacha/GoodsTenView';
import { NORMAL, type Prize } from './gacha/hunts';
import { EnterType, VipRechargeEnterMediator } from './vip/VipRechargeEnterMediator';

const food = new GoodsVo({ id: 401011001, num: 3n });

type Part = typeof GachaOneEffect | typeof GoodsOneView | typeof GoodsTenView;

/** Screens inside the view of the draw screen. */
const within = (Part: Part, prizes: readonly Prize[]) => () =>
  new Part(LayerManager.ins.uiLayer, prizes, NORMAL, () => {}).open();

export default {
  GachaOneEffect: within(GachaOneEffect, [food]),
  GoodsOneView: within(GoodsOneView, [food]),
  GoodsTenView: within(GoodsTenView, [food, food]),
  // The mystery merchant, whose module is found by the same name, is away.
  ShopMediator: () => ModuleManager.ins.showScreen('ShopMediator'),
  RechargeMediator: () => new VipRechargeEnterMediator(undefined, EnterType.RECHARGE).open(),
};
