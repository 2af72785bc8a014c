import { Reason, refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { clansOf } from './clans.ts';

/** Refuses what others should not have to read. */
export function checkText({ tables }: World, text: string, longest: number): void {
  if (!text.trim() || text.length > longest) refuse(Reason.BAD_REQUEST);
  if (tables.blockWords.some((word) => text.includes(word))) refuse(Reason.BLOCKED_WORD);
}

/** A clan's name has no blanks, and no other clan has it. */
export function checkName(world: World, name: string, longest: number): void {
  if (name.length > longest) refuse(Reason.CLAN_NAME_TOO_LONG);
  if (/\s/.test(name)) refuse(Reason.BAD_REQUEST);
  checkText(world, name, longest);
  if (clansOf(world).some((clan) => clan.name === name)) refuse(Reason.CLAN_NAME_TAKEN);
}
