import { WindowComponent } from '@quorvane/playrig';
import { Component, component, globals, make } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import { config } from '#scripts/configs/config';
import { fakeEvent } from '../actions.fixture';
import { openWindows } from '../windows/windows.fixture';
import { TryShowEnergyWindowAction } from './TryShowEnergyWindowAction';
import { TryShowEventOfferAction } from './TryShowEventOfferAction';
import { TryShowWelcomeBackWindowAction } from './TryShowWelcomeBackWindowAction';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** The scene's shop, found by its component name. */
@component('shopManagerComponent')
class Shop extends Component {
  applyPurchase = (): boolean => true;
  getOfferConfigById = () => ({ give: [] });
  isSpecialEnergySaleAllowed = (): boolean => true;
}

let screen: ReturnType<typeof openWindows>;
let userSessionStorage: UserSessionStorage;
let location: string;

beforeEach(() => {
  location = 'main';
  screen = openWindows({
    services: {
      metaHelper: { getLocation: () => location },
      taskMetaHelper: { userCanCompleteAnyTask: () => false },
    },
  });
  screen.add(make(Shop));
  userSessionStorage = new UserSessionStorage();
  Object.assign(globals, { currentEventOfferShownOnStart: true, currentRoom: { configId: 7 } });
});
afterEach(() => {
  Object.assign(globals, { currentEventOfferShownOnStart: undefined, eventOfferShownInRoom: undefined });
  delete (globals as { currentRoom?: object }).currentRoom;
  screen.close();
});

describe('the packs of an event', () => {
  type WindowOptions = { callbacks: readonly { event: unknown; callback(): void }[] };

  /** Returns a function that visits a scene once and tells whether the offer's window was asked for there. */
  function visits(eventConfig: object, members = {}) {
    const opened = fakeEvent(
      { showEventOfferWindowAction: 'offer', ...eventConfig },
      { timeLeftForEnd: 2 * HOUR, ...members },
    );
    screen.plays['offer'] = ({ callbacks }: WindowOptions) => {
      for (const wanted of [WindowComponent.EVENT_SHOW, WindowComponent.EVENT_DESTROY])
        for (const { event: name, callback } of callbacks) if (name === wanted) callback();
    };
    return async (scene = 'main'): Promise<boolean> => {
      location = scene;
      const before = screen.ran.length;
      const { actionManager } = screen;
      const eventGameManager = { getEventByName: () => opened.event as never };
      await new TryShowEventOfferAction({
        eventName: 'party',
        eventGameManager,
        actionManager,
        userSessionStorage,
      }).run();
      return screen.ran.length > before;
    };
  }

  test('are offered again after three visits without them', async () => {
    const visit = visits({ showOfferOnMetaByCounter: true, showOfferOnMetaCounterResetValue: 3 });
    const shown: boolean[] = [];
    for (let day = 1; day <= 9; day++) {
      shown.push(await visit());
      // A second check during the same visit.
      expect(await visit()).toBe(false);
      await visit('merge');
    }
    expect(shown.flatMap((isShown, index) => (isShown ? index + 1 : []))).toEqual([1, 5, 9]);
  });

  test('are offered again after one visit without them, even if two starts of the game have shown them', async () => {
    const visit = visits({ showOfferOnMetaByCounter: true, showOfferOnMetaCounterResetValue: 1 });
    const shown: boolean[] = [];
    for (let day = 1; day <= 4; day++) {
      globals.currentEventOfferShownOnStart = day > 2;
      shown.push(await visit());
      await visit('merge');
    }
    expect(shown).toEqual([true, true, false, true]);
  });

  test.each([
    ['offered at the start of the game', {}, {}, false, true],
    ['not offered when the time is over', {}, { timeLeftForEnd: 0 }, false, false],
    ['not offered yet if they skip the first check', { skipShowOfferOnStart: true }, {}, false, false],
    ['not offered in an excluded room', { eventOfferWindowUnavailableInRooms: [7] }, {}, false, false],
    ['not offered early in the story', { showEventOfferAfterMinRoomTutorialStep: 3 }, {}, false, false],
    [
      'offered in the room of the event when no task can be done',
      { alwaysShowOfferInRoomWithoutAvailableTasks: true, relatedRoomConfigId: 7 },
      {},
      true,
      true,
    ],
  ] as const)('are %s', async (_, eventConfig, members, wasShownAtStart, expected) => {
    globals.currentEventOfferShownOnStart = wasShownAtStart;
    expect(await visits(eventConfig, members)()).toBe(expected);
  });

  test('stay due when their window is refused', async () => {
    const visit = visits({ showOfferOnMetaByCounter: true, showOfferOnMetaCounterResetValue: 3 });
    screen.plays['offer'] = () => {};
    expect([await visit(), await visit()]).toEqual([true, true]);
  });
});

test('every third time the player runs out of energy, he sees the special offer first', async () => {
  const { OPEN_BUY_ENERGY_WINDOW, OPEN_SPECIAL_ENERGY_OFFER } = TryShowEnergyWindowAction;
  const run = () =>
    new TryShowEnergyWindowAction({
      config,
      userSessionStorage,
      showSpecialOfferOnCount: 3,
      showSpecialOfferOnLevel: 6,
      userStorage: { getResource: () => 6 },
      windowsHelper: { isWindowOpened: () => false },
      caller: screen.callerOf([OPEN_BUY_ENERGY_WINDOW, 'buy'], [OPEN_SPECIAL_ENERGY_OFFER, 'special']),
    }).run();
  for (let attempt = 1; attempt <= 6; attempt++) await run();
  expect(screen.ran).toEqual(['buy', 'buy', 'special', 'buy', 'buy', 'special']);
});

describe('a player who comes back', () => {
  let params: Record<string, unknown>;
  const daysAgo = (days: number): number => Date.now() - days * DAY;

  /** Returns how many times the window with the gift has been opened so far. */
  async function comeBack(days: number, sessionStartedAt?: number) {
    await new TryShowWelcomeBackWindowAction({
      offerId: 'gift',
      showAfter: 7 * DAY,
      showAmount: 2,
      enabledSinceRoomOpened: 1,
      userSessionStorage: new UserSessionStorage(),
      activityTracker: {
        getActivity: () => ({ prevSessionStartedAt: daysAgo(days), sessionStartedAt }) as never,
      },
      userStorage: {
        getParam: (name) => params[name] as never,
        setParam: (name, value) => {
          params[name] = value;
        },
        getRoomByConfigId: () => ({ lockRemoved: true }) as never,
        inOneSave: (work) => work(),
      },
      sdks: { analytics: { event() {} } } as never,
      caller: screen.callerOf([TryShowWelcomeBackWindowAction.WELCOME_BACK_WINDOW, 'gift']),
    }).run();
    return screen.ran.length;
  }

  beforeEach(() => {
    params = {};
    screen.plays['gift'] = ({ cb }: { cb(): void }) => cb();
  });

  test('gets a gift after a week, twice at most', async () => {
    const gifts = [await comeBack(6), await comeBack(7), await comeBack(30), await comeBack(30)];
    expect([gifts, params['welcomeBack']]).toEqual([[0, 1, 2, 2], { inProgress: false, count: 2 }]);
  });

  test('gets it even if he closed the game while it was loading, and then started it again', async () => {
    await comeBack(1, daysAgo(8));
    expect(await comeBack(0)).toBe(1);
  });

  test('still gets a gift that he did not take the day before', async () => {
    screen.plays['gift'] = () => {};
    await comeBack(8);
    expect(params['welcomeBack']).toMatchObject({ inProgress: true, inactiveSeconds: 8 * 86_400 });
    screen.plays['gift'] = ({ cb }: { cb(): void }) => cb();
    expect([await comeBack(1), params['welcomeBack']]).toEqual([2, { inProgress: false, count: 1 }]);
  });
});
