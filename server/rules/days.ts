import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';
import type { Today } from '../PlayerState.ts';

const DAY = 86_400_000;
/** Free sweeps per day. */
const SWEEPS = 5;

/** Number of the day in the server's time zone. */
export const dayOf = (time: number): number => Math.floor((time - new Date(time).getTimezoneOffset() * 60_000) / DAY);

export const newDay = (day: number): Today => ({
  day,
  goals: {},
  quests: [],
  chests: [],
  activity: 0,
  gifts: {},
  sections: {},
});

/** Resets the daily state if a new day has begun. */
export function startDay(player: Player): void {
  const { state, world } = player;
  const day = dayOf(world.now());
  if (state.today.day === day) return;
  state.today = newDay(day);
  state.loginDays++;
  const daily = [
    Attribute.FIGHT_SPEED_NUM,
    Attribute.SWEEP_BUY_NUM,
    Attribute.PK_GOLD_NUM,
    Attribute.PK_GEMS_NUM,
    Attribute.VIP_TODAY_AWARD,
    Attribute.GEM_TO_GOLD_TIME,
  ];
  for (const type of daily) player.setAttribute(type, 0);
  player.setAttribute(Attribute.SWEEP_NUM, SWEEPS);
}
