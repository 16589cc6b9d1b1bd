// Sign-in with the portal's account, optionally with a dialog for players who aren't signed in.

import { type MicrosoftStartUser, microsoftStartKit } from '../../portals';
import { AuthPayload } from '../AuthPayload';
import { AuthProvider } from '../AuthProvider';

/** Signs in with the player's account on the portal. */
export class MicrosoftStartAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'ms-start';

  private readonly authPayloadType: string;

  constructor({ authPayloadType }: { authPayloadType?: string | null } = {}) {
    super();
    this.authPayloadType = authPayloadType ?? MicrosoftStartAuthProvider.PROVIDER_TYPE;
  }

  override async signIn(): Promise<AuthPayload> {
    const user = await this._getUser();
    if (!user?.playerId) throw new Error('User not signed in.');
    return new AuthPayload({
      type: this.authPayloadType,
      userId: user.playerId,
      payload: { ...user },
      ref: microsoftStartKit().getEntryPointInfo(),
    });
  }

  protected async _getUser(): Promise<MicrosoftStartUser | null | undefined> {
    try {
      return await microsoftStartKit().getSignedInUserAsync();
    } catch (error) {
      console.error('MicrosoftStartAuthProvider::signIn', error);
      return null;
    }
  }
}

/** Opens the portal's sign-in dialog for players who aren't signed in. */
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
