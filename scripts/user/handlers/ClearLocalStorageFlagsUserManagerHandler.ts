import { storage } from '@quorvane/stage';
import { UserManagerHandler } from '../UserManagerHandler';

/** Forgets flags of the device that were only meant to last until the next save. */
export class ClearLocalStorageFlagsUserManagerHandler extends UserManagerHandler {
  private readonly flags: readonly string[];

  constructor({ flags }: { flags: readonly string[] }) {
    super();
    this.flags = flags;
  }

  override async beforeSave(): Promise<void> {
    for (const flag of this.flags) storage.remove(flag);
  }
}
