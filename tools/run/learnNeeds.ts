import { resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import { bundleForNode } from './bundleForNode';
import type { PrefabNeeds } from './tryPrefabs';

/** From the game's code as it is now. */
export const prepareNeeds = (folder: string): Promise<string> =>
  bundleForNode('tools/run/tryPrefabs.ts', folder);

/** From the code that was prepared in the folder, together with the pictures that are drawn. */
export async function learnNeeds(folder: string): Promise<PrefabNeeds> {
  // In a thread of its own, which takes the game with it when it ends.
  const worker = new Worker(resolve(folder, 'tryPrefabs.js'), {
    workerData: 'public',
    stdout: true,
    stderr: true,
  });
  try {
    return await new Promise((answer, fail) => {
      worker.on('message', answer);
      worker.on('error', fail);
      worker.on('exit', () => fail(new Error('The prefabs could not be tried out')));
    });
  } finally {
    await worker.terminate();
  }
}
