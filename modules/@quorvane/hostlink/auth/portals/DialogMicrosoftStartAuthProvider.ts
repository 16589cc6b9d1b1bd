import { type MicrosoftStartUser, microsoftStartKit } from '../../portals';
import { MicrosoftStartAuthProvider } from './MicrosoftStartAuthProvider';

/** Asks the portal to sign in players who are not. */
export class DialogMicrosoftStartAuthProvider extends MicrosoftStartAuthProvider {
  static override readonly PROVIDER_TYPE: string = 'ms-start-dialog';

  protected override async _getUser(): Promise<MicrosoftStartUser | null | undefined> {
    try {
      const user = await microsoftStartKit()
        .getSignedInUserAsync()
        .catch(() => null);
      return user?.playerId ? user : await microsoftStartKit().signInAsync();
    } catch (error) {
      console.error('DialogMicrosoftStartAuthProvider::signIn', error);
      return null;
    }
  }
}
