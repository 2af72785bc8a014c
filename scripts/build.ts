import { release } from './release.ts';
import { drawArt } from './run.ts';

/** `npm run build` writes a static release to `dist/`. It works in any folder of any web server. */
await drawArt();
console.log(`The release with ${await release('dist')} resources is in dist/.`);
