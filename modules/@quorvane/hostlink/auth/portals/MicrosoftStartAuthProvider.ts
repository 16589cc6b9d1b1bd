import { type MicrosoftStartUser, microsoftStartKit } from '../../portals';
import { AuthPayload } from '../AuthPayload';
import { AuthProvider } from '../AuthProvider';

/** Whoever is signed in on the portal. */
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
