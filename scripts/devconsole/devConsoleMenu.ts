import type { DevConsoleItem, DevConsoleMenu } from '@quorvane/playrig/devconsole';
import { config } from '#scripts/configs/config';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { collectionMenu } from './collectionMenu';
import { SetObjectInWindowDevConsoleCommand } from './commands/services';
import { InfoGameDevConsoleMenu } from './diagnosticMenus';
import { eventMenu } from './eventMenu';
import { playerMenu, saveMenu } from './playerMenus';
import { boardMenu, roomMenu } from './roomMenus';
import { analyticsMenu, remoteConfigMenu, shopMenu } from './serviceMenus';

/** What the team can do in the running game. Commands belong to one panel, so each console gets its own. */
export const createDevConsoleMenu = (): DevConsoleMenu => ({
  player: { title: 'Player', items: playerMenu() },
  board: { title: 'Boards', items: boardMenu() },
  room: { title: 'Rooms and story', items: roomMenu() },
  events: { title: 'Events', items: eventMenu() },
  // Also the key of this menu's title in `words.ts`.
  'controls-category-collection-game': collectionMenu(),
  shop: { title: 'Shop and ads', items: shopMenu() },
  save: { title: 'Saved game and time', items: saveMenu() },
  remoteConfig: { title: 'Remote values', items: remoteConfigMenu() },
  analytics: { title: 'Statistics', items: analyticsMenu() },
  globals: {
    title: "For the browser's console",
    items: [
      publish('userStorage', userStorage),
      publish('metaHelper', metaHelper),
      publish('config', config),
    ],
  },
  info: { title: 'About this game', items: new InfoGameDevConsoleMenu({ userStorage }) },
});

const publish = (key: string, object: unknown): DevConsoleItem => ({
  title: key,
  command: new SetObjectInWindowDevConsoleCommand({ key, object }),
});
