/*
 * Puts text drawing under load with a hundred styled lines in a scrolling panel and 48 counters
 * that change every frame. The constructor builds the lines once and then starts two timers:
 * `#count` updates the counters and tallies frames in `#drawn`, and `#rate` shows and clears that
 * tally every second.
 */
import { escapeHtml, frames, HtmlText, Label, layout, timers } from '../../engine';
import { board, heading, inks, label } from '../../ui/parts';
import { dragons } from '../dragons';
import { PAGE, type Section } from '../section';

const LINES = 100;
const COUNTERS = 48;
/**
 * Two names contain markup characters; `run` escapes them, so they appear as text instead of
 * breaking the line's markup.
 */
const names = ['小麦', '青石', '<font>', '云朵 & 雨', '老橡树'];

const run = (text: string, color: string) => `<font style='font:20px log;color:${color}'>${escapeHtml(text)}</font>`;

class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('一百行', 0),
    board(0, 44, 642, 560),
    { type: 'Panel', var: 'pan_Lines', props: { x: 16, y: 56, width: 610, height: 536, vScrollBarSkin: '' } },
    heading('每帧都变', 624),
    board(0, 668, 642, 330),
    { type: 'Box', var: 'box_Counters', props: { x: 20, y: 684 } },
    label('lab_Rate', { y: 1014, width: 642, align: 'center', color: inks.quiet, fontSize: 22 }),
  ],
}) {
  /**
   * Six columns make eight rows, the last at y 266.
   */
  readonly #counters = Array.from({ length: COUNTERS }, (_, i) =>
    this.box_Counters.addChild(
      Object.assign(new Label(), { x: (i % 6) * 102, y: Math.floor(i / 6) * 38, fontSize: 22, color: inks.light }),
    ),
  );
  #drawn = 0;

  constructor() {
    super();
    for (let i = 0; i < LINES; i++) this.#addLine(i);
    timers.everyFrames(1, this, this.#count);
    timers.every(1000, this, this.#rate);
    // Fills the label at once with 0 frames; otherwise it would stay blank for the first second.
    this.#rate();
  }

  #addLine(i: number): void {
    const line = new HtmlText();
    line.width = 590;
    line.innerHTML = [
      run(`第 ${i + 1} 回合 `, '#ffd34e'),
      run(names[i % names.length] ?? '', '#7ce38b'),
      run(` 的${dragons[i % dragons.length]?.[1]}咬住了对手，造成 `, inks.light),
      run(`${(i * 7919) % 9000}`, '#ff9d5c'),
      run(' 点伤害。', inks.light),
    ].join('');
    // The height is read after the content is set, as it depends on it. Even spacing relies on all
    // lines being equally high: at 24, line index 3 sits at y 96.
    line.y = i * (line.contentHeight + 8);
    this.pan_Lines.addChild(line);
  }

  #count(): void {
    this.#drawn++;
    // Higher counters run faster, and the remainder keeps them to six digits. At time 1234.5,
    // index 2 shows 3703.
    for (const [i, counter] of this.#counters.entries()) counter.text = Math.floor(frames.time * (i + 1)) % 1_000_000;
  }

  #rate(): void {
    this.lab_Rate.text = `${COUNTERS} 个数字，每秒 ${this.#drawn} 帧`;
    this.#drawn = 0;
  }
}

export default { title: '文字墙', order: 7, page: Page } satisfies Section;
