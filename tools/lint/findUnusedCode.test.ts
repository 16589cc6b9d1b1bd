import { expect, test } from 'vitest';
import { findUnusedCode, findUses } from './findUnusedCode';

const CLASS = "@component('Board')\nexport class Board {}";

test.each([
  ['what nothing uses must say so', CLASS, '', ['Board is not used']],
  [
    'what is used must not say so',
    `/** A board. Not used yet. */\n${CLASS}`,
    "import { Board as Grid } from './Board';\n\nnew Grid();",
    ['Board is used'],
  ],
  [
    'what only unused code uses must say so, too',
    CLASS,
    "import { Board } from './Board';\n\n/** Not used yet. */\nexport const game = new Board();",
    ['Board is not used'],
  ],
  [
    'the first line may say so for the whole file',
    `// Boards. Not used yet.\n\n${CLASS}\n\nexport const rows = 9;`,
    '',
    [],
  ],
  ['a helper may be for its own file only', 'export const rows = 9;\nfill(rows);', '', []],
  ['a component may be added by its name', CLASS, "import './Board';\n\nnode.addComponent('Board');", []],
])('%s', (_, text, user, found) => {
  const used = new Set([...findUses('scripts/Board.ts', text), ...findUses('scripts/game.ts', user)]);
  expect(findUnusedCode('scripts/Board.ts', text, used)).toEqual(
    found.map((one) => `scripts/Board.ts: ${one}`),
  );
});
