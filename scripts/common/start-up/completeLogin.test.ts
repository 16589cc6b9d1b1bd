import { Inject } from '@quorvane/corebits';
import { storage } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { completeLogin } from './completeLogin';

afterEach(() => Inject.setRegistry(null));

test('a player has to agree before he can play, and is not asked again', async () => {
  const { COOKIES_PANEL_CHECK_CONFIRMATION, TERMS_WINDOW_CHECK_CONFIRMATION, SIGN_UP_SELECTED_PROVIDER } =
    ACTIONS;
  const ids: string[] = [];
  const ActionManager = {
    async run(id: string) {
      ids.push(id);
      // The first time, the player closes the panel without an answer.
      if (ids.length > 1) storage.set(id === COOKIES_PANEL_CHECK_CONFIRMATION ? 'cookies' : 'terms', 'true');
    },
  };
  const services: Record<string, object> = { ActionManager, userStorage: { inited: false } };
  Inject.setRegistry({ getInject: (key) => services[key] });
  const rules = { consents: ['cookies', 'terms'], signsIn: true } as const;
  await completeLogin(rules);
  expect(ids).toEqual([
    COOKIES_PANEL_CHECK_CONFIRMATION,
    COOKIES_PANEL_CHECK_CONFIRMATION,
    TERMS_WINDOW_CHECK_CONFIRMATION,
    SIGN_UP_SELECTED_PROVIDER,
  ]);
  ids.length = 0;
  await completeLogin(rules);
  expect(ids).toEqual([SIGN_UP_SELECTED_PROVIDER]);
});
