import type { IRemoteConfig } from '@quorvane/hostlink';
import { MetaCondition } from '../MetaCondition';

const GETTERS = {
  string: 'getString',
  integer: 'getInteger',
  double: 'getDouble',
  boolean: 'getBoolean',
} as const;

type Getter = (typeof GETTERS)[keyof typeof GETTERS];

interface Options {
  remoteConfig: Pick<IRemoteConfig, Getter>;
  key: string;
  valueType: keyof typeof GETTERS;
  valueEqual: unknown;
}

/** A remote value is what it should be. The last one that was fetched counts. */
export class RemoteConfigCondition extends MetaCondition {
  private value: unknown;

  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    // Before the first answer not even a wished "nothing" is known.
    return this.value !== undefined && this.value === this.options.valueEqual;
  }

  override async update(): Promise<void> {
    const { remoteConfig, key, valueType } = this.options;
    // Others read the refusal as a text.
    if (!Object.hasOwn(GETTERS, valueType)) throw 'invalid remote config value type';
    const answer = await remoteConfig[GETTERS[valueType]](key);
    if (answer) this.value = answer.value;
  }
}
