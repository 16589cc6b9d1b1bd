import { expect, test } from 'vitest';
import { boardFrom } from '../../testing';
import { Input } from '../input-system/Input';
import { DragComponent, DragHandler, DragSystem } from './DragSystem';

class LoggingHandler extends DragHandler {
  readonly calls: string[] = [];

  constructor(private readonly _acceptsDrops = false) {
    super();
  }

  override onDrag() {
    this.calls.push('drag');
  }

  override onDragEnter() {
    this.calls.push('enter');
  }

  override onDragLeave() {
    this.calls.push('leave');
  }

  override onDrop() {
    this.calls.push('drop');
    return this._acceptsDrops;
  }

  override onDropToEmptyCell() {
    this.calls.push('dropToEmptyCell');
  }
}

const play = (text: string, ...handlers: DragHandler[]) =>
  boardFrom(text, {
    entities: {
      cup: { components: { drag: {}, moveOnDrop: {} } },
      box: { components: { drag: {} } },
      stone: {},
    },
    rules: ({ world }) => [new DragSystem(world, handlers)],
  });

const drops: [string, string, [number, number], [number, number], string][] = [
  ['into an empty cell', 'cup . .', [0, 0], [0, 2], '. . cup'],
  ['back into its own cell', 'cup . .', [0, 0], [0, 0], 'cup . .'],
  ['into a cell whose occupant makes room', '. cup . / box . .', [1, 0], [0, 1], '. box cup / . . .'],
  ['into the next cell, whose occupant takes its place', 'box cup', [0, 0], [0, 1], 'cup box'],
  ['beside an occupant that stays', 'box stone stone .', [0, 0], [0, 2], '. stone stone box'],
  ['back if no other cell is free', 'box stone stone', [0, 0], [0, 2], 'box stone stone'],
];

test.each(drops)('a dropped item goes %s', (_name, before, from, to, after) => {
  const board = play(before);
  const entity = board.at(...from);
  board.drop(from, to);
  expect(board.text).toBe(after);
  const dropped = board.state(DragSystem.STATE_DROP);
  expect([dropped?.entity, dropped?.cell.getEntity()]).toEqual([entity, entity]);
});

test('every handler is told of a drop, and one that takes the entity keeps it off the board', () => {
  const handlers = [new LoggingHandler(true), new LoggingHandler()];
  const board = play('cup stone .', ...handlers);
  board.drop([0, 0], [0, 1]);
  expect(board.text).toBe('. stone .');
  expect(board.state(DragSystem.STATE_DROP)?.cell).toBe(board.cell(0, 1));
  expect(handlers.map(({ calls }) => calls)).toEqual([
    ['enter', 'drop'],
    ['enter', 'drop'],
  ]);
});

test('handlers are told of every drag event; the start of a drag counts as entering a cell', () => {
  const handler = new LoggingHandler();
  const board = play('cup .', handler);
  const data = {
    grid: board.grid,
    startCell: board.cell(0, 0),
    cell: board.cell(0, 1),
    entity: board.at(0, 0),
  };
  for (const type of ['dragstart', 'drag', 'dragenter', 'dragleave', 'raw']) {
    board.input({ type, data });
    // Any input on a draggable item causes a second pass, even "raw", which no handler is told of.
    expect(board.passes).toBe(2);
  }
  expect(handler.calls).toEqual(['enter', 'drag', 'enter', 'leave']);
});

test('an entity that may not be dragged stays in its cell', () => {
  const board = play('stone cup .');
  board.at(0, 1).components.drag.enable = false;
  board.drop([0, 0], [0, 2]);
  board.drop([0, 1], [0, 2]);
  expect(board.text).toBe('stone cup .');
  expect(board.passes).toBe(1);
});

test.each<[string, boolean, string]>([
  ['dropped', true, Input.TYPE_DROP],
  ['dropped, even if it can no longer be dragged', false, Input.TYPE_DROP],
  ['brought to the inventory, even if it can no longer be dragged', false, Input.TYPE_DRAG_LEAVE],
])(
  'an item replaced during its drag does not come back, but handlers learn when it is %s',
  (_name, isDraggable, end) => {
    const handler = new LoggingHandler();
    const board = play('cup .', handler);
    const entity = board.at(0, 0);
    const data = { grid: board.grid, startCell: board.cell(0, 0), cell: board.cell(0, 1), entity };
    board.input({ type: Input.TYPE_DRAG_START, data });
    board.cell(0, 0).setEntity(board.entitySystem.createEntity('stone'));
    if (!isDraggable) entity.removeComponent(DragComponent.KEY);
    board.input({ type: end, data });
    expect(board.text).toBe('stone .');
    expect(board.state(DragSystem.STATE_DROP)).toBeNull();
    expect(handler.calls).toEqual(['enter', 'dropToEmptyCell']);
  },
);
