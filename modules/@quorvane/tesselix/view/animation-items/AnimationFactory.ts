// Finds the animations of an entity by type, such as `idle` or `emit`.

import type { Node } from '@quorvane/stage';
import { type Entity, RenderComponent } from '../../engine';
import { GroupAnimation } from '../animations';
import { AnimationComponent } from '../game-actions/AnimationComponent';
import { AnimationFactoryComponent, IdleAnimator } from './AnimationControllerComponent';
import type { AnimationItem } from './AnimationItem';
import { type AnimationItemOptions, ensureComponent } from './SubAnimationItem';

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

  /** Combines all animations of the type. Returns null if there are none. */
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

export interface AnimationResolverOptions {
  /** For the types without a template of their own. */
  defaultTemplate?: string;
  /** Keyed by type, such as `{ emit: '$key_$level' }`; the first `$key` stands for the type. */
  templates?: Readonly<Record<string, string>>;
  /** Functions for the placeholders' values, by name, such as `{ level: (entity) => levelOf(entity) }`. */
  getters?: Readonly<Record<string, (entity: Entity, type: string) => unknown>>;
}

/** Finds the key under which an entity's prefab stores an animation. */
export class AnimationResolver {
  /** Sets up the node of a new view. The engine asks for no other type; those below are for games. */
  static readonly TYPE_STATIC = 'static';
  static readonly TYPE_IDLE = 'idle';
  static readonly TYPE_EXPLODE = 'explode';
  static readonly TYPE_RECOVERY = 'recovery';
  static readonly TYPE_FINAL = 'final';
  static readonly TYPE_BOUNCE = 'bounce';
  static readonly TYPE_SELECT = 'select';
  static readonly TYPE_WALK = 'walk';
  static readonly TYPE_EMITTING = 'emitting';
  static readonly TYPE_EMIT = 'emit';
  static readonly TYPE_EMIT_FLY = 'emitFly';
  static readonly TYPE_EMIT_LAND = 'emitLand';

  private readonly _defaultTemplate: string;
  private readonly _templates: Readonly<Record<string, string>>;
  private readonly _getters: NonNullable<AnimationResolverOptions['getters']>;

  constructor({ defaultTemplate = '$key', templates = {}, getters = {} }: AnimationResolverOptions = {}) {
    this._defaultTemplate = defaultTemplate;
    this._templates = templates;
    this._getters = getters;
  }

  getAnimationKey(type: string, entity: Entity): string {
    const template = this._templates[type] || this._defaultTemplate;
    // Values are passed as functions, since `replace` would interpret a `$&` in a string.
    let key = template.replace('$key', () => type);
    for (const [name, getter] of Object.entries(this._getters)) {
      const value = String(getter(entity, type));
      key = key.replaceAll(`$${name}`, () => value);
    }
    return key;
  }
}
