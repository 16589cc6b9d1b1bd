import { DI, ObjectFactory } from '@quorvane/corebits';
import { Layout, make, type Node, node } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { AnimationName } from '#scripts/configs/constants/Animations';
import { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { createTestScene, label } from '#scripts/meta/components/helpers/kit.fixture';
import { AnimationManager } from './AnimationManager';
import { ChatBubbleAnimation, ShowAnimationHM, ShowWithBounceAnimation } from './appearing';
import { endlessOfferAnimations } from './endless-offer/EndlessOfferAnimationsConfig';
import { FallDownAnimation } from './FallDownAnimation';
import type { NodeAnimation } from './NodeAnimation';
import { TasksPrizeAnimation, TasksProgressBarAnimation } from './roomTasks';
import {
  DelayAnimation,
  DelayedSequenceAnimation,
  LoopedSequenceAnimation,
  PromiseAnimation,
  SequenceAnimation,
} from './sequences';
import {
  AbsoluteMoveAnimation,
  FadeInAnimation,
  FadeOutAnimation,
  HeightToAnimation,
  RelativeMoveAnimation,
  RotationAnimation,
  ScaleAnimation,
  ScaleXYAnimation,
} from './simpleMotions';

let kit: ReturnType<typeof createTestScene>;
let star: Node;
beforeEach(() => {
  kit = createTestScene({ metaHelper: new MetaHelper() });
  star = node({ name: 'star', x: 10, y: 20, width: 100, height: 40 });
  kit.stage.canvas.addChild(star);
});
afterEach(() => {
  vi.useRealTimers();
  kit.close();
});

const FRAME = 0.05;

/** Runs the animation and returns how many seconds it took: at least one frame, at most 10 seconds. */
async function timeOf(animation: NodeAnimation): Promise<number> {
  let isOver = false;
  animation.run().then(() => {
    isOver = true;
  });
  let seconds = 0;
  for (; !isOver && seconds < 10; seconds += FRAME) await kit.stage.play(FRAME, FRAME);
  return Math.round(seconds * 100) / 100;
}

describe('single motions', () => {
  const duration = 0.5;
  it.each<[string, (targetNode: Node) => NodeAnimation, object]>([
    ['wait', (targetNode) => new DelayAnimation({ targetNode, duration }), { x: 10 }],
    ['scale', (targetNode) => new ScaleAnimation({ targetNode, duration, scaleTo: 2 }), { scaleY: 2 }],
    [
      'scale each axis on its own',
      (targetNode) => new ScaleXYAnimation({ targetNode, duration, scaleToX: 2, scaleToY: 3 }),
      { scaleX: 2, scaleY: 3 },
    ],
    ['turn', (targetNode) => new RotationAnimation({ targetNode, duration, angle: 90 }), { angle: 90 }],
    [
      'change height',
      (targetNode) => new HeightToAnimation({ targetNode, duration, height: 9 }),
      { height: 9 },
    ],
    [
      'move by an offset',
      (targetNode) => new RelativeMoveAnimation({ targetNode, duration, x: 5 }),
      { x: 15, y: 20 },
    ],
    // A coordinate that is left out becomes 0 instead of staying as it was.
    ['move', (targetNode) => new AbsoluteMoveAnimation({ targetNode, duration, y: 7 }), { x: 0, y: 7 }],
    [
      'vanish',
      (targetNode) => new FadeOutAnimation({ targetNode, duration, toggleActive: true }),
      { opacity: 0, active: false },
    ],
    ['appear', (targetNode) => new FadeInAnimation({ targetNode, duration }), { opacity: 255 }],
  ])('%s for their time, and end at once if their node was destroyed', async (_, animate, end) => {
    expect(await timeOf(animate(star))).toBe(duration);
    expect(star).toMatchObject(end);
    const gone = node();
    gone.destroy();
    expect(await timeOf(animate(gone))).toBe(FRAME);
  });

  it('end when their node is destroyed meanwhile', async () => {
    const end = new ScaleAnimation({ targetNode: star, duration: 5, scaleTo: 2 }).run();
    await kit.stage.play(0.1);
    star.destroy();
    await end;
  });
});

describe('several animations', () => {
  it('run in turn until one fails', async () => {
    const log: string[] = [];
    const say = (word: string) => new PromiseAnimation(async () => log.push(word));
    const fail = new PromiseAnimation(() => Promise.reject(new Error('no')));
    await new SequenceAnimation([say('a'), say('b')]).run();
    await expect(new SequenceAnimation([say('c'), fail, say('d')]).run()).rejects.toThrow('no');
    expect(log).toEqual(['a', 'b', 'c']);
  });

  it('start one after the other and overlap', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    let started = 0;
    let finish = (): void => {};
    const finished = new Promise<void>((resolve) => {
      finish = resolve;
    });
    const long = new PromiseAnimation(() => {
      started++;
      return finished;
    });
    const end = new DelayedSequenceAnimation([long, long, long], 50).run();
    await vi.advanceTimersByTimeAsync(49);
    expect(started).toBe(1);
    await vi.advanceTimersByTimeAsync(51);
    expect(started).toBe(3);
    finish();
    await end;
  });

  it('repeat until the node is gone, and leave the game its frames even when they take no time', async () => {
    let rounds = 0;
    const quick = new PromiseAnimation(async () => rounds++);
    const loop = new LoopedSequenceAnimation({ targetNode: star, animations: [quick] }).run();
    await kit.stage.play(0.2, 0.05);
    expect(rounds).toBeGreaterThan(2);
    expect(rounds).toBeLessThan(7);
    star.destroy();
    await loop;
  });
});

describe('effects', () => {
  it('show a node only after its content has been laid out', async () => {
    const child = node({ width: 10 });
    star.attach(make(Layout, { type: 'row', resize: 'container' }));
    star.active = false;
    const end = timeOf(new ShowAnimationHM({ target: star, startDelay: 0.3 }));
    expect([star.active, star.opacity, star.scale]).toEqual([true, 0, 1.1]);
    star.addChild(child);
    expect(await end).toBeCloseTo(0.55, 1);
    expect([star.opacity, star.scale, star.width]).toEqual([255, 1, 10]);
  });

  it('wobble and end at the scale that the node had', async () => {
    star.scale = 0.8;
    const wobble = { target: star, duration: 1.9, amplitude: 0.5 };
    const end = timeOf(new ShowWithBounceAnimation(wobble));
    // At first the node is too large, by 0.4 times the amplitude.
    expect(star.scale).toBeCloseTo(1);
    expect(await end).toBeCloseTo(1.9, 1);
    expect([star.opacity, Math.round(star.scale * 1e6) / 1e6]).toEqual([255, 0.8]);
  });

  it('let a piece break loose where it is, whatever its size and angle, and fall', async () => {
    const floor = node({ x: 300, y: -50, scale: 2 });
    kit.stage.canvas.addChild(floor);
    const crumb = node({ x: 30 });
    star.addChild(crumb);
    star.scale = 1.5;
    star.angle = 30;
    const [corner, place] = [star.toWorld({ x: -50, y: 0 }), crumb.toWorld({ x: 0, y: 0 })];
    const fall = new FallDownAnimation({ targetNode: star, newParentNode: floor });
    const end = fall.run();
    expect(star.parent).toBe(floor);
    // The piece turns about its left or its right end, chosen at random.
    const left = star.anchorX === 0 ? 0 : -100;
    // Its size isn't kept: the new parent is twice as large.
    star.scale = 0.75;
    expect(star.toWorld({ x: left, y: 0 }).x).toBeCloseTo(corner.x);
    expect(crumb.toWorld({ x: 0, y: 0 }).y).toBeCloseTo(place.y);
    await kit.stage.play(0.8);
    await end;
    expect([star.opacity, star.active, Math.sign(star.angle)]).toEqual([0, false, star.anchorX ? 1 : -1]);
    // Without its new parent, the piece stays as it is.
    floor.destroy();
    await fall.run();
  });

  it('show a speech bubble for a while, shake a prize until it is gone, and fill a bar', async () => {
    expect(await timeOf(new ChatBubbleAnimation({ bubbleNode: star }))).toBeCloseTo(5.1, 0);
    expect(await timeOf(new TasksPrizeAnimation({ targetNode: star }))).toBeCloseTo(0.86, 1);
    expect(star.opacity).toBe(0);
    // `wiggleIcon` returns nothing for a prize that is already being shaken. That one only fades out.
    kit.services['metaHelper'] = { wiggleIcon: () => undefined };
    star.opacity = 255;
    expect(await timeOf(new TasksPrizeAnimation({ targetNode: star }))).toBeCloseTo(0.3, 1);
    expect(star.opacity).toBe(0);

    const percent = label();
    const growth = { startWidth: 20, startPercent: 20, endWidth: 45, endPercent: 45 };
    const bar = new TasksProgressBarAnimation({ targetNode: star, label: percent, ...growth });
    expect(await timeOf(bar)).toBeCloseTo(0.7, 1);
    expect([star.width, percent.text]).toEqual([45, '45%']);
    percent.node.destroy();
    expect(await timeOf(bar)).toBe(FRAME);
  });
});

it('the manager runs animations by name with the given options, and throws for an unknown name', async () => {
  const factory = new ObjectFactory(new DI(), { Show: DI.instance(ShowAnimationHM) });
  const manager = new AnimationManager(factory);
  const show = { run: () => manager.run('Show', { target: star, startDelay: 0.3 }) };
  expect(await timeOf(show)).toBeCloseTo(0.55, 1);
  expect(() => manager.run('ShowWithBounce')).toThrow('ShowWithBounce must be InstanceBuilderDI');
});

it('no animation of an endless offer waits for a node that is missing or destroyed', async () => {
  const manager = new AnimationManager(new ObjectFactory(new DI(), endlessOfferAnimations));
  star.destroy();
  for (const targetNode of [star, null])
    for (const key of Object.keys(endlessOfferAnimations) as AnimationName[])
      await expect(manager.run(key, { targetNode }), key).resolves.toBeUndefined();
});
