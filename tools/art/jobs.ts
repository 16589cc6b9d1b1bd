import { parentPort, workerData } from 'node:worker_threads';
import { cutMargin } from './cutMargin';
import { drawSheet, type SheetJob } from './drawSheet';
import { writeWhole } from './files';
import { render } from './render';

export type Job =
  | { kind: 'picture'; svg: string; stretches: boolean; margin?: number; file: string }
  | { kind: 'sheet'; sheet: SheetJob; file: string }
  | { kind: 'sound'; bundle: string; path: string; file: string };

export type Answer = { error?: string };

const { fonts } = workerData as { fonts: string[] };

/** A recipe's function cannot travel to a worker, so the worker looks the recipe up again. */
async function makeSound(bundle: string, path: string) {
  const { soundSets } = await import('./bundles');
  const set = (await soundSets()).find((one) => one.bundle === bundle && one.sounds?.[path]);
  if (!set) throw new Error('its recipe is gone');
  return set.sounds![path]!.make();
}

async function make(job: Job): Promise<Uint8Array> {
  if (job.kind === 'sheet') return drawSheet(job.sheet);
  if (job.kind === 'sound') return makeSound(job.bundle, job.path);
  const svg = job.margin ? cutMargin(job.svg, job.margin) : job.svg;
  return render(svg, job.stretches, fonts);
}

parentPort!.on('message', async (job: Job) => {
  let answer: Answer = {};
  try {
    writeWhole(job.file, await make(job));
  } catch (error) {
    answer = { error: error instanceof Error ? error.message : String(error) };
  }
  parentPort!.postMessage(answer);
});
