import { expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mainTasks } from '#scripts/merge-game/configs/main/mainTasks';
import { ChristmasCourtyardTasksConfig } from '#scripts/merge-game/configs/newYear/ChristmasCourtyardTasksConfig';
import { payments } from './payments';

test('every resource that customers pay with is shown on their orders', () => {
  const orders = [...Object.values(mainTasks), ChristmasCourtyardTasksConfig].flat(2);
  const paid = new Set(orders.flatMap(({ reward }) => reward.map(({ resource }) => resource)));
  const seen = new Set<number>(payments.map(({ key }) => resourcesEnum[key]));
  expect([...paid].filter((resource) => !seen.has(resource))).toEqual([]);
});
