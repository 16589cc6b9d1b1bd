import { Component, component } from '@quorvane/stage';

/** The length of a hand, from its fingertip. */
const LENGTH = 160;

/** Turns a hand upside down near the lower edge of the screen, where it would be out of sight. */
@component('HandAtEdge')
export class HandAtEdge extends Component {
  override update(): void {
    const { node } = this;
    node.angle = node.y < LENGTH - (node.parent?.height ?? 0) / 2 ? 180 : 0;
  }
}
