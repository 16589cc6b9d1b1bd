import type { ActionId } from '@quorvane/playrig';
import { type Camera, component, globalEvents, globals, reportError } from '@quorvane/stage';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { GroupSubscriptionController } from '#scripts/meta/components/interface/GroupSubscriptionController';
import type { RoomScreenshotController } from '#scripts/meta/components/interface/RoomScreenshotController';
import type { ViralController } from '#scripts/meta/components/interface/ViralController';
import { EventGameEvents } from '#scripts/meta/modules/events/EventGameEvents';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { baseMetaSceneComponent } from '../meta/baseMetaSceneComponent';
import { userStorage } from '../saved-data/userStorage';

const { FBInstant } = config.general.platforms;

/** The root of the room scene. Sets `currentRoom` before anything in the room loads. */
@component('metaSceneComponent', { menu: 'Ruzid/Main/General/MainMetaScene' })
export class metaSceneComponent extends baseMetaSceneComponent {
  /** Off except while it takes a picture of the room. */
  screenshotCamera: Camera | null = null;
  screenshotController: RoomScreenshotController | null = null;
  groupSubscriptionController: GroupSubscriptionController | null = null;
  viralController: ViralController | null = null;
  #eventGameManager: EventGameManager | null = null;
  #isActionRunning = false;

  override onLoad(): void {
    globals.currentRoom = userStorage.getCurrentRoom();
    this.#eventGameManager = service('EventGameManager');
    const checkEvents = (): void => globalEvents.emit(RoomSceneEvents.CHECK_NEW_EVENTS);
    this.#eventGameManager.on(EventGameEvents.START, checkEvents, this);
    this.#eventGameManager.on(EventGameEvents.END, checkEvents, this);
    // If one of them fails, the others still work.
    for (const setUp of [this.setUpPhotosAndGroup, this.setUpFriends, this.setUpSupport])
      setUp.call(this).catch(reportError);
    if (this.screenshotCamera) this.screenshotCamera.node.active = false;
  }

  override start(): void {
    void runAction(ACTIONS.SET_GAME_BGM);
    const platform: string = config.currentPlatform;
    if (platform === FBInstant) void this.askForNotifications();
  }

  override onDestroy(): void {
    this.#eventGameManager?.remove(null, null, this);
    for (const name of ['ViralModule', 'RoomScreenshotModule', 'GroupSubscribeModule'] as const)
      service(name).setController(null);
  }

  handleTakePhotoClick(): void {
    void this.runAlone(ACTIONS.SHOW_PHOTO_CAPTURE_WINDOW);
  }
  handleFriendsButtonClick(): void {
    void this.runAlone(ACTIONS.SHOW_FRIENDS_WINDOW);
  }
  handleGroupSubscribeButtonClick(): void {
    void this.runAlone(ACTIONS.SHOW_GROUP_SUBSCRIPTION_WINDOW);
  }

  /** Ignores a second tap while the window is still coming. */
  private async runAlone(action: ActionId): Promise<void> {
    if (this.#isActionRunning) return;
    this.#isActionRunning = true;
    await runAction(action);
    this.#isActionRunning = false;
  }

  private async setUpPhotosAndGroup(): Promise<void> {
    const { screenshotController, groupSubscriptionController } = this;
    if (screenshotController) service('RoomScreenshotModule').setController(screenshotController);
    if (groupSubscriptionController)
      service('GroupSubscribeModule').setController(groupSubscriptionController);
  }

  private async setUpFriends(): Promise<void> {
    const friends = service('ViralModule');
    if (this.viralController) friends.setController(this.viralController);
    if (!friends.isAvailable()) return;
    await friends.requestMessages();
    await friends.requestUsersIfNeeded();
    await friends.requestLimits();
    friends.checkWindowAutoShow();
  }

  private async setUpSupport(): Promise<void> {
    const support = service('SupportModule');
    if (support.isAvailable()) await support.requestMessages();
  }

  /** A player who doesn't want notifications plays on without them. */
  private async askForNotifications(): Promise<void> {
    try {
      const notifications = service('NotificationAdapter');
      if (await notifications?.canSubscribe()) await notifications?.subscribe();
    } catch (error) {
      console.debug('Cannot subscribe to notifications:', error);
    }
  }
}
