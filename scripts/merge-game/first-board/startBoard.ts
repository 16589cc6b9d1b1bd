import type { CellRecordData, GridRecord, StoredEntity } from '@quorvane/tesselix/engine';

const LINES = { T: 'design-tool', F: 'design-food', B: 'design-box' } as const;

/** A letter and a number name an item; "[" hides it in a box, "~" leaves it in a web. */
const START = `
  [F3 [T4 [F2 [T5 [B3 [T5 [F2 [T4 [F3
  [T3 [F2 [T3 [F1 [T4 [F1 [T3 [F2 [T3
  [B1 [T2 ~T3 ~F1 ~T2 ~F2 ~T3 [T2 [B2
  [F2 ~F1  .   T1  B4  T1  .  ~T1 [T4
  [B2 [T2 ~T2  .   .   F1 ~T2 [F2 [B1
  [T3 [F1 [T3 ~F2 ~T3 ~F1 [T3 [T2 [F3
  [F3 [T4 [F2 [T5 [F4 [T5 [F2 [T4 [B3
`;

export function startBoard(): GridRecord {
  const rows = START.trim()
    .split('\n')
    .map((row) => row.trim().split(/\s+/));
  const cells = rows.flatMap((words, row) =>
    words.flatMap((word, col): CellRecordData[] => (word === '.' ? [] : [{ row, col, entity: read(word) }])),
  );
  return { rows: rows.length, cols: rows[0].length, cells };
}

function read(word: string): StoredEntity {
  const [, cover, letter, level] = /^([[~]?)(\w)(\d+)$/.exec(word)!;
  const type = `${LINES[letter as keyof typeof LINES]}-${level}`;
  if (cover === '~') return { type, web: {} };
  return cover === '[' ? boxWith(type) : { type };
}

/** A merge next to it opens the box; its content still hangs in a web then. */
function boxWith(type: string): StoredEntity {
  const state = { [type]: { amount: 1, options: { web: {} } } };
  const emitOnRemove = { type: 'random', target: 'emptyCell', persistentState: true, state };
  return { type: 'box-1', components: { emitOnRemove } };
}
