import {
  GETTERS_MAP,
  type RemoteConfigSource,
  type RemoteConfigValueType,
  type RemoteValues,
} from './RemoteConfigValueType';

/** Reads a fixed set of remote values. */
export class SchemaRemoteConfigValuesExtractor {
  private readonly schema: Record<string, RemoteConfigValueType>;

  constructor({ schema }: { schema: Record<string, RemoteConfigValueType> }) {
    this.schema = schema;
  }

  async extract(remoteConfig: RemoteConfigSource): Promise<RemoteValues> {
    const values: RemoteValues = {};
    for (const [key, type] of Object.entries(this.schema)) {
      values[key] = (await remoteConfig[GETTERS_MAP[type]](key)).value;
    }
    return values;
  }
}
