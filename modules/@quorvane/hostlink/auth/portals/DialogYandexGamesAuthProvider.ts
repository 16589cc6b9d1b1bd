import { AuthPayload } from '../AuthPayload';
import { YandexGamesAuthProvider, type YandexGamesOptions } from './YandexGamesAuthProvider';

/** Asks the portal to sign in players who are not. */
export class DialogYandexGamesAuthProvider extends YandexGamesAuthProvider {
  static override readonly PROVIDER_TYPE: string = 'yandex-games-dialog';

  /** Whether the results carry the dialog's type. */
  private readonly dialogAuthType: boolean;

  constructor({ dialogAuthType = false, ...options }: YandexGamesOptions & { dialogAuthType?: boolean }) {
    super({ ...options, requireAuth: options.requireAuth ?? false });
    this.dialogAuthType = dialogAuthType;
  }

  protected override async _signInAnonymous(): Promise<AuthPayload> {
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
