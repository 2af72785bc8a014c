/** Splits a column such as "102,5600;401011001,10" into entries and their fields. */
export const entriesOf = (column: string): string[][] => column.split(';').map((entry) => entry.split(','));

/** Parses the integer at the start of a text. */
export const integerOf = (text: string | undefined): number => Number.parseInt(text ?? '', 10);

/** The items and counts of such a column. "0" means none. */
export const goodsIn = (column: string): { id: number; num: number }[] =>
  entriesOf(column).flatMap(([id, num]) => (num === undefined ? [] : { id: integerOf(id), num: integerOf(num) }));
