// Credits that must ship with the game.
// @reads art/ATTRIBUTION.md
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { file } from './pipeline/recipe.ts';

export default [file('res/credits.txt', () => readFileSync(join(import.meta.dirname, 'ATTRIBUTION.md'), 'utf8'))];
