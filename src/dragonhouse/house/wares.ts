import { type EggInfoVo, GameDataManager, type HeroVo } from '../../state';
import { iconOf } from '../../ui';
import { isApplying, isRegistered } from '../standing';
import type { WareHouseIcon } from './WareHouseMainUI';

/** Something that waits in the warehouse. */
export type Ware =
  | { readonly kind: 'apply'; readonly hero: HeroVo }
  | { readonly kind: 'register'; readonly hero: HeroVo; readonly count: number }
  | { readonly kind: 'egg'; readonly egg: EggInfoVo };

/** Dragons in the player's order, then eggs; `countOf` tells how many ask for a dragon. */
export function waresAt(now: bigint, countOf: (petId: bigint) => number): Ware[] {
  const state = GameDataManager.ins;
  const dragons = state.selfPlayerData.heroVoDic.values.flatMap((hero): Ware[] => {
    if (isApplying(hero, now)) return [{ kind: 'apply', hero }];
    return isRegistered(hero, now) ? [{ kind: 'register', hero, count: countOf(hero.heroId) }] : [];
  });
  return [...dragons, ...state.bagEggDic.values.map((egg): Ware => ({ kind: 'egg', egg }))];
}

/** Words, their colour, and whether something is to be done. */
const notes = {
  applied: ['消息已发出', '#957413', false],
  asked: ['收到申请', '#00ffff', true],
  unasked: ['未收到申请', '#168384', false],
  matched: ['匹配成功', '#ffffff', true],
} as const;

const noteOf = (ware: Ware): keyof typeof notes => {
  if (ware.kind === 'register') return ware.count > 0 ? 'asked' : 'unasked';
  return ware.kind === 'egg' ? 'matched' : 'applied';
};

/** An egg shows its parent, or itself when the parent has left the player. */
export function drawWare(cell: WareHouseIcon, ware: Ware, isChosen: boolean): void {
  const [text, color, isDue] = notes[noteOf(ware)];
  const count = ware.kind === 'register' ? ware.count : 0;
  cell.lab_Tip.text = text;
  cell.lab_Tip.color = color;
  cell.img_Tip.visible = isDue;
  cell.img_show.visible = ware.kind !== 'apply';
  cell.lab_Count.text = count || '';
  const hero = ware.kind === 'egg' ? GameDataManager.ins.getHeroVoByHeroId(ware.egg.petId) : ware.hero;
  cell.view_Icon.visible = hero !== undefined;
  cell.img_Egg.visible = !hero;
  if (hero) {
    cell.view_Icon.setData(hero, false, false, true);
    cell.view_Icon.setSelect(false);
    cell.view_Icon.Choiced(isChosen);
  } else if (ware.kind === 'egg') cell.img_Egg.skin = iconOf.egg(ware.egg.getEggConfig()?.icon ?? '');
}
