import { afterEach, beforeEach, expect, test } from 'vitest';
import { director } from '../scenes';
import { createStage, type TestStage } from '../testing';
import { Component, make, node } from '.';
import { hurryTimers } from './timers';

class Clock extends Component {
  calls = 0;
  tick = () => void this.calls++;
}

let stage: TestStage;
let clock: Clock;

beforeEach(() => {
  stage = createStage();
  clock = make(Clock);
  stage.canvas.addChild(node({ components: [clock] }));
});
afterEach(() => stage.destroy());

/** Returns the number of calls so far after each of the given periods. */
function callsAfter(...seconds: number[]): number[] {
  return seconds.map((stretch) => {
    stage.advance(stretch, 0.1);
    return clock.calls;
  });
}

test.each<[string, () => void, number[], number[]]>([
  ['after each interval', () => clock.schedule(clock.tick, 0.5), [0.4, 0.1, 0.5], [0, 1, 2]],
  ['first after the delay', () => clock.schedule(clock.tick, 0.5, 9, 0.2), [0.2, 0.4, 0.1], [1, 1, 2]],
  ['as often as asked', () => clock.schedule(clock.tick, 0.1, 3), [1], [3]],
  ['in every frame', () => clock.schedule(clock.tick), [0.5], [5]],
  ['once', () => clock.scheduleOnce(clock.tick, 0.3), [0.2, 0.1, 1], [0, 1, 1]],
  ['once in the next frame', () => clock.scheduleOnce(clock.tick), [0, 1], [1, 1]],
])('a timer calls back %s', (_name, set, stretches, calls) => {
  set();
  expect(callsAfter(...stretches)).toEqual(calls);
});

test('a timer makes all calls that are due in a long frame', () => {
  clock.schedule(clock.tick, 0.02);
  stage.advance(0.1, 0.1);
  expect(clock.calls).toBe(5);
});

test('setting the same callback again only replaces the interval', () => {
  clock.schedule(clock.tick, 1);
  callsAfter(0.9);
  clock.schedule(clock.tick, 0.2);
  expect(callsAfter(0.1, 0.2)).toEqual([1, 2]);
});

test('a timer set in a callback waits for the next frame; one cancelled there is not called any more', () => {
  const other = make(Clock);
  clock.node.attach(other);
  clock.scheduleOnce(() => {
    other.unscheduleAll();
    clock.scheduleOnce(clock.tick);
  });
  other.scheduleOnce(other.tick);
  expect(callsAfter(0, 0)).toEqual([0, 1]);
  expect(other.calls).toBe(0);
});

test('timers of a hidden component pause, but a timer set while it is hidden runs', () => {
  clock.schedule(clock.tick, 0.1);
  clock.node.active = false;
  expect(callsAfter(1)).toEqual([0]);
  clock.scheduleOnce(() => {
    clock.node.active = true;
  }, 0.2);
  expect(callsAfter(0.2, 0.1)).toEqual([0, 1]);
});

test('when the page is seen again, endless timers call back at once, and the others when they are due', () => {
  clock.schedule(clock.tick, 60);
  clock.scheduleOnce(() => clock.tick(), 60);
  clock.schedule(() => clock.tick(), 60, 2);
  hurryTimers();
  expect(callsAfter(0.1, 59.8, 0.3)).toEqual([1, 1, 4]);
});

test('the director changes the speed of timers and pauses them', () => {
  clock.schedule(clock.tick, 0.1);
  director.speed = 3;
  expect(callsAfter(0.1)).toEqual([3]);
  director.pause();
  expect(callsAfter(5)).toEqual([3]);
  director.resume();
  director.speed = 1;
  expect(callsAfter(0.1)).toEqual([4]);
});
