import { expect, test, vi } from 'vitest';
import { SimpleGoal } from '../../goals/Goal';
import { ComponentKeys } from '../../keys';
import { boardFrom } from '../../testing';
import { GoalCollectorComponent } from '../goal-system/GoalComponent';
import { CompletionSystem } from './CompletionSystem';

const levelWith = (count: number) => {
  const { world } = boardFrom('.');
  const goals = new GoalCollectorComponent();
  goals.addGoal(new SimpleGoal('bear', 1, count));
  world.addComponent(ComponentKeys.goals, goals);
  return world;
};

test('a level is over when its goals are reached and nothing is going on any more', () => {
  const emptyStateKeys = ['falling'];
  const open = levelWith(0);
  expect(new CompletionSystem(open).process()).toBe(false);
  expect(open.hasState(CompletionSystem.STATE)).toBe(false);
  const done = levelWith(1);
  done.setState('falling', {});
  const system = new CompletionSystem(done, { emptyStateKeys });
  system.process();
  expect(done.hasState(CompletionSystem.STATE)).toBe(false);
  done.removeState('falling');
  expect(system.process()).toBe(false);
  expect(done.getState(CompletionSystem.STATE)?.data).toBe(true);
});

test('the actions at the end of a level run until one of them changes something', () => {
  const actions = [false, true, true].map((result) => ({ run: vi.fn(() => result) }));
  expect(new CompletionSystem(levelWith(1), { actions }).process()).toBe(true);
  expect(actions.map(({ run }) => run.mock.calls.length)).toEqual([1, 1, 0]);
});

test('a world without goals is an error', () => {
  const { world } = boardFrom('.');
  expect(() => new CompletionSystem(world).process()).toThrow('Goals component not found in world');
});
