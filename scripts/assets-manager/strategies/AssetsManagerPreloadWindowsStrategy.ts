import type { WindowTable } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { AssetsManagerResource } from '../AssetsManagerResource';
import { AssetsManagerWindowStrategy, type WindowRequest } from './AssetsManagerWindowStrategy';
import { ofCurrentRoom } from './ofCurrentRoom';

type WindowKeys = readonly string[];

interface PreloadWindowsOptions {
  config: WindowTable;
  defaultPreloadConfig: WindowKeys;
  /** By room id. */
  roomsPreloadConfig: Readonly<Record<string, WindowKeys>>;
  /** By event name. */
  eventsPreloadConfig: Readonly<Record<string, WindowKeys>>;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  userStorage: Pick<UserStorage, 'getParam'>;
}

/** The windows that the player may need at any moment. */
export class AssetsManagerPreloadWindowsStrategy extends AssetsManagerWindowStrategy {
  static override readonly KEY = 'preload-windows';

  constructor(private readonly options: PreloadWindowsOptions) {
    super(options);
  }

  override getResources(request: Partial<WindowRequest>): AssetsManagerResource[] {
    return this.windowKeys().flatMap((windowKey) => super.getResources({ ...request, windowKey }));
  }

  private windowKeys(): string[] {
    const { defaultPreloadConfig, roomsPreloadConfig, eventsPreloadConfig, eventGameManager, userStorage } =
      this.options;
    const ofEvents = Object.entries(eventsPreloadConfig)
      .filter(([name]) => eventGameManager.getEventByName(name)?.isActive)
      .flatMap(([, keys]) => keys);
    return [...defaultPreloadConfig, ...ofEvents, ...(ofCurrentRoom(roomsPreloadConfig, userStorage) ?? [])];
  }
}
