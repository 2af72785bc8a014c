/** A dragon species: values shown to the player, and the description for drawing its figure and icons. */
export interface Species {
  /** The last digits of its row id: 110000001 is number 1. */
  readonly number: number;
  readonly name: string;
  /** Prefix of the file names; a two-digit skin number follows. `niulong021` is skin 21 of the ox dragon. */
  readonly model: string;
  readonly element: Element;
  readonly role: Role;
  /** From 0 (common) to 5 (legendary). */
  readonly rarity: number;
  /** For drawing: name and body type of the figure. */
  readonly art: string;
  readonly build: 'wyrmling' | 'biped' | 'quadruped' | 'serpent';
}

export type Element = 'fire' | 'land' | 'wind' | 'water' | 'dark' | 'light';
export type Role = 'attack' | 'defence' | 'speed' | 'health';

/** In the order of their ids in tables and messages, starting at 1. */
export const ELEMENTS: readonly Element[] = ['fire', 'land', 'wind', 'water', 'dark', 'light'];
export const ROLES: readonly Role[] = ['attack', 'defence', 'speed', 'health'];

/**
 * The six skins of every species, by skin number. The first digit is the coloring: 1 normal, 2 and 3 rare. The second
 * digit is 1 for the young dragon and 2 for the awakened one, with larger horns, crest and tail.
 */
export const LOOKS = [11, 21, 31, 12, 22, 32] as const;

type Line = [
  name: string,
  model: string,
  element: Element,
  role: Role,
  rarity: number,
  art: string,
  build: Species['build'],
];

const LINES: Line[] = [
  ['迅猛龙', 'xunmenglong0', 'wind', 'attack', 1, 'gustbeak', 'biped'],
  ['焰尾龙', 'yanweilong0', 'fire', 'attack', 1, 'emberling', 'wyrmling'],
  ['暴龙', 'baolong0', 'fire', 'attack', 4, 'scorchjaw', 'biped'],
  ['甲龙', 'jialong0', 'land', 'defence', 1, 'cragback', 'quadruped'],
  ['牛龙', 'niulong0', 'land', 'health', 2, 'mossox', 'quadruped'],
  ['云绒龙', 'yunronglong0', 'wind', 'speed', 2, 'breezekit', 'wyrmling'],
  ['潮汐龙', 'chaoxilong0', 'water', 'defence', 2, 'tidefin', 'serpent'],
  ['炭角龙', 'tanjiaolong0', 'fire', 'defence', 2, 'cinderram', 'quadruped'],
  ['水泡龙', 'shuipaolong0', 'water', 'health', 0, 'puddlepip', 'wyrmling'],
  ['嫩叶龙', 'nenyelong0', 'land', 'health', 0, 'leafling', 'wyrmling'],
  ['掘地龙', 'juedilong0', 'land', 'attack', 1, 'burrowclaw', 'biped'],
  ['珊瑚龙', 'shanhulong0', 'water', 'speed', 2, 'reefray', 'serpent'],
  ['长颈龙', 'changjinglong0', 'wind', 'defence', 2, 'cloudneck', 'quadruped'],
  ['剑龙', 'jianlong0', 'land', 'defence', 3, 'bladeplate', 'quadruped'],
  ['火羽龙', 'huoyulong0', 'fire', 'attack', 3, 'sparkwing', 'wyrmling'],
  ['似鸟龙', 'siniaolong0', 'wind', 'speed', 1, 'reedrunner', 'biped'],
  ['龟背龙', 'guibeilong0', 'water', 'defence', 3, 'shellpaddle', 'quadruped'],
  ['夜灯龙', 'yedenglong0', 'dark', 'speed', 3, 'nightwisp', 'wyrmling'],
  ['炉心龙', 'luxinlong0', 'fire', 'health', 3, 'hearthbelly', 'wyrmling'],
  ['三角龙', 'sanjiaolong0', 'land', 'defence', 3, 'trihorn', 'quadruped'],
  ['翼龙', 'yilong0', 'wind', 'speed', 3, 'skyrazor', 'wyrmling'],
  ['双冠龙', 'shuangguanlong0', 'dark', 'attack', 3, 'duskmaw', 'biped'],
  ['霜鬃龙', 'shuangzonglong0', 'water', 'defence', 4, 'frostmane', 'quadruped'],
  ['沧龙', 'canglong0', 'water', 'attack', 4, 'deepmaw', 'serpent'],
  ['熔甲龙', 'rongjialong0', 'fire', 'defence', 4, 'lavashell', 'quadruped'],
  ['晨鹿龙', 'chenlulong0', 'light', 'speed', 4, 'dawnstag', 'quadruped'],
  ['骨角龙', 'gujiaolong0', 'dark', 'defence', 4, 'gravehorn', 'quadruped'],
  ['雷冠龙', 'leiguanlong0', 'wind', 'attack', 4, 'stormcrest', 'biped'],
  ['晶角龙', 'jingjiaolong0', 'light', 'defence', 5, 'prismhorn', 'biped'],
  ['影环龙', 'yinghuanlong0', 'dark', 'attack', 5, 'shadecoil', 'serpent'],
  ['星鲤龙', 'xinglilong0', 'light', 'speed', 5, 'starkoi', 'serpent'],
  ['曜日龙', 'yaorilong0', 'light', 'attack', 5, 'sunmane', 'biped'],
];

export const SPECIES: readonly Species[] = LINES.map(([name, model, element, role, rarity, art, build], index) => ({
  number: index + 1,
  name,
  model,
  element,
  role,
  rarity,
  art,
  build,
}));

/** The player's avatars by gender, 0 and 1. */
export const AVATARS = [
  { model: 'nvzhujue', art: 'girl' },
  { model: 'nanzhujue', art: 'boy' },
] as const;
