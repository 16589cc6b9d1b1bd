import { EventEmitter } from '@quorvane/corebits';
import { AuthPayload } from './AuthPayload';

/** One way to sign in. The base class signs in without a user id. */
export class AuthProvider {
  static readonly PROVIDER_TYPE: string = 'unknown';
  /** Another user has signed in at the outside service, which sends its data about that user. */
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
