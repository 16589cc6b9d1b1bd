// Sign-ins that the phone or the game itself provides.

import { nativeBridge } from '../bridge';
import { AuthPayload } from './AuthPayload';
import { AuthProvider } from './AuthProvider';

/** Signs in with the phone's id. */
export class DeviceAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'device';

  override async signIn(): Promise<AuthPayload> {
    const { id } = await nativeBridge.Device.getDeviceId();
    // Otherwise all players without an id would share one account.
    if (!id) throw new Error('The phone returned no device id');
    return new AuthPayload({ type: this.getType(), userId: id });
  }
}

export class GooglePlayGamesAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'googlePlayGames';

  override async init(): Promise<void> {
    await nativeBridge.GooglePlayGames.init();
  }

  override async signIn(): Promise<AuthPayload> {
    const { userId, payload } = await nativeBridge.GooglePlayGames.signIn();
    if (!userId) throw new Error('Google Play Games returned no user id');
    return new AuthPayload({ type: this.getType(), userId, payload });
  }
}

interface LocalAuthOptions {
  /** Without it, every player has the id "1". */
  userIdGetter?: { get(): string | Promise<string> };
}

/** Signs in with an id that the game itself provides. */
export class LocalAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'local';

  private readonly userIdGetter: LocalAuthOptions['userIdGetter'];

  constructor({ userIdGetter }: LocalAuthOptions = {}) {
    super();
    this.userIdGetter = userIdGetter;
  }

  override async signIn(): Promise<AuthPayload> {
    const userId = this.userIdGetter ? await this.userIdGetter.get() : '1';
    return new AuthPayload({ type: this.getType(), userId });
  }
}
