import { globalEvents, globals } from '@quorvane/stage';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RoomScreenshotController } from '../../components/interface/RoomScreenshotController';

export interface ScreenshotSettings {
  enabled: boolean;
  /** For the first photo of each room. */
  crystalsReward?: number;
  /** In these rooms the photo is only offered once all tasks are done. */
  enabledRoomAfterCompleteTask?: readonly number[];
}

/** Rewards the player for showing others a photo of a room, once for each room. */
export class RoomScreenshotModule {
  private config: ScreenshotSettings | null = null;
  private controller: RoomScreenshotController | null = null;

  constructor(private readonly options: { defaultConfig: ScreenshotSettings }) {}

  async init(): Promise<void> {
    if (this.config) return;
    this.config = this.options.defaultConfig;
    if (this.config.enabled) globalEvents.on(RoomSceneEvents.TASKS_LIST_UPDATE, this.update, this);
  }

  setController(controller: RoomScreenshotController | null): void {
    this.controller = controller;
    this.update();
  }

  isAvailable(): boolean {
    if (!this.config?.enabled) return false;
    const { configId = -1, tasks = {} } = globals.currentRoom ?? {};
    if (!this.config.enabledRoomAfterCompleteTask?.includes(configId)) return true;
    const all = Object.values(tasks);
    return all.length > 0 && all.every(({ completed }) => completed);
  }

  hasReward(): boolean {
    return Boolean(this.config?.crystalsReward) && !globals.currentRoom?.sharingAwardReceived;
  }

  getRewardAmount(): number {
    return this.hasReward() ? (this.config?.crystalsReward ?? 0) : 0;
  }

  /** Gives nothing if the player already has the reward for this room. */
  giveReward(): void {
    const amount = this.getRewardAmount();
    const { currentRoom } = globals;
    if (!amount || !currentRoom) return;
    currentRoom.sharingAwardReceived = true;
    service('userStorage').giveResource(resourcesEnum.crystal, amount, { source: 'roomScreenshot' });
    this.update();
  }

  private update(): void {
    this.controller?.updateButton(this.isAvailable(), this.getRewardAmount());
  }
}

declare module '#scripts/common/services' {
  interface Services {
    RoomScreenshotModule: RoomScreenshotModule;
  }
}
