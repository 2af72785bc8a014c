/** The table covers a leap year, so each month starts at the same row every year. */
const LENGTHS = [31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

export enum Day {
  SIGNABLE,
  SIGNED,
  TO_COME,
}

/** Number of rows before the month's first day. */
export const monthOffset = (month: number): number =>
  LENGTHS.slice(0, month - 1).reduce((sum, length) => sum + length, 0);

export const monthLength = (month: number, isLeapYear: boolean): number =>
  month === 2 && !isLeapYear ? 28 : (LENGTHS[month - 1] ?? 0);

/** Signed days fill the calendar from its start, regardless of the date. */
export const daysOf = (length: number, signed: number, isSignedToday: boolean): Day[] =>
  Array.from({ length }, (_, i) =>
    i < signed ? Day.SIGNED : i === signed && !isSignedToday ? Day.SIGNABLE : Day.TO_COME,
  );
