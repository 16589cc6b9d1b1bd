import { ChargeComponent, type EntityRecord, type State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { service } from '../../../common/services';

/** Reports which charge a generator begins, when its charges take different times. */
export class ChargeSpentAnimationBuilder extends GameActionBuilder {
  override build(state: State<readonly Partial<EntityRecord>[]> | null): AnimationData[][] {
    for (const { entity } of state?.data ?? []) {
      const charge = entity?.getComponent(ChargeComponent.KEY);
      const kinds = charge?.partRestoreDurations.length ?? 0;
      if (!entity || !charge || kinds < 2) continue;
      service('sdks').analytics.event('game:merge:generatorCharge', {
        type: 'newLevel',
        generatorName: entity.type,
        generatorChargeLevel: (charge.currentChargeNumber + 1) % kinds,
      });
    }
    return [];
  }
}
