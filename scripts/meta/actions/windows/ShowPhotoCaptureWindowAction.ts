import { WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import type { RoomScreenshotModule } from '../../modules/social/RoomScreenshotModule';
import { PhotoCaptureWindowLayoutComponent } from '../../windows/photo/PhotoCaptureWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowPhotoCaptureWindowActionOptions extends BaseWindowActionOptions {
  module: Pick<RoomScreenshotModule, 'getRewardAmount'>;
}

/** Lets the player take a photo of the room, with its people or without. */
export class ShowPhotoCaptureWindowAction extends BaseWindowAction<ShowPhotoCaptureWindowActionOptions> {
  static readonly CALLER_TOGGLE_CHARACTERS = 'toggleCharacters';
  static readonly CALLER_TAKE_PHOTO = 'takePhoto';

  protected override _configureWindow(window: WindowComponent): void {
    const { CALLER_TAKE_PHOTO } = ShowPhotoCaptureWindowAction;
    const { EVENT_TAKE_PHOTO, EVENT_TOGGLE_CHARACTERS } = PhotoCaptureWindowLayoutComponent;
    window.events.once(WindowComponent.EVENT_HIDDEN, () => this.toggleCharacters(true));
    const layout = window.getLayout('content', PhotoCaptureWindowLayoutComponent);
    if (!layout) return;
    layout.rewardAmount = this.options.module.getRewardAmount();
    layout.events.on(EVENT_TOGGLE_CHARACTERS, (show: boolean) => {
      this.toggleCharacters(show).catch(reportError);
    });
    layout.events.on(EVENT_TAKE_PHOTO, async () => {
      await this.caller?.run(CALLER_TAKE_PHOTO);
      await this.closeWindow(window);
    });
  }

  private async toggleCharacters(show: boolean): Promise<void> {
    await this.caller?.run(ShowPhotoCaptureWindowAction.CALLER_TOGGLE_CHARACTERS, { show });
  }
}
