import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeOrderReward } from '#scripts/merge-game/orders/MergeOrder';
import { type Thing, thing } from './things';

/** Events in which only orders bring points. Others have a source of their own, too. */
export type OrderEvent = 'officePartyNew' | 'swimDay';

/** Returns the points that a thing is worth if the player merges it only until it gives some. */
function pointsIn({ definition, work, next }: Thing): number {
  const [pay] = Object.values(definition.resource?.resourcesList ?? {});
  if (pay) return pay.amount;
  if (!work) return next ? pointsIn(next) / 2 : 0;
  const weight = work.gives.reduce((sum, [, part]) => sum + part, 0);
  return work.gives.reduce((sum, [given, part]) => sum + (work.count * pointsIn(given) * part) / weight, 0);
}

/** Returns the points that an order brings for this event. */
export const pointsFor = (event: OrderEvent, rewards: readonly MergeOrderReward[]): number =>
  rewards
    .filter((reward) => reward.event === event)
    .reduce(
      (sum, { mergeItemId, amount }) => sum + amount * pointsIn(thing(mergeItemId as MergeItemName)),
      0,
    );
