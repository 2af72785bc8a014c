/** Where the pointer is now, in stage coordinates. */
export const pointer = { x: 0, y: 0 };
