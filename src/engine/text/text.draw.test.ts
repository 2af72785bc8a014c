/*
 * Checks text controls on a real stage, from layout to drawn pixels. Sizes can be read at once,
 * but text is painted only when a frame is drawn, so the tests that look at the canvas call
 * frames.step first. Layout tests use a measurer with round widths, so that line breaks can be
 * counted by hand. Rendered pictures are shared across the whole module and can outlive a test.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { Sprite } from '../sprite';
import { stage } from '../stage';
import { pixelOf } from '../testFiles';
import { tap } from '../testPointer';
import { frames } from '../time';
import { fitText } from './fitText';
import { defineFont, measureText, provideMeasurer } from './fonts';
import { escapeHtml, HtmlText } from './html';
import { Label } from './label';

beforeAll(async () => {
  frames.manual();
  await stage.start();
});
afterEach(() => {
  provideMeasurer();
  // Loops over a copy, because destroying a child takes it off the stage during the loop.
  for (const child of [...stage.children]) child.destroy();
});

const label = (look: Partial<Label>): Label => stage.addChild(Object.assign(new Label(), { fontSize: 20 }, look));

/** Makes every character 20 px wide. */
const even = () => provideMeasurer((text) => ({ width: text.length * 20, height: 24 }));

// No frame is stepped here, so the sizes must come from the layout that is made on reading them,
// not from rendering.
test('sizes are right in the call that sets the text, and widths add up character by character', () => {
  const words = label({ text: '等级 12' });
  const next = label({ x: words.textWidth + 5 });
  expect(next.x).toBeCloseTo(
    5 + [...'等级 12'].reduce((sum, letter) => sum + measureText(letter, 'chat', 20).width, 0),
  );
  expect(measureText('等级', 'chat', 20)).toEqual({ width: 40, height: 24 });
  expect(words.height).toBe(24);
  words.text = 3n;
  expect([words.text, words.width]).toEqual(['3', measureText('3', 'chat', 20).width]);
  words.text = undefined;
  expect([words.textWidth, words.textHeight, words.width, words.height]).toEqual([0, 0, 0, 0]);
});

// At 20 px a character, 'ab cde' fills 120 px exactly. The next space no longer fits, so it starts
// a new line and is dropped there, which leaves 'fg' alone on line two.
test.each<[string, Partial<Label>, { lines: number; width: number }]>([
  ['one line without a width', { text: '一二三四五六' }, { lines: 1, width: 120 }],
  ['one line without wordWrap', { text: '一二三四五六', width: 60 }, { lines: 1, width: 120 }],
  ['wrapped', { text: '一二三四五六', width: 80, wordWrap: true }, { lines: 2, width: 80 }],
  [
    'punctuation stays with a Chinese character',
    { text: '一二三四。五', width: 80, wordWrap: true },
    { lines: 2, width: 60 },
  ],
  ['ASCII punctuation too', { text: '一二三四?', width: 80, wordWrap: true }, { lines: 2, width: 60 }],
  ['punctuation stays with a letter', { text: '一二三S。', width: 80, wordWrap: true }, { lines: 2, width: 60 }],
  ['whole words', { text: 'ab cde fg', width: 120, wordWrap: true }, { lines: 2, width: 120 }],
  ['a word longer than the line', { text: 'abcdefgh', width: 60, wordWrap: true }, { lines: 3, width: 60 }],
  ['a typed backslash', { text: '一二\\n三' }, { lines: 1, width: 100 }],
  ['an empty line', { text: '一\n\n二' }, { lines: 3, width: 20 }],
])('%s', (_, look, { lines, width }) => {
  even();
  const { textWidth, textHeight } = label({ ...look, leading: 3 });
  // Each line is 24 px high, with 3 px between lines, so n lines take 27n - 3 px: three lines give
  // 78, and (78 + 3) / 27 = 3.
  expect({ lines: (textHeight + 3) / 27, width: textWidth }).toEqual({ lines, width });
});

const look = { font: 'chat', fontSize: 20, color: '#000', bold: false, underline: false, stroke: 0, strokeColor: '' };
const line = { width: 100, height: undefined, wordWrap: false, leading: 0 };
const page = { ...line, height: 34, wordWrap: true };

// A character is as wide as the font size. Six take 96 px at size 16 but 102 at 17, which is too
// wide for 100. At size 14 seven fit, so a truncated line holds six and the '…'. The amount has 18
// characters and needs 90 px at size 5.
test.each([
  ['a short text', '一二三', line, { size: 20, lines: ['一二三'] }],
  ['a longer text at a smaller size', '一二三四五六', line, { size: 16, lines: ['一二三四五六'] }],
  ['a truncated text', '一二三四五六七八九十', line, { size: 14, lines: ['一二三四五六…'] }],
  ['an amount, which is never truncated,', '12,345,678,901,234', line, { size: 5, lines: ['12,345,678,901,234'] }],
  ['a wrapped text', '一二三四五六七八九十', page, { size: 14, lines: ['一二三四五六七', '八九十'] }],
  [
    'a truncated wrapped text',
    '一二三四五六七八九十一二三四五',
    page,
    { size: 14, lines: ['一二三四五六七', '八九十一二三…'] },
  ],
])('%s fits into its box', (_, text, room, { size, lines }) => {
  provideMeasurer((part, _font, fontSize = 0) => ({ width: part.length * fontSize, height: fontSize }));
  const set = fitText({ text, look }, room);
  expect(set.lines.map(({ pieces }) => pieces.map((piece) => piece.text).join(''))).toEqual(lines);
  expect(set.lines[0]?.pieces[0]?.run.look.fontSize).toBe(size);
});

test('a fitted label keeps its text, its size and its line', () => {
  even();
  // This measurer ignores the font size, so six characters stay 120 px wide and shrinking alone
  // cannot fit them into 100. The label must still report the text and size that were set.
  const name = label({ width: 100, overflow: 'fit', text: '一二三四五六' });
  expect([name.text, name.fontSize, name.height]).toEqual(['一二三四五六', 20, 24]);
  expect(name.textWidth).toBeLessThanOrEqual(100);
});

test('visible text is rendered again when a font has loaded', async () => {
  const words = label({ text: 'iiii', font: 'late', color: '#ffffff' });
  const look = () => {
    frames.step(16);
    return [words.textWidth, stage.canvas.toDataURL()];
  };
  // The label must be drawn before the font loads, because only rendered boxes are reset by
  // fontChanges.notify. The letter 'i' is used since it is much wider in a monospace font than in
  // a proportional one.
  const [width, picture] = look();
  await defineFont('late', 'monospace');
  const [later, repainted] = look();
  expect(later).toBeGreaterThan(width as number);
  expect(repainted).not.toBe(picture);
});

test('markup runs follow each other; outside text cannot change it', () => {
  even();
  const line = stage.addChild(new HtmlText());
  const name = escapeHtml(`<font href='9'>"&`);
  line.innerHTML = `<font style='font:bold 20px title;color:#fff'> ${name} </font><font style="font:30px log">二</font><b>`;
  // Two spaces, 17 unescaped characters of the name, '二', and '<b>', which is no known tag and
  // stays as three characters. The 30 px run sets the height.
  expect([line.contentWidth, line.contentHeight]).toEqual([(2 + 17 + 1 + 3) * 20, 36]);
  line.innerHTML = '';
  expect([line.contentWidth, line.contentHeight]).toEqual([0, 0]);
  line.width = 100;
  line.innerHTML = "<font style='font:20px log'>一二三四五六</font><br>七";
  // Five characters fit into 100 px, so the first run takes two lines of 24. The text after the
  // closed font falls back to the control's own style, with a line of 14.
  expect([line.contentWidth, line.contentHeight]).toEqual([100, 24 + 24 + 14]);
});

test('a tapped link sends its unchanged target, and only links with a listener take taps', () => {
  even();
  const line = stage.addChild(new HtmlText());
  const heard: string[] = [];
  stage.on('click', heard, ({ target }) => heard.push(target === line ? 'line' : 'none'));
  line.innerHTML = "<font style='font:20px log'>一二</font><font style='font:20px log' href='7,&lt;0'>三四</font>";
  // x = 50 lies in the link, which spans 40 to 80, and x = 10 in the text before it. Without a
  // listener the first tap must not reach the control.
  tap(50, 10);
  line.on('link', heard, (href: string) => heard.push(href));
  tap(50, 10);
  tap(10, 10);
  expect(heard.filter((news) => news !== 'line')).toEqual(['none', '7,<0']);
  stage.offOwner(heard);
});

test('equal lines share a texture, and keep their text when another one changes', () => {
  const block = { text: '█', fontSize: 40, color: '#ff0000' };
  const paint = vi.spyOn(CanvasRenderingContext2D.prototype, 'fillText');
  const first = label(block);
  // The key of a picture holds the position within the text box, not that of the label, so both
  // labels share one picture.
  const second = label({ ...block, x: 100 });
  frames.step(16);
  expect(paint).toHaveBeenCalledTimes(1);
  first.text = '';
  frames.step(16);
  second.text = ' ';
  // The first label takes the picture back while the second still holds it. The second must then
  // get a new picture for its space, as painting into the shared one would wipe the block.
  first.text = block.text;
  frames.step(16);
  const places = [20, 120].map((x) => pixelOf(stage.canvas, x, 20));
  expect(places).toEqual(['255,0,0', '0,0,0']);
  first.removeSelf();
  // Nobody uses the picture after the removal, but it is kept as unused, so this label shows it
  // without another fillText.
  label({ ...block, x: 200 });
  frames.step(16);
  expect(pixelOf(stage.canvas, 220, 20)).toBe('255,0,0');
  expect(paint.mock.calls.filter(([text]) => text === block.text)).toHaveLength(1);
  paint.mockRestore();
});

/** Shows and releases so much text that the textures of all unused texts are unloaded. */
const unloadUnusedTexts = (): void => {
  // Different characters have different keys, so each label adds a picture of its own. Once the
  // unused ones exceed 2 ** 21 pixels, the oldest are unloaded first.
  for (const text of ['一', '二', '三']) {
    const large = label({ text, fontSize: 1200 });
    frames.step(16);
    large.destroy();
  }
};

const red = { text: '█', fontSize: 40, color: '#ff0000' };

test.each(['window', 'layer'])('the text of a %s that faded out is visible when it opens again', (kind) => {
  const parent = kind === 'layer' ? stage : stage.addChild(new Sprite());
  const kept = parent.addChild(new Sprite());
  kept.addChild(Object.assign(new Label(), red));
  frames.step(16);
  stage.fadeOut(kept, 100);
  kept.removeSelf();
  frames.step(200);
  // Its texture gets another text, and is unloaded.
  const other = label(red);
  frames.step(16);
  // This label is now the only user of the red picture, so the blue text is painted into the same
  // canvas under a new key. The removed label must not hold on to it.
  other.color = '#0000ff';
  frames.step(16);
  other.destroy();
  unloadUnusedTexts();
  parent.addChild(kept);
  frames.step(16);
  expect(pixelOf(stage.canvas, 20, 20)).toBe('255,0,0');
});

test('a label can take the text of its neighbour', () => {
  const layer = stage.addChild(new Sprite());
  const first = layer.addChild(Object.assign(new Label(), { ...red, color: '#00ff00' }));
  layer.addChild(Object.assign(new Label(), { ...red, x: 100 }));
  frames.step(16);
  // The red picture is already known, so the label joins its neighbour as a second user and
  // releases the green one. Unloading may then hit the green picture, but not the red one.
  first.color = red.color;
  frames.step(16);
  unloadUnusedTexts();
  frames.step(16);
  expect([20, 120].map((x) => pixelOf(stage.canvas, x, 20))).toEqual(['255,0,0', '255,0,0']);
});
