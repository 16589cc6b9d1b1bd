import { make, type Node, node, Skeleton } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { CursorComponent } from './CursorComponent';
import { SpineCursorComponent } from './SpineCursorComponent';

let stage: TestStage;
let hand: CursorComponent;
let cup: Node;
let plate: Node;

beforeEach(() => {
  stage = createStage();
  hand = make(CursorComponent);
  cup = node({ x: 100, y: 50, width: 80, height: 80 });
  plate = node({ x: 300, y: 50, width: 80, height: 80 });
  // The hand has its own parent, away from the nodes that it points at.
  const cursors = node({ x: -200, scale: 2, children: [node({ x: 7, scale: 0.5, components: [hand] })] });
  for (const child of [cup, plate, cursors]) stage.canvas.addChild(child);
});
afterEach(() => stage.destroy());

const isSeen = () => hand.node.active && hand.node.opacity > 0;
const place = () => {
  const { x, y } = hand.node.parent!.toWorld(hand.node.position);
  const origin = stage.canvas.toWorld({ x: 0, y: 0 });
  return [Math.round(x - origin.x), Math.round(y - origin.y)];
};

describe('showing', () => {
  it('begins after a delay and ends after the given time, and only the last call counts', async () => {
    expect(hand.node.active).toBe(false);
    await hand.show(true, 0, 0.2);
    await hand.show(false, 1);
    await stage.play(0.45);
    expect(hand.node.active).toBe(false);
    await stage.play(0.1);
    // Without a path, the hand appears where it is.
    expect([hand.node.opacity, hand.node.x]).toEqual([255, 7]);
    await stage.play(1.2);
    expect(hand.node.active).toBe(false);
  });

  it('places the hand in the middle of a group of nodes, and ignores groups without nodes', async () => {
    hand.setMovePath([[cup, plate], []]);
    await hand.show(false, 0, 0);
    await stage.play(1);
    expect(place()).toEqual([200, 50]);
  });

  it('keeps the hand on a target that is still moving', async () => {
    for (const path of [[[cup]], [[cup], [plate]]]) {
      hand.setMovePath(path);
      cup.x = 0;
      await hand.show(false, 0, 0);
      await stage.play(0.05);
      cup.x = 100;
      await stage.play(0.05);
      expect(place()).toEqual([100, 50]);
    }
    // The plate moves before the hand gets there.
    plate.y = 90;
    await stage.play(1.08);
    expect(place()).toEqual([300, 90]);
  });

  it('doesn’t happen when a node of the path is gone or hidden', async () => {
    hand.setMovePath([[cup], [plate]]);
    for (const spoil of [() => (plate.active = false), () => cup.destroy()]) {
      await hand.show();
      spoil();
      await stage.play(0.6);
      expect(hand.node.active).toBe(false);
      plate.active = true;
    }
  });

  it('moves the hand along the path again and again, or once', async () => {
    hand.setMovePath([[cup], [plate]]);
    await hand.show(true, 0, 0);
    // Seconds of a round: 0.125 to appear, 1 to move, 0.125 to disappear, 0.5 to wait.
    await stage.play(0.1);
    expect(place()).toEqual([100, 50]);
    await stage.play(1.03);
    expect(place()).toEqual([300, 50]);
    await stage.play(0.9);
    expect(place()[0]).toBeLessThan(300);

    hand.setRepeatForever(false);
    await hand.show(true, 0, 0);
    await stage.play(3);
    // Its only round ends with a fade.
    expect([place(), hand.node.active, hand.node.opacity]).toEqual([[300, 50], true, 0]);
  });

  it('is not undone by an earlier hide that it interrupts', async () => {
    await hand.show(true, 0, 0);
    await stage.play(0.3);
    await hand.hide();
    await stage.play(0.05);
    await hand.show(false, 0, 0);
    await stage.play(0.05);
    // Ends all fades that are still running.
    hand.node.parent!.active = false;
    hand.node.parent!.active = true;
    await stage.play(0.5);
    expect(isSeen()).toBe(true);
  });
});

describe('hiding', () => {
  it('ends even if the parent of the hand is deactivated first', async () => {
    await hand.show(false, 0, 0);
    await stage.play(0.1);
    await hand.hide();
    hand.node.parent!.active = false;
    hand.node.parent!.active = true;
    await stage.play(0.5);
    expect(hand.node.active).toBe(false);
  });

  it('is harmless on a hand that is destroyed meanwhile', async () => {
    await hand.show(false, 0, 0);
    await stage.play(0.1);
    await hand.hide();
    await hand.show();
    hand.node.destroy();
    await hand.hide(false);
    await stage.play(1);
  });
});

describe('touches on the target of the hand', () => {
  beforeEach(async () => {
    hand.setInputTargets([cup]);
    await hand.show(false, 0, 0);
    await stage.play(0.1);
  });

  it('hide the hand while the player drags', async () => {
    const finger = stage.touch(cup);
    expect(isSeen()).toBe(true);
    finger.move(plate);
    expect(isSeen()).toBe(false);
    await stage.play(1);
    finger.release(cup);
    await stage.play(0.4);
    expect(isSeen()).toBe(false);
    await stage.play(0.2);
    expect(isSeen()).toBe(true);
    // `hide` also cancels the return after a drag.
    stage.touch(cup).move(plate).release();
    await hand.hide();
    await stage.play(1);
    expect(isSeen()).toBe(false);
  });

  it('no longer count once the hand was told to hide, even in the middle of a drag', async () => {
    const finger = stage.touch(cup).move(plate);
    await hand.hide();
    finger.release(cup);
    await stage.play(1);
    expect(isSeen()).toBe(false);
  });

  it('hide the hand for good if `setHideOnTouchStart(true)` was called', async () => {
    hand.setHideOnTouchStart(true);
    stage.tap(cup);
    await stage.play(1);
    expect(isSeen()).toBe(false);
  });

  it('no longer count when the hand has another input target', async () => {
    const finger = stage.touch(cup).move(plate);
    finger.release();
    await stage.play(0.6);
    hand.setInputTargets([plate]);
    stage.touch(cup).move(plate).release();
    expect(isSeen()).toBe(true);
    await hand.show(false, 0, 0);
    await stage.play(0.1);
    stage.touch(cup).move(plate).release();
    expect(isSeen()).toBe(true);
    stage.touch(plate).move(cup);
    expect(isSeen()).toBe(false);
  });
});

it('`setScale` without a value restores the original scale', () => {
  hand.setScale(3);
  expect(hand.node.scale).toBe(3);
  hand.setScale();
  expect(hand.node.scale).toBe(0.5);
});

it('an animated hand plays the animation of its state while it is visible', async () => {
  const spine = make(Skeleton);
  const play = vi.spyOn(spine, 'setAnimation');
  const stop = vi.spyOn(spine, 'clearTracks');
  const animated = make(SpineCursorComponent, { _spine: spine, _defaultState: 'idle' });
  stage.canvas.addChild(node({ components: [spine, animated] }));
  animated.setDefaultState();
  await animated.show(false, 0, 0);
  await stage.play(0.1);
  animated.setState('tap');
  animated.setRepeatForever(false);
  await animated.show(false, 0, 0);
  await stage.play(0.1);
  expect(play.mock.calls).toEqual([
    [0, 'idle', true],
    [0, 'tap', false],
  ]);
  stop.mockClear();
  await animated.hide(false);
  expect(stop).toHaveBeenCalledOnce();
});
