/** The current pointer position in stage coordinates. */
export const pointer = { x: 0, y: 0 };
