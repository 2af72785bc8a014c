/*
 * Lists what the player's talents do: for each element eight active talents with two advanced
 * forms each, and the order in which the passive slots raise attributes. The tables in talents.ts
 * pick entries by position, so the place in an array decides the slot, the icon and the id of a
 * talent. The first entry of an element belongs to slot 22, the second to 42, the third to 24. The
 * attribute lists work the same way: four numbers for the centre column, then eight for the small
 * slots, with each of the 12 attributes once per element.
 */
import type { TalentElement } from '../names.ts';
import {
  bleed,
  cleanse,
  control,
  dispel,
  type Effect,
  heal,
  hit,
  immunity,
  lower,
  pierce,
  poison,
  raise,
  reflect,
  regenerate,
  revive,
  shield,
  TARGET,
} from './effects.ts';

/** A talent of the player and its two advanced forms. */
export interface TalentDesign {
  /**
   * Name of the basic form at all five levels; the advanced forms bring their own.
   */
  readonly name: string;
  /**
   * Effects of the basic form at level 1. For levels 2 to 5 `activeRows` passes them to `scaled`
   * with 1.5, 3, 4.5 and 6. A row has three effect columns, so a fourth effect would be passed to
   * the description but get no column.
   */
  readonly effects: readonly Effect[];
  /**
   * The first turn becomes form 2 and the target of `skillLink1`, the second form 3 and the target
   * of `skillLink2`. Swapping them therefore swaps their ids.
   */
  readonly turns: readonly [Turn, Turn];
}

/**
 * A turn replaces the basic effects instead of adding to them, so whatever should remain must be
 * listed again: 灼心龙息 repeats the hit of 龙息 with 3800 instead of 3200 before it adds the bleeding.
 * The values are a base for all three levels, which go through `scaled` with 9, 12 and 15; no
 * level takes the list as it stands.
 */
type Turn = readonly [name: string, ...effects: Effect[]];

/**
 * Takes the basic effects as an array, but each turn as a tuple with its name in front. Because
 * the turns are two separate parameters and not a list, the compiler rejects a talent with one or
 * three advanced forms.
 */
const talent = (name: string, effects: readonly Effect[], first: Turn, second: Turn): TalentDesign => ({
  name,
  effects,
  turns: [first, second],
});
/**
 * The target chosen here also influences the picture: `hitEffect` in talents.ts can show a burst
 * instead of a strike when a target is 50 or higher. The order of effects is kept too, since they
 * fill the columns of the row from first to last; `pierce` is listed before the `hit` it
 * accompanies.
 */
const { ownSide, enemy, twoEnemies, threeEnemies, enemies, weakestFriend, weakestEnemy } = TARGET;

/** Eight skills per element, from the top of the tree, left before right. */
export const TALENT_DESIGNS: Record<TalentElement, readonly TalentDesign[]> = {
  fire: [
    talent(
      '火花',
      [hit(enemy, 10200, 60)],
      ['爆燃火花', hit(enemy, 12800, 60), bleed(enemy, 2000, 20, 2)],
      ['连珠火花', hit(threeEnemies, 5300, 40)],
    ),
    talent(
      '炽爪',
      [hit(weakestEnemy, 11000, 60)],
      ['熔岩炽爪', pierce(4000), hit(weakestEnemy, 12300, 60)],
      ['嗜血炽爪', hit(weakestEnemy, 12800, 60), heal(weakestFriend, 6000, 40)],
    ),
    talent(
      '龙息',
      [hit(enemies, 3200, 30)],
      ['灼心龙息', hit(enemies, 3800, 30), bleed(enemies, 1000, 10, 2, 7000)],
      ['贯日龙息', hit(enemies, 4600, 40)],
    ),
    talent(
      '余烬',
      [bleed(twoEnemies, 2500, 25, 3)],
      ['不灭余烬', bleed(enemies, 2200, 20, 3)],
      ['蚀骨余烬', bleed(twoEnemies, 3200, 30, 3), lower(5, twoEnemies, 3000, 2)],
    ),
    talent(
      '火环',
      [raise(1, ownSide, 1000, 2)],
      ['怒焰火环', raise(1, ownSide, 1500, 2), raise(3, ownSide, 2000, 2)],
      ['守护火环', raise(1, ownSide, 1200, 2), reflect(ownSide, 1500, 2)],
    ),
    talent(
      '热血',
      [raise(2, ownSide, 1200, 2)],
      ['沸腾热血', raise(2, ownSide, 2000, 2)],
      ['同袍热血', raise(2, ownSide, 1500, 2), raise(10, ownSide, 1000, 2)],
    ),
    talent(
      '焚浪',
      [hit(threeEnemies, 5900, 50)],
      ['滔天焚浪', hit(enemies, 5500, 50)],
      ['破阵焚浪', hit(threeEnemies, 6800, 50), lower(7, threeEnemies, 1800, 2)],
    ),
    talent(
      '天火流星',
      [hit(enemies, 5200, 60)],
      ['群星天火', hit(enemies, 7000, 80)],
      ['陨星天火', hit(enemies, 5800, 60), control(25, enemies, 1, 2500)],
    ),
  ],
  land: [
    talent(
      '飞石',
      [hit(enemy, 9800, 60)],
      ['碎甲飞石', hit(enemy, 11000, 60), lower(7, enemy, 2000, 2)],
      ['眩目飞石', hit(enemy, 10600, 60), control(25, enemy, 1, 4000)],
    ),
    talent(
      '藤鞭',
      [hit(twoEnemies, 6800, 45)],
      ['荆棘藤鞭', hit(twoEnemies, 7500, 45), bleed(twoEnemies, 1800, 20, 2)],
      ['缠绕藤鞭', hit(twoEnemies, 7500, 45), lower(10, twoEnemies, 2500, 2)],
    ),
    talent(
      '石肤',
      [raise(7, ownSide, 1500, 2)],
      ['磐石之肤', raise(7, ownSide, 2500, 2)],
      ['晶石之肤', raise(7, ownSide, 1800, 2), raise(8, ownSide, 800, 2)],
    ),
    talent(
      '扎根',
      [regenerate(ownSide, 300, 30, 2)],
      ['深根', regenerate(ownSide, 500, 40, 3)],
      ['连根', regenerate(ownSide, 400, 40, 2), raise(9, ownSide, 1200, 2)],
    ),
    talent(
      '石墙',
      [shield(weakestFriend, 200, 2)],
      ['高耸石墙', shield(weakestFriend, 420, 3)],
      ['环抱石墙', shield(ownSide, 180, 2)],
    ),
    talent(
      '催生',
      [heal(weakestFriend, 900, 80, 'health')],
      ['繁茂催生', heal(ownSide, 600, 60, 'health')],
      ['纯净催生', heal(weakestFriend, 1400, 100, 'health'), cleanse(weakestFriend)],
    ),
    talent(
      '地裂',
      [hit(enemies, 3500, 35)],
      ['深渊地裂', hit(enemies, 4900, 45)],
      ['颤栗地裂', hit(enemies, 3800, 35), lower(10, enemies, 1800, 2)],
    ),
    talent(
      '群山之怒',
      [hit(threeEnemies, 6200, 60), control(25, threeEnemies, 1, 2000)],
      ['群山崩塌', hit(enemies, 6100, 70)],
      ['群山镇压', hit(threeEnemies, 6800, 60), control(25, threeEnemies, 1, 4000)],
    ),
  ],
  wind: [
    talent(
      '气旋',
      [hit(threeEnemies, 4000, 35)],
      ['锋利气旋', hit(threeEnemies, 5300, 45)],
      ['迟滞气旋', hit(threeEnemies, 4300, 35), lower(10, threeEnemies, 2000, 2)],
    ),
    talent(
      '羽落',
      [raise(12, ownSide, 600, 2)],
      ['轻羽', raise(12, ownSide, 1100, 2)],
      ['祥羽', raise(12, ownSide, 800, 2), heal(ownSide, 300, 30, 'health')],
    ),
    talent(
      '旋风',
      [hit(enemies, 2900, 30)],
      ['狂暴旋风', hit(enemies, 4400, 40)],
      ['剥离旋风', hit(enemies, 3200, 30), dispel(enemies)],
    ),
    talent(
      '残影',
      [raise(10, ownSide, 1200, 2)],
      ['瞬影', raise(10, ownSide, 2200, 2)],
      ['双重残影', raise(10, ownSide, 1500, 2), raise(12, ownSide, 500, 2)],
    ),
    talent(
      '龙卷',
      [hit(twoEnemies, 8200, 55)],
      ['贯天龙卷', hit(threeEnemies, 7100, 60)],
      ['迷乱龙卷', hit(twoEnemies, 9000, 55), control(24, twoEnemies, 1, 4500)],
    ),
    talent(
      '顺风',
      [raise(11, ownSide, 1500, 2)],
      ['长顺风', raise(11, ownSide, 2200, 3)],
      ['破浪顺风', raise(11, ownSide, 1800, 2), raise(1, ownSide, 1000, 2)],
    ),
    talent(
      '雷弧',
      [hit(enemy, 14400, 80)],
      ['连环雷弧', hit(threeEnemies, 7100, 60)],
      ['审判雷弧', hit(enemy, 17000, 90), control(25, enemy, 1, 5000)],
    ),
    talent(
      '风眼',
      [hit(enemies, 4900, 50), lower(10, enemies, 1200, 2)],
      ['暴风之眼', hit(enemies, 6700, 70)],
      ['静谧风眼', hit(enemies, 5200, 50), control(23, enemies, 1, 4000)],
    ),
  ],
  water: [
    talent(
      '水滴',
      [heal(weakestFriend, 700, 60, 'health')],
      ['甘甜水滴', heal(weakestFriend, 1200, 90, 'health')],
      ['双生水滴', heal(ownSide, 450, 45, 'health')],
    ),
    talent(
      '冰矢',
      [hit(enemy, 9800, 60), lower(10, enemy, 1200, 2)],
      ['贯穿冰矢', pierce(4000), hit(enemy, 12300, 60)],
      ['冻结冰矢', hit(enemy, 10600, 60), control(25, enemy, 1, 4500)],
    ),
    talent(
      '水箭',
      [hit(twoEnemies, 6800, 45)],
      ['三叉水箭', hit(threeEnemies, 5900, 50)],
      ['蚀毒水箭', hit(twoEnemies, 7100, 45), poison(twoEnemies, 700, 3)],
    ),
    talent(
      '净水盾',
      [shield(ownSide, 180, 2)],
      ['深海之盾', shield(ownSide, 240, 2)],
      ['澄澈之盾', shield(ownSide, 160, 2), cleanse(ownSide)],
    ),
    talent(
      '巨浪',
      [hit(enemies, 3500, 35)],
      ['滔天巨浪', hit(enemies, 5100, 50)],
      ['卷走巨浪', hit(enemies, 3800, 35), dispel(enemies)],
    ),
    talent(
      '寒冰球',
      [hit(enemy, 10200, 60), control(25, enemy, 1, 3500)],
      ['极寒冰球', hit(enemy, 11900, 70), control(25, enemy, 1, 6000)],
      ['碎裂冰球', hit(enemies, 4100, 40), lower(10, enemies, 1500, 2)],
    ),
    talent(
      '瀑布',
      [regenerate(ownSide, 350, 35, 3)],
      ['不息瀑布', regenerate(ownSide, 600, 50, 3)],
      ['坚定瀑布', regenerate(ownSide, 400, 35, 3), immunity(ownSide, 2)],
    ),
    talent('潮起', [revive(2500)], ['潮涌', revive(5000)], ['潮音', revive(3000), heal(ownSide, 500, 50, 'health')]),
  ],
};

/**
 * Attributes raised by the talents in the centre column, then by those in the small slots, from the top, left before
 * right.
 */
export const TALENT_ATTRIBUTES_OF: Record<TalentElement, readonly number[]> = {
  fire: [1, 2, 3, 11, 10, 12, 4, 7, 9, 5, 8, 6],
  land: [7, 8, 4, 9, 1, 5, 6, 12, 2, 10, 3, 11],
  wind: [10, 12, 2, 11, 3, 6, 1, 9, 4, 8, 5, 7],
  water: [4, 5, 6, 9, 8, 7, 10, 11, 12, 1, 2, 3],
};
