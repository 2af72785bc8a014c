/*
 * Gives the board and the full log window the same look, order and wording for donations.
 */
import { TimerManager } from '../../core';
import { escapeHtml } from '../../engine';
import type { ClansDonateLogInfo } from '../../net';
import { ConfigManager } from '../../tables';
import { board } from '../../ui/parts';
import { tidy } from '../../ui/tidy';

const NAME = '#ffd35b';

export const LINE = { fontSize: 22, bold: true, color: '#88716f' } as const;

/** Background of the log, darker than other boards because its text is dim. */
export const slate = (x: number, y: number, width: number, height: number) =>
  [
    board(x, y, width, height),
    {
      type: 'Rect',
      props: { x: x + 6, y: y + 6, width: width - 12, height: height - 12, fillColor: '#000', alpha: 0.5 },
    },
  ] as const;

/**
 * Sorts a copy, since sort works in place and would reorder the caller's list. Times 100, 300, 200
 * come out as 300, 200, 100.
 */
export const latestFirst = (log: readonly ClansDonateLogInfo[]): ClansDonateLogInfo[] =>
  [...log].sort((a, b) => b.time - a.time);

/** An entry of the log as rich text. */
export function donationLine({ playerName, donateId, time }: ClansDonateLogInfo): string {
  // Measured by the server's clock, so a wrong clock on the device does not shift the age.
  const ago = TimerManager.getVagueTimeStr(TimerManager.getServerTime() - time);
  const kind = ConfigManager.ins.getClanDonate(donateId)?.name ?? '';
  // The callers set the result as innerHTML, so the name and the kind are escaped: an angle
  // bracket in a player's name shows as a character and does not start a tag.
  return `(${ago}前)<font style='color:${NAME}'>${escapeHtml(tidy(playerName))}</font>进行了${escapeHtml(kind)}`;
}
