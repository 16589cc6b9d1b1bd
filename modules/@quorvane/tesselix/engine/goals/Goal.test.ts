import { expect, test } from 'vitest';
import { Entity } from '../entities/Entity';
import { Goal, GoalCreator, SimpleGoal } from './Goal';

test('a goal counts entities of its own types, between 0 and its total, and stays complete', () => {
  const goal = new SimpleGoal(['snake', 'snake_h'], 5, 2);
  const amounts: [string, number?][] = [['snake'], ['bear', 2], ['snake_h', -9], ['snake', 9], ['snake', -1]];
  const counted = amounts.map(([type, amount]) => [goal.process(new Entity(type), amount), goal.count]);
  expect(counted).toEqual([
    [true, 3],
    [false, 3],
    [true, 0],
    [true, 5],
    [true, 5],
  ]);
  // The type comes from the first entity type, unless the goal gets one of its own.
  expect([goal.type, goal.counter, goal.isCompleted]).toEqual(['task-snake', 0, true]);
  expect(new SimpleGoal('bear', 1, 0, 'toy').type).toBe('task-toy');
});

test('a goal class without its own methods fails with an error', () => {
  class Nothing extends Goal {}
  class Nobody extends GoalCreator {}
  const goal = new Nothing();
  expect(() => goal.process(new Entity('cup'))).toThrow("Method 'process' not implemented");
  expect(() => goal.isCompleted).toThrow("Getter 'isCompleted' not implemented");
  expect(() => new Nobody().create()).toThrow("Method 'create' not implemented");
});
