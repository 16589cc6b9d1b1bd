import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import { build } from 'vite';
import type { PrefabNeeds } from './tryPrefabs';

/** From the game's code as it is now, together with the pictures that are drawn. */
export async function learnNeeds(): Promise<PrefabNeeds> {
  mkdirSync('.cache', { recursive: true });
  const folder = mkdtempSync(join('.cache', 'needs-'));
  try {
    // Bundled it starts in a fraction of the time.
    await build({
      configFile: false,
      logLevel: 'warn',
      define: { __TEAM__: false },
      ssr: { noExternal: true },
      build: { ssr: 'tools/run/tryPrefabs.ts', outDir: folder, copyPublicDir: false },
    });
    return await answerOf(resolve(folder, 'tryPrefabs.js'));
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/** In a thread of its own, which takes the game with it when it ends. */
async function answerOf(file: string): Promise<PrefabNeeds> {
  const worker = new Worker(file, { workerData: 'public', stdout: true, stderr: true });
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
