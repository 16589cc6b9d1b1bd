import type { World } from '../../entities/World';
import { type StateKey, SystemKeys } from '../../keys';
import type { EmitRecord } from '../emit-system/EmitSystem';
import { ReduceResourceByTriggerOnEmitComponent } from './ReduceResourceByTriggerOnEmitComponent';
import type { ReduceResourceRecord } from './ReduceResourceSystem';

const STATE_EMIT: StateKey<EmitRecord[]> = SystemKeys.EmitSystem.STATE_EMIT;

/** What the emissions of this pass cost, one by one. */
export const getEmitCosts = (world: World): ReduceResourceRecord[] =>
  world.getRecords(STATE_EMIT).flatMap(({ trigger, emitterEntity: entity, emitterCell: cell }) => {
    const resource = entity
      ?.getEnabledComponent(ReduceResourceByTriggerOnEmitComponent.KEY)
      ?.getResourceByTrigger(trigger);
    return resource ? [{ resource, entity, cell }] : [];
  });
