import { type Action, type Node, tween } from '@quorvane/stage';
import { type Animation, DummyAnimation, TweenAnimation } from '@quorvane/tesselix/view';

/** Lets a node do something, also while it is hidden. Over at once when there is none. */
export const motionOf = (node: Node | null, ...steps: Action[]): Animation =>
  node ? new TweenAnimation(tween<Node>().append(...steps), node) : new DummyAnimation();
