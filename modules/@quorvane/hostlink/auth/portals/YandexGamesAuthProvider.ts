// Sign-in with the portal's account, optionally with a dialog for players who aren't signed in.

import type { YandexGamesPlatformSDK } from '../../portals';
import { AuthPayload } from '../AuthPayload';
import { AuthProvider } from '../AuthProvider';

export interface YandexGamesOptions {
  sdk: YandexGamesPlatformSDK;
  /** Whether players who aren't signed in on the portal are refused. */
  requireAuth?: boolean | null;
  /** What `getType` returns: by default "yandex-games", also for the provider with the dialog. */
  providerType?: string;
}

/** Signs in with the player's account on the portal, using data that the portal has signed. */
export class YandexGamesAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'yandex-games';
  static readonly AUTH_PAYLOAD_TYPE = 'yandex-games';

  protected readonly sdk: YandexGamesPlatformSDK;
  private readonly requireAuth: boolean;
  private readonly providerType: string;

  constructor({ sdk, requireAuth, providerType }: YandexGamesOptions) {
    super();
    this.sdk = sdk;
    this.requireAuth = requireAuth ?? true;
    this.providerType = providerType || YandexGamesAuthProvider.PROVIDER_TYPE;
  }

  override getType(): string {
    return this.providerType;
  }

  override async signIn(): Promise<AuthPayload> {
    await this.sdk.initPlayer();
    if (this.sdk.isAuthorized()) return this._createAuthPayload();
    if (this.requireAuth) throw new Error('Not user id');
    return this._signInAnonymous();
  }

  protected async _signInAnonymous(): Promise<AuthPayload> {
    return this._createAuthPayload();
  }

  protected _createAuthPayload(extra: Record<string, unknown> = {}): AuthPayload {
    return new AuthPayload({
      type: YandexGamesAuthProvider.AUTH_PAYLOAD_TYPE,
      userId: this.sdk.getPlayerID(),
      payload: { signature: this.sdk.getSignature(), ...extra },
    });
  }
}

/** Opens the portal's sign-in dialog for players who aren't signed in. */
export class DialogYandexGamesAuthProvider extends YandexGamesAuthProvider {
  static override readonly PROVIDER_TYPE: string = 'yandex-games-dialog';

  /** Whether sign-ins have this class's type instead of the plain provider's. */
  private readonly dialogAuthType: boolean;

  constructor({ dialogAuthType = false, ...options }: YandexGamesOptions & { dialogAuthType?: boolean }) {
    super({ ...options, requireAuth: options.requireAuth ?? false });
    this.dialogAuthType = dialogAuthType;
  }

  protected override async _signInAnonymous(): Promise<AuthPayload> {
    // The backend also gets the guest's sign-in.
    const prevAuthPayload = super._createAuthPayload();
    await this.sdk.openAuthDialog();
    await this.sdk.initPlayer();
    return this._createAuthPayload({ prevAuthPayload });
  }

  protected override _createAuthPayload(extra?: Record<string, unknown>): AuthPayload {
    const plain = super._createAuthPayload(extra);
    if (!this.dialogAuthType) return plain;
    return new AuthPayload({ ...plain.serialize(), type: DialogYandexGamesAuthProvider.PROVIDER_TYPE });
  }
}
