import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { errorHook } from '../frame';
import { Component, make, type Node, node } from '../nodes';
import { director } from '../scenes';
import { createStage, type TestStage } from '../testing';
import * as m from '.';

let stage: TestStage;
let star: Node;

beforeEach(() => {
  stage = createStage();
  star = node({ name: 'star' });
  stage.canvas.addChild(star);
});
afterEach(() => stage.destroy());

/** Returns whether the promise has resolved by now. */
async function hasResolved(promise: Promise<void>): Promise<boolean> {
  let resolved = false;
  promise.then(() => {
    resolved = true;
  });
  await new Promise((resolve) => setImmediate(resolve));
  return resolved;
}

describe('what the actions do', () => {
  test.each<[string, m.Action, Partial<Node>, Partial<Node>]>([
    ['moveTo', m.moveTo(1, { x: 30, y: 50 }), { x: 20, y: 30 }, { x: 30, y: 50 }],
    ['moveBy', m.moveBy(1, { x: 30, y: 50 }), { x: 25, y: 35 }, { x: 40, y: 60 }],
    ['jumpTo', m.jumpTo(1, { x: 30, y: 10 }, 100, 1), { x: 20, y: 110 }, { x: 30, y: 10 }],
    ['jumpBy with 3 jumps', m.jumpBy(1, { x: 30, y: 0 }, 100, 3), { x: 25, y: 110 }, { x: 40, y: 10 }],
    [
      'bezierTo',
      m.bezierTo(1, { x: 10, y: 90 }, { x: 90, y: 90 }, { x: 90, y: 10 }),
      { x: 50, y: 70 },
      { x: 90, y: 10 },
    ],
    ['scaleTo with two values', m.scaleTo(1, 4, 1), { scaleX: 3, scaleY: 1.5 }, { scaleX: 4, scaleY: 1 }],
    ['scaleBy (a factor)', m.scaleBy(1, 3), { scaleX: 4, scaleY: 4 }, { scaleX: 6, scaleY: 6 }],
    ['rotateTo (clockwise)', m.rotateTo(1, 360), { angle: -180 }, { angle: -360 }],
    ['rotateBy (clockwise)', m.rotateBy(1, 90), { angle: -45 }, { angle: -90 }],
    ['tiltBy', m.tiltBy(1, 10, 20), { rotationX: 5, rotationY: 10 }, { rotationX: 10, rotationY: 20 }],
    ['fadeTo', m.fadeTo(1, 100), { opacity: 150 }, { opacity: 100 }],
    [
      'tintTo',
      m.tintTo(1, { r: 0, g: 55, b: 255 }),
      { color: { r: 127.5, g: 155, b: 255 } },
      { color: { r: 0, g: 55, b: 255 } },
    ],
  ])('%s has the right values halfway and at the end', (_name, action, half, end) => {
    star.position = { x: 10, y: 10 };
    star.scale = 2;
    star.opacity = 200;
    void m.run(star, action);
    stage.advance(0.5, 0.25);
    expect(star).toMatchObject(half);
    stage.advance(0.5, 0.25);
    expect(star).toMatchObject(end);
  });

  test("a tween's `by` adds and turns counter-clockwise", () => {
    star.scale = 2;
    m.tween(star).by(1, { scale: 3, angle: 90 }).start();
    stage.advance(1);
    expect(star).toMatchObject({ scaleX: 5, scaleY: 5, angle: 90 });
  });

  test('relative motions add up exactly, and the later of two absolute motions wins', () => {
    void m.run(star, m.moveBy(1, { x: 0.1, y: 0 }));
    void m.run(star, m.moveBy(0.5, { x: 0.2, y: 0 }));
    void m.run(star, m.fadeIn(1));
    void m.run(star, m.fadeOut(0.2));
    stage.advance(1);
    expect(star.x).toBeCloseTo(0.3, 12);
    expect(star.opacity).toBe(0);
  });

  test('removeSelf detaches or destroys the node, and ends the action before its later steps', async () => {
    const after = vi.fn();
    const ended = m.run(star, m.sequence(m.delay(0.1), m.removeSelf(), m.call(after)));
    const other = node();
    stage.canvas.addChild(other);
    m.tween(other).removeSelf(true).call(after).start();
    stage.advance(0.5);
    expect([star.parent, star.isValid, other.isValid]).toEqual([null, true, false]);
    expect(after).not.toHaveBeenCalled();
    expect(await hasResolved(ended)).toBe(true);
  });
});

describe('time', () => {
  test('the next step gets the time left over, and start values are read when a step begins', () => {
    void m.run(star, m.sequence(m.delay(0.25), m.moveBy(1, { x: 100, y: 0 }), m.moveTo(1, { x: 10, y: 0 })));
    star.x = 50;
    stage.advance(0.5, 0.5);
    expect(star.x).toBe(75);
    stage.advance(1.25, 1.25);
    expect(star.x).toBe((150 + 10) / 2);
  });

  test('repeats catch up in a long frame; an endless loop without duration makes one pass a frame', () => {
    const paced = vi.fn();
    const idle = vi.fn();
    const waiting = vi.fn();
    void m.run(star, m.repeat(m.sequence(m.delay(0.1), m.call(paced)), 4));
    void m.run(star, m.forever(m.call(idle)));
    void m.run(star, m.forever(m.sequence(m.delay(0), m.call(waiting))));
    expect(idle).toHaveBeenCalledTimes(1);
    stage.advance(0.3, 0.3);
    expect([paced, idle, waiting].map((f) => f.mock.calls.length)).toEqual([3, 2, 1]);
    stage.advance(0.3, 0.1);
    expect([paced, idle, waiting].map((f) => f.mock.calls.length)).toEqual([4, 5, 4]);
  });

  test('leading steps without duration run inside the call, even on an inactive node', () => {
    star.active = false;
    star.opacity = 0;
    void m.run(star, m.sequence(m.set({ active: true }), m.fadeTo(0, 55), m.fadeIn(1)));
    expect(star).toMatchObject({ active: true, opacity: 55 });
    stage.advance(0.5);
    expect(star.opacity).toBe(155);
  });

  test('a delay of 0 and a motion of 0.001 s both last one frame', () => {
    const after = vi.fn();
    void m.run(star, m.sequence(m.delay(0), m.call(after)));
    void m.run(star, m.moveTo(0.001, { x: 9, y: 0 }));
    expect([after.mock.calls.length, star.x]).toEqual([0, 0]);
    stage.advance(0);
    expect(after).toHaveBeenCalledTimes(1);
    stage.advance(1 / 60);
    expect(star.x).toBe(9);
  });

  test('an action started by a callback begins in the next frame', () => {
    void m.run(
      star,
      m.sequence(
        m.delay(0.1),
        m.call(() => void m.run(star, m.moveBy(1, { x: 10, y: 0 }))),
      ),
    );
    stage.advance(0.1, 0.1);
    expect(star.x).toBe(0);
    stage.advance(0.5, 0.5);
    expect(star.x).toBe(5);
  });

  test("a node's actions rest while it isn't live; its tweens go on", async () => {
    const loose = node();
    loose.x = 7;
    const move = m.run(loose, m.moveBy(1, { x: 10, y: 0 }));
    const fade = m.tween(loose).to(1, { opacity: 0 }).start();
    stage.advance(2);
    expect(loose).toMatchObject({ x: 7, opacity: 0 });
    expect([await hasResolved(move), await hasResolved(fade.finished)]).toEqual([false, true]);
    stage.canvas.addChild(loose);
    stage.advance(0.5);
    expect(loose.x).toBe(12);
    loose.active = false;
    stage.advance(5);
    expect(loose.x).toBe(12);
  });

  test('the director pauses and speeds up tweens', () => {
    const bar = { progress: 0 };
    m.tween(bar).to(1, { progress: 1 }).start();
    director.pause();
    stage.advance(5);
    expect(bar.progress).toBe(0);
    director.resume();
    director.speed = 2;
    stage.advance(0.25, 0.25);
    expect(bar.progress).toBe(0.5);
  });
});

describe('the end', () => {
  test('a promise resolves at the end and on destruction, not on stop', async () => {
    const stopped = m.run(star, m.delay(1), 'wait');
    const whole = m.run(star, m.delay(0.1));
    const cut = m.run(star, m.forever(m.delay(1)));
    const tween = m.tween(star).delay(9).start();
    stage.advance(0.2);
    expect(await hasResolved(whole)).toBe(true);
    m.stopAction(star, 'wait');
    expect([await hasResolved(cut), await hasResolved(tween.finished)]).toEqual([false, false]);
    star.destroy();
    expect(await Promise.all([cut, tween.finished].map(hasResolved))).toEqual([true, true]);
    expect(await hasResolved(stopped)).toBe(false);
    // On a destroyed node, an action ends at once.
    expect(await hasResolved(m.run(star, m.delay(5)))).toBe(true);
  });

  test.each<[string, () => void]>([
    ['stops its own tag', () => m.stopAction(star, 7)],
    ['stops all actions', () => m.stopAllActions(star)],
    ['destroys the node', () => star.destroy()],
  ])('no further step or callback runs after a callback that %s', (_name, end) => {
    const after = vi.fn();
    const steps = [m.call(end), m.call(after)];
    void m.run(star, m.parallel(m.sequence(m.delay(0.1), ...steps), m.progress(1, after)), 7);
    m.tween(star).delay(0.2).call(after).tag(7).start();
    stage.advance(0.05, 0.05);
    // `progress` has called it once so far.
    after.mockClear();
    stage.advance(1, 0.05);
    expect(after).not.toHaveBeenCalled();
  });

  test('actions can be found by tag, and paused', () => {
    const wiggle = m.tagged(m.moveBy(1, { x: 10, y: 0 }), 'wiggle');
    void m.run(star, wiggle);
    expect(m.runningAction(star, 'wiggle')).toBe(wiggle);
    m.pauseActions(star);
    stage.advance(1);
    expect(star.x).toBe(0);
    m.resumeActions(star);
    stage.advance(1);
    expect(star.x).toBe(10);
    expect(m.runningAction(star, 'wiggle')).toBeNull();
  });

  test('a callback that throws is reported once, and the rest goes on', async () => {
    const faults: unknown[] = [];
    const forget = errorHook.on((error) => faults.push(error));
    const fail = (): void => {
      throw new Error('torn');
    };
    const ended = m.run(star, m.sequence(m.call(fail), m.progress(0.5, fail), m.moveBy(0, { x: 1, y: 0 })));
    stage.advance(1);
    forget();
    // One for `call` and one for `progress`, which would call back in every frame.
    expect(faults).toHaveLength(2);
    expect(star.x).toBe(1);
    expect(await hasResolved(ended)).toBe(true);
  });
});

describe('tweens', () => {
  test('of a component end when it is destroyed, and `stopTweens` stops them', async () => {
    class Bar extends Component {
      progress = 0;
    }
    const bar = make(Bar);
    star.attach(bar);
    const first = m.tween(bar).to(1, { progress: 1 }).start();
    stage.advance(0.5, 0.5);
    m.stopTweens(bar);
    stage.advance(0.5);
    expect(bar.progress).toBe(0.5);
    expect(await hasResolved(first.finished)).toBe(false);
    const second = m.tween(bar).to(1, { progress: 1 }).start();
    bar.destroy();
    stage.advance(0);
    expect(await hasResolved(second.finished)).toBe(true);
  });

  test('are built of parts with targets of their own, report their progress, and can start again', () => {
    const moon = { glow: 0 };
    const seen: number[] = [];
    const show = m
      .tween(star)
      .set({ x: 0 })
      .parallel(
        m.tween(star).to(1, { x: 10 }, { onChange: (share) => seen.push(share) }),
        m.tween(moon).by(1, { glow: 1 }).repeat(2),
      )
      .start();
    stage.advance(2, 0.5);
    expect([star.x, moon.glow, seen]).toEqual([10, 2, [0.5, 1]]);
    show.start();
    expect(star.x).toBe(0);
  });

  test('animate fields of any object, including records and fields that are null', () => {
    const widget: { left: number | null; shade: { r: number; g: number; b: number } } = {
      left: null,
      shade: { r: 0, g: 0, b: 0 },
    };
    m.tween(widget)
      .to(1, { left: 10, shade: { r: 100, g: 50, b: 0 } })
      .start();
    stage.advance(0.5, 0.5);
    expect(widget).toEqual({ left: 5, shade: { r: 50, g: 25, b: 0 } });
  });
});
