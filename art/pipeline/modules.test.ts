/*
 * Feeds codeOf a small module built from a comment and a number: comment lines must vanish, even
 * indented ones, while "//1" within a string must stay.
 */
import { expect, test } from 'vitest';
import { codeOf } from './modules.ts';

test('rewording a comment rebuilds nothing, changing code does', () => {
  const module = (comment: string, size: number) =>
    `// ${comment}\n/**\n * ${comment}\n */\nexport const size = ${size};\n  /** ${comment} */\n  // ${comment}\nsvg('//${size}');\n`;
  expect(codeOf(module('one', 1))).toBe(codeOf(module('another', 1)));
  expect(codeOf(module('one', 1))).toBe("export const size = 1;\nsvg('//1');\n");
  expect(codeOf(module('one', 1))).not.toBe(codeOf(module('one', 2)));
});
