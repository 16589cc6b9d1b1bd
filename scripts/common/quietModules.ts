import type { EventEmitter } from '@quorvane/corebits';
import type { Component } from '@quorvane/stage';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';

/** Modules that have no class yet, as the game asks them. A description goes when its class comes. */

/** The stored record of a scripted scene that plays once. */
export interface TaskRecord {
  executed?: boolean;
  executedAt?: string;
  params?: Readonly<Record<string, unknown>>;
}

export interface TaskGameStorageAdapter {
  load(taskId: string): TaskRecord;
}

export interface TaskGame {
  readonly isExecuted?: boolean;
  /** Invalid before the first time. */
  readonly executedAt: Date;
  getParam<T = unknown>(name: string): T | undefined;
}

export interface TaskGameManager extends EventEmitter {
  init(): Promise<unknown>;
  /** Executes the task games that are due. */
  check(): Promise<unknown>;
  tryExecuteTask(id: string): Promise<unknown>;
}

/** Told by the manager, with the task game. */
export const TASK_GAME_EXECUTED = 'onGameTaskExecuted';

/** Shows its button through a view that lives in the scene. */
interface ViewedModule {
  init(): Promise<unknown>;
  setController(view: Component | null): void;
}

interface FriendsModule extends ViewedModule {
  readonly canCheckWindowAutoShow: boolean;
  readonly windowAutoShowChecked: boolean;
  readonly needAutoShowWindow: boolean;
  readonly needAutoShowInviteWindow: boolean;
  /** What the player gets for an invited friend. */
  readonly refReward: readonly RewardRecord[];
  readonly requestEnergyReward: RewardRecord;
  isAvailable(): boolean;
  requestMessages(): Promise<unknown>;
  requestUsersIfNeeded(): Promise<unknown>;
  requestLimits(): Promise<unknown>;
  checkWindowAutoShow(): unknown;
  completeWindowAutoShowCheck(): unknown;
  completeInviteWindowAutoShow(): unknown;
  sendMessageToUser(type: string, userId: string, withSocialRequest?: boolean): Promise<unknown>;
}

interface SupportModule {
  readonly needShowSupportWindow: boolean;
  isAvailable(): boolean;
  requestMessages(): Promise<unknown>;
  getFirstMessage(): unknown;
}

interface NotificationAdapter {
  canSubscribe(): Promise<boolean>;
  subscribe(): Promise<unknown>;
}

declare module '#scripts/common/services' {
  interface Services {
    DevConsole: unknown;
    /** Filled while the console is open. */
    DevConsoleState: { component?: { hide(): unknown } | null };
    GroupSubscribeModule: ViewedModule;
    /** Only some platforms have them. */
    NotificationAdapter: NotificationAdapter | null | undefined;
    RoomScreenshotModule: ViewedModule;
    SupportModule: SupportModule;
    TaskGameManager: TaskGameManager;
    ViralModule: FriendsModule;
  }
}
