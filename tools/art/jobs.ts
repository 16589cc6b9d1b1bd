import { parentPort, workerData } from 'node:worker_threads';
import { writeWhole } from './files';
import { drawSheet, render, type SheetJob } from './render';

export type Job =
  | { kind: 'picture'; address: string; svg: string; stretches: boolean; file: string }
  | { kind: 'sheet'; address: string; sheet: SheetJob; file: string }
  | { kind: 'sound'; address: string; file: string };

export type Answer = { error?: string };

const { fonts } = workerData as { fonts: string[] };

async function makeSound(address: string) {
  const { bundleSets } = await import('./bundles');
  for (const { bundle, sounds = {} } of await bundleSets())
    for (const [path, sound] of Object.entries(sounds))
      if (`${bundle}/${path}` === address) return sound.make();
  throw new Error('its recipe is gone');
}

async function make(job: Job): Promise<Uint8Array> {
  if (job.kind === 'sheet') return drawSheet(job.sheet);
  if (job.kind === 'sound') return makeSound(job.address);
  return render(job.svg, job.stretches, fonts);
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
