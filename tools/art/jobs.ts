import { parentPort, workerData } from 'node:worker_threads';
import { drawSheet, type SheetJob } from './drawSheet';
import { writeAtomically } from './files';
import { type Drawing, render } from './render';

export type Job =
  | ({ kind: 'picture'; file: string } & Drawing)
  | { kind: 'sheet'; sheet: SheetJob; file: string }
  | { kind: 'sound'; bundle: string; path: string; file: string };

export type Answer = { error?: string };

const { fonts } = workerData as { fonts: string[] };

/** A recipe's function cannot travel to a worker, so the worker looks the recipe up again. */
async function makeSound(bundle: string, path: string) {
  const { soundSets } = await import('./sounds');
  const set = soundSets.find((one) => one.bundle === bundle && one.sounds?.[path]);
  if (!set) throw new Error('recipe not found');
  return set.sounds![path]!.make();
}

async function make(job: Job): Promise<Uint8Array> {
  if (job.kind === 'sheet') return drawSheet(job.sheet);
  if (job.kind === 'sound') return makeSound(job.bundle, job.path);
  return render(job, fonts);
}

parentPort!.on('message', async (job: Job) => {
  let answer: Answer = {};
  try {
    writeAtomically(job.file, await make(job));
  } catch (error) {
    answer = { error: error instanceof Error ? error.message : String(error) };
  }
  parentPort!.postMessage(answer);
});
