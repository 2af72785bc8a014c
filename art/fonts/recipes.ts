// The fonts that the client brings along, cut down to the signs that its texts use.
// @reads src server res/config
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';
import { filesIn } from '../pipeline/modules.ts';
import type { Recipe } from '../pipeline/recipe.ts';

const { resolve } = createRequire(import.meta.url);

/** Letters, digits and punctuation that any text may need. */
const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

/**
 * All Chinese characters and full-width punctuation in the texts of code and tables, except those that are never shown.
 */
function signs(): string {
  const files = ['src', 'server', 'res/config']
    .flatMap(filesIn)
    .filter((file) => !/block_words|\.test\.ts$/.test(file));
  const found = new Set(
    files.flatMap((file) => readFileSync(file, 'utf8').match(/[\u2014-\u2026\u2e80-\uffee]/g) ?? []),
  );
  return [...found].sort().join('');
}

const font = (address: string, source: string, letters: () => string): Recipe<string> => ({
  files: [address],
  plan: letters,
  make: async (text) => ({
    [address]: await subsetFont(readFileSync(resolve(`@expo-google-fonts/${source}`)), text, { targetFormat: 'woff2' }),
  }),
});

export default [
  font('res/font/title.woff2', 'zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf', () => latin + signs()),
  font('res/font/digits.woff2', 'baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf', () => latin),
  /** For devices without Chinese fonts. */
  font('res/font/text.woff2', 'noto-sans-sc/500Medium/NotoSansSC_500Medium.ttf', () => latin + signs()),
];
