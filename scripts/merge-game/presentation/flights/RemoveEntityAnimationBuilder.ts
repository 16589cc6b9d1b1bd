import { delay, ease, fadeOut, parallel, scaleTo, sequence } from '@quorvane/stage';
import { type Entity, type EntityRecord, SaleComponent, type State } from '@quorvane/tesselix/engine';
import { ActionAnimation, type Animation, AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { itemNode } from '../toolkit/itemViews';

interface Removal extends Partial<EntityRecord> {
  sale?: unknown;
}

/** Seconds. What is paid for goes faster, since the coins are on their way. */
const PAID = { shrink: 0.1, wait: 0.1, fade: 0.05 };
const UNPAID = { shrink: 0.3, wait: 0.2, fade: 0.1 };

/** An item that leaves the board shrinks away. */
export class RemoveEntityAnimationBuilder extends GameActionBuilder {
  override build(state: State<Removal | readonly Removal[]> | null): AnimationData[][] {
    const isSale = [state?.data ?? []].flat().some(({ sale }) => sale);
    return [this.getEntities(state).map((item) => new AnimationData(item, shrink(item, isSale)))];
  }

  getEntities(state: State<Removal | readonly Removal[]> | null): Entity[] {
    return [state?.data ?? []].flat().flatMap(({ entity }) => entity ?? []);
  }
}

function shrink(item: Entity, isSale: boolean): Animation {
  const times = isSale && item.getComponent(SaleComponent.KEY)?.cost ? PAID : UNPAID;
  const vanish = parallel(
    ease(scaleTo(times.shrink, 0), 'backIn'),
    sequence(delay(times.wait), fadeOut(times.fade)),
  );
  return new ActionAnimation(vanish, itemNode(item));
}
