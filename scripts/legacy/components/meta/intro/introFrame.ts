import { Component, component, Skeleton } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';

/** One picture of the opening story. */
@component('introFrame')
export class introFrame extends Component {
  /** Its subtitle. */
  text: TextKey | '' = '';

  /** Its moving picture. */
  get spine(): Skeleton | null {
    return this.node.child('spine')?.getComponent(Skeleton) ?? null;
  }
}
