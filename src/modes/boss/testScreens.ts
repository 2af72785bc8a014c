/*
 * Opens the boss screens with sample bosses.
 */
import { BossAwardMediator } from './BossAwardMediator';
import { BossInfoMediator } from './BossInfoMediator';
import { BossRankMediator } from './BossRankMediator';
import { BossVo } from './BossVo';

const beast = new BossVo({ bossId: 500211001, hp: 1_000_000 });
/**
 * An id below 401011000 makes this a clan boss, so its rewards come from the clan table; 0 hit
 * points mean killed.
 */
const ofTheClan = new BossVo({ bossId: 390110001, hp: 0 });

export default {
  BossInfoMediator: () => new BossInfoMediator(beast).open(),
  BossRankMediator: () => new BossRankMediator(beast).open(),
  BossAwardMediator: () => new BossAwardMediator(beast).open(),
  ClanBossAwardMediator: () => new BossAwardMediator(ofTheClan).open(),
};
