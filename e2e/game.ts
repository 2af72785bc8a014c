import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect } from 'vitest';
import { type RunningServer, startServer } from '../server/main.ts';
import { Site } from './site.ts';

const PATIENCE = { timeout: 60_000, interval: 100 };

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
  async sees(name: string): Promise<void> {
    await expect.poll(() => this.site.isShown(name), { ...PATIENCE, message: `${name} on the stage` }).toBe(true);
  }

  async misses(name: string): Promise<void> {
    await expect.poll(() => this.site.isShown(name), { ...PATIENCE, message: `${name} gone` }).toBe(false);
  }

  /** Waits until a text floats or stands anywhere on the stage. */
  async reads(text: string): Promise<void> {
    await expect.poll(() => this.site.texts(), PATIENCE).toContain(text);
  }

  async tap(name: string): Promise<void> {
    await this.sees(name);
    await this.site.tap(name);
  }

  async type(name: string, text: string): Promise<void> {
    await this.tap(name);
    await this.site.page.keyboard.press('Control+A');
    await this.site.page.keyboard.type(text);
  }

  async login(account: string, password: string): Promise<void> {
    await this.type('inputAccount', account);
    await this.type('inputPwd', password);
    await this.tap('btnLogin');
  }

  /** From the open page into the game with a new account and a new role. */
  async register(account: string, password = 'secret'): Promise<void> {
    await this.site.visit('');
    await this.type('inputAccount', account);
    await this.type('inputPwd', password);
    await this.tap('btnRegister');
    await this.site.rest(600);
    await this.tap('btnLogin');
    await this.tap('btn_close');
    await this.tap('imgStart');
    await this.tap('btnSure');
    await this.sees('btnHome');
  }
}
