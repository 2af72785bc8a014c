/*
 * Lays out a row of the defence log and fills it from one entry. The change of rank is worked out
 * from the old and the new rank, and its sign picks the arrow and the colour together. A row keeps
 * nothing of its entry, so updateView sets each changing part again and can be called for a
 * different one.
 */
import { LG, TimerManager } from '../../core';
import { layout } from '../../engine';
import type { ArenaDefLogInfo } from '../../net';
import { board, button, image, inks, label, slab } from '../../ui/parts';
import { tidy } from '../../ui/tidy';

/**
 * Arrow and colour are paired by the sign of the change, so they cannot contradict each other. An
 * unchanged rank has an empty skin in place of an arrow.
 */
const looks = {
  up: { arrow: 'arena/imh_up.png', colour: '#29E67A' },
  same: { arrow: '', colour: '#494f64' },
  down: { arrow: 'arena/img_down.png', colour: '#fc7157' },
} as const;

class LogItemUI extends layout({
  type: 'View',
  props: { width: 606, height: 118 },
  child: [
    slab(0, 0, 606, 118),
    image('img_DefState', { x: 16, y: 14, scaleX: 0.8, scaleY: 0.8 }),
    label('lab_Name', { x: 154, y: 18, width: 220, fontSize: 25, bold: true }),
    label('lab_time', { x: 20, y: 70, width: 250, fontSize: 21, color: inks.quiet }),
    board(272, 62, 204, 42),
    label('lab_Rank', { x: 284, y: 70, width: 98, color: inks.light, bold: true }),
    image('img_rankArrows', { x: 386, y: 73, width: 19, height: 21 }),
    label('lab_RankChange', { x: 408, y: 70, width: 62, font: 'digits', bold: true }),
    button('btn_PlayBack', '回放', 'teal', { x: 484, y: 26, width: 108, height: 64 }),
  ],
}) {}

/** A fight in which another player attacked. */
export class LogItem extends LogItemUI {
  updateView({ atkName, isWin, lastRank, rank, time }: ArenaDefLogInfo): void {
    // A smaller rank is better, so the new one is taken from the old: from 12 to 9 gives 3 and
    // 'up', from 9 to 12 gives -3 and 'down'.
    const change = lastRank - rank;
    const look = looks[change > 0 ? 'up' : change < 0 ? 'down' : 'same'];
    // The entry's time has to be in the unit of getServerTime, since the difference of the two is
    // turned into words.
    const ago = TimerManager.getVagueTimeStr(TimerManager.getServerTime() - time);
    this.img_DefState.skin = isWin ? 'arena/img_txt_jjcsl.png' : 'arena/img_txt_jjcsb.png';
    this.lab_Name.text = tidy(atkName);
    this.lab_Rank.text = `${LG.getTXT('arena.curranktip')}${rank}`;
    this.img_rankArrows.skin = look.arrow;
    // A change of 0 counts as false and leaves the label blank; a fall keeps its minus sign, as in
    // -3.
    this.lab_RankChange.text = change || '';
    this.lab_RankChange.color = look.colour;
    this.lab_time.text = `${ago}${LG.getTXT('arena.timetip')}`;
  }
}
