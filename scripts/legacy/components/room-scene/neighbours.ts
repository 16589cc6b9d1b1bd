import type { EventEmitter } from '@quorvane/corebits';
import type { ActionManager, WindowManager } from '@quorvane/playrig';
import { type Component, director } from '@quorvane/stage';
import { service } from '#scripts/meta/components/helpers/services';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';

/** What the room scene asks of the rest of the game. */

export interface SceneEvent {
  readonly eventName: string;
  readonly eventStartCount?: number;
  readonly eventPrestigeCounter?: number;
  readonly isCompleted?: boolean;
  readonly config?: {
    /** Names the window that offers the event's pack. */
    readonly showEventOfferWindowAction?: string;
  };
}

export interface TimedEvents extends EventEmitter {
  getActiveEvents(): readonly SceneEvent[];
  /** Lets every event begin or end that is due. */
  check(): Promise<unknown>;
}

export interface TaskGames extends EventEmitter {
  tryExecuteTask(id: string): Promise<unknown>;
  check(): Promise<unknown>;
}

export interface Purchases {
  readonly purchasesSyncInProcess: boolean;
  syncPurchasesOnce(): unknown;
  consumeSyncedPurchases(): Promise<unknown>;
}

/** Shows its button through a view that lives in the scene. */
interface ViewedModule {
  setController(view: Component | null): void;
}

export interface SupportMessages {
  readonly needShowSupportWindow: boolean;
  isAvailable(): boolean;
  requestMessages(): Promise<unknown>;
  getFirstMessage(): unknown;
}

export interface Friends extends ViewedModule {
  readonly canCheckWindowAutoShow: boolean;
  readonly windowAutoShowChecked: boolean;
  readonly needAutoShowWindow: boolean;
  readonly needAutoShowInviteWindow: boolean;
  isAvailable(): boolean;
  requestMessages(): Promise<unknown>;
  requestUsersIfNeeded(): Promise<unknown>;
  requestLimits(): Promise<unknown>;
  checkWindowAutoShow(): unknown;
  completeWindowAutoShowCheck(): unknown;
  completeInviteWindowAutoShow(): unknown;
}

export interface RoomOffers {
  needShowRoomPackWindow: boolean;
}

export interface Notifications {
  canSubscribe(): Promise<boolean>;
  subscribe(): Promise<unknown>;
}

/** Looked up when they are used. */
export const roomServices = {
  get actionManager(): ActionManager {
    return service('ActionManager');
  },
  get windowManager(): WindowManager {
    return service('WindowManager');
  },
  get windowsHelper(): { isWindowLockedToShow(key: string): boolean } {
    return service('WindowsHelper');
  },
  get rewardManager(): RewardManager {
    return service('RewardManager');
  },
  get eventGameManager(): TimedEvents {
    return service('EventGameManager');
  },
  get taskGameManager(): TaskGames {
    return service('TaskGameManager');
  },
  get paymentHelper(): Purchases {
    return service('PaymentHelper');
  },
  get support(): SupportMessages {
    return service('SupportModule');
  },
  get friends(): Friends {
    return service('ViralModule');
  },
  get screenshots(): ViewedModule {
    return service('RoomScreenshotModule');
  },
  get groupSubscription(): ViewedModule {
    return service('GroupSubscribeModule');
  },
  get roomOffers(): RoomOffers {
    return service('RoomOffersModule');
  },
  /** Only some platforms have them. */
  get notifications(): Notifications | null | undefined {
    return service('NotificationAdapter');
  },
};

export interface SceneShop extends Component {
  isStarterPackSaleAllowed(): boolean;
  /** Without a name, whether any event's pack may be offered. */
  isEventPackSaleAllowed(eventName?: string): boolean;
}

/** The row at the bottom with the next task; only some rooms have it. */
export interface TasksPanel extends Component {
  updateState(options?: { onEnd?: () => void }): unknown;
}

const find = <T extends Component>(name: string): T | null =>
  director.scene?.getComponentInChildren<T>(name) ?? null;

export const findShop = (): SceneShop | null => find('shopManagerComponent');

const shown = <T extends Component>(part: T | null): T | null => (part?.node.activeInHierarchy ? part : null);

export const findTasksPanel = (): TasksPanel | null => shown(find('InterfaceTasksMetaComponent'));
export const findTasksButton = (): Component | null => shown(find('tasksOpenInterfaceMetaComponent'));
