/*
 * Plays short hand-built fight logs on a fight screen under a test clock and checks the time of
 * each action, the floating numbers, the report lines and the HP events. The small builders make
 * the log entries, `fightOf` wraps them in a log, and `screen.receive` hands it to the playback.
 * `turnOf` then steps the clock until a given fighter's turn is announced, so most logs close with
 * an idle entry whose turn marks the end of what is tested. The screen is new for each test, but
 * the clock and the battle report are shared, so tests that read the report empty it first.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { BattleType, EventManager, BattleReportDataType as Line, SkillEffect } from '../../core';
import type { TestClock } from '../../engine/testClock';
import type { AtkInfo, BuffInfo, FightLogInfo, SpriteInfo } from '../../net';
import { ConfigManager } from '../../tables';
import { BaseRole } from '../display';
import { BattleReportData } from '../report/BattleReportData';
import { FightScreen, filesArrive, prepareFights } from '../testStage';

/**
 * The first two fight on the challengers' side and the third on the other; the last is in neither
 * list of `fightOf`.
 */
const [DRAGON, FRIEND, FOE, STRANGER] = [1n, 2n, 11n, 99n];
const { TYPE19: POISON, TYPE24: CONFUSION, TYPE29: SHIELD, TYPE66: DODGE, TYPE67: RESISTANCE } = SkillEffect;
/**
 * Where a hit with skill 1 is reported as HURT, the tests expect a SKILL line for this one.
 */
const UNKNOWN_SKILL = 7;

let clock: TestClock;
let screen: FightScreen;

beforeAll(async () => {
  clock = await prepareFights();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
beforeEach(() => {
  screen = new FightScreen(1.5);
});
afterEach(() => screen.dispose());

/**
 * `hp` is what the fighter has left after the entry, not the damage. A `skillId` of 0 makes an
 * entry without an action.
 */
const sprite = (fighterId: bigint, about: Partial<SpriteInfo> = {}): SpriteInfo => ({
  fighterId,
  skillId: 0,
  hp: 1000,
  mp: 0,
  buffList: [],
  ...about,
});
const buff = (type: number, value = 50): BuffInfo => ({ type, value, num: 1 });
const action = (atk: SpriteInfo, enemyList: SpriteInfo[] = [], about: Partial<AtkInfo> = {}): AtkInfo => ({
  isCrit: false,
  atk,
  friendList: [],
  enemyList,
  ...about,
});

/** Two fire dragons against a monster of wind; all have 1000 hit points. */
function fightOf(atkList: AtkInfo[], fightType = BattleType.PVE_BOSS): FightLogInfo {
  // The source types choose the style of the damage numbers: 1 attacking 3 is the pairing for
  // which the tests expect the STRONG font.
  const pet = (petId: bigint, configId: number, sourceType: number) => ({
    petId,
    configId,
    sourceType,
    suitId: 0,
    maxHp: 1000,
    image: 11,
    hp: 1000,
  });
  // The first row of each table will do, because the tests depend on no particular dragon or
  // monster.
  const [dragon = 0] = ConfigManager.ins.heroTypeDic.keys.map(Number);
  const [monster = 0] = ConfigManager.ins.enemyPropertyDic.keys.map(Number);
  return {
    logId: 1n,
    isWin: true,
    fightType,
    challengePetList: [pet(DRAGON, dragon, 1), pet(FRIEND, dragon, 1)],
    toChallengePetList: [pet(FOE, monster, 3)],
    vsList: [{ atkList, spriteList: [] }],
  };
}

/** Plays until the fighter's turn and returns the time it took. */
async function turnOf(fighter: bigint): Promise<number> {
  // An owner of its own lets `removeOwner` take away just this handler.
  const listener = {};
  let isTurn = false;
  EventManager.ins.addEvent(EventManager.PVE_BOSS_BLOOD_ATK_UPDATE, listener, ({ atkId }) => {
    // The flag stays set even if another fighter's turn follows within the same clock step. The
    // event carries ids as strings.
    isTurn ||= atkId === String(fighter);
  });
  let time = 0;
  // The limit of 20 seconds of clock time ends the loop if the turn never comes. Time counts in
  // steps of 10 ms, and files get a chance to arrive after each step.
  for (; !isTurn && time < 20_000; time += 10) {
    clock.step(10);
    await filesArrive();
  }
  EventManager.ins.removeOwner(listener);
  return time;
}

const blow = (about: Partial<SpriteInfo> = {}) => sprite(DRAGON, { skillId: 1, ...about });
/**
 * With 848 of 1000 hit points left, the damage is 152, which the tests expect as "-152".
 */
const hurt = sprite(FOE, { hp: 848 });

// `ms` is the sum of the steps in their order. For the first case that is 200 + 533 + 100 = 833,
// so a measured time from 823 up to, but not including, 883 passes.
test.each([
  { name: 'a blow: run, strike and return', of: action(blow(), [hurt]), ms: 200 + 533 + 100 },
  {
    name: 'a skill without other targets is cast from the own position',
    of: action(blow({ skillId: UNKNOWN_SKILL })),
    ms: 533 + 333,
  },
  {
    name: 'confused fighters attack from their own position',
    of: action(blow({ buffList: [buff(CONFUSION)] }), [hurt]),
    ms: 200 + 533 + 333,
  },
  { name: 'an entry without an action takes no time', of: action(sprite(DRAGON)), ms: 0 },
  { name: 'an unknown fighter takes no time', of: action(sprite(STRANGER, { skillId: 1 }), [hurt]), ms: 0 },
  {
    name: 'a fighter killed by poison does not attack',
    of: action(sprite(DRAGON, { hp: 0, buffList: [buff(POISON)] })),
    ms: 0,
  },
  { name: 'a fighter killed by its own attack does not return', of: action(blow({ hp: 0 }), [hurt]), ms: 200 + 333 },
])('$name', async ({ of, ms }) => {
  // The friend's entry has no action; its turn only shows that the tested one is over.
  screen.receive(fightOf([of, action(sprite(FRIEND))]));
  await turnOf(of.atk?.fighterId ?? 0n);
  const time = ms > 0 ? await turnOf(FRIEND) : 0;
  // Every wait ends with a frame.
  expect(time).toBeGreaterThanOrEqual(ms - 10);
  expect(time).toBeLessThan(ms + 50);
});

/**
 * Only the font picture of a style is compared, not its background or digit sheet.
 */
const [PLAIN, CRITICAL, STRONG] = ['common', 'crit', 'suppress'].map((name) => `main/font_${name}.png`);
const { SKILL, HURT, SELF_HURT, BUFF, CURE, BATTLE_DIE, RELIFE } = Line;

// `numbers` holds the text and font of each floating number and `lines` the kinds of report
// entries, both in order of appearance. In the last case the attacker drops from 1000 to 900, so
// its own "-100" comes before the "-152" of its target.
test.each([
  { name: 'fire burns wind', of: action(blow(), [hurt]), numbers: [['-152', STRONG]], lines: [HURT] },
  {
    name: 'a critical hit has its own style',
    of: action(blow(), [hurt], { isCrit: true }),
    numbers: [['-152', CRITICAL]],
    lines: [HURT],
  },
  {
    name: 'a skill that kills',
    of: action(blow({ skillId: UNKNOWN_SKILL }), [sprite(FOE, { hp: 0 })]),
    numbers: [['-1000', STRONG]],
    lines: [SKILL, BATTLE_DIE],
  },
  {
    name: 'a blow that a shield holds',
    of: action(blow(), [sprite(FOE, { buffList: [buff(SHIELD)] })]),
    numbers: [['-0', PLAIN]],
    lines: [],
  },
  { name: 'a dodge', of: action(blow(), [sprite(FOE, { buffList: [buff(DODGE)] })]), numbers: [], lines: [BUFF] },
  {
    name: 'a resisted effect',
    of: action(blow({ skillId: UNKNOWN_SKILL }), [sprite(FOE, { buffList: [buff(RESISTANCE)] })]),
    numbers: [],
    lines: [BUFF],
  },
  {
    name: 'a blow that falls back',
    of: action(blow({ hp: 900 }), [hurt]),
    numbers: [
      ['-100', PLAIN],
      ['-152', STRONG],
    ],
    lines: [SELF_HURT, HURT],
  },
])('$name', async ({ of, numbers, lines }) => {
  // Without a replacement the real method still runs; the spy only records its arguments.
  const thrown = vi.spyOn(BaseRole.prototype, 'showFloatFont');
  const { reportVos } = BattleReportData.ins;
  // Emptied in place, because the playback appends to this same array.
  reportVos.length = 0;
  screen.receive(fightOf([of, action(sprite(FRIEND))]));
  await turnOf(FRIEND);
  // The first argument is the text and the fourth the font; the two between them are skipped.
  expect(thrown.mock.calls.map(([text, , , font]) => [text, font])).toEqual(numbers);
  expect(reportVos.map(({ type }) => type)).toEqual(lines);
  thrown.mockRestore();
});

// The foe takes all 1000 hit points of the dragon, the friend revives it with 400, and poison of
// 500 strikes it before its own attack.
test('a revived fighter has new hit points; damage over time shows before the attack', async () => {
  const updates: object[] = [];
  const listener = {};
  EventManager.ins.addEvent(EventManager.PVE_BOSS_BLOOD_UPDATE, listener, (update) => updates.push(update));
  const { reportVos } = BattleReportData.ins;
  reportVos.length = 0;
  const heal = action(sprite(FRIEND, { skillId: UNKNOWN_SKILL }), [], { friendList: [sprite(DRAGON, { hp: 400 })] });
  const bitten = action(blow({ hp: 400, buffList: [buff(POISON, 500)] }), [sprite(FOE)]);
  screen.receive(
    fightOf([action(sprite(FOE, { skillId: 1 }), [sprite(DRAGON, { hp: 0 })]), heal, bitten, action(sprite(FRIEND))]),
  );
  // The friend has two entries, the healing and the closing one, so the log is only through at its
  // second turn.
  await turnOf(FRIEND);
  await turnOf(FRIEND);
  EventManager.ins.removeOwner(listener);
  const ofDragon = updates.filter((update) => 'defId' in update && update.defId === String(DRAGON));
  // The death is 0 - 1000 = -1000 and the revival 400 / 1000 = 0.4. Poison of 500 would take the
  // bar below zero, so it stops at 0.01, while `hurtPercent` keeps the full 500 / 1000 = 0.5.
  expect(ofDragon).toMatchObject([
    { hurt: -1000, percent: 0 },
    { hurt: 400, percent: 0.4, isRelife: true },
    // Poison never empties the bar of a living fighter.
    { hurt: -500, percent: 0.01, hurtPercent: 0.5 },
    { hurt: 0, percent: 0.01 },
  ]);
  // The deadly blow gives the first two lines, the revival the next two and the poison the last.
  expect(reportVos.map(({ type }) => type)).toEqual([HURT, BATTLE_DIE, RELIFE, CURE, BUFF]);
});

test('a fighter that fell at the enemy is revived in its own place', async () => {
  const heal = action(sprite(FRIEND, { skillId: UNKNOWN_SKILL }), [], { friendList: [sprite(DRAGON, { hp: 400 })] });
  screen.receive(fightOf([action(blow({ hp: 0 }), [hurt]), heal, action(sprite(FOE))]));
  const dragon = screen.cast?.heroes[0];
  // The coordinates are copied now, because the figure itself moves during the fight.
  const place = { x: dragon?.x, y: dragon?.y };
  await turnOf(FRIEND);
  // At the friend's turn the dragon still lies where it fell; the revival has to bring it back
  // before the foe's turn.
  expect(dragon).not.toMatchObject(place);
  await turnOf(FOE);
  expect(dragon).toMatchObject(place);
});

test('the report of a skill lists only the buffs that it has caused', async () => {
  const { reportVos } = BattleReportData.ins;
  reportVos.length = 0;
  const log = fightOf([
    action(blow({ skillId: UNKNOWN_SKILL }), [sprite(FOE, { hp: 900, buffList: [buff(SHIELD), buff(POISON)] })]),
    action(sprite(FOE, { skillId: UNKNOWN_SKILL, hp: 900, buffList: [buff(CONFUSION)] })),
    action(blow({ skillId: UNKNOWN_SKILL }), [sprite(FOE, { hp: 800, buffList: [buff(CONFUSION)] })]),
    action(sprite(FRIEND)),
  ]);
  // The foe starts with a shield, so the first skill is credited with the poison only. The
  // confusion already appears in the foe's own entry, so the second skill has caused nothing.
  log.vsList[0]?.spriteList.push(sprite(FOE, { buffList: [buff(SHIELD)] }));
  screen.receive(log);
  await turnOf(FRIEND);
  const lines = reportVos.filter(({ type }) => type === SKILL);
  expect(lines.map(({ buffInfos }) => buffInfos.map(({ type }) => type))).toEqual([[POISON], []]);
});

test('poison adds up, and hit points only rise with healing', async () => {
  const shares: unknown[] = [];
  const listener = {};
  EventManager.ins.addEvent(EventManager.PVE_BOSS_BLOOD_UPDATE, listener, ({ defId, percent }) => {
    if (defId === String(DRAGON)) shares.push(percent);
  });
  // `hp` is the value stated by the log, which leaves out the poison of 100 that the bar loses in
  // addition.
  const poisoned = (hp: number) => action(blow({ hp, buffList: [buff(POISON, 100)] }), [sprite(FOE)]);
  const struck = action(sprite(FOE, { skillId: 1 }), [sprite(DRAGON, { hp: 950 })]);
  const heal = action(sprite(FRIEND, { skillId: UNKNOWN_SKILL }), [], { friendList: [sprite(DRAGON, { hp: 1050 })] });
  screen.receive(fightOf([poisoned(1000), poisoned(1000), struck, poisoned(950), heal, action(sprite(FRIEND))]));
  await turnOf(FRIEND);
  await turnOf(FRIEND);
  EventManager.ins.removeOwner(listener);
  // Each poisoned entry gives two updates, one for the poison and one that must not raise the bar
  // again: 0.9 stays 0.9 although the log says 1000. The blow from 1000 to 950 takes 0.05 from
  // 0.8, and healing from 950 to 1050 adds 0.1 to 0.65.
  expect(shares).toEqual([0.9, 0.9, 0.8, 0.8, 0.75, 0.65, 0.65, 0.75]);
});
