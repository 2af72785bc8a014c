import { characters } from './fonts';
import { type Run, type Typeset, typeset } from './typeset';

/** Text shrinks to this scale before it is truncated. */
const MIN_SCALE = 0.7;
/** Tolerance for rounding errors in summed widths. */
const TOLERANCE = 0.01;

export interface Room {
  readonly width: number;
  /** Applies only to wrapped text. */
  readonly height: number | undefined;
  readonly wordWrap: boolean;
  readonly leading: number;
}

/** Lays out text so that it fits: at full size, else smaller, else truncated with "…". */
export function fitText(run: Run, room: Room): Typeset {
  const { width, height, wordWrap, leading } = room;
  const { fontSize } = run.look;
  const setAt = (size: number, text = run.text) =>
    typeset([{ ...run, text, look: { ...run.look, fontSize: size } }], { wrap: wordWrap ? width : undefined, leading });
  const fits = (set: Typeset) =>
    wordWrap ? height === undefined || set.height <= height : set.width <= width + TOLERANCE;

  const minSize = isAmount(run.text) ? 1 : fontSize * MIN_SCALE;
  const whole = setAt(fontSize);
  let set = whole;
  let size = fontSize;
  while (!fits(set) && size - 1 >= minSize) set = setAt(--size);
  if (!fits(set)) set = shorten(run.text, (text) => setAt(size, text), fits);
  return wordWrap ? set : centreIn(whole, set);
}

/** Amounts without letters are never truncated, because that would change their value. */
const isAmount = (text: string): boolean => !/\p{L}/u.test(text);

/** The longest beginning that fits, followed by "…". */
function shorten(text: string, set: (text: string) => Typeset, fits: (set: Typeset) => boolean): Typeset {
  const letters = characters(text);
  const beginning = (length: number) => set(`${letters.slice(0, length).join('').trimEnd()}…`);
  let [short, long] = [0, letters.length];
  while (long - short > 1) {
    const middle = (short + long) >> 1;
    if (fits(beginning(middle))) short = middle;
    else long = middle;
  }
  return beginning(short);
}

/** Centres smaller text vertically in the height of the full-size text. */
function centreIn({ height }: Typeset, set: Typeset): Typeset {
  const spare = height - set.height;
  for (const line of set.lines) line.y += spare / 2;
  return { ...set, height };
}
