import {
  type Entity,
  LockComponent,
  type MergeRecord,
  RemoveOnMergeNeighborComponent,
  type State,
} from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import type { Sdks } from '#scripts/sdks/sdks';
import type { PaidUnlockRecord } from '../../unlock/UnlockByResourcesSystem';

type Removal = Partial<MergeRecord & PaidUnlockRecord>;

const isInWeb = (item: Entity | undefined): boolean =>
  item?.getEnabledComponent(LockComponent.KEY)?.type === 'web';

/** Reports how many webs, and boxes that still hold some, are left when one is gone. */
export class WebAnalyticsActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: { sdks: Pick<Sdks, 'analytics'> }) {
    super({});
  }

  override build(state: State<Removal | readonly Removal[]> | null): AnimationData[][] {
    const [removal] = [state?.data ?? []].flat();
    if (!removal?.grid) return [];
    const { grid, entity, mergedEntities, lockType } = removal;
    // An item that was paid for has lost its lock by now.
    if (lockType === 'web' || (mergedEntities ?? [entity]).some(isInWeb)) {
      const isCovered = (item: Entity): boolean =>
        isInWeb(item) || item.hasEnabledComponent(RemoveOnMergeNeighborComponent.KEY);
      const amountLeft = grid.filterEntities(isCovered).length;
      this._options.sdks.analytics.event('game:merge:removed', { type: 'web', amountLeft });
    }
    return [];
  }
}
