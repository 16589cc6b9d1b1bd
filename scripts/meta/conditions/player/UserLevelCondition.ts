import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { type Bounds, isWithin, withoutZeros } from '../bounds';
import { MetaCondition } from '../MetaCondition';

interface Options extends Bounds {
  userStorage: Pick<UserStorage, 'getResource'>;
}

export class UserLevelCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const level = this.options.userStorage.getResource(resourcesEnum.experienceLevel);
    return isWithin(level, withoutZeros(this.options));
  }
}
