import type { PooledEntity } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import { HMEntityPool } from '../entities/HMEntityPool';
import { typeOfItem } from './itemTypes';

const toEntity = (item: SavedMergeItem | false | undefined): PooledEntity | null => {
  const type = item && typeOfItem(item.id);
  return type ? { type, options: {} } : null;
};

/** The storage beside the board: a queue of items that wait for a free cell. */
export class UserStorageEntityPool extends HMEntityPool {
  override get(): PooledEntity | null {
    return toEntity(service('userStorage').getFirstItemFromStorage());
  }

  override pop(): PooledEntity | null {
    return toEntity(service('userStorage').popMergeItemFromStorage());
  }
}
