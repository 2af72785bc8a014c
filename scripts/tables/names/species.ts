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
  /** For drawing: name of the figure, body type and concept. */
  readonly art: string;
  readonly build: 'wyrmling' | 'biped' | 'quadruped' | 'serpent';
  readonly idea: string;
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
  idea: string,
];

const LINES: Line[] = [
  ['迅猛龙', 'xunmenglong0', 'wind', 'attack', 1, 'gustbeak', 'biped', 'feathered raptor, always a step ahead'],
  ['焰尾龙', 'yanweilong0', 'fire', 'attack', 1, 'emberling', 'wyrmling', 'cheeky pup whose tail is a candle'],
  ['暴龙', 'baolong0', 'fire', 'attack', 4, 'scorchjaw', 'biped', 'huge jaw, tiny arms, big heart'],
  ['甲龙', 'jialong0', 'land', 'defence', 1, 'cragback', 'quadruped', 'walking castle with a club tail'],
  ['牛龙', 'niulong0', 'land', 'health', 2, 'mossox', 'quadruped', 'mossy ox, sleepy and patient'],
  ['云绒龙', 'yunronglong0', 'wind', 'speed', 2, 'breezekit', 'wyrmling', 'cloud kitten that never lands'],
  ['潮汐龙', 'chaoxilong0', 'water', 'defence', 2, 'tidefin', 'serpent', 'antlered sea serpent, keeper of the tides'],
  ['炭角龙', 'tanjiaolong0', 'fire', 'defence', 2, 'cinderram', 'quadruped', 'ram with glowing coals for horns'],
  ['水泡龙', 'shuipaolong0', 'water', 'health', 0, 'puddlepip', 'wyrmling', 'axolotl that heals with bubbles'],
  ['嫩叶龙', 'nenyelong0', 'land', 'health', 0, 'leafling', 'wyrmling', 'sprout on the head, grows when praised'],
  [
    '掘地龙',
    'juedilong0',
    'land',
    'attack',
    1,
    'burrowclaw',
    'biped',
    'mole dragon with spade claws and dusty goggles of fur',
  ],
  ['珊瑚龙', 'shanhulong0', 'water', 'speed', 2, 'reefray', 'serpent', 'striped ray that dances between corals'],
  [
    '长颈龙',
    'changjinglong0',
    'wind',
    'defence',
    2,
    'cloudneck',
    'quadruped',
    'long neck, head in the clouds, watches over all',
  ],
  ['剑龙', 'jianlong0', 'land', 'defence', 3, 'bladeplate', 'quadruped', 'back plates like a row of swords'],
  [
    '火羽龙',
    'huoyulong0',
    'fire',
    'attack',
    3,
    'sparkwing',
    'wyrmling',
    'young phoenix dragon, sheds burning feathers',
  ],
  [
    '似鸟龙',
    'siniaolong0',
    'wind',
    'speed',
    1,
    'reedrunner',
    'biped',
    'ostrich legs, runs on reeds without bending them',
  ],
  [
    '龟背龙',
    'guibeilong0',
    'water',
    'defence',
    3,
    'shellpaddle',
    'quadruped',
    'turtle dragon with a little island on its shell',
  ],
  [
    '夜灯龙',
    'yedenglong0',
    'dark',
    'speed',
    3,
    'nightwisp',
    'wyrmling',
    'bat-eared, lights lanterns for lost travellers',
  ],
  [
    '炉心龙',
    'luxinlong0',
    'fire',
    'health',
    3,
    'hearthbelly',
    'wyrmling',
    'round stove belly that warms the whole team',
  ],
  ['三角龙', 'sanjiaolong0', 'land', 'defence', 3, 'trihorn', 'quadruped', 'three horns and a flowered neck shield'],
  ['翼龙', 'yilong0', 'wind', 'speed', 3, 'skyrazor', 'wyrmling', 'long beak, wide wings, dives like an arrow'],
  ['双冠龙', 'shuangguanlong0', 'dark', 'attack', 3, 'duskmaw', 'biped', 'two tall crests and a poisonous grin'],
  ['霜鬃龙', 'shuangzonglong0', 'water', 'defence', 4, 'frostmane', 'quadruped', 'wolfish, with a mane of icicles'],
  ['沧龙', 'canglong0', 'water', 'attack', 4, 'deepmaw', 'serpent', 'lord of the deep with a lantern lure'],
  ['熔甲龙', 'rongjialong0', 'fire', 'defence', 4, 'lavashell', 'quadruped', 'basalt plates over glowing lava'],
  ['晨鹿龙', 'chenlulong0', 'light', 'speed', 4, 'dawnstag', 'quadruped', 'winged deer of the first sunbeam'],
  [
    '骨角龙',
    'gujiaolong0',
    'dark',
    'defence',
    4,
    'gravehorn',
    'quadruped',
    'wears an ancestor’s skull as a helmet, gentle below it',
  ],
  ['雷冠龙', 'leiguanlong0', 'wind', 'attack', 4, 'stormcrest', 'biped', 'tall crest that crackles before a storm'],
  [
    '晶角龙',
    'jingjiaolong0',
    'light',
    'defence',
    5,
    'prismhorn',
    'biped',
    'crystal horns that break light into colours',
  ],
  ['影环龙', 'yinghuanlong0', 'dark', 'attack', 5, 'shadecoil', 'serpent', 'a coil of night with golden eyes'],
  [
    '星鲤龙',
    'xinglilong0',
    'light',
    'speed',
    5,
    'starkoi',
    'serpent',
    'koi that leapt the sky gate, fins full of stars',
  ],
  [
    '曜日龙',
    'yaorilong0',
    'light',
    'attack',
    5,
    'sunmane',
    'biped',
    'lion-maned, carries a small sun between its horns',
  ],
];

export const SPECIES: readonly Species[] = LINES.map(
  ([name, model, element, role, rarity, art, build, idea], index) => ({
    number: index + 1,
    name,
    model,
    element,
    role,
    rarity,
    art,
    build,
    idea,
  }),
);

/** The player's avatars by gender, 0 and 1. */
export const AVATARS = [
  { model: 'nvzhujue', art: 'girl', idea: 'dragon keeper, girl' },
  { model: 'nanzhujue', art: 'boy', idea: 'dragon keeper, boy' },
] as const;
