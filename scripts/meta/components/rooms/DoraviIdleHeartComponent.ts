import { Component, component, type Skeleton } from '@quorvane/stage';

/** After her entrance she keeps holding a heart. */
@component('DoraviIdleHeartComponent')
export class DoraviIdleHeartComponent extends Component {
  doravi: Skeleton | null = null;

  override start(): void {
    idleAfterEntrance(this.doravi, 'idleHeart');
  }
}

export function idleAfterEntrance(skeleton: Skeleton | null, idle: string): void {
  if (!skeleton) return;
  skeleton.onComplete = () => {
    skeleton.onComplete = null;
    skeleton.setAnimation(0, idle, true);
  };
}
