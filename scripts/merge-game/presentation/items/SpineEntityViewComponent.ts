import { Component, component, type Skeleton, type SkeletonData } from '@quorvane/stage';

/** An item, or a mark on it, that is seen as a skeleton. */
@component('SpineEntityViewComponent', { menu: 'MergeGame/SpineEntityViewComponent' })
export class SpineEntityViewComponent extends Component {
  _spine: Skeleton | null = null;

  show(): void {
    this.node.active = true;
  }

  hide(): void {
    this.node.active = false;
  }

  getSpine(): Skeleton | null {
    return this._spine;
  }

  getSkeletonData(): SkeletonData | null {
    return this._spine?.skeletonData ?? null;
  }

  setSkeletonData(data: SkeletonData | null): void {
    if (!this._spine) return;
    this._spine.skeletonData = data;
    this._spine.defaultAnimation = 'idle';
  }
}
