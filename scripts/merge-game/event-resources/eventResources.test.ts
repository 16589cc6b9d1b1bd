import { Random } from '@quorvane/corebits';
import { EmitSystem, SaleInputHandler, SaleSystem } from '@quorvane/tesselix/engine';
import { boardFrom, MemoryResources } from '@quorvane/tesselix/engine/testing';
import { expect, test } from 'vitest';
import { openPlayer } from '../player.fixture';
import { AddEventResourceOnSaleSystem } from './AddEventResourceOnSaleSystem';
import { GenerateResourceOnTapSystem } from './GenerateResourceOnTapSystem';
import { ResourceOnTapComponent } from './ResourceOnTapComponent';

const [MONEY, CRYSTAL, POINTS, LEVEL, DARTS] = [1, 2, 23, 24, 79];

test('each item from a generator may bring a dart while the event runs', () => {
  const purse = new MemoryResources();
  const random = new Random();
  const event = { isActive: true };
  const events = [{ event: 'throw', chance: 11, resources: [{ type: DARTS, amount: 1 }] }];
  const board = boardFrom('oven', {
    entities: { oven: { components: { resourceOnTap: { events } } } },
    components: { resourceOnTap: ResourceOnTapComponent },
    rules: ({ world }) => [
      new GenerateResourceOnTapSystem(world, purse, { getEventByName: () => event } as never, random),
    ],
  });
  const emit = (...draws: number[]) => {
    random.getNumber = () => draws.shift()!;
    const record = { emitterCell: board.cell(0, 0), emitterEntity: board.at(0, 0) };
    board.world.pushState(EmitSystem.STATE_EMIT, draws.map(() => record) as never);
    board.run();
    return purse.get(DARTS);
  };
  // The chance is 11%: a draw of 0.11 still brings a dart, one of 0.12 doesn't.
  expect([emit(0.11, 0.12), emit(0.05, 0.05)]).toEqual([1, 3]);
  expect(board.state(GenerateResourceOnTapSystem.RESOURCE_GENERATED)).toHaveLength(2);
  event.isActive = false;
  expect(emit(0)).toBe(3);
});

const sellFor = async (
  resource: number,
  cost: number,
  eventData: object,
  amounts: Record<number, number> = {},
) => {
  const { userStorage } = await openPlayer();
  userStorage.setEventGameData('cashDash', eventData);
  const purse = new MemoryResources({ [MONEY]: 0, ...amounts });
  const eventSale = {
    eventName: 'cashDash',
    eventResource: POINTS,
    eventLevelResource: LEVEL,
    triggerResources: [MONEY],
  };
  const levels = [10, 20, 30].map((pointsNeededForNextLevel) => ({ pointsNeededForNextLevel }));
  const board = boardFrom('cup', {
    entities: { cup: { components: { sale: { resource, cost } } } },
    world: { saleOrder: {} },
    handlers: () => [new SaleInputHandler()],
    rules: ({ world, entitySystem }) => [
      new SaleSystem(world, entitySystem, purse),
      new AddEventResourceOnSaleSystem(world, purse, [eventSale], { cashDash: levels }),
    ],
  });
  board.touch(0, 0);
  board.input({ type: SaleInputHandler.INPUT_TYPE_SALE });
  return { purse, undo: () => board.input({ type: SaleInputHandler.INPUT_TYPE_UNDO_SALE }) };
};

test.each<[string, number, object, number]>([
  ['for money during the event also gives event points', MONEY, { active: true }, 25],
  ['for crystals gives no event points', CRYSTAL, { active: true }, 0],
  ['after the event gives no event points', MONEY, { active: false }, 0],
])('an item sold %s', async (_name, resource, event, points) => {
  const { purse, undo } = await sellFor(resource, 25, event);
  expect([purse.get(resource), purse.get(POINTS)]).toEqual([25, points]);
  undo();
  expect([purse.get(resource), purse.get(POINTS)]).toEqual([0, 0]);
});

test.each([
  ['', { pointsBeforeNewLevel: 30, pointsNeededForNextLevel: 30 }, 10, 2, [10, 20]],
  [' beyond the table', { pointsBeforeNewLevel: 120, pointsNeededForNextLevel: 30 }, 100, 5, [90, 30]],
])(
  'undoing a sale takes back the level%s that the sale had brought',
  async (_, params, points, level, start) => {
    // As after the sale, which has brought 25 points.
    const { purse, undo } = await sellFor(
      MONEY,
      25,
      { active: true, params },
      { [POINTS]: points, [LEVEL]: level },
    );
    undo();
    expect([purse.get(POINTS), purse.get(LEVEL)]).toEqual([points, level - 1]);
    expect(Object.values(params)).toEqual(start);
  },
);
