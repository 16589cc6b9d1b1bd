import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { type Bounds, isWithin } from '../bounds';
import { MetaCondition } from '../MetaCondition';

interface Options extends Bounds {
  userStorage: Pick<UserStorage, 'getResource'>;
  resource: number;
}

/** How much the player has of something. */
export class ResourceCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage, resource } = this.options;
    return isWithin(userStorage.getResource(resource), this.options);
  }
}
