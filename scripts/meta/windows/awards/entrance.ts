import { type Node, reportError, type Skeleton } from '@quorvane/stage';
import type { NodeAnimation } from '#scripts/animations/base/NodeAnimation';
import { DelayAnimation } from '#scripts/animations/DelayAnimation';
import { FadeInAnimation } from '#scripts/animations/FadeInAnimation';
import { ScaleAnimation } from '#scripts/animations/ScaleAnimation';
import { ScaleXYAnimation } from '#scripts/animations/ScaleXYAnimation';
import { SequenceAnimation } from '#scripts/animations/SequenceAnimation';

type MaybeNode = Node | null | undefined;
/** Each scale, and the seconds in which it is reached. */
export type ScaleSteps = readonly (readonly [scale: number, seconds: number])[];

/** Seconds of one bounce of something that pops up. */
export const POP = 0.17;
const REWARD_BOUNCES = [
  [1, 1],
  [1.1, 0.9],
  [0.9, 1.1],
  [1, 1],
] as const;
const BETWEEN_FIREWORKS = 0.23;

const scaled = (targetNode: MaybeNode, steps: ScaleSteps): NodeAnimation =>
  new SequenceAnimation(
    steps.map(([scaleTo, duration]) => new ScaleAnimation({ targetNode, scaleTo, duration })),
  );

/** The node changes its size step by step, after a while. */
export async function pop(targetNode: MaybeNode, wait: number, steps: ScaleSteps): Promise<void> {
  await new DelayAnimation({ targetNode, duration: wait }).run();
  await scaled(targetNode, steps).run();
}

/** The same, while it appears. */
export async function fadeIn(
  targetNode: MaybeNode,
  wait: number,
  duration: number,
  steps: ScaleSteps = [],
): Promise<void> {
  await new DelayAnimation({ targetNode, duration: wait }).run();
  await Promise.all([new FadeInAnimation({ targetNode, duration }).run(), scaled(targetNode, steps).run()]);
}

/** They bounce in one after the other. */
export function dropRewards(rewards: readonly { node: Node }[], wait: number): void {
  for (const [index, { node: targetNode }] of rewards.entries()) {
    targetNode.scale = 0;
    const bounces = REWARD_BOUNCES.map(
      ([scaleToX, scaleToY]) => new ScaleXYAnimation({ targetNode, scaleToX, scaleToY, duration: POP }),
    );
    const pause = new DelayAnimation({ targetNode, duration: wait + index * POP });
    play(new SequenceAnimation([pause, ...bounces]).run());
  }
}

export function lightFireworks(fireworks: readonly Skeleton[], wait: number): void {
  for (const [index, firework] of fireworks.entries()) {
    const pause = new DelayAnimation({
      targetNode: firework.node,
      duration: wait + index * BETWEEN_FIREWORKS,
    });
    play(
      pause.run().then(() => {
        if (!firework.isValid) return;
        firework.node.active = true;
        firework.setAnimation(0, 'firework', false);
      }),
    );
  }
}

/** Nobody waits for it; it ends with its nodes. */
export function play(...entrances: readonly Promise<unknown>[]): void {
  for (const entrance of entrances) entrance.catch(reportError);
}
