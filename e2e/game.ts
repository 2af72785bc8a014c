import type { Player } from '../server/Player.ts';
import { ladder } from '../server/rules/arena.ts';
import { type RunningServer, type ServerOptions, startServer } from '../server/startServer.ts';
import { enterGame, PASSWORD } from '../server/testClient.ts';
import { RoleAttributeType } from '../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { Site } from './site.ts';

const TIMEOUT = 30_000;
/**
 * The server's time at the start. Raids, the merchant's visits and midnight are hours away, and the end of the sign-in
 * calendar weeks, even if tests skip some days.
 */
const MORNING = new Date(2027, 0, 1, 9).getTime();
/**
 * Average seconds up to which residents act at once. They accept duels, but never do what is rarer: fight for the player's
 * rank, join clans or send invitations.
 */
const PROMPT = 5;
/** The last step of the new player's guide. */
const GUIDE_OVER = 140;

let common: Promise<Game> | undefined;

/** Removes players of earlier tests from the ladder and the rankings: rivals must be residents, who are always online. */
function leaveRankings({ id: self, world }: Player): void {
  const former = new Set(world.all.filter((one) => !one.isResident && one.id !== self).map(({ id }) => id));
  const board = ladder(world);
  board.ranked = board.ranked.filter((id) => !former.has(id) && id !== self);
  for (const id of former) Object.assign(world.edit(id)?.state.attributes ?? {}, { [RoleAttributeType.FORCE]: 0 });
}

/** The whole client and its own server, controlled by taps. */
export class Game {
  /** The current player, as the server's object. */
  player: Player | undefined;

  private constructor(
    readonly site: Site,
    readonly server: RunningServer,
    private readonly clock: { ahead: number },
  ) {}

  static async open(window?: Parameters<typeof Site.open>[0], options: Partial<ServerOptions> = {}): Promise<Game> {
    const clock = { ahead: MORNING - Date.now() };
    const server = await startServer({ port: 0, seed: 7, now: () => Date.now() + clock.ahead, ...options });
    Object.assign(server.world.clockChance, { onceIn: (seconds: number) => seconds <= PROMPT });
    return new Game(await Site.open({ ...window, gate: server.port }), server, clock);
  }

  /** One game for all tests of a worker: the page is loaded once, and each test file enters as another player. */
  static shared(): Promise<Game> {
    common ??= Game.open();
    return common;
  }

  async close(): Promise<void> {
    await this.site.close();
    await this.server.stop();
  }

  /** Waits until a control is visible. */
  sees(name: string): Promise<void> {
    return this.until(`${name} on the stage`, () => this.site.isShown(name));
  }

  misses(name: string): Promise<void> {
    return this.until(`${name} gone`, async () => !(await this.site.isShown(name)));
  }

  /** Waits until a text is visible, including floating texts. */
  reads(text: string): Promise<void> {
    return this.until(`“${text}” on the stage`, async () => (await this.site.texts()).includes(text));
  }

  /** Taps a control as soon as it has stopped moving and accepts taps. */
  async tap(name: string): Promise<void> {
    await this.reaches(name);
    await this.site.tap(name);
  }

  /** Waits until a control has stopped moving and accepts taps. */
  async reaches(name: string): Promise<void> {
    await this.sees(name);
    await this.until(`${name} in reach`, () => this.site.isInReach(name));
  }

  /** Taps a cell of a list, or a part of the cell, as soon as it accepts taps. */
  async tapCell(list: string, index: number, part = ''): Promise<void> {
    const cell = { list, index, part };
    await this.until(`${list}[${index}] in reach`, () => this.site.isInReach(cell));
    await this.site.tap(cell);
  }

  /** Taps a text, such as the title of a row or the caption of a tab, as soon as it accepts taps. */
  async tapWords(text: string): Promise<void> {
    await this.until(`“${text}” in reach`, () => this.site.isInReach({ text }));
    await this.site.tap({ text });
  }

  /**
   * Types into a field, and repeats it until the field holds the text: letters can get lost while a window is moving.
   */
  async type(name: string, text: string): Promise<void> {
    await this.until(`“${text}” in ${name}`, async () => {
      await this.tap(name);
      if (!(await this.site.read(name, 'focused'))) return false;
      await this.site.page.keyboard.press('Control+A');
      await this.site.page.keyboard.type(text);
      return (await this.site.read(name, 'text')) === text;
    });
  }

  /** Creates an account, and returns to the login. */
  async register(account: string): Promise<void> {
    await this.type('inputAccount', account);
    await this.type('inputPwd', PASSWORD);
    await this.tap('btnRegister');
    await this.tap('btnLogin');
    await this.tap('btn_close');
  }

  async login(account: string, password: string): Promise<void> {
    await this.type('inputAccount', account);
    await this.type('inputPwd', password);
    await this.tap('btnLogin');
  }

  /**
   * Enters as an existing player who is past the guide. `attributes` and `prepare` set up their state. A repeated test
   * gets a new player.
   */
  async comeBack(
    name: string,
    attributes: Partial<Record<RoleAttributeType, number>> = {},
    prepare: (player: Player) => unknown = () => {},
  ): Promise<void> {
    const free = this.freeName(name);
    const first = await enterGame(this.server.port, free);
    first.close();
    this.player = this.find(free);
    this.change((player) => {
      leaveRankings(player);
      Object.assign(player.state.attributes, { [RoleAttributeType.GUIDEID]: GUIDE_OVER }, attributes);
      prepare(player);
    });
    await this.leave();
    await this.play(free);
  }

  /** Enters as a new player, from registration to the first fight. */
  async begin(name: string): Promise<void> {
    const free = this.freeName(name);
    await this.leave();
    await this.register(free);
    await this.tap('imgStart');
    await this.type('inputName', free);
    await this.tap('btnSure');
    await this.sees('btnHome');
    this.player = this.find(free);
  }

  private find(name: string): Player | undefined {
    return this.server.world.all.find(({ state }) => state.name === name);
  }

  private freeName(name: string): string {
    return this.find(name) ? `${name}${this.server.world.all.length}` : name;
  }

  /** Returns to the login without reloading the page. */
  private async leave(): Promise<void> {
    this.site.faults.length = 0;
    await this.loseLine().catch(() => this.site.visit(''));
  }

  /** Closes the connection, and confirms the message about it. */
  async loseLine(): Promise<void> {
    if (!(await this.site.isShown('btnHome'))) throw new Error('nobody is in the game');
    this.server.disconnect();
    await this.tap('btnConfirSure');
  }

  /** Logs in and enters the game. */
  async play(name: string): Promise<void> {
    await this.login(name, PASSWORD);
    await this.tap('imgStart');
    await this.sees('btnHome');
  }

  /** Changes the player's state on the server, which sends the changes to the client. */
  change(work: (player: Player) => unknown): void {
    const { player } = this;
    if (player) this.server.world.runTransaction(player, () => work(player));
  }

  /** Holds back all answers during `work`, as on a slow connection. */
  async holdAnswers(work: () => Promise<unknown>): Promise<void> {
    const { faults } = this.server;
    faults.until = work().finally(() => {
      faults.until = undefined;
    });
    await faults.until;
  }

  /** Advances the server's clock, and sends the new time to the client. Timed events follow within a second. */
  pass(ms: number): void {
    this.clock.ahead += ms;
    this.server.push(Protocol.RESP_SERV_HERT, { time: this.server.world.seconds });
  }

  /**
   * Advances the server's clock to an hour of the current day, plus 5 seconds. Hours from 24 on are in the following
   * days.
   */
  passTo(hour: number): void {
    const now = this.server.world.now();
    this.pass(new Date(now).setHours(hour, 0, 5, 0) - now);
  }

  /** Opens a building of the village, and waits for `sign`, a control of its screen. */
  async enter(building: string, sign: string): Promise<void> {
    await this.bring(building);
    await this.tap(building);
    await this.sees(sign);
  }

  /** Drags the village until a building can be tapped. At the edges, buildings may lie under icons. */
  async bring(building: string): Promise<void> {
    await this.sees(building);
    await this.until(`${building} in the window`, async () => {
      const x = (await this.site.across(building)) ?? 0;
      if (x > 60 && x < 690 && (await this.site.isInReach(building))) return true;
      const way = Math.max(-600, Math.min(600, 375 - x));
      if (Math.abs(way) > 100) await this.site.dragBy(way, 0);
      await this.site.rest(700);
      return false;
    });
  }

  /** Challenges the player's next gate. */
  async challenge(): Promise<void> {
    await this.tap('btnWorldMap');
    await this.tap('imgBlock0');
    await this.tap('btnChanllege');
  }

  /** Skips a fight, and waits for `sign`, a control of its result. On a slow machine the fight may end before the tap. */
  skipFight(sign: string): Promise<void> {
    return this.until(`${sign} after the fight`, async () => {
      if (await this.site.isShown(sign)) return true;
      if (await this.site.isInReach('btnFast')) await this.site.tap('btnFast').catch(() => {});
      return false;
    });
  }

  /** Polls a condition. On a timeout it saves a screenshot. */
  async until(condition: string, holds: () => Promise<boolean>): Promise<void> {
    for (const end = Date.now() + TIMEOUT; Date.now() < end; await this.site.rest(40)) {
      if (await holds()) return;
    }
    const picture = `.cache/${condition.replace(/\W+/g, '-')}.png`;
    await this.site.page.screenshot({ path: picture });
    throw new Error(`timed out waiting for ${condition}: see ${picture}`);
  }
}
