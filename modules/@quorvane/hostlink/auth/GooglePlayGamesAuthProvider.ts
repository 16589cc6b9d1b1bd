import { nativeBridge } from '../bridge';
import { AuthPayload } from './AuthPayload';
import { AuthProvider } from './AuthProvider';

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
