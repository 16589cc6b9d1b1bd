import { TimerComponent } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { expect, test } from 'vitest';
import { ReduceTimerComponent } from './ReduceTimerComponent';
import { ReduceTimerInputHandler } from './ReduceTimerInputHandler';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** An item that has waited for 50 minutes, with everything needed to skip a part of the rest. */
const waitFor = (duration: number, components: object = {}, reduceBy = [30]) => {
  const board = boardFrom('chest', {
    entities: { chest: { components: { timer: { duration }, reduceTimer: { reduceBy }, ...components } } },
    components: { reduceTimer: ReduceTimerComponent },
    handlers: () => [new ReduceTimerInputHandler()],
  });
  board.clock.advance(50 * MINUTE);
  const entity = board.at(0, 0);
  const timer = entity.getComponent(TimerComponent.KEY)!;
  const reduceTimer = entity.getComponent(ReduceTimerComponent.KEY)!;
  const reduce = () => {
    board.input({ type: ReduceTimerInputHandler.INPUT_TYPE, data: { entity, timer, reduceTimer } });
    return timer.skipDuration / MINUTE;
  };
  return { board, reduceTimer, reduce };
};

/** A generator that is restoring its second charge: 4 parts of 20 minutes each. */
const charge = { maxPartCount: 4, partRestoreDurations: [10 * MINUTE, 20 * MINUTE], totalRestored: 4 };

test.each<[string, number, object, number[], number]>([
  ['a part of the whole time', 2 * HOUR, {}, [30], 36],
  ['no more than is left', HOUR, {}, [30], 10],
  ['a part of the time that a generator needs for all its parts', HOUR, { charge }, [30], 24],
  [
    'all the time that a bubble has left, even with a generator in it',
    3 * HOUR,
    { charge, removeOnTimerExpired: {} },
    [100],
    130,
  ],
  ['nothing if no percentage is configured', HOUR, {}, [], 0],
])('the player skips %s', (_name, duration, components, reduceBy, minutes) => {
  const { board, reduce } = waitFor(duration, components, reduceBy);
  expect(reduce()).toBe(minutes);
  expect(board.state(ReduceTimerInputHandler.STATE_UPDATE_TIMER)?.entity).toBe(board.at(0, 0));
});

test('time reductions are counted for 24 hours from the first one', () => {
  const { board, reduceTimer, reduce } = waitFor(HOUR);
  const uses = [0, 1, 22, 1].map((hours) => {
    board.clock.advance(hours * HOUR);
    reduce();
    return reduceTimer.currentReduceCount;
  });
  expect(uses).toEqual([1, 2, 3, 1]);
  expect(new ReduceTimerComponent(reduceTimer.serialize())).toMatchObject({
    currentReduceCount: 1,
    lastReduced: board.clock.now(),
    isLocked: true,
  });
});
