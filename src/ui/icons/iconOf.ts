const file = (folder: string) => (icon: string) => `res/outside/icons/${folder}/${icon}.png`;

/** Paths of the pictures that tables refer to by icon. */
export const iconOf = {
  /** `icon` followed by the number of the look. Every kind has the default look 11. */
  dragon: file('heros'),
  egg: file('egg'),
  equip: file('equip'),
  prop: file('props'),
  feature: file('features'),
  skill: file('heroSkills'),
  talent: file('skills'),
  buff: file('buffs'),
};
