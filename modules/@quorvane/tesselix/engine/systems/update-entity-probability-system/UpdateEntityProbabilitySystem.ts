// Changes what generators can emit during play, automatically or by the player's choice.

import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { ProbabilityTable } from '../../models/EntityProbability';
import type { CellRecord } from '../../models/records';
import type { EmitComponent } from '../emit-system/EmitComponent';
import { EmitSystem } from '../emit-system/EmitSystem';
import { EntityProbabilityPresetComponent } from '../entity-pool-system/EntityProbabilityComponent';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { SelectableEntityProbabilityComponent } from '../select-entity-probability-system/SelectEntityProbabilitySystem';
import {
  type UpdateEntityProbabilityComponent,
  UpdateEntityProbabilityOnEmitComponent,
} from './UpdateEntityProbabilityComponent';

/** Replaces the table of a generator. The new one is saved and takes precedence over the configuration. */
export class UpdateEntityProbabilitySystem extends PipelineProcessSystem {
  constructor(protected readonly _world: World) {
    super();
  }

  /** Returns whether the table was replaced. One that was set during play is only replaced with `force`. */
  protected _updateEntityProbabilities(
    entity: Entity,
    componentKey: ComponentKey<UpdateEntityProbabilityComponent>,
    table: ProbabilityTable,
    force = false,
  ): boolean {
    const emitKey = entity.getEnabledComponent(componentKey)?.emitComponent;
    const emitComponent = emitKey ? entity.getEnabledComponent<EmitComponent>(emitKey) : null;
    if (!emitComponent || (emitComponent.persistentState && !force)) return false;
    // A component with a persistent state would take an empty table instead.
    emitComponent.setPersistentState(false);
    emitComponent.setEntityProbabilities(table);
    emitComponent.setPersistentState(true);
    return true;
  }

  /** Gives the first entities of a type one preset table each, in order. */
  protected _updatePresetEntityProbabilities(
    entities: readonly Entity[],
    componentKey: ComponentKey<UpdateEntityProbabilityComponent>,
  ): void {
    const presets = this._world.getEnabledComponent(EntityProbabilityPresetComponent.KEY);
    if (!presets) return;
    for (const entity of entities) {
      const table = presets.getPresetProbabilities(entity.type);
      if (table && this._updateEntityProbabilities(entity, componentKey, table)) {
        presets.increasePreset(entity.type);
      }
    }
  }
}

export class OnEmitUpdateEntityProbabilitySystem extends UpdateEntityProbabilitySystem {
  static readonly KEY: SystemKey<OnEmitUpdateEntityProbabilitySystem> =
    SystemKeys.OnEmitUpdateEntityProbabilitySystem.KEY;

  override process(): boolean {
    const emitted = this._world.getRecords(EmitSystem.STATE_EMIT).map(({ newEntity }) => newEntity);
    this._updatePresetEntityProbabilities(emitted, UpdateEntityProbabilityOnEmitComponent.KEY);
    return false;
  }
}

const KEYS = SystemKeys.UpdateSelectableEntityProbabilitySystem;

export interface UpdateProbabilityRecord extends CellRecord {
  /** The entity type that the player picked. */
  selectedProbability: string;
}

/** Makes a generator emit only what the player has picked. */
export class UpdateSelectableEntityProbabilitySystem extends UpdateEntityProbabilitySystem {
  static readonly KEY: SystemKey<UpdateSelectableEntityProbabilitySystem> = KEYS.KEY;
  static readonly STATE_DO_UPDATE_PROBABILITY: StateKey<UpdateProbabilityRecord> =
    KEYS.STATE_DO_UPDATE_PROBABILITY;

  override process(): boolean {
    const request = this._world.getState(UpdateSelectableEntityProbabilitySystem.STATE_DO_UPDATE_PROBABILITY);
    const { entity, selectedProbability } = request?.data ?? {};
    if (!entity || !selectedProbability) return false;
    const selectable = entity.getEnabledComponent(SelectableEntityProbabilityComponent.KEY);
    // `getEntityProbability` also knows the types that weren't offered.
    if (!selectable?.entities.includes(selectedProbability)) return false;
    const picked = selectable.getEntityProbability(selectedProbability);
    if (!picked) return false;
    const table = { [selectedProbability]: picked };
    return this._updateEntityProbabilities(entity, SelectableEntityProbabilityComponent.KEY, table, true);
  }
}

/** Handles the player picking one of the offered entities. */
export class UpdateSelectableEntityProbabilityInputHandler extends InputHandler {
  static readonly INPUT_TYPE_UPDATE_ENTITY_PROBABILITY: string =
    SystemKeys.UpdateSelectableEntityProbabilityInputHandler.INPUT_TYPE_UPDATE_ENTITY_PROBABILITY;

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    const { cell, entity, selectedItem } = data;
    const { INPUT_TYPE_UPDATE_ENTITY_PROBABILITY } = UpdateSelectableEntityProbabilityInputHandler;
    if (type !== INPUT_TYPE_UPDATE_ENTITY_PROBABILITY || !cell || !entity || !selectedItem) return false;
    world.setState(UpdateSelectableEntityProbabilitySystem.STATE_DO_UPDATE_PROBABILITY, {
      selectedProbability: String(selectedItem),
      entity,
      cell,
    });
    return true;
  }
}
