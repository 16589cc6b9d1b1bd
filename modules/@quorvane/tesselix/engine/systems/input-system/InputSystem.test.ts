import { expect, test, vi } from 'vitest';
import { boardFrom, type TestBoardOptions } from '../../testing';
import { Input } from './Input';
import { AutoInputSystem, InputQueueSystem, RawInputProducer } from './InputQueueSystem';
import { InputComponent, InputHandler, InputSystem } from './InputSystem';

/** Consumes the inputs of one type. Takes note of the others only if `_notes` is true. */
class Taker extends InputHandler {
  readonly previous: (Input | null)[] = [];

  constructor(
    private readonly _type: string,
    private readonly _notes = false,
  ) {
    super();
  }

  override capture() {
    return this._notes;
  }

  override handle(current: Input, previous: Input | null) {
    this.previous.push(previous);
    return current.type === this._type;
  }
}

const build = (handlers: InputHandler[], options: TestBoardOptions = {}) => {
  const board = boardFrom('cup .', { handlers: () => handlers, ...options });
  return { board, component: board.world.getComponent(InputComponent.KEY)! };
};

test('a consumed input is forgotten, an unconsumed one stays as the previous one', () => {
  const [first, second] = [new Taker('eat', true), new Taker('eat')];
  const { board, component } = build([first, second]);
  const inputs = ['look', 'look', 'eat', 'look'].map((type) => new Input({ type }));
  for (const input of inputs) expect(board.input(input)).toBe(true);
  expect(first.previous).toEqual([null, inputs[0], inputs[1], null]);
  // The first one kept "eat" from the second.
  expect(second.previous).toHaveLength(3);
  expect(component.isHandled).toBe(false);
});

test('an input that no handler takes note of runs no rules', () => {
  const { board } = build([new Taker('eat')]);
  const heard = vi.fn();
  board.inputSystem.events.on(InputSystem.EVENT_INPUT, heard);
  expect(board.input({ type: 'look' })).toBe(false);
  expect(heard).not.toHaveBeenCalled();
  board.input({ type: 'eat' });
  expect(heard).toHaveBeenCalledOnce();
  expect(board.state(InputSystem.STATE)?.input.currentInput?.type).toBe('eat');
});

test('a lock drops inputs unless they are forced', () => {
  const { board, component } = build([new InputHandler()]);
  board.world.lockInput();
  expect(board.input({ type: 'tap' })).toBe(false);
  expect(component.currentInput).toBeNull();
  expect(board.input({ type: 'holdend' }, true)).toBe(true);
  expect(component.enable).toBe(false);
});

test('what a consumed input has changed is selected again in the next pass of the same run', () => {
  const handler = new Taker('sell', true);
  const { board } = build([handler], {
    rules: ({ world, inputSystem }) => [
      new InputQueueSystem(world, inputSystem),
      new AutoInputSystem(world, [new RawInputProducer(['undone', 'sold'])]),
    ],
  });
  const place = { grid: board.grid, cell: board.cell(0, 0), entity: board.at(0, 0) };
  // Only the first record of a list is selected.
  board.world.pushState('sold', [place, { cell: board.cell(0, 1) }]);
  board.input({ type: 'sell' });
  const { currentInput } = board.world.getComponent(InputComponent.KEY)!;
  expect(currentInput?.type).toBe('raw');
  expect(currentInput?.data).toBe(place);
  expect(board.passes).toBe(2);
});

test('no input is produced when the first state that is set has no entity', () => {
  const { world, grid } = boardFrom('cup');
  const cell = grid.getCell(0, 0);
  world.setState('sold', { grid, cell, entity: cell.getEntity() });
  expect(new RawInputProducer(['undone', 'sold']).produce(world)).not.toBeNull();
  world.setState('undone', { grid, cell });
  expect(new RawInputProducer(['undone', 'sold']).produce(world)).toBeNull();
});

test('an input equals another one that has at least the same data, and its JSON shares the cells', () => {
  const { grid } = boardFrom('cup');
  const cell = grid.getCell(0, 0);
  const small = new Input({ type: 'raw', data: { cell } });
  const large = new Input({ type: 'raw', data: { cell, entity: cell.getEntity()! } });
  expect([small.isEqual(large), large.isEqual(small)]).toEqual([true, false]);
  const { data } = new Input({ data: { cell, list: [{ a: 1 }] } }).toJSON();
  expect(data.cell).toBe(cell);
  expect(data.list).toEqual([{ a: 1 }]);
});
