import { storage } from '@quorvane/stage';
import { UserManagerHandler } from '../UserManagerHandler';

/** Leaves nothing of a deleted player on the device. */
export class DeleteUserManagerHandler extends UserManagerHandler {
  constructor(private readonly deviceStorage: { clear(): void } = storage) {
    super();
  }

  override async afterDelete(): Promise<void> {
    this.deviceStorage.clear();
  }
}
