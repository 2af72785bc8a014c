import { type Browser, chromium, type Page } from 'playwright';
import { createServer, type InlineConfig, type Plugin, type PreviewServer, preview, type ViteDevServer } from 'vite';
import { browserFlags, ensureBrowser } from '../scripts/browser.ts';
import { localGate } from '../scripts/settings.ts';
import type { Target } from './inPage.ts';

/** Game speed in tests. */
const HURRY = 4;

const AS_THE_STAGE = { viewport: { width: 750, height: 1334 } };
/** Saves time, because tests render in software. */
const FEW_PIXELS = { ...AS_THE_STAGE, deviceScaleFactor: 0.25 };
const PHONE = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 3 };

interface Window {
  /** Port of the game server. */
  gate?: number;
  /** Serves the source files, so that the page follows edits. */
  isLive?: boolean;
  /** The window is that of a phone, else as large as the stage. */
  isPhone?: boolean;
  /** Somebody looks at its pictures. */
  isSharp?: boolean;
}

type InPage = typeof import('./inPage.ts');
type PageServer = ViteDevServer | PreviewServer;

/** The modules in the bundle that tests import are scripts, whatever their extension. */
const scripts: Plugin = {
  name: 'scripts',
  configurePreviewServer({ middlewares }) {
    middlewares.use((request, response, next) => {
      if (request.url?.endsWith('.ts')) response.setHeader('Content-Type', 'text/javascript');
      next();
    });
  },
};

/** Tests use the bundled pages. */
async function servePages(isLive: boolean, gate: number): Promise<PageServer> {
  const common: InlineConfig = { plugins: [localGate(gate), scripts], logLevel: 'error' };
  const outDir = process.env.BUILT_PAGES;
  // Files don't change during a run, so the browser doesn't have to ask again.
  const headers = { 'Cache-Control': 'max-age=3600' };
  if (outDir) return preview({ ...common, build: { outDir }, preview: { port: 0, headers } });
  const still = { hmr: false, watch: null } as const;
  const server = await createServer({ ...common, server: { port: 0, ...(!isLive && still) } });
  return server.listen();
}

/** Runs in the page. */
function removeFeatures(): void {
  // Decoding and playing sounds takes a tenth of the time.
  Reflect.deleteProperty(globalThis, 'AudioContext');
  // Many phones have browsers from 2022, which lack these.
  for (const name of ['toReversed', 'toSorted', 'toSpliced', 'with']) Reflect.deleteProperty(Array.prototype, name);
}

/** A page of the project in a real browser, with its own server on a free port. */
export class Site {
  /** Uncaught errors of the page. */
  readonly faults: string[] = [];

  private constructor(
    readonly page: Page,
    private readonly browser: Browser,
    private readonly server: PageServer,
    private readonly isLive: boolean,
  ) {
    page.on('pageerror', ({ message }) => this.faults.push(message));
  }

  static async open({ gate = 0, isLive = false, isPhone = false, isSharp = false }: Window = {}): Promise<Site> {
    const server = await servePages(isLive, gate);
    const browser = await chromium.launch({ executablePath: ensureBrowser(), args: browserFlags });
    const stage = isSharp ? AS_THE_STAGE : FEW_PIXELS;
    const page = await browser.newPage(isPhone ? PHONE : stage);
    if (!isLive) await page.addInitScript(removeFeatures);
    return new Site(page, browser, server, isLive);
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }

  async visit(path: string): Promise<void> {
    await this.page.goto('about:blank');
    await this.page.goto(`${this.server.resolvedUrls?.local[0]}${path}`);
    if (!this.isLive) await this.hurry();
    // The page's cover takes all taps until the stage has rendered.
    await this.page.waitForSelector('#cover', { state: 'detached' });
  }

  /**
   * Calls a function of `inPage.ts` in the page. It is imported by a text, since the test's own build would transform the
   * import.
   */
  #call<Name extends keyof InPage>(
    name: Name,
    ...args: Parameters<InPage[Name]>
  ): Promise<Awaited<ReturnType<InPage[Name]>>> {
    const list = args.map((arg) => JSON.stringify(arg)).join(', ');
    return this.page.evaluate(`import('/e2e/inPage.ts').then((page) => page.${name}(${list}))`);
  }

  /** Sets the game's speed relative to real time. */
  hurry = (times = HURRY) => this.#call('hurry', times);
  /** Stops the game's clock. It only advances by `step`. */
  hold = () => this.#call('hold');
  step = (ms: number) => this.#call('step', ms);

  /** Pauses all motion and timers of the stage during `work`. */
  async atOnce(work: () => Promise<unknown>): Promise<void> {
    await this.#call('pause');
    await work().finally(() => this.#call('resume'));
  }

  /** Reads a property of the first control with this name in its layout. */
  read(name: string, property: string): Promise<unknown> {
    return this.page.evaluate(`import('/e2e/inPage.ts').then((page) => page.control('${name}')?.${property})`);
  }

  isShown = (name: string) => this.#call('isShown', name);
  isInReach = (target: Target) => this.#call('isInReach', target);
  texts = () => this.#call('texts');
  middle = (target: Target) => this.#call('middle', target);
  across = (name: string) => this.#call('across', name);
  openScreen = (which: string, datas?: number) => this.#call('openScreen', which, datas);
  closeScreen = () => this.#call('closeScreen');

  rest(ms: number): Promise<void> {
    return this.page.waitForTimeout(ms);
  }

  async tap(target: Target): Promise<void> {
    await this.tapAt(...(await this.middle(target)));
  }

  /** Taps a point, and waits for the next frame. */
  async tapAt(x: number, y: number): Promise<void> {
    await this.#nextFrame();
    await this.#call('forgetTips');
    await this.page.mouse.click(x, y);
    await this.page.evaluate(() => new Promise((next) => requestAnimationFrame(() => requestAnimationFrame(next))));
  }

  /** Taps a control with a finger that moves by `way` pixels. */
  async tapDrifting(name: string, way: number): Promise<void> {
    const [x, y] = await this.middle(name);
    await this.#nextFrame();
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.page.mouse.move(x + way, y + way, { steps: 3 });
    await this.page.mouse.up();
  }

  /** Drags by a distance in stage pixels, through the middle of the window. */
  async dragBy(wayX: number, wayY: number): Promise<void> {
    const { width, height } = this.page.viewportSize() ?? AS_THE_STAGE.viewport;
    const scale = width / AS_THE_STAGE.viewport.width;
    const [x, y] = [wayX * scale, wayY * scale];
    await this.drag((width - x) / 2, (height - y) / 2, x, y);
  }

  /** Drags slowly enough for the page to follow, and pauses before the release. */
  async drag(x: number, y: number, wayX: number, wayY: number): Promise<void> {
    await this.#nextFrame();
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.page.mouse.move(x + wayX, y + wayY, { steps: 8 });
    await this.page.waitForTimeout(200);
    await this.page.mouse.up();
  }

  /** The game ignores taps on anything that no frame has shown yet, even if a test has already read it. */
  #nextFrame(): Promise<unknown> {
    return this.page.evaluate('new Promise((next) => requestAnimationFrame(next))');
  }
}
