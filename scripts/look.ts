import { parseArgs } from 'node:util';
import { Game } from '../e2e/game.ts';
import { give, goodsOf } from '../server/rules/rewards.ts';
import { RoleAttributeType } from '../src/core/enums/index.ts';
import { tool } from './run.ts';

/**
 * `npm run look -- MailMainMediator --goods 401041001,30` keeps a screen open in the running game, by its name or the id
 * of its module, and writes a picture of it after each save. The player has come far and holds the goods.
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { goods: { type: 'string', default: '0' } },
});
const [screen] = positionals;
const PICTURE = '.cache/look.png';

if (!screen) {
  console.error('Which screen? npm run look -- <name or module id> [--goods id,count;id,count]');
  process.exit(1);
}
const art = await tool('tsx/dist/cli.mjs', ['art/build.ts']);
if (!art.ok) process.exit(1);

const game = await Game.open(true);
const { site } = game;
const { page } = site;

async function picture(): Promise<void> {
  // Windows drop in, and lists fill with the server's answer.
  await site.rest(1000);
  await page.screenshot({ path: PICTURE });
  console.log(`${new Date().toLocaleTimeString()} ${PICTURE}`);
}

async function open(): Promise<void> {
  await site.openScreen(screen ?? '');
  await picture();
}

page.on('pageerror', ({ stack }) => console.error(stack));
const { LV, GOLD, GEMS, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const far = { [LV]: 40, [GOLD]: 1_000_000, [GEMS]: 10_000, [MAP_MAX_ID]: 1003, [MAP_SCENE_MAX_ID]: 10025 };
await game.comeBack('look', far, (player) => give(player, goodsOf(values.goods)));
await open();

/** What fails on the way is told; the next save tries again. */
const attempt = (work: Promise<void>) => work.catch(({ message }) => console.error(message));
// An edited screen takes the place of the old one; after other edits the page loads anew.
page.on('console', (line) => line.text().includes('hot updated') && attempt(picture()));
page.on('load', () => attempt(game.play('look').then(open)));
console.log('Ctrl-C ends it.');
