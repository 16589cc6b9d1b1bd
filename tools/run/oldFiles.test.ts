import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { filesBelow } from './filesBelow';
import { clearOldFiles } from './oldFiles';

const DAY = 24 * 60 * 60 * 1000;

let place: string;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  place = mkdtempSync(join(tmpdir(), 'old-files-'));
});
afterEach(() => {
  vi.useRealTimers();
  rmSync(place, { recursive: true });
});

/** Builds a version, `days` after the previous one. Returns the files that are there afterwards. */
function build(days: number, ...files: string[]): string[] {
  vi.advanceTimersByTime(days * DAY);
  const folder = join(place, 'page');
  for (const file of files) {
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), '');
  }
  const named = files.filter((name) => !/\.(br|gz)$/.test(name));
  clearOldFiles(folder, new Set(named), join(place, 'notes.json'));
  return filesBelow(folder);
}

test('files stay for a week after a version without them is built, however old they are', () => {
  const first = ['game-1.js', 'game-1.js.br', 'game-1.js.gz'];
  build(0, ...first, 'stage.js');
  expect(build(100, 'game-2.js', 'stage.js')).toEqual([...first, 'game-2.js', 'stage.js']);
  expect(build(6, 'game-3.js', 'stage.js')).toEqual([...first, 'game-2.js', 'game-3.js', 'stage.js']);
  expect(build(2, 'game-3.js', 'stage.js')).toEqual(['game-2.js', 'game-3.js', 'stage.js']);
});

test('a file that a later version names again is kept as long as a new one', () => {
  build(0, 'yard/tree.webp');
  build(1, 'hall/lamp.webp');
  build(5, 'yard/tree.webp');
  expect(build(5, 'hall/lamp.webp')).toEqual(['hall/lamp.webp', 'yard/tree.webp']);
  expect(build(8, 'hall/lamp.webp')).toEqual(['hall/lamp.webp']);
});
