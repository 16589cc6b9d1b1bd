import { mkdtempSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { writeAtomically } from './files';

vi.mock('node:fs', async (load) => {
  const fs = await load<typeof import('node:fs')>();
  return { ...fs, renameSync: vi.fn(fs.renameSync) };
});

test('on Windows, a file that a virus scanner still holds is renamed a moment later', () => {
  const folder = mkdtempSync(join(tmpdir(), 'files-'));
  vi.stubGlobal('process', { ...process, pid: process.pid, platform: 'win32' });
  vi.mocked(renameSync).mockImplementationOnce(() => {
    throw new Error('EPERM: operation not permitted');
  });
  writeAtomically(join(folder, 'cup'), 'tea');
  expect(readFileSync(join(folder, 'cup'), 'utf8')).toBe('tea');
  rmSync(folder, { recursive: true });
});
