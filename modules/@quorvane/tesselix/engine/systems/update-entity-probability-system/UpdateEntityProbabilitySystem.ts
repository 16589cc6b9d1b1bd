import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import type { ProbabilityTable } from '../../models/EntityProbability';
import type { EmitComponent } from '../emit-system/EmitComponent';
import { EntityProbabilityPresetComponent } from '../entity-pool-system/EntityProbabilityPresetComponent';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import type { UpdateEntityProbabilityComponent } from './UpdateEntityProbabilityComponent';

/** Gives generators new tables in play. Such a table is theirs for good. */
export class UpdateEntityProbabilitySystem extends PipelineProcessSystem {
  constructor(protected readonly _world: World) {
    super();
  }

  /** True when the table was replaced. One that was given in play before only gives way by force. */
  protected _updateEntityProbabilities(
    entity: Entity,
    componentKey: ComponentKey<UpdateEntityProbabilityComponent>,
    table: ProbabilityTable,
    force = false,
  ): boolean {
    const emitKey = entity.getEnabledComponent(componentKey)?.emitComponent;
    const emitComponent = emitKey ? entity.getEnabledComponent<EmitComponent>(emitKey) : null;
    if (!emitComponent || (emitComponent.persistentState && !force)) return false;
    emitComponent.setPersistentState(false);
    emitComponent.setEntityProbabilities(table);
    emitComponent.setPersistentState(true);
    return true;
  }

  /** The first entities of a type get one preset table each, in turn. */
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
