import { Inject } from '@quorvane/corebits';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

export class InventoryFreeSlotsCondition extends MetaCondition {
  @Inject('userStorage') private readonly userStorage!: Pick<UserStorage, 'isAvailablePlaceInInventory'>;

  override check(): boolean {
    return this.userStorage.isAvailablePlaceInInventory();
  }
}
