import { Inject } from '@quorvane/corebits';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { AuthConfig } from '#scripts/user/AuthConfig';
import { DebugMetaData } from '../DebugMetaData';
import { MetaCondition } from '../MetaCondition';

/** The player's accounts of all these kinds are bound to his record. */
export class UserAuthCondition extends MetaCondition {
  @Inject('userStorage') private readonly userStorage!: UserStorage;

  constructor(private readonly types: readonly string[]) {
    super();
  }

  override check(): boolean {
    const { auth = [] } = this.userStorage.data;
    const isBound = (type: string): boolean =>
      auth.find((entry) => entry.type === type)?.status === AuthConfig.BINDED_STATUS;
    const accepted = this.types.filter(isBound);
    const failed = this.types.filter((type) => !isBound(type));
    const result = failed.length === 0;
    if (this.debug) {
      this._emitDebugMetaData(
        new DebugMetaData({
          name: 'UserAuthCondition',
          description: `Check that user have authenticated. Result: ${JSON.stringify({ accepted, failed })}`,
          paramsRequired: this.types,
          paramsReceived: this.userStorage.data.auth,
          result,
        }),
      );
    }
    return result;
  }
}
