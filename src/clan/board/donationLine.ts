import { TimerManager } from '../../core';
import { escapeHtml } from '../../engine';
import type { ClansDonateLogInfo } from '../../net';
import { ConfigManager } from '../../tables';

const NAME = '#ffd35b';

/** Lines of the log stand on dark ground. */
export const LINE = { fontSize: 22, bold: true, color: '#c9b3a6' } as const;

export const latestFirst = (log: readonly ClansDonateLogInfo[]): ClansDonateLogInfo[] =>
  [...log].sort((a, b) => b.time - a.time);

/** Who has given what, and how long ago, as rich text. */
export function donationLine({ playerName, donateId, time }: ClansDonateLogInfo): string {
  const ago = TimerManager.getVagueTimeStr(TimerManager.getServerTime() - time);
  const kind = ConfigManager.ins.getClanDonate(donateId)?.name ?? '';
  return `(${ago}前)<font style='color:${NAME}'>${escapeHtml(playerName)}</font>进行了${escapeHtml(kind)}`;
}
