import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeOrderReward } from '#scripts/merge-game/orders/MergeOrder';
import { type Thing, thing } from './things';

/** Climbed by nothing but what orders bring. Other events also have a source of their own. */
export type OrderEvent = 'officePartyNew' | 'swimDay';

/** Points in a thing that is used as soon as it gives some. */
function pointsIn({ definition, work, next }: Thing): number {
  const [pay] = Object.values(definition.resource?.resourcesList ?? {});
  if (pay) return pay.amount;
  if (!work) return next ? pointsIn(next) / 2 : 0;
  const weight = work.gives.reduce((sum, [, part]) => sum + part, 0);
  return work.gives.reduce((sum, [given, part]) => sum + (work.count * pointsIn(given) * part) / weight, 0);
}

/** What an order brings for it. */
export const pointsFor = (event: OrderEvent, rewards: readonly MergeOrderReward[]): number =>
  rewards
    .filter((reward) => reward.event === event)
    .reduce(
      (sum, { mergeItemId, amount }) => sum + amount * pointsIn(thing(mergeItemId as MergeItemName)),
      0,
    );
