import { expect, test } from 'vitest';
import { LAYER_FLOOR } from '../../entities/Entity';
import type { World } from '../../entities/World';
import type { StateKey } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { boardFrom } from '../../testing';
import { ActivationEntitySystem } from '../activation-entity-system/ActivationEntitySystem';
import { DragSystem, MergeDragHandler } from '../drag-system/DragSystem';
import { EmitSystem } from '../emit-system/EmitSystem';
import { ExplodeStateModel } from '../explode-system/ExplodeStateModel';
import { ExplodeSystem } from '../explode-system/ExplodeSystem';
import { LockSystem } from '../lock-system/LockSystem';
import { MergeSystem, SimpleMergeStrategy } from '../merge-system/MergeSystem';
import type { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { TimerSystem } from '../timer-system/TimerSystem';
import {
  RemoveByTimerExpiredSystem,
  RemoveOnActivateSystem,
  RemoveOnEmitSystem,
  RemoveOnMergeNeighborSystem,
  RemoveOnUnlockSystem,
  RemoveSystem,
} from './RemoveSystem';

type Rule = new (world: World) => PipelineProcessSystem;

/** The last number: how many passes the run takes. A removal at the emission limit adds one. */
const ruleCases: [string, Record<string, object>, Rule, StateKey, StateKey<PlaceRecord[]>, number][] = [
  [
    'activated',
    { removeOnActivate: {} },
    RemoveOnActivateSystem,
    ActivationEntitySystem.STATE_ACTIVATION,
    RemoveOnActivateSystem.STATE_REMOVE_ON_ACTIVATE,
    1,
  ],
  [
    'at its emission limit',
    { removeOnEmit: { currentEmitCount: 3, maxEmitCount: 3 } },
    RemoveOnEmitSystem,
    EmitSystem.STATE_PROCESS_EMIT_DATA,
    RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT,
    2,
  ],
  [
    'out of time',
    { removeOnTimerExpired: {} },
    RemoveByTimerExpiredSystem,
    TimerSystem.STATE_TIMER_EXPIRED,
    RemoveByTimerExpiredSystem.STATE_REMOVE_BY_TIMER_EXPIRED,
    1,
  ],
  [
    'unlocked',
    { removeOnUnlock: {} },
    RemoveOnUnlockSystem,
    LockSystem.STATE_UNLOCK,
    RemoveOnUnlockSystem.STATE_REMOVE_ON_UNLOCK,
    1,
  ],
];

test.each(ruleCases)('an entity is removed when %s', (name, components, rule, trigger, state, passes) => {
  const board = boardFrom('rug+box rug+cup', {
    entities: { rug: { layer: LAYER_FLOOR }, box: { components }, cup: {} },
    rules: ({ world }) => [new rule(world)],
  });
  const happen = (col: number) => {
    const record = { grid: board.grid, cell: board.cell(0, col), entity: board.at(0, col) };
    // Only one entity is activated in a pass. The other triggers are lists, which can name an entity twice.
    if (name === 'activated') board.world.setState(trigger, record);
    else board.world.pushState(trigger as StateKey<PlaceRecord[]>, [record, record]);
    board.run();
    return record;
  };
  happen(1);
  expect([board.text, board.state(RemoveSystem.STATE)]).toEqual(['rug+box rug+cup', null]);
  const removed = happen(0);
  expect(board.text).toBe('rug rug+cup');
  expect(board.state(state)).toEqual([removed]);
  expect(board.state(RemoveSystem.STATE)).toEqual([removed]);
  expect(board.passes).toBe(passes);
});

test('a generator stays until its last emission', () => {
  const board = boardFrom('box', {
    entities: { box: { components: { removeOnEmit: { currentEmitCount: 2, maxEmitCount: 3 } } } },
    rules: ({ world }) => [new RemoveOnEmitSystem(world)],
  });
  const record = { trigger: 'emitOnTap', grid: board.grid, cell: board.cell(0, 0), entity: board.at(0, 0) };
  board.world.pushState(EmitSystem.STATE_PROCESS_EMIT_DATA, record);
  expect([board.run(), board.text]).toEqual([false, 'box']);
});

test('a merge removes the entities next to it that react to merges, on every layer, and no others', () => {
  const box = { removeOnMergeNeighbor: {} };
  const cup = { drag: {}, merge: { entityType: 'saucer' } };
  const board = boardFrom('box box cup / cup rug+box stone / . box .', {
    entities: {
      cup: { components: cup },
      saucer: {},
      box: { components: box },
      rug: { layer: LAYER_FLOOR, components: box },
    },
    rules: ({ world, entitySystem }) => {
      const mergeSystem = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
      return [
        new DragSystem(world, [new MergeDragHandler(world, mergeSystem)]),
        mergeSystem,
        new RemoveOnMergeNeighborSystem(world),
      ];
    },
  });
  board.drop([0, 2], [1, 0]);
  expect(board.text).toBe('. box . / saucer . stone / . box .');
  const removed = board.state(RemoveOnMergeNeighborSystem.STATE_REMOVE_ON_MERGE_NEIGHBOR);
  expect(removed?.map(({ entity }) => entity.type)).toEqual(['box', 'rug', 'box']);
  expect(board.state(RemoveSystem.STATE)).toEqual(removed);
});

test('an explosion removes a destroyed entity from all its cells', () => {
  const board = boardFrom('wall . / cup cup', {
    entities: { wall: { components: { size: { rows: 1, cols: 2 } } } },
    rules: ({ world }) => [new RemoveSystem(world)],
  });
  const [wall, cup] = [board.at(0, 0), board.at(1, 0)];
  expect(board.text).toBe('wall wall / cup cup');
  board.world.setState(ExplodeSystem.STATE, [
    [
      new ExplodeStateModel({ cell: board.cell(0, 1), entity: wall }),
      new ExplodeStateModel({ cell: board.cell(1, 0), entity: cup, remove: false }),
    ],
  ]);
  board.run();
  expect(board.text).toBe('. . / cup cup');
  expect(board.state(RemoveSystem.STATE)).toEqual([{ cell: board.cell(0, 1), entity: wall }]);
});
