import type { GridComponent } from '../../../components/GridComponent';
import type { World } from '../../../entities/World';
import { type ComponentKey, ComponentKeys } from '../../../keys';
import { EmitSystem } from '../../emit-system/EmitSystem';
import { ResetAccumulateOnEmitComponent } from '../ResetAccumulateOnEmitComponent';
import type { AccumulateData, AccumulateProducer } from './AccumulateProducer';

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

export class ResetAccumulateOnEmitProducer implements AccumulateProducer {
  produce(world: World): AccumulateData[] {
    const trigger = ResetAccumulateOnEmitComponent.KEY;
    const grid = world.getComponent(TILES)?.grid;
    if (!grid) return [];
    return world
      .getRecords(EmitSystem.STATE_EMIT)
      .filter(({ emitterEntity }) => emitterEntity.hasEnabledComponent(trigger))
      .map(({ emitterEntity: entity, emitterCell: cell }) => ({ trigger, grid, cell, entity }));
  }
}
