import type { World } from '../../../entities/World';
import type { EmitData } from '../../../models/records';
import { EmitOnTapComponent } from '../emitTriggerComponents';
import { EmitProducer } from './EmitProducer';
import { produceOnTap } from './produceOnTap';

export class OnTapEmitProducer extends EmitProducer {
  override produce(world: World): EmitData[] {
    return produceOnTap(world, EmitOnTapComponent.KEY);
  }
}
