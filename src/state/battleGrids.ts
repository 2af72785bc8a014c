import { BattleType } from '../core/enums';
import { GameConfig } from '../core/GameConfig';

type Cell = readonly [column: number, row: number];

/**
 * Positions of the fighters in one group of fight types. Cells form a diamond grid: odd rows are shifted by half a
 * cell.
 */
export interface BattleLayout {
  /** The player's dragons, then the player's own figure. */
  readonly battleHeroGrid: readonly Cell[];
  readonly battleEnemyGrid: readonly Cell[];
  readonly battleInitY: number;
  readonly battleSceneH: number;
  /** Cell width and height. */
  readonly gw: number;
  readonly gh: number;
}

const near = { battleInitY: 470, battleSceneH: 300, gw: 160, gh: 110 };
const wide = { battleInitY: 100, battleSceneH: 1000, gw: 125, gh: 100 };
const heroesNear: readonly Cell[] = [
  [1, 0],
  [1, 2],
  [1, 4],
  [0, 1],
  [0, 3],
  [0, 2],
];
const heroesWide: readonly Cell[] = [
  [1, 2],
  [1, 6],
  [1, 10],
  [1, 14],
  [1, 18],
  [0, 10],
];
const enemiesWide: readonly Cell[] = [
  [4, 2],
  [4, 6],
  [4, 10],
  [4, 14],
  [4, 18],
];

const idle: BattleLayout = {
  ...near,
  battleHeroGrid: heroesNear,
  battleEnemyGrid: [
    [3, 0],
    [3, 2],
    [3, 4],
  ],
};
const boss: BattleLayout = {
  ...near,
  battleHeroGrid: heroesNear,
  battleEnemyGrid: [
    [3, 0],
    [3, 2],
    [3, 4],
    [3, 1],
    [3, 3],
  ],
};
const duel: BattleLayout = { ...wide, battleHeroGrid: heroesWide, battleEnemyGrid: [...enemiesWide, [5, 10]] };
const giantBeast: BattleLayout = { ...wide, battleHeroGrid: heroesWide, battleEnemyGrid: [[5, 10]] };
const crusade: BattleLayout = { ...wide, battleHeroGrid: heroesWide, battleEnemyGrid: enemiesWide };

const layouts: Partial<Record<number, BattleLayout>> = {
  [BattleType.PVE_FALSE]: idle,
  [BattleType.PVE_BOSS]: boss,
  [BattleType.PVE_EXERCISE]: boss,
  [BattleType.PVP_FRIEND]: duel,
  [BattleType.PVP_AREAM]: duel,
  [BattleType.PVP_PK]: duel,
  [BattleType.PVP_EXPEDITION]: duel,
  [BattleType.PVE_GAINT]: giantBeast,
  [BattleType.PVE_CLAN_GAINT]: giantBeast,
  [BattleType.PVE_CRUSADE]: crusade,
};

export const battleLayout = (fight: BattleType): BattleLayout | undefined => layouts[fight];

/** The top left corner of a cell, relative to the grid. */
const cellCorner = ({ gw, gh }: BattleLayout, [column, row]: Cell): { x: number; y: number } => ({
  x: column * gw + (row % 2 ? gw / 2 : 0),
  y: (row * gh) / 2,
});

/** The center of a cell on the stage, where its fighter is placed. */
export function cellCenter(layout: BattleLayout, cell: Cell): { x: number; y: number } {
  const { x, y } = cellCorner(layout, cell);
  return { x: x + layout.gw / 2, y: y + layout.battleInitY + GameConfig.BATTLE_SCENE_OFFSET_Y + layout.gh / 2 };
}
