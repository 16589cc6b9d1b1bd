import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { type Bounds, isWithin, withoutZeros } from '../bounds';
import { MetaCondition } from '../MetaCondition';

interface Options extends Bounds {
  roomMetaHelper: Pick<MetaHelper, 'getLastOpenRoom'>;
}

/** How far the player has come through the rooms of the story. */
export class LastOpenRoomRankCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const rank = this.options.roomMetaHelper.getLastOpenRoom()?.rank ?? Number.NaN;
    return isWithin(rank, withoutZeros(this.options));
  }
}
