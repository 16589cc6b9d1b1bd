import { make } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { CountdownTimerComponent } from './CountdownTimerComponent';
import { HumanDate } from './helpers/HumanDate';
import { createTestScene, label, type TestLabel } from './helpers/kit.fixture';

const NOW = new Date(2025, 0, 31, 12).getTime();

describe('a countdown', () => {
  let kit: ReturnType<typeof createTestScene>;
  beforeEach(() => {
    vi.useFakeTimers({ toFake: ['Date'], now: NOW });
    kit = createTestScene({
      timerHelper: { format: (seconds: number) => (seconds < 1 ? '--' : `${seconds}s`) },
    });
  });
  afterEach(() => {
    vi.useRealTimers();
    kit.close();
  });

  function aTimer(fields: Partial<CountdownTimerComponent> = {}) {
    const timer = kit.add(make(CountdownTimerComponent, { _label: label(), ...fields }));
    const over = vi.fn();
    timer.events.on(CountdownTimerComponent.EVENT_TIMES_UP, over);
    const pass = async (seconds: number): Promise<string> => {
      for (let second = 0; second < seconds; second++) {
        vi.setSystemTime(Date.now() + 1000);
        await kit.stage.play(1);
      }
      return (timer._label as TestLabel).text;
    };
    return { timer, over, pass };
  }

  it('counts every second, tells once that time is up, and starts again with a new date', async () => {
    const { timer, over, pass } = aTimer();
    timer.node.active = false;
    timer.setTargetDate(new Date(NOW + 3000));
    expect([timer.node.active, await pass(0), await pass(1)]).toEqual([true, '3s', '2s']);
    expect([await pass(4), over.mock.calls.length]).toEqual(['--', 1]);
    timer.setTargetDate(new Date(Date.now() + 1000));
    await pass(3);
    expect(over).toHaveBeenCalledTimes(2);
    timer.setTargetDate(null);
    expect([timer.node.active, timer.getTargetDate(), await pass(1)]).toEqual([false, null, '--']);
  });

  it('with `_hideWhenOver` hides at its end, and reappears with a new date', async () => {
    const { timer, over, pass } = aTimer({ _hideWhenOver: true });
    timer.setTargetDate(new Date(NOW + 2000));
    await pass(1);
    expect(timer.node.active).toBe(true);
    await pass(2);
    expect([timer.node.active, over.mock.calls.length]).toEqual([false, 1]);
    timer.setTargetDate(new Date(Date.now() + 2000));
    expect(timer.node.active).toBe(true);
  });

  it('that may go below zero never ends', async () => {
    const { timer, over, pass } = aTimer({ _allowNegativeRange: true });
    timer.setTargetDate(new Date(NOW - 5000));
    expect([await pass(2), over.mock.calls.length]).toEqual(['--', 0]);
  });

  it('stops when its node is destroyed', async () => {
    const { timer, over, pass } = aTimer();
    timer.setTargetDate(new Date(NOW + 2000));
    timer.node.destroy();
    await pass(4);
    expect(over).not.toHaveBeenCalled();
  });
});

describe('a date', () => {
  const base = new Date(2025, 0, 31, 12);
  it.each<[string, () => HumanDate, Date]>([
    ['starts at 5:00 on the first day of 1970', () => new HumanDate(), new Date(1970, 0, 1, 5)],
    [
      'is built from its fields',
      () => new HumanDate().Y(2024).months(2).D(29).h(1).m(2).seconds(3),
      new Date(2024, 1, 29, 1, 2, 3),
    ],
    [
      'keeps its fields within bounds',
      () => new HumanDate().reset().month(13).day(0).hour(24),
      new Date(1970, 11, 1, 23),
    ],
    ['turns added hours into days', () => new HumanDate().reset().addHours(30), new Date(1970, 0, 2, 6)],
    ['can go back a year', () => new HumanDate().reset().year(2000).addYears(-1), new Date(1999, 0, 1)],
    [
      'counts from another: a month after January 31 is March 3, as February is too short',
      () => new HumanDate('relative', base).addMonths(1),
      new Date(2025, 2, 3, 12),
    ],
    [
      'counts months from 1, so that `months(1)` adds none',
      () => new HumanDate('relative', base).months(1).days(1),
      new Date(2025, 1, 1, 12),
    ],
  ])('%s', (_, build, date) => {
    expect(build().toDate()).toEqual(date);
  });

  it('tells how many seconds it is after its base, at least 0, and leaves the base as it is', () => {
    const later = new HumanDate('relative', base).addMinutes(2);
    expect([later.countdownSeconds(), later.reset().addDays(-1).countdownSeconds()]).toEqual([120, 0]);
    // An absolute date has no base.
    expect(new HumanDate().countdownSeconds()).toBeUndefined();
    expect(base.getTime()).toBe(NOW);
  });
});
