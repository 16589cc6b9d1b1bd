import { expect, test, vi } from 'vitest';
import { boardFrom } from '../../testing';
import {
  type TutorialData,
  TutorialDataLoader,
  type TutorialRecord,
  TutorialRegistry,
  type TutorialStepOptions,
} from './Tutorial';
import { TutorialComponent } from './TutorialComponent';
import { StateTutorialStepCondition } from './TutorialStepCondition';
import { type ScenarioPart, ScenarioStepStrategy } from './TutorialStepStrategy';
import { TutorialSystem } from './TutorialSystem';

const MERGE = Symbol('merge');

/** A step that plays its key when it starts, and completes on a merge. */
const step = (
  key: string,
  more: TutorialStepOptions & { start?: ScenarioPart } = {},
): TutorialStepOptions => ({
  key,
  type: 'scenario',
  data: {
    start: more.start ?? { scenario: [key] },
    complete: { scenario: [`${key} done`], condition: { type: 'state', state: 'merge' } },
  },
  ...more,
});

const play = (tutorials: TutorialData[] | null, saved?: TutorialRecord) => {
  class Registry extends TutorialRegistry {
    protected override _getTutorialData(key: string) {
      return tutorials?.find((tutorial) => tutorial.key === key) ?? null;
    }

    protected override _getNextTutorialData(key = '') {
      const index = tutorials?.findIndex((tutorial) => tutorial.key === key) ?? -1;
      return tutorials?.[index + 1] ?? null;
    }
  }
  const strategies = {
    scenario: new ScenarioStepStrategy({ state: new StateTutorialStepCondition({ merge: MERGE }) }),
  };
  const board = boardFrom('.', {
    world: { tutorial: { key: 'first' } },
    rules: ({ world }) => [new TutorialSystem(world, strategies, tutorials && new Registry())],
  });
  if (saved) new TutorialDataLoader(board.world).load('tutorial', saved);
  /** Runs the board with these states. Returns what started, what was completed, and if a tutorial ended. */
  const run = (...states: symbol[]) => {
    for (const state of states) board.world.setState(state, true);
    board.run();
    const [started, completed] = [
      TutorialSystem.STATE_START_TUTORIAL_STEP,
      TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP,
    ].map((key) => (board.state(key)?.data as string[] | undefined)?.[0]);
    return [started, completed, board.state(TutorialSystem.STATE_COMPLETE_TUTORIAL)];
  };
  return { board, run, component: board.world.getComponent(TutorialComponent.KEY)! };
};

test('steps follow one another, and tutorials too', () => {
  const { run, component } = play([
    { key: 'first', steps: [step('a'), step('b')] },
    { key: 'second', steps: [step('c')] },
  ]);
  expect(run(MERGE)).toEqual(['a', undefined, null]);
  expect(run()).toEqual([undefined, undefined, null]);
  expect(run(MERGE)).toEqual(['b', 'a done', null]);
  expect(component.serialize()).toEqual({ key: 'first', currentStepIndex: 1, isComplete: false });
  expect(run(MERGE)).toEqual(['c', 'b done', true]);
  expect(component.serialize()).toEqual({ key: 'second', currentStepIndex: 0, isComplete: false });
  expect(run(MERGE)).toEqual([undefined, 'c done', true]);
  expect(run(MERGE)).toEqual([undefined, undefined, null]);
});

test('a step may wait for its start, and may be over at once', () => {
  const start = { scenario: ['a'], condition: { type: 'state', state: 'merge' } };
  const { run, component } = play([
    { key: 'first', steps: [step('a', { start, completeImmediately: true })] },
  ]);
  run();
  expect(component.isStarted).toBe(false);
  // Steps start after the run, when the states of its passes are gone, so no merge could start this one.
  // The test removes the condition instead.
  component.currentStep!.data.start = { scenario: ['a'] };
  component.currentStep!.data.complete = { scenario: ['over'] };
  expect(run()).toEqual(['a', 'over', true]);
});

test('while a step that gives way waits for its start, the next tutorial takes its place', () => {
  const never = { scenario: [], condition: { type: 'state', state: 'moon' } };
  const tutorials = [{ key: 'first', steps: [step('a', { start: never, givesWay: true })] }];
  const { run, component } = play(tutorials);
  run();
  expect([component.isTeaching, component.isComplete]).toEqual([false, false]);
  tutorials.push({ key: 'second', steps: [step('b')] });
  expect(run()).toEqual(['b', undefined, null]);
  expect([component.key, component.isTeaching]).toEqual(['second', true]);
});

test('a tutorial that could give way is played to its end once it has started', () => {
  const { run } = play([
    { key: 'first', steps: [step('a', { givesWay: true })] },
    { key: 'second', steps: [step('b')] },
  ]);
  expect([run()[0], run()[0], run(MERGE)]).toEqual(['a', undefined, ['b', 'a done', true]]);
});

test.each<[string, TutorialRecord, unknown[], Partial<TutorialComponent>]>([
  ['goes on where it was', { key: 'first', currentStepIndex: 1 }, ['b', null], { isComplete: false }],
  [
    'is over when its last steps are gone',
    { key: 'first', currentStepIndex: 2 },
    [undefined, true],
    { isComplete: true },
  ],
  ['is over when the registry lacks it', { key: 'lost' }, [undefined, true], { isComplete: true }],
  [
    'stays over',
    { key: 'first', currentStepIndex: 1, isComplete: true },
    [undefined, null],
    { isComplete: true },
  ],
  ['may bring its own steps', { key: 'own', steps: [step('mine')] }, ['mine', null], { key: 'own' }],
])('a saved tutorial %s', (_name, saved, expected, state) => {
  const { run, component } = play([{ key: 'first', steps: [step('a'), step('b')] }], saved);
  const [started, , isDone] = run();
  expect([started, isDone]).toEqual(expected);
  expect(component).toMatchObject(state);
});

test('an unknown condition is ignored with a warning, and a tutorial that is switched off waits', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const start = { scenario: ['a'], condition: { type: 'moon' } };
  const { board, run, component } = play(null, { key: 'own', steps: [step('a', { start })] });
  component.enable = false;
  expect(run()).toEqual([undefined, undefined, null]);
  new TutorialSystem(board.world).setTutorialEnable(true);
  expect(run()).toEqual(['a', undefined, null]);
  expect(warn).toHaveBeenCalledWith('Not found condition: moon');
  warn.mockRestore();
});
