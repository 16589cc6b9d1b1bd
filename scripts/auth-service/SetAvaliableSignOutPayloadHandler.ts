import { sdks } from '#scripts/sdks/sdks';
import { BaseSingleAuthHandler } from './BaseSingleAuthHandler';

/** Offers signing out while somebody is signed in. */
export class SetAvaliableSignOutPayloadHandler extends BaseSingleAuthHandler {
  override async onSignIn(): Promise<void> {
    sdks.social.setIsAvalibleSignOut(true);
  }
  override async onSignOut(): Promise<void> {
    sdks.social.setIsAvalibleSignOut(false);
  }
}
