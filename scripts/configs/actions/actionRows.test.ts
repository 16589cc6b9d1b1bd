import type { ObjectFactory } from '@quorvane/corebits';
import type { Action, ActionManager } from '@quorvane/playrig';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import AppDI from '#scripts/AppDI';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { ShowShopWindowAction } from '#scripts/meta/actions/shop/ShowShopWindowAction';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';
import { resourcesEnum } from '../general/resourcesEnum';

/** What follows, by its id. */
let followUps: [id: string, options: unknown][];

beforeEach(() => {
  followUps = [];
  vi.spyOn(AppDI.create<ActionManager>('ActionManager'), 'run').mockImplementation(
    async (id, options) => void followUps.push([id, options]),
  );
});
afterEach(() => void vi.restoreAllMocks());

const make = <Made = Action>(id: string, options: object = {}) =>
  AppDI.create<ObjectFactory>('ActionFactory').create<Made>(id, [options], { merge: true, rawWrap: true });

test('a portal that keeps its players shows links inside the game', async () => {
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
])('at level %i the packs of the day are offered: %j', async (level, offered) => {
  await openRecord({ id: 'anna', resources: { [resourcesEnum.experienceLevel]: level } }, userStorage);
  await make(ACTIONS.TRY_SHOW_DAILY_LIMITED_PACKS_OFFER).run();
  expect(followUps.map(([id]) => id)).toEqual(offered);
});

test.each([
  [ACTIONS.SHOW_MAIN_SHOP_WINDOW, true],
  [ACTIONS.SHOW_NEW_YEAR_SHOP_WINDOW, false],
])('%s: nobody can tap while a purchase flies: %s', (shop, isBlocked) => {
  const { blockInputDuringAnimation } = make<ShowShopWindowAction>(shop)['behavior'].resolve('');
  expect(blockInputDuringAnimation).toBe(isBlocked);
});
