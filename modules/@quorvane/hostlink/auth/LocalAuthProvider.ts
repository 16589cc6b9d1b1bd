import { AuthPayload } from './AuthPayload';
import { AuthProvider } from './AuthProvider';

interface Options {
  userIdGetter?: { get(): string | Promise<string> };
}

/** A player whose id the game names itself. */
export class LocalAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE: string = 'local';

  private readonly userIdGetter: Options['userIdGetter'];

  constructor({ userIdGetter }: Options = {}) {
    super();
    this.userIdGetter = userIdGetter;
  }

  override async signIn(): Promise<AuthPayload> {
    const userId = this.userIdGetter ? await this.userIdGetter.get() : '1';
    return new AuthPayload({ type: this.getType(), userId });
  }
}
