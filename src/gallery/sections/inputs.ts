/*
 * Lays out five labelled text fields with different limits and echoes what is typed in four of
 * them. `field` builds the title, background and input for a row, and the constructor attaches one
 * input handler to the enabled ones.
 */
import { type LayoutProps, layout } from '../../engine';
import { heading, inks, label, well, words } from '../../ui/parts';
import { PAGE, type Section } from '../section';

/**
 * `props` is spread last, so a caller can override the defaults. The letter passes height 220,
 * which replaces 56 in the input and also sizes the well behind it. The const type parameter keeps
 * the name literal for typed access.
 */
const field = <const V extends string>(name: V, title: string, y: number, props: LayoutProps) =>
  [
    words(title, { y: y + 14, width: 150, align: 'right', color: inks.head }),
    well(170, y, 472, Number(props.height ?? 56)),
    {
      type: 'TextInput',
      var: name,
      props: { x: 170, y, width: 472, height: 56, fontSize: 24, color: inks.ink, padding: '0,18,0,18', ...props },
    },
  ] as const;

class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('输入', 0),
    ...field('input_Name', '名字', 56, { prompt: '最多六个字', maxChars: 6 }),
    ...field('input_Word', '密码', 130, { prompt: '不会显示', type: 'password' }),
    ...field('input_Price', '价格', 204, { prompt: '只收数字', restrict: '0-9', align: 'center', font: 'digits' }),
    ...field('input_Off', '停用', 278, { text: '不能输入', disabled: true }),
    ...field('input_Letter', '信', 352, {
      ...{ prompt: '可以写很多行', multiline: true, height: 220, padding: '14,18,14,18', maxChars: 200 },
    }),
    label('lab_News', { y: 606, width: 642, align: 'center', color: inks.value, text: '点一个框，开始写' }),
  ],
}) {
  constructor() {
    super();
    for (const input of [this.input_Name, this.input_Word, this.input_Price, this.input_Letter]) {
      input.on('input', this, () => {
        // Shows at most the last twelve characters, and an ellipsis in place of password text. The
        // length counts UTF-16 units, so an emoji can count as two or more.
        this.lab_News.text = `共 ${input.text.length} 个字符：${input.type === 'password' ? '…' : input.text.slice(-12)}`;
      });
    }
  }
}

export default { title: '输入', order: 6, page: Page } satisfies Section;
