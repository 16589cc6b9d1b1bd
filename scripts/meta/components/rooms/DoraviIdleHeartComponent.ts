// Not used yet.

import { Component, component, type Skeleton } from '@quorvane/stage';

/** After her entrance, Doravi keeps holding a heart. */
@component('DoraviIdleHeartComponent')
export class DoraviIdleHeartComponent extends Component {
  doravi: Skeleton | null = null;

  override start(): void {
    idleAfterEntrance(this.doravi, 'idleHeart');
  }
}

/** Loops the animation `idle` once the one that the prefab has started is over. */
export function idleAfterEntrance(skeleton: Skeleton | null, idle: string): void {
  if (!skeleton) return;
  skeleton.onComplete = () => {
    skeleton.onComplete = null;
    skeleton.setAnimation(0, idle, true);
  };
}
