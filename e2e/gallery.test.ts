/*
 * Taps, drags and types in the gallery's pages in one shared browser page, and reads the controls'
 * state back. Each test first opens its own section, so none depends on where another ended, but
 * faults pile up over the whole run and are checked in the last test.
 */
import { afterAll, expect, test } from 'vitest';
import { Site } from './site.ts';

const site = await Site.open();
const { page } = site;

afterAll(() => site.close());

async function open(section: string): Promise<void> {
  await site.visit(`gallery.html#${section}`);
  // Polls until the section's content is in place; taps before that would find no controls.
  await expect.poll(() => site.read('box_Page', 'childCount')).toBe(1);
}

test('buttons react to taps unless disabled or locked; tabs and combo boxes change the selection', async () => {
  await open('buttons');
  const taps = () => site.read('lab_Taps', 'text');
  await site.tap('btn_Gold');
  expect(await taps()).toBe('第 1 次：升级');
  await site.tap('btn_Gray');
  expect(await taps()).toBe('第 2 次：灰色');
  await site.tap('btn_Disabled');
  await site.atOnce(async () => {
    await site.tap('btn_Lock');
    await site.tap('btn_Lock');
  });
  // Gold and gray made two taps. The disabled button adds none, and the lock lets one of its two
  // quick taps through, so the count is 3.
  expect(await taps()).toBe('第 3 次：锁两秒');

  const [x, y] = await site.middle('tab_Pages');
  // 180 to the right of the middle lies on the third tab, index 2.
  await site.tapAt(x + 180, y);
  expect(await site.read('box_Pages', 'selectedIndex')).toBe(2);
  await site.tap('box_Kind');
  const [boxX, boxY] = await site.middle('box_Kind');
  // The open list begins 41 below the middle of the box; two and a half rows of 56 further is the
  // middle of the third entry.
  await site.tapAt(boxX, boxY + 41 + 56 * 2.5);
  expect(await site.read('box_Kind', 'label')).toBe('防御型');
});

test('a list of ten thousand rows can be dragged and scrolled to a row, and its rows and buttons react to taps', async () => {
  await open('lists');
  const status = () => site.read('lab_News', 'text');
  const [x, y] = await site.middle('list_Rows');
  await site.drag(x, y + 100, 0, -198);
  // The hint is unchanged: a drag must not count as a tap on the row where it began.
  expect(await status()).toBe('拖动、点一行、点按钮');
  await site.tapAt(x - 100, y);
  expect(await status()).toBe('点了第 5 行');
  // The text counts rows from 1, the index from 0.
  expect(await site.read('list_Rows', 'selectedIndex')).toBe(4);
  await site.tap('btn_Middle');
  await site.tapAt(x + 220, y - 200);
  expect(await status()).toBe('查看第 5000 行');
  // Only rows near the window may exist as children, however long the list is.
  expect(await site.read('list_Rows', 'childCount')).toBeLessThan(10);
});

test('input fields accept composed Chinese text, limit its length, and filter digits', async () => {
  await open('inputs');
  const keyboard = await page.context().newCDPSession(page);
  await site.tap('input_Name');
  for (const text of ['x', 'xi', 'xiao', 'xiao m'])
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
  // Text still being composed must not reach the field; `insertText` then commits it.
  expect(await site.read('input_Name', 'text')).toBe('');
  await keyboard.send('Input.insertText', { text: '小麦' });
  await page.keyboard.type('abcdef');
  // The limit is six characters: two Chinese ones leave room for four of the six letters.
  expect(await site.read('input_Name', 'text')).toBe('小麦abcd');
  await site.tap('input_Price');
  await page.keyboard.type('1x2,5');
  await page.keyboard.press('Backspace');
  await site.tap('lab_News');
  await page.keyboard.type('9');
  // The filter turns `1x2,5` into 125 and Backspace leaves 12. The 9 is typed after the tap
  // elsewhere took the focus away, so it is lost.
  expect(await site.read('input_Price', 'text')).toBe('12');
  expect(await site.read('input_Price', 'focused')).toBe(false);
  await site.tap('input_Off');
  // A field that is off must not open an HTML input when tapped.
  expect(await page.locator('input').count()).toBe(0);
});

test('every page of the gallery opens without errors', async () => {
  await open('text');
  const section = () => page.evaluate(() => location.hash);
  const names: string[] = [];
  // Follows the next button until a section repeats; the limit of 50 ends the loop if none ever
  // does.
  do {
    names.push(await section());
    await site.tap('btn_Next');
    await expect.poll(() => site.read('box_Page', 'childCount')).toBe(1);
  } while (!names.includes(await section()) && names.length < 50);
  expect(names.length).toBeGreaterThan(8);
  expect(site.faults).toEqual([]);
});
