import { expect, test } from 'vitest';
import { Component } from '../../components/Component';
import { SimpleGoal } from '../../goals/Goal';
import { ComponentKeys } from '../../keys';
import { RetrieverFactory } from '../../retrievers/RetrieverFactory';
import { boardFrom } from '../../testing';
import { CombinationSystem } from '../combination-system/CombinationSystem';
import { CompletionSystem } from '../completion-system/CompletionSystem';
import { GoalCollectorComponent } from '../goal-system/GoalComponent';
import { GoalSystem } from '../goal-system/GoalSystem';
import { RemoveSystem } from '../remove-system/RemoveSystem';
import { ExplodeSystem } from './ExplodeSystem';

class Combining extends Component {
  readonly compareType = 'byType';
  readonly visited = true;
  combinationIndex = -1;
}

test('a row of three explodes, sets off the ice next to it and completes the level', () => {
  const gem = { components: { combination: {}, explode: {}, explodeAffectNeighbors: {} } };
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
        new GoalSystem(world, { create: () => new SimpleGoal('r') }),
        new CompletionSystem(world),
      ];
    },
  });
  const goal = new SimpleGoal(['r', 'ice'], 4);
  goal.collector = board.world;
  board.world.getComponent<GoalCollectorComponent>(ComponentKeys.goals)?.addGoal(goal);
  new GoalSystem(board.world, { create: () => goal }).prepare();
  expect(board.run()).toBe(true);
  expect(board.text).toBe('. . . b / . b . ice');
  expect([goal.count, board.state(CompletionSystem.STATE)]).toEqual([4, true]);
});
