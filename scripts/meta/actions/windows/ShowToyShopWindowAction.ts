import type { WindowComponent } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import type { EventGame } from '../../modules/events/EventGame';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import type { ToyShopContent } from '../../windows/toy-shop/ToyShopContent';
import { ToyShopWindowLayoutComponent } from '../../windows/toy-shop/ToyShopWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowToyShopWindowActionOptions extends BaseWindowActionOptions {
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  eventGameName: string;
  userStorage: Pick<UserStorage, 'findRoomItems' | 'getCurrentRoom' | 'haveResource'>;
  windowsHelper: BaseWindowActionOptions['windowsHelper'] & Pick<WindowsHelper, 'lockInterfaceShowing'>;
}

/** Sells toys for an event's room. A chosen toy goes into the room at once, and is paid for there. */
export class ShowToyShopWindowAction extends BaseWindowAction<ShowToyShopWindowActionOptions> {
  static readonly CALLER_NO_RESOURCE = Symbol('ShowToyShopWindowAction.CALLER_NO_RESOURCE');

  private readonly event: EventGame;
  private selectedTab = 0;
  /** The player has chosen a toy, and the window is closing. */
  private isChosen = false;

  constructor(options: ShowToyShopWindowActionOptions) {
    const event = options.eventGameManager.getEventByName(options.eventGameName);
    if (!event) throw new Error(`There is no event "${options.eventGameName}"`);
    super({ ...options, window: { key: event.config.toyShopWindow ?? '', options: {} } });
    this.event = event;
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { EVENT_ITEM_CLICK, EVENT_SELECT_FILTER_CLICK } = ToyShopWindowLayoutComponent;
    const layout = window.getLayout('content', ToyShopWindowLayoutComponent);
    window.events.on(EVENT_SELECT_FILTER_CLICK, ({ filterIndex }: { filterIndex: number }) => {
      if (filterIndex === this.selectedTab) return;
      globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'buttonClick');
      this.selectedTab = filterIndex;
      layout?.setContent(this.content());
    });
    window.events.on(EVENT_ITEM_CLICK, ({ itemConfigId: name }: { itemConfigId: string }) =>
      this.choose(window, Number(config.meta.items[name])),
    );
    layout?.setContent(this.content());
  }

  private content(): ToyShopContent {
    const groups = this.event.config.toyGroups ?? [];
    const { tasks = {} } = this.options.userStorage.getCurrentRoom();
    const { bigCard = false, toys = [] } = groups[this.selectedTab] ?? {};
    return {
      filtersGrid: {
        filters: groups.map(({ availableAfterTask }, filterIndex) => ({
          filterIndex,
          isSelected: filterIndex === this.selectedTab,
          isActive: tasks[availableAfterTask]?.completed === true,
        })),
      },
      itemsContainer: { bigCards: bigCard, items: toys.map((name) => ({ configId: name })) },
    };
  }

  /** A toy from the storage already belongs to the player, so he needs no money for it. */
  private async choose(window: WindowComponent, configId: number): Promise<void> {
    const { userStorage } = this.options;
    if (this.isChosen) return;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'buttonClick');
    // `true` leaves out toys that stand in the room.
    const stored = userStorage.findRoomItems(userStorage.getCurrentRoom().uid, configId, true);
    const [first] = Object.values(stored || {});
    const { cost: price, resource = resourcesEnum.crystal } = config.meta.itemsConfig[configId]!;
    if (!first && !userStorage.haveResource(resource, price)) {
      await this.caller?.run(ShowToyShopWindowAction.CALLER_NO_RESOURCE, { resource, price });
      return;
    }
    this.isChosen = true;
    this.options.windowsHelper.lockInterfaceShowing();
    await window.emitEventClose();
    globalEvents.emit(RoomEvents.PLACE_ITEM, first ?? configId, {
      animate: true,
      findSuitablePlace: true,
      placeItemInStorage: false,
    });
  }
}
