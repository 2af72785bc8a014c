/*
 * Checks line breaks at a limit of 11 characters: short and empty texts stay whole, longer ones
 * break after commas or between words.
 */
import { expect, test } from 'vitest';
import { evenLines } from './evenLines';

test.each([
  ['吃饱学足，回到战场', '吃饱学足，回到战场'],
  ['任务完成了，快来领取奖励', '任务完成了，\n快来领取奖励'],
  ['点击技能，让宠物学点新本事', '点击技能，\n让宠物学点新本事'],
  ['选中这只技能已经满级的宠物', '选中这只技能\n已经满级的宠物'],
  [
    '让两只宠物在龙舍相遇，就有机会得到继承了它们优点的龙蛋',
    '让两只宠物在龙舍\n相遇，就有机会得到\n继承了它们优点的龙蛋',
  ],
  ['', ''],
])('“%s” is broken into even lines at clauses or words', (text, lines) => {
  expect(evenLines(text, 11)).toBe(lines);
});
