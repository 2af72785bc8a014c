/*
 * Names the items and gives each an icon file, a glyph and a tone, looked up by the item's numeric
 * id. Several items share a glyph and differ only in tone, such as the four daily chests, so the
 * file name has to be different for each. The egg icons are a plain list in the same order as
 * ELEMENTS, fire first and light last; a change of order in one must be made in the other. The
 * clan building is a single icon outside the items.
 */
import { named } from './glyph.ts';

/** Icons in `icons/props/`. Dragon fragments use the dragon's portrait, blueprints the icon of the equipment. */
export const PROPS = {
  // food
  401011001: named('生肉', 'meat_raw', 'meat', 'coral'),
  401011002: named('烤肉串', 'meat_skewer', 'sausage', 'wood'),
  401011003: named('蜜汁肋排', 'meat_ribs', 'ham-shank', 'gold'),
  401011004: named('香草烤鱼', 'fish_grilled', 'fish-cooked', 'jade'),
  401011005: named('丰收大餐', 'feast_harvest', 'cornucopia', 'leaf'),
  401011006: named('龙王盛宴', 'feast_royal', 'hot-meal', 'fire'),
  // crafting materials, a basic and a better one per grade
  401021001: named('棉线团', 'cotton', 'yarn', 'cream'),
  401021002: named('云纹绸', 'silk', 'rolled-cloth', 'teal'),
  401021003: named('鞣制皮革', 'leather', 'animal-hide', 'wood'),
  401021004: named('兽牙扣', 'fang_buckle', 'belt-buckles', 'parchment'),
  401021005: named('黑铁锭', 'iron', 'metal-bar', 'slate'),
  401021006: named('秘银鳞', 'mithril', 'metal-scales', 'water'),
  401021007: named('星辉石', 'starstone', 'crystal-cluster', 'light'),
  401021008: named('龙焰结晶', 'flame_crystal', 'fire-gem', 'fire'),
  // stones, tickets, boxes
  401031001: named('强化石', 'stone_intensify', 'rune-stone', 'jade'),
  401041001: named('祈愿石', 'qiyuanshi', 'prayer', 'light'),
  401091001: named('龙蛋券', 'ticket_gold', 'ticket', 'gold'),
  401091002: named('龙蛋十连券', 'ticket_gold_ten', 'two-coins', 'gold'),
  401091003: named('精英龙蛋券', 'ticket_gems', 'ticket', 'dark'),
  401091004: named('精英龙蛋十连券', 'ticket_gems_ten', 'gems', 'dark'),
  401141001: named('日常宝箱1', 'chest_daily_1', 'chest', 'wood'),
  401141002: named('日常宝箱2', 'chest_daily_2', 'chest', 'jade'),
  401141003: named('日常宝箱3', 'chest_daily_3', 'chest', 'water'),
  401141004: named('日常宝箱4', 'chest_daily_4', 'chest', 'gold'),
  401141101: named('熔炼石宝箱', 'chest_smelt', 'strongbox', 'slate'),
  401141111: named('传说图纸匣', 'chest_blueprint_epic', 'locked-chest', 'dark'),
  401141121: named('不朽图纸匣', 'chest_blueprint_legend', 'locked-chest', 'fire'),
  // skills, talents, breeding
  409991001: named('主角天赋重置', 'reset_talent', 'backward-time', 'teal'),
  409991002: named('遗忘药水', 'reset_skill', 'potion-ball', 'dark'),
  409991003: named('觉醒果实', 'fruit_awakening', 'peach', 'coral'),
  409993001: named('基因药剂', 'gene_potion', 'dna1', 'jade'),
  // fragments from split equipment
  409991101: named('一般装备碎片', 'shard_0', 'metal-plate', 'slate'),
  409991102: named('稀有装备碎片', 'shard_1', 'metal-plate', 'jade'),
  409991103: named('精良装备碎片', 'shard_2', 'metal-plate', 'water'),
  409991104: named('史诗装备碎片', 'shard_3', 'metal-plate', 'dark'),
  409991105: named('传说装备碎片', 'shard_4', 'metal-plate', 'gold'),
  409991106: named('不朽装备碎片', 'shard_5', 'metal-plate', 'fire'),
  409991201: named('幸运石', 'stone_luck', 'clover', 'leaf'),
  // gifts
  409992001: named('鲜花', 'flower', 'flowers', 'coral'),
  409992002: named('新鲜的蛋', 'freshegg', 'nest-eggs', 'cream'),
  409992003: named('砂玉', 'shayu', 'emerald', 'jade'),
  // gold purses
  409999001: named('零钱布袋', 'purse_1', 'swap-bag', 'wood'),
  409999002: named('鼓鼓的钱袋', 'purse_2', 'shiny-purse', 'coral'),
  409999003: named('商队钱箱', 'purse_3', 'coins-pile', 'gold'),
  409999004: named('领主金匣', 'purse_4', 'gold-stack', 'gold'),
  409999005: named('龙窟藏金', 'purse_5', 'open-treasure-chest', 'fire'),
} as const;

/**
 * A union of number literals, not strings. Object.keys and Object.entries still return the ids as
 * strings, so they need Number() before they fit this type. Such loops also run in ascending order
 * of id, not in the order written: 409993001 stands before the equipment fragments above but comes
 * after the gifts, which begin with 409992. Code that needs the written order can't get it from
 * PROPS.
 */
export type PropId = keyof typeof PROPS;

/** Icons in `icons/egg/`, one per element. */
export const EGG_ICONS = ['egg_fire', 'egg_land', 'egg_wind', 'egg_water', 'egg_dark', 'egg_light'] as const;

/** All clan buildings share the picture `icons/build/0.png`. */
export const CLAN_BUILDING = named('部落建筑', '0', 'huts-village', 'wood');
