import type { TestProject } from 'vitest/node';
import { setTable } from '#tools/play/startSession';

declare module 'vitest' {
  export interface ProvidedContext {
    address: string;
    /** Of the built page. */
    folder: string;
  }
}

/** One table for all tests: each player at it sits in a browser of his own. */
export default async function setup(project: TestProject) {
  const { backend, table } = await setTable('.cache/browser');
  // The database takes its time for the first question. No player shall wait for that.
  await fetch(new URL('/api/v2/users/load', table.address), {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify([{ type: 'device', userId: crypto.randomUUID() }]),
  });
  project.provide('address', table.address);
  project.provide('folder', table.folder);
  return () => backend.close();
}
