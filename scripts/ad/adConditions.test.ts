import { afterEach, expect, test, vi } from 'vitest';
import {
  ActionExecutedInWindowAdCondition,
  AdWatchTimeoutAdCondition,
  AnyMetaAdCondition,
  CheckDataAdCondition,
  CompositeMetaAdCondition,
  MetaAdCondition,
} from './adConditions';

const answer = (value: boolean) => new MetaAdCondition({ condition: { check: () => value } });
const [yes, no] = [answer(true), answer(false)];

afterEach(() => void vi.useRealTimers());

test.each([
  ['refused by an empty "any" group', new AnyMetaAdCondition({ conditions: [] }), false],
  ['allowed by one in an "any" group', new AnyMetaAdCondition({ conditions: { a: no, b: yes } }), true],
  ['allowed by an empty "all" group', new CompositeMetaAdCondition({ conditions: {} }), true],
  ['refused by one in an "all" group', new CompositeMetaAdCondition({ conditions: [yes, no] }), false],
  [
    'allowed by `value`, which wins over `values`',
    new CheckDataAdCondition({ value: 'main', values: ['merge'] }),
    true,
  ],
  ['refused if `values` is empty', new CheckDataAdCondition({ values: [] }), false],
  ['allowed at other placements', new CheckDataAdCondition({ placements: ['elsewhere'], values: [] }), true],
  ['refused by `defaultResult`', new CheckDataAdCondition({ placements: [], defaultResult: false }), false],
])('an ad is %s', (_name, condition, expected) => {
  expect(condition.check('sceneChanged', 'main')).toBe(expected);
});

test('a data condition with neither `value` nor `values` is an error', () => {
  expect(() => new CheckDataAdCondition({}).check('sceneChanged')).toThrow('Invalid options');
});

test('the next ad waits until enough time has passed since the last one', () => {
  vi.useFakeTimers({ now: 1e12 });
  const adWatchTracker = { watchedAt: 0 };
  const condition = new AdWatchTimeoutAdCondition({ adWatchTracker, timeout: 120_000 });
  expect(condition.check()).toBe(true);
  adWatchTracker.watchedAt = Date.now();
  vi.advanceTimersByTime(119_999);
  expect(condition.check()).toBe(false);
  vi.advanceTimersByTime(1);
  expect(condition.check()).toBe(true);
});

test('the first window with a target action allows an ad, but excluded windows are passed over', () => {
  const windowsOfAction: Record<string, string[]> = {
    reward: ['photoShare'],
    energy: ['welcomeBack', 'shopWindow'],
  };
  const condition = new ActionExecutedInWindowAdCondition({
    windowsActionsTracker: { getWindowsWhichActionWasExecuted: (action) => windowsOfAction[action] ?? [] },
    targetActions: ['reward', 'energy'],
    excludeWindows: ['photoShare', 'welcomeBack'],
  });
  expect([condition.getTargetWindow(), condition.check()]).toEqual(['shopWindow', true]);
  windowsOfAction['energy'] = [];
  expect([condition.getTargetWindow(), condition.check()]).toEqual([undefined, false]);
});
