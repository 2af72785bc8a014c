/** Skill animations of dragons and monsters. */
export const ACTIONS = {
  z_z_yao: 'bites',
  z_z_saowei: 'sweeps its tail',
  z_z_caidi: 'stamps on the ground',
  z_z_touchui: 'rams with its head',
  z_z_buff: 'rears up, calls, glows',
} as const;

export type Action = keyof typeof ACTIONS;

/** The player's animation for every talent. */
export const PLAYER_ACTION = 'z_jineng1';
