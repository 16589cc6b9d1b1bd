import { expect, test } from 'vitest';
import { LAYER_DEFAULT } from '../../entities/Entity';
import { boardFrom } from '../../testing';
import { LockComponent, LockSystem } from '../lock-system/LockSystem';
import { TimerSystem } from '../timer-system/TimerSystem';
import { TimerLockCreator, UnlockByTimerSystem } from './UnlockByTimerSystem';

const locks = { delayTimer: { layers: [LAYER_DEFAULT], components: ['tap'] } };

test('a timer lock opens when its time is up, even if the game was closed in between', () => {
  const chest = { components: { tap: {} } };
  const board = boardFrom('chest other', {
    entities: { chest, other: { components: { timer: { duration: 5000 }, lock: { type: 'delayTimer' } } } },
    rules: ({ world }) => [new UnlockByTimerSystem(world, locks), new LockSystem(world, locks)],
  });
  const options = { timer: { duration: 5000 }, lock: { type: 'delayTimer' } };
  new TimerLockCreator(board.clock).createLock(board.at(0, 0), options);
  board.run();
  expect(board.at(0, 0).hasEnabledComponent('tap')).toBe(false);

  const reloaded = board.entitySystem.createEntity('chest', { ...board.at(0, 0).serialize() });
  board.cell(0, 0).setEntity(reloaded);
  board.run();
  const timers = new TimerSystem(board.world);
  const isOpenAfter = (ms: number) => {
    board.clock.advance(ms);
    if (timers.tick()) board.run();
    return reloaded.hasEnabledComponent('tap');
  };
  expect([isOpenAfter(4999), isOpenAfter(1)]).toEqual([false, true]);
  expect(Object.keys(reloaded.components)).toEqual(['tap']);
  const opened = board.state(UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED);
  expect(opened).toEqual([{ grid: board.grid, cell: board.cell(0, 0), entity: reloaded }]);
  // Without an `unlockByTimer` component, the other entity's lock stays closed.
  expect(board.at(0, 1).getComponent(LockComponent.KEY)).not.toBeNull();
});
