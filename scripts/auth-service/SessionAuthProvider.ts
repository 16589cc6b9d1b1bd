import { AuthPayload, AuthProvider } from '@quorvane/hostlink';
import { readDeviceRecords, writeDeviceRecords } from '#scripts/data-storage/deviceRecords';
import { hash } from '#scripts/legacy/components/services/ids';

/** An identity without an account, kept on the device until the player signs out. Not used yet. */
export class SessionAuthProvider extends AuthProvider {
  static override readonly PROVIDER_TYPE = 'session';

  /** The key under which the device stores the player's id. */
  private readonly storageKey: string;

  constructor({ id }: { id: string }) {
    super();
    this.storageKey = id;
  }

  override async signIn(): Promise<AuthPayload> {
    const storedId = readDeviceRecords()[this.storageKey];
    const userId = typeof storedId === 'string' && storedId ? storedId : this.generateUserId();
    if (userId !== storedId) writeDeviceRecords({ [this.storageKey]: userId });
    return new AuthPayload({ type: this.getType(), userId });
  }

  override async signOut(): Promise<void> {
    writeDeviceRecords({ [this.storageKey]: undefined });
  }

  /**
   * Returns 64 hexadecimal digits. They must be impossible to guess, as anyone who knows them can play as
   * this player.
   */
  generateUserId(): string {
    return hash([Date.now(), ...crypto.getRandomValues(new Uint32Array(8))].join());
  }
}
