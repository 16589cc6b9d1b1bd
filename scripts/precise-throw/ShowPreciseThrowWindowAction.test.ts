import { type PresenterManager, WindowComponent } from '@quorvane/playrig';
import { make, node } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { openWindows } from '#scripts/meta/actions/windows/windows.fixture';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import type { PreciseThrow } from './PreciseThrow';
import { PreciseThrowWindowLayoutComponent } from './PreciseThrowWindowLayoutComponent';
import { ShowPreciseThrowWindowAction } from './ShowPreciseThrowWindowAction';

let screen: ReturnType<typeof openWindows>;
afterEach(() => screen.close());

test('the button of the dart offer is hidden when the player comes back from buying it', async () => {
  let isBought = false;
  const offer = { isActive: true, endCondition: { check: () => isBought } };
  const button = node();
  screen = openWindows({
    layouts: { content: () => make(PreciseThrowWindowLayoutComponent, { _offerButton: button }) },
    services: {
      EventGameManager: { getEventByName: () => offer },
      userStorage: { getResource: () => 0 },
    },
  });
  await screen.show(
    new ShowPreciseThrowWindowAction({
      ...screen.options,
      engine: {} as PreciseThrow,
      presenterManager: { init: async () => {}, release() {} } as unknown as PresenterManager,
      presenterName: 'throw',
      event: { config: { levels: [{}] }, timeLeftForEnd: 1 } as unknown as PreciseThrowEventGame,
    }),
  );
  expect(button.active).toBe(true);
  isBought = true;
  await screen.emit(WindowComponent.EVENT_SHOW);
  expect(button.active).toBe(false);
});
