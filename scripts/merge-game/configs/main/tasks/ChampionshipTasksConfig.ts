import type { EventName } from '#scripts/configs/event-games/EventNames';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeOrder, MergeOrderList } from '../../../orders/MergeOrder';
import { orders } from './orders';

const event: EventName = 'championship';

/** Adds as many cups as coins. The players compete for cups. */
function withCups({ reward, payload, ...order }: MergeOrder): MergeOrder {
  const cups = { type: 'resource', resource: resourcesEnum.cup, amount: reward[0].amount, event };
  return {
    ...order,
    reward: [...reward, cups],
    payload: { ...payload, events: [...(payload?.events ?? []), event] },
  };
}

export const ChampionshipTasksConfig: MergeOrderList = orders(`
  garden-tool-6 | cleaning-detergent-5 | cleaning-tool-5 | garden-tool-4 + cleaning-detergent-2 |
  cleaning-detergent-3 | garden-tool-5 | design-tool-6 + design-food-4 | design-food-2 + garden-tool-3

  crane-plumbing-2 + garden-tool-2 + cleaning-detergent-4 | shop-furniture-2 | shop-furniture-3 |
  design-food-5 | garden-tool-5 | garden-statue-4 | garden-tool-7 | design-tool-7 + crane-plumbing-3

  garden-statue-4 + cleaning-detergent-4 + design-tool-6 | cleaning-detergent-3 |
  cleaning-tool-2 + cleaning-detergent-5 | cleaning-tool-4 + shop-furniture-2 | garden-tool-4 |
  shop-furniture-2 | garden-statue-6 | plant-flower-2 + design-tool-6

  design-tool-8 + cleaning-detergent-4 | crane-plumbing-4 | cleaning-detergent-5 | design-tool-7 |
  shop-storage-2 | garden-statue-6 | design-food-6 + design-tool-4 + cleaning-detergent-4 | shop-storage-3

  design-tool-7 | garden-tool-6 | plant-flower-3 | tree-apple-2 | cleaning-detergent-2 + garden-tool-6 |
  design-tool-8 | tree-apple-3 | garden-statue-5 + cleaning-tool-4

  cleaning-tool-5 | cleaning-tool-5 | plant-flower-2 | design-food-6 | crane-plumbing-2 | design-food-4 |
  garden-statue-6 | cleaning-detergent-5 + shop-furniture-5 + garden-statue-4

  plant-flower-3 + cleaning-tool-5 | crane-plumbing-4 + garden-statue-3 | shop-furniture-6 |
  crane-plumbing-5 | design-food-5 | design-tool-8 |
  cleaning-tool-4 + design-food-3 + cleaning-detergent-4 |
  design-tool-5 + garden-statue-2 + cleaning-detergent-4

  crane-plumbing-4 | garden-tool-4 | shop-storage-5 | shop-storage-2 + shop-furniture-6 | plant-flower-3 |
  garden-statue-4 | shop-storage-2 | shop-furniture-5

  tree-apple-3 | shop-furniture-7 | design-tool-6 | design-tool-7 | plant-flower-5 |
  shop-storage-4 + cleaning-detergent-5 | garden-statue-6 | plant-flower-4

  shop-furniture-6 + garden-statue-4 | tree-apple-5 | shop-furniture-6 |
  garden-tool-4 + shop-furniture-6 | tree-apple-5 | design-tool-9 |
  shop-furniture-6 + cleaning-detergent-4 | design-tool-9

  cleaning-tool-5 | cleaning-detergent-4 | shop-storage-6 | garden-tool-7 + shop-furniture-3 |
  design-tool-10 | cleaning-tool-4 + plant-flower-2 |
  garden-statue-5 + cleaning-detergent-2 + cleaning-tool-3 | garden-statue-6 + garden-tool-6

  crane-plumbing-6 | garden-tool-8 | design-food-5 | shop-storage-3 + garden-statue-3 |
  shop-storage-5 + design-tool-7 | cleaning-tool-7 + cleaning-detergent-5 | garden-tool-7 | tree-apple-2
`).map((group) => group.map(withCups));
