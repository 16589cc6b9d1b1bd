import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { metaConfig } from '#scripts/configs/meta/metaConfig';

/**
 * Returns the cost of a room task: its own price or, if it has none, that of the cheapest item to place. Free
 * items don't count; if there are no others, the amount is 0.
 */
export function taskPrice(roomConfigId: number, taskId: number): { type: number; amount: number } {
  const { tasks, itemsConfig = {} } = metaConfig.roomsConfig[roomConfigId];
  const { price, resource = resourcesEnum.money, itemsGroups } = tasks[taskId];
  if (price !== undefined) return { type: resource, amount: price };
  const priced = Object.values(itemsConfig).filter(
    (item) => item.cost > 0 && itemsGroups.includes(item.group),
  );
  const [cheapest] = priced.sort((a, b) => a.cost - b.cost);
  return { type: cheapest?.resource ?? resource, amount: cheapest?.cost ?? 0 };
}
