import { reportError, tween } from '@quorvane/stage';
import { type Animation, play } from '../animations';
import { AnimationComponent } from './AnimationComponent';
import type { AnimationData } from './AnimationQueue';

/** Promises that resolve when an animation has ended, and when it has settled. */
export interface Turn {
  ended: Promise<void>;
  settled: Promise<void>;
}

/** Gives each animation its place behind the others of its entity. */
export function register(group: readonly AnimationData[]): void {
  const targeted = group.filter(({ target }) => target);
  if (!targeted.every(componentOf)) throw new Error('Target must has AnimationComponent');
  for (const record of targeted) {
    componentOf(record)?.addAnimation(record.animation);
    if (record.tag) componentOf(record)?.addTaggedAnimation(record.tag, record.animation);
  }
}

/** Drops an animation that will not play. */
export function dismiss(record: AnimationData): void {
  const component = componentOf(record);
  if (!component) return;
  component.removeAnimation(record.animation);
  forget(record);
  record.animation.skip();
}

/** Returns the animation right before this one on the same entity. */
export function predecessorOf(record: AnimationData): Animation | null {
  const animations = componentOf(record)?.animations ?? [];
  return animations[animations.indexOf(record.animation) - 1] ?? null;
}

/** Plays the animation once `start` resolves. If it gets stuck, both promises resolve after its timeout. */
export function playAfter(record: AnimationData, start: Promise<unknown>): Turn {
  const ended = start.then(() => runToEnd(record));
  const settled = ended.then(() => settle(record));
  return { ended, settled };
}

async function runToEnd(record: AnimationData): Promise<void> {
  const { animation } = record;
  if (!(await within(play(animation), animation.timeout))) {
    const name = animation.constructor.name;
    reportError(
      new Error(`${name} did not end within ${animation.timeout} s; the board continues without it`),
    );
    animation.skip();
  }
  componentOf(record)?.removeAnimation(animation);
}

/** Doesn't wait longer than the timeout, since a repeating hint, for example, never settles. */
async function settle(record: AnimationData): Promise<void> {
  await within(record.animation.settled, record.animation.timeout);
  forget(record);
}

function forget(record: AnimationData): void {
  const component = componentOf(record);
  component?.removeSettledAnimation(record.animation);
  if (record.tag) component?.removeTaggedAnimation(record.tag, record.animation);
}

function componentOf({ target }: AnimationData): AnimationComponent | null {
  return target?.getComponent(AnimationComponent.KEY) ?? null;
}

/** Resolves to true if the work ends, or to false if the seconds of play run out first. */
export function within(work: Promise<unknown>, seconds: number): Promise<boolean> {
  return new Promise((resolve) => {
    const limit = tween({})
      .delay(seconds)
      .call(() => resolve(false))
      .start();
    work.then(() => {
      limit.stop();
      resolve(true);
    });
  });
}
