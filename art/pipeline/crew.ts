import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import type { Job, Outcome } from './worker.ts';

const startWorker = () =>
  fork(join(import.meta.dirname, 'worker.ts'), { execArgv: ['--import', import.meta.resolve('tsx')] });

/** Runs one job in a worker. If the worker crashes, the job fails with that error. */
const run = (worker: ChildProcess, job: Job) =>
  new Promise<Outcome>((resolve) => {
    const died = () => resolve({ error: 'The renderer gave up: is something masked or half transparent far outside?' });
    worker.once('exit', died);
    worker.once('message', (outcome: Outcome) => {
      worker.off('exit', died);
      resolve(outcome);
    });
    worker.send(job);
  });

/** Runs all jobs on all cores, and reports each outcome as it arrives. */
export async function doJobs(jobs: Job[], tell: (job: Job, outcome: Outcome) => void): Promise<void> {
  const queue = [...jobs];
  const work = async () => {
    let worker: ChildProcess | undefined;
    for (let job = queue.shift(); job; job = queue.shift()) {
      if (!worker?.connected) worker = startWorker();
      tell(job, await run(worker, job));
    }
    worker?.disconnect();
  };
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), jobs.length) }, work));
}
