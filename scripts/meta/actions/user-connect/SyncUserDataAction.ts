import { Action, type ActionOptions } from '@quorvane/playrig';
import type { UserManager } from '#scripts/user/UserManager';

export interface SyncUserDataActionOptions extends ActionOptions {
  userManager: Pick<UserManager, 'sync'>;
}

/** Finds the record that belongs to the present accounts. */
export class SyncUserDataAction extends Action {
  private readonly userManager: SyncUserDataActionOptions['userManager'];

  constructor(options: SyncUserDataActionOptions) {
    super(options);
    this.userManager = options.userManager;
  }

  override async run(): Promise<void> {
    await this.userManager.sync();
  }
}
