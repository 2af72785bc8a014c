/*
 * Runs typed commands that change the player who sends them. The handler splits the text into a
 * name and up to two numbers, looks the name up in the table of commands and calls the entry. The
 * commands rely on the same rules as normal play for rewards, payments, levels, mails and dragons.
 */
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { createDragon } from '../rules/dragons.ts';
import { setLevel } from '../rules/levels.ts';
import { sendMail } from '../rules/mails.ts';
import { recharge } from '../rules/recharge.ts';
import { give } from '../rules/rewards.ts';

/**
 * A missing or unreadable number arrives as 0, so each command decides what 0 means.
 */
type Command = (player: Player, first: number, second: number) => void;

/** Chat commands such as "#add 999 100". */
const commands: Readonly<Record<string, Command>> = {
  add: (player, id, num) => void give(player, [{ id, num: BigInt(num || 1) }]),
  pay: (player, price) => recharge(player, price),
  level: setLevel,
  gate(player, sid) {
    // An unknown scene is refused before either progress attribute changes, so map and scene stay
    // a matching pair.
    const { mapId } = need(player.world.tables.getGateSceneConfig(sid), Reason.NO_GATE);
    player.setAttribute(Attribute.MAP_MAX_ID, mapId);
    player.setAttribute(Attribute.MAP_SCENE_MAX_ID, sid);
  },
  /** Sends a mail, with an attachment if an item is given. */
  mail(player, id, num) {
    const goodsList = id ? [{ id, num: BigInt(num || 1) }] : [];
    sendMail(player, { title: id ? '一份礼物' : '一封来信', content: '愿你与你的龙一路平安！', goodsList });
  },
  dragon(player, configId, lv) {
    const petInfo = createDragon(player, { configId, lv: lv || 1 });
    player.state.pets.push(petInfo);
    player.send(Protocol.RESP_PET_RANDOM_CREATE, { type: 1, petInfo });
  },
};

/** Handles game master commands. They are available only if the server was started with this option. */
export const gameMasterRequests: Requests = {
  [Protocol.REQ_GM_COM](player, { comm }) {
    // "#add 999 100" becomes "add", "999" and "100". Runs of spaces count as one separator.
    const [name = '', first, second] = comm.replace('#', '').trim().split(/\s+/);
    // Only the table's own keys count; an inherited name such as "constructor" is refused.
    const command = need(Object.hasOwn(commands, name) && commands[name], Reason.BAD_REQUEST);
    command(player, Number(first) || 0, Number(second) || 0);
  },
};
