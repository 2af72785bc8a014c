import type { Element } from './species.ts';

/** A monster, drawn with the skins 11, 21 and 31. The keys of `MONSTERS` are the names of the drawn figures. */
export interface Monster {
  readonly name: string;
  /** Prefix of the file names; a skin number follows. */
  readonly model: string;
  readonly element: Element;
  readonly idea: string;
}

const monster = (name: string, model: string, element: Element, idea: string): Monster => ({
  name,
  model: `${model}0`,
  element,
  idea,
});

export const MONSTERS = {
  sporecap: monster('蘑菇仔', 'moguzai', 'land', 'mushroom imp that giggles spores'),
  bramblehog: monster('荆棘猪', 'jingjizhu', 'land', 'boar with brambles on its back'),
  pebblebrute: monster('石墩怪', 'shidunguai', 'land', 'golem of field stones with mossy shoulders'),
  strawhopper: monster('草垛兔', 'caoduotu', 'wind', 'hare bound of straw, with a ribbon'),
  stumpwarden: monster('树桩卫', 'shuzhuangwei', 'land', 'old stump on root legs, a bird nest for a hat'),
  sapsnail: monster('琥珀蜗', 'hupowo', 'water', 'snail whose house is a lump of amber'),
  mirefrog: monster('泥潭蛙', 'nitanwa', 'water', 'fat frog with a reed pipe'),
  hootwhistle: monster('哨风枭', 'shaofengxiao', 'wind', 'round owl that blows a bone whistle'),
  dustfox: monster('沙尘狐', 'shachenhu', 'fire', 'fox whose tail is a small sandstorm'),
  lanternbat: monster('提灯蝠', 'tidengfu', 'dark', 'bat that carries a stolen lantern'),
  cragram: monster('岩角羊', 'yanjiaoyang', 'land', 'mountain ram with boulders for horns'),
  geodecrab: monster('晶洞蟹', 'jingdongxie', 'light', 'crab in a broken geode'),
};

export type MonsterKey = keyof typeof MONSTERS;
