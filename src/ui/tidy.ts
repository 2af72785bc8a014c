/** Makes players' text safe for one line: strips line breaks, direction marks and stacked accents. */
export const tidy = (text: string): string =>
  text
    .replace(/[\p{Cc}\p{Zl}\p{Zp}]+/gu, ' ')
    .replace(/\u200e|\u200f|[\u202a-\u202e]|[\u2066-\u2069]/g, '')
    .replace(/(\p{M}{3})\p{M}+/gu, '$1');

/** A player's clan name for lists, or "无" without a clan. */
export const clanText = (clanName = ''): string => tidy(clanName) || '无';
