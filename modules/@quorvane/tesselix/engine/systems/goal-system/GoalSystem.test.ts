import { expect, test } from 'vitest';
import { type Goal, GoalCreator, SimpleGoal } from '../../goals/Goal';
import { SystemKeys } from '../../keys';
import type { Options } from '../../models/records';
import { boardFrom, type TestBoard } from '../../testing';
import { GoalCollectorComponent, GoalComponent, MultiplierComponent } from './GoalComponent';
import { GoalDataLoader, GoalSystem, PrepareGoalSystem } from './GoalSystem';

class Creator extends GoalCreator {
  override create(_type?: string, { entityTypes, total, count }: Options = {}): Goal {
    return new SimpleGoal(entityTypes as string[], Number(total), Number(count ?? 0));
  }
}

const snakes = (total: number, count?: number) => ({ options: { entityTypes: ['snake'], total, count } });

const play = (text: string, worldGoals: object[], components: Record<string, object> = {}) => {
  const board = boardFrom(text, {
    components: { goals: GoalCollectorComponent },
    world: { goals: {} },
    entities: {
      grid: { components: { goals: {} } },
      snake: { components },
      basket: { components: { goalCollector: { goals: [snakes(2)] } } },
    },
    rules: ({ world }) => [new GoalSystem(world, new Creator())],
  });
  new GoalDataLoader(board.world, new Creator()).load('goals', worldGoals);
  return board;
};

/** Takes entities off the board, as a removal rule does. */
const remove = (board: TestBoard, ...cols: number[]) => {
  const entities = cols.map((col) => board.at(0, col));
  board.world.pushState(
    SystemKeys.RemoveSystem.STATE,
    entities.map((entity) => ({ entity })),
  );
  for (const col of cols) board.cell(0, col).setEntity(null);
  board.run();
  return entities.map((entity) => entity.getComponent(GoalComponent.KEY));
};

test('an entity that leaves the board counts once, and only until the goal is reached', () => {
  const board = play('snake snake snake bear', [snakes(3, 1)]);
  board.run();
  expect(board.state(PrepareGoalSystem.UPDATE_STATE)).toHaveLength(3);
  const [goal] = board.world.getComponent<GoalCollectorComponent>('goals')!.goals;
  // An entity that covers several cells may be reported once for each of them.
  board.world.pushState(SystemKeys.RemoveSystem.STATE, { entity: board.at(0, 0) });
  remove(board, 0, 3);
  expect([goal.count, board.state(GoalSystem.COMPLETE_STATE)]).toEqual([2, null]);
  const [last, tooLate] = remove(board, 1, 2);
  expect(board.state(GoalSystem.COMPLETE_STATE)).toEqual([goal]);
  expect([last?.counter, last?.diff]).toEqual([0, -1]);
  expect([tooLate?.counter, tooLate?.diff]).toEqual([0, 0]);
  expect(goal.count).toBe(3);
});

// The goal starts with a count of 3. The numbers: the value of the multiplier, and the count afterwards.
test.each<[string, Record<string, object>, number, number]>([
  ['an amount of 0 counts as 1', { goalAmount: { value: 0 } }, 0, 4],
  ['its amount', { goalAmount: { value: 2 } }, 0, 5],
  ['its amount and its multiplier are added', { goalAmount: { value: 2 }, multiplier: {} }, 1, 6],
  ['a multiplier makes a negative amount lower', { goalAmount: { value: -1 }, multiplier: {} }, 1, 1],
  ['a disabled multiplier adds nothing', { multiplier: { enable: false } }, 5, 4],
])('what an entity counts for: %s', (_name, components, extra, expected) => {
  const board = play('snake', [snakes(20, 3)], components);
  board.at(0, 0).getComponent(MultiplierComponent.KEY)?.addValue(extra);
  board.run();
  remove(board, 0);
  expect(board.world.getComponent<GoalCollectorComponent>('goals')?.goals[0].count).toBe(expected);
});

test('an entity on the board can have a goal of its own, and stops counting when it is reached', () => {
  const board = play('basket snake snake', []);
  const basket = board.at(0, 0);
  board.run();
  // Another run doesn't create the goal again.
  board.run();
  expect(basket.getComponent(GoalCollectorComponent.KEY)?.goals).toHaveLength(1);
  remove(board, 1);
  expect(board.state(GoalSystem.COLLECTOR_COMPLETE_STATE)).toBeNull();
  remove(board, 2);
  expect(board.state(GoalSystem.COLLECTOR_COMPLETE_STATE)).toEqual([basket]);
  expect(board.state(GoalSystem.COMPLETE_STATE)).toBeNull();
  board.cell(0, 1).setEntity(board.entitySystem.createEntity('snake'));
  board.run();
  expect(board.state(PrepareGoalSystem.UPDATE_STATE)).toBeNull();
});

test('loaded goals are added after the existing ones, and a key without a component is an error', () => {
  const board = play('.', [snakes(1)]);
  const loader = new GoalDataLoader(board.world, new Creator());
  loader.load('goals', [snakes(2)]);
  const totals = () => board.world.getState(GoalDataLoader.STATE)?.data.map((goal) => goal.total);
  expect(totals()).toEqual([1, 2]);
  board.world.resetState();
  loader.load('goals', []);
  expect(totals()).toEqual([1, 2]);
  expect(() => loader.load('wishes', [])).toThrow("no enabled component 'wishes'");
});
