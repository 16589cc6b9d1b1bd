import { system } from '@quorvane/stage';
import { BaseSingleAuthHandler } from './BaseSingleAuthHandler';

/** The game starts over for whoever signs in next. */
export class WebReloadGamePayloadHandler extends BaseSingleAuthHandler {
  override async onSignOut(): Promise<void> {
    system.restart();
  }
}
