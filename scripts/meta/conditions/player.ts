// Conditions on the player's resources, payments and accounts.

import { Inject } from '@quorvane/corebits';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { AuthConfig } from '#scripts/user/AuthConfig';
import { type Bounds, isWithin, withoutZeros } from './bounds';
import { DebugMetaData } from './DebugMetaData';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

interface ResourceOptions extends Bounds {
  userStorage: Pick<UserStorage, 'getResource'>;
  resource: number;
}

/** How much the player has of something. */
export class ResourceCondition extends ConditionWithOptions<ResourceOptions> {
  override check(): boolean {
    const { userStorage, resource } = this.options;
    return isWithin(userStorage.getResource(resource), this.options);
  }
}

interface GreaterOrEqualThanResourceOptions {
  userStorage: Pick<UserStorage, 'getResource'>;
  resourceType: number;
  /** If omitted, the condition never holds. */
  resourceAmount?: number;
}

/** Not used yet. */
export class GreaterOrEqualThanResourceCondition extends ConditionWithOptions<GreaterOrEqualThanResourceOptions> {
  override check(): boolean {
    const { userStorage, resourceType, resourceAmount = Number.NaN } = this.options;
    return userStorage.getResource(resourceType) >= resourceAmount;
  }
}

interface UserLevelOptions extends Bounds {
  userStorage: Pick<UserStorage, 'getResource'>;
}

export class UserLevelCondition extends ConditionWithOptions<UserLevelOptions> {
  override check(): boolean {
    const level = this.options.userStorage.getResource(resourcesEnum.experienceLevel);
    return isWithin(level, withoutZeros(this.options));
  }
}

type Params = Pick<UserStorage, 'getParam'>;

/** Not used yet. */
export class IsPaidUserCondition extends ConditionWithOptions<{ userStorage: Params }> {
  override check(): boolean {
    return Boolean(this.options.userStorage.getParam('isPaidUser'));
  }
}

interface UserIsNotPayerOptions {
  userStorage: Pick<UserStorage, 'getParam'>;
  /** Milliseconds for which a payment counts. If omitted, it counts forever. */
  lastPaymentTimeout?: number | null;
}

export class UserIsNotPayerCondition extends ConditionWithOptions<UserIsNotPayerOptions> {
  override check(): boolean {
    const { userStorage, lastPaymentTimeout } = this.options;
    if (!userStorage.getParam('isPaidUser')) return true;
    if (lastPaymentTimeout == null) return false;
    const paidAt = userStorage.getParam<number>('lastPaymentDate') ?? Number.NaN;
    return Date.now() - paidAt > lastPaymentTimeout;
  }
}

/** The player has linked an account of each of these kinds. Not used yet. */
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

const name = 'UserDataRequireValueCondition';

/** The given params of the player's record, or of another storage, have exactly the expected values. */
export class UserDataRequireValueCondition extends MetaCondition {
  constructor(
    private readonly userStorage: Pick<UserStorage, 'getParam'>,
    private readonly values: Readonly<Record<string, unknown>> = {},
  ) {
    super();
  }

  override check(): boolean {
    const answers = Object.entries(this.values).map(([param, required]) => this.compare(param, required));
    const result = !answers.includes(false);
    this.tell({ description: 'Check that user data has required values', result });
    return result;
  }

  private compare(param: string, paramsRequired: unknown): boolean {
    const paramsReceived = this.userStorage.getParam(param);
    const result = paramsReceived === paramsRequired;
    this.tell({ description: `Field ${param}`, paramsRequired, paramsReceived, result });
    return result;
  }

  private tell(fields: Omit<ConstructorParameters<typeof DebugMetaData>[0], 'name'>): void {
    if (this.debug) this._emitDebugMetaData(new DebugMetaData({ name, ...fields }));
  }
}
