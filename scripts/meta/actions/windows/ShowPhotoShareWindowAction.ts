import type { WindowComponent } from '@quorvane/playrig';
import type { Texture } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { service } from '#scripts/common/services';
import type { RoomScreenshotModule } from '../../modules/social/RoomScreenshotModule';
import { PhotoShareWindowLayoutComponent } from '../../windows/photo/PhotoShareWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowPhotoShareWindowActionOptions extends BaseWindowActionOptions {
  module: Pick<RoomScreenshotModule, 'getRewardAmount'>;
  screenshot: Texture;
  /** Text key of the message that is shared with the photo. */
  shareLabel?: TextKey;
  shareUrl?: string;
  /** The game's id at the social network. */
  appId?: string;
}

/** Shows the photo that was taken. The player is paid for sharing it. */
export class ShowPhotoShareWindowAction extends BaseWindowAction<ShowPhotoShareWindowActionOptions> {
  static readonly CALLER_SHARE = 'share';
  static readonly CALLER_GIVE_REWARD = 'giveReward';

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', PhotoShareWindowLayoutComponent);
    if (!layout) return;
    layout.setScreenshot(this.options.screenshot);
    layout.rewardAmount = this.options.module.getRewardAmount();
    layout.events.on(PhotoShareWindowLayoutComponent.EVENT_SHARE, async () => {
      try {
        await this.share();
      } finally {
        await this.closeWindow(window);
      }
    });
  }

  /** Pays only for a photo that was shared. */
  private async share(): Promise<void> {
    const { screenshot: image, shareLabel, shareUrl: url, appId } = this.options;
    const message = shareLabel ? service('languageHelper').get(shareLabel) : '';
    const { CALLER_SHARE, CALLER_GIVE_REWARD } = ShowPhotoShareWindowAction;
    let isShared = false;
    const onShared = (): void => {
      isShared = true;
    };
    await this.caller?.run(CALLER_SHARE, { image, message, url, appId, onShared });
    if (isShared) await this.caller?.run(CALLER_GIVE_REWARD);
  }
}
