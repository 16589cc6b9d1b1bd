// Creates entities and their components from records.

import { deepMerge } from '@quorvane/corebits';
import type { Component } from '../components/Component';
import { type Clock, deviceClock } from '../models/Clock';
import type { Options } from '../models/records';
import { Cell } from './Cell';
import { Entity } from './Entity';
import { Grid } from './Grid';
import { World } from './World';

/** Each class takes its own options, which only the configuration knows. */
export type ComponentClass = new (options: never, clock: Clock) => Component;

export interface ComponentCreator {
  create(options: Options, clock: Clock): Component;
}

/** Builds components by key and hands each of them the board's clock. */
export class ComponentFactory {
  constructor(
    private readonly _componentClasses: Readonly<Record<string, ComponentClass>> = {},
    private readonly _componentCreators: Readonly<Record<string, ComponentCreator>> = {},
    private readonly _clock: Clock = deviceClock,
  ) {}

  create(key: string, options: Options = {}): Component {
    if (Object.hasOwn(this._componentCreators, key)) {
      return this._componentCreators[key].create(options, this._clock);
    }
    if (Object.hasOwn(this._componentClasses, key)) {
      return new this._componentClasses[key](options as never, this._clock);
    }
    throw new Error(`Not found component by type '${key}'`);
  }
}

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

/** Builds entities from the board's configuration, overridden by a saved record or other options. */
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

  /** Turns the template keys of a record into components; the record's own components take precedence. */
  private _expand(record: Options): ComponentConfigs {
    const configs: ComponentConfigs = {};
    for (const [key, value] of Object.entries(record)) {
      if (!Object.hasOwn(this._componentTemplates, key)) continue;
      const template = this._componentTemplates[key];
      if (typeof template === 'function') Object.assign(configs, template(value as never));
      // A record replaces or adds components; any other value, such as `true`, takes the template as it is.
      else Object.assign(configs, template, isRecord(value) ? value : null);
    }
    return Object.assign(configs, record[EntityFactory.COMPONENT_KEY]);
  }
}

/** Entity types that have a class of their own. */
export const EntityClassRegister: Readonly<Record<string, EntityClass>> = {
  world: World,
  grid: Grid,
  cell: Cell,
};
