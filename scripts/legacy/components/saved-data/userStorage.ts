import type { Patience } from '@quorvane/hostlink';
import { system } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { hash } from '../services/ids';
import { dataVersion, migrate } from './migration/migrate';
import type { LoadResult } from './RecordCore';
import { RecordLanguage } from './RecordLanguage';
import type { ErrorRecord, SavedData, StoredRecord } from './SavedData';

interface Loaded {
  newUser: boolean;
  backendAvail: boolean;
  isNewUserData: boolean;
  data: SavedData;
}

/** Owns the player's saved data for the whole run of the game. Nobody else reads or changes the record. */
export class UserStorage extends RecordLanguage {
  /** A record that could not be loaded leaves the game without one, so that nothing is written over it. */
  async load(patience?: Patience): Promise<Loaded> {
    const { isNew, isNewUserData, backendAvail, data }: LoadResult = await this.keeper.load(true, patience);
    if (!data) throw new Error('No player record was loaded');
    this.take(data);
    this.isLoaded = true;
    return { newUser: isNew, backendAvail, data: this.data, isNewUserData };
  }

  /** Starts the player anew. False after a conflict, when the record stays as it was. */
  async reset(reload = false): Promise<boolean> {
    const isReset = await this.inOneSave(async () => {
      const result = await this.keeper.reset(this.data);
      if (this.isConflict(result)) return false;
      this.take(result.data ?? {});
      // The first experience of the new start counts from here.
      this.checkResourcesDepends(false);
      return true;
    });
    if (!isReset) return false;
    await this.saved();
    if (reload && !system.isNative && typeof location !== 'undefined') system.restart();
    return true;
  }

  delete(): Promise<unknown> {
    return this.keeper.delete();
  }

  /** Ends when a record that is too old to be converted has been replaced; start-up should wait for it. */
  async checkMigration(): Promise<void> {
    const version = Number(this.getParam('lastMigrationNumber') ?? 0);
    if (version >= dataVersion) return;
    if (version > 0 && migrate(this, version) === 'too old' && !(await this.replace())) return;
    this.setParam('lastMigrationNumber', dataVersion);
  }

  getRemoteConfig(key: string): unknown {
    return this.remoteConfigMap()[key];
  }

  setRemoteConfig(key: string, value: unknown, save = true): void {
    this.data.remoteConfig = JSON.stringify({ ...this.remoteConfigMap(), [key]: value });
    if (save) this.save();
  }

  getErrors(): Record<string, ErrorRecord> {
    return this.section('errors');
  }

  getError(message: unknown, source: unknown, line: unknown): ErrorRecord | false {
    return this.getErrors()[errorKey(message, source, line)] ?? false;
  }

  /** Counts an error. Before the record is loaded it is only counted: a second error would help nobody. */
  setError(message: unknown, source: unknown, line: unknown, save = true): ErrorRecord {
    const key = errorKey(message, source, line);
    const text = String(message).slice(0, 200);
    const known = this.getErrors()[key] ?? { hash: key, message: text, source, lineNo: line, count: 0 };
    const error = Object.assign(known, { count: known.count + 1, lastTime: new Date() });
    this.getErrors()[key] = error;
    if (save && this.isLoaded) this.save();
    return error;
  }

  /** A failure is made up for at the next start. */
  private async replace(): Promise<boolean> {
    try {
      return await this.reset();
    } catch (error) {
      console.error('The record is too old and could not be replaced:', error);
      return false;
    }
  }

  private take(data: SavedData): void {
    Object.assign(this.data, data);
    if (!this.data.id) console.error('INVALID USER ID');
  }

  private remoteConfigMap(): StoredRecord {
    const { remoteConfig } = this.data;
    if (typeof remoteConfig !== 'string') return remoteConfig ?? {};
    try {
      return JSON.parse(remoteConfig) ?? {};
    } catch (error) {
      console.error('invalid remote config:', remoteConfig, error);
      return {};
    }
  }
}

const errorKey = (...parts: unknown[]): string => hash(parts.map(String).join(''));

export const userStorage = new UserStorage();

if (!config.isProduction) {
  const page = globalThis as { debug?: object };
  page.debug = { ...page.debug, userStorage };
}

declare module '#scripts/common/services' {
  interface Services {
    userStorage: UserStorage;
  }
}
