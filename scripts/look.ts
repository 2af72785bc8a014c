import { mkdirSync } from 'node:fs';
import { join, relative } from 'node:path';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { Game } from '../e2e/game.ts';
import { forGameMasters } from '../server/modules/gameMaster.ts';
import type { Player } from '../server/Player.ts';
import { give, goodsOf } from '../server/rules/rewards.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { root, tool } from './run.ts';

const HELP = `
npm run look -- AltarMediator --goods 401041001,30 --tap btn_Up

  opens a screen in the running game, by its name or the id of its module, taps, and writes a picture after each of
  these; after each save it does so again. Several screens and taps happen one after the other.

  --tap btn_Up                  a control by its name, or words such as a caption or the title of a row
  --tap 'list_Mails[0].btn_Get' a cell of a list, or one of its parts
  --steps 8                     also the first 8 moments after each, 40 ms apart, side by side
  --phone                       the window of a phone instead of one as large as the stage
  --goods id,count;id,count     what the player holds besides gold and gems
  --say '#gate 10007'           lines for game masters: #level, #gate, #add, #dragon, #mail, #pay; he has come far without them
  --out folder                  where the pictures go, else .cache/look
  --once                        ends after the pictures
`;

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

/** In the order in which they were written. */
const acts = tokens.flatMap((token) => {
  if (token.kind === 'positional') return { name: token.value, run: () => site.openScreen(token.value) };
  if (token.kind !== 'option' || token.name !== 'tap') return [];
  const target = token.value ?? '';
  return { name: target, run: () => tap(target) };
});
if (acts.length === 0) {
  console.error(HELP);
  process.exit(1);
}

const STEP = 40;
/** Windows drop in, and lists fill with the server's answer. */
const SETTLING = 1200;
/** In the sheet of steps. */
const [ACROSS, SMALL] = [4, 375];

const art = await tool('tsx/dist/cli.mjs', ['art/build.ts']);
if (!art.ok) process.exit(1);
mkdirSync(values.out, { recursive: true });

const game = await Game.open({ isLive: !values.once, isPhone: values.phone });
const { site } = game;
site.page.on('pageerror', ({ stack }) => console.error(stack));

/** By the server's own rules. */
function prepare(player: Player): void {
  const lines = ['#level 40', '#gate 10025', '#add 102 1000000', '#add 999 10000', ...values.say];
  for (const comm of lines) forGameMasters[Protocol.REQ_GM_COM]?.(player, { comm });
  give(player, goodsOf(values.goods));
}

async function tap(target: string): Promise<void> {
  const [, list, cell, part] = /^(\w+)\[(\d+)\]\.?(\w*)$/.exec(target) ?? [];
  if (list) await site.tapCell(list, Number(cell), part);
  else if (/^\w+$/.test(target) && (await site.isShown(target))) await site.tap(target);
  else await site.tapWords(target);
}

/** Plays a while, drawing little; answers and files come meanwhile. */
async function play(ms: number, step: number): Promise<void> {
  for (let time = 0; time < ms; time += step) {
    await site.step(step);
    await site.rest(step / 2);
  }
}

/** The first moments side by side. */
async function film(file: string): Promise<void> {
  const count = Number(values.steps);
  if (!count) return;
  const shots: Buffer[] = [];
  while (shots.length < count) {
    await play(STEP, STEP);
    shots.push(
      await sharp(await site.page.screenshot({ scale: 'css' }))
        .resize(SMALL)
        .png()
        .toBuffer(),
    );
  }
  const { height = 0 } = await sharp(shots[0]).metadata();
  const place = (i: number) => ({ left: (i % ACROSS) * SMALL, top: Math.floor(i / ACROSS) * height });
  const size = { width: Math.min(count, ACROSS) * SMALL, height: Math.ceil(count / ACROSS) * height };
  const sheet = sharp({ create: { ...size, channels: 3, background: '#000' } });
  await sheet
    .composite(shots.map((input, i) => ({ input, ...place(i) })))
    .png()
    .toFile(file);
  console.log(relative(process.cwd(), file));
}

async function picture(name: string): Promise<void> {
  const file = join(values.out, `${name}.png`);
  await play(SETTLING, SETTLING / 5);
  await site.page.screenshot({ path: file });
  console.log(`${new Date().toLocaleTimeString()} ${relative(process.cwd(), file)}`);
}

const fileOf = (i: number): string => `${i + 1}-${acts[i]?.name.replace(/[^\p{L}\d]+/gu, '-')}`;

/** From the village through all screens and taps. The game stands still between them, so that waiting costs nothing. */
async function visit(): Promise<void> {
  await site.hurry(1);
  await site.hold();
  for (const [i, { run }] of acts.entries()) {
    await run();
    await film(join(values.out, `${fileOf(i)}-steps.png`));
    await picture(fileOf(i));
  }
}

await game.comeBack('look', {}, prepare);
await visit();

if (values.once) {
  await game.close();
  process.exit(0);
}

/** What fails on the way is told; the next save tries again. */
const attempt = (work: Promise<void>) => work.catch(({ message }) => console.error(message));
// An edited screen takes the place of the old one; after other edits the page loads anew.
site.page.on('console', (line) => line.text().includes('hot updated') && attempt(picture(fileOf(acts.length - 1))));
site.page.on('load', () => attempt(game.play('look').then(visit)));
console.log('Ctrl-C ends it.');
