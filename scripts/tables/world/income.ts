/** Earnings of the idle fight per hour, by player level or recommended level of the gate. */
export const experiencePerHour = (level: number): number => 600 + 120 * level;
export const goldPerHour = (level: number): number => 6000 + 1600 * level;
