import type { RemoteValues } from './RemoteConfigValueType';

/** Holds fixed values where no remote ones are fetched. */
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
