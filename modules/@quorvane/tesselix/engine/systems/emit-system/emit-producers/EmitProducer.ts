import type { World } from '../../../entities/World';
import type { EmitData } from '../../../models/records';

/** Finds out from the states of a pass who is to emit. */
export class EmitProducer {
  produce(_world: World): EmitData[] {
    return [];
  }
}
