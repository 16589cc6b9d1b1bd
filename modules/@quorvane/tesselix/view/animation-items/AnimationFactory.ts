import type { Node } from '@quorvane/stage';
import { type Entity, RenderComponent } from '../../engine';
import { GroupAnimation } from '../animations';
import { AnimationComponent } from '../game-actions/AnimationComponent';
import { AnimationFactoryComponent } from './AnimationFactoryComponent';
import type { AnimationItem } from './AnimationItem';
import { ensureComponent } from './ensureComponent';
import { IdleAnimator } from './IdleAnimator';
import type { AnimationItemOptions } from './SubAnimationItem';

/** Finds what an entity's view node can play, by type of animation. */
export class AnimationFactory {
  constructor(private readonly _entity: Entity) {}

  getAnimationItems(type: string): AnimationItem[] {
    const node = this._node;
    const resolver = this._entity.getComponentByClass(AnimationComponent)?.resolver;
    if (!node || !resolver) return [];
    const key = resolver.getAnimationKey(type, this._entity);
    return ensureComponent(node, AnimationFactoryComponent).getAnimationItems(key);
  }

  getAnimationItem(type: string): AnimationItem | null {
    return this.getAnimationItems(type)[0] ?? null;
  }

  /** All of the type at once; null when there is none. */
  createAnimation(type: string, options: AnimationItemOptions = {}): GroupAnimation | null {
    const items = this.getAnimationItems(type);
    return items.length > 0 ? new GroupAnimation(items.map((item) => item.create(options))) : null;
  }

  hasAnimation(type: string): boolean {
    return this.createAnimation(type) !== null;
  }

  getIdleAnimator(): IdleAnimator | null {
    return this._node && ensureComponent(this._node, IdleAnimator);
  }

  private get _node(): Node | null {
    const render: RenderComponent<Node> | null = this._entity.getComponentByClass(RenderComponent);
    return render?.node ?? null;
  }
}
