import type { World } from '../../../entities/World';
import { produceOnTap } from '../../emit-system/emit-producers/produceOnTap';
import { AccumulateOnTapComponent } from '../AccumulateOnTapComponent';
import type { AccumulateData, AccumulateProducer } from './AccumulateProducer';

export class OnTapAccumulateProducer implements AccumulateProducer {
  produce(world: World): AccumulateData[] {
    return produceOnTap(world, AccumulateOnTapComponent.KEY);
  }
}
