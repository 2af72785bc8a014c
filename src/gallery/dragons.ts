/** Sample dragons for lists: model and name. */
export const dragons = [
  ['yilong', '翼龙'],
  ['jianlong', '剑龙'],
  ['shuangguanlong', '双冠龙'],
  ['chaoxilong', '潮汐龙'],
  ['leiguanlong', '雷冠龙'],
  ['niulong', '牛龙'],
  ['chenlulong', '晨鹿龙'],
  ['shuipaolong', '水泡龙'],
  ['yanweilong', '焰尾龙'],
  ['shanhulong', '珊瑚龙'],
  ['yinghuanlong', '影环龙'],
  ['yunronglong', '云绒龙'],
] as const;

/**
 * Path of a dragon's icon: `yilong` gives `res/outside/icons/heros/yilong011.png`. The same ending
 * is added to each model.
 */
export const portrait = (model: string): string => `res/outside/icons/heros/${model}011.png`;
