import { type Node, record } from '@quorvane/stage';
import type { Animation } from '../animations';

/** What an entry's caller adds to the settings of its kind. */
export interface AnimationItemOptions {
  idle?: boolean;
  /** Whether it may cut short what plays. */
  overrideCurrent?: boolean;
  delayFrom?: number;
  delayTo?: number;
  loop?: boolean;
  [option: string]: unknown;
}

/** One kind of animation with its settings, as a prefab stores it. */
@record
export abstract class SubAnimationItem {
  _targetNode: Node | null = null;

  get targetNode(): Node | null {
    return this._targetNode;
  }
  set targetNode(node: Node | null) {
    this._targetNode = node;
  }

  abstract create(targetNode: Node | null, options?: AnimationItemOptions): Animation;

  /** Puts it on the node at once. */
  abstract apply(targetNode: Node | null): Promise<void> | void;
}
