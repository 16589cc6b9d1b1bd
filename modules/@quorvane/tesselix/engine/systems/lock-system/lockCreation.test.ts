import { expect, test } from 'vitest';
import { LAYER_DEFAULT } from '../../entities/Entity';
import type { EntityConfig } from '../../entities/EntityFactory';
import { SystemKeys } from '../../keys';
import { boardFrom, type TestBoard } from '../../testing';
import { ActivationEntitySystem } from '../activation-entity-system/ActivationEntitySystem';
import { EmitSystem } from '../emit-system/EmitSystem';
import { OnTapEmitProducer } from '../emit-system/emit-producers/EmitProducer';
import { EmptyCellEmitTargetStrategy } from '../emit-system/emit-target-strategies/EmitTargetStrategy';
import { TapInputHandler, TapSystem } from '../tap-system/TapSystem';
import {
  ChargeSpendLockCreator,
  UnlockByChargePartRestoreComponent,
} from '../unlock-by-charge-system/UnlockByChargePartRestoreSystem';
import {
  ByEntityLockCreator,
  UnlockByEntityComponent,
} from '../unlock-by-delivery-system/UnlockByEntitySystem';
import { LockComponent, LockSystem } from './LockSystem';
import {
  EntityLockFactory,
  LockOnActivateSystem,
  LockOnChargeSpendSystem,
  LockOnEmitComponent,
  LockOnEmitSystem,
} from './lockCreation';

const lockCreator = {
  type: 'lockByEntity',
  lock: { type: 'closed' },
  unlockByEntity: { entitiesToUnlock: { key: { amount: 1 } } },
};

const lockOnChargeSpend = { lockCreator: { type: 'lockByChargeSpend', lock: { type: 'closed' } } };

const generator = (lockOnEmit: object): EntityConfig => ({
  components: {
    tap: {},
    emitOnTap: { type: 'random', target: 'emptyCell', entities: { cup: {} } },
    lockOnEmit: { ...lockOnEmit, lockCreator },
  },
});

const play = (text: string) =>
  boardFrom(text, {
    entities: {
      chest: { components: { tap: {}, lockOnActivate: { lockCreator }, lockOnChargeSpend } },
      odd: { components: { lockOnChargeSpend: { lockCreator: { type: 'riddle' } } } },
      cup: { components: { tap: {} } },
      tree: generator({ maxEmitCount: 2 }),
      spring: generator({}),
    },
    handlers: () => [new TapInputHandler()],
    rules: ({ world, entitySystem }) => {
      const factory = new EntityLockFactory({
        lockByEntity: new ByEntityLockCreator(),
        lockByChargeSpend: new ChargeSpendLockCreator(),
      });
      const locks = { closed: { layers: [LAYER_DEFAULT], components: ['tap'] } };
      return [
        new TapSystem(world),
        new EmitSystem(world, entitySystem, {
          producers: [new OnTapEmitProducer()],
          strategies: { emptyCell: new EmptyCellEmitTargetStrategy() },
          limits: ['lockOnEmit'],
        }),
        new LockOnActivateSystem(world, factory, locks),
        new LockOnEmitSystem(world, factory, locks),
        new LockOnChargeSpendSystem(world, factory, locks),
      ];
    },
  });

const placeOf = (board: TestBoard, col: number) => ({
  grid: board.grid,
  cell: board.cell(0, col),
  entity: board.at(0, col),
});

test('an activated chest is locked in the same pass, and so is one that has spent its charge', () => {
  const board = play('chest chest chest');
  board.world.setState(ActivationEntitySystem.STATE_ACTIVATION, placeOf(board, 0));
  board.world.pushState(SystemKeys.ChargeSystem.STATE_CHARGE_SPENT, placeOf(board, 2));
  board.run();
  expect(board.state(LockSystem.STATE_LOCK)).toEqual([placeOf(board, 0), placeOf(board, 2)]);
  const [first, other, spent] = [board.at(0, 0), board.at(0, 1), board.at(0, 2)];
  expect(first.getComponent(LockComponent.KEY)?.type).toBe('closed');
  expect(first.getComponent(UnlockByEntityComponent.KEY)?.entitiesToUnlockIds).toEqual(['key']);
  expect(spent.hasEnabledComponent(UnlockByChargePartRestoreComponent.KEY)).toBe(true);
  expect([first, other, spent].map((entity) => entity.hasEnabledComponent('tap'))).toEqual([
    false,
    true,
    false,
  ]);
});

test('a generator is locked at its limit and counts again from 0; without a limit it is never locked', () => {
  const board = play('tree . . . spring . . .');
  const isOpenAfterTap = (col: number) => {
    board.tap(0, col);
    return board.at(0, col).hasEnabledComponent('tap');
  };
  expect([isOpenAfterTap(0), isOpenAfterTap(0)]).toEqual([true, false]);
  expect(board.at(0, 0).getComponent(LockOnEmitComponent.KEY)?.currentEmitCount).toBe(0);
  expect([isOpenAfterTap(4), isOpenAfterTap(4), isOpenAfterTap(4)]).toEqual([true, true, true]);
  expect(board.at(0, 4).getComponent(LockOnEmitComponent.KEY)?.serialize()).toEqual({ currentEmitCount: 3 });
});

test('a lock for a chest that is gone does not lock the item that took its cell', () => {
  const board = play('chest');
  board.world.pushState(SystemKeys.ChargeSystem.STATE_CHARGE_SPENT, placeOf(board, 0));
  const cup = board.entitySystem.createEntity('cup');
  board.cell(0, 0).setEntity(cup);
  board.run();
  expect(cup.hasEnabledComponent('tap')).toBe(true);
});

test('an unknown kind of lock is an error', () => {
  const board = play('odd');
  board.world.pushState(SystemKeys.ChargeSystem.STATE_CHARGE_SPENT, placeOf(board, 0));
  expect(() => board.run()).toThrow('Not found EntityLockCreator: riddle');
});
