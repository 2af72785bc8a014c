/*
 * Demonstrates three lists: ten thousand vertical rows, a horizontal strip of 200 cells and a
 * fixed fan of 18 overlapping cards. The first two fill their cells through a render handler that
 * receives an index, while the cards are filled once by a loop. The constructor sets the handlers
 * before assigning the arrays. The values in the arrays go unused, since all content derives from
 * the index, with dragons repeating by remainder.
 */
import { layout } from '../../engine';
import { board, button, heading, inks, label, picture } from '../../ui/parts';
import { dragons, portrait } from '../dragons';
import { PAGE, type Section } from '../section';

const TOTAL = 10_000;

/**
 * Must be defined above the class, because the layout is evaluated while the module loads.
 */
const face = (size: number) =>
  ({ type: 'Image', var: 'img_Face', props: { x: 10, y: 8, width: size, height: size } }) as const;

/**
 * Negative spacing makes the cards overlap: 106 wide less 44, and 108 high less 46, both give a
 * step of 62. Nine columns then span 8 × 62 + 106 = 602.
 */
class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('一万行', 0),
    {
      type: 'List',
      var: 'list_Rows',
      props: { y: 46, width: 642, height: 464, spaceY: 6, vScrollBarSkin: 'comp/vscroll.png', selectEnable: true },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 620, height: 88 },
          child: [
            { type: 'Image', var: 'img_Ground', props: { width: 620, height: 88, sizeGrid: '22,22,26,22' } },
            face(68),
            label('lab_Name', { x: 96, y: 14, font: 'title', fontSize: 26, color: inks.head }),
            label('lab_Number', { x: 96, y: 48, fontSize: 20, color: inks.quiet }),
            button('btn_Go', '查看', 'teal', { x: 480, y: 13, width: 124, height: 60 }),
          ],
        },
      ],
    },
    button('btn_First', '开头', 'jade', { x: 0, y: 524, width: 140, height: 64 }),
    button('btn_Middle', '第 5000 行', 'gold', { x: 221, y: 524, width: 200, height: 64 }),
    button('btn_Last', '末尾', 'jade', { x: 502, y: 524, width: 140, height: 64 }),
    label('lab_News', { y: 600, width: 642, align: 'center', color: inks.value, text: '拖动、点一行、点按钮' }),

    heading('横向', 650),
    {
      type: 'List',
      var: 'list_Across',
      props: { y: 694, width: 642, height: 130, spaceX: 8, repeatY: 1, hScrollBarSkin: '', elastic: true },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 120, height: 130 },
          child: [
            picture('common/cell.png', { width: 120, height: 120 }),
            face(100),
            board(16, 96, 88, 30),
            label('lab_Number', { x: 16, y: 99, width: 88, align: 'center', fontSize: 18, color: inks.light }),
          ],
        },
      ],
    },

    heading('重叠', 846),
    {
      type: 'List',
      var: 'list_Cards',
      props: { x: 23, y: 890, repeatX: 9, repeatY: 2, spaceX: -44, spaceY: -46 },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 106, height: 108 },
          child: [{ type: 'Clip', var: 'clip_Frame', props: { skin: 'unpack/comp/clip_wpk.png' } }, face(86)],
        },
      ],
    },
  ],
}) {
  constructor() {
    super();
    const { list_Rows: rows, list_Across: across, list_Cards: cards } = this;
    // Sets every part that depends on the index, including the background for both the selected
    // and the normal state, so a cell that is filled again keeps nothing from its former row.
    rows.renderHandler = (row, index) => {
      row.img_Ground.skin = index === rows.selectedIndex ? 'common/plate_gold.png' : 'common/card.png';
      row.img_Face.skin = portrait(modelOf(index));
      row.lab_Name.text = dragons[index % dragons.length]?.[1];
      row.lab_Number.text = `第 ${index + 1} 行，共 ${TOTAL} 行`;
    };
    rows.mouseHandler = ({ type, target }, index) => {
      // Other mouse events arrive here too; without this check they would also change the message.
      if (type !== 'click') return;
      // Tells a click on the row's own button from a click elsewhere in the row.
      const act = target === rows.cellAt(index)?.btn_Go ? '查看' : '点了';
      this.lab_News.text = `${act}第 ${index + 1} 行`;
    };
    rows.array = Array.from({ length: TOTAL }, (_, i) => i);
    this.btn_First.on('click', this, () => rows.scrollTo(0));
    // Indices start at 0, so row 5000 is index 4999.
    this.btn_Middle.on('click', this, () => rows.scrollTo(4999));
    this.btn_Last.on('click', this, () => rows.scrollTo(TOTAL - 1));

    across.renderHandler = (cell, index) => {
      cell.img_Face.skin = portrait(modelOf(index));
      cell.lab_Number.text = index + 1;
    };
    across.array = Array.from({ length: 200 }, (_, i) => i);

    cards.array = Array.from({ length: 18 }, (_, i) => i);
    // Needs the cells to exist right after the array is assigned. The 18 entries match the 9 × 2
    // grid, and frames repeat after seven: card 8 shows frame 1.
    for (const [i, card] of cards.cells.entries()) {
      card.clip_Frame.index = i % 7;
      card.img_Face.skin = portrait(modelOf(i));
    }
  }
}

/**
 * Being a constant below the class, this is usable only once the module has finished loading; the
 * constructor meets that, the layout would not. An empty dragon list yields an empty name.
 */
const modelOf = (index: number): string => dragons[index % dragons.length]?.[0] ?? '';

export default { title: '列表', order: 4, page: Page } satisfies Section;
