import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import type { PopUpMessage, PopUpMessageProducer } from './PopUpMessage';

const KEYS = SystemKeys.PopUpMessageSystem;

/** Tells the player why nothing happened. */
export class PopUpMessageSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<PopUpMessageSystem> = KEYS.KEY;
  static readonly STATE_SHOW_MESSAGE: StateKey<PopUpMessage[]> = KEYS.STATE_SHOW_MESSAGE;

  constructor(
    private readonly _world: World,
    private readonly _producers: readonly PopUpMessageProducer[] = [],
  ) {
    super();
  }

  override process(): boolean {
    for (const producer of this._producers) {
      const message = producer.produce(this._world);
      if (message) this._world.pushState(PopUpMessageSystem.STATE_SHOW_MESSAGE, message);
    }
    return false;
  }
}
