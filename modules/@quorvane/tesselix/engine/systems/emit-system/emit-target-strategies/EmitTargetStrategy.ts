import type { Cell } from '../../../entities/Cell';
import type { EmitData } from '../../../models/records';
import { ComponentEmitTargetStrategy } from './ComponentEmitTargetStrategy';

/** Finds the cell for the next entity; null when there is none. */
export class EmitTargetStrategy extends ComponentEmitTargetStrategy {
  getEmitTarget(_emitData: EmitData): Cell | null {
    return null;
  }
}
