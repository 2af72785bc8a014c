import { spawn } from 'node:child_process';
import { join, resolve } from 'node:path';

export const root = resolve(import.meta.dirname, '..');

export interface Outcome {
  ok: boolean;
  output: string;
  seconds: number;
}

/** Runs an installed tool in a new process, prints its output and returns the result. */
export function tool(file: string, args: readonly string[], show = true): Promise<Outcome> {
  return run(process.execPath, [join(root, 'node_modules', file), ...args], show);
}

export function run(command: string, args: readonly string[], show = true): Promise<Outcome> {
  const began = performance.now();
  return new Promise((done) => {
    const child = spawn(command, args, { cwd: root, stdio: ['ignore', 'pipe', 'pipe'], env: process.env });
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
