import { expect, test } from 'vitest';
import { boardFrom } from '../../testing';
import { Input } from '../input-system/Input';
import { TapInputHandler, type TapInputOptions, TapSystem } from './TapSystem';

const play = (options?: TapInputOptions) =>
  boardFrom('box box stone .', {
    entities: { box: { components: { tap: {} } } },
    handlers: () => [new TapInputHandler(options)],
    rules: ({ world }) => [new TapSystem(world)],
  });

test('the second touch of the same thing is a tap', () => {
  const board = play();
  const taps = [1, 0, 0, 0, 0].map((col) => {
    board.touch(0, col);
    return board.state(TapSystem.STATE_TAP)?.entity ?? null;
  });
  // A tap uses the input up, so the next touch selects again.
  expect(taps).toEqual([null, null, board.at(0, 0), null, board.at(0, 0)]);
});

test('an empty cell or an item without a tap component can’t be tapped', () => {
  const board = play();
  for (const col of [2, 3]) {
    board.tap(0, col);
    expect(board.state(TapSystem.STATE_DO_TAP)).not.toBeNull();
    expect(board.state(TapSystem.STATE_TAP)).toBeNull();
  }
});

test('after a drop, the second touch is a tap; without `strict` and `handleInput`, both touches are', () => {
  const tapsAfterDrop = (options?: TapInputOptions) => {
    const board = play(options);
    const data = { grid: board.grid, cell: board.cell(0, 0), entity: board.at(0, 0) };
    board.input({ type: Input.TYPE_DROP, data });
    return [0, 0].map((col) => {
      board.touch(0, col);
      return board.state(TapSystem.STATE_TAP) !== null;
    });
  };
  expect(tapsAfterDrop({ strict: false, handleInput: false })).toEqual([true, true]);
  expect(tapsAfterDrop()).toEqual([false, true]);
});
