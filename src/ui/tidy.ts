/** What strangers write as it may stand in a line: no breaks, nothing that turns the direction, no towers of accents. */
export const tidy = (text: string): string =>
  text
    .replace(/[\p{Cc}\p{Zl}\p{Zp}]+/gu, ' ')
    .replace(/\u200e|\u200f|[\u202a-\u202e]|[\u2066-\u2069]/g, '')
    .replace(/(\p{M}{3})\p{M}+/gu, '$1');

/** A player's clan as lists show it, also when there is none. */
export const clanText = (clanName = ''): string => tidy(clanName) || '无';
