export const STAGE = { width: 750, height: 1334 } as const;

/** What the head bar and the tabs leave free: all that is read or tapped on a feature's screen lies within. */
export const FREE = { x: 0, y: 100, width: 750, height: 1090 } as const;
