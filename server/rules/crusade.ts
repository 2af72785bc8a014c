import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { TfMousterInfo } from '../../src/net/messages.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Side } from '../fight/index.ts';
import { powerOf } from '../fight/index.ts';
import type { Player } from '../Player.ts';
import { needOne, Reason, refuse } from '../Refusal.ts';
import { dailySection } from '../sections.ts';
import { pay, priceOf } from './currencies.ts';
import { decide, monsters, show, sideOf } from './fights.ts';
import { count, Goal } from './goals.ts';
import { TalentSet } from './talents.ts';

/** Maximum number of victories per day. */
const VICTORIES = 5;
const BANDS = 4;

const board = dailySection('crusade', () => ({ victories: 0, refreshes: 0, bands: [] as TfMousterInfo[] }));

export const victoriesLeft = (player: Player): number => VICTORIES - board(player).victories;

export const refreshesLeft = (player: Player): number => ClientComData.crusadeRefreshTimes - board(player).refreshes;

/** The current groups of monsters. New ones are drawn on the first request of a day. */
export function bandsOf(player: Player): TfMousterInfo[] {
  const today = board(player);
  if (today.bands.length === 0) today.bands = drawBands(player);
  return today.bands;
}

export function refreshBands(player: Player): void {
  const today = board(player);
  if (refreshesLeft(player) <= 0) refuse(Reason.BOUGHT_ALL);
  pay(player, Attribute.GEMS, priceOf(ClientComData.crusadeRefreshPrice, today.refreshes));
  today.refreshes++;
  today.bands = drawBands(player);
}

/**
 * Draws groups, the easiest first. At least one is not on the board yet. Strong groups are rare, and only appear at high
 * levels.
 */
function drawBands(player: Player): TfMousterInfo[] {
  const { tables, chance } = player.world;
  const open = tables.crusadeEnemyDic.values.filter(({ level }) => level <= player.attribute(Attribute.LV));
  const shown = board(player).bands.map(({ configId }) => configId);
  const drawn = chance.someNew(
    open,
    BANDS,
    ({ sid }) => !shown.includes(sid),
    ({ weight }) => weight,
  );
  return drawn.sort((a, b) => a.sid - b.sid).map(({ sid }) => bandOf(player, sid));
}

const foesOf = (player: Player, configId: number): Side =>
  monsters(player, player.world.tables.getCrusadeInfoConfig(configId)?.praseEnemyGroup() ?? []);

function bandOf(player: Player, configId: number): TfMousterInfo {
  const { fighters } = foesOf(player, configId);
  return {
    id: player.newId(),
    configId,
    isWin: false,
    forceList: fighters.map(({ attributes }) => powerOf(attributes)),
    imageList: fighters.map(({ info }) => info.image),
  };
}

/** Only victories count towards the daily limit. Rewards are granted after the client has shown the fight. */
export function attackBand(player: Player, id: bigint): void {
  const { world } = player;
  const band = needOne(bandsOf(player), (one) => one.id === id && !one.isWin, Reason.BAD_REQUEST);
  if (victoriesLeft(player) <= 0) refuse(Reason.NO_CHALLENGES);
  const { fighters } = foesOf(player, band.configId);
  // The monsters keep the skins shown on the board.
  const foes = fighters.map((foe, i) => ({ ...foe, info: { ...foe.info, image: band.imageList[i] ?? 0 } }));
  const result = decide(world, BattleType.PVE_CRUSADE, [sideOf(player, TalentSet.PVE), { fighters: foes }]);
  if (result.log.isWin) {
    band.isWin = true;
    board(player).victories++;
    count(player, Goal.CRUSADE);
  }
  show(player, result, { ...band });
}
