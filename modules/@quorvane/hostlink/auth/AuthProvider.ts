import { EventEmitter } from '@quorvane/corebits';
import { AuthPayload } from './AuthPayload';

/** One way to sign in. The base knows nobody. */
export class AuthProvider {
  static readonly PROVIDER_TYPE: string = 'unknown';
  /** The outside service says that somebody else is signed in there now. */
  static readonly EVENT_AUTH_STATUS_UPDATE = 'authStatusUpdate';

  readonly events = new EventEmitter();

  getType(): string {
    return (this.constructor as typeof AuthProvider).PROVIDER_TYPE;
  }

  async init(): Promise<void> {}

  async signIn(): Promise<AuthPayload> {
    return new AuthPayload({ type: this.getType() });
  }

  async signOut(): Promise<void> {}
}
