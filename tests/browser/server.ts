import type { TestProject } from 'vitest/node';
import { prepareGame } from '#tools/play/startSession';
import { findChromium } from '../../tools/run/chromium.mjs';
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
  // If there is no browser, it is installed here, once, and not by each process that runs tests.
  process.env.CHROMIUM = findChromium();
  const { backend, builtPage } = await prepareGame('.cache/browser');
  await wakeDatabase(builtPage.address);
  project.provide('address', builtPage.address);
  project.provide('folder', builtPage.folder);
  return () => backend.close();
}
