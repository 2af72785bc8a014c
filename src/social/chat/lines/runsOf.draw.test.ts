/*
 * Checks how parsed chat lines become runs, above all when a face or a shared thing is unknown.
 */
import { expect, test } from 'vitest';
import { ChatItemContentVo } from '../ChatItemContentVo';
import { runsOf } from './runsOf';

const faceOf = (n: number) => ({ face: `res/outside/icons/faces/face${n}.png` });

test.each([
  ['a face', '[:7]', faceOf(7)],
  ['a face given as text', '[:"7"]', faceOf(7)],
  ['a face without a picture', '[:47]', { face: '' }],
  ['a shared thing that the tables don’t know', '[:{"type":1,"cId":1}]', { text: '[未知物品]' }],
])('%s', (_, line, run) => {
  // toMatchObject ignores further fields, so the cases name just the part of the run that matters
  // to them.
  expect(runsOf(ChatItemContentVo.parse(line), { color: '' })).toMatchObject([run]);
});
