import { DragHandler, type DragRecord, DragSystem, Input } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { expect, test } from 'vitest';
import { HMDragSystem } from './HMDragSystem';

/** Accepts what is dropped on a machine, but never uses it up. Fails if the machine is broken. */
class LoggingHandler extends DragHandler {
  readonly calls: string[] = [];

  override onDrop({ cell }: DragRecord) {
    this.calls.push('drop');
    if (cell.getEntity()?.type === 'broken') throw new Error('A broken machine');
    return cell.getEntity()?.type === 'machine';
  }

  override onDropToEmptyCell() {
    this.calls.push('empty');
  }
}

const play = (text: string) => {
  const handler = new LoggingHandler();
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
    rules: ({ world }) => [new HMDragSystem(world, [handler])],
  });
  return { board, handler };
};

test.each<[string, string, [number, number], string, string[]]>([
  ['on a free cell lands there', 'cup .', [0, 1], '. cup', ['empty']],
  // For the handlers, these two drops count as drops on an empty cell.
  ['on its own cell stays there', 'cup .', [0, 0], 'cup .', ['empty']],
  ['on a hole of the board goes back', 'cup #', [0, 1], 'cup #', ['empty']],
  ['on a movable item pushes it to a free cell', 'cup pot .', [0, 1], '. cup pot', ['drop']],
  ['on a movable item changes places with it if the board is full', 'cup pot', [0, 1], 'pot cup', ['drop']],
  ['on a fixed item lands beside it', 'cup web .', [0, 1], '. web cup', ['drop']],
  ['on a fixed item goes back if the board is full', 'cup web', [0, 1], 'cup web', ['drop']],
  // The rule that uses it up would remove it later.
  ['on an item that accepts it stays on its start cell', 'cup machine', [0, 1], 'cup machine', ['drop']],
])('an item dropped %s', (_name, before, [row, col], after, calls) => {
  const { board, handler } = play(before);
  board.drop([0, 0], [row, col]);
  expect([board.text, handler.calls]).toEqual([after, calls]);
  const drop = board.state(DragSystem.STATE_DROP);
  expect(drop?.entity.type).toBe('cup');
});

test('an item without `moveOnDrop` goes back to its cell', () => {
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
