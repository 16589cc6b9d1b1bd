import { LockComponent, type UnlockResource } from '@quorvane/tesselix/engine';
import { boardFrom, MemoryResources } from '@quorvane/tesselix/engine/testing';
import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { ReduceTimerComponent } from '../timers/ReduceTimerComponent';
import { UnlockForFreeComponent } from './freeUnlocks';
import { UnlockByEntityWithoutLockSystem } from './UnlockByEntityWithoutLockSystem';
import {
  UnlockByResourcesComponent,
  UnlockByResourcesInputHandler,
  UnlockByResourcesSystem,
} from './UnlockByResourcesSystem';

const { advertising, crystal, experienceLevel, freeUnlock } = config.general.resources;
const beginner = { [freeUnlock]: 1, [experienceLevel]: config.general.freeUnlockMaxLevel - 1 };

const play = (lock: string, amounts: Record<number, number>) => {
  const purse = new MemoryResources({ ...amounts });
  const unlockByResource = {
    bubble: [
      { type: crystal, amount: 2.3 },
      { type: advertising, amount: 0 },
    ],
    lockByChargeSpend: { type: crystal, amount: 2.3 },
  };
  const components = {
    lock: { type: lock },
    unlockByResource,
    unlockForFree: { lockTypes: ['lockByChargeSpend'] },
  };
  const board = boardFrom('oven', {
    entities: { oven: { components } },
    components: { unlockByResource: UnlockByResourcesComponent, unlockForFree: UnlockForFreeComponent },
    handlers: () => [new UnlockByResourcesInputHandler()],
    rules: ({ world }) => [new UnlockByResourcesSystem(world, purse)],
  });
  const pay = (resource: UnlockResource | null) => {
    const data = { grid: board.grid, cell: board.cell(0, 0), resource };
    board.input({ type: UnlockByResourcesInputHandler.INPUT_TYPE, data });
    return board.at(0, 0).getComponent(LockComponent.KEY) === null;
  };
  return { board, purse, pay };
};

/** Rounded up when it is paid: 3 crystals. */
const price = { type: crystal, amount: 2.3 };

test.each<[string, string, Record<number, number>, UnlockResource | null, boolean, Record<number, number>]>([
  ['with just enough', 'bubble', { [crystal]: 3 }, price, true, { [crystal]: 0 }],
  ['with too little', 'bubble', { [crystal]: 2 }, price, false, { [crystal]: 2 }],
  ['with an advertisement', 'bubble', {}, { type: advertising, amount: 0 }, true, { [advertising]: 0 }],
  ['without saying what to pay', 'bubble', { [crystal]: 3 }, null, false, { [crystal]: 3 }],
  ['that is not for sale', 'web', { [crystal]: 3 }, price, false, { [crystal]: 3 }],
  ['that a free unlock opens', 'lockByChargeSpend', beginner, price, true, { ...beginner, [freeUnlock]: 0 }],
  ['that a free unlock doesn’t open', 'bubble', beginner, price, false, beginner],
  [
    'at a level too high for free unlocks',
    'lockByChargeSpend',
    { [freeUnlock]: 1, [experienceLevel]: config.general.freeUnlockMaxLevel, [crystal]: 3 },
    price,
    true,
    { [freeUnlock]: 1, [experienceLevel]: config.general.freeUnlockMaxLevel, [crystal]: 0 },
  ],
])('paying for a lock %s', (_name, lock, amounts, resource, opens, left) => {
  const { board, purse, pay } = play(lock, amounts);
  expect([pay(resource), purse.amounts]).toEqual([opens, left]);
  const unlocked = board.state(UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE);
  expect(unlocked?.map(({ lockType }) => lockType)).toEqual(opens ? [lock] : undefined);
});

test('a player who has too little is told the rounded price, and a refused payment opens nothing', () => {
  const { board, purse, pay } = play('bubble', { [crystal]: 2 });
  pay(price);
  const shortage = board.state(UnlockByResourcesSystem.STATE_NO_RESOURCE);
  expect(shortage?.resourceData).toEqual({ type: crystal, amount: 3 });
  purse.amounts[crystal] = 9;
  purse.substract = () => false;
  expect(pay(price)).toBe(false);
});

test('once the player has paid to end a wait, an ad can shorten the next one', () => {
  const { board, pay } = play('lockByChargeSpend', { [crystal]: 3 });
  const reduceTimer = new ReduceTimerComponent({ isLocked: true });
  board.at(0, 0).addComponent(ReduceTimerComponent.KEY, reduceTimer);
  expect([pay(null), reduceTimer.isLocked]).toEqual([false, true]);
  expect([pay(price), reduceTimer.serialize().isLocked]).toEqual([true, false]);
});

test('a lowered price lasts until the board is loaded again', () => {
  const prices = new UnlockByResourcesComponent({ delayTimer: { type: crystal, amount: 9 } });
  prices.setUnlockResource('delayTimer', { type: crystal, amount: 4 });
  expect(prices.getUnlockResource('delayTimer')).toEqual({ type: crystal, amount: 4 });
  expect(prices.getInitialUnlockResource('delayTimer')).toEqual({ type: crystal, amount: 9 });
  // A web has no price here, and no price is saved.
  expect([prices.getUnlockResource('web'), prices.serialize()]).toEqual([null, null]);
});

test('a lock opens only for the item that it waits for, and not if that item is locked itself', () => {
  const unlockByEntity = { entitiesToUnlock: { cup: { amount: 1 } } };
  const board = boardFrom('cup cup fork oven', {
    entities: { cup: {}, fork: {}, oven: { components: { lock: {}, unlockByEntity } } },
  });
  board.at(0, 1).addComponent(LockComponent.KEY, new LockComponent({ type: 'web' }));
  const rule = new UnlockByEntityWithoutLockSystem(board.world);
  const accepted = [0, 1, 2].map((col) => rule.canUnlock(board.at(0, col), board.at(0, 3)));
  expect(accepted).toEqual([true, false, false]);
});
