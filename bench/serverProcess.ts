import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { root } from '../scripts/run.ts';

const children = new Set<ChildProcess>();
process.once('exit', () => {
  for (const child of children) child.kill('SIGKILL');
});

/** Starts a script of the project, and returns the first line of its output. */
export async function startScript(file: string, args: readonly string[]): Promise<[child: ChildProcess, line: string]> {
  const child = spawn(process.execPath, ['--import', 'tsx', join(root, file), ...args], {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  children.add(child);
  child.once('exit', () => children.delete(child));
  let line = '';
  while (!line.includes('\n')) {
    const [chunk] = await Promise.race([
      once(child.stdout, 'data'),
      once(child, 'exit').then(() => Promise.reject(new Error(`${file} has ended`))),
    ]);
    line += chunk;
  }
  child.stdout.resume();
  return [child, line];
}

/** Starts a game server in its own process, and returns its port. */
export async function startServerProcess(
  folder: string,
  ...options: string[]
): Promise<[child: ChildProcess, port: number]> {
  const [child, line] = await startScript('server/main.ts', ['--port', '0', '--folder', folder, ...options]);
  return [child, Number(line.match(/:(\d+)\s*$/)?.[1])];
}
