import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { outOfEnergyAndBuyEnergyForRubyUAScenario } from './outOfEnergyAndBuyEnergyForRubyUAScenario';
import { outOfRubyAndBuyRubyUAScenario } from './outOfRubyAndBuyRubyUAScenario';
import { outOfRubyAndOpenShopUAScenario } from './outOfRubyAndOpenShopUAScenario';
import { UAManager } from './UAManager';
import { UAScenarioStorageAdapter } from './UAScenarioStorageAdapter';

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => {
  vi.restoreAllMocks();
});

const scenarios = [
  outOfRubyAndOpenShopUAScenario,
  outOfRubyAndBuyRubyUAScenario,
  outOfEnergyAndBuyEnergyForRubyUAScenario,
];

/** Starts the scenarios, then loads the player's record, as the game does. `play` returns derived events. */
async function run(ua = {}, enabled = true) {
  const userStorage = new UserStorage();
  const derived: object[] = [];
  const manager = new UAManager({
    enabled,
    analyticsService: { isAvailable: () => true, logEvent: async (_name, data) => derived.push(data) },
    scenarios: scenarios.map((Scenario, index) => {
      const storageAdapter = new UAScenarioStorageAdapter({ userStorage });
      return new Scenario({ scenarioId: index + 1, storageAdapter });
    }),
  });
  await manager.init();
  await openRecord({ id: 'anna', ua }, userStorage);
  const play = async (...steps: string[]): Promise<object[]> => {
    for (const step of steps) {
      const [what, id] = step.split(' ');
      if (what === 'buy') await manager.logEvent('game:payment', { type: 'real', offerId: id });
      else await manager.logEvent('game:window', { type: what, windowType: id });
    }
    return derived.splice(0);
  };
  return { manager, play, userStorage };
}

const outOfRubies = ['open noRuby', 'open shopWindow'];
const shopOpened = (attempt: number) => ({ type: 'outOfRubyAndOpenShop', attempt });

test('running out of rubies and opening the shop count in either order, with no window between', async () => {
  const { play } = await run();
  expect(await play('open noRuby', 'close noRuby', 'open shopWindow')).toEqual([shopOpened(1)]);
  expect(await play('open shopWindow', 'open noRuby')).toEqual([shopOpened(2)]);
  expect(await play('open noRuby', 'open settings', 'open shopWindow')).toEqual([]);
});

test('the next run goes on counting the attempts', async () => {
  const first = await run();
  await first.play(...outOfRubies);
  const next = await run(first.userStorage.data.ua);
  expect(await next.play(...outOfRubies)).toEqual([shopOpened(2)]);
});

test('one sequence completes the next, and then each begins anew', async () => {
  const { manager, play } = await run();
  const heard: unknown[] = [];
  manager.on(UAManager.EVENT_ON_UA_EVENT_LOGGED, (event) => heard.push(event));
  // The starter pack isn't a pack of rubies, so the events below name the other offer.
  await play('buy starterPack', 'buy hardcurrencyoffer2', 'buy energyOffer1', 'open buyEnergyMetaWindow');
  const chain = await play(...outOfRubies);
  expect(chain).toEqual([
    shopOpened(1),
    { type: 'outOfRubyAndBuyRuby', offerId: 'hardcurrencyoffer2', attempt: 1 },
    { type: 'outOfEnergyAndBuyEnergyForRuby', offerId: 'hardcurrencyoffer2', attempt: 1 },
  ]);
  expect(heard).toEqual(chain.map((uaEventData) => ({ uaEventName: 'game:ua', uaEventData })));
  expect(await play(...outOfRubies)).toEqual([shopOpened(2)]);
});

test('a listener that fails does not break the chain, and a disabled manager is not available', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { manager, play } = await run();
  manager.on(UAManager.EVENT_ON_UA_EVENT_LOGGED, () => {
    throw new Error('broken');
  });
  expect(await play('buy hardcurrencyoffer1', ...outOfRubies)).toHaveLength(2);
  expect((await run({}, false)).manager.isAvailable()).toBe(false);
});
