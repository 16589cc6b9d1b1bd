import { expect, test } from 'vitest';
import { boardFrom } from '../../testing';
import { DragSystem, MergeDragHandler } from '../drag-system/DragSystem';
import { DestroySystem } from '../entity-system/EntitySystem';
import { LockComponent, LockSystem } from '../lock-system/LockSystem';
import { MergeSystem, SimpleMergeStrategy } from '../merge-system/MergeSystem';
import {
  UnlockByEntityComponent,
  UnlockByEntityDragHandler,
  UnlockByEntitySystem,
} from './UnlockByEntitySystem';
import { UnlockByFuelComponent, UnlockByFuelDragHandler, UnlockByFuelSystem } from './UnlockByFuelSystem';

const lock = { components: ['tap'] };
const fuel = (type: string, amount: number) => ({ components: { drag: {}, fuel: { type, amount } } });

const play = (text: string) =>
  boardFrom(text, {
    entities: {
      radio: {
        components: {
          tap: {},
          lock,
          unlockByEntity: { entitiesToUnlock: { cup: { amount: 2 }, pot: { amount: 1 } } },
        },
      },
      // Needs oil, but is oil itself, too, and could also merge with its own type.
      lamp: {
        components: {
          tap: {},
          drag: {},
          merge: { entityType: 'sun' },
          fuel: { type: 'oil', amount: 1 },
          lock,
          unlockByFuel: { fuelType: 'oil', needFuelToUnlock: 2 },
        },
      },
      sun: {},
      // Needs entities of its own type, with which it could also merge.
      twin: {
        components: {
          drag: {},
          merge: { entityType: 'sun' },
          lock,
          unlockByEntity: { entitiesToUnlock: { twin: { amount: 2 } } },
        },
      },
      cup: { components: { drag: {} } },
      pot: { components: { drag: {} } },
      box: { components: { drag: {} } },
      oil: fuel('oil', 1),
      barrel: fuel('oil', 3),
      coal: fuel('coal', 3),
    },
    rules: ({ world, entitySystem }) => {
      const unlockByEntitySystem = new UnlockByEntitySystem(world);
      const unlockByFuelSystem = new UnlockByFuelSystem(world);
      const mergeSystem = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
      const handlers = [
        new MergeDragHandler(world, mergeSystem),
        new UnlockByEntityDragHandler(world, unlockByEntitySystem),
        new UnlockByFuelDragHandler({ world, unlockByFuelSystem }),
      ];
      // When several rules accept a drop, the first one in this list uses the dropped entity up.
      return [
        new DragSystem(world, handlers),
        unlockByEntitySystem,
        mergeSystem,
        new LockSystem(world),
        unlockByFuelSystem,
      ];
    },
  });

test('a lock opens once everything has been delivered, in any order', () => {
  const board = play('radio cup cup / pot cup .');
  const radio = board.at(0, 0);
  const cup = board.at(0, 1);
  board.drop([0, 1], [0, 0]);
  expect(board.text).toBe('radio . cup / pot cup .');
  expect(board.state(DestroySystem.STATE_DESTROY)?.map(({ entity }) => entity)).toEqual([cup]);
  board.drop([1, 0], [0, 0]);
  expect(radio.components.tap.enable).toBe(false);
  board.drop([0, 2], [0, 0]);
  expect(board.state(UnlockByEntitySystem.STATE_UNLOCK_BY_ENTITY)).toEqual([
    { grid: board.grid, cell: board.cell(0, 0), entity: radio },
  ]);
  expect(radio.components.tap.enable).toBe(true);
  expect(Object.keys(radio.components)).toEqual(['tap']);
  expect(board.text).toBe('radio . . / . cup .');
});

test.each([
  ['the lock does not need it', 'radio box'],
  ['enough have been delivered', 'radio pot'],
  ['the lock needs fuel instead', 'lamp cup'],
  ['the lock needs other fuel', 'lamp coal'],
])('a delivery is refused when %s', (_name, text) => {
  const board = play(text);
  // Gives the radio the only pot that it needs.
  board.at(0, 0).getComponent(UnlockByEntityComponent.KEY)?.addEntity('pot');
  board.drop([0, 1], [0, 0]);
  expect(board.text).toBe(text);
});

test('fuel adds up, and more than is needed also opens the lock', () => {
  const board = play('lamp oil barrel');
  const lamp = board.at(0, 0);
  const need = lamp.getComponent(UnlockByFuelComponent.KEY)!;
  board.drop([0, 1], [0, 0]);
  expect([need.progressPercentage, need.serialize(), board.text]).toEqual([
    50,
    { currentFuelCount: 1 },
    'lamp . barrel',
  ]);
  expect(board.state(UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL)).toBeNull();
  board.drop([0, 2], [0, 0]);
  expect([need.currentFuelCount, board.text]).toEqual([4, 'lamp . .']);
  expect(board.state(UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL)?.[0].entity).toBe(lamp);
  expect([lamp.components.tap.enable, lamp.getComponent(LockComponent.KEY)]).toEqual([true, null]);
});

test('an item that has merged is not also used as fuel', () => {
  const board = play('lamp lamp');
  board.drop([0, 1], [0, 0]);
  expect(board.text).toBe('sun .');
  expect(board.state(DestroySystem.STATE_DESTROY)).toHaveLength(2);
  expect(board.state(UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL)).toBeNull();
});

test('a delivered item does not also merge', () => {
  const board = play('twin twin');
  board.drop([0, 1], [0, 0]);
  expect(board.text).toBe('twin .');
  expect(
    board.at(0, 0).getComponent(UnlockByEntityComponent.KEY)?.entitiesToUnlock['twin'].currentAmount,
  ).toBe(1);
  expect(board.state(MergeSystem.STATE_MERGE)).toBeNull();
});

test('a lock saves what it needs and what was delivered, and leaves its options unchanged', () => {
  const options = { entitiesToUnlock: { cup: { amount: 1 }, pot: { amount: 2, currentAmount: 1 } } };
  const component = new UnlockByEntityComponent(options);
  component.addEntity('cup');
  const saved = { cup: { amount: 1, currentAmount: 1 }, pot: { amount: 2, currentAmount: 1 } };
  expect(component.serialize()).toEqual({ entitiesToUnlock: saved });
  expect(new UnlockByEntityComponent(options).isWanted('cup')).toBe(true);
  expect(new UnlockByEntityComponent(component.serialize()).isWanted('cup')).toBe(false);
});
