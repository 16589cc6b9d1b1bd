import { expect, test } from 'vitest';
import { findOddMembers } from './findOddMembers';

test.each([
  [
    'outside components, `#x` needs a reason',
    'scripts/common/a.ts',
    'class A {\n  #count = 0;\n}',
    ['scripts/common/a.ts: #count'],
  ],
  [
    '`#x` may hold the value of a member `x`',
    'scripts/common/a.ts',
    'class A {\n  #count = 0;\n  get count() {}\n}',
    [],
  ],
  [
    'components may have `#x`, which is not copied with them',
    'scripts/common/a.ts',
    "@component('A')\nclass A extends Component {\n  #count = 0;\n}",
    [],
  ],
  ['private members have bare names', 'scripts/common/a.ts', 'class A {\n  private count = 0;\n}', []],
  [
    'private members of boards need an underscore',
    'scripts/merge-game/a.ts',
    'class A {\n  private readonly count = 0;\n}',
    ['scripts/merge-game/a.ts: count'],
  ],
  [
    'private members of boards may have an underscore',
    'scripts/merge-game/a.ts',
    'class A {\n  private readonly _count = 0;\n}',
    [],
  ],
])('%s', (_, file, text, odd) => {
  expect(findOddMembers(file, text)).toEqual(odd);
});
