// Decides which accumulators are filled or emptied in a pass.

import type { GridComponent } from '../../../components/GridComponent';
import type { World } from '../../../entities/World';
import { type ComponentKey, ComponentKeys } from '../../../keys';
import type { EmitData } from '../../../models/records';
import { EmitSystem } from '../../emit-system/EmitSystem';
import { produceOnTap } from '../../emit-system/emit-producers/EmitProducer';
import { AccumulateOnTapComponent, ResetAccumulateOnEmitComponent } from '../AccumulateComponent';

export type AccumulateData = EmitData;

/** Finds out from the states of a pass which accumulators are to be filled or emptied. */
export interface AccumulateProducer {
  produce(world: World): AccumulateData[];
}

export class OnTapAccumulateProducer implements AccumulateProducer {
  produce(world: World): AccumulateData[] {
    return produceOnTap(world, AccumulateOnTapComponent.KEY);
  }
}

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
