import {
  Component,
  cloneNode,
  component,
  forever,
  globalEvents,
  moveTo,
  type Node,
  NodeEvent,
  run,
  Skeleton,
  sequence,
  set,
  vec2,
} from '@quorvane/stage';
import { DialogEvents, type PointerRequest } from '#scripts/common/DialogEvents';

/** Shows the player where to tap or drag. */
@component('tutorialArrow')
export class tutorialArrow extends Component {
  /** The template: each request shows a copy of it. */
  visualNode: Node | null = null;
  #shown: Node[] = [];

  override onLoad(): void {
    if (this.visualNode) this.visualNode.active = false;
    globalEvents.on(DialogEvents.SHOW_POINTER, this.showPointer, this);
  }

  private showPointer({ state, position = vec2(), target, toPosition, duration = 1 }: PointerRequest): void {
    if (!state) {
      for (const pointer of this.#shown) if (pointer.isValid) pointer.destroy();
      this.#shown = [];
      return;
    }
    if (!this.visualNode) return;
    const pointer = cloneNode(this.visualNode);
    this.#shown.push(pointer);
    pointer.position = position;
    pointer.active = true;
    this.node.addChild(pointer);
    if (target) {
      const follow = (): void => {
        pointer.position = target.position;
      };
      target.on(NodeEvent.POSITION_CHANGED, follow, pointer);
      pointer.whenDestroyed(() => target.offOwner(pointer));
    }
    // "stat" is the animation of a hand that drags.
    pointer.getComponentInChildren(Skeleton)?.setAnimation(0, toPosition ? 'stat' : 'tap', true);
    if (toPosition) void run(pointer, forever(sequence(moveTo(duration, toPosition), set({ position }))));
  }
}
