import { expect, test } from 'vitest';
import { findOddMembers } from './findOddMembers';

test.each([
  ['scripts/common/a.ts', 'class A {\n  #count = 0;\n}', ['scripts/common/a.ts: #count']],
  ['scripts/common/a.ts', 'class A {\n  #count = 0;\n  get count() {}\n}', []],
  ['scripts/common/a.ts', "@component('A')\nclass A extends Component {\n  #count = 0;\n}", []],
  ['scripts/common/a.ts', 'class A {\n  private count = 0;\n}', []],
  [
    'scripts/merge-game/a.ts',
    'class A {\n  private readonly count = 0;\n}',
    ['scripts/merge-game/a.ts: count'],
  ],
  ['scripts/merge-game/a.ts', 'class A {\n  private readonly _count = 0;\n}', []],
])('checks the names of members in %s: %s', (file, text, odd) => {
  expect(findOddMembers(file, text)).toEqual(odd);
});
