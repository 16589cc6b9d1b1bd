import { expect, test } from 'vitest';
import { boardFrom, MemoryResources } from '../../testing';
import { LockComponent } from '../lock-system/LockSystem';
import { TimerSystem, type UpdateTimerHandler } from '../timer-system/TimerSystem';
import { UnlockByFuelComponent } from '../unlock-by-delivery-system/UnlockByFuelSystem';
import { UnlockByResourceComponent, UnlockByResourceSystem } from './UnlockByResourceSystem';
import {
  UnlockResourceByFuelUpdateHandler,
  UpdateUnlockResourceChargeTimerHandler,
  UpdateUnlockResourceTimerHandler,
} from './unlockPrice';

const RUBY = 2;
const MINUTE = 60_000;
/** Prices for two types of locks. The one for `web` must never change. */
const price = (amount: number) => ({ wait: { type: RUBY, amount }, web: { type: RUBY, amount: 99 } });

test.each<[string, object, number, boolean, number]>([
  ['opens for exactly its price', { lock: { type: 'wait' }, unlockByResource: price(5) }, 5, true, 0],
  ['stays closed for less', { lock: { type: 'wait' }, unlockByResource: price(5) }, 4, false, 4],
  ['stays closed if it has no price', { lock: { type: 'fog' }, unlockByResource: price(5) }, 9, false, 9],
])('a lock %s', (_name, components, money, opens, left) => {
  const purse = new MemoryResources({ [RUBY]: money });
  const board = boardFrom('chest', {
    entities: { chest: { components: { ...components } } },
    rules: ({ world }) => [new UnlockByResourceSystem(world, purse)],
  });
  const request = { grid: board.grid, cell: board.cell(0, 0), entity: board.at(0, 0) };
  board.world.setState(UnlockByResourceSystem.STATE_DO_UNLOCK_BY_RESOURCE, request);
  board.run();
  expect(board.at(0, 0).getComponent(LockComponent.KEY) === null).toBe(opens);
  expect(purse.get(RUBY)).toBe(left);
  expect(board.state(UnlockByResourceSystem.STATE_UNLOCK_BY_RESOURCE)).toEqual(opens ? [request] : null);
  expect(board.state(UnlockByResourceSystem.STATE_NO_RESOURCE)).toEqual(opens ? null : request);
});

const waiting = (amount: number, components: object) => {
  const chest = {
    components: {
      lock: { type: 'wait' },
      reduceUnlockByResource: {},
      unlockByResource: price(amount),
      ...components,
    },
  };
  const board = boardFrom('chest', { entities: { chest } });
  const entity = board.at(0, 0);
  const prices = entity.getComponent(UnlockByResourceComponent.KEY)!;
  return { board, entity, getAmount: (type = 'wait') => prices.getUnlockResource(type)?.amount };
};

const tickWith = (handler: UpdateTimerHandler, amount: number, components: object) => {
  const { board, getAmount } = waiting(amount, components);
  const timers = new TimerSystem(board.world, [handler]);
  /** Advances the clock, then returns the price and whether the tick changed anything. */
  return (ms: number) => {
    board.clock.advance(ms);
    board.world.resetState();
    const changed = timers.tick();
    const updates = board.world.getRecords(UpdateUnlockResourceTimerHandler.STATE_UPDATE_UNLOCK_RESOURCE);
    expect(updates.map(({ updatedResource }) => updatedResource.amount)).toEqual(
      changed ? [getAmount()] : [],
    );
    expect(getAmount('web')).toBe(99);
    return [getAmount(), changed];
  };
};

test('the price of a wait falls with the time left', () => {
  const tick = tickWith(new UpdateUnlockResourceTimerHandler(), 10, { timer: { duration: 1000 } });
  expect([tick(0), tick(499), tick(1), tick(1), tick(499)]).toEqual([
    [10, false],
    [6, true],
    [5, true],
    [5, false],
    [0, true],
  ]);
});

test('a spent generator costs its price for every started minute until all its parts are back', () => {
  const charge = { maxPartCount: 3, currentPartCount: 0, partRestoreDurations: [10 * MINUTE] };
  const tick = tickWith(new UpdateUnlockResourceChargeTimerHandler(), 2, {
    charge,
    timer: { duration: 10 * MINUTE },
  });
  expect([tick(8.5 * MINUTE), tick(1.5 * MINUTE)]).toEqual([
    [22 * 2, true],
    [20 * 2, true],
  ]);
});

test('the price falls only if the item allows it, and a wait of length 0 costs nothing', () => {
  const marked = waiting(10, { timer: { duration: 0 } });
  const plain = waiting(10, { timer: { duration: 1000 } });
  plain.entity.components.reduceUnlockByResource.enable = false;
  const prices = [marked, plain].map(({ board, getAmount }) => {
    board.clock.advance(900);
    new TimerSystem(board.world, [new UpdateUnlockResourceTimerHandler()]).tick();
    return getAmount();
  });
  expect(prices).toEqual([0, 10]);
});

test('delivered fuel lowers the price, which never falls below 0', () => {
  const unlockByFuel = { fuelType: 'oil', needFuelToUnlock: 3 };
  const { board, entity, getAmount } = waiting(7, { unlockByFuel });
  const fuel = entity.getComponent(UnlockByFuelComponent.KEY)!;
  const handler = new UnlockResourceByFuelUpdateHandler();
  // Each unit takes off a third of the price. The part that is taken off is rounded up.
  const amounts = [0, 1, 1, 3].map((amount) => {
    fuel.addFuel(amount);
    return [handler.handle(entity, board.world), getAmount()];
  });
  expect(amounts).toEqual([
    [false, 7],
    [true, 4],
    [true, 2],
    [true, 0],
  ]);
  const updates = board.world.getRecords(UnlockResourceByFuelUpdateHandler.STATE_UPDATE_UNLOCK_RESOURCE);
  expect(updates.map(({ updatedResource }) => updatedResource)).toEqual(
    [4, 2, 0].map((amount) => ({ type: RUBY, amount })),
  );
});
