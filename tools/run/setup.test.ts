import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { type AddressInfo, createServer } from 'node:net';
import { expect, test, vi } from 'vitest';
import { checkPort, isInstalled, isNodeFit } from './setup.mjs';

const a = { version: '1.0.0', integrity: 'one' };
const wanted = {
  '': { version: '0.1.0' },
  'node_modules/a': a,
  'node_modules/b-for-windows': { version: '2.0.0', optional: true, os: ['win32'], cpu: ['x64'] },
};

test.each([
  ['complete without those for other systems', 'linux', { 'node_modules/a': a }, true],
  ['incomplete in a folder from another system', 'win32', { 'node_modules/a': a }, false],
  ['incomplete if a version differs', 'linux', { 'node_modules/a': { ...a, version: '1.0.1' } }, false],
  ['incomplete before the first installation', 'linux', {}, false],
] as const)('packages are %s', (_, os, found, isThere) => {
  expect(isInstalled(wanted, found, { os, cpu: 'x64', libc: 'glibc' })).toBe(isThere);
});

test('the page can be built with Node.js 20.19 or a later 20.x, and from 22.12 on', () => {
  const versions = ['18.20.0', '20.18.3', '20.19.0', '21.7.0', '22.11.0', '22.12.0', '23.0.0', '24.1.0'];
  expect(versions.filter(isNodeFit)).toEqual(['20.19.0', '22.12.0', '23.0.0', '24.1.0']);
});

test('a port that another program uses ends the start, and the message names another one', async () => {
  const other = createServer().listen(0, '127.0.0.1');
  await once(other, 'listening');
  const { port } = other.address() as AddressInfo;
  const said = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Vitest throws instead of ending.
  await expect(checkPort(port)).rejects.toThrow('process.exit');
  expect(said.mock.lastCall?.[0]).toContain(`PORT=${port + 1}`);
  other.close();
});

test('strict settings of npm stop at no package: it is decided which may run a script when installed', () => {
  const read = (file: string) => JSON.parse(readFileSync(file, 'utf8'));
  const packages = Object.entries<{ hasInstallScript?: boolean }>(read('package-lock.json').packages);
  const withScript = packages.filter(([, { hasInstallScript }]) => hasInstallScript).map(([path]) => path);
  const decided = Object.keys(read('package.json').allowScripts ?? {});
  expect(decided.map((name) => `node_modules/${name}`)).toEqual(withScript);
});
