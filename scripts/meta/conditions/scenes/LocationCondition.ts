import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { MetaCondition } from '../MetaCondition';

/** Like `SceneNameCondition`, for those who hold the helper. */
export class LocationCondition extends MetaCondition {
  constructor(
    private readonly metaHelper: Pick<MetaHelper, 'getLocation'>,
    private readonly location: string,
  ) {
    super();
  }

  override check(): boolean {
    return this.metaHelper.getLocation() === this.location;
  }
}
