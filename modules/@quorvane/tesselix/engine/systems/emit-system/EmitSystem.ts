import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { World } from '../../entities/World';
import { type ComponentKey, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { EmitData, Options } from '../../models/records';
import type { EntitySystem } from '../entity-system/EntitySystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { EmitComponent, type LimitEmitComponent } from './EmitComponent';
import type { EmitProducer } from './emit-producers/EmitProducer';
import { type EmitStrategy, RandomEntityEmitStrategy } from './emit-strategies/EmitStrategy';
import type { EmitTargetStrategy } from './emit-target-strategies/EmitTargetStrategy';
import { EmitValidator } from './emit-validators/EmitValidator';

const KEYS = SystemKeys.EmitSystem;

interface EmitterRecord {
  grid: Grid;
  /** The key of the component that was triggered. */
  trigger: string;
  emitterCell: Cell;
  emitterEntity: Entity;
}

export interface EmitRecord extends EmitterRecord {
  /** The entity that the new one replaced, usually null. */
  prevEntity: Entity | null;
  newEntity: Entity;
  targetCell: Cell;
}

/** Refusals for lack of a cell or an entity name the emitter itself; others give details in `data`. */
export interface EmitRefusal extends Partial<EmitterRecord> {
  code: string | symbol;
  data?: Options;
}

export interface EmitSystemOptions {
  producers?: readonly EmitProducer[];
  /** Strategies that find a cell, by the names that generators use. */
  strategies?: Readonly<Record<string, EmitTargetStrategy>>;
  /** Strategies that create an entity, by the names that generators use. */
  emitStrategies?: Readonly<Record<string, EmitStrategy>>;
  validators?: readonly EmitValidator[];
  /** Components of a generator that count its emissions, and allow none beyond their maximum. */
  limits?: readonly ComponentKey<LimitEmitComponent>[];
}

/** Lets generators put new entities on the board. Refusals are states too, so that other rules can react. */
export class EmitSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<EmitSystem> = KEYS.KEY;
  static readonly STATE_EMIT: StateKey<EmitRecord[]> = KEYS.STATE_EMIT;
  /** All generators that were triggered, whether or not they emitted anything. */
  static readonly STATE_PROCESS_EMIT_DATA: StateKey<EmitData[]> = KEYS.STATE_PROCESS_EMIT_DATA;
  static readonly STATE_VALIDATE_ERROR: StateKey<EmitRefusal[]> = KEYS.STATE_VALIDATE_ERROR;
  static readonly VALIDATE_ERROR_NO_TARGET_CELL: symbol = KEYS.VALIDATE_ERROR_NO_TARGET_CELL;
  static readonly VALIDATE_ERROR_NO_ENTITY: symbol = KEYS.VALIDATE_ERROR_NO_ENTITY;
  static readonly VALIDATE_ERROR_MAX_EMIT_COUNT: symbol = KEYS.VALIDATE_ERROR_MAX_EMIT_COUNT;

  private readonly _producers: readonly EmitProducer[];
  private readonly _strategies: Readonly<Record<string, EmitTargetStrategy>>;
  private readonly _emitStrategies: Readonly<Record<string, EmitStrategy>>;
  private readonly _validators: readonly EmitValidator[];
  private readonly _limits: readonly ComponentKey<LimitEmitComponent>[];

  constructor(
    protected readonly _world: World,
    entitySystem: EntitySystem,
    {
      producers = [],
      strategies = {},
      emitStrategies = { [EmitComponent.TYPE_RANDOM]: new RandomEntityEmitStrategy({ entitySystem }) },
      validators = [],
      limits = [],
    }: EmitSystemOptions = {},
  ) {
    super();
    this._producers = producers;
    this._strategies = strategies;
    this._emitStrategies = emitStrategies;
    this._validators = validators;
    this._limits = limits;
  }

  /**
   * The state that lists the emissions of the pass. Those that an earlier system has added to it also make
   * `process` report a change.
   */
  protected get _stateKey(): StateKey<EmitRecord[]> {
    return EmitSystem.STATE_EMIT;
  }

  override process(): boolean {
    const emitData = this._getEmitData();
    if (emitData.length === 0) return false;
    this._processEmitData(emitData);
    return this._world.getRecords(this._stateKey).length > 0;
  }

  protected _getEmitData(): EmitData[] {
    return this._producers.flatMap((producer) => producer.produce(this._world));
  }

  protected _processEmitData(emitData: readonly EmitData[]): void {
    for (const data of emitData) {
      const { entity, trigger } = data;
      const component = entity.getEnabledComponent<EmitComponent>(trigger);
      for (let count = 0; component && count < component.emitCount; count++) {
        if (!this._validateEmit(entity, trigger) || !this._emit(component, data)) break;
      }
      this._world.pushState(EmitSystem.STATE_PROCESS_EMIT_DATA, data);
    }
  }

  /** Records only the first refusal. */
  protected _validateEmit(emitterEntity: Entity, trigger: string): boolean {
    for (const component of this._limits) {
      if (!emitterEntity.getEnabledComponent(component)?.isReached) continue;
      this._refuse({
        code: EmitSystem.VALIDATE_ERROR_MAX_EMIT_COUNT,
        data: { component, emitterEntity },
      });
      return false;
    }
    for (const validator of this._validators) {
      const result = validator.validateEmit(emitterEntity, trigger, this._world);
      if (result.code === EmitValidator.VALIDATE_SUCCESS) continue;
      this._refuse(result);
      return false;
    }
    return true;
  }

  protected _getTargetCell(name: string, emitData: EmitData): Cell | null {
    if (!Object.hasOwn(this._strategies, name)) throw new Error(`Not found EmitTargetStrategy: ${name}`);
    return this._strategies[name].getEmitTarget(emitData);
  }

  protected _createEmitEntity(name: string, emitData: EmitData): Entity | null {
    if (!Object.hasOwn(this._emitStrategies, name)) throw new Error(`Not found EmitStrategy: ${name}`);
    return this._emitStrategies[name].getEmitEntity(emitData);
  }

  /** Counts an emission towards the limits of the generator. */
  protected _updateEmit(emitterEntity: Entity): void {
    for (const key of this._limits) {
      const limit = emitterEntity.getEnabledComponent(key);
      if (limit) limit.currentEmitCount += 1;
    }
  }

  private _emit(component: EmitComponent, emitData: EmitData): boolean {
    const { grid, trigger, cell: emitterCell, entity: emitterEntity } = emitData;
    const emitter = { grid, trigger, emitterCell, emitterEntity };
    const targetCell = this._getTargetCell(component.target, emitData);
    if (!targetCell) return this._refuse({ code: EmitSystem.VALIDATE_ERROR_NO_TARGET_CELL, ...emitter });
    const newEntity = this._createEmitEntity(component.type, emitData);
    if (!newEntity) return this._refuse({ code: EmitSystem.VALIDATE_ERROR_NO_ENTITY, ...emitter });
    const prevEntity = targetCell.getEntity(newEntity.layer);
    targetCell.setEntity(newEntity);
    this._updateEmit(emitterEntity);
    this._world.pushState(this._stateKey, { ...emitter, prevEntity, newEntity, targetCell });
    return true;
  }

  private _refuse(refusal: EmitRefusal): false {
    this._world.pushState(EmitSystem.STATE_VALIDATE_ERROR, refusal);
    return false;
  }
}
