import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Answer, Job } from './jobs';

export interface Pool {
  run(job: Job): Promise<Answer>;
  close(): void;
}

/** Workers start with the first job, one a core at most, and take jobs in the order given. */
export function openPool(fonts: string[]): Pool {
  const waiting: { job: Job; done(answer: Answer): void; fail(error: unknown): void }[] = [];
  const workers: Worker[] = [];
  const idle: Worker[] = [];

  const next = (worker: Worker) => {
    const task = waiting.shift();
    if (!task) {
      idle.push(worker);
      return;
    }
    const finish = (settle: () => void) => {
      worker.removeAllListeners();
      settle();
    };
    worker.once('message', (answer: Answer) => {
      finish(() => task.done(answer));
      next(worker);
    });
    worker.once('error', (error) => finish(() => task.fail(error)));
    worker.postMessage(task.job);
  };

  return {
    run(job) {
      return new Promise((done, fail) => {
        waiting.push({ job, done, fail });
        const worker = idle.pop();
        if (worker) next(worker);
        else if (workers.length < availableParallelism()) {
          const started = new Worker(new URL('./worker.mjs', import.meta.url), { workerData: { fonts } });
          workers.push(started);
          next(started);
        }
      });
    },
    close() {
      for (const worker of workers) worker.terminate();
    },
  };
}
