/*
 * Fights a stage of the expedition with a single suitable dragon, whose strength of 999_999 or 1
 * settles the result. `comeWith` hands that strength to `arm`, which prepares the dragon on the
 * server, and `attack` then chooses it on the page. Chests and messages on the map show whether
 * the stage was won.
 */
import { expect, test } from 'vitest';
import { createDragon, refreshForce } from '../../server/rules/dragons.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { fightMode } from '../fightMode.ts';
import { Game } from '../game.ts';

const { LV, EXPEDITION_COIN, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();

const { comeWith, goHome } = fightMode(game, {
  building: 'btn_Expedition',
  sign: 'btn_Back',
  exit: 'btn_Back',
  fighter: { [LV]: 40, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10035 },
  /** Only one dragon has the required level. */
  arm(player, strength) {
    const pet = createDragon(player, { configId: 110000003, lv: 30 });
    // Attack and health get the same value, so a strong dragon both hits hard and survives, and a
    // weak one does neither.
    Object.assign(pet.attInfo ?? {}, { atk: strength, hp: strength });
    player.state.pets.push(pet);
    // Comes after the push, so that the new dragon is among those counted.
    refreshForce(player);
  },
});

/** Starts a fight with the only dragon. */
async function attack(): Promise<void> {
  await game.tap('spr_Info');
  await game.tap('btn_ChangeArr');
  await game.sees('pan_Dragons');
  await game.tapCell('pan_Dragons', 0);
  // One of five places is filled, which confirms the choice before it is submitted.
  await game.reads('1/5');
  await game.tap('btn_Sure');
  await game.tap('btn_Challenge');
  await game.misses('btnHome');
}

test('a stage is won and its chest is claimed', async () => {
  await comeWith('traveller', 999_999);
  await attack();
  await game.skipFight('pan_win');
  await game.tap('btn_Sure');
  await game.tap('img_0');
  await game.reads('您获得了远征币*35');
  // The balance equals the chest's 35 coins, so nothing else has paid any and the chest paid once.
  expect(game.player?.attribute(EXPEDITION_COIN)).toBe(35);
  // The second stage hasn't been won, so its chest shows its contents of 40 coins instead of
  // paying them.
  await game.tap('img_1');
  await game.reads('远征币 40');
  await game.tap('btn_OK');
  await goHome();
});

test('a lost fight keeps the stage, and the dead dragon leaves the lineup', async () => {
  await comeWith('loser', 1);
  await attack();
  await game.skipFight('pan_lose');
  await game.tap('btn_Sure');
  await game.tap('spr_Info');
  // No dragon is chosen again after the defeat, and the request to select one shows that the
  // lineup is empty.
  await game.tap('btn_Challenge');
  await game.reads('请选择上阵宠物');
  await game.tap('btn_Close');
  await goHome();
});

test('losing the connection during a fight doesn’t change its result', async () => {
  await comeWith('offline', 999_999);
  await attack();
  game.server.disconnect();
  await game.tap('btnConfirSure');
  await game.play(game.player?.state.name ?? '');
  await game.enter('btn_Expedition', 'btn_Back');
  // The chest can be claimed after the new login, so the victory was recorded without the page.
  await game.tap('img_0');
  await game.reads('您获得了远征币*35');
  await goHome();
});
