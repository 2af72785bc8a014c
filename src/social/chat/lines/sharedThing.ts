/*
 * Turns the data of a shared dragon or piece of equipment into a name, a colour and a tap action.
 * The data comes from a chat line, so the name is looked up in the tables by `cId`, and ids are
 * converted by idOf() before they can reach a request.
 */
import { GameConfig } from '../../../core';
import { ClientSender } from '../../../net';
import { ConfigManager } from '../../../tables';
import { ChatItemContentVo, type Shared } from '../ChatItemContentVo';

interface SharedThing {
  readonly name: string;
  readonly color: string;
  /** Requests the details from the server; undefined if the ids are invalid. */
  readonly tap?: () => unknown;
}

const { SHOW_DRAGON, SHOW_EQUIP } = ChatItemContentVo;

/**
 * Accepts strings of 1 to 19 digits. "-2", "1 or 1=1" and the number 5 all give undefined.
 */
export const idOf = (text: unknown): bigint | undefined =>
  typeof text === 'string' && /^\d{1,19}$/.test(text) ? BigInt(text) : undefined;

/**
 * An index outside the table, or NaN from a `qua` that is no number, falls back to the first
 * colour.
 */
const colourAt = (quality: number): string =>
  GameConfig.QUALITY_COLORS[quality] ?? GameConfig.QUALITY_COLORS[0] ?? '#ffffff';

/** Validates what a line shares. Returns undefined if the tables don't know it. */
export function sharedThing({ pId, type, tId, cId, qua }: Shared): SharedThing | undefined {
  const sid = Number(cId);
  const quality = Number(qua);
  const owner = idOf(pId);
  const id = idOf(tId);
  // Compares with undefined because 0n is a valid result of idOf() but falsy. With one bad id the
  // thing keeps its name and colour and just can't be tapped.
  const tapFor = (request: (owner: bigint, id: bigint) => unknown) =>
    owner !== undefined && id !== undefined ? { tap: () => request(owner, id) } : {};
  if (type === SHOW_DRAGON) {
    const name = ConfigManager.ins.getHeroTypeConfig(sid)?.name;
    // Dragon qualities count from 1 here: `qua` 3 takes colour 2, and 0 stays at colour 0.
    // Equipment uses `qua` as the index directly.
    return name
      ? { name, color: colourAt(Math.max(0, quality - 1)), ...tapFor(ClientSender.reqChatLookPet) }
      : undefined;
  }
  if (type === SHOW_EQUIP) {
    const name = ConfigManager.ins.getEquipConfig(sid)?.name;
    return name ? { name, color: colourAt(quality), ...tapFor(ClientSender.reqChatLookEquip) } : undefined;
  }
  return undefined;
}
