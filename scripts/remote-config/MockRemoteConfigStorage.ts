import type { RemoteValues } from './RemoteConfigValueType';

/** Holds fixed values, for a game that fetches no remote ones. Not used yet. */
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
