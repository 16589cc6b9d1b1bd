import { expect, test } from 'vitest';
import { findOddImports } from './findOddImports';

test.each([
  ['scripts/shop/a.ts', '#scripts/common/busy', false],
  ['scripts/shop/a.ts', '../common/busy', true],
  ['scripts/meta/windows/shop/a.ts', '../../conditions/player', false],
  ['scripts/meta/windows/shop/a.ts', '#scripts/meta/conditions/player', true],
  ['scripts/AppDI.ts', './configs/config', false],
  ['tools/play/a.ts', '../run/setup.mjs', false],
])('%s imports %s: odd %s', (file, path, isOdd) => {
  expect(findOddImports(file, `import {\n  a,\n} from '${path}';`).length > 0).toBe(isOdd);
});
