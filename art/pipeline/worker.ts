// Runs recipes for the build in a separate process, since a fault in the renderer ends the process.
import { recipesOf, sha } from './modules.ts';
import { type Made, writeArt } from './state.ts';

export interface Job {
  module: string;
  /** Index in the module's list. */
  index: number;
  name: string;
  /** Hash of the module and of the pipeline. */
  hash: string;
  tools: string;
  /** Plan hash of the existing files. */
  known?: string;
}

/** Without `made` or `error`, the existing files are up to date. */
export type Outcome = { made?: Made } | { error: string };

async function make({ module, index, hash, tools, known }: Job): Promise<Outcome> {
  const recipe = (await recipesOf(module))[index];
  if (!recipe) throw new Error('The module changed while it was built');
  const drawn = recipe.plan?.();
  const plan = sha(drawn === undefined ? hash : tools + JSON.stringify(drawn));
  if (plan === known) return {};
  const files = Object.entries(await recipe.make(drawn));
  for (const [address, data] of files) writeArt(address, data);
  const sizes = files.map(([address, data]) => [address, Buffer.byteLength(data)]);
  return { made: { plan, files: Object.fromEntries(sizes), frames: recipe.frames } };
}

process.on('disconnect', () => process.exit());
process.on('message', async (job: Job) => {
  const outcome = await make(job).catch((error) => ({ error: String(error?.stack ?? error) }));
  process.send?.(outcome);
});
