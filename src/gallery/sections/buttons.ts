/*
 * Shows buttons in their colours and states, then tabs and a combo box, all of them live. A single
 * click listener on the page counts taps on buttons and reports them in `lab_Taps`, while the tabs
 * switch the texts of `box_Pages` and the combo box reports its index.
 */
import { type Button, type LayoutProps, layout } from '../../engine';
import { button, card, heading, inks, label, roundButton, tabs, titleStyle, words } from '../../ui/parts';
import { PAGE, type Section } from '../section';

/**
 * As wide as a standard button's column and centred, so it sits below the button it explains.
 */
const note = (text: string, x: number, y: number) =>
  words(text, { x, y, width: 200, align: 'center', fontSize: 20, color: inks.quiet });

/**
 * A button whose picture holds two states instead of the usual set, with the label styled by hand.
 */
const twoPictures: LayoutProps = {
  ...{ skin: 'common/btn_bg_klsx.png', stateNum: 2, label: '按住', labelFont: 'title', labelSize: 28 },
  ...{ labelColors: `${inks.ink},,${inks.light}`, labelPadding: '0,0,6,0' },
};

class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('按钮', 0),
    button('btn_Gold', '升级', 'gold', { x: 8, y: 48 }),
    button('btn_Jade', '领取', 'jade', { x: 226, y: 48 }),
    button('btn_Coral', '放生', 'coral', { x: 444, y: 48 }),
    button('btn_Teal', '查看', 'teal', { x: 8, y: 140 }),
    button('btn_Wide', '一条很宽的按钮', 'gold', { x: 226, y: 140, width: 408 }),

    heading('状态', 240),
    button('btn_Gray', '灰色', 'jade', { x: 8, y: 288, gray: true }),
    button('btn_Disabled', '停用', 'jade', { x: 226, y: 288, disabled: true }),
    button('btn_Lock', '锁两秒', 'jade', { x: 444, y: 288 }),
    note('看似关闭，仍收点击', 3, 370),
    note('不收点击', 221, 370),
    note('外观不变', 439, 370),
    { type: 'Button', var: 'btn_States', props: { x: 19, y: 420, ...twoPictures } },
    roundButton('btn_Close', 'common/btn_close.png', 240, 414),
    roundButton('btn_Help', 'common/btn_help.png', 330, 414),
    roundButton('btn_Add', 'common/btn_plus.png', 426, 426),
    { type: 'Button', var: 'btn_Plain', props: { x: 500, y: 434, label: '没有图片', labelSize: 26 } },
    label('lab_Taps', { y: 510, width: 642, align: 'center', fontSize: 26, color: inks.value, text: '点一点按钮' }),

    heading('选择', 566),
    card(0, 666, 642, 82),
    tabs('tab_Pages', '世界,部落,公告', { x: 59, y: 596 }),
    {
      type: 'ViewStack',
      var: 'box_Pages',
      props: { x: 40, y: 700 },
      child: ['世界频道：所有人都能看见', '部落频道：只有伙伴能看见', '公告：系统说的话'].map((text, i) =>
        words(text, { name: `item${i}`, width: 562, align: 'center' }),
      ),
    },
    {
      type: 'ComboBox',
      var: 'box_Kind',
      props: {
        ...{ x: 171, y: 770, width: 300, height: 66, skin: 'comp/btn_2y.png', sizeGrid: '30,36,34,36', itemSize: 28 },
        ...{ labels: '全部类型,攻击型,防御型,速度型,血量型,稀有,远古,传说', ...captionOf(28) },
      },
    },
    label('lab_Kind', { y: 850, width: 642, align: 'center', color: inks.quiet, text: '选一个类型' }),
  ],
}) {
  /**
   * Shared by all buttons of the page, so the number shows whether a tap got through even when the
   * same button is tapped twice.
   */
  #taps = 0;

  constructor() {
    super();
    // Clicks on the children reach the page, so one listener covers each button, including those
    // added to the layout later.
    this.on('click', this, ({ target }) => {
      // The control's name is found by looking for the field of this page that holds the clicked
      // object. A click on the page's background matches no field and gives `undefined`.
      const name = Object.entries(this).find(([, control]) => control === target)?.[0];
      // The prefix leaves out tabs and other controls. Round buttons without a label are reported
      // by their field name, such as `btn_Close`.
      if (name?.startsWith('btn_')) this.lab_Taps.text = `第 ${++this.#taps} 次：${(target as Button).label || name}`;
    });
    // Locks for 2000 milliseconds from each click, so quick further taps do not raise the count.
    this.btn_Lock.on('click', this, () => this.btn_Lock.lockTaps(2000));
    // Tab index 1 shows the child named `item1`, so the tabs and texts must keep the same order.
    this.tab_Pages.on('change', this, (index: number) => {
      this.box_Pages.selectedIndex = index;
    });
    this.box_Kind.on('change', this, (index: number) => {
      this.lab_Kind.text = `选中第 ${index} 项`;
    });
  }
}

/**
 * Has to remain a function declaration: the layout above calls it while the module is still being
 * evaluated, and a `const` down here would not be initialised yet. It renames the title style's
 * properties to those of a control with a label.
 */
function captionOf(size: number): LayoutProps {
  const { font, fontSize, color, stroke, strokeColor } = titleStyle(size);
  return {
    ...{ labelFont: font, labelSize: fontSize, labelColors: color },
    ...{ labelStroke: stroke, labelStrokeColor: strokeColor, labelPadding: '0,0,6,0' },
  };
}

export default { title: '按钮', order: 2, page: Page } satisfies Section;
