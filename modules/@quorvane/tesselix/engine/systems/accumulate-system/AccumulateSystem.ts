import type { Component } from '../../components/Component';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { ValidationResult } from '../../models/records';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { AccumulateComponent, ResetAccumulateOnEmitComponent } from './AccumulateComponent';
import type { AccumulateData, AccumulateProducer } from './accumulate-producers/AccumulateProducer';
import { AccumulateValidator } from './accumulate-validators/AccumulateValidator';

const KEYS = SystemKeys.AccumulateSystem;

/** Fills accumulators, and empties them once their entity has emitted. */
export class AccumulateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<AccumulateSystem> = KEYS.KEY;
  static readonly STATE_ACCUMULATE: StateKey<AccumulateData[]> = KEYS.STATE_ACCUMULATE;
  static readonly STATE_RESET_ACCUMULATE: StateKey<AccumulateData[]> = KEYS.STATE_RESET_ACCUMULATE;
  static readonly STATE_VALIDATE_ERROR: StateKey<ValidationResult[]> = KEYS.STATE_VALIDATE_ERROR;

  constructor(
    protected readonly _world: World,
    private readonly _producers: readonly AccumulateProducer[] = [],
    private readonly _validators: readonly AccumulateValidator[] = [],
  ) {
    super();
  }

  /** The state that tells `process` whether anything has changed. */
  protected get _stateKey(): StateKey<AccumulateData[]> {
    return AccumulateSystem.STATE_ACCUMULATE;
  }

  override process(): boolean {
    const records = this._producers.flatMap((producer) => producer.produce(this._world));
    for (const record of records) {
      if (record.trigger === ResetAccumulateOnEmitComponent.KEY) this._reset(record);
      else if (this._validate(record)) this._accumulate(record);
    }
    return records.length > 0 && this._world.getRecords(this._stateKey).length > 0;
  }

  private _accumulate({ trigger, grid, cell, entity }: AccumulateData): void {
    const source = entity.getEnabledComponent<Component & { accumulatedValue?: number }>(trigger);
    const accumulator = entity.getEnabledComponent(AccumulateComponent.KEY);
    if (!source?.accumulatedValue || !accumulator || accumulator.isMaxAccumulated) return;
    accumulator.addValue(source.accumulatedValue);
    this._world.pushState(AccumulateSystem.STATE_ACCUMULATE, { grid, trigger, cell, entity });
  }

  /** Not validated: the emission is over, and a full accumulator would pay for the next one as well. */
  private _reset({ trigger, grid, cell, entity }: AccumulateData): void {
    const accumulator = entity.getEnabledComponent(AccumulateComponent.KEY);
    if (!accumulator?.isMaxAccumulated || !entity.hasEnabledComponent(trigger)) return;
    accumulator.resetValue();
    this._world.pushState(AccumulateSystem.STATE_RESET_ACCUMULATE, { grid, trigger, cell, entity });
  }

  private _validate({ entity, trigger }: AccumulateData): boolean {
    for (const validator of this._validators) {
      const result = validator.validateEmit(entity, trigger);
      if (result.code === AccumulateValidator.VALIDATE_SUCCESS) continue;
      this._world.pushState(AccumulateSystem.STATE_VALIDATE_ERROR, result);
      return false;
    }
    return true;
  }
}
