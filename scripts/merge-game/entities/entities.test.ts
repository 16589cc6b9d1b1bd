import { EntityPoolSystem, Input, RemoveOnEmitComponent } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { CustomMergeStrategy, PreventMergeIfUsedComponent } from '../merging/CustomMergeStrategy';
import { openPlayer } from '../player.fixture';
import { ByConfigEntityFinder, type ConfigEntityQuery } from './ByConfigEntityFinder';
import { FindEntitySystem } from './FindEntitySystem';
import { HMEntityPool } from './HMEntityPool';
import { HMEntityPoolSystem, type PoolAction } from './HMEntityPoolSystem';

beforeAll(async () => {
  await openPlayer(
    {},
    {
      'cup-1': { level: 1, entityLine: 'cup', base: {} },
      'cup-3': { level: 3, entityLine: 'cup', base: {} },
      'oven-3': { level: 3, entityLine: 'oven', generator: {} },
    },
  );
});

class Storage extends HMEntityPool {
  constructor(readonly stored: string[]) {
    super();
  }

  override get() {
    return this.stored.length > 0 ? { type: this.stored[0] } : null;
  }

  override pop() {
    const type = this.stored.shift();
    return type ? { type } : null;
  }
}

const pop = (text: string, stored: string[], poolAction: PoolAction | null) => {
  const storage = new Storage(stored);
  const handle = vi.fn(() => poolAction);
  const board = boardFrom(text, {
    entities: { pack: {}, cup: {} },
    rules: ({ world, entitySystem }) => [new HMEntityPoolSystem(world, entitySystem, storage, { handle })],
  });
  board.run();
  expect(handle).not.toHaveBeenCalled();
  board.world.setState(EntityPoolSystem.STATE_DO_POP_ENTITY, { grid: 'tiles' });
  board.run();
  return { board, stored, handle };
};

test('an item with an action leaves the storage even when the board is full, and skips the board', () => {
  const poolAction = { action: ACTIONS.GIVE_REWARD, options: { event: 'cards' } };
  const { board, stored, handle } = pop('box', ['pack', 'cup'], poolAction);
  expect(handle).toHaveBeenCalledWith('pack');
  expect([board.text, stored]).toEqual(['box', ['cup']]);
  expect(board.state(HMEntityPoolSystem.STATE_POP_ENTITY_ACTION)).toEqual(poolAction);
  expect(board.state(EntityPoolSystem.STATE_POP_ENTITY)).toBeNull();
});

test('an item without an action needs a free cell to leave the storage', () => {
  expect(pop('box', ['cup'], null).stored).toEqual(['cup']);
  expect(pop('.', ['cup'], null).board.text).toBe('cup');
  const empty = pop('.', [], null);
  expect([empty.handle.mock.calls, empty.board.state(EntityPoolSystem.STATE_EMPTY_POOL)]).toEqual([[], {}]);
});

test.each<[ConfigEntityQuery, string[]]>([
  [{}, ['cup-1', 'cup-3', 'oven-3', 'stone']],
  [{ type: 'cup-1' }, ['cup-1']],
  [{ line: 'cup' }, ['cup-1', 'cup-3']],
  [{ templates: ['generator'] }, ['oven-3']],
  [{ level: { gte: 3 } }, ['cup-3', 'oven-3']],
  // A bound of 0 doesn't count, and without any bound no level fits.
  [{ level: { gte: 0 } }, []],
  // Without `compositeComponentsCondition`, only one condition counts: components before templates, templates
  // before the level, and the line last.
  [{ enabledComponents: ['drag'], line: 'cup' }, ['stone']],
  [{ templates: ['base'], level: { gte: 3 } }, ['cup-1', 'cup-3']],
  [{ templates: ['base'], level: { gte: 3 }, compositeComponentsCondition: true }, ['cup-3']],
  [{ disabledComponents: ['drag'] }, ['cup-1', 'cup-3', 'oven-3']],
])('the query %j finds %j', (query, expected) => {
  const board = boardFrom('cup-1 cup-3 oven-3 stone', { entities: { stone: { components: { drag: {} } } } });
  const entities = board.grid.filterEntities(() => true);
  expect(new ByConfigEntityFinder().filter(entities, query).map(({ type }) => type)).toEqual(expected);
});

test('an input finds items row by row, once for each query that they match, and keeps its data', () => {
  const board = boardFrom('cup-3 stone / cup-1 .', {
    rules: ({ world }) => [new FindEntitySystem(world, new ByConfigEntityFinder())],
  });
  const find = (entityFinderQuery: unknown) => {
    board.input(new Input({ type: 'find', data: { entityFinderQuery, glow: 'gold' } }));
    const found = board.state(FindEntitySystem.STATE_ENTITIES_FOUND);
    return [found?.['glow'], ...(found?.entities ?? []).map(({ type }) => type)];
  };
  expect(find({ line: 'cup' })).toEqual(['gold', 'cup-3', 'cup-1']);
  expect(find([{ type: 'cup-1' }, { line: 'cup' }])).toEqual(['gold', 'cup-3', 'cup-1', 'cup-1']);
  expect(find([])).toEqual(['gold']);
  expect(find(undefined)).toEqual([undefined]);
});

test('a generator with `preventMergeIfUsed` no longer merges once it has given an item', () => {
  const components = { merge: { entityType: 'better' }, removeOnEmit: {}, preventMergeIfUsed: {} };
  const board = boardFrom('oven oven', {
    entities: { oven: { components } },
    components: { preventMergeIfUsed: PreventMergeIfUsedComponent },
  });
  const [a, b] = [board.at(0, 0), board.at(0, 1)];
  const strategy = new CustomMergeStrategy();
  const limit = b.getComponent(RemoveOnEmitComponent.KEY)!;
  expect(strategy.canMerge(a, b)).toBe(true);
  limit.currentEmitCount = 1;
  expect([strategy.canMerge(a, b), strategy.canMerge(b, a)]).toEqual([false, false]);
  // Without a limit, nothing counts what it gives.
  limit.enable = false;
  expect(strategy.canMerge(a, b)).toBe(true);
});
