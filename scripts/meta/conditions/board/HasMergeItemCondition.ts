import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

interface Options {
  userStorage: Pick<UserStorage, 'getMergeItems'>;
  config: { readonly merge: { readonly items: Readonly<Record<string, number | string | undefined>> } };
  mergeItemType: string;
}

/** The player has such an item, wherever it lies. */
export class HasMergeItemCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage, config, mergeItemType } = this.options;
    const wanted = config.merge.items[mergeItemType];
    return wanted !== undefined && Object.values(userStorage.getMergeItems()).some(({ id }) => id === wanted);
  }
}
