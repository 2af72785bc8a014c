/*
 * Opens both card screens with made-up data, through ModuleManager and by screen name.
 */
import { LookPlayerType } from '../../core';
import { HeroVo } from '../../state';
import { ModuleManager } from '../../ui';
import { FriendDetailVo } from '../FriendDetailVo';

/**
 * The id lies above 10000, so adding and blocking send their requests as for a real player.
 */
const playerDetailInfo = Object.assign(new FriendDetailVo(), {
  playerId: 10_002n,
  playerName: '阿青',
  petlist: [{ configId: 110000001, lv: 10, force: 500, qualityId: 10003, image: 11 }],
});
const heroVo = Object.assign(new HeroVo(), { configId: 110000001, qualityId: 10003, image: 11 });

export default {
  LookPlayerView: () =>
    ModuleManager.ins.showScreen('LookPlayerView', { lookType: LookPlayerType.CHAT, playerDetailInfo }),
  LookHeroView: () => ModuleManager.ins.showScreen('LookHeroView', heroVo),
};
