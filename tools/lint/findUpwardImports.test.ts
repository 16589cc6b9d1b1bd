import { expect, test } from 'vitest';
import { findUpwardImports } from './findUpwardImports';

test.each([
  ['scripts/common/busy.ts', "import { a } from '../meta/windows/a';", true],
  ['scripts/common/busy.ts', "import type { A } from '../meta/windows/a';", false],
  ['scripts/common/busy.ts', "import {\n  type A,\n  b,\n} from '#scripts/meta/windows/a';", true],
  ['scripts/meta/windows/a.ts', "import { busy } from '#scripts/common/busy';", false],
  ['scripts/common/busy.test.ts', "import { a } from '../meta/windows/a';", false],
  ['scripts/common/busy.ts', "import type { A } from '#assets/kit/a';", true],
  ['modules/@quorvane/corebits/a.ts', "export { a } from '@quorvane/playrig';", true],
  ['modules/@quorvane/tesselix/engine/a.ts', "import { node } from '@quorvane/stage';", true],
  ['assets/kit/a.ts', "import 'pixi.js';", true],
  ['assets/rooms/art/design.ts', "import type { A } from '#tools/art/a';", true],
  ['assets/rooms/art/design.ts', "import { a } from '../a';", true],
  ['assets/room-museum/art/builds.ts', "import { a } from '#tools/art/a';", false],
  ['scripts/AppDI.ts', "import type { A } from './devconsole/a';", true],
  ['platform/page/devConsole.ts', "import { a } from '#scripts/devconsole/a';", false],
  ['modules/@quorvane/stage/render/a.ts', "import { Sprite } from 'pixi.js';", false],
  ['scripts/shop/a.ts', "import { userStorage } from '../legacy/components/saved-data/userStorage';", true],
  [
    'scripts/shop/a.ts',
    "import type { UserStorage } from '../legacy/components/saved-data/userStorage';",
    false,
  ],
])('checks whether %s may contain: %s', (file, text, isRefused) => {
  expect(findUpwardImports(file, text).length > 0).toBe(isRefused);
});
