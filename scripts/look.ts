/*
 * Drives the real game through the screens and taps of the command line and saves pictures after
 * each. The arguments become a list of actions first; then the game opens, the player is prepared,
 * and `visit` runs the list. During a visit the game's clock stands still and only `advance` moves
 * it, so pictures show chosen moments however long a screenshot takes. Without `--once` the
 * process stays, and edits of the source trigger new pictures.
 */
import { mkdirSync } from 'node:fs';
import { join, relative } from 'node:path';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { Game } from '../e2e/game.ts';
import { gameMasterRequests } from '../server/modules/gameMaster.ts';
import type { Player } from '../server/Player.ts';
import { give, goodsOf } from '../server/rules/rewards.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { drawArt, root } from './run.ts';

const HELP = `
npm run look -- AltarMediator --goods 401041001,30 --tap btn_Up
  opens a screen of the running game by its name or module id, taps a control, and takes a picture after each step.
  It repeats this whenever a file is saved. Several screens and taps run in the given order.

  --tap btn_Up                  a control by its name, or by a text that it shows
  --tap 'list_Mails[0].btn_Get' a list cell, or a control in it
  --steps 8                     also a contact sheet of the first 8 frames after each step, 40 ms apart
  --phone                       a phone's viewport instead of one of the stage's size
  --goods id,count;id,count     the player's items in addition to gold and gems
  --say '#gate 10007'           game master commands: #level, #gate, #add, #dragon, #mail, #pay; by default the player is advanced
  --out folder                  output folder, by default .cache/look
  --once                        exits after the pictures
`;

/**
 * The tokens are needed besides the values, because only they tell the order of screens and taps
 * among each other.
 */
const { values, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    tap: { type: 'string', multiple: true },
    steps: { type: 'string', default: '0' },
    phone: { type: 'boolean', default: false },
    goods: { type: 'string', default: '0' },
    say: { type: 'string', multiple: true, default: [] },
    out: { type: 'string', default: join(root, '.cache/look') },
    once: { type: 'boolean', default: false },
  },
});

/** Screens and taps, in the order of the arguments. */
const actions = tokens.flatMap((token) => {
  // `site` is declared further down. This works because `run` is called only by `visit`, after the
  // game has opened.
  if (token.kind === 'positional') return { name: token.value, run: () => site.openScreen(token.value) };
  if (token.kind !== 'option' || token.name !== 'tap') return [];
  const target = token.value ?? '';
  return { name: target, run: () => tap(target) };
});
// Checked before anything is drawn or opened, so a call without actions ends at once.
if (actions.length === 0) {
  console.error(HELP);
  process.exit(1);
}

const STEP_MS = 40;
/** Time for entrance animations, and for lists to receive their data. */
const SETTLE_MS = 1200;
/** Columns and picture width of the contact sheet. */
const [COLUMNS, WIDTH] = [4, 375];

await drawArt();
mkdirSync(values.out, { recursive: true });

/**
 * Only a run that stays needs pages that follow edits.
 */
const game = await Game.open({ isLive: !values.once, isPhone: values.phone, isSharp: true });
const { site } = game;
site.page.on('pageerror', ({ stack }) => console.error(stack));

/** Prepares the player with the server's own rules. */
function prepare(player: Player): void {
  // The commands of `--say` come after the defaults, so `--say '#level 10'` runs when `#level 40`
  // has already been applied.
  const lines = ['#level 40', '#gate 10025', '#add 102 1000000', '#add 999 10000', ...values.say];
  for (const comm of lines) gameMasterRequests[Protocol.REQ_GM_COM]?.(player, { comm });
  give(player, goodsOf(values.goods));
}

async function tap(target: string): Promise<void> {
  // `list_Mails[0].btn_Get` gives the list `list_Mails`, the cell 0 and the part `btn_Get`. For
  // `list_Mails[0]` the part is empty. Other targets don't match and leave `list` undefined.
  const [, list, cell, part] = /^(\w+)\[(\d+)\]\.?(\w*)$/.exec(target) ?? [];
  // A single word can be a control's name or a text on the screen. It counts as a name only if
  // such a control is shown now, so this is decided at the time of the tap.
  const isControl = /^\w+$/.test(target) && (await site.isShown(target));
  await site.tap(list ? { list, index: Number(cell), part } : isControl ? target : { text: target });
}

/** Advances the game in steps, pausing between them so that answers and files can arrive. */
async function advance(ms: number, step: number): Promise<void> {
  // For 1200 ms in steps of 240 this makes five rounds, each with a real pause of 120 ms.
  for (let time = 0; time < ms; time += step) {
    await site.step(step);
    await site.rest(step / 2);
  }
}

/** Writes a contact sheet of the first moments. */
async function contactSheet(file: string): Promise<void> {
  // The default of 0 means no sheet, and so does a value that isn't a number.
  const count = Number(values.steps);
  if (!count) return;
  const shots: Buffer[] = [];
  while (shots.length < count) {
    // The clock moves before each shot, so the first picture shows the game 40 ms after the
    // action.
    await advance(STEP_MS, STEP_MS);
    shots.push(
      await sharp(await site.page.screenshot({ scale: 'css' }))
        .resize(WIDTH)
        .png()
        .toBuffer(),
    );
  }
  // All shots come from the same viewport, so the height of the first holds for every row.
  const { height = 0 } = await sharp(shots[0]).metadata();
  // Fills the sheet row by row: the sixth shot, `i` = 5, is in the second column of the second
  // row, at left 375 and top `height`.
  const place = (i: number) => ({ left: (i % COLUMNS) * WIDTH, top: Math.floor(i / COLUMNS) * height });
  // Eight shots make a sheet of 1500 pixels by two rows. Three shots make one row of only 1125
  // pixels.
  const size = { width: Math.min(count, COLUMNS) * WIDTH, height: Math.ceil(count / COLUMNS) * height };
  const sheet = sharp({ create: { ...size, channels: 3, background: '#000' } });
  await sheet
    .composite(shots.map((input, i) => ({ input, ...place(i) })))
    .png()
    .toFile(file);
  console.log(relative(process.cwd(), file));
}

async function screenshot(name: string): Promise<void> {
  const file = join(values.out, `${name}.png`);
  // This time is added to what the contact sheet has already used.
  await advance(SETTLE_MS, SETTLE_MS / 5);
  await site.page.screenshot({ path: file });
  console.log(`${new Date().toLocaleTimeString()} ${relative(process.cwd(), file)}`);
}

/**
 * The second action `list_Mails[0].btn_Get` becomes `2-list-Mails-0-btn-Get`. The number keeps
 * repeated actions from overwriting each other's pictures.
 */
const fileOf = (i: number): string => `${i + 1}-${actions[i]?.name.replace(/[^\p{L}\d]+/gu, '-')}`;

/** Opens all screens and taps one after another. Game time is stopped in between. */
async function visit(): Promise<void> {
  // Pages that aren't live start at speed 4, so both kinds are set to 1 before the clock stops.
  await site.hurry(1);
  await site.hold();
  // Strictly in sequence, since a tap acts on what the actions before it have left on the screen.
  for (const [i, { run }] of actions.entries()) {
    await run();
    await contactSheet(join(values.out, `${fileOf(i)}-steps.png`));
    await screenshot(fileOf(i));
  }
}

await game.comeBack('look', {}, prepare);
await visit();

if (values.once) {
  await game.close();
  process.exit(0);
}

/** Logs an error and continues. The next save tries again. */
const logErrors = (work: Promise<void>) => work.catch(({ message }) => console.error(message));
// Edited screens are replaced by hot reload. After other edits the page reloads.
site.page.on(
  'console',
  (line) => line.text().includes('hot updated') && logErrors(screenshot(fileOf(actions.length - 1))),
);
// Registered after the first visit, so that the first loading of the page doesn't start a second
// one. A reload loses the opened screens, so the player enters again and all actions are repeated,
// while a hot update only repeats the last picture.
site.page.on('load', () => logErrors(game.play('look').then(visit)));
console.log('Ctrl-C ends it.');
