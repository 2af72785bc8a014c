const DECLARATION = "<?xml version='1.0' encoding='utf-8'?>";

/** The columns of the type line, and whether each is numeric. */
type Columns = Map<string, boolean>;

export const isTable = (text: string): boolean => text.includes(DECLARATION);

/** The text after the XML declaration; empty without one. */
const bodyOf = (text: string): string => text.split(DECLARATION, 2)[1] ?? '';

/** The lines after the XML declaration, split at carriage returns only. */
export const tableLines = (text: string): string[] => bodyOf(text).split('\r');

/** The attributes of a line. Skips invalid tokens, and an attribute directly before the closing "/>". */
export function attributesOf(line: string): [name: string, value: string][] {
  const attributes: [string, string][] = [];
  for (const token of line.split(' ')) {
    if (token.includes('<element') || token.includes('<datatype') || token.includes('/>')) continue;
    const [name, quoted] = token.split('=');
    const value = quoted?.split("'")[1];
    if (name && value !== undefined) attributes.push([name, value]);
  }
  return attributes;
}

/**
 * Reads the rows of a table. The format is not real XML: lines end at carriage returns, attributes at single spaces.
 * Nearly all lines match the type line exactly and are parsed with one regular expression, the rest attribute by
 * attribute. Texts contain line breaks as a backslash followed by "n".
 */
export function readRows<R extends object>(text: string, Row: new () => R): R[] {
  const body = bodyOf(text).replaceAll('\\n', '\n');
  const columns: Columns = new Map();
  const rows: R[] = [];
  let pattern = rowPattern(columns);
  for (let start = 0; start < body.length; ) {
    pattern.lastIndex = start;
    const match = pattern.exec(body);
    if (match) {
      rows.push(rowFromMatch(new Row(), columns, match));
      start = pattern.lastIndex;
      continue;
    }
    const end = body.indexOf('\r', start);
    const line = body.slice(start, end < 0 ? undefined : end);
    start += line.length + 1;
    if (line.includes('<datatype')) {
      for (const [name, code] of attributesOf(line)) columns.set(name, code === '0' || code === '3');
      pattern = rowPattern(columns);
    } else if (line.includes('<element')) {
      rows.push(rowFromAttributes(new Row(), columns, line));
    }
  }
  return rows;
}

function rowPattern(columns: Columns): RegExp {
  const attributes = [...columns.keys()].map((name) => ` ${name.replace(/\W/g, '\\$&')}='([^ '=<>\\r]*)'`);
  return new RegExp(`\\n?\\t*<element${attributes.join('')} />(?:\\r|$)`, 'y');
}

function rowFromMatch<R extends object>(row: R, columns: Columns, match: RegExpExecArray): R {
  const fields = row as Record<string, unknown>;
  let group = 1;
  for (const [name, isNumber] of columns) {
    const value = match[group++];
    fields[name] = isNumber ? Number(value) : value;
  }
  return row;
}

function rowFromAttributes<R extends object>(row: R, columns: Columns, line: string): R {
  const fields = row as Record<string, unknown>;
  for (const [name, value] of attributesOf(line)) fields[name] = columns.get(name) ? Number(value) : value;
  return row;
}
