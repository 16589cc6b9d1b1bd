import { Action, type ActionOptions } from '@quorvane/playrig';
import type { AuthEntry } from '#scripts/legacy/components/saved-data/SavedData';
import { AuthConfig } from '#scripts/user/AuthConfig';
import { type Accounts, isSameAccount, saveAccount } from './saveAccount';

export interface UserLinkAccountActionOptions extends ActionOptions, Accounts {
  /** The account that the player has chosen. */
  userAuthData: AuthEntry;
}

/** A bound account is to be set free, and a free one bound. What is asked for already stays so. */
const WISHES: Partial<Record<number, number>> = {
  [AuthConfig.BINDED_STATUS]: AuthConfig.WAIT_UNBIND_STATUS,
  [AuthConfig.UNBINDED_STATUS]: AuthConfig.WAIT_BIND_STATUS,
};

/** Links an account to the player's record, or takes the link away. */
export class UserLinkAccountAction extends Action {
  private readonly options: UserLinkAccountActionOptions;

  constructor(options: UserLinkAccountActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { userStorage, userAuthData } = this.options;
    const account = userStorage.data.auth?.find((entry) => isSameAccount(entry, userAuthData));
    if (account) await saveAccount(this.options, account, WISHES[account.status] ?? account.status);
  }
}
