import { type BridgeRecord, nativeBridge } from '../bridge';
import type { IRemoteConfig, RemoteConfigValue } from './IRemoteConfig';

/** Reads the values that the phone's own service fetches. */
export class NativeRemoteConfig implements IRemoteConfig {
  private readonly options: BridgeRecord;

  /** The options are passed to the phone unchanged; they include `fetchInterval` and `defaults`. */
  constructor(options: BridgeRecord = {}) {
    this.options = options;
  }

  init(): Promise<void> {
    return nativeBridge.RemoteConfig.init(this.options);
  }

  fetch(): Promise<void> {
    return nativeBridge.RemoteConfig.fetch();
  }

  getBoolean(key: string): Promise<RemoteConfigValue> {
    return nativeBridge.RemoteConfig.getBoolean(key);
  }

  getInteger(key: string): Promise<RemoteConfigValue> {
    return nativeBridge.RemoteConfig.getInteger(key);
  }

  getDouble(key: string): Promise<RemoteConfigValue> {
    return nativeBridge.RemoteConfig.getDouble(key);
  }

  getString(key: string): Promise<RemoteConfigValue> {
    return nativeBridge.RemoteConfig.getString(key);
  }

  async getJSON(_key: string): Promise<RemoteConfigValue> {
    throw new Error('Method getJSON not implemented');
  }
}
