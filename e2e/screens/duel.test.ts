/*
 * Plays duels between the page's player and a resident of the world, started from either side,
 * with strength deciding the winner. The resident's moves are made by calling the duel rules on
 * the server, except in the first test, where it accepts by itself. Starting from 100 gems, a won
 * gem duel leaves 108 and a lost one 90.
 */
import { expect, test, vi } from 'vitest';
import type { Player } from '../../server/Player.ts';
import { accept, cancel, invite, Stake } from '../../server/rules/duels.ts';
import { strengthen } from '../../server/testWorld.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { LV, GEMS, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

/** Position of the invitation button. */
const INVITATION = [54, 500] as const;

const comeWith = (name: string, strength: number) =>
  game.comeBack(name, { [LV]: 20, [GEMS]: 100, [MAP_SCENE_MAX_ID]: 10012 }, (player) => strengthen(player, strength));

/**
 * Picks the first resident in the world's list, so repeated calls concern the same rival as long
 * as that order stays. It goes through `edit` because the duel rules change the player.
 */
const residentOf = ({ world }: Player) => world.edit(world.all.find((one) => one.isResident)?.id ?? 0n) as Player;

/** Lets a resident offer a duel, and opens the invitation. */
async function openInvitation(stake = Stake.GEMS): Promise<void> {
  game.change((player) => invite(residentOf(player), player, stake));
  const isShown = `import('/src/ui/index.ts').then((ui) => ui.NoticeBtnViewMgr.ins.btnPK.visible)`;
  // The invitation has to reach the client before the tap, which goes to a fixed position and
  // would otherwise hit whatever lies there.
  await expect.poll(() => site.page.evaluate(isShown)).toBe(true);
  await site.tapAt(...INVITATION);
}

async function goHome(): Promise<void> {
  await game.tap('btnSure');
  await game.tap('btnHome');
  await game.sees('btnMail');
  expect(site.faults).toEqual([]);
}

test('a resident accepts a duel and loses it', async () => {
  await comeWith('duellist', 999_999);
  await game.tap('btn_rank');
  await game.tapCell('list_rank', 1, 'head');
  await game.tap('btnPK');
  // The countdown lasts until the resident accepts.
  const residents = vi.spyOn(game.server.world.clockChance, 'onceIn').mockReturnValue(false);
  await game.tap('btnGems');
  await game.sees('btnGiveup');
  // The countdown has been seen, so the resident may accept from now on. Had it been able to
  // earlier, the button might have vanished before the check.
  residents.mockRestore();
  await game.reads('钻石*8');
  // The winner gains 8 gems for a deposit of 10, so 100 becomes 108.
  expect(game.player?.attribute(GEMS)).toBe(108);
  await goHome();
});

test('an invitation is accepted and the duel is lost', async () => {
  await comeWith('offered', 1);
  await openInvitation();
  await game.reads('x10');
  await game.tap('btnAccess');
  await game.reads('钻石*10');
  // The loser pays the full deposit: 100 - 10 = 90.
  expect(game.player?.attribute(GEMS)).toBe(90);
  await goHome();
});

test('an open invitation closes when its challenger changes the deposit', async () => {
  await comeWith('careful', 1);
  await openInvitation(Stake.NOTHING);
  await game.sees('btnAccess');
  game.change((player) => {
    const rival = residentOf(player);
    // The second argument names the challenger whose invitation ends. The old invitation is
    // withdrawn before the new one is made, both within one change.
    cancel(rival, rival.id);
    invite(rival, player, Stake.GEMS);
  });
  await game.misses('btnAccess');
  // Here the invited player ends the rival's invitation, so that it isn't left pending for the
  // tests that follow.
  game.change((player) => cancel(player, residentOf(player).id));
  expect(site.faults).toEqual([]);
});

test('a duel that begins while the activity centre is open closes it', async () => {
  await comeWith('spender', 999_999);
  await game.tap('btn_activity');
  await game.sees('m_list');
  // Offering and accepting in one change begins the duel without any step on the page, while the
  // activity screen still covers it.
  game.change((player) => {
    const rival = residentOf(player);
    invite(player, rival, Stake.NOTHING);
    accept(rival, player.id);
  });
  await game.misses('m_list');
  await game.reads('恭喜您获胜赢得了比赛');
  await goHome();
});

test('losing the connection during a duel doesn’t change its result', async () => {
  await comeWith('offline', 999_999);
  await openInvitation();
  await game.tap('btnAccess');
  // Once the home button has gone the duel is under way, so the disconnection falls into it and
  // not before it.
  await game.misses('btnHome');
  game.server.disconnect();
  await game.tap('btnConfirSure');
  await game.play(game.player?.state.name ?? '');
  // The gain of 8 gems is there although the page wasn't connected to see the end.
  expect(game.player?.attribute(GEMS)).toBe(108);
  await game.sees('btnMail');
  expect(site.faults).toEqual([]);
});
