import { type Action, Component, component, type Node, runningAction, stopAction } from '@quorvane/stage';
import { ActionAnimation } from '@quorvane/tesselix/view';

export interface StoppableAction {
  action: Action;
  target: Node;
  animation: ActionAnimation;
  onStop?: (() => void) | null;
}

/** Keeps track of an item's flights, so that the next animation can cut them short. */
@component('ActionAnimationController')
export class ActionAnimationController extends Component {
  /** Whether the player holds the item. A flight that ends in the meantime must not put it down. */
  isInHand = false;
  readonly #actions = new Map<number, StoppableAction>();

  static of(node: Node): ActionAnimationController {
    return node.getComponent(ActionAnimationController) ?? node.addComponent(ActionAnimationController);
  }

  /** Also true just before the flight begins. */
  get isFlying(): boolean {
    return this.#actions.size > 0;
  }

  /** Creates an animation of the node that can be stopped by its tag. */
  static stoppableAction(
    target: Node,
    action: Action,
    tag: number,
    onStop?: (() => void) | null,
  ): ActionAnimation {
    const animation = new ActionAnimation();
    animation.addAction(action, target, tag);
    ActionAnimationController.of(target).addAction(tag, { action, target, animation, onStop });
    return animation;
  }

  /** Replaces an earlier action with the same tag. */
  addAction(tag: number, record: StoppableAction): void {
    this.#actions.set(tag, record);
    record.animation.wait.then(() => {
      if (this.#actions.get(tag) === record) this.#actions.delete(tag);
    });
  }

  /** Stops the actions with these tags or, without tags, all of them. */
  stopActions(tags?: readonly number[] | null): void {
    for (const [tag, { target, animation, onStop }] of [...this.#actions]) {
      if (tags && !tags.includes(tag)) continue;
      this.#actions.delete(tag);
      // One that hasn't begun still plays later. What comes next waits for it.
      if (!runningAction(target, tag)) continue;
      stopAction(target, tag);
      onStop?.();
      animation.skip();
    }
  }
}
