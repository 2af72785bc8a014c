import { existsSync, readdirSync, readFileSync } from 'node:fs';

const MB = 1024;

interface Process {
  pid: number;
  parent: number;
  /** What belongs to it alone, as browsers' task managers show it: MB. */
  memory: number;
}

function read(pid: number): Process | undefined {
  try {
    const status = readFileSync(`/proc/${pid}/status`, 'utf8');
    const value = (key: string) => Number(new RegExp(`^${key}:\\s+(\\d+)`, 'm').exec(status)?.[1] ?? 0);
    return { pid, parent: value('PPid'), memory: (value('RssAnon') + value('VmSwap')) / MB };
  } catch {
    // It has ended meanwhile.
    return undefined;
  }
}

/** Whether the system tells what its processes hold. */
export const tellsMemory = existsSync('/proc/self/status');

/** Of a browser's processes the page's is the largest: MB. Graphics have one of their own, which is left out by its id. */
export function largestBelow(root: number, except: readonly number[] = []): number {
  const all = readdirSync('/proc').flatMap((name) => (/^\d+$/.test(name) ? (read(Number(name)) ?? []) : []));
  const below = (pid: number): Process[] =>
    all.filter(({ parent }) => parent === pid).flatMap((child) => [child, ...below(child.pid)]);
  return Math.max(0, ...below(root).flatMap(({ pid, memory }) => (except.includes(pid) ? [] : memory)));
}
