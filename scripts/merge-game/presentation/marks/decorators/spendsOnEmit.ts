import {
  type Entity,
  ReduceResourceByTriggerOnEmitComponent,
  ReduceResourceOnEmitComponent,
} from '@quorvane/tesselix/engine';

/** Whether the generator costs something each time it gives. */
export const spendsOnEmit = (entity: Entity): boolean =>
  entity.hasEnabledComponent(ReduceResourceOnEmitComponent.KEY) ||
  entity.hasEnabledComponent(ReduceResourceByTriggerOnEmitComponent.KEY);
