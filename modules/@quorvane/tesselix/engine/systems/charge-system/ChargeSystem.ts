import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import type { ChargeHandler } from './ChargeHandler';

export class ChargeSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ChargeSystem> = SystemKeys.ChargeSystem.KEY;
  /** Generators whose last part has just gone. */
  static readonly STATE_CHARGE_SPENT: StateKey<PlaceRecord[]> = SystemKeys.ChargeSystem.STATE_CHARGE_SPENT;

  constructor(
    private readonly _world: World,
    private readonly _handlers: readonly ChargeHandler[] = [],
  ) {
    super();
  }

  override process(): boolean {
    for (const handler of this._handlers) handler.handle(this._world);
    return false;
  }
}
