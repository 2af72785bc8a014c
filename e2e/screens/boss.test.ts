/*
 * Attacks the boss of the last map during a raid and checks what happens when the boss dies, the
 * raid ends or the connection is lost. Before each test the clock moves on to the next day's raid,
 * so no test depends on the boss of the one before. The tests share one path: come with a chosen
 * attack value, visit the boss, attack, and confirm the end of the fight.
 */
import { beforeEach, expect, test } from 'vitest';
import { fight, sideOf } from '../../server/rules/fights.ts';
import { TalentSet } from '../../server/rules/talents.ts';
import { BattleType, RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

const HOUR = 3_600_000;
const hunter = { [LV]: 20, [MAP_MAX_ID]: 1003, [MAP_SCENE_MAX_ID]: 10027 };

/** Each test starts with the next day's raid. */
beforeEach(() => game.passTo(36));

const comeWith = (name: string, atk: number) =>
  game.comeBack(name, hunter, ({ state }) => {
    // The attack value decides whether the boss falls: 99_999_999 kills it in one fight, while 100
    // leaves it alive. A dragon without `attInfo` stays as it is, since the values then go to an
    // object that is thrown away.
    for (const pet of state.pets) Object.assign(pet.attInfo ?? {}, { atk, hp: 999_999 });
  });

/** Opens the boss of the last map. */
async function visit(): Promise<void> {
  await game.tap('btnWorldMap');
  await game.reaches('imgBlock0');
  await game.sees('img_BossHead');
  await site.tap('img_BossHead');
  await game.reads('撼山·暴龙王');
}

async function attack(): Promise<void> {
  await game.tap('btn_Challeng');
  await game.tap('btnConfirSure');
  // The fight has replaced the village once the tabs are gone. `endFight` waits for them to
  // return.
  await game.misses('btnHome');
}

async function endFight(): Promise<void> {
  await game.reads('战斗完成！');
  await game.tap('btnConfirSure');
  await game.sees('btnHome');
}

test('killing a boss brings its reward by mail', async () => {
  await comeWith('slayer', 99_999_999);
  await visit();
  await attack();
  await endFight();
  // The boss is dead now, so a second attack must be refused with a message instead of starting a
  // fight.
  await game.tap('btn_Challeng');
  await game.tap('btnConfirSure');
  await game.reads('Boss 已被击败，不能战斗！');
  await game.tap('btnConfirSure');
  await game.tap('btn_Exit');
  await game.tap('btnHome');
  await game.enter('btnMail', 'list_Mails');
  await game.tapWords('巨兽终结者');
  await game.tap('btn_Get');
  await game.reads('你获得了:生肉×1');
  expect(site.faults).toEqual([]);
});

test('attacks count until the raid ends', async () => {
  await comeWith('hunter', 100);
  await visit();
  await game.tap('btn_RankShow');
  await game.sees('lab_MyDamage');
  // Before the first attack the label shows -1, so a value above 0 later proves that the damage
  // was counted.
  expect(await site.read('lab_MyDamage', 'text')).toBe('-1');
  await game.tap('btn_Exit');
  await attack();
  await endFight();
  await game.reads('剩余战斗次数 ：2');
  await game.tap('btn_RankShow');
  await game.sees('lab_MyDamage');
  expect(Number(await site.read('lab_MyDamage', 'text'))).toBeGreaterThan(0);
  // The raid ends while its screen is open, which must show this without being opened again.
  game.pass(HOUR);
  await game.reads('Boss挑战结束');
  await game.misses('btn_Challeng');
  await game.misses('img_BossHead');
  await game.tap('btnHome');
  await game.sees('btnMail');
  expect(site.faults).toEqual([]);
});

test('a fight that outlasts the raid still ends, and the next one starts', async () => {
  await comeWith('late', 100);
  await visit();
  await attack();
  game.change((player) => {
    const [rival] = game.server.world.all;
    // This is the server's `fight`, which adds a second fight while the page still shows the one
    // against the boss.
    if (rival) fight(player, BattleType.PVP_FRIEND, sideOf(rival, TalentSet.PVP));
  });
  // Now the raid ends too. The boss fight must still finish first, and only then does the other
  // one follow.
  game.pass(HOUR);
  await game.reads('战斗完成！');
  await game.tap('btnConfirSure');
  await game.skipFight('btn_Sure');
  await game.tap('btn_Sure');
  await game.tap('btnHome');
  await game.sees('btnMail');
  // The server may hear of the end later than the page shows it, so this is polled. A fight left
  // in the list would fail the test.
  await expect.poll(() => game.player?.state.fights).toEqual([]);
  expect(site.faults).toEqual([]);
});

test('losing the connection during a fight costs only that fight', async () => {
  await comeWith('offline', 100);
  await visit();
  await attack();
  game.server.disconnect();
  await game.tap('btnConfirSure');
  await game.play(game.player?.state.name ?? '');
  await visit();
  // The attack was used up although its end was never seen, and the player can still visit the
  // boss.
  await game.reads('剩余战斗次数 ：2');
  await game.tap('btn_Exit');
  await game.tap('btnHome');
  await game.sees('btnMail');
  expect(site.faults).toEqual([]);
});
