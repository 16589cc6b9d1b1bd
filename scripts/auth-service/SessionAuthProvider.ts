import { EventEmitter } from '@quorvane/corebits';
import { readDeviceRecords, writeDeviceRecords } from '#scripts/data-storage/deviceRecords';
import { hash } from '#scripts/legacy/components/services/ids';
import type { Authorization } from './Authorization';

/** An identity without an account, kept on the device until the player signs out. Not used yet. */
export class SessionAuthProvider {
  static readonly PROVIDER_TYPE = 'session';

  /** Emits nothing. `AuthService` expects it of every provider, as well as `init`. */
  readonly events = new EventEmitter();
  /** The key under which the device stores the player's id. */
  private readonly storageKey: string;

  constructor({ id }: { id: string }) {
    this.storageKey = id;
  }

  getType(): string {
    return SessionAuthProvider.PROVIDER_TYPE;
  }

  async init(): Promise<void> {}

  async signIn(): Promise<Authorization> {
    const storedId = readDeviceRecords()[this.storageKey];
    const userId = typeof storedId === 'string' && storedId ? storedId : this.generateUserId();
    if (userId !== storedId) writeDeviceRecords({ [this.storageKey]: userId });
    return { type: this.getType(), userId };
  }

  async signOut(): Promise<void> {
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
