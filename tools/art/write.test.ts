import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Picture } from './draw';
import type { Joined } from './join';
import { writeBundle } from './write';

let output = '';
beforeEach(() => {
  output = mkdtempSync(join(tmpdir(), 'bundles-'));
});
afterEach(() => rmSync(output, { recursive: true }));

const bundle: Joined = { bundle: 'cafe', pictures: {}, json: {}, skeletons: {}, sounds: {}, soundGroups: [] };
const size = { width: 8, height: 8, wholeWidth: 8, wholeHeight: 8, left: 0, top: 0 };
const cup: Picture = { ...size, file: 'cup', addresses: [{ path: 'cup' }] };
const bell = { source: '', make: () => new Uint8Array() };

test.each([
  ['sheet', bundle, [cup]],
  ['sound of a group', { ...bundle, sounds: { bell }, soundGroups: [['bell']] }, []],
])('a %s that cannot be made stops the build with its reason', async (_, set, pictures) => {
  const pool = { run: async () => ({ error: 'no space left' }), close() {} };
  await expect(writeBundle(set, pictures, output, pool)).rejects.toThrow('no space left');
});

test('a picture that no sheet can hold is named', async () => {
  const poster = { ...cup, width: 3000, addresses: [{ path: 'poster' }] };
  const pool = { run: async () => ({}), close() {} };
  await expect(writeBundle(bundle, [poster], output, pool)).rejects.toThrow('cafe/poster: 3000 × 8');
});

test('old files are removed, but not what a second build is writing', async () => {
  const folder = join(output, bundle.bundle);
  mkdirSync(folder);
  for (const name of ['old.webp', 'new.webp.12345-half']) writeFileSync(join(folder, name), '');
  await writeBundle(bundle, [], output, { run: async () => ({}), close() {} });
  expect(readdirSync(folder).sort()).toEqual(['index.json', 'new.webp.12345-half']);
});
