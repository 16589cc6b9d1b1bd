// Which record belongs to the player.

import { Action, type ActionOptions } from '@quorvane/playrig';
import type { UserManager } from '#scripts/user/UserManager';

export interface SyncUserDataActionOptions extends ActionOptions {
  userManager: Pick<UserManager, 'sync'>;
}

/** Finds the record that belongs to the current accounts, or creates one. Not used yet. */
export class SyncUserDataAction extends Action<SyncUserDataActionOptions> {
  override async run(): Promise<void> {
    await this.options.userManager.sync();
  }
}

export interface MergeUserDataActionOptions extends ActionOptions {
  /** The id of the record that the player keeps. */
  id?: string;
  userManager: Pick<UserManager, 'merge'>;
}

/** Merges the player's records into the one with the given id. Without an id, does nothing. */
export class MergeUserDataAction extends Action<MergeUserDataActionOptions> {
  override async run(): Promise<void> {
    const { id, userManager } = this.options;
    if (!id) return;
    console.log(`Selected userData id: ${id}`);
    await userManager.merge(id);
  }
}
