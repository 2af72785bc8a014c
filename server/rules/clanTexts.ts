import { Reason, refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { clansOf } from './clans.ts';

/** Refuses texts that are empty, too long or contain blocked words. */
export function checkText({ tables }: World, text: string, longest: number): void {
  if (!text.trim() || text.length > longest) refuse(Reason.BAD_REQUEST);
  if (tables.blockWords.some((word) => text.includes(word))) refuse(Reason.BLOCKED_WORD);
}

/** Clan names are unique and must not contain spaces. */
export function checkName(world: World, name: string, longest: number): void {
  if (name.length > longest) refuse(Reason.CLAN_NAME_TOO_LONG);
  if (/\s/.test(name)) refuse(Reason.BAD_REQUEST);
  checkText(world, name, longest);
  if (clansOf(world).some((clan) => clan.name === name)) refuse(Reason.CLAN_NAME_TAKEN);
}
