import { expect, test } from 'vitest';
import { Component } from '../../components/Component';
import { SimpleGoal } from '../../goals/Goal';
import { ComponentKeys } from '../../keys';
import type { Combinable } from '../../retrievers/GroupRetriever';
import { RetrieverFactory } from '../../retrievers/RetrieverFactory';
import { boardFrom } from '../../testing';
import { CombinationSystem } from '../combination-system/CombinationSystem';
import { CompletionSystem } from '../completion-system/CompletionSystem';
import { GoalCollectorComponent } from '../goal-system/GoalComponent';
import { GoalSystem } from '../goal-system/GoalSystem';
import { RemoveSystem } from '../remove-system/RemoveSystem';
import { ExplodeSystem } from './ExplodeSystem';

class Combining extends Component implements Combinable {
  readonly compareType = 'byType';
  readonly visited = true;
  combinationIndex = -1;
}

test('a row of three explodes, sets off the ice next to it and completes the level', () => {
  const gem = { components: { combination: {}, explode: {}, explodeAffectNeighbors: {} } };
  const goal = new SimpleGoal(['r', 'ice'], 4);
  // Only needed for entities with goals of their own, which this board doesn't have.
  const goalCreator = { create: () => goal };
  const board = boardFrom('r r r b / ice b . ice', {
    components: { combination: Combining, goals: GoalCollectorComponent },
    world: { goals: {} },
    entities: { r: gem, b: gem, ice: { components: { explode: {}, explodeOnCombinationNeighbor: {} } } },
    rules: ({ world }) => {
      const retrieverFactory = new RetrieverFactory();
      const patterns = [{ type: 'line', data: [[1, 1, 1]] }];
      return [
        new CombinationSystem(world, { retrieverFactory, patterns }),
        new ExplodeSystem(world, { retrieverFactory, testers: [{ process: () => true }] }),
        new RemoveSystem(world),
        new GoalSystem(world, goalCreator),
        new CompletionSystem(world),
      ];
    },
  });
  goal.collector = board.world;
  board.world.getComponent<GoalCollectorComponent>(ComponentKeys.goals)?.addGoal(goal);
  // Links the items to the goal. In a game, an earlier run has done that.
  new GoalSystem(board.world, goalCreator).prepare();
  expect(board.run()).toBe(true);
  expect(board.text).toBe('. . . b / . b . ice');
  expect([goal.count, board.state(CompletionSystem.STATE)]).toEqual([4, true]);
});
