import { Worker } from 'node:worker_threads';
import { countWorkers } from '../run/capacity.mjs';
import type { Answer, Job } from './jobs';

export interface Pool {
  /** Resolves with an `error` if the job has failed, and rejects only if its worker breaks down. */
  run(job: Job): Promise<Answer>;
  close(): void;
}

interface Task {
  job: Job;
  done(answer: Answer): void;
  fail(error: unknown): void;
}

const MOST_WORKERS = countWorkers(1);

/**
 * A job that finds no idle worker starts another one, as long as the machine has room for it. Jobs are taken
 * in the given order. `fonts` are the paths of font files.
 */
export function openPool(fonts: string[]): Pool {
  const waiting: Task[] = [];
  const workers: Worker[] = [];
  const idle: (() => void)[] = [];

  const start = () => {
    const worker = new Worker(new URL('./worker.mjs', import.meta.url), { workerData: { fonts } });
    workers.push(worker);
    let task: Task | undefined;
    const next = () => {
      task = waiting.shift();
      if (task) worker.postMessage(task.job);
      else idle.push(next);
    };
    worker.on('message', (answer: Answer) => {
      task?.done(answer);
      next();
    });
    worker.on('error', (error) => task?.fail(error));
    next();
  };

  return {
    run: (job) =>
      new Promise((done, fail) => {
        waiting.push({ job, done, fail });
        const next = idle.pop();
        if (next) next();
        else if (workers.length < MOST_WORKERS) start();
      }),
    close() {
      for (const worker of workers) worker.terminate();
    },
  };
}
