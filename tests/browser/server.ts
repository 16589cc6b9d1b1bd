import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { startBackend } from '#platform/backend/startBackend';
import { PLAYED } from '#tools/play/Hand';
import { buildPage } from '#tools/run/build';

declare module 'vitest' {
  export interface ProvidedContext {
    address: string;
    /** Of the built page. */
    folder: string;
  }
}

const PAGES = 'tests/browser/pages';

/** The game as players get it, with an eye in it for the tests, and the tests' own pages beside it. */
export default async function setup(project: TestProject) {
  const folder = mkdtempSync(join(tmpdir(), 'browser-'));
  const page = join(folder, 'page');
  process.env.VITE_INSPECT = 'yes';
  const pages = readdirSync(PAGES).filter((name) => name.endsWith('.html'));
  const input = [...PLAYED, ...pages.map((name) => join(PAGES, name))];
  await buildPage(page, { build: { emptyOutDir: true, rolldownOptions: { input } } });
  const backend = await startBackend({ folder, page });
  project.provide('address', backend.address);
  project.provide('folder', page);
  return async () => {
    await backend.close();
    rmSync(folder, { recursive: true });
  };
}
