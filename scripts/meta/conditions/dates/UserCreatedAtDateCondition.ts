import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { type Bounds, isWithin, mapBounds } from '../bounds';
import { MetaCondition } from '../MetaCondition';

interface Options extends Bounds<'', Date> {
  userStorage?: { readonly data: SavedData } | null;
}

/** When the account was created. */
export class UserCreatedAtDateCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage } = this.options;
    if (!userStorage) return false;
    const bounds = mapBounds(this.options, (date) => date?.getTime() ?? null);
    return isWithin(timeOf(userStorage.data['createdAtServer']), bounds);
  }
}

/** The backend writes milliseconds or a text. */
function timeOf(created: unknown): number {
  return created ? new Date(created as number | string).getTime() : 0;
}
