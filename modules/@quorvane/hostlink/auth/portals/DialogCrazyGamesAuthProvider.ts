import { AuthPayload } from '../AuthPayload';
import { CrazyGamesAuthProvider, type CrazyGamesOptions } from './CrazyGamesAuthProvider';

/** Asks the portal to sign in players who are not. */
export class DialogCrazyGamesAuthProvider extends CrazyGamesAuthProvider {
  static override readonly PROVIDER_TYPE: string = 'crazy-games-dialog';

  /** Whether the results carry the dialog's type. */
  private readonly dialogAuthType: boolean;

  constructor({ dialogAuthType = false, ...options }: CrazyGamesOptions & { dialogAuthType?: boolean }) {
    super({ ...options, requireAuth: options.requireAuth ?? false });
    this.dialogAuthType = dialogAuthType;
  }

  protected override async _signInAnonymous(): Promise<AuthPayload> {
    const prevAuthPayload = await super._createAuthPayload();
    await this.sdk.initPlayer(await this.sdk.openAuthDialog());
    return this._createAuthPayload({ prevAuthPayload });
  }

  protected override async _createAuthPayload(extra?: Record<string, unknown>): Promise<AuthPayload> {
    const { userId, payload, ...plain } = await super._createAuthPayload(extra);
    const type = this.dialogAuthType ? DialogCrazyGamesAuthProvider.PROVIDER_TYPE : plain.type;
    return new AuthPayload({ ...plain, type, userId, payload });
  }
}
