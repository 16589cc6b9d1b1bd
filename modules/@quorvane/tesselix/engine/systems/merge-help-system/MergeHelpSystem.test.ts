import { expect, test, vi } from 'vitest';
import { Component } from '../../components/Component';
import { LAYER_FLOOR } from '../../entities/Entity';
import { ComponentKeys } from '../../keys';
import { boardFrom } from '../../testing';
import { InactiveTimerSystem } from '../inactive-timer-system/InactiveTimerSystem';
import { MergeSystem, SimpleMergeStrategy } from '../merge-system/MergeSystem';
import { EntityFinder } from '../tutorial-system/EntityFinder';
import { Tutorial, TutorialStep } from '../tutorial-system/Tutorial';
import { TutorialComponent } from '../tutorial-system/TutorialComponent';
import {
  ConditionalMergeHelpStrategy,
  InactiveEveryMergeHelpStrategy,
  MergeHelpStrategy,
  MergeHelpSystem,
  TutorialInactiveMergeHelpStrategy,
} from './MergeHelpSystem';
import {
  CompleteTaskMergeHelpStrategy,
  type EntitiesMergeHelpOptions,
  EntitiesMergeHelpStrategy,
  SimilarMergeHelpStrategy,
} from './mergeHelpStrategies';

class Always extends MergeHelpStrategy {
  override getHelp() {
    return {};
  }
}

test('an idle player gets one hint at a time; if several are due, the first one listed', () => {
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

test('help is given if all conditions hold; after the first failing one the others are not checked', () => {
  const last = { check: vi.fn(() => true) };
  const getHelp = (...conditions: { check(): boolean }[]) =>
    new ConditionalMergeHelpStrategy({ mergeHelpStrategy: new Always(), conditions }).getHelp();
  expect(getHelp({ check: () => false }, last)).toBeNull();
  expect(last.check).not.toHaveBeenCalled();
  expect([getHelp(last), getHelp()]).toEqual([{}, {}]);
});

test('the player gets help when an order can be handed in', () => {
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
  rug: { layer: LAYER_FLOOR },
  cup: { components: { drag: {} } },
  pot: { components: { drag: {}, tap: {} } },
};
const entityFinder = new EntityFinder();
const potOrDraggable = { entityFinder, conditions: [{ type: 'pot' }, { enabledComponents: ['drag'] }] };

test.each<[string, string, Omit<EntitiesMergeHelpOptions, 'world'>, string[] | undefined]>([
  ['the lowest one in each cell', 'rug+cup box .', {}, ['rug', 'box']],
  ['those that match a condition', 'rug+cup box pot', potOrDraggable, ['cup', 'pot']],
  ['no more than the limit', 'cup cup pot', { limit: 1 }, ['cup']],
  ['none if nothing matches', 'box rug', potOrDraggable, undefined],
  ['none if the board must be full but is not', 'cup .', { gridCondition: { full: true } }, undefined],
  ['those on a full board with a hole', 'cup rug #', { gridCondition: { full: true } }, ['cup', 'rug']],
  ['none if the board must have room but is full', 'cup rug', { gridCondition: { full: false } }, undefined],
  ['those on any board if nothing is required', 'cup .', { gridCondition: {} }, ['cup']],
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

const merge = { entityType: 'more' };

const play = (text: string) => {
  const board = boardFrom(text, {
    entities: {
      cup: { components: { merge, drag: {} } },
      rug: { layer: LAYER_FLOOR, components: { merge, drag: {} } },
      box: { components: { merge } },
      top: { components: { drag: {} } },
    },
    world: { tutorial: {} },
  });
  const { world, entitySystem } = board;
  const mergeSystem = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
  return { board, strategy: new SimilarMergeHelpStrategy({ world, mergeSystem }) };
};

/** The two numbers are the columns to drag from and to. */
test.each<[string, string, [number, number] | null]>([
  ['the pair that is complete first, from the left', 'rug cup . rug cup', [3, 0]],
  ['a later pair if the first one can’t be dragged', 'box cup box cup cup', [3, 1]],
  ['none for a type that does not merge', 'top top', null],
  ['none if neither can be dragged', 'box box', null],
])('a merge to point to: %s', (_name, text, expected) => {
  const help = play(text).strategy.getHelp();
  expect(help && [help.cell1.col, help.cell2.col]).toEqual(expected);
});

test('the help drags the item that can be dragged, and ignores one that can’t merge', () => {
  const { board, strategy } = play('cup cup cup');
  board.at(0, 0).components.merge.enable = false;
  board.at(0, 2).components.drag.enable = false;
  const help = strategy.getHelp();
  expect([help?.entity1, help?.entity2]).toEqual([board.at(0, 1), board.at(0, 2)]);
});

test('no help is given while a tutorial step runs', () => {
  const { board, strategy } = play('cup cup');
  const { world } = board;
  const wrapped = new TutorialInactiveMergeHelpStrategy({ world, mergeHelpStrategy: strategy });
  const tutorial = world.getComponent(TutorialComponent.KEY)!;
  const step = new TutorialStep();
  tutorial.setTutorial(new Tutorial('merge', [step]));
  const isHelping = () => wrapped.getHelp() !== null;
  expect(isHelping()).toBe(true);
  step.isStarted = true;
  expect(isHelping()).toBe(false);
  tutorial.currentStepIndex = 1;
  expect(isHelping()).toBe(true);
});
