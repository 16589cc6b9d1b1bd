import { EventObject } from '@quorvane/corebits';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { boardFrom } from '../../testing';
import { HoldInputComponent, HoldInputHandler, HoldInputSystem } from './HoldInputSystem';
import { Input } from './Input';
import { InputHandler } from './InputSystem';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Animations end when the test says so; repeated inputs go back to the board, as in a game. */
const hold = (data: Record<string, unknown> = {}) => {
  const gameActionSystem = new EventObject();
  const repeated: Input[] = [];
  const board = boardFrom('generator', {
    handlers: () => [new HoldInputHandler(), new InputHandler()],
    rules: ({ world }) => {
      const system = new HoldInputSystem({ world, gameActionSystem, delay: 0.15, resetStates: ['exit'] });
      system.events.on(HoldInputSystem.Events.Input, (input: Input) => {
        repeated.push(input);
        board.input(input);
      });
      return [system];
    },
  });
  board.input({ type: Input.TYPE_HOLD_START, data });
  const endAnimations = () => gameActionSystem.events.emit('end');
  return { board, repeated, endAnimations };
};

test('a hold repeats its input once after each run, its animations and the delay', () => {
  const { board, repeated, endAnimations } = hold({ slot: 4 });
  vi.advanceTimersByTime(1000);
  expect(repeated).toHaveLength(0);
  board.run();
  endAnimations();
  vi.advanceTimersByTime(100);
  // A run before the repetition is due neither delays it nor adds another one.
  board.run();
  endAnimations();
  vi.advanceTimersByTime(60);
  expect(repeated.map(({ type, data }) => [type, data.slot])).toEqual([['raw', 4]]);
  endAnimations();
  vi.advanceTimersByTime(1000);
  expect(repeated).toHaveLength(2);
});

test('a repetition waits for a locked board', () => {
  const { board, repeated, endAnimations } = hold();
  board.world.lockInput();
  endAnimations();
  vi.advanceTimersByTime(150);
  expect(repeated).toHaveLength(0);
  board.world.unlockInput();
  endAnimations();
  vi.advanceTimersByTime(150);
  expect(repeated).toHaveLength(1);
});

test('a hold repeats the input that its `inputType` names', () => {
  const { repeated, endAnimations } = hold({ inputType: 'pop' });
  endAnimations();
  vi.advanceTimersByTime(150);
  expect(repeated[0].type).toBe('pop');
});

const ends = [
  ['release', ({ board }: ReturnType<typeof hold>) => board.input({ type: Input.TYPE_HOLD_END })],
  ['removal', ({ board }: ReturnType<typeof hold>) => board.world.removeComponent(HoldInputComponent.KEY)],
  [
    'a reset state',
    ({ board }: ReturnType<typeof hold>) => {
      board.world.setState('exit', true);
      board.run();
    },
  ],
] as const;

test.each(ends)('a hold ends on %s, even while a repetition is on its way', (_name, end) => {
  const game = hold();
  game.endAnimations();
  vi.advanceTimersByTime(100);
  end(game);
  vi.advanceTimersByTime(1000);
  game.endAnimations();
  vi.advanceTimersByTime(1000);
  expect(game.repeated).toHaveLength(0);
  // The next hold repeats its input again.
  game.board.input({ type: Input.TYPE_HOLD_START });
  game.endAnimations();
  vi.advanceTimersByTime(150);
  expect(game.repeated).toHaveLength(1);
});
