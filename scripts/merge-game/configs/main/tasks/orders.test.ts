import { expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { metaConfig } from '#scripts/configs/meta/metaConfig';
import type { MergeOrder, MergeOrderList } from '../../../orders/MergeOrder';
import { MergeEntitiesConfig } from '../../MergeEntitiesConfig';
import { ChristmasCourtyardTasksConfig } from '../../newYear/ChristmasCourtyardTasksConfig';
import { taskPrice } from '../../tutorials/taskPrice';
import { mainTasks } from '../mainTasks';
import { orders } from './orders';
import { StudioTerraceTasksConfig } from './StudioTerraceTasksConfig';

const lists: Record<string, MergeOrderList> = {
  ...mainTasks,
  christmasCourtyard: ChristmasCourtyardTasksConfig,
  studioTerrace: StudioTerraceTasksConfig,
};

const earned = (list: MergeOrderList): number =>
  list.flat().reduce((sum, { reward, payload }) => sum + (payload?.availByMoney ? reward[0].amount : 0), 0);

test('an order pays by its items, and an extra one doesn’t count towards the needs of the room', () => {
  const [[alone, pair, extra]] = orders(`
    design-tool-8 | design-food-4 + design-food-2*2 |
    garden-tool-7 + cleaning-detergent-5 + design-tool-8 extra
  `);
  expect(alone).toMatchObject({ type: 'task-1', parts: { 'design-tool-8': 1 } });
  expect(alone.reward.slice(0, 2)).toEqual([
    { type: 'resource', resource: resourcesEnum.money, amount: 90 },
    { type: 'resource', resource: resourcesEnum.cashDashPoint, amount: 90, event: 'cashDash' },
  ]);
  expect(alone.payload?.events).toEqual(alone.reward.slice(1).map(({ event }) => event));
  expect(pair.parts).toEqual({ 'design-food-4': 1, 'design-food-2': 2 });
  expect([pair, extra].map(({ reward }) => reward[0].amount)).toEqual([93, 316]);
  expect([pair, extra].map(({ payload }) => payload?.availByMoney)).toEqual([1, 0]);
  // A group is only read when it is used.
  expect(() => orders('design-tool-99')[0]).toThrow('No order price for the item "design-tool-99"');
});

test('an order may have bonuses of its own', () => {
  const [[small, big, ...rowless], [usual]] = orders(`
     level          level                level level
    others pumpkins fruit dice lateDice sweets cards winter order
        1        -     -    -        -      -     -      - design-tool-3 = 13
        5       15     6    8        7      5     4      1 design-tool-8 + design-food-4 extra
    design-tool-8 |
    design-food-4

    design-tool-8
  `);
  const bonusesOf = ({ reward }: MergeOrder) =>
    reward.slice(1).map(({ event, amount, mergeItemId }) => `${event} ${mergeItemId ?? ''}*${amount}`);
  expect(small.reward[0].amount).toBe(13);
  expect(bonusesOf(small)).toEqual([
    'cashDash *13',
    'swimDay pool-pump-1*1',
    'gardenParty vinyl-1*1',
    'artGallery palette-1*1',
    'photoGallery photo-roll-1*1',
  ]);
  expect(big).toMatchObject({ type: 'task-2', payload: { availByMoney: 0 } });
  expect(bonusesOf(big)).toEqual([
    'cashDash *136',
    'halloween pumpkin-1*15',
    'officeParty fruit-6*1',
    'swimDay pool-pump-5*1',
    'gardenParty vinyl-5*1',
    'boardGame *8',
    'springBoardGame *8',
    'summerBoardGame *7',
    'autumnBoardGame *7',
    'xmas xmas2024-supersweets-1*1',
    'artGallery palette-3*1',
    'artGallery2025 artGallery2025-palette-1*15',
    'photoGallery photo-roll-3*1',
    'halloweenCollectionGame card-set-4*1',
    'travel2025CollectionGame card-set-4*1',
    'officePartyNew new-cocktail-4*1',
    'winterBoardGame *1',
  ]);
  expect(usual).toEqual(orders('design-tool-8')[0][0]);
  expect(rowless).toEqual([
    { ...usual, type: 'task-3' },
    { ...orders('design-food-4')[0][0], type: 'task-4' },
  ]);
});

test('orders of the championship pay money first, and as many cups last', () => {
  const { reward, payload } = mainTasks.championship[0]![0];
  const [amount, event] = [80, 'championship'];
  expect(reward[0]).toEqual({ type: 'resource', resource: resourcesEnum.money, amount });
  expect(reward.at(-1)).toEqual({ type: 'resource', resource: resourcesEnum.cup, amount, event });
  expect(payload?.events).toEqual(reward.slice(1).map(({ event }) => event));
});

/**
 * An order only has a bonus for the first event if it has one for the second. A bonus in the wrong column
 * breaks this.
 */
const needs = {
  officeParty: 'xmas',
  xmas: 'halloween',
  boardGame: 'officeParty',
  winterBoardGame: 'officeParty',
  halloweenCollectionGame: 'travel2025CollectionGame',
};

function faultsOf({ type, parts, reward, payload }: MergeOrder, index: number): string[] {
  const events = payload?.events ?? [];
  const counts = Object.values(parts);
  const items = [...Object.keys(parts), ...reward.flatMap(({ mergeItemId }) => mergeItemId ?? [])];
  return [
    ...(type === `task-${index + 1}` ? [] : [`stands at ${index + 1}`]),
    ...(counts.length > 0 && counts.length < 4 && counts.every((count) => count > 0) ? [] : ['parts']),
    ...(reward.every(({ amount }) => amount > 0) ? [] : ['pays nothing']),
    ...items.filter((item) => !Object.hasOwn(MergeEntitiesConfig, item)),
    ...Object.entries(needs).flatMap(([event, other]) =>
      events.includes(event) && !events.includes(other) ? [`${event} without ${other}`] : [],
    ),
  ];
}

test('no group is empty; each order has its number, one to three kinds of items, pay and fitting bonuses', () => {
  const faults = Object.entries(lists).flatMap(([key, list]) =>
    list.flatMap((group, at) =>
      group.flatMap((order, index) =>
        faultsOf(order, index).map((fault) => `${key} ${at} ${order.type}: ${fault}`),
      ),
    ),
  );
  expect(faults).toEqual([]);
  expect(
    Object.entries(lists).filter(([, list]) => !list.length || list.some((group) => !group.length)),
  ).toEqual([]);
});

test('a dash in the column `winter` means no dice: 9 of the 16 rows of `margoBedroom` give some', () => {
  const paying = mainTasks.margoBedroom[0]!.slice(0, 16).filter(({ payload }) =>
    payload?.events?.includes('winterBoardGame'),
  );
  expect(paying.map(({ type }) => type)).toHaveLength(9);
});

// If a room's orders paid too little, the last ones would repeat, or on the new year board run out.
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
