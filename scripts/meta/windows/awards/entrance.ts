import { WindowComponent } from '@quorvane/playrig';
import { type Button, type Node, NodeEvent, reportError, type Skeleton } from '@quorvane/stage';
import type { NodeAnimation } from '#scripts/animations/NodeAnimation';
import { DelayAnimation, SequenceAnimation } from '#scripts/animations/sequences';
import { FadeInAnimation, ScaleAnimation, ScaleXYAnimation } from '#scripts/animations/simpleMotions';

type MaybeNode = Node | null | undefined;
/** Each scale, and the seconds in which it is reached. */
export type ScaleSteps = readonly (readonly [scale: number, seconds: number])[];

/** Seconds of one bounce of something that pops up. */
export const POP_TIME = 0.17;
const REWARD_BOUNCES = [
  [1, 1],
  [1.1, 0.9],
  [0.9, 1.1],
  [1, 1],
] as const;
/** Seconds between two fireworks. */
const FIREWORK_INTERVAL = 0.23;

const scaled = (targetNode: MaybeNode, steps: ScaleSteps): NodeAnimation =>
  new SequenceAnimation(
    steps.map(([scaleTo, duration]) => new ScaleAnimation({ targetNode, scaleTo, duration })),
  );

/** Lets the parts of a window come one after the other. A tap ends the waiting. */
export class Entrance {
  private readonly tapped: Promise<void>;

  /** Without a window, no tap can end the waiting. */
  constructor(window?: WindowComponent | null) {
    this.tapped = new Promise((resolve) => {
      window?.events.once(WindowComponent.EVENT_TOUCH_END, () => resolve());
    });
  }

  async pause(targetNode: MaybeNode, duration: number): Promise<void> {
    await Promise.race([new DelayAnimation({ targetNode, duration }).run(), this.tapped]);
  }

  /** Scales the node step by step, after a wait. */
  async pop(targetNode: MaybeNode, wait: number, steps: ScaleSteps): Promise<void> {
    await this.pause(targetNode, wait);
    await scaled(targetNode, steps).run();
  }

  /** After a wait, lets the node fade in during `duration` seconds, and scales it step by step meanwhile. */
  async fadeIn(targetNode: MaybeNode, wait: number, duration: number, steps: ScaleSteps = []): Promise<void> {
    await this.pause(targetNode, wait);
    await Promise.all([new FadeInAnimation({ targetNode, duration }).run(), scaled(targetNode, steps).run()]);
  }

  /** Lets the rewards bounce in one after another. */
  dropRewards(rewards: readonly { node: Node }[], wait: number): void {
    for (const [index, { node: targetNode }] of rewards.entries()) {
      targetNode.scale = 0;
      const bounces = REWARD_BOUNCES.map(
        ([scaleToX, scaleToY]) =>
          new ScaleXYAnimation({ targetNode, scaleToX, scaleToY, duration: POP_TIME }),
      );
      play(this.pause(targetNode, wait + index * POP_TIME).then(() => new SequenceAnimation(bounces).run()));
    }
  }

  lightFireworks(fireworks: readonly Skeleton[], wait: number): void {
    for (const [index, firework] of fireworks.entries())
      play(this.light(firework, wait + index * FIREWORK_INTERVAL));
  }

  private async light(firework: Skeleton, wait: number): Promise<void> {
    await this.pause(firework.node, wait);
    if (!firework.isValid) return;
    firework.node.active = true;
    firework.setAnimation(0, 'firework', false);
  }
}

/**
 * Notes whether the player taps a button that is already there but can't be pressed yet. The returned function
 * presses it then.
 */
export function keepTap(button?: Button | null): () => void {
  let isTapped = false;
  const note = (): void => {
    isTapped = true;
  };
  button?.node.on(NodeEvent.TOUCH_END, note);
  return () => {
    if (!button?.isValid) return;
    button.node.off(NodeEvent.TOUCH_END, note);
    if (isTapped) button.node.emit(NodeEvent.TOUCH_END);
  };
}

/** Doesn't wait for the entrances; they end with their nodes. */
export function play(...entrances: readonly Promise<unknown>[]): void {
  for (const entrance of entrances) entrance.catch(reportError);
}
