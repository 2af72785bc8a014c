const segmenter = new Intl.Segmenter('zh', { granularity: 'word' });

const clausesOf = (text: string): string[] => text.match(/[^，！？,]+[，！？,]*/g) ?? [];

/** Words, each with the punctuation that follows it. */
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
 * Breaks a text into as few lines as possible, at clauses if that needs no more lines than at words. Line lengths are
 * balanced, so that no single character is left on the last line.
 */
export function evenLines(text: string, maxLength: number): string {
  const [clauses, words] = [clausesOf(text), wordsOf(text)];
  const clauseLines = fill(clauses, maxLength);
  const breaksAtClauses =
    clauseLines.length <= fill(words, maxLength).length && clauseLines.every(({ length }) => length <= maxLength);
  const pieces = breaksAtClauses ? clauses : words;
  let lines = fill(pieces, maxLength);
  for (let length = maxLength - 1; length > 0; length--) {
    const shorter = fill(pieces, length);
    if (shorter.length > lines.length) break;
    lines = shorter;
  }
  return lines.join('\n');
}
