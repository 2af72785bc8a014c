import { type EggInfoVo, GameDataManager, type HeroVo } from '../../state';
import { iconOf } from '../../ui';
import { isApplying, isRegistered } from '../breedingStatus';
import type { WareHouseIcon } from './WareHouseMainUI';

/** An entry of the warehouse. */
export type WarehouseEntry =
  | { readonly kind: 'apply'; readonly hero: HeroVo }
  | { readonly kind: 'register'; readonly hero: HeroVo; readonly count: number }
  | { readonly kind: 'egg'; readonly egg: EggInfoVo };

/** Dragons in the player's order, then eggs. `countOf` returns the number of applications for a dragon. */
export function warehouseEntries(now: bigint, countOf: (petId: bigint) => number): WarehouseEntry[] {
  const state = GameDataManager.ins;
  const dragons = state.selfPlayerData.heroVoDic.values.flatMap((hero): WarehouseEntry[] => {
    if (isApplying(hero, now)) return [{ kind: 'apply', hero }];
    return isRegistered(hero, now) ? [{ kind: 'register', hero, count: countOf(hero.heroId) }] : [];
  });
  return [...dragons, ...state.bagEggDic.values.map((egg): WarehouseEntry => ({ kind: 'egg', egg }))];
}

/** Text, its colour, and whether the entry needs an action. */
const notes = {
  applied: ['消息已发出', '#957413', false],
  asked: ['收到申请', '#00ffff', true],
  unasked: ['未收到申请', '#168384', false],
  matched: ['匹配成功', '#ffffff', true],
} as const;

const noteOf = (entry: WarehouseEntry): keyof typeof notes => {
  if (entry.kind === 'register') return entry.count > 0 ? 'asked' : 'unasked';
  return entry.kind === 'egg' ? 'matched' : 'applied';
};

/** An egg is shown by its parent, or by its own icon if the player has released the parent. */
export function drawEntry(cell: WareHouseIcon, entry: WarehouseEntry, isChosen: boolean): void {
  const [text, color, isDue] = notes[noteOf(entry)];
  const count = entry.kind === 'register' ? entry.count : 0;
  cell.lab_Tip.text = text;
  cell.lab_Tip.color = color;
  cell.img_Tip.visible = isDue;
  cell.img_show.visible = entry.kind !== 'apply';
  cell.lab_Count.text = count || '';
  const hero = entry.kind === 'egg' ? GameDataManager.ins.getHeroVoByHeroId(entry.egg.petId) : entry.hero;
  cell.view_Icon.visible = hero !== undefined;
  cell.img_Egg.visible = !hero;
  if (hero) {
    cell.view_Icon.setData(hero, false, false, true);
    cell.view_Icon.setSelect(false);
    cell.view_Icon.Choiced(isChosen);
  } else if (entry.kind === 'egg') cell.img_Egg.skin = iconOf.egg(entry.egg.getEggConfig()?.icon ?? '');
}
