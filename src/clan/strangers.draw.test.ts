/*
 * Opens screens that show names chosen by players, and checks that unusual names are drawn as
 * plain text within their space. Each entry of `places` takes a name, opens its screen with that
 * name filled in and returns the screen. The test runs each entry with all of `strangeTexts`, one
 * screen at a time.
 */
import { beforeAll, test } from 'vitest';
import { openStageWithTables } from '../battle/testStage';
import { type ClansInfo, Protocol, type RankPlayerInfo } from '../net';
import { receive } from '../net/testHandlers';
import { RankMediator } from '../social/rank/RankMediator';
import { strangeTexts } from '../social/strangeTexts';
import { expectToFit } from '../social/testNames';
import { ClanApplyMediator } from './join/ClanApplyMediator';
import { ClanDetailMediator } from './join/ClanDetailMediator';
import { ClanLobbyMediator } from './lobby/ClanLobbyMediator';

/**
 * Ten digits, so that numbers take much room too, yet below the signed 32-bit limit of
 * 2,147,483,647.
 */
const LONG = 2_000_000_000;
const LEADER = 4;

beforeAll(openStageWithTables);

const clanOf = (name: string) =>
  ({ clansId: 99_999_999n, clansName: name, masterName: name, lv: 7, memberNum: 50, checkForce: LONG }) as ClansInfo;

const places = {
  'the clans to join': (name: string) =>
    new ClanApplyMediator(undefined, { joinTime: 0, clansInfoList: [clanOf(name)] }).open(),
  'a clan’s details': (name: string) => new ClanDetailMediator(undefined, clanOf(name)).open(),
  'the members': (name: string) => {
    // The screen has to be open before the member list is delivered, as the answer is meant for
    // its handlers.
    const screen = new ClanLobbyMediator(LEADER).open();
    receive(Protocol.RES_CLANS_MEMBER_LIST_INFO, {
      memberList: [{ playerId: 7n, playerName: name, job: 3, gx: LONG }],
    });
    return screen;
  },
  'the ranks': (name: string) => {
    const screen = new RankMediator(undefined).open();
    const player = { playerId: 7n, playerName: name, clanName: name, vipId: 16, num: LONG } as RankPlayerInfo;
    receive(Protocol.RES_FORCE_RANK, { selfRank: LONG, rankList: [player] });
    receive(Protocol.RES_CLANS_RANK, { selfRank: LONG, selfClans: clanOf(name), rankList: [clanOf(name)] });
    return screen;
  },
};

test.each(Object.entries(places))('in %s players’ names stay plain text and fit', (_, open) => {
  for (const name of Object.values(strangeTexts)) {
    const screen = open(name);
    expectToFit(name);
    // Closes the screen before the next name, so that the next check does not meet texts left from
    // this one.
    screen.dispose();
  }
});
