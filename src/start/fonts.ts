import { defineFont } from '../engine';

const files = 'res/font/';

/** What a letter looks like in the device's own font. */
function look(letter: string): string {
  const pen = Object.assign(document.createElement('canvas'), { width: 24, height: 24 }).getContext('2d');
  if (!pen) return letter;
  pen.font = '20px sans-serif';
  pen.fillText(letter, 2, 20);
  return pen.getImageData(0, 0, 24, 24).data.join();
}

/** A device without Chinese letters draws the same box for all of them. */
const writesChinese = (): boolean => look('龙') !== look('谷');

/** Reading text is the device's, or ours where it has no Chinese. */
export async function loadTextFont(): Promise<void> {
  if (writesChinese()) return;
  await Promise.all(
    ['chat', 'tips', 'log', 'Arial'].map((name) => defineFont(name, 'sans-serif', `${files}text.woff2`)),
  );
}

let faces: Promise<unknown> | undefined;

/** Titles and digits have faces of their own. No login screen has either, so these come later. */
export function loadFaces(): Promise<unknown> {
  faces ??= Promise.all([
    defineFont('title', '"ZCOOL KuaiLe", sans-serif', `${files}title.woff2`),
    defineFont('digits', '"Baloo 2", sans-serif', `${files}digits.woff2`),
    // A title whose Latin letters are grades: the title's own cannot be told apart.
    defineFont('grades', '"shipped digits", "shipped title", sans-serif'),
  ]);
  return faces;
}
