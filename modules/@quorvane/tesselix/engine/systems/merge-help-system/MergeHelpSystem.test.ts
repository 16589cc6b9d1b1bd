import { expect, test, vi } from 'vitest';
import { Component } from '../../components/Component';
import { ComponentKeys } from '../../keys';
import { boardFrom } from '../../testing';
import { InactiveTimerSystem } from '../inactive-timer-system/InactiveTimerSystem';
import { EntityFinder } from '../tutorial-system/EntityFinder';
import { CompleteTaskMergeHelpStrategy } from './CompleteTaskMergeHelpStrategy';
import { ConditionalMergeHelpStrategy } from './ConditionalMergeHelpStrategy';
import { type EntitiesMergeHelpOptions, EntitiesMergeHelpStrategy } from './EntitiesMergeHelpStrategy';
import { InactiveEveryMergeHelpStrategy } from './InactiveEveryMergeHelpStrategy';
import { MergeHelpStrategy } from './MergeHelpStrategy';
import { MergeHelpSystem } from './MergeHelpSystem';

class Always extends MergeHelpStrategy {
  override getHelp() {
    return {};
  }
}

test('an idle player gets one help at a time, the rarer one first when both are due', () => {
  const board = boardFrom('cup', {
    rules: ({ world }) => {
      const every = (inactiveEverySeconds: number) =>
        new InactiveEveryMergeHelpStrategy({ world, mergeHelpStrategy: new Always(), inactiveEverySeconds });
      return [new MergeHelpSystem({ world, strategies: { never: every(0), four: every(4), two: every(2) } })];
    },
  });
  const helpAfter = (inactiveSeconds: number) => {
    board.world.pushState(InactiveTimerSystem.STATE_INACTIVE, { inactiveSeconds, state: {} });
    board.run();
    return board.state(MergeHelpSystem.STATE_HELP)?.key;
  };
  expect([1, 2, 3, 4].map(helpAfter)).toEqual([undefined, 'two', undefined, 'four']);
  board.run();
  expect(board.state(MergeHelpSystem.STATE_HELP)).toBeNull();
});

test('the first condition that fails ends the question', () => {
  const last = { check: vi.fn(() => true) };
  const getHelp = (...conditions: { check(): boolean }[]) =>
    new ConditionalMergeHelpStrategy({ mergeHelpStrategy: new Always(), conditions }).getHelp();
  expect(getHelp({ check: () => false }, last)).toBeNull();
  expect(last.check).not.toHaveBeenCalled();
  expect([getHelp(last), getHelp()]).toEqual([{}, {}]);
});

test('an order that can be handed in is a help', () => {
  const { world } = boardFrom('cup');
  const strategy = new CompleteTaskMergeHelpStrategy({ world });
  expect(strategy.getHelp()).toBeNull();
  const tasks = Object.assign(new Component(), {
    availableTasks: [{ isActive: false }, { isActive: false }],
  });
  world.addComponent(ComponentKeys.tasks, tasks);
  expect(strategy.getHelp()).toBeNull();
  tasks.availableTasks[1].isActive = true;
  expect(strategy.getHelp()).toEqual({});
});

const entities = {
  rug: { layer: 3 },
  cup: { components: { drag: {} } },
  pot: { components: { drag: {}, tap: {} } },
};
const entityFinder = new EntityFinder();
const draggable = { entityFinder, conditions: [{ type: 'pot' }, { enabledComponents: ['drag'] }] };

test.each<[string, string, Omit<EntitiesMergeHelpOptions, 'world'>, string[] | undefined]>([
  ['the lowest of each cell', 'rug+cup box .', {}, ['rug', 'box']],
  ['who fits', 'rug+cup box pot', draggable, ['cup', 'pot']],
  ['the first few', 'cup cup pot', { limit: 1 }, ['cup']],
  ['nobody fits', 'box rug', draggable, undefined],
  ['a board with room', 'cup .', { gridCondition: { full: true } }, undefined],
  ['a full board, rugs and holes included', 'cup rug #', { gridCondition: { full: true } }, ['cup', 'rug']],
  ['a full board when room is asked for', 'cup rug', { gridCondition: { full: false } }, undefined],
  ['no matter how full', 'cup .', { gridCondition: {} }, ['cup']],
])('entities to point to: %s', (_name, text, options, expected) => {
  const { world } = boardFrom(text, { entities });
  const help = new EntitiesMergeHelpStrategy({ world, ...options }).getHelp();
  expect(help?.entities.map(({ type }) => type)).toEqual(expected);
});

test('the help stays with one entity until that one is gone', () => {
  const board = boardFrom('cup cup cup cup cup cup cup cup');
  const { world } = board;
  const strategy = new EntitiesMergeHelpStrategy({ world, randomEntity: true, forcePrevRandomEntity: true });
  const pick = () => strategy.getHelp()!.entities;
  const [first, ...others] = pick();
  expect(others).toEqual([]);
  for (let i = 0; i < 20; i++) expect(pick()).toEqual([first]);
  board.grid.findCell((cell) => cell.getEntity() === first)?.setEntity(null);
  expect(pick()).not.toEqual([first]);
  expect(pick()).toEqual(pick());
});
