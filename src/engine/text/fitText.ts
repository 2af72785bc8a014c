import { characters } from './fonts';
import { type Run, type Typeset, typeset } from './typeset';

/** Text shrinks to this share of its size before it loses its end. */
const LEAST = 0.7;
/** Widths are sums of fractions: what fits exactly must not shrink. */
const TOLERANCE = 0.01;

export interface Room {
  readonly width: number;
  /** Counts for text that wraps. */
  readonly height: number | undefined;
  readonly wordWrap: boolean;
  readonly leading: number;
}

/** Sets a text so that it stays in its room: as large as it may be, then smaller, then cut with "…". */
export function fitText(run: Run, room: Room): Typeset {
  const { width, height, wordWrap, leading } = room;
  const { fontSize } = run.look;
  const setAt = (size: number, text = run.text) =>
    typeset([{ ...run, text, look: { ...run.look, fontSize: size } }], { wrap: wordWrap ? width : undefined, leading });
  const fits = (set: Typeset) =>
    wordWrap ? height === undefined || set.height <= height : set.width <= width + TOLERANCE;

  const least = isAmount(run.text) ? 1 : fontSize * LEAST;
  const whole = setAt(fontSize);
  let set = whole;
  let size = fontSize;
  while (!fits(set) && size - 1 >= least) set = setAt(--size);
  if (!fits(set)) set = shorten(run.text, (text) => setAt(size, text), fits);
  return wordWrap ? set : inPlaceOf(whole, set);
}

/** Digits and signs alone: without its end an amount would lie. */
const isAmount = (text: string): boolean => !/\p{L}/u.test(text);

/** The longest beginning that fits. */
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

/** Small letters stand in the middle of the lines that the large ones would fill. */
function inPlaceOf({ height }: Typeset, set: Typeset): Typeset {
  const spare = height - set.height;
  for (const line of set.lines) line.y += spare / 2;
  return { ...set, height };
}
