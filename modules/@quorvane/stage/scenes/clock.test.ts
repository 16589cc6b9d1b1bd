import { afterEach, expect, test, vi } from 'vitest';
import { FrameGate, startClock } from './clock';
import { director } from './Director';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/** The frames of one second on a screen with so many ticks, each up to a millisecond off. */
function framesAt(ticks: number): number {
  const gate = new FrameGate();
  let frames = 0;
  for (let i = 0; i < ticks; i++) {
    const jitter = Math.sin(i * 7) * 0.9;
    if (gate.pass(1000 + (i * 1000) / ticks + jitter) !== null) frames++;
  }
  return frames;
}

test.each([
  [30, 30],
  [60, 60],
  [90, 60],
  [120, 60],
  [144, 60],
])('a screen of %i Hz makes %i frames a second', (ticks, frames) => {
  expect(Math.abs(framesAt(ticks) - frames)).toBeLessThanOrEqual(1);
});

test('no time gets lost between frames, but a long stall counts as a tenth of a second', () => {
  const gate = new FrameGate();
  gate.pass(0);
  expect([gate.pass(8), gate.pass(17), gate.pass(5000)]).toEqual([null, 0.017, 0.1]);
});

test('a stage that rests leaves out most frames, but no time, and wakes by itself', () => {
  vi.useFakeTimers();
  vi.stubGlobal('requestAnimationFrame', (tick: (now: number) => void) =>
    setTimeout(() => tick(performance.now()), 16),
  );
  vi.stubGlobal('cancelAnimationFrame', clearTimeout);
  let frames: number[] = [];
  vi.spyOn(director, 'advance').mockImplementation((dt) => void frames.push(dt));
  const play = (milliseconds: number) => {
    frames = [];
    vi.advanceTimersByTime(milliseconds);
    return { count: frames.length, seconds: frames.reduce((sum, dt) => sum + dt, 0) };
  };
  const stop = startClock();
  play(160);
  director.rest(0.5);
  const resting = play(500);
  expect(resting.count).toBeLessThan(10);
  expect(resting.seconds).toBeCloseTo(0.5, 1);
  expect(play(500).count).toBeGreaterThan(25);
  director.rest(0.5);
  play(100);
  stop();
  expect(play(1000).count).toBe(0);
});
