import { Inject } from '@quorvane/corebits';
import { storage } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { ACTIONS } from '../../configs/constants/ActionConstants';
import { passLogin } from './passLogin';

afterEach(() => Inject.setRegistry(null));

test('a player has to agree before he can play, and is not asked again', async () => {
  const { COOKIES_PANEL_CHECK_CONFIRMATION, TERMS_WINDOW_CHECK_CONFIRMATION, SIGN_UP_SELECTED_PROVIDER } =
    ACTIONS;
  const asked: string[] = [];
  const ActionManager = {
    async run(id: string) {
      asked.push(id);
      // The first time, the player closes the panel without an answer.
      if (asked.length > 1)
        storage.set(id === COOKIES_PANEL_CHECK_CONFIRMATION ? 'cookies' : 'terms', 'true');
    },
  };
  const services: Record<string, object> = { ActionManager, userStorage: { inited: false } };
  Inject.setRegistry({ getInject: (key) => services[key] });
  const rules = { consents: ['cookies', 'terms'], signsIn: true } as const;
  await passLogin(rules);
  expect(asked).toEqual([
    COOKIES_PANEL_CHECK_CONFIRMATION,
    COOKIES_PANEL_CHECK_CONFIRMATION,
    TERMS_WINDOW_CHECK_CONFIRMATION,
    SIGN_UP_SELECTED_PROVIDER,
  ]);
  asked.length = 0;
  await passLogin(rules);
  expect(asked).toEqual([SIGN_UP_SELECTED_PROVIDER]);
});
