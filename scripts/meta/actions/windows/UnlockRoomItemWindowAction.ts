import type { AdService } from '@quorvane/hostlink';
import type { WindowComponent } from '@quorvane/playrig';
import type { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { Rewarded } from '#scripts/configs/constants/AdPlacements';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RoomItemDefinition } from '#scripts/configs/meta/roomRecord';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { UnlockRoomItemWindowLayoutComponent } from '../../windows/rooms/UnlockRoomItemWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface UnlockRoomItemWindowActionOptions extends BaseWindowActionOptions {
  config: Pick<typeof config, 'general'>;
  roomItemConfig: RoomItemDefinition;
  userStorage: Pick<UserStorage, 'addRoomUnlockedItem' | 'getCurrentRoom' | 'takeResource'>;
  adService: Pick<AdService, 'hasAd'>;
  windowsHelper: BaseWindowActionOptions['windowsHelper'] & Pick<WindowsHelper, 'lockInterfaceShowing'>;
}

const { EVENT_UNLOCK_WITH_ADS, EVENT_UNLOCK_WITH_CRYSTALS } = UnlockRoomItemWindowLayoutComponent;

/** Lets the player unlock a piece of furniture for a price or by watching an ad. */
export class UnlockRoomItemWindowAction extends BaseWindowAction<UnlockRoomItemWindowActionOptions> {
  static readonly CALLER_NO_RESOURCE = 'noResource';

  /** A payment or an ad is under way, or the item has been unlocked. */
  private isUnlocking = false;

  protected override _configureWindow(window: WindowComponent): void {
    const { roomItemConfig, windowsHelper } = this.options;
    const layout = window.getLayout('content', UnlockRoomItemWindowLayoutComponent);
    // The action that opened the window still needs the room without the interface.
    windowsHelper.lockInterfaceShowing();
    window.events.on(EVENT_UNLOCK_WITH_CRYSTALS, () => this.unlockOnce(() => this.pay(window)));
    window.events.on(EVENT_UNLOCK_WITH_ADS, () => this.unlockOnce(() => this.watch(window, layout)));
    layout?.setIcon(roomItemConfig.configId);
    layout?.setContent(this.content);
  }

  private get content() {
    return { itemConfig: this.options.roomItemConfig, hasAd: this.options.adService.hasAd() };
  }

  /** Two quick taps pay once; one that leads to nothing can be repeated. */
  private async unlockOnce(serve: () => Promise<boolean>): Promise<void> {
    if (this.isUnlocking) return;
    this.isUnlocking = true;
    try {
      this.isUnlocking = await serve();
    } catch (error) {
      this.isUnlocking = false;
      throw error;
    }
  }

  private async pay(window: WindowComponent): Promise<boolean> {
    const { config, roomItemConfig, userStorage } = this.options;
    const { configId: sourceId, unlockCost: price, unlockResource: resource } = roomItemConfig;
    const name = String(config.general.resources[resource]);
    const source = `unlockRoomItemWithResource${name.charAt(0).toUpperCase()}${name.slice(1)}`;
    if (!userStorage.takeResource(resource, price, { source, sourceId })) {
      await this.caller?.run(UnlockRoomItemWindowAction.CALLER_NO_RESOURCE, { resource, price });
      return false;
    }
    this.unlock(resource);
    await this.closeWindow(window);
    return true;
  }

  private async watch(
    window: WindowComponent,
    layout: UnlockRoomItemWindowLayoutComponent | null,
  ): Promise<boolean> {
    // When the ad has ended, the player may be in another one.
    const room = this.options.userStorage.getCurrentRoom();
    if (!(await this.showAd())) {
      if (layout?.isValid) layout.updateContent(this.content);
      return false;
    }
    this.unlock(resourcesEnum.advertising, room);
    await this.closeWindow(window);
    return true;
  }

  private async showAd(): Promise<boolean> {
    const { adService, roomItemConfig, actionManager } = this.options;
    if (!adService.hasAd()) return false;
    const adOptions = { placement: { main: Rewarded.RoomItem }, data: { itemId: roomItemConfig.configId } };
    try {
      await actionManager.run(ACTIONS.SHOW_REWARDED_AD, adOptions);
      return true;
    } catch (error) {
      console.warn('The rewarded ad was not shown:', error);
      return false;
    }
  }

  private unlock(unlockedByResourceId: number, { uid } = this.options.userStorage.getCurrentRoom()): void {
    const { roomItemConfig, userStorage } = this.options;
    userStorage.addRoomUnlockedItem(uid, roomItemConfig.configId, { unlockedByResourceId });
  }
}
