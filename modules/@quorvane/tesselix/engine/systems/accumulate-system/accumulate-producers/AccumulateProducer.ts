import type { World } from '../../../entities/World';
import type { EmitData } from '../../../models/records';

export type AccumulateData = EmitData;

/** Finds out from the states of a pass which accumulators are to be filled or emptied. */
export interface AccumulateProducer {
  produce(world: World): AccumulateData[];
}
