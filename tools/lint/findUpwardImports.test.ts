import { expect, test } from 'vitest';
import { findUpwardImports } from './findUpwardImports';

test.each([
  ['a layer above is refused', 'scripts/common/busy.ts', "import { a } from '../meta/windows/a';", true],
  [
    'types from a layer above are allowed within `scripts`',
    'scripts/common/a.ts',
    "import type { A } from '../meta/windows/a';",
    false,
  ],
  [
    'a value beside a type is refused',
    'scripts/common/busy.ts',
    "import {\n  type A,\n  b,\n} from '#scripts/meta/windows/a';",
    true,
  ],
  [
    'a layer below is allowed',
    'scripts/meta/windows/a.ts',
    "import { busy } from '#scripts/common/busy';",
    false,
  ],
  [
    'a test may import everything',
    'scripts/common/busy.test.ts',
    "import { a } from '../meta/windows/a';",
    false,
  ],
  [
    '`scripts` may not even import types from `assets`, except the names of texts',
    'scripts/common/busy.ts',
    "import type { A } from '#assets/kit/a';",
    true,
  ],
  [
    'a package above is refused',
    'modules/@quorvane/corebits/a.ts',
    "export { a } from '@quorvane/playrig';",
    true,
  ],
  [
    'the rules of the board run without the stage',
    'modules/@quorvane/tesselix/engine/a.ts',
    "import { node } from '@quorvane/stage';",
    true,
  ],
  ['PixiJS is hidden behind the stage', 'assets/kit/a.ts', "import 'pixi.js';", true],
  [
    '`assets` may not even import types from the tools',
    'assets/rooms/art/design.ts',
    "import type { A } from '#tools/art/a';",
    true,
  ],
  [
    '`assets/rooms/art`, which the drawings use too, may not import the rest of `assets/rooms`',
    'assets/rooms/art/design.ts',
    "import { a } from '../a';",
    true,
  ],
  [
    "a room's drawings may import the tools",
    'assets/room-museum/art/builds.ts',
    "import { a } from '#tools/art/a';",
    false,
  ],
  [
    "the game may not even import types of the developers' console",
    'scripts/AppDI.ts',
    "import type { A } from './devconsole/a';",
    true,
  ],
  [
    "`platform/page/devConsole` may import the developers' console",
    'platform/page/devConsole.ts',
    "import { a } from '#scripts/devconsole/a';",
    false,
  ],
  [
    'the renderer may import PixiJS',
    'modules/@quorvane/stage/render/a.ts',
    "import { Sprite } from 'pixi.js';",
    false,
  ],
  [
    "outside `legacy`, the player's record must be requested as a service",
    'scripts/shop/a.ts',
    "import { userStorage } from '../legacy/components/saved-data/userStorage';",
    true,
  ],
  [
    "the type of the player's record may be imported",
    'scripts/shop/a.ts',
    "import type { UserStorage } from '../legacy/components/saved-data/userStorage';",
    false,
  ],
])('%s', (_, file, text, isRefused) => {
  expect(findUpwardImports(file, text).length > 0).toBe(isRefused);
});
