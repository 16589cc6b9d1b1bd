import type { Entity } from '../../../entities/Entity';
import type { EmitData } from '../../../models/records';

/** Makes what a generator emits; null when it has nothing left. */
export class EmitStrategy {
  getEmitEntity(_emitData: EmitData): Entity | null {
    return null;
  }
}
