import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import type { EntityProbabilityPresetComponent } from '../entity-pool-system/EntityProbabilityPresetComponent';
import { DataLoader } from './DataLoader';

export class EntityProbabilityPresetDataLoader extends DataLoader {
  constructor(private readonly _world: World) {
    super();
  }

  override load(
    key: ComponentKey<EntityProbabilityPresetComponent>,
    data: { entityPreset?: Record<string, number> } | null,
  ): void {
    if (data) this._world.getEnabledComponent(key)?.setEntityPreset(data.entityPreset);
  }
}
