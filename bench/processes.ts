import { existsSync, readdirSync, readFileSync } from 'node:fs';

const MB = 1024;

interface Process {
  pid: number;
  parent: number;
  /** Private memory in MB, as in a browser's task manager. */
  memory: number;
}

function read(pid: number): Process | undefined {
  try {
    const status = readFileSync(`/proc/${pid}/status`, 'utf8');
    const value = (key: string) => Number(new RegExp(`^${key}:\\s+(\\d+)`, 'm').exec(status)?.[1] ?? 0);
    return { pid, parent: value('PPid'), memory: (value('RssAnon') + value('VmSwap')) / MB };
  } catch {
    // The process has ended in the meantime.
    return undefined;
  }
}

/** Whether the system reports the memory of processes. */
export const tellsMemory = existsSync('/proc/self/status');

/** Memory of the page in MB: the largest of a browser's processes, without those in `except` (such as graphics). */
export function largestBelow(root: number, except: readonly number[] = []): number {
  const all = readdirSync('/proc').flatMap((name) => (/^\d+$/.test(name) ? (read(Number(name)) ?? []) : []));
  const below = (pid: number): Process[] =>
    all.filter(({ parent }) => parent === pid).flatMap((child) => [child, ...below(child.pid)]);
  return Math.max(0, ...below(root).flatMap(({ pid, memory }) => (except.includes(pid) ? [] : memory)));
}
