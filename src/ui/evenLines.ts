const segmenter = new Intl.Segmenter('zh', { granularity: 'word' });

const clausesOf = (text: string): string[] => text.match(/[^，！？,]+[，！？,]*/g) ?? [];

/** Words, each with the marks behind it. */
function wordsOf(text: string): string[] {
  const pieces: string[] = [];
  for (const { segment, isWordLike } of segmenter.segment(text)) {
    if (isWordLike || pieces.length === 0) pieces.push(segment);
    else pieces.push(pieces.pop() + segment);
  }
  return pieces;
}

function fill(pieces: readonly string[], length: number): string[] {
  const lines = [''];
  for (const piece of pieces) {
    const longer = lines.at(-1) + piece;
    if (longer.length > length) lines.push(piece);
    else lines[lines.length - 1] = longer;
  }
  return lines;
}

/**
 * Breaks a text into as few lines as fit, behind its clauses if that will do, else behind words. The lines are as even as can
 * be: no letter stands alone on the last.
 */
export function evenLines(text: string, longest: number): string {
  const [clauses, others] = [clausesOf(text), wordsOf(text)];
  const whole = fill(clauses, longest);
  const isWhole = whole.length <= fill(others, longest).length && whole.every(({ length }) => length <= longest);
  const pieces = isWhole ? clauses : others;
  let lines = fill(pieces, longest);
  for (let length = longest - 1; length > 0; length--) {
    const shorter = fill(pieces, length);
    if (shorter.length > lines.length) break;
    lines = shorter;
  }
  return lines.join('\n');
}
