import { expect, test, vi } from 'vitest';
import { FrameGate, startClock } from './clock';

/** Returns the frames in one second on a screen with this many ticks, each up to a millisecond off. */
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

test('a frame includes the time of skipped ticks, but is never longer than a tenth of a second', () => {
  const gate = new FrameGate();
  gate.pass(0);
  expect([gate.pass(8), gate.pass(17), gate.pass(5000)]).toEqual([null, 0.017, 0.1]);
});

test('the game goes on when the player returns, even if the phone has forgotten its next frame', () => {
  const requests: FrameRequestCallback[] = [];
  const page = new EventTarget();
  vi.stubGlobal('document', page);
  vi.stubGlobal('requestAnimationFrame', (tick: FrameRequestCallback) => requests.push(tick));
  vi.stubGlobal('cancelAnimationFrame', () => {});
  startClock();
  requests.length = 0;
  page.dispatchEvent(new Event('visibilitychange'));
  expect(requests).toHaveLength(1);
  vi.unstubAllGlobals();
});
