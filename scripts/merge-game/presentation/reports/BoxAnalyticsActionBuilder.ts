import { type PlaceRecord, RemoveOnMergeNeighborComponent, type State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import type { Sdks } from '#scripts/sdks/sdks';

/** Reports how many boxes are left when a merge has opened some. */
export class BoxAnalyticsActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: { sdks: Pick<Sdks, 'analytics'> }) {
    super({});
  }

  override build(state: State<readonly PlaceRecord[]> | null): AnimationData[][] {
    const grid = state?.data?.[0]?.grid;
    if (grid) {
      const boxes = grid.filterEntities((item) =>
        item.hasEnabledComponent(RemoveOnMergeNeighborComponent.KEY),
      );
      this._options.sdks.analytics.event('game:merge:removed', { type: 'box', amountLeft: boxes.length });
    }
    return [];
  }
}
