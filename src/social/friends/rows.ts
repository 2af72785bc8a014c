/*
 * Holds what the friend pages share: measures, styles, builders for rows, lists and limits, and
 * the calls that fill in a player or ask for details. The builders keep names as literal types, so
 * a `var` passed in becomes a typed field of the layout. `limit` moves its number by 20 for each
 * character of the caption: five characters put it at 76 + 100 = 176.
 */
import { LookPlayerType } from '../../core';
import type { Label } from '../../engine';
import { ClientSender } from '../../net';
import type { FriendVo } from '../../state';
import { HeadIcon } from '../../ui';
import { inks, label, picture, words } from '../../ui/parts';
import { tidy } from '../../ui/tidy';

export const ROW = { width: 602, height: 120 } as const;
/**
 * A property written after the spread wins, which is how the gem price gets another color.
 */
export const amount = { font: 'digits', bold: true, color: inks.value } as const;

/**
 * The name `spr_headIcon` is what `showPlayer` and the tap handlers look for.
 */
export const head = {
  type: 'View',
  runtime: HeadIcon,
  var: 'spr_headIcon',
  props: { x: -3, y: -4, height: 112, scaleX: 1.05, scaleY: 1.05, mouseEnabled: true },
} as const;

/** A player with two values: `caption` names the first, the second is the power. */
export const person = <const F extends string, const P extends string>(caption: string, first: F, power: P) =>
  [
    picture('friend/offer.png', {}),
    head,
    label('lab_Name', { x: 122, y: 13, width: 310, fontSize: 25, bold: true }),
    words(caption, { x: 128, y: 66, fontSize: 19, color: inks.quiet }),
    label(first, { x: 172, y: 63, width: 98, fontSize: 22, ...amount }),
    words('战力:', { x: 274, y: 66, fontSize: 19, color: inks.quiet }),
    label(power, { x: 322, y: 63, width: 104, fontSize: 22, ...amount }),
  ] as const;

/** The list of a page, between its tabs and its buttons. */
export const players = <const V extends string, const R>(name: V, row: R) =>
  ({
    type: 'List',
    var: name,
    props: { x: 74, y: 284, width: 605, height: 790, spaceY: 20, vScrollBarSkin: '' },
    child: [row],
  }) as const;

/** Number of players on the page and the maximum. */
export const limit = <const V extends string>(caption: string, name: V) =>
  [
    words(caption, { x: 70, y: 1120, fontSize: 22, color: inks.head, bold: true }),
    label(name, { x: 76 + caption.length * 20, y: 1118, width: 90, fontSize: 24, ...amount }),
  ] as const;

/**
 * Takes any row that has these two parts, so one function serves the rows of the different pages.
 * Values beyond head and name are left to the caller.
 */
export function showPlayer(
  row: { readonly spr_headIcon: HeadIcon; readonly lab_Name: Label },
  { gender, playerName }: FriendVo,
): void {
  row.spr_headIcon.setData(true, gender);
  row.lab_Name.text = tidy(playerName);
}

export const requestDetails = ({ playerId }: FriendVo): void =>
  ClientSender.reqFriendMoreInfo(LookPlayerType.FRIEND, playerId);
