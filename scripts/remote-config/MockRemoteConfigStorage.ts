import type { RemoteValues } from './RemoteConfigValueType';

/** Fixed values, where nothing is fetched. */
export class MockRemoteConfigStorage {
  private readonly defaults: RemoteValues;

  constructor({ defaults }: { defaults: RemoteValues }) {
    this.defaults = defaults;
  }

  async sync(): Promise<void> {}

  getConfig(): RemoteValues {
    return this.defaults;
  }
}
