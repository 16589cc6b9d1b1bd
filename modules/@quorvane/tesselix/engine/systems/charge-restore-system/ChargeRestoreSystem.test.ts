import { expect, test } from 'vitest';
import { LAYER_DEFAULT } from '../../entities/Entity';
import { boardFrom, MemoryResources, type TestBoard } from '../../testing';
import { ChargeComponent } from '../charge-system/ChargeComponent';
import {
  ChargeEmitValidator,
  ChargeSystem,
  SpendChargePartOnEmiteChargeHandler,
  UpdateUnlockResourceOnEmitChargeHandler,
  ValidateErrorChargeHandler,
} from '../charge-system/ChargeSystem';
import { EmitSystem } from '../emit-system/EmitSystem';
import { OnTapEmitProducer } from '../emit-system/emit-producers/EmitProducer';
import { EmptyCellEmitTargetStrategy } from '../emit-system/emit-target-strategies/EmitTargetStrategy';
import {
  EntityLockFactory,
  LockOnChargeSpendComponent,
  LockOnChargeSpendSystem,
} from '../lock-system/lockCreation';
import { TapInputHandler, TapSystem } from '../tap-system/TapSystem';
import { TimerComponent, TimerSystem } from '../timer-system/TimerSystem';
import {
  ChargeSpendLockCreator,
  UnlockByChargePartRestoreSystem,
} from '../unlock-by-charge-system/UnlockByChargePartRestoreSystem';
import {
  UnlockByResourceComponent,
  UnlockByResourceSystem,
} from '../unlock-by-resource-system/UnlockByResourceSystem';
import {
  ChargeRestoreOnTimerExpiredSystem,
  ChargeRestoreOnUnlockByResourceSystem,
} from './ChargeRestoreSystem';

const MINUTE = 60_000;
const GEMS = 2;
const SPENT = 'lockByChargeSpend';

const tree = (charge: object, maxEmitCount: number) => ({
  components: {
    tap: {},
    emitOnTap: { type: 'random', target: 'emptyCell', entities: { cup: {} } },
    charge: { maxPartCount: 3, partRestoreDurations: [MINUTE, 2 * MINUTE], ...charge },
    lockOnChargeSpend: { maxEmitCount, lockCreator: { type: SPENT, lock: { type: SPENT } } },
    unlockByResource: { [SPENT]: { type: GEMS, amount: 5 } },
    reduceUnlockByResource: {},
  },
});

/** A tree with charges, on a board with all the rules that concern them. */
const play = (charge: object = {}, maxEmitCount = 3) => {
  const purse = new MemoryResources({ [GEMS]: 100 });
  const locks = { [SPENT]: { layers: [LAYER_DEFAULT], components: ['emitOnTap'] } };
  const limits = ['lockOnChargeSpend'];
  const board = boardFrom('tree . . . . . . . . . . .', {
    entities: { tree: tree(charge, maxEmitCount), cup: {} },
    handlers: () => [new TapInputHandler()],
    rules: ({ world, entitySystem }) => [
      new TapSystem(world),
      new UnlockByResourceSystem(world, purse, locks),
      new ChargeRestoreOnTimerExpiredSystem(world, limits),
      new ChargeRestoreOnUnlockByResourceSystem(world, limits),
      new UnlockByChargePartRestoreSystem(world, locks),
      new EmitSystem(world, entitySystem, {
        producers: [new OnTapEmitProducer()],
        strategies: { emptyCell: new EmptyCellEmitTargetStrategy() },
        validators: [new ChargeEmitValidator()],
        limits,
      }),
      new ChargeSystem(world, [
        new SpendChargePartOnEmiteChargeHandler(['emitOnTap']),
        new UpdateUnlockResourceOnEmitChargeHandler([SPENT]),
        new ValidateErrorChargeHandler(),
      ]),
      new LockOnChargeSpendSystem(
        world,
        new EntityLockFactory({ [SPENT]: new ChargeSpendLockCreator() }),
        locks,
      ),
    ],
  });
  const timers = new TimerSystem(board.world);
  return {
    board,
    purse,
    tree: board.at(0, 0),
    charge: board.at(0, 0).getComponent(ChargeComponent.KEY) as ChargeComponent,
    tap: (times = 1) => {
      for (let i = 0; i < times; i++) board.tap(0, 0);
    },
    /** Advances the clock, then ticks the board once. */
    wait: (ms: number) => {
      board.clock.advance(ms);
      if (timers.tick()) board.run();
    },
  };
};

const cups = (board: TestBoard) => board.text.split(' ').filter((word) => word === 'cup').length;
const timer = (board: TestBoard) => board.at(0, 0).getComponent(TimerComponent.KEY)?.timeLeft ?? null;
const isLocked = (board: TestBoard) => !board.at(0, 0).hasEnabledComponent('emitOnTap');

test('a tree gives its three cups, rests for as many minutes, and for longer the next time', () => {
  const { board, charge, tap, wait } = play();
  tap(5);
  expect([cups(board), isLocked(board)]).toEqual([3, true]);
  wait(MINUTE);
  wait(MINUTE + 400);
  // Restored parts can't be used until all of them are back; the late tick shortens the next wait.
  expect(charge).toMatchObject({ currentPartCount: 0, restored: 2 });
  expect([isLocked(board), timer(board)]).toEqual([true, MINUTE - 400]);
  wait(MINUTE - 400);
  expect([charge.currentPartCount, isLocked(board)]).toEqual([3, false]);
  expect(board.at(0, 0).getComponent(LockOnChargeSpendComponent.KEY)?.currentEmitCount).toBe(0);
  tap(3);
  expect([cups(board), timer(board)]).toEqual([6, 2 * MINUTE]);
});

test('a long absence brings back what was missing, and no more', () => {
  const { board, charge, tap, wait } = play();
  tap(3);
  wait(5 * MINUTE);
  expect(charge).toMatchObject({ currentPartCount: 3, restored: 0, totalRestored: 3 });
  expect(isLocked(board)).toBe(false);
});

test('a tree rests no longer if the player looks at it in between', () => {
  const { charge, tap, wait } = play({ partRestoreDurations: [2 * MINUTE] });
  tap(3);
  wait(3 * MINUTE);
  wait(3 * MINUTE);
  expect(charge.currentPartCount).toBe(3);
});

test('a full tree that is left alone goes back to its short rest', () => {
  const { board, charge, tap, wait } = play();
  tap(3);
  for (let i = 0; i < 3; i++) wait(MINUTE);
  expect([charge.currentChargeNumber, timer(board)]).toEqual([1, 6 * MINUTE]);
  wait(6 * MINUTE);
  expect([charge.currentChargeNumber, timer(board)]).toEqual([0, null]);
});

test('a full tree goes back one duration when its timer expires, and several after a long absence', () => {
  const chargeNumberAfter = (minutes: number) => {
    const { charge, board, wait } = play({
      partRestoreDurations: [1, 2, 3].map((n) => n * MINUTE),
      totalRestored: 6,
    });
    board.at(0, 0).addComponent('timer', new TimerComponent({ duration: 9 * MINUTE }, board.clock));
    wait(minutes * MINUTE);
    return charge.currentChargeNumber;
  };
  // Three parts of 3 minutes each, then three of 2 minutes.
  expect([9, 14, 15].map(chargeNumberAfter)).toEqual([1, 1, 0]);
});

test('with a low limit each restored part can be used immediately', () => {
  const { board, charge, tap, wait } = play({ restoreLimit: 1 });
  tap(3);
  wait(MINUTE);
  expect([charge.currentPartCount, isLocked(board)]).toEqual([1, false]);
  expect(board.at(0, 0).getComponent(LockOnChargeSpendComponent.KEY)?.currentEmitCount).toBe(2);
  tap(2);
  expect(cups(board)).toBe(4);
});

test('restored parts that can’t be used yet need no timer; the first duration follows the last', () => {
  const waiting = play({ totalRestored: 3 });
  waiting.tap();
  waiting.wait(2 * MINUTE);
  expect(waiting.charge).toMatchObject({ currentPartCount: 2, restored: 1, needToRestore: 0 });
  expect(timer(waiting.board)).toBeNull();
  // Each of the two durations is for three parts: after the sixth, the first one begins again.
  const nearEnd = play({ totalRestored: 5, currentPartCount: 1 });
  nearEnd.tap();
  nearEnd.wait(4 * MINUTE);
  expect(nearEnd.charge).toMatchObject({ totalRestored: 0, restored: 2 });
});

test('each emission sets the price for the missing minutes, and paying brings everything back', () => {
  const { board, purse, tree: entity, charge, tap, wait } = play();
  const price = () => entity.getComponent(UnlockByResourceComponent.KEY)?.getUnlockResource(SPENT)?.amount;
  tap(2);
  expect(price()).toBe(2 * 5);
  tap();
  wait(MINUTE);
  // Nothing on this board lowers the price as time passes.
  expect([price(), charge.restored]).toEqual([3 * 5, 1]);
  const place = { grid: board.grid, cell: board.cell(0, 0), entity };
  board.world.setState(UnlockByResourceSystem.STATE_DO_UNLOCK_BY_RESOURCE, place);
  board.run();
  expect([charge.currentPartCount, charge.totalRestored, isLocked(board)]).toEqual([3, 3, false]);
  expect(purse.get(GEMS)).toBe(85);
});

test('a tree that reaches its limit early rests as if it had given all its cups', () => {
  const { board, charge, tap, wait } = play({ restored: 1, currentPartCount: 2 }, 1);
  tap(2);
  expect([cups(board), charge.currentPartCount, isLocked(board)]).toEqual([1, 0, true]);
  expect([charge.restored, timer(board)]).toEqual([1, MINUTE]);
  wait(2 * MINUTE);
  expect([charge.currentPartCount, isLocked(board)]).toEqual([3, false]);
});

test.each([
  ['parts that never come back', { partRestoreDurations: [] }, 3, 0],
  ['parts that come back at the next tick', { partRestoreDurations: [0] }, 3, 3],
  ['parts without end', { maxPartCount: null }, 9, Number.POSITIVE_INFINITY],
])('with %s, nine taps give %i cups, and a save keeps the rest', (_name, options, given, left) => {
  const { board, charge, tap, wait } = play(options, 99);
  tap(9);
  expect(cups(board)).toBe(given);
  wait(0);
  expect(charge.currentPartCount).toBe(left);
  expect(timer(board)).toBeNull();
  const saved = JSON.parse(JSON.stringify(charge.serialize()));
  expect(new ChargeComponent({ maxPartCount: 3, ...options, ...saved }).currentPartCount).toBe(left);
});
