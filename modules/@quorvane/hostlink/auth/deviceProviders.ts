// Who plays, as the phone itself knows him.

import { nativeBridge } from '../bridge';
import { AuthPayload } from './AuthPayload';
import { AuthProvider } from './AuthProvider';

/** Whoever holds the phone. */
export class DeviceAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'device';

  override async signIn(): Promise<AuthPayload> {
    const { id } = await nativeBridge.Device.getDeviceId();
    // All players without one would share an account.
    if (!id) throw new Error('This phone has no id');
    return new AuthPayload({ type: this.getType(), userId: id });
  }
}

export class GooglePlayGamesAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'googlePlayGames';

  override async init(): Promise<void> {
    await nativeBridge.GooglePlayGames.init();
  }

  override async signIn(): Promise<AuthPayload> {
    const { userId } = await nativeBridge.GooglePlayGames.signIn();
    if (!userId) throw new Error('Nobody is signed in to the games service');
    return new AuthPayload({ type: this.getType(), userId });
  }
}

interface LocalAuthOptions {
  userIdGetter?: { get(): string | Promise<string> };
}

/** A player whose id the game names itself. */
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
