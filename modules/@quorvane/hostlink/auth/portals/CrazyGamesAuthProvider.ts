// Sign-in with the portal's account, optionally with a dialog for players who aren't signed in.

import type { CrazyGamesPlatformSDK, PortalUser } from '../../portals';
import { AuthPayload } from '../AuthPayload';
import { AuthProvider } from '../AuthProvider';

export interface CrazyGamesOptions {
  sdk: CrazyGamesPlatformSDK;
  /** Whether players who aren't signed in on the portal are refused. */
  requireAuth?: boolean | null;
  /** What `getType` returns instead of the class's own type. */
  providerType?: string;
}

/** Signs in with the player's account on the portal. */
export class CrazyGamesAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'crazy-games';
  static readonly AUTH_PAYLOAD_TYPE = 'crazy-games';
  /** The portal's player has changed while the game runs, and the SDK has the new one. No arguments. */
  static readonly EVENT_LOGIN_USER_CHANGED = 'CrazyGamesAuthProvider.LoginUserChanged';

  protected readonly sdk: CrazyGamesPlatformSDK;
  private readonly requireAuth: boolean;
  private readonly providerType: string | undefined;

  constructor({ sdk, requireAuth, providerType }: CrazyGamesOptions) {
    super();
    this.sdk = sdk;
    this.requireAuth = requireAuth ?? true;
    this.providerType = providerType;
  }

  override getType(): string {
    return this.providerType || super.getType();
  }

  override async init(): Promise<void> {
    await super.init();
    const report = (error: unknown): void =>
      console.error('Cannot handle the change of player on the portal:', error);
    // Called in this order: the game's player changes first, then the event reports it.
    this.sdk.addAuthListener((user) => void this.changePlayer(user).catch(report));
    this.sdk.addAuthListener((user) => {
      this.events.emit(AuthProvider.EVENT_AUTH_STATUS_UPDATE, user).catch(report);
    });
  }

  override async signIn(): Promise<AuthPayload> {
    this.debug('signIn');
    await this.sdk.initPlayer();
    const isAuthorized = this.sdk.isAuthorized();
    this.debug('signIn', isAuthorized);
    if (isAuthorized) return this._createAuthPayload();
    if (this.requireAuth) throw new Error('Not user id');
    return this._signInAnonymous();
  }

  protected _signInAnonymous(): Promise<AuthPayload> {
    return this._createAuthPayload();
  }

  protected async _createAuthPayload(extra: Record<string, unknown> = {}): Promise<AuthPayload> {
    const claims = await this.sdk.getUserAuthDataFromApi();
    const userId = typeof claims?.['userId'] === 'string' ? claims['userId'] : '';
    // Only a guest has no id. A player with an account must not get the guest's game.
    if (!userId && this.sdk.isAuthorized())
      throw new Error('The portal returned no valid id for the signed-in player');
    const authorization = new AuthPayload({
      type: CrazyGamesAuthProvider.AUTH_PAYLOAD_TYPE,
      userId,
      payload: { ...claims, ...extra },
      ref: {},
    });
    this.debug('_createAuthPayload', authorization.type);
    return authorization;
  }

  /** Puts the player into the page's address, for `getUserDataFromLocation` after a reload. */
  private async changePlayer(user: PortalUser): Promise<void> {
    location.hash = encodeURIComponent(JSON.stringify(user));
    // Without `true`, the SDK would keep the former player.
    await this.sdk.initPlayer(user, true);
    await this.events.emit(CrazyGamesAuthProvider.EVENT_LOGIN_USER_CHANGED);
  }

  /** Must never log the payload, which proves who the player is. */
  private debug(step: string, ...details: unknown[]): void {
    if (this.sdk.debug) console.debug(`CrazyGamesAuthProvider::${step}`, ...details);
  }
}

/** Opens the portal's sign-in dialog for players who aren't signed in. */
export class DialogCrazyGamesAuthProvider extends CrazyGamesAuthProvider {
  static override readonly PROVIDER_TYPE: string = 'crazy-games-dialog';

  /** Whether sign-ins have this class's type instead of the plain provider's. */
  private readonly dialogAuthType: boolean;

  constructor({ dialogAuthType = false, ...options }: CrazyGamesOptions & { dialogAuthType?: boolean }) {
    super({ ...options, requireAuth: options.requireAuth ?? false });
    this.dialogAuthType = dialogAuthType;
  }

  protected override async _signInAnonymous(): Promise<AuthPayload> {
    // The backend also gets the guest's sign-in.
    const prevAuthPayload = await super._createAuthPayload();
    await this.sdk.initPlayer(await this.sdk.openAuthDialog());
    return this._createAuthPayload({ prevAuthPayload });
  }

  protected override async _createAuthPayload(extra?: Record<string, unknown>): Promise<AuthPayload> {
    const plain = await super._createAuthPayload(extra);
    if (!this.dialogAuthType) return plain;
    return new AuthPayload({ ...plain.serialize(), type: DialogCrazyGamesAuthProvider.PROVIDER_TYPE });
  }
}
