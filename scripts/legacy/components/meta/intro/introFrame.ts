import { Component, component, Skeleton } from '@quorvane/stage';

@component('introFrame')
export class introFrame extends Component {
  /** Key of its subtitle. */
  text = '';

  /** Its moving picture. */
  get spine(): Skeleton | null {
    return this.node.child('spine')?.getComponent(Skeleton) ?? null;
  }
}
