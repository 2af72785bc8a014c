import { release } from './release.ts';
import { tool } from './run.ts';

/** `npm run build` writes a static release to `dist/`. It works in any folder of any web server. */
const art = await tool('tsx/dist/cli.mjs', ['art/build.ts']);
if (!art.ok) process.exit(1);
console.log(`the release stands in dist/: ${await release('dist')} resources`);
