import { DragHandler, type DragRecord, DragSystem, Input } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { expect, test } from 'vitest';
import { HMDragSystem } from './HMDragSystem';

/** Accepts what is dropped on a machine, but never uses it up. */
class Listener extends DragHandler {
  readonly heard: string[] = [];

  override onDrop({ cell }: DragRecord) {
    this.heard.push('drop');
    if (cell.getEntity()?.type === 'broken') throw new Error('A broken machine');
    return cell.getEntity()?.type === 'machine';
  }

  override onDropToEmptyCell() {
    this.heard.push('empty');
  }
}

const play = (text: string) => {
  const listener = new Listener();
  const movable = { components: { drag: {}, moveOnDrop: {} } };
  const board = boardFrom(text, {
    entities: {
      cup: movable,
      pot: movable,
      web: {},
      machine: {},
      broken: {},
      heavy: { components: { drag: {} } },
    },
    rules: ({ world }) => [new HMDragSystem(world, [listener])],
  });
  return { board, listener };
};

test.each<[string, string, [number, number], string, string[]]>([
  ['onto a free cell', 'cup .', [0, 1], '. cup', ['empty']],
  ['back where it was', 'cup .', [0, 0], 'cup .', ['empty']],
  ['into a hole of the board', 'cup #', [0, 1], 'cup #', ['empty']],
  ['onto one that steps aside', 'cup pot .', [0, 1], '. cup pot', ['drop']],
  ['onto one that changes places, since there is no other', 'cup pot', [0, 1], 'pot cup', ['drop']],
  ['onto one that stays, beside it', 'cup web .', [0, 1], '. web cup', ['drop']],
  ['onto one that stays on a full board', 'cup web', [0, 1], 'cup web', ['drop']],
  // A handler that accepts the drop removes the item from its start cell, so it is always on the board until
  // then.
  ['onto one that takes it', 'cup machine', [0, 1], 'cup machine', ['drop']],
])('an item is dropped %s', (_name, before, [row, col], after, heard) => {
  const { board, listener } = play(before);
  board.drop([0, 0], [row, col]);
  expect([board.text, listener.heard]).toEqual([after, heard]);
  const drop = board.state(DragSystem.STATE_DROP);
  expect(drop?.entity.type).toBe('cup');
});

test('what can’t be moved goes back', () => {
  for (const text of ['heavy .', 'heavy pot']) {
    const { board } = play(text);
    board.drop([0, 0], [0, 1]);
    expect(board.text).toBe(text);
  }
});

test('no item is lost when a drop fails, or when the dragged item has gone meanwhile', () => {
  const { board } = play('cup broken .');
  expect(() => board.drop([0, 0], [0, 1])).toThrow('A broken machine');
  expect(board.text).toBe('cup broken .');

  const data = {
    grid: board.grid,
    startCell: board.cell(0, 0),
    cell: board.cell(0, 2),
    entity: board.at(0, 0),
  };
  board.cell(0, 0).setEntity(board.entitySystem.createEntity('pot'));
  board.input({ type: Input.TYPE_DROP, data });
  expect(board.text).toBe('pot broken .');
});
