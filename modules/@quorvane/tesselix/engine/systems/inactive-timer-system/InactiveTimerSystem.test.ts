import { expect, test } from 'vitest';
import { boardFrom, type TestBoardOptions } from '../../testing';
import { InputSystem } from '../input-system/InputSystem';
import { InactiveEveryTimerStrategy, InactiveTimerSystem } from './InactiveTimerSystem';

const play = (periods: number[], world: TestBoardOptions['world'] = { inactiveTimer: {} }) => {
  let timer: InactiveTimerSystem | undefined;
  const board = boardFrom('cup', {
    world,
    rules: (self) => {
      const strategies = periods.map(
        (inactiveEverySeconds) => new InactiveEveryTimerStrategy({ world: self.world, inactiveEverySeconds }),
      );
      const resetStates = [InputSystem.STATE];
      timer = new InactiveTimerSystem({ world: self.world, strategies, resetStates });
      return [timer];
    },
  });
  /** Lets one second pass and returns the idle seconds that were reported. */
  const tick = () => {
    if (!timer?.tick()) return [];
    board.run();
    return board.state(InactiveTimerSystem.STATE_INACTIVE)?.map(({ inactiveSeconds }) => inactiveSeconds);
  };
  return { board, tick };
};

test('strategies report after each period of idle seconds (0: never); a touch restarts the count', () => {
  const { board, tick } = play([3, 2, 0]);
  expect([1, 2, 3, 4, 5, 6].map(tick)).toEqual([[], [2], [3], [4], [], [6, 6]]);
  tick();
  board.touch(0, 0);
  expect([1, 2].map(tick)).toEqual([[], [2]]);
});

test('a world without an idle timer reports no idle seconds', () => {
  const { tick } = play([1], {});
  expect(tick()).toEqual([]);
});
