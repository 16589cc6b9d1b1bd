import { expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { metaConfig } from '#scripts/configs/meta/metaConfig';
import type { MergeOrderList } from '../../../orders/MergeOrder';
import { MergeEntitiesConfig } from '../../MergeEntitiesConfig';
import { ChristmasCourtyardTasksConfig } from '../../newYear/ChristmasCourtyardTasksConfig';
import { taskPrice } from '../../tutorials/taskPrice';
import { mainTasks } from '../mainTasks';
import { orders } from './orders';

const lists: Record<string, MergeOrderList> = {
  ...mainTasks,
  christmasCourtyard: ChristmasCourtyardTasksConfig,
};

const earned = (list: MergeOrderList): number =>
  list.flat().reduce((sum, { reward, payload }) => sum + (payload?.availByMoney ? reward[0].amount : 0), 0);

test('an order is paid by what it asks for', () => {
  const [[alone, pair, extra]] = orders(`
    design-tool-8 | design-food-4 + design-food-2*2 |
    garden-tool-7 + cleaning-detergent-5 + design-tool-8 extra
  `);
  expect(alone).toMatchObject({ type: 'task-1', parts: { 'design-tool-8': 1 } });
  expect(alone.reward.slice(0, 2)).toEqual([
    { type: 'resource', resource: 1, amount: 90 },
    { type: 'resource', resource: 23, amount: 90, event: 'cashDash' },
  ]);
  expect(alone.payload?.events).toEqual(alone.reward.slice(1).map(({ event }) => event));
  expect(pair.parts).toEqual({ 'design-food-4': 1, 'design-food-2': 2 });
  expect([pair, extra].map(({ reward }) => reward[0].amount)).toEqual([93, 316]);
  expect([pair, extra].map(({ payload }) => payload?.availByMoney)).toEqual([1, 0]);
  expect(() => orders('design-tool-99')[0]).toThrow('Nobody orders "design-tool-99"');
});

test('every order asks for things that are defined, and gives such things', () => {
  for (const [key, list] of Object.entries(lists)) {
    expect(list.length, key).toBeGreaterThan(0);
    for (const { parts, reward } of list.flat()) {
      const gifts = reward.flatMap(({ mergeItemId }) => (mergeItemId ? [mergeItemId] : []));
      for (const item of [...Object.keys(parts), ...gifts])
        expect(MergeEntitiesConfig, key).toHaveProperty([item]);
    }
  }
});

// A room that costs more than its orders pay could never be finished.
test('the orders of every room pay for its decoration', () => {
  for (const room of Object.values(metaConfig.roomsConfig)) {
    const pay = room.mergeGame === 'newYear' ? resourcesEnum.snowflake : resourcesEnum.money;
    const prices = Object.keys(room.tasks)
      .filter((task) => !room.tasks[Number(task)].notSpending)
      .map((task) => taskPrice(room.configId, Number(task)));
    const needed = prices.filter(({ type }) => type === pay).reduce((sum, { amount }) => sum + amount, 0);
    expect(earned(lists[room.mergeGameTasks]), room.name).toBeGreaterThanOrEqual(needed);
  }
});
