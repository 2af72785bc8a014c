import { Reason, refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { clansOf } from './clans.ts';
import { cleanName } from './names.ts';

/** Refuses texts that are empty, too long or contain blocked words. */
export function checkText({ tables }: World, text: string, longest: number): void {
  if (!text.trim() || text.length > longest) refuse(Reason.BAD_REQUEST);
  if (tables.blockWords.some((word) => text.includes(word))) refuse(Reason.BLOCKED_WORD);
}

/** Returns a new clan's name as it is stored. Clan names are unique. */
export function newName(world: World, typed: string, longest: number): string {
  const name = cleanName(typed);
  if (name.length > longest) refuse(Reason.CLAN_NAME_TOO_LONG);
  checkText(world, name, longest);
  if (clansOf(world).some((clan) => clan.name === name)) refuse(Reason.CLAN_NAME_TAKEN);
  return name;
}
