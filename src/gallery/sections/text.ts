/*
 * Shows fonts, alignment, wrapping, overflow and clickable links. Everything but the link text is
 * fixed in the layout; the constructor assembles that from styled pieces and writes the name from
 * a link event into the label below.
 */
import { type HtmlText, layout } from '../../engine';
import { board, card, heading, inks, label, titleStyle, well, words } from '../../ui/parts';
import { PAGE, type Section } from '../section';

const sample = '龙之村庄 Dragons 0123';
/**
 * Contains a line break and both scripts, so it tests forced as well as automatic wrapping.
 * Repeated three times, it feeds the box that scrolls its overflow.
 */
const tale =
  '当你走进村庄，会看见许多正在孵化的龙蛋。每一颗都有自己的故事，有的温柔，有的顽皮。\n写着 “Ancient Tree” 的牌子下面，住着最老的一条龙。';

/**
 * The three alignment samples share one position and a width of 606, so only `align` separates
 * them on the board.
 */
class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('字体', 0),
    card(0, 44, 642, 206),
    words(sample, { x: 24, y: 62, ...titleStyle(36) }),
    words(sample, { x: 24, y: 116, font: 'title', fontSize: 30, color: inks.head }),
    words(sample, { x: 24, y: 162, fontSize: 24 }),
    words(sample, { x: 330, y: 162, fontSize: 24, bold: true }),
    words('战力 98,765,432', { x: 24, y: 202, font: 'digits', fontSize: 28, bold: true, color: inks.value }),
    words('带下划线的字', { x: 330, y: 204, fontSize: 22, underline: true, color: inks.value }),

    heading('对齐', 266),
    board(0, 310, 642, 44),
    ...(['left', 'center', 'right'] as const).map((align) =>
      words(align, { x: 18, y: 317, width: 606, align, color: inks.light }),
    ),

    heading('换行', 374),
    well(0, 418, 312, 250),
    words(tale, { x: 16, y: 430, width: 280, fontSize: 22, wordWrap: true, leading: 2 }),
    well(330, 418, 312, 54),
    words('太长的名字会先变小，然后被切断', { x: 344, y: 432, width: 284, overflow: 'fit' }),
    well(330, 484, 312, 184),
    words(tale.repeat(3), {
      ...{ x: 344, y: 494, width: 284, height: 164, fontSize: 22, wordWrap: true, leading: 4 },
      overflow: 'scroll',
    }),

    heading('链接', 688),
    board(0, 732, 642, 132),
    { type: 'HTMLDivElement', var: 'txt_News', props: { x: 20, y: 748, width: 602 } },
    label('lab_Link', { x: 0, y: 876, width: 642, align: 'center', color: inks.quiet, text: '点一点绿色的名字' }),
  ],
}) {
  constructor() {
    super();
    // Text goes in as markup, which lets `<b>` and `<br>` work; literal angle brackets and
    // ampersands must be written as entities, as in the last piece. The href attribute is added
    // only when the argument is non-empty.
    const run = (text: string, color: string, href = '') =>
      `<font style='font:24px chat;color:${color}'${href && ` href='${href}'`}>${text}</font>`;
    const news: HtmlText = this.txt_News;
    // Pieces are joined without a separator, so the spaces between them belong to the pieces
    // themselves.
    news.innerHTML = [
      run('[公告] ', '#ffd34e'),
      run('小麦', '#7ce38b', '小麦'),
      run(' 在龙屋孵出了一条 ', '#fffaea'),
      run('<b>金冠龙</b>', '#ff9d5c'),
      run('，全村都听见了它的第一声吼叫。<br>', '#fffaea'),
      run('青石', '#7ce38b', '青石'),
      run(' 送来 &lt;祝福&gt; &amp; 一篮果子', '#fffaea'),
    ].join('');
    news.on('link', this, (name: string) => {
      this.lab_Link.text = `你点了 ${name}`;
    });
  }
}

export default { title: '文字', order: 1, page: Page } satisfies Section;
