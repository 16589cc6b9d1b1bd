import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { CellRecord } from '../../models/records';
import type { EmitComponent } from '../emit-system/EmitComponent';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { SelectableEntityProbabilityComponent } from './SelectableEntityProbabilityComponent';

const KEYS = SystemKeys.SelectEntityProbabilitySystem;

export interface SelectEntityProbabilityRecord extends CellRecord {
  /** The offered types. */
  entities: readonly string[];
  /** What the player picked before. */
  preselectEntity: string | null;
}

/** Asks the game to show the player what there is to choose from. */
export class SelectEntityProbabilitySystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<SelectEntityProbabilitySystem> = KEYS.KEY;
  static readonly STATE_DO_SELECT_ENTITY_PROBABILITY: StateKey<CellRecord> =
    KEYS.STATE_DO_SELECT_ENTITY_PROBABILITY;
  static readonly STATE_SELECT_ENTITY_PROBABILITY: StateKey<SelectEntityProbabilityRecord> =
    KEYS.STATE_SELECT_ENTITY_PROBABILITY;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const request = this._world.getState(SelectEntityProbabilitySystem.STATE_DO_SELECT_ENTITY_PROBABILITY);
    const { cell, entity } = request?.data ?? {};
    const selectable = entity?.getEnabledComponent(SelectableEntityProbabilityComponent.KEY);
    if (!cell || !entity || !selectable) return false;
    const emitComponent = entity.getEnabledComponent<EmitComponent>(selectable.emitComponent);
    if (!emitComponent) return false;
    this._world.setState(SelectEntityProbabilitySystem.STATE_SELECT_ENTITY_PROBABILITY, {
      entities: selectable.entities,
      preselectEntity: Object.keys(emitComponent.entities)[0] ?? null,
      entity,
      cell,
    });
    return true;
  }
}
