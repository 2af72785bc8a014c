import { GameConfig } from '../../../src/core/GameConfig';
import type { EquipConfig, EquipCreateConfig, EquipCreateLvConfig, EquipSuitConfig } from '../../../src/tables/rows';
import { type Amount, items, table } from '../format.ts';
import { EQUIP_SETS, type EquipSet, type Named } from '../names.ts';

/** Head, back, leg and tail: the attribute that a piece raises, its value in the lowest set, and its description. */
const PLACES = [
  { attribute: 14, amount: 48, desc: '护住宠物的额头，让每一次扑击更有分量。' },
  { attribute: 15, amount: 130, desc: '稳稳披在背上，替宠物挡下迎面的爪牙。' },
  { attribute: 16, amount: 90, desc: '合脚又轻便，穿上它的宠物总想先跑一步。' },
  { attribute: 17, amount: 250, desc: '牢牢系在尾巴上，让宠物更加结实耐打。' },
] as const;

/** Factor on the attribute values, by set. */
const WORTH = [1, 1.3, 1.65, 2.05, 2.5, 3];

interface Piece {
  readonly set: EquipSet;
  readonly place: number;
  readonly name: Named;
}

const pieces: readonly Piece[] = EQUIP_SETS.flatMap((set) => set.pieces.map((name, place) => ({ set, place, name })));

/** Seven digits for the set, one for the position, one for the form: 1 normal, 2 mutated. */
const pieceSid = ({ set, place }: Piece, form = 1): number => set.sid * 100 + (place + 1) * 10 + form;

const amountOf = ({ set, place }: Piece): number =>
  Math.round((PLACES[place]?.amount ?? 0) * (WORTH[set.quality] ?? 1));

const TOP_QUALITY = GameConfig.QUALITY_NAME.length - 1;

/**
 * Splitting equipment yields a fragment of its quality, which the next better pieces require. The best pieces yield two
 * of the quality below.
 */
const remains = (quality: number): Amount =>
  quality < TOP_QUALITY ? [409991101 + quality, 1] : [409991100 + quality, 2];

function equipRow(piece: Piece, form: 1 | 2) {
  const { set, place, name } = piece;
  const quality = set.quality + form - 1;
  const amount = Math.round(amountOf(piece) * (form === 2 ? 1.15 : 1));
  return {
    sid: pieceSid(piece, form),
    name: form === 2 ? `异变${name.name}` : name.name,
    icon: name.icon,
    desc: `${GameConfig.QUALITY_NAME[quality]}品质。${PLACES[place]?.desc}`,
    position: place + 1,
    quality,
    set: 1,
    evoProb: 300,
    skin: '0',
    baseProperty: `${PLACES[place]?.attribute},${amount}`,
    refineNum: [5, 10, 25, 60, 150, 400][quality] ?? 5,
    refineItem: items(remains(quality)),
    evoLink: form === 1 && hasMutation(set) ? pieceSid(piece, 2) : 0,
    canPunch: 0,
    canBinding: 1,
  };
}

/** A mutated piece is one quality higher, so pieces of the highest quality cannot mutate. */
const hasMutation = (set: EquipSet): boolean => set.quality < TOP_QUALITY;

export const equip = table<EquipConfig>(
  'equip',
  pieces.flatMap((piece) => [equipRow(piece, 1), ...(hasMutation(piece.set) ? [equipRow(piece, 2)] : [])]),
);

/** Set bonuses: hit points for two pieces, defence for three, attack for four. */
export const equipSet = table<EquipSuitConfig>(
  'equip_set',
  EQUIP_SETS.map(({ sid, name, quality }) => {
    const worth = [1, 2, 3, 6, 10, 16][quality] ?? 1;
    return {
      sid,
      name,
      info: `2,17,${150 * worth};3,15,${90 * worth};4,14,${18 * worth}`,
      ids: [1, 2, 3, 4].map((place) => sid * 100 + place * 10 + 1).join(','),
    };
  }),
);

/** Materials and costs of a piece by quality, with the required mastery level and the experience gained. */
const RECIPES: readonly { castingNum: number; lv: number; exp: number; cost: number; material: readonly Amount[] }[] = [
  { castingNum: 0, lv: 1, exp: 100, cost: 1000, material: [[401021001, 5]] },
  {
    castingNum: 0,
    lv: 2,
    exp: 300,
    cost: 4000,
    material: [
      [401021001, 8],
      [401021002, 2],
      [409991101, 1],
    ],
  },
  {
    castingNum: 100,
    lv: 4,
    exp: 1000,
    cost: 10000,
    material: [
      [401021001, 10],
      [401021002, 3],
      [409991102, 2],
    ],
  },
  {
    castingNum: 300,
    lv: 9,
    exp: 3000,
    cost: 40000,
    material: [
      [401021003, 12],
      [401021004, 4],
      [409991103, 3],
    ],
  },
  {
    castingNum: 750,
    lv: 15,
    exp: 9000,
    cost: 120000,
    material: [
      [401021005, 15],
      [401021006, 6],
      [409991104, 3],
    ],
  },
  {
    castingNum: 1500,
    lv: 21,
    exp: 25000,
    cost: 300000,
    material: [
      [401021007, 20],
      [401021008, 8],
      [409991105, 5],
    ],
  },
];

const recipeOf = (quality: number) => {
  const recipe = RECIPES[quality];
  if (!recipe) throw new Error(`No recipe for quality ${quality}`);
  return recipe;
};

export const equipCreate = table<EquipCreateConfig>(
  'equip_create',
  pieces.map((piece, index) => {
    const { castingNum, lv, exp, cost, material } = recipeOf(piece.set.quality);
    return { sid: 401081001 + index, castingNum, material: items(...material), lv, exp, equip: pieceSid(piece), cost };
  }),
);

/** Blueprint items, in the order of the recipes. */
export const BLUEPRINTS = pieces.map((piece, index) => ({
  sid: 401081001 + index,
  name: `${piece.name.name}图纸`,
  icon: piece.name.icon,
  quality: piece.set.quality,
  attribute: PLACES[piece.place]?.attribute ?? 0,
  amount: amountOf(piece),
  mastery: recipeOf(piece.set.quality).lv,
  set: piece.set.name,
}));

const TOP_MASTERY = 29;
const FIRST_MASTERIES = [200, 500];

/** From the third level, each level requires about 20 % more, up to 105,000. */
const masteryExp = (index: number): number =>
  FIRST_MASTERIES[index] ?? Math.round(10 * 105 ** ((index - 2) / (TOP_MASTERY - 4))) * 100;

export const equipCreateLevel = table<EquipCreateLvConfig>(
  'equip_create_level',
  Array.from({ length: TOP_MASTERY }, (_, index) => ({
    sid: index + 1,
    exp: index + 1 < TOP_MASTERY ? masteryExp(index) : 0,
    fix: 10050 + 50 * index,
  })),
);
