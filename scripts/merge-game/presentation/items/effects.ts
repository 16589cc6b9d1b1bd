// Effects that are shown, hidden or played on an item.

import { Component, component, type Skeleton, type SkeletonData } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { SpineAnimation } from '@quorvane/tesselix/view';
import { markOf } from '../toolkit/itemViews';

/** A mark on an item that is simply shown or hidden. */
@component('SimpleEntityViewComponent', { menu: 'MergeGame/SimpleEntityViewComponent' })
export class SimpleEntityViewComponent extends Component {
  show(): void {
    this.node.active = true;
  }

  hide(): void {
    this.node.active = false;
  }
}

/** An item, or a mark on it, that is drawn as a skeleton. */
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

/** Plays a decorator's skeleton once. Completes when it has ended, or at once if there is none. */
export async function playEffect(
  item: Entity | null | undefined,
  decorator: string,
  animationName?: string,
): Promise<void> {
  const view = markOf(item, decorator, SpineEntityViewComponent);
  const spine = view?.getSpine();
  if (!view || !spine) return;
  view.show();
  await new SpineAnimation(spine, { animationName }).run();
}

/** Shows the dust when an item lands on its cell. */
export const showLanding = (item: Entity): void => void playEffect(item, 'landingAnim', 'animation');
