import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { errorHook } from '../frame';
import { Change, cloneNode, make, type Node, node, takeChanges } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { Skeleton, SkeletonData, type SkeletonFile, type TrackEntry } from '.';

/** An arm that carries a hand; the hand holds a cup or nothing. */
const WAITER: SkeletonFile = {
  bones: [
    { name: 'arm', x: 10 },
    { name: 'hand', parent: 'arm', x: 20 },
  ],
  slots: [
    { name: 'sleeve', bone: 'arm', picture: 'sleeve' },
    { name: 'cup', bone: 'hand', opacity: 200 },
  ],
  skins: {
    default: { sleeve: { sleeve: { width: 4 } }, cup: { cup: { x: 5, width: 8 } } },
    party: { cup: { cup: { x: 7, width: 9 } } },
  },
  animations: {
    still: { length: 1 },
    snap: { length: 0 },
    raise: {
      length: 1,
      bones: {
        arm: {
          angle: [
            [0, 0],
            [1, 90],
          ],
        },
      },
      slots: { cup: { picture: [[0.5, 'cup']], opacity: [[0, 100]] } },
      events: [
        { time: 0.5, name: 'clink', int: 2 },
        { time: 0, name: 'go' },
      ],
    },
    breathe: {
      length: 1,
      calm: true,
      bones: {
        arm: {
          x: [
            [0, 0],
            [1, 60],
          ],
        },
      },
    },
    hop: {
      length: 1,
      bones: {
        arm: {
          y: [
            [0, 0],
            [0.1, 30],
            [0.2, 0],
            [1, 0],
          ],
        },
      },
    },
    shift: { length: 1, bones: { arm: { x: [[0, 100]], scaleX: [[0, 3]] } } },
    turn: { length: 1, order: [[0, ['cup', 'sleeve']]] },
  },
};

let stage: TestStage;
let waiterNode: Node;
let waiter: Skeleton;
let heard: string[];

beforeEach(() => {
  stage = createStage();
  waiter = make(Skeleton, { skeletonData: new SkeletonData(WAITER) });
  waiterNode = node({ components: [waiter] });
  stage.canvas.addChild(waiterNode);
  heard = [];
  waiter.onComplete = (entry) => heard.push(entry.animationName);
  waiter.onEvent = (_entry, event) => heard.push(`${event.name} ${event.int}`);
});
afterEach(() => stage.destroy());

const slot = (name: string) => waiter.slots.find((one) => one.name === name)!;

describe('playing', () => {
  test('reports events and the end of each pass in order, also within one long frame', () => {
    waiter.setAnimation(0, 'raise', true);
    expect(heard).toEqual([]);
    stage.advance(1.75, 1.75);
    expect(heard).toEqual(['go 0', 'clink 2', 'raise', 'go 0', 'clink 2']);
  });

  test('one listener hears all tracks, until it is removed', () => {
    waiter.setAnimation(0, 'still', true);
    waiter.setAnimation(1, 'shift', true);
    stage.advance(1);
    expect(heard).toEqual(['still', 'shift']);
    waiter.onComplete = null;
    stage.advance(1);
    expect(heard).toHaveLength(2);
  });

  test('an animation of length 0 completes in the next frame, also for a listener set after it began', () => {
    waiter.onComplete = null;
    const entry = waiter.setAnimation(0, 'snap');
    waiter.onComplete = () => heard.push('late');
    expect([entry?.complete, heard]).toEqual([false, []]);
    stage.advance(0);
    expect([entry?.complete, heard]).toEqual([true, ['late']]);
    stage.advance(1);
    expect(heard).toEqual(['late']);
  });

  test('a replaced entry reports nothing more, even while it is mixed out', () => {
    waiter.setMix('still', 'raise', 1);
    waiter.setAnimation(0, 'still', true);
    stage.advance(0.9);
    waiter.setAnimation(0, 'raise');
    stage.advance(0.3);
    expect(heard).toEqual(['go 0']);
  });

  test('listeners may start animations, replace themselves or destroy the skeleton', () => {
    waiter.onComplete = () => {
      waiter.onComplete = () => waiterNode.destroy();
      waiter.setAnimation(0, 'snap');
      waiter.setAnimation(1, 'still');
    };
    waiter.setAnimation(0, 'still');
    stage.advance(1);
    expect([waiterNode.isValid, waiter.animation]).toEqual([true, 'snap']);
    stage.advance(0);
    expect(waiterNode.isValid).toBe(false);
    // The destroyed skeleton causes no errors later.
    stage.advance(2);
  });

  test('queued animations follow at the end of a pass or the given delay later, without losing time', () => {
    waiter.setAnimation(0, 'still', true);
    const next = waiter.addAnimation(0, 'raise', false, 0.5);
    const last = waiter.addAnimation(0, 'shift', true);
    stage.advance(1.25, 1.25);
    expect(waiter.getCurrent()?.animationName).toBe('still');
    stage.advance(0.5, 0.5);
    expect([waiter.getCurrent(), next?.position]).toEqual([next, 0.25]);
    stage.advance(1, 1);
    expect([waiter.getCurrent(), last?.position]).toEqual([last, 0.25]);
  });

  test('an unknown name gives no entry and changes nothing', () => {
    const entry = waiter.setAnimation(0, 'still');
    expect([waiter.setAnimation(0, 'dance'), waiter.addAnimation(0, 'dance')]).toEqual([null, null]);
    expect([waiter.getCurrent(), waiter.hasAnimation('dance')]).toEqual([entry, false]);
    // Without data, a skeleton knows no names.
    expect(make(Skeleton).setAnimation(0, 'still')).toBeNull();
  });

  test.each<[string, (entry: TrackEntry) => void, number]>([
    ['runs at half speed with a time scale of 0.5', (entry) => (entry.timeScale = 0.5), 0.25],
    ['runs at double speed if the skeleton has a time scale of 2', () => (waiter.timeScale = 2), 1],
    ['stands still if the skeleton has a time scale of 0', () => (waiter.timeScale = 0), 0],
    ['stands still while the skeleton is paused', () => (waiter.paused = true), 0],
    ['stands still while the node is inactive', () => (waiterNode.active = false), 0],
  ])('an animation %s', (_name, act, position) => {
    const entry = waiter.setAnimation(0, 'still')!;
    act(entry);
    stage.advance(0.5, 0.5);
    expect(entry.position).toBe(position);
  });

  test('an animation also plays on a node that was just switched off and on', () => {
    waiterNode.active = false;
    waiterNode.active = true;
    waiter.setAnimation(0, 'still');
    stage.advance(1);
    expect(heard).toEqual(['still']);
  });
});

describe('the default animation', () => {
  test('begins in the next frame, not at once, and loops', () => {
    waiter.defaultAnimation = 'still';
    expect(waiter.getCurrent()).toBeNull();
    stage.advance(2, 0.5);
    expect(heard).toEqual(['still', 'still']);
  });

  test.each<[string, () => void, string]>([
    ['another animation is set', () => void waiter.setAnimation(0, 'raise'), 'raise'],
    ['the tracks are cleared', () => waiter.clearTracks(), ''],
  ])('does not play if %s first', (_name, act, playing) => {
    waiter.defaultAnimation = 'still';
    act();
    stage.advance(0.5);
    expect(waiter.animation).toBe(playing);
  });

  test('plays after new skeleton data; a copy keeps the animation and skin, but not the listener', () => {
    waiter.setAnimation(0, 'raise', true);
    waiter.setSkin('party');
    const copy = cloneNode(waiterNode).getComponent(Skeleton)!;
    waiter.skeletonData = new SkeletonData({ animations: { idle: { length: 1 } } });
    waiter.defaultAnimation = 'idle';
    stage.canvas.addChild(copy.node);
    stage.advance(0.5);
    expect([waiter.animation, copy.animation, copy.skin, copy.onComplete]).toEqual([
      'idle',
      'raise',
      'party',
      null,
    ]);
    expect(copy.getCurrent()?.position).toBeCloseTo(0.5);
  });
});

describe('the pose', () => {
  test('bones move those attached to them; slots show the skin’s pictures, or else the default ones', () => {
    expect(slot('sleeve').matrix).toMatchObject({ a: 1, tx: 10, ty: 0 });
    waiter.setAnimation(0, 'raise');
    stage.advance(1);
    const cup = slot('cup');
    expect(cup.matrix.tx).toBeCloseTo(10);
    expect(cup.matrix.ty).toBeCloseTo(25);
    expect([cup.width, cup.opacity]).toEqual([8, 100]);
    waiter.setSkin('party');
    expect([slot('cup').matrix.ty, slot('cup').width, slot('sleeve').width]).toEqual([27, 9, 4]);
  });

  test('several tracks shape the pose together, and one animation blends into the next', () => {
    waiter.setMix('still', 'shift', 1);
    waiter.setAnimation(0, 'still');
    waiter.setAnimation(1, 'turn');
    expect(waiter.slots.map((one) => one.name)).toEqual(['cup', 'sleeve']);
    waiter.setAnimation(0, 'shift');
    stage.advance(0.5, 0.5);
    expect(slot('sleeve').matrix).toMatchObject({ a: 2, tx: 60 });
    stage.advance(0.5, 0.5);
    expect(slot('sleeve').matrix).toMatchObject({ a: 3, tx: 110 });
  });

  test('stays when the tracks are cleared, until it is reset', () => {
    // Before anything has been shown, there is nothing to reset.
    waiter.setToSetupPose();
    expect(waiter.slots).toHaveLength(2);
    waiter.setAnimation(0, 'shift');
    waiter.clearTracks();
    stage.advance(1);
    expect(slot('sleeve').matrix.tx).toBe(110);
    waiter.setToSetupPose();
    expect(slot('sleeve').matrix.tx).toBe(10);
  });

  test('is drawn anew only while something moves', () => {
    const isDrawn = (): boolean => {
      takeChanges();
      stage.advance(1.5);
      return takeChanges().some((one) => one === waiterNode && (one.changed & Change.CONTENT) !== 0);
    };
    waiter.setAnimation(0, 'still', true);
    expect(isDrawn()).toBe(false);
    waiter.setAnimation(0, 'raise');
    expect(isDrawn()).toBe(true);
    expect(isDrawn()).toBe(false);
    waiter.addAnimation(0, 'shift');
    expect(isDrawn()).toBe(true);
    expect(waiter.animation).toBe('shift');
  });

  test('a skeleton file that refers to a missing bone is refused, and the error names the bone', () => {
    const data = new SkeletonData({ slots: [{ name: 'cup', bone: 'wrist' }], animations: {} });
    expect(() => data.rig).toThrow('The skeleton has no bone "wrist"');
  });
});

test('a skeleton with faulty data reports one error and does not hold up the others', () => {
  const faulty = new SkeletonData({ animations: { idle: { length: 1, bones: { wing: { x: [[0, 1]] } } } } });
  const valid = new SkeletonData({ animations: { idle: { length: 0.1 } } });
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  let passes = 0;
  for (const skeletonData of [faulty, valid]) {
    const skeleton = make(Skeleton, { skeletonData, defaultAnimation: 'idle' });
    skeleton.onComplete = () => passes++;
    stage.canvas.addChild(node({ components: [skeleton] }));
  }
  stage.advance(0.35);
  unhook();
  expect([faults, passes]).toEqual([[new Error('The skeleton has no bone "wing"')], 3]);
});

test('a calm animation is drawn in every third frame, one with pauses only while it moves', () => {
  const drawn = (animation: string) => {
    waiter.setAnimation(0, animation, true);
    let frames = 0;
    for (let frame = 0; frame < 60; frame++) {
      stage.advance(1 / 60);
      if (takeChanges().some((changed) => changed === waiterNode)) frames++;
    }
    return frames;
  };
  expect(drawn('raise')).toBeGreaterThan(55);
  expect(Math.abs(drawn('breathe') - 20)).toBeLessThan(3);
  expect(Math.abs(drawn('hop') - 13)).toBeLessThan(3);
  // The frame in which the hop came to rest was drawn, too.
  expect(slot('sleeve').matrix.ty).toBeCloseTo(0);
});
