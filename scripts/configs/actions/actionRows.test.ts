import type { ObjectFactory } from '@quorvane/corebits';
import type { Action, ActionManager, WindowComponent, WindowManager } from '@quorvane/playrig';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import AppDI from '#scripts/AppDI';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { ShowShopWindowAction } from '#scripts/meta/actions/shop/ShowShopWindowAction';
import { ShowMetaTasksWindowAction } from '#scripts/meta/actions/windows/ShowMetaTasksWindowAction';
import { windowFollowUps } from '#scripts/meta/actions/windows/windowFollowUps';
import type { LegacyEventsOfferGroupContentBuilder } from '#scripts/meta/windows/shop/content/eventGroups';
import type { ShopContext } from '#scripts/meta/windows/shop/content/ShopContext';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';
import { WINDOWS } from '../constants/WindowConstants';
import { resourcesEnum } from '../general/resourcesEnum';

/** The follow-up actions that were run. */
let followUps: [id: string, options: unknown][];

beforeEach(() => {
  followUps = [];
  vi.spyOn(AppDI.create<ActionManager>('ActionManager'), 'run').mockImplementation(
    async (id, options) => void followUps.push([id, options]),
  );
});
afterEach(() => void vi.restoreAllMocks());

/** Creates an action with the options of its row, as `ActionManager.run` does. */
const make = <Made = Action>(id: string, options: object = {}) =>
  AppDI.create<ObjectFactory>('ActionFactory').create<Made>(id, [options], { merge: true, rawWrap: true });

test('links open inside the game on a portal that players can’t leave', async () => {
  const build: { currentAppPlatform: string } = config;
  vi.spyOn(build, 'currentAppPlatform', 'get').mockReturnValue('samsung');
  vi.spyOn(languageHelper, 'get').mockReturnValue('https://terms.test/');
  await make(ACTIONS.OPEN_LINK_ACTION, { localizedLinkKey: 'termsOfServiceURL' }).run();
  await vi.waitFor(() =>
    expect(followUps).toContainEqual(['window:showWebView', { url: 'https://terms.test/' }]),
  );
});

test.each([
  [9, []],
  [10, [ACTIONS.SHOW_DAILY_LIMITED_PACKS_OFFER]],
])('at level %i, the actions that offer the daily packs are %j', async (level, offered) => {
  await openRecord({ id: 'anna', resources: { [resourcesEnum.experienceLevel]: level } }, userStorage);
  await make(ACTIONS.TRY_SHOW_DAILY_LIMITED_PACKS_OFFER).run();
  expect(followUps.map(([id]) => id)).toEqual(offered);
});

test.each([
  [ACTIONS.SHOW_MAIN_SHOP_WINDOW, true],
  [ACTIONS.SHOW_NEW_YEAR_SHOP_WINDOW, false],
])('taps are blocked while a purchase in %s is animated: %s', (shop, isBlocked) => {
  const { blockInputDuringAnimation } = make<ShowShopWindowAction>(shop)['behavior'].resolve('any offer');
  expect(blockInputDuringAnimation).toBe(isBlocked);
});

test('the window that sells darts counts down to the end of their game, not of the sale', () => {
  const { contentProvider } = make<ShowShopWindowAction>(ACTIONS.SHOW_PRECISE_THROW_OFFER_WINDOW)['options'];
  const { eventPacksPreciseThrow: darts } = contentProvider['offerGroupBuilders'];
  const activeEventGames = [
    { eventName: 'preciseThrow', timeLeftForEnd: 40 },
    { eventName: 'preciseThrowOffer', timeLeftForEnd: 4 },
  ];
  const resolver = (darts as LegacyEventsOfferGroupContentBuilder)['_options'].dateTimerResolver;
  vi.spyOn(Date, 'now').mockReturnValue(0);
  expect(resolver?.resolve('darts', { activeEventGames } as unknown as ShopContext)).toEqual(new Date(40));
});

test.each([
  ['scrolls the shop behind its window', [WINDOWS.NO_RUBY, WINDOWS.SHOP], ACTIONS.SCROLL_TO_RUBY],
  ['opens the shop', [WINDOWS.NO_RUBY], ACTIONS.SHOW_SHOP_WINDOW_AND_SCROLL_TO_RUBY],
])('the button of a player without rubies %s', async (_, keys, action) => {
  const windows = keys.map((key) => ({ key }) as WindowComponent);
  vi.spyOn(AppDI.create<WindowManager>('WindowManager'), 'getWindows').mockReturnValue(windows);
  await make(ACTIONS.SHOW_SHOP_WINDOW_OR_SCROLL_TO_RUBY).run();
  expect(followUps.map(([id]) => id)).toEqual([action]);
});

test.each([
  ['money', ACTIONS.SHOW_NO_MONEY_WINDOW],
  ['crystal', ACTIONS.SHOW_NO_RUBY_WINDOW],
  ['snowflake', windowFollowUps.SHOW_NO_SNOWFLAKES],
] as const)('a player who can’t pay for a task is shown how to get more %s', async (resource, window) => {
  const tasks = make(ACTIONS.SHOW_META_TASKS_WINDOW);
  const { CALLER_NO_RESOURCE } = ShowMetaTasksWindowAction;
  await tasks['caller']?.run(CALLER_NO_RESOURCE, { resource: resourcesEnum[resource], price: 40 });
  // The action that follows chooses the window.
  const [[id, options]] = followUps.splice(0);
  await make(id, options as object).run();
  expect(followUps.map(([next]) => next)).toEqual([window]);
});
