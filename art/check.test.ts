import { expect, test } from 'vitest';
import { missingArt, requestsIn } from './check.ts';

test('finds the paths in texts of the code, with open parts, but not those in remarks', () => {
  const code = [
    `skin: 'comp/a.png', source: \`res/ani/\${name}.ani\`,`,
    '/** Such as "comp/b.png". */',
    "load('res/atlas/comp/c.png'); // 'comp/d.png'",
  ].join('\n');
  expect(requestsIn(code, 'x.ts')).toEqual([
    { path: 'comp/a.png', from: 'x.ts:1' },
    { path: 'res/ani/*.ani', from: 'x.ts:1' },
    { path: 'comp/c.png', from: 'x.ts:3' },
  ]);
});

test('everything that code and tables ask for has a recipe', async () => {
  expect(await missingArt()).toEqual([]);
});
