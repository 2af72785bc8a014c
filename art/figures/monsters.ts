/*
 * Collects the monsters, one module for each, into a single table under the keys that the game
 * tables use.
 */
import type { MonsterKey } from '../../scripts/tables/names/monsters.ts';
import type { Monster } from './assemble.ts';
import { bramblehog } from './monsters/bramblehog.ts';
import { cragram } from './monsters/cragram.ts';
import { dustfox } from './monsters/dustfox.ts';
import { geodecrab } from './monsters/geodecrab.ts';
import { hootwhistle } from './monsters/hootwhistle.ts';
import { lanternbat } from './monsters/lanternbat.ts';
import { mirefrog } from './monsters/mirefrog.ts';
import { pebblebrute } from './monsters/pebblebrute.ts';
import { sapsnail } from './monsters/sapsnail.ts';
import { sporecap } from './monsters/sporecap.ts';
import { strawhopper } from './monsters/strawhopper.ts';
import { stumpwarden } from './monsters/stumpwarden.ts';

/**
 * The Record type makes the compiler check both ways: a MonsterKey without a drawing is an error
 * here, and so is a drawing whose name is not a MonsterKey.
 */
export const MONSTERS: Record<MonsterKey, Monster> = {
  sporecap,
  bramblehog,
  pebblebrute,
  strawhopper,
  stumpwarden,
  sapsnail,
  mirefrog,
  hootwhistle,
  dustfox,
  lanternbat,
  cragram,
  geodecrab,
};
