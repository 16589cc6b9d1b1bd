import { resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import { bundleForNode } from './bundleForNode';
import type { PrefabNeeds } from './tryPrefabs';

/** Bundles the game's current code for `learnNeeds`. */
export const prepareNeeds = (folder: string): Promise<string> =>
  bundleForNode('tools/run/tryPrefabs.ts', folder);

/** Finds out which assets the prefabs need, with the code in this folder and the pictures drawn so far. */
export async function learnNeeds(folder: string): Promise<PrefabNeeds> {
  // The thread runs the game's code, and `terminate` ends whatever of that still goes on. `workerData` is the
  // folder with the pictures. `stdout` and `stderr` hide what the thread prints.
  const worker = new Worker(resolve(folder, 'tryPrefabs.js'), {
    workerData: 'public',
    stdout: true,
    stderr: true,
  });
  try {
    return await new Promise((answer, fail) => {
      worker.on('message', answer);
      worker.on('error', fail);
      worker.on('exit', () => fail(new Error('Cannot find out which assets the prefabs need')));
    });
  } finally {
    await worker.terminate();
  }
}
