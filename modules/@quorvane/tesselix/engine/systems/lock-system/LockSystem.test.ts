import { expect, test } from 'vitest';
import type { Cell } from '../../entities/Cell';
import { type Entity, LAYER_DEFAULT, LAYER_FLOOR } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import { boardFrom, type TestBoard } from '../../testing';
import { LockComponent, type LockOptions, LockSystem } from './LockSystem';

/** Opens locks by hand, as the unlocking rules do. */
class Locksmith extends LockSystem {
  open(grid: Grid, cell: Cell, entity: Entity) {
    this._unlock(grid, cell, entity);
  }
}

const locks = {
  web: { layers: [LAYER_DEFAULT], components: ['drag', 'tap'] },
  bubble: { layers: [LAYER_DEFAULT], components: ['tap'], removeOnUnlock: ['timer'] },
  fog: { layers: [LAYER_FLOOR, LAYER_DEFAULT], components: ['tap'] },
};

const play = (text: string, lock: LockOptions) => {
  let locksmith: Locksmith | undefined;
  const parts = { drag: {}, tap: {}, merge: {} };
  const board = boardFrom(text, {
    entities: {
      rug: { layer: LAYER_FLOOR, components: parts },
      cup: { components: parts },
      box: { components: { ...parts, timer: { duration: 1 }, lock } },
    },
    rules: ({ world }) => {
      locksmith = new Locksmith(world, locks);
      return [locksmith];
    },
  });
  return { board, open: () => locksmith?.open(board.grid, board.cell(0, 0), board.at(0, 0)) };
};

const disabled = (entity: Entity | null) =>
  Object.entries(entity?.components ?? {}).flatMap(([key, { enable }]) => (enable ? [] : [key]));

const locked = (board: TestBoard) => board.state(LockSystem.STATE_LOCK)?.map(({ entity }) => entity.type);

test.each<[string, LockOptions, string[], string[]]>([
  ['what the table lists for its type', { type: 'web', components: ['merge'] }, ['drag', 'tap'], []],
  ['what it lists itself if the table lacks its type', { type: 'own', components: ['merge'] }, ['merge'], []],
  ['components on other layers, too', { type: 'fog' }, ['tap'], ['tap']],
])('until it is opened, a lock disables %s', (_name, lock, box, rug) => {
  const { board, open } = play('rug+box cup', lock);
  const entities = [board.at(0, 0), board.cell(0, 0).getEntity(LAYER_FLOOR), board.at(0, 1)];
  board.run();
  expect(entities.map(disabled)).toEqual([box, rug, []]);
  expect(locked(board)).toEqual(['box']);
  open();
  expect(entities.map(disabled)).toEqual([[], [], []]);
});

test('a component that was enabled in the meantime is disabled again by the lock', () => {
  const { board } = play('box', { type: 'web' });
  board.run();
  board.run();
  expect(locked(board)).toBeUndefined();
  board.at(0, 0).components.drag.enable = true;
  board.run();
  expect(locked(board)).toEqual(['box']);
  expect(disabled(board.at(0, 0))).toEqual(['drag', 'tap']);
});

test('an opened lock is removed, along with the components in its `removeOnUnlock`', () => {
  const { board, open } = play('box', { type: 'bubble' });
  board.run();
  open();
  const { components } = board.at(0, 0);
  expect(Object.keys(components)).toEqual(['drag', 'tap', 'merge']);
  expect(board.world.getRecords(LockSystem.STATE_UNLOCK)).toHaveLength(1);
  board.run();
  expect(locked(board)).toBeUndefined();
});

test('opening a lock that disabled nothing sets no state, and a permanent lock locks again', () => {
  const silent = play('box', { components: [] });
  silent.open();
  expect(silent.board.at(0, 0).getComponent(LockComponent.KEY)).toBeNull();
  expect(silent.board.world.hasState(LockSystem.STATE_UNLOCK)).toBe(false);
  const { board, open } = play('box', { type: 'web', removeSelf: false });
  board.run();
  open();
  expect(disabled(board.at(0, 0))).toEqual([]);
  board.run();
  expect(disabled(board.at(0, 0))).toEqual(['drag', 'tap']);
});

test('only the type of a lock is saved', () => {
  const saved = new LockComponent({ type: 'web', components: ['tap'], removeSelf: false }).serialize();
  expect(saved).toEqual({ type: 'web' });
});
