import type { TestProject } from 'vitest/node';
import { setTable } from '#tools/play/startSession';
import { wakeDatabase } from './wakeDatabase';

declare module 'vitest' {
  export interface ProvidedContext {
    address: string;
    /** Of the built page. */
    folder: string;
  }
}

/** Whoever has started the tests may still be drawing pictures, and says when they are there. */
const contentOfStarter = (): Promise<void> =>
  new Promise((resolve, reject) => {
    if (!process.connected) return resolve();
    const hangUp = () => reject(new Error('The pictures will not come'));
    process.once('disconnect', hangUp);
    process.once('message', () => {
      process.off('disconnect', hangUp);
      // Or this process would never end.
      process.disconnect();
      resolve();
    });
  });

/** One table for all tests: each player at it sits in a browser of his own. */
export default async function setup(project: TestProject) {
  const { backend, table } = await setTable('.cache/browser', contentOfStarter());
  await wakeDatabase(table.address);
  project.provide('address', table.address);
  project.provide('folder', table.folder);
  return () => backend.close();
}
