import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type RunningServer, startServer } from '../server/main.ts';
import { enterGame, PASSWORD } from '../server/testClient.ts';
import type { RoleAttributeType } from '../src/core/enums/index.ts';
import { Site } from './site.ts';

const PATIENCE = 60_000;

/** The whole client against a server of its own, played by taps. */
export class Game {
  private constructor(
    readonly site: Site,
    readonly server: RunningServer,
    private readonly folder: string,
  ) {}

  static async open(): Promise<Game> {
    const folder = mkdtempSync(join(tmpdir(), 'players-'));
    const server = await startServer({ port: 0, folder, seed: 7 });
    process.env.GATE_PORT = String(server.port);
    return new Game(await Site.open(), server, folder);
  }

  async close(): Promise<void> {
    await this.site.close();
    await this.server.stop();
    rmSync(this.folder, { recursive: true });
  }

  /** Waits until a control stands on the stage. */
  sees(name: string): Promise<void> {
    return this.until(`${name} on the stage`, () => this.site.isShown(name));
  }

  misses(name: string): Promise<void> {
    return this.until(`${name} gone`, async () => !(await this.site.isShown(name)));
  }

  /** Waits until a text floats or stands anywhere on the stage. */
  reads(text: string): Promise<void> {
    return this.until(`“${text}” on the stage`, async () => (await this.site.texts()).includes(text));
  }

  /** Taps a control as soon as it has stood still in the window for a while: slow frames look like rest. */
  async tap(name: string): Promise<void> {
    await this.sees(name);
    let before = '';
    let rests = 0;
    await this.until(`${name} at rest`, async () => {
      const [x, y] = await this.site.middle(name);
      rests = before === `${x},${y}` ? rests + 1 : 0;
      before = `${x},${y}`;
      return rests >= 3 && y > 0;
    });
    await this.site.tap(name);
  }

  /** Types into a field until it holds the text: letters that come while a window still moves can get lost. */
  async type(name: string, text: string): Promise<void> {
    await this.until(`“${text}” in ${name}`, async () => {
      await this.tap(name);
      if (!(await this.site.read(name, 'focused'))) return false;
      await this.site.page.keyboard.press('Control+A');
      await this.site.page.keyboard.type(text);
      return (await this.site.read(name, 'text')) === text;
    });
  }

  async login(account: string, password: string): Promise<void> {
    await this.type('inputAccount', account);
    await this.type('inputPwd', password);
    await this.tap('btnLogin');
  }

  /** Into the game as a player who was here before, with these attributes. */
  async comeBack(name: string, attributes: Partial<Record<RoleAttributeType, number>> = {}): Promise<void> {
    const first = await enterGame(this.server.port, name);
    first.close();
    const player = this.server.world.all.find(({ state }) => state.name === name);
    Object.assign(player?.state.attributes ?? {}, attributes);
    await this.site.visit('');
    await this.login(name, PASSWORD);
    await this.tap('imgStart');
    await this.sees('btnHome');
  }

  /** What is waited for in vain leaves a picture behind. */
  private async until(hope: string, holds: () => Promise<boolean>): Promise<void> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await this.site.rest(100)) {
      if (await holds()) return;
    }
    const picture = `.cache/${hope.replace(/\W+/g, '-')}.png`;
    await this.site.page.screenshot({ path: picture });
    throw new Error(`waited in vain for ${hope}: see ${picture}`);
  }
}
