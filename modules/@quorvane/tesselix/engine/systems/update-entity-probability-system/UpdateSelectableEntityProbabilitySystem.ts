import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { CellRecord } from '../../models/records';
import { SelectableEntityProbabilityComponent } from '../select-entity-probability-system/SelectableEntityProbabilityComponent';
import { UpdateEntityProbabilitySystem } from './UpdateEntityProbabilitySystem';

const KEYS = SystemKeys.UpdateSelectableEntityProbabilitySystem;

export interface UpdateProbabilityRecord extends CellRecord {
  /** The entity type that the player picked. */
  selectedProbability: string;
}

/** From now on the entity emits what the player picked, and nothing else. */
export class UpdateSelectableEntityProbabilitySystem extends UpdateEntityProbabilitySystem {
  static readonly KEY: SystemKey<UpdateSelectableEntityProbabilitySystem> = KEYS.KEY;
  static readonly STATE_DO_UPDATE_PROBABILITY: StateKey<UpdateProbabilityRecord> =
    KEYS.STATE_DO_UPDATE_PROBABILITY;

  override process(): boolean {
    const request = this._world.getState(UpdateSelectableEntityProbabilitySystem.STATE_DO_UPDATE_PROBABILITY);
    const { entity, selectedProbability } = request?.data ?? {};
    if (!entity || !selectedProbability) return false;
    const selectable = entity.getEnabledComponent(SelectableEntityProbabilityComponent.KEY);
    // Something that was never offered could be anything, without end.
    if (!selectable?.entities.includes(selectedProbability)) return false;
    const picked = selectable.getEntityProbability(selectedProbability);
    if (!picked) return false;
    const table = { [selectedProbability]: picked };
    return this._updateEntityProbabilities(entity, SelectableEntityProbabilityComponent.KEY, table, true);
  }
}
