import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { type Plugin, preview } from 'vite';
import { release } from '../scripts/release.ts';
import { startServer } from '../server/startServer.ts';
import { enterGame } from '../server/testClient.ts';
import { RoleAttributeType } from '../src/core/enums/index.ts';
import type { News } from './visitor.ts';

const NAME = 'visitor';

/** A release whose page plays by itself, and the game server behind it. */
export interface House {
  /** Address of the page. The visitor waits at the login for `pause` milliseconds. */
  address(pause: number): string;
  /** Called at each stage of a visit. The visitor waits until it has finished. */
  hear: (news: News) => unknown;
  close(): Promise<void>;
}

/** Appends lines to the client's entry module. */
const withLines = (...lines: string[]): Plugin => ({
  name: 'visitor',
  enforce: 'pre',
  transform: (code, id) => (id.endsWith('/src/main.ts') ? [code, ...lines].join('\n') : undefined),
});

const VISITOR = `import '../bench/visitor.ts';`;
/** The tour imports all screens, so it is loaded on demand. */
const TOUR = `globalThis.loadTour = () => import('../bench/tour.ts');`;

/** Last step of the new player's guide. Before it the guide blocks taps. */
const GUIDE_OVER = 140;

/** Creates a player who is past the guide and has unlocked all tabs. */
async function welcome(port: number, world: Awaited<ReturnType<typeof startServer>>['world']): Promise<void> {
  (await enterGame(port, NAME)).close();
  const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID, GUIDEID } = RoleAttributeType;
  const player = world.all.find(({ state }) => state.name === NAME);
  const progress = { [LV]: 40, [MAP_MAX_ID]: 1003, [MAP_SCENE_MAX_ID]: 10025, [GUIDEID]: GUIDE_OVER };
  world.runTransaction(player, () => Object.assign(player?.state.attributes ?? {}, progress));
}

export async function openHouse({ hasTour = false } = {}): Promise<House> {
  const site = mkdtempSync(join(tmpdir(), 'site-'));
  await release(site, [withLines(VISITOR, ...(hasTour ? [TOUR] : []))]);
  const game = await startServer({ port: 0, seed: 7 });
  await welcome(game.port, game.world);
  const settings = { gate: { host: '', port: game.port }, collection: { host: '', port: 0 } };
  writeFileSync(join(site, 'settings.json'), JSON.stringify(settings));

  const listening: Plugin = {
    name: 'listening',
    configurePreviewServer: ({ middlewares }) => {
      middlewares.use('/told', async (request: IncomingMessage, response) => {
        await house.hear(JSON.parse(await text(request)));
        response.end();
      });
    },
  };
  const build = { outDir: site };
  const page = await preview({ build, preview: { port: 0 }, logLevel: 'error', plugins: [listening] });
  const house: House = {
    address: (pause) => `${page.resolvedUrls?.local[0]}?account=${NAME}&pause=${pause}`,
    hear: () => {},
    async close() {
      await Promise.all([page.close(), game.stop()]);
      rmSync(site, { recursive: true, force: true });
    },
  };
  return house;
}

/** Maximum duration of a visit. */
const PATIENCE = 180_000;

/** Runs a visit, and returns what `look` returned at each of its stages. */
export async function visit<T>(
  house: House,
  open: () => unknown,
  look: (news: News) => T,
  patience = PATIENCE,
): Promise<Record<string, Awaited<T>>> {
  const seen: Record<string, Awaited<T>> = {};
  await new Promise<void>((done, fail) => {
    const timer = setTimeout(() => fail(new Error(`the visit ended after: ${Object.keys(seen)}`)), patience);
    house.hear = async (news) => {
      seen[news.place] = await look(news);
      if (news.place !== 'end') return;
      clearTimeout(timer);
      done();
    };
    Promise.resolve(open()).catch(fail);
  });
  return seen;
}
