import type { EggConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import { EGG_ICONS, ELEMENTS, SPECIES } from '../names.ts';

/** One egg per species. The icon shows the element. */
export const egg = table<EggConfig>(
  'egg',
  SPECIES.map(({ number, name, element }) => ({
    sid: 431111000 + number,
    name: `${name}蛋`,
    quality: 0,
    icon: EGG_ICONS[ELEMENTS.indexOf(element)] ?? EGG_ICONS[0],
    sortId: number,
  })),
);
