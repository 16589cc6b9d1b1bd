import { expect, test } from 'vitest';
import { isInstalled } from '../run/setup.mjs';

const wanted = {
  '': { version: '0.1.0' },
  'node_modules/a': { version: '1.0.0', integrity: 'one' },
  'node_modules/b-for-windows': { version: '2.0.0', optional: true },
};

test.each([
  ['what npm has installed', { 'node_modules/a': { version: '1.0.0', integrity: 'one' } }, true],
  ['another version', { 'node_modules/a': { version: '1.0.1', integrity: 'two' } }, false],
  ['nothing yet', {}, false],
])('packages are installed unless they are there: %s', (_, found, isThere) => {
  expect(isInstalled(wanted, found)).toBe(isThere);
});
