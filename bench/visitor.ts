import { type Sprite, stage } from '../src/engine/index.ts';

/** Stage of a visit, and milliseconds since the page was opened. */
export interface News {
  place: 'start' | 'main' | 'rest' | 'end';
  at: number;
}

const PASSWORD = 'secret';
/** The tabs, each with a control of its screen. */
const TABS = {
  btnWorldMap: 'imgBlock0',
  btnHero: 'box_Board',
  btnBag: 'pan_Goods',
  btnBattle: 'imgLoopInfo',
  btnHome: 'btnDragonHouse',
};

const rest = (ms: number) => new Promise((next) => setTimeout(next, ms));

/** The topmost visible control with this name in its layout. */
function find(name: string, node: Sprite = stage): Sprite | undefined {
  if (!node.visible) return undefined;
  const own = (node as unknown as Record<string, Sprite | undefined>)[name];
  const below = node.children.map((child) => find(name, child)).findLast((found) => found);
  return below ?? (own?.isStaged && own.visible ? own : undefined);
}

async function sees(name: string): Promise<Sprite> {
  for (let found = find(name); ; found = find(name)) {
    if (found) return found;
    await rest(50);
  }
}

function tap(control: Sprite): void {
  const { canvas } = stage;
  const { left, top, width } = canvas.getBoundingClientRect();
  const { x, y } = control.toStage(control.width / 2, control.height / 2);
  const scale = width / stage.width;
  const place = { clientX: left + x * scale, clientY: top + y * scale, pointerId: 1, isPrimary: true, bubbles: true };
  for (const type of ['pointerdown', 'pointerup']) canvas.dispatchEvent(new PointerEvent(type, place));
}

/** Taps a control until the tap has its effect. A tap is lost before the control's first frame, or without a connection. */
async function tapUntil(control: Sprite, isDone: () => unknown): Promise<void> {
  for (let since = Number.NEGATIVE_INFINITY; !isDone(); await rest(50)) {
    if (!control.isStaged || performance.now() - since < 3000) continue;
    since = performance.now();
    tap(control);
  }
}

/** Reports a stage to the bench, and waits for its reply. */
async function tell(place: News['place']): Promise<void> {
  const news: News = { place, at: performance.now() };
  await fetch('told', { method: 'POST', body: JSON.stringify(news) });
}

async function type(name: string, text: string): Promise<void> {
  Object.assign(await sees(name), { text });
}

/** Enters the game and opens each tab once. The bench builds this script into a release. */
async function visit(account: string, pause: number): Promise<void> {
  await sees('btnLogin');
  const arrived = performance.now();
  // The window's entrance animation.
  await rest(1000);
  await type('inputAccount', account);
  await type('inputPwd', PASSWORD);
  await tapUntil(await sees('btnLogin'), () => find('imgStart'));
  const start = await sees('imgStart');
  await rest(Math.max(1000, pause - (performance.now() - arrived)));
  await tell('start');
  await tapUntil(start, () => find('btnDragonHouse'));
  await tell('main');
  await rest(5000);
  await tell('rest');
  for (const [tab, sign] of Object.entries(TABS)) {
    await tapUntil(await sees(tab), () => find(sign));
    await rest(2000);
  }
  await tell('end');
}

const { account = '', pause = '0' } = Object.fromEntries(new URLSearchParams(location.search));
void visit(account, Number(pause));
