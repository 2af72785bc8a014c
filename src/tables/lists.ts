/** The entries of a column such as "102,5600;401011001,10", each cut into its fields. */
export const entriesOf = (column: string): string[][] => column.split(';').map((entry) => entry.split(','));

/** The whole number at the start of a text. */
export const integerOf = (text: string | undefined): number => Number.parseInt(text ?? '', 10);

/** The items and their counts that such a column names; "0" stands for none. */
export const goodsIn = (column: string): { id: number; num: number }[] =>
  entriesOf(column).flatMap(([id, num]) => (num === undefined ? [] : { id: integerOf(id), num: integerOf(num) }));
