export const STAGE = { width: 750, height: 1334 } as const;

/** Area between the head bar and the tabs. All texts and controls of a screen lie within. */
export const FREE = { x: 0, y: 100, width: 750, height: 1090 } as const;
