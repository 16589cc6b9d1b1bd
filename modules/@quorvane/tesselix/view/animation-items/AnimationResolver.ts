import type { Entity } from '../../engine';

export interface AnimationResolverOptions {
  /** For the types without a template of their own. */
  defaultTemplate?: string;
  /** By type, such as `{ emit: '$key_$level' }`. */
  templates?: Readonly<Record<string, string>>;
  /** Values for the placeholders, by name, such as `{ level: (entity) => levelOf(entity) }`. */
  getters?: Readonly<Record<string, (entity: Entity, type: string) => unknown>>;
}

/** Knows under which key an entity's prefab keeps an animation. */
export class AnimationResolver {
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
    let key = template.replace('$key', () => type);
    for (const [name, getter] of Object.entries(this._getters)) {
      const value = String(getter(entity, type));
      key = key.replaceAll(`$${name}`, () => value);
    }
    return key;
  }
}
