import type { Request } from 'playwright';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { createEquip } from '../../server/rules/equipment.ts';
import { give, goodsOf } from '../../server/rules/rewards.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { LV, GOLD, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
// Pictures are compared, so this file needs a page with all pixels, and a server whose clock stands still: it would send
// notices and chat lines between two pictures.
const game = await Game.open({ isSharp: true }, { hasClock: false });
const { site } = game;

// Timers wait while the game is frozen, because the idle fight and its rain follow the wall clock.
await site.page.addInitScript(`{
  const { setTimeout, setInterval } = globalThis;
  globalThis.setTimeout = (fn, ms) => setTimeout(function call() {
    if (globalThis.isFrozen) setTimeout(call, 50);
    else fn();
  }, ms);
  globalThis.setInterval = (fn, ms) => setInterval(() => globalThis.isFrozen || fn(), ms);

  // Counts the images that are being decoded. A worker's last message about one says whether it is complete.
  globalThis.decoding = 0;
  const { postMessage } = Worker.prototype;
  Worker.prototype.postMessage = function (...message) {
    globalThis.decoding++;
    postMessage.apply(this, message);
  };
  globalThis.Worker = class extends Worker {
    constructor(...source) {
      super(...source);
      this.addEventListener('message', ({ data }) => typeof data[1] === 'boolean' && globalThis.decoding--);
    }
  };
}`);

/** Files that the page is still loading. */
const loading = new Set<Request>();
const hasAll = async () => loading.size === 0 && (await site.page.evaluate('decoding')) === 0;
site.page.on('request', (request) => loading.add(request));
site.page.on('requestfinished', (request) => loading.delete(request));
site.page.on('requestfailed', (request) => loading.delete(request));

afterAll(() => game.close());

beforeAll(() =>
  game.comeBack('painter', { [LV]: 40, [GOLD]: 20_000, [MAP_MAX_ID]: 1003, [MAP_SCENE_MAX_ID]: 10025 }, (player) => {
    give(player, goodsOf('401041001,2'));
    player.state.equips = Array.from({ length: 12 }, () => createEquip(player, 414100011));
  }),
);

/** Freezes the game, so that two screenshots can be compared. */
const freeze = (isFrozen: boolean) =>
  site.page.evaluate(`import('/src/engine/index.ts').then(({ frames }) => {
    globalThis.isFrozen = ${isFrozen};
    frames.${isFrozen ? 'manual' : 'automatic'}();
  })`);

async function picture(): Promise<Buffer> {
  await site.page.evaluate(`import('/src/engine/index.ts').then(async ({ stage, frames }) => {
    let isRendered = false;
    stage.afterRender(() => { isRendered = true; });
    while (!isRendered) {
      frames.step(0);
      await new Promise(requestAnimationFrame);
    }
  })`);
  return sharp(await site.page.screenshot({ scale: 'css' }))
    .removeAlpha()
    .raw()
    .toBuffer();
}

/** Phones take the graphics memory from a game in the background. */
const loseContext = () =>
  site.page.evaluate(`import('/src/engine/index.ts').then(async ({ stage }) => {
    const context = stage.canvas.getContext('webgl2').getExtension('WEBGL_lose_context');
    const nextEvent = (type) => new Promise((next) => stage.canvas.addEventListener(type, () => requestAnimationFrame(next), { once: true }));
    const lost = nextEvent('webglcontextlost');
    context.loseContext();
    await lost;
    const restored = nextEvent('webglcontextrestored');
    context.restoreContext();
    await restored;
  })`);

/** Share of visibly different pixels. */
function difference(a: Buffer, b: Buffer): number {
  let count = 0;
  for (let i = 0; i < a.length; i += 3) {
    const most = Math.max(...[0, 1, 2].map((k) => Math.abs((a[i + k] ?? 0) - (b[i + k] ?? 0))));
    if (most > 24) count++;
  }
  return count / (a.length / 3);
}

/** Freezes a screen once everything has loaded. */
async function freezeWhenLoaded(): Promise<Buffer> {
  for (;;) {
    await site.rest(1500);
    await freeze(true);
    await game.until('all pictures', hasAll);
    const before = await picture();
    await site.rest(300);
    if (difference(before, await picture()) === 0) return before;
    await freeze(false);
  }
}

/** Tabs and screens, each with a control that shows that it has opened. */
const tabs = {
  btnHome: 'sprElements',
  btnWorldMap: 'imgBlock0',
  btnBattle: 'btnGrow',
  btnHero: 'btn_switchBoard',
  btnBag: 'clip_Equip',
};
const screens = { ArenaMediator: 'lab_CurRankVal', ActivityMediator: 'list_award', GachaMediator: 'btnElites' };

test('full screens look the same after the graphics context was lost and restored', async () => {
  const differences: Record<string, number> = {};
  const compare = async (name: string, control: string) => {
    await game.sees(control);
    const before = await freezeWhenLoaded();
    await loseContext();
    differences[name] = difference(before, await picture());
    await freeze(false);
  };
  for (const [tab, control] of Object.entries(tabs)) {
    await game.tap(tab);
    await compare(tab, control);
  }
  for (const [screen, control] of Object.entries(screens)) {
    await site.openScreen(screen);
    await compare(screen, control);
  }
  expect(Object.entries(differences).filter(([, share]) => share > 0.001)).toEqual([]);
});
