const file = (folder: string) => (icon: string) => `res/outside/icons/${folder}/${icon}.png`;

/** Where the pictures of things lie that tables name by their icon. */
export const iconOf = {
  /** `icon` with the number of the look behind it; 11 is every kind's plain look. */
  dragon: file('heros'),
  egg: file('egg'),
  equip: file('equip'),
  prop: file('props'),
  feature: file('features'),
  skill: file('heroSkills'),
  buff: file('buffs'),
};
