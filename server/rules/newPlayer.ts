import type { Identity } from '../blankState.ts';
import type { Player } from '../Player.ts';
import type { World } from '../World.ts';
import { startDay } from './days.ts';
import { createDragon, type Grades, refreshForce } from './dragons.ts';
import { openCells } from './levels.ts';
import { sendMail } from './mails.ts';
import { give, goodsOf } from './rewards.ts';

/** Initial items, with something for every tab of the bag and enough fragments for a dragon. */
const BELONGINGS =
  '401011001,20;401011002,5;401031001,30;401021001,10;401141001,2;401091001,1;409993001,5;401071010,10;414100211,1;431111001,1';

/** Low grades, so that suitable partners are easy to find. */
const PLAIN: Grades = { atkQuality: 1, defQuality: 1, hpQuality: 1, spdQuality: 1 };

/** Creates a player with two dragons in the lineup and initial items. */
export function createPlayer(world: World, identity: Omit<Identity, 'id'>): Player {
  const player = world.add(identity);
  startDay(player);
  openCells(player);
  for (const [cell, configId] of [110000001, 110000004].entries()) {
    const pet = createDragon(player, { configId, gender: cell === 0 ? 1 : 0, ...PLAIN });
    player.state.pets.push(pet);
    const place = player.state.lineup[cell];
    if (place) place.petId = pet.petId;
  }
  refreshForce(player);
  give(player, goodsOf(BELONGINGS));
  sendMail(player, {
    title: '欢迎来到龙之大陆',
    content: '亲爱的驯龙师：\n这是村长为你准备的见面礼，收好它，去结识更多伙伴吧！',
    goodsList: goodsOf('102,10000;999,50;401011002,5'),
  });
  return player;
}
