import type { PlainRecord } from '@quorvane/corebits';
import { Component, component, type Node } from '@quorvane/stage';
import type { SceneHolder } from './SceneHolder';

/**
 * The root component of a scene, with the places that configurations refer to. Only this folder's
 * `SceneManager` calls `init`, `run` and `release`. The game has another one: its scenes begin with `onLoad`.
 */
@component('SceneComponent')
export class SceneComponent extends Component {
  _holders: SceneHolder[] = [];

  getHolder(key: string): Node | null {
    return this._holders.find((holder) => holder.key === key)?.node ?? null;
  }

  /** Subclasses prepare the scene here, while the transition still covers it. */
  async init(_options?: PlainRecord): Promise<void> {}

  /** Called once the transition is over. */
  async run(): Promise<void> {}

  /** Called before the next scene is loaded: subclasses release here what they use. */
  async release(): Promise<void> {}
}
