import { expect, test } from 'vitest';
import type { Entity } from '../../entities/Entity';
import { getNextMidnight } from '../../models/Clock';
import { boardFrom } from '../../testing';
import { LockOnEmitComponent } from '../lock-system/lockCreation';
import {
  RefreshEmitCountTimerComponent,
  RefreshEmitCountTimerDataLoader,
  RefreshEmitCountTimerSystem,
} from '../refresh-emit-count-system/RefreshEmitCountTimerSystem';
import {
  DailyEntityEmitCounterComponent,
  DailyEntityEmitCounterDataLoader,
  DailyEntityEmitCounterSystem,
  EmitCounterStrategy,
} from './DailyEntityEmitCounterSystem';

const HOUR = 3_600_000;
const SECOND = 1000;

const limited = (components: object = {}) => ({
  components: { emitOnTap: {}, lockOnEmit: { maxEmitCount: 5, currentEmitCount: 2 }, ...components },
});

/** A board at noon in the player's time, with the rules that depend on the day. */
const play = (text = '.') => {
  let counters: DailyEntityEmitCounterSystem | undefined;
  const board = boardFrom(text, {
    world: {
      dailyEntityEmitCounter: { counters: { bubble: { limit: 1 }, star: { limit: 3, currentCount: 3 } } },
      refreshEmitCountTimer: {},
    },
    entities: {
      tree: limited(),
      closed: limited({ lock: {} }),
      auto: { components: { emitAuto: {}, lockOnEmit: { currentEmitCount: 2 } } },
      bubble: {},
    },
    rules: ({ world }) => {
      const counter = world.getComponent(DailyEntityEmitCounterComponent.KEY);
      class ByType extends EmitCounterStrategy {
        override countEntity({ type }: Entity) {
          counter?.addEntity(type);
        }
      }
      counters = new DailyEntityEmitCounterSystem({ world, emitCounterStrategies: [new ByType()] });
      return [counters];
    },
  });
  board.clock.advance(new Date(board.clock.now()).setHours(12, 0, 0, 0) - board.clock.now());
  return {
    board,
    counters: counters as DailyEntityEmitCounterSystem,
    counter: board.world.getComponent(DailyEntityEmitCounterComponent.KEY) as DailyEntityEmitCounterComponent,
    refresh: new RefreshEmitCountTimerSystem(board.world),
    timer: board.world.getComponent(RefreshEmitCountTimerComponent.KEY) as RefreshEmitCountTimerComponent,
  };
};

test('a day lasts from midnight to midnight in the player’s time zone', () => {
  const midnight = new Date(2024, 4, 17, 0, 0, 0, 0).getTime();
  expect(getNextMidnight(midnight - 1)).toBe(midnight);
  expect(getNextMidnight(midnight)).toBe(new Date(2024, 4, 18).getTime());
});

test('new items count towards the limit until midnight, restored and unknown ones do not', () => {
  const { board, counters, counter } = play();
  // `true` creates the item silently, as when a saved board is restored.
  board.entitySystem.createEntity('bubble', {}, true);
  board.entitySystem.createEntity('tree');
  board.run();
  expect(['bubble', 'star', 'tree'].map((kind) => counter.isEntityLimitReached(kind))).toEqual([
    false,
    true,
    false,
  ]);
  board.entitySystem.createEntity('bubble');
  board.run();
  expect(counter.isEntityLimitReached('bubble')).toBe(true);
  expect([counters.tick(), counter.counters.star.currentCount]).toEqual([false, 3]);
  board.clock.advance(12 * HOUR - SECOND);
  expect(counters.tick()).toBe(false);
  board.clock.advance(SECOND);
  expect([counters.tick(), counters.tick()]).toEqual([true, false]);
  expect(board.world.hasState(DailyEntityEmitCounterSystem.STATE_TIMER_REFRESHED)).toBe(true);
  expect(counter.counters).toEqual({
    bubble: { limit: 1, currentCount: 0 },
    star: { limit: 3, currentCount: 0 },
  });
});

test('counting goes on if the save has no date, and a saved day that is over is reset once', () => {
  const { board, counters, counter } = play();
  const loader = new DailyEntityEmitCounterDataLoader({ world: board.world });
  loader.load(DailyEntityEmitCounterComponent.KEY, {});
  expect([counters.tick(), counter.isEntityLimitReached('star')]).toEqual([false, true]);
  const old = { nextRefreshDate: board.clock.now() - 80 * HOUR, counters: { star: { limit: 9 } } };
  loader.load(DailyEntityEmitCounterComponent.KEY, old);
  expect([counters.tick(), counters.tick()]).toEqual([true, false]);
  expect(counter.serialize()).toEqual({
    nextRefreshDate: getNextMidnight(board.clock.now()),
    counters: { star: { limit: 9, currentCount: 0 } },
  });
});

test('at midnight or at a loaded date, unlocked generators that emit on taps start counting again', () => {
  const { board, refresh, timer } = play('tree closed auto tree');
  board.at(0, 3).components.emitOnTap.enable = false;
  const counts = () =>
    [0, 1, 2, 3].map((col) => board.at(0, col).getComponent(LockOnEmitComponent.KEY)?.currentEmitCount);
  expect([refresh.tick(), counts()]).toEqual([false, [2, 2, 2, 2]]);
  board.clock.advance(60 * HOUR);
  expect([refresh.tick(), counts()]).toEqual([true, [0, 2, 2, 2]]);
  const refreshed = board.world.getRecords(RefreshEmitCountTimerSystem.STATE_TIMER_REFRESHED);
  expect(refreshed.map(({ entity }) => entity)).toEqual([board.at(0, 0)]);
  expect([refresh.tick(), timer.serialize()]).toEqual([
    false,
    { nextRefreshDate: getNextMidnight(board.clock.now()) },
  ]);
  new RefreshEmitCountTimerDataLoader(board.world).load(RefreshEmitCountTimerComponent.KEY, {
    nextRefreshDate: board.clock.now(),
  });
  expect(refresh.tick()).toBe(true);
});
