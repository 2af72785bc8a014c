import { spawn } from 'node:child_process';
import { join, resolve } from 'node:path';

export const root = resolve(import.meta.dirname, '..');

export interface Outcome {
  ok: boolean;
  output: string;
  seconds: number;
}

/** Draws the art that is missing or out of date. Ends the process if a recipe fails. */
export async function drawArt(): Promise<void> {
  const { ok } = await tool('tsx/dist/cli.mjs', ['art/build.ts']);
  if (!ok) process.exit(1);
}

/** Runs an installed tool in a new process, prints its output and returns the result. */
export function tool(file: string, args: readonly string[], show = true): Promise<Outcome> {
  const began = performance.now();
  return new Promise((done) => {
    const command = [join(root, 'node_modules', file), ...args];
    const child = spawn(process.execPath, command, { cwd: root, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    const take = (to: NodeJS.WriteStream) => (chunk: Buffer) => {
      output += chunk;
      if (show) to.write(chunk);
    };
    child.stdout.on('data', take(process.stdout));
    child.stderr.on('data', take(process.stderr));
    child.on('error', (error) => {
      output += String(error);
    });
    child.on('close', (code) => done({ ok: code === 0, output, seconds: (performance.now() - began) / 1000 }));
  });
}
