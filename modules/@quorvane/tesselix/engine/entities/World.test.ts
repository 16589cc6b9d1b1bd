import { expect, test } from 'vitest';
import { StateComponent } from '../components/StateComponent';
import { InputComponent } from '../systems/input-system/InputSystem';
import { World } from './World';

const build = () => {
  const world = new World();
  const states = new StateComponent();
  const input = new InputComponent();
  world.addComponent(StateComponent.KEY, states);
  world.addComponent(InputComponent.KEY, input);
  return { world, states, input };
};

test('states are set, pushed and read, and each key keeps its first place', () => {
  const { world, states } = build();
  const token = Symbol('merge');
  world.pushState(token, { id: 1 });
  world.setState('tap', 'first');
  world.pushState(token, [{ id: 2 }, [3]]);
  world.setState('tap', 'second');
  expect(states.states.map(({ type, data }) => [type, data])).toEqual([
    [token, [{ id: 1 }, { id: 2 }, [3]]],
    ['tap', 'second'],
  ]);
  expect(world.getState('none')).toBeNull();
  expect(states.states).toHaveLength(2);
  expect(world.getState('list', [])?.data).toEqual([]);
  expect(world.hasState('list')).toBe(true);
  world.resetState();
  expect(states.states).toEqual([]);
});

test('no state is written while the `StateComponent` is disabled or missing', () => {
  const { world, states } = build();
  states.enable = false;
  world.setState('tap', 1);
  world.pushState('list', 1);
  states.enable = true;
  expect(states.states).toEqual([]);
  expect(new World().getState('tap', [])).toBeNull();
});

test('input is enabled again once every lock is lifted, and surplus unlocks change nothing', () => {
  const { world, input } = build();
  const steps = ['lockInput', 'lockInput', 'unlockInput', 'unlockInput', 'unlockInput', 'lockInput'] as const;
  const enabled = steps.map((step) => {
    world[step]();
    return input.enable;
  });
  expect(enabled).toEqual([false, false, false, true, true, false]);
  world.lockInput();
  world.resetLock();
  expect(input.enable).toBe(true);
  expect(() => new World().lockInput()).not.toThrow();
});
