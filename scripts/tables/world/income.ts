/** What an hour of idle fighting brings at a level, of the keeper or of the gate that suits it. */
export const experiencePerHour = (level: number): number => 600 + 120 * level;
export const goldPerHour = (level: number): number => 6000 + 1600 * level;
