import { type Action, type ActionTag, type Node, run } from '@quorvane/stage';
import { Animation } from './Animation';

/** Lets a node perform an action. Whoever stops that action has to skip the animation. */
export class ActionAnimation extends Animation {
  private _action: Action | null = null;
  private _target: Node | null = null;
  private _tag: ActionTag | undefined;

  constructor(action: Action | null = null, target: Node | null = null) {
    super();
    if (action && target) this.addAction(action, target);
  }

  /** Takes the place of an earlier one. By its tag the action can be stopped on the node; 0 is none. */
  addAction(action: Action, target: Node, tag: ActionTag = 0): void {
    this._action = action;
    this._target = target;
    this._tag = tag || undefined;
  }

  override run(): Promise<void> {
    if (this._action && this._target) run(this._target, this._action, this._tag).then(this._resolve);
    else this._resolve();
    return this.wait;
  }
}
