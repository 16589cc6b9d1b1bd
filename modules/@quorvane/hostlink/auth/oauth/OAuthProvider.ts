import { AuthPayload } from '../AuthPayload';
import { AuthProvider } from '../AuthProvider';
import type { OAuthClient, OAuthData, OAuthDataStorage } from './OAuthClient';

interface Options {
  client: OAuthClient;
  /** Logs in at the outside provider for every sign-in and stores nothing. */
  strictMode?: boolean;
  /** Required unless `strictMode` is set. */
  storage?: OAuthDataStorage;
}

/** Signs in with an outside provider and reuses the stored result until the player signs out. */
export class OAuthProvider extends AuthProvider {
  private readonly client: OAuthClient;
  private readonly strictMode: boolean;
  private readonly storage: OAuthDataStorage | undefined;

  constructor({ client, strictMode = false, storage }: Options) {
    super();
    this.client = client;
    this.strictMode = strictMode;
    this.storage = storage;
  }

  override getType(): string {
    return this.client.getServiceName();
  }

  override async init(): Promise<void> {
    await this.client.init();
  }

  override async signIn(): Promise<AuthPayload> {
    const { userId, identityToken } = this.strictMode ? await this.client.login() : await this.loadOrLogin();
    return new AuthPayload({ type: this.getType(), userId, payload: { identityToken } });
  }

  override async signOut(): Promise<void> {
    await this.storage?.setData(this.getType(), null);
    await this.client.logout();
  }

  private async loadOrLogin(): Promise<OAuthData> {
    if (!this.storage) throw new Error('Storage is missing');
    const saved = await this.storage.getData(this.getType());
    if (saved) return saved;
    const data = await this.client.login();
    await this.storage.setData(this.getType(), data);
    return data;
  }
}
