import type { TestProject } from 'vitest/node';
import { prepareGame } from '#tools/play/startSession';
import { contentOfStarter } from '../../tools/run/content.mjs';
import { wakeDatabase } from './wakeDatabase';

declare module 'vitest' {
  export interface ProvidedContext {
    address: string;
    /** The folder of the built page. */
    folder: string;
  }
}

/** One server for all tests; each of them has its own browser context. */
export default async function setup(project: TestProject) {
  const { backend, table } = await prepareGame('.cache/browser', contentOfStarter());
  await wakeDatabase(table.address);
  project.provide('address', table.address);
  project.provide('folder', table.folder);
  return () => backend.close();
}
