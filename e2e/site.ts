import { type Browser, chromium, type Page } from 'playwright';
import { createServer, type InlineConfig, type Plugin, type PreviewServer, preview, type ViteDevServer } from 'vite';
import { browserFlags, ensureBrowser } from '../scripts/browser.ts';
import { localGate } from '../scripts/settings.ts';

/** Game speed in tests. */
const HURRY = 4;

/** A control counts as still after this time without movement, in milliseconds of the game's clock. */
const REST = 160;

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

/** Expression for the topmost node with this text. */
const showing = (text: string): string =>
  `shown(stage).findLast((node) => wordsOf(node).includes(${JSON.stringify(text)}))`;

type PageServer = ViteDevServer | PreviewServer;

/** The modules in the bundle that tests import are scripts, whatever their extension. */
const scripts: Plugin = {
  name: 'scripts',
  configurePreviewServer({ middlewares }) {
    middlewares.use('/src', (_, response, next) => {
      response.setHeader('Content-Type', 'text/javascript');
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
    // Decoding and playing sounds takes a tenth of the time.
    if (!isLive) await page.addInitScript(() => Reflect.deleteProperty(globalThis, 'AudioContext'));
    return new Site(page, browser, server, isLive);
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }

  async visit(path: string): Promise<void> {
    await this.page.goto('about:blank');
    await this.page.goto(`${this.server.resolvedUrls?.local[0]}${path}`);
    await this.#noteTips();
    if (!this.isLive) await this.hurry();
    // The page's cover takes all taps until the stage has rendered.
    await this.page.waitForSelector('#cover', { state: 'detached' });
  }

  /** Sets the game's speed relative to real time, with fewer frames when it is faster. */
  async hurry(times = HURRY): Promise<void> {
    await this.page.evaluate(`import('/src/engine/index.ts').then(({ frames, provideHost }) => {
      frames.setSpeed(${times});
      provideHost({
        setTimeout: (fn, ms) => setTimeout(fn, ms / ${times}),
        setInterval: (fn, ms) => setInterval(fn, ms / ${times}),
      });
    })`);
  }

  /** Pauses all motion and timers of the stage during `work`. */
  async atOnce(work: () => Promise<unknown>): Promise<void> {
    const set = (mode: 'manual' | 'automatic') =>
      this.page.evaluate(`import('/src/engine/index.ts').then(({ frames }) => frames.${mode}())`);
    await set('manual');
    await work().finally(() => set('automatic'));
  }

  /** Stops the game's clock. It only advances by `step`. */
  async hold(): Promise<void> {
    await this.page.evaluate(`import('/src/engine/testClock.ts').then(({ TestClock }) => {
      globalThis.clock = new TestClock(Date.now());
    })`);
  }

  /** Advances the game by one frame of `ms`. */
  async step(ms: number): Promise<void> {
    await this.page.evaluate(`clock.step(${ms})`);
  }

  /** Reads a property of the first control with this name in its layout. */
  read(name: string, property: string): Promise<unknown> {
    return this.#ask(name, `control?.${property}`);
  }

  /** Whether a control and all its parents are visible. */
  isShown(name: string): Promise<boolean> {
    return this.#ask(name, 'control !== undefined && isSeen(control)');
  }

  /**
   * Whether a tap on the centre of a control, or of a picture in it, would reach it now. False while it moves. `part` is
   * the path from the control to one of its parts.
   */
  isInReach(name: string, part = ''): Promise<boolean> {
    return this.#takesTap(name, `control${part}`, 'target');
  }

  /** The same for a text, whose row or button takes the taps. */
  areWordsInReach(text: string): Promise<boolean> {
    return this.#takesTap('none', showing(text), 'target.parent');
  }

  /** `owner` is the node that gets the taps on the target. */
  #takesTap(name: string, target: string, owner: string): Promise<boolean> {
    return this.#ask(
      name,
      `Promise.all([
        import('/src/engine/hit.ts'), import('/src/engine/time.ts'), import('/src/engine/sceneChanges.ts'),
      ]).then(async ([{ hit }, { timers }, { sceneChanges }]) => {
        const target = ${target};
        if (!target) return false;
        const place = () => target.toStage(target.width / 2, target.height / 2);
        const { x, y } = place();
        await new Promise((next) => timers.once(${REST}, stage, next, [], { apart: true }));
        const rests = target.isStaged && place().x === x && place().y === y;
        const path = [];
        for (let node = hit(stage, { x, y }); node; node = node.parent) path.push(node);
        const owner = ${owner};
        const reached = path.includes(owner) || path[0] === owner.parent;
        const counts = sceneChanges.isOnScreen(path, { x, y }) && !sceneChanges.isSecondTap(path, { x, y });
        return rests && reached && counts && path.every((node) => node.takesTaps);
      })`,
    );
  }

  /** All visible texts, including those on buttons, and texts that have floated by since the last tap. */
  texts(): Promise<string[]> {
    return this.#ask('none', `[...tips, ...shown(stage).flatMap(wordsOf)].filter((text) => typeof text === 'string')`);
  }

  /** Opens a screen by its name or module id, and closes the one opened before. */
  async openScreen(which: string, datas?: number): Promise<void> {
    const open = Number(which) ? `showModuleMediator(${which}, ${datas})` : `showScreen('${which}', ${datas})`;
    await this.page.evaluate(`import('/src/ui/index.ts').then((ui) => {
      globalThis.opened?.dispose();
      globalThis.opened = ui.ModuleManager.ins.${open};
    })`);
  }

  rest(ms: number): Promise<void> {
    return this.page.waitForTimeout(ms);
  }

  /** Centre of a control on the page. */
  middle(name: string): Promise<[x: number, y: number]> {
    return this.#ask(name, `middleOf(control, '${name}')`);
  }

  async tap(name: string): Promise<void> {
    await this.tapAt(...(await this.middle(name)));
  }

  /** Taps a text, such as the title of a row or the caption of a tab. */
  async tapWords(text: string): Promise<void> {
    await this.tapAt(
      ...(await this.#ask<[x: number, y: number]>('none', `middleOf(${showing(text)}, ${JSON.stringify(text)})`)),
    );
  }

  /** Taps a cell of a list by its index in the data, or a part of the cell. It must be in view. */
  async tapCell(list: string, index: number, part = ''): Promise<void> {
    const target = `control.cellAt(${index})${part && `.${part}`}`;
    await this.tapAt(
      ...(await this.#ask<[x: number, y: number]>(list, `middleOf(${target}, '${list}[${index}]${part}')`)),
    );
  }

  /** Taps a point, and waits for the next frame. */
  async tapAt(x: number, y: number): Promise<void> {
    await this.#nextFrame();
    await this.page.evaluate('tips.clear()');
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

  /** Horizontal centre of a control on the stage. */
  across(name: string): Promise<number> {
    return this.#ask(name, 'control.toStage(control.width / 2, 0).x');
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

  /** Records floating texts, since they disappear faster than a test can read them. */
  async #noteTips(): Promise<void> {
    await this.page.evaluate(`import('/src/engine/index.ts').then(({ stage, frames }) => {
      globalThis.tips = new Set();
      const note = (node) => {
        if (!node.visible) return;
        tips.add(node.text);
        node.children.forEach(note);
      };
      frames.add('lists', () => stage.childCount > 0 && note(stage.childAt(stage.childCount - 1)));
    })`);
  }

  /**
   * Evaluates an expression for the topmost visible control with this name, or else for any. Passed as text, since the
   * test's own build would transform the import.
   */
  #ask<T>(name: string, expression: string): Promise<T> {
    return this.page.evaluate(`import('/src/engine/index.ts').then(({ stage }) => {
      const isSeen = (node) => node === stage || (node.visible && node.parent !== undefined && isSeen(node.parent));
      const named = (node) => [node.${name} ?? [], ...node.children.map(named)].flat(Infinity);
      const shown = (node) => (node.visible ? [node, ...node.children.flatMap(shown)] : []);
      const wordsOf = (node) => [node.text, node.label];
      const middleOf = (node, what) => {
        if (!node) throw new Error('nothing on the stage to tap: ' + what);
        const { left, top, width } = stage.canvas.getBoundingClientRect();
        return Object.values(node.toStage(node.width / 2, node.height / 2)).map(
          (at, i) => [left, top][i] + (at * width) / stage.width,
        );
      };
      const all = named(stage);
      const control = all.findLast(isSeen) ?? all[0];
      return ${expression};
    })`);
  }
}
