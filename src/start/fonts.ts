import { defineFont } from '../engine';

const files = 'res/font/';

/** Pixels of a character in the device's own font. */
function pixelsOf(letter: string): string {
  const pen = Object.assign(document.createElement('canvas'), { width: 24, height: 24 }).getContext('2d');
  if (!pen) return letter;
  pen.font = '20px sans-serif';
  pen.fillText(letter, 2, 20);
  return pen.getImageData(0, 0, 24, 24).data.join();
}

/** Devices without a Chinese font draw the same placeholder for every character. */
const hasChineseFont = (): boolean => pixelsOf('龙') !== pixelsOf('谷');

/** Texts use the device's font. Ours is only loaded if the device has no Chinese font. */
export async function loadTextFont(): Promise<void> {
  if (hasChineseFont()) return;
  await Promise.all(
    ['chat', 'tips', 'log', 'Arial'].map((name) => defineFont(name, 'sans-serif', `${files}text.woff2`)),
  );
}

let fonts: Promise<unknown> | undefined;

/** Loads the fonts for titles and digits, which the login screens don't use. */
export function loadDisplayFonts(): Promise<unknown> {
  fonts ??= Promise.all([
    defineFont('title', '"ZCOOL KuaiLe", sans-serif', `${files}title.woff2`),
    defineFont('digits', '"Baloo 2", sans-serif', `${files}digits.woff2`),
    // For titles with Latin grades, which are hard to distinguish in the title font.
    defineFont('grades', '"shipped digits", "shipped title", sans-serif'),
  ]);
  return fonts;
}
