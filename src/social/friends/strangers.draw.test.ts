/*
 * Opens the friend windows and the player card with strange names and checks with `expectToFit`
 * how each name is drawn. An entry of `places` opens one screen for a given friend, and the test
 * runs through the names for it. The pages get the stage as parent instead of the tab frame.
 */
import { beforeAll, test } from 'vitest';
import { openStageWithTables } from '../../battle/testStage';
import { stage } from '../../engine';
import { Protocol } from '../../net';
import { receive } from '../../net/testHandlers';
import { FriendVo, GameDataManager } from '../../state';
import type { Disposable } from '../../ui';
import { LookPlayerView } from '../cards/LookPlayerView';
import { FriendDetailVo } from '../FriendDetailVo';
import { strangeTexts } from '../strangeTexts';
import { expectToFit } from '../testNames';
import { FriendApplyMediator } from './FriendApplyMediator';
import { FriendBlackListMediator } from './FriendBlackListMediator';
import { FriendManageMediator } from './FriendManageMediator';
import { FriendPushMediator } from './FriendPushMediator';
import { GiveGiftMediator } from './GiveGiftMediator';

/**
 * Ten digits, to try the value labels with long numbers.
 */
const LONG = 2_000_000_000;
/**
 * The id has eight digits, the longest that the search window accepts.
 */
const player = { playerId: 99_999_999n, lv: 999, force: LONG, near: LONG };

beforeAll(openStageWithTables);

const places: Record<string, (friend: FriendVo) => Disposable> = {
  'the friends': () => new FriendManageMediator(stage).open(),
  'the applications': () => new FriendApplyMediator(stage).open(),
  'the black list': () => new FriendBlackListMediator(stage).open(),
  'the recommendations': (friend) => {
    // Opened first, because `initView` registers the handler that receives the batch.
    const window = new FriendPushMediator().open();
    receive(Protocol.RES_FRIEND_PUSH, { pushList: [friend] });
    return window;
  },
  'the gifts': (friend) => new GiveGiftMediator(friend).open(),
  'the card': ({ playerName }) =>
    new LookPlayerView(undefined, {
      lookType: 1,
      playerDetailInfo: Object.assign(new FriendDetailVo(), { ...player, playerName, clanName: playerName }),
    }).open(),
};

test.each(Object.entries(places))('in %s players’ names stay plain text and fit', (_, open) => {
  for (const playerName of Object.values(strangeTexts)) {
    const friend = Object.assign(new FriendVo(), { ...player, playerName });
    const { friendDic, friendApplyDic, blackListDic } = GameDataManager.ins;
    // Filled before opening, as the pages draw these lists in `initView`. The windows that don't
    // read them get the friend as an argument or in a message.
    for (const list of [friendDic, friendApplyDic, blackListDic]) list.set(friend.playerId, friend);
    const screen = open(friend);
    expectToFit(playerName);
    // Closed before the next name, so that the check sees one screen at a time.
    screen.dispose();
  }
});
