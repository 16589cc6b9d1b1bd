// Creates entities, removes their views, and deletes all states after each pass.

import type { Random } from '@quorvane/corebits';
import type { Component } from '../../components/Component';
import type { RenderComponent } from '../../components/entityComponents';
import type { Entity } from '../../entities/Entity';
import type { EntityFactory } from '../../entities/EntityFactory';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { ProbabilityTable } from '../../models/EntityProbability';
import type { DestroyRecord, EntityRecord, Options } from '../../models/records';
import { PipelineProcessSystem, System } from '../pipeline-system/PipelineSystem';

/** Called before an entity is created; it may change the entity's options in place. */
export class EntityCreateHandler {
  handle(_type: string, _options: Options): void {}
}

const KEYS = SystemKeys.EntitySystem;

export interface EntitySystemOptions {
  world: World;
  factory: EntityFactory;
  random: Random;
  entityCreateHandlers?: EntityCreateHandler[];
}

/** Creates entities. Rules and loaders must use it instead of the factory, which sets no states. */
export class EntitySystem extends System {
  static readonly KEY: SystemKey<EntitySystem> = KEYS.KEY;
  static readonly STATE_CREATE_ENTITY: StateKey<EntityRecord[]> = KEYS.STATE_CREATE_ENTITY;
  static readonly STATE_CREATE_RANDOM_ENTITY: StateKey<EntityRecord[]> = KEYS.STATE_CREATE_RANDOM_ENTITY;
  /** Lists silent creations as well, such as entities restored from a save. */
  static readonly STATE_PERMANENT_CREATE_ENTITY: StateKey<EntityRecord[]> =
    KEYS.STATE_PERMANENT_CREATE_ENTITY;

  private readonly _world: World;
  private readonly _factory: EntityFactory;
  private readonly _random: Random;
  private readonly _handlers: readonly EntityCreateHandler[];

  constructor({ world, factory, random, entityCreateHandlers = [] }: EntitySystemOptions) {
    super();
    this._world = world;
    this._factory = factory;
    this._random = random;
    this._handlers = entityCreateHandlers;
  }

  /** The new entity isn't on the board yet. */
  createEntity(type: string, options: Options = {}, silent = false): Entity {
    for (const handler of this._handlers) handler.handle(type, options);
    const entity = this._factory.create(type, options);
    if (!silent) this._world.pushState(EntitySystem.STATE_CREATE_ENTITY, { entity });
    this._world.pushState(EntitySystem.STATE_PERMANENT_CREATE_ENTITY, { entity });
    return entity;
  }

  /**
   * Draws a type by weight and subtracts one from its amount in the given table. A plain entry without an
   * amount is never drawn; an `EntityProbability` always has one.
   */
  createRandomEntity(probabilities: ProbabilityTable, silent = false): Entity | null {
    const weights: Record<string, number> = {};
    for (const [type, { amount, probability = 1 }] of Object.entries(probabilities)) {
      if (Number(amount) > 0) weights[type] = probability;
    }
    const type = this._random.getProbability(weights);
    if (!type) return null;
    const entry = probabilities[type];
    const entity = this.createEntity(type, { ...entry.options }, silent);
    entry.amount = Number(entry.amount) - 1;
    if (!silent) this._world.pushState(EntitySystem.STATE_CREATE_RANDOM_ENTITY, { entity });
    return entity;
  }
}

const RENDER: ComponentKey<RenderComponent> = ComponentKeys.render;
const ANIMATION: ComponentKey<Component & { readonly settled: PromiseLike<unknown> }> =
  ComponentKeys.animation;
const STATE_REMOVE: StateKey<DestroyRecord[]> = SystemKeys.RemoveSystem.STATE;

/** Removes the views of entities that left the board, each after its last animation has settled. */
export class DestroySystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<DestroySystem> = SystemKeys.DestroySystem.KEY;
  static readonly STATE_DESTROY: StateKey<DestroyRecord[]> = SystemKeys.DestroySystem.STATE_DESTROY;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const removed = this._world.getRecords(STATE_REMOVE);
    const destroyed = this._world.getRecords(DestroySystem.STATE_DESTROY);
    for (const entity of new Set([...removed, ...destroyed].map((record) => record.entity))) {
      this._destroyView(entity);
    }
    return false;
  }

  private _destroyView(entity: Entity): void {
    const node = entity.getEnabledComponent(RENDER)?.node;
    if (!node) return;
    const destroy = () => {
      if (node.isValid !== false) node.destroy();
    };
    // A failed animation must not leave its node behind.
    Promise.resolve(entity.getEnabledComponent(ANIMATION)?.settled).then(destroy, destroy);
  }
}

/** Removes all states. It must be the last system of a pipeline, so that each state lives for one pass. */
export class CleanStateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<CleanStateSystem> = SystemKeys.CleanStateSystem.KEY;

  constructor(private readonly _world: World) {
    super();
  }

  clean(): void {
    this._world.resetState();
  }

  override process(): boolean {
    this.clean();
    return false;
  }

  override postProcess(): void {
    this.clean();
  }
}
