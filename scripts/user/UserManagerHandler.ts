import type { Authorization } from '#scripts/auth-service/Authorization';
import type { BindAction } from './UserBackendStorage';
import type { UserData } from './UserData';

/** What hooks can do with the user manager. */
export interface UserOperations {
  /** Whether the backend has said what it holds. */
  readonly isBackendKnown: boolean;
  /** Returns false if the record can never be saved again. */
  save(record: UserData): Promise<boolean>;
  bind(
    action: BindAction,
    authorizations: readonly Authorization[],
    authorization: Authorization,
    record: UserData,
  ): Promise<void>;
  /** For work on the player's accounts that no save waits for. */
  inBackground(work: Promise<unknown>): void;
}

/** The player's current sign-ins. Hooks may replace an entry with a later one. */
export type Authorizations = Authorization[];

/**
 * Hooks around everything that happens to players' records. They change a record in place. This base class
 * does nothing.
 */
export class UserManagerHandler {
  async beforeSync(_manager: UserOperations, _all: Authorizations, _records: UserData[]): Promise<void> {}
  /**
   * `_chosen` is the record that the game continues with. A new player's isn't among `_records`. If there are
   * several to choose from, it is null, and the hook runs again with the one that was chosen.
   */
  async afterSync(
    _manager: UserOperations,
    _all: Authorizations,
    _records: UserData[],
    _chosen: UserData | null,
  ): Promise<void> {}

  async beforeLoad(_manager: UserOperations, _all: Authorizations): Promise<void> {}
  /** May put null in the place of a record that must not be used. */
  async afterLoad(
    _manager: UserOperations,
    _all: Authorizations,
    _records: (UserData | null)[],
  ): Promise<void> {}

  async beforeCreate(_manager: UserOperations, _all: Authorizations, _record: UserData): Promise<void> {}
  async afterCreate(_manager: UserOperations, _all: Authorizations, _record: UserData): Promise<void> {}

  async beforeSave(_manager: UserOperations, _all: Authorizations, _record: UserData): Promise<void> {}
  async afterSave(_manager: UserOperations, _all: Authorizations, _record: UserData): Promise<void> {}

  async beforeBind(
    _manager: UserOperations,
    _action: BindAction,
    _all: readonly Authorization[],
    _authorization: Authorization,
    _record: UserData,
  ): Promise<void> {}
  async afterBind(
    _manager: UserOperations,
    _action: BindAction,
    _all: readonly Authorization[],
    _authorization: Authorization,
    _record: UserData,
  ): Promise<void> {}

  /** `_mainUserId` is the id of the record that takes in the others, or `DEVICE_COPY`. */
  async beforeMerge(_manager: UserOperations, _all: Authorizations, _mainUserId: string): Promise<void> {}
  async afterMerge(_manager: UserOperations, _all: Authorizations, _mainUserId: string): Promise<void> {}

  async beforeReset(_manager: UserOperations, _all: Authorizations, _record: UserData): Promise<void> {}
  async afterReset(_manager: UserOperations, _all: Authorizations, _record: UserData): Promise<void> {}

  async beforeDelete(_manager: UserOperations, _record: UserData): Promise<void> {}
  async afterDelete(_manager: UserOperations, _record: UserData): Promise<void> {}
}

export type UserHook = keyof UserManagerHandler;
export type UserHookArguments<H extends UserHook> = Parameters<UserManagerHandler[H]>;
