import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { type Plugin, preview } from 'vite';
import { release } from '../scripts/release.ts';
import { startServer } from '../server/main.ts';
import { enterGame } from '../server/testClient.ts';
import { RoleAttributeType } from '../src/core/enums/index.ts';
import type { News } from './visitor.ts';

const NAME = 'visitor';

/** A release that plays by itself, with a game server behind it. */
export interface House {
  /** The page's address for a visit that stays at the login for so long. */
  address(pause: number): string;
  /** Who is told where the visitor has come to; he waits for the answer. */
  hear: (news: News) => unknown;
  close(): Promise<void>;
}

/** Adds lines to the client's first module. */
const withLines = (...lines: string[]): Plugin => ({
  name: 'visitor',
  enforce: 'pre',
  transform: (code, id) => (id.endsWith('/src/main.ts') ? [code, ...lines].join('\n') : undefined),
});

const VISITOR = `import '../bench/visitor.ts';`;
/** The tour knows all screens; it is loaded when it is asked for. */
const TOUR = `globalThis.loadTour = () => import('../bench/tour.ts');`;

/** The last step of the new player's guide, whose veil takes all taps before it. */
const GUIDE_OVER = 140;

/** Somebody who has seen all tabs. */
async function welcome(port: number, world: Awaited<ReturnType<typeof startServer>>['world']): Promise<void> {
  (await enterGame(port, NAME)).close();
  const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID, GUIDEID } = RoleAttributeType;
  const player = world.all.find(({ state }) => state.name === NAME);
  const progress = { [LV]: 40, [MAP_MAX_ID]: 1003, [MAP_SCENE_MAX_ID]: 10025, [GUIDEID]: GUIDE_OVER };
  world.serve(player, () => Object.assign(player?.state.attributes ?? {}, progress));
}

export async function openHouse({ hasTour = false } = {}): Promise<House> {
  const [site, players] = ['site-', 'players-'].map((name) => mkdtempSync(join(tmpdir(), name))) as [string, string];
  await release(site, [withLines(VISITOR, ...(hasTour ? [TOUR] : []))]);
  const game = await startServer({ port: 0, folder: players, seed: 7 });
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
  const page = await preview({ appType: 'mpa', build, preview: { port: 0 }, logLevel: 'error', plugins: [listening] });
  const house: House = {
    address: (pause) => `${page.resolvedUrls?.local[0]}?account=${NAME}&pause=${pause}`,
    hear: () => {},
    async close() {
      await Promise.all([page.close(), game.stop()]);
      for (const folder of [site, players]) rmSync(folder, { recursive: true, force: true });
    },
  };
  return house;
}

/** A visit that has not come to its end by then never will. */
const PATIENCE = 180_000;

/** Lets a visitor play, and answers what was seen at each of his places. */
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
