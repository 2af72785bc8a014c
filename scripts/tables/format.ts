/**
 * The columns of a row class: all its number and text fields. Derived fields (lists, dictionaries, functions) are not
 * columns.
 */
export type Columns<R> = {
  [Name in keyof R as R[Name] extends number | string ? Name : never]?: number | string;
};

export interface TextFile {
  readonly file: string;
  readonly text: string;
}

export interface Table extends TextFile {
  readonly rows: readonly Readonly<Record<string, number | string>>[];
}

const DECLARATION = "<?xml version='1.0' encoding='utf-8'?>";

/** Type codes in the `datatype` line: 0 number, 1 text, 2 list. Lists are written as text. */
type Code = 0 | 1 | 2;

/** Writes a table. The first row determines the columns of all rows and their types. */
export function table<R>(name: string, rows: readonly Columns<R>[], codes: { [column: string]: Code } = {}): Table {
  const cells = rows as readonly Record<string, number | string>[];
  const columns = Object.entries(cells[0] ?? {});
  const types = columns.map(
    ([column, value]) => ` ${column}='${codes[column] ?? (typeof value === 'number' ? 0 : 1)}'`,
  );
  const lines = cells.map((row) => `\t<element${columns.map(([column]) => cell(name, column, row)).join('')} />`);
  return {
    file: `${name}.xml`,
    rows: cells,
    text: [DECLARATION, '<root>', `\t<datatype${types.join('')} />`, ...lines, '</root>', ''].join('\r\n'),
  };
}

/** The client's reader splits at spaces and quotes and has no escapes, so values must not contain them. */
function cell(name: string, column: string, row: Record<string, number | string>): string {
  const value = row[column];
  if (value === undefined || Number.isNaN(value) || /[\s'=<>]/.test(String(value))) {
    throw new Error(`${name}, row ${row.sid}: ${column} cannot be written: ${value}`);
  }
  return ` ${column}='${value}'`;
}

export type Amount = readonly [id: number, count: number];

/** Formats an item list such as "102,5600;401011001,10", or "0" if empty. */
export const items = (...amounts: readonly Amount[]): string =>
  amounts.map(([id, count]) => `${id},${count}`).join(';') || '0';

/** Rounds to two significant digits. */
export function roundSignificant(value: number): number {
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(Math.max(1, Math.abs(value)))) - 1);
  return Math.round(value / unit) * unit;
}
