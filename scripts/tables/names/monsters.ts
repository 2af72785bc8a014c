import type { Element } from './species.ts';

/** A monster, drawn with the skins 11, 21 and 31. The keys of `MONSTERS` are the names of the drawn figures. */
interface Monster {
  readonly name: string;
  /** Prefix of the file names; a skin number follows. */
  readonly model: string;
  readonly element: Element;
}

const monster = (name: string, model: string, element: Element): Monster => ({
  name,
  model: `${model}0`,
  element,
});

export const MONSTERS = {
  sporecap: monster('蘑菇仔', 'moguzai', 'land'),
  bramblehog: monster('荆棘猪', 'jingjizhu', 'land'),
  pebblebrute: monster('石墩怪', 'shidunguai', 'land'),
  strawhopper: monster('草垛兔', 'caoduotu', 'wind'),
  stumpwarden: monster('树桩卫', 'shuzhuangwei', 'land'),
  sapsnail: monster('琥珀蜗', 'hupowo', 'water'),
  mirefrog: monster('泥潭蛙', 'nitanwa', 'water'),
  hootwhistle: monster('哨风枭', 'shaofengxiao', 'wind'),
  dustfox: monster('沙尘狐', 'shachenhu', 'fire'),
  lanternbat: monster('提灯蝠', 'tidengfu', 'dark'),
  cragram: monster('岩角羊', 'yanjiaoyang', 'land'),
  geodecrab: monster('晶洞蟹', 'jingdongxie', 'light'),
};

export type MonsterKey = keyof typeof MONSTERS;
