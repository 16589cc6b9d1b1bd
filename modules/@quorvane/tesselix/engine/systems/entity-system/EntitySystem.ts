import type { Random } from '@quorvane/corebits';
import type { Entity } from '../../entities/Entity';
import type { EntityFactory } from '../../entities/EntityFactory';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { ProbabilityTable } from '../../models/EntityProbability';
import type { EntityRecord, Options } from '../../models/records';
import { System } from '../pipeline-system/System';
import type { EntityCreateHandler } from './EntityCreateHandler';

const KEYS = SystemKeys.EntitySystem;

export interface EntitySystemOptions {
  world: World;
  factory: EntityFactory;
  random: Random;
  entityCreateHandlers?: EntityCreateHandler[];
}

/** The one way in which rules and loaders make entities. Restoring is silent, making is announced. */
export class EntitySystem extends System {
  static readonly KEY: SystemKey<EntitySystem> = KEYS.KEY;
  static readonly STATE_CREATE_ENTITY: StateKey<EntityRecord[]> = KEYS.STATE_CREATE_ENTITY;
  static readonly STATE_CREATE_RANDOM_ENTITY: StateKey<EntityRecord[]> = KEYS.STATE_CREATE_RANDOM_ENTITY;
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

  /** The new entity stands nowhere yet. */
  createEntity(type: string, options: Options = {}, silent = false): Entity {
    for (const handler of this._handlers) handler.handle(type, options);
    const entity = this._factory.create(type, options);
    if (!silent) this._world.pushState(EntitySystem.STATE_CREATE_ENTITY, { entity });
    this._world.pushState(EntitySystem.STATE_PERMANENT_CREATE_ENTITY, { entity });
    return entity;
  }

  /** Draws by weight and takes one off the drawn type's amount in the given table. */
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
