import { BagMediator } from '../src/items/bag/BagMediator.ts';
import { EquipVo, GameDataManager } from '../src/state/index.ts';
import { ConfigManager } from '../src/tables/index.ts';
import type { Times } from './measurements.ts';
import { compareVisits, startScreens, throwList } from './screens.ts';

const MANY = 500;
const FEW = 150;

/** Cycles through all kinds of equipment. */
function piece(i: number): EquipVo {
  const kinds = ConfigManager.ins.equipDic.values;
  const configId = kinds[i % kinds.length]?.sid ?? 0;
  return Object.assign(new EquipVo(), { equipId: BigInt(i + 1), configId, addLv: i % 11 });
}

/** Fills the bag, opens its equipment tab, scrolls the list and closes the screen. */
function visit(count: number): () => void {
  const pieces = Array.from({ length: count }, (_, i) => piece(i));
  return () => {
    const { bagEquipDic } = GameDataManager.ins;
    bagEquipDic.clear();
    for (const one of pieces) bagEquipDic.set(one.equipId, one);
    const bag = new BagMediator().open();
    bag.getView().clip_Equip.emit('click');
    throwList(bag, (screen) => screen.getView().pan_Goods, count);
  };
}

/** Opening the bag and scrolling 500 pieces of equipment, against 150: milliseconds. Both fill more than the window. */
export async function manyPieces(): Promise<Times> {
  await startScreens('bag', 'equip/detail');
  return compareVisits(visit(MANY), visit(FEW));
}
