import type { PlainRecord } from '@quorvane/corebits';
import { Component, component, type Node } from '@quorvane/stage';
import type { SceneHolder } from './SceneHolder';

/** The root component of a scene. Its methods cover each stage, from the first preparation to the release. */
@component('SceneComponent')
export class SceneComponent extends Component {
  _holders: SceneHolder[] = [];

  getHolder(key: string): Node | null {
    return this._holders.find((holder) => holder.key === key)?.node ?? null;
  }

  async init(_options?: PlainRecord): Promise<void> {}

  async run(): Promise<void> {}

  /** Releases everything before the next scene comes. */
  async release(): Promise<void> {}
}
