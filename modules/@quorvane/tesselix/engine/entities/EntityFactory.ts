import { deepMerge } from '@quorvane/corebits';
import type { Options } from '../models/records';
import type { ComponentFactory } from './ComponentFactory';
import { Entity } from './Entity';

export type EntityClass = new (type: string, options: never) => Entity;
export type ComponentConfigs = Record<string, unknown>;
export type ComponentTemplate = ComponentConfigs | ((value: never) => ComponentConfigs);

/** A type's record: its layer, its components, and values for any number of component templates. */
export interface EntityConfig extends Options {
  layer?: number;
  components?: ComponentConfigs;
}

const isRecord = (value: unknown): value is Options =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Builds entities from the board's configuration, with a saved record or other options laid over it. */
export class EntityFactory {
  static readonly COMPONENT_KEY = 'components';

  constructor(
    protected readonly _componentFactory: ComponentFactory,
    protected readonly _entityClasses: Readonly<Record<string, EntityClass>> = {},
    protected readonly _entities: Readonly<Record<string, EntityConfig>> = {},
    protected readonly _componentTemplates: Readonly<Record<string, ComponentTemplate>> = {},
    protected readonly _idGenerator: (() => string) | null = null,
  ) {}

  create(type: string, options: Options = {}): Entity {
    if (!Object.hasOwn(this._entities, type)) throw new Error(`Can't create Entity by type: ${type}`);
    const config = this._entities[type];
    const entity = this._createEntity(type, config, options);
    const components = deepMerge(this._expand(config), this._expand(options));
    for (const [key, componentOptions] of Object.entries(components)) {
      entity.addComponent(key, this._componentFactory.create(key, componentOptions as Options));
    }
    return entity;
  }

  private _createEntity(type: string, config: EntityConfig, options: Options): Entity {
    if (Object.hasOwn(this._entityClasses, type)) {
      return new this._entityClasses[type](type, options as never);
    }
    const id = (options['id'] as string | undefined) || this._idGenerator?.();
    return new Entity(type, id, config.layer);
  }

  /** Turns the template keys of a record into components; the record's own components win over them. */
  private _expand(record: Options): ComponentConfigs {
    const configs: ComponentConfigs = {};
    for (const [key, value] of Object.entries(record)) {
      if (!Object.hasOwn(this._componentTemplates, key)) continue;
      const template = this._componentTemplates[key];
      if (typeof template === 'function') Object.assign(configs, template(value as never));
      else Object.assign(configs, template, isRecord(value) ? value : null);
    }
    return Object.assign(configs, record[EntityFactory.COMPONENT_KEY]);
  }
}
