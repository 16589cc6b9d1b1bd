import { MergeSystem, type World } from '@quorvane/tesselix/engine';
import { SeparateSystem } from '../boosters/SeparateSystem';
import { UnlockByResourcesSystem } from '../unlock/UnlockByResourcesSystem';
import { ProgressTrackingHandler } from './ProgressTrackingHandler';
import { progressCounters } from './progressCounters';

/** Counts new items of the types that a task asks for at present. The tasks themselves make and delete the counters. */
export class CreateProgressTrackingHandler extends ProgressTrackingHandler {
  /** Paying for one of these locks counts as getting the item. */
  constructor(private readonly _lockTypes: readonly string[]) {
    super();
  }

  override handle(world: World): boolean {
    const created = this._getCreated(world);
    const counted = created.filter(([subKey]) =>
      progressCounters.haveProgress({ key: 'createCount', subKey }),
    );
    for (const [subKey, count] of counted) {
      progressCounters.addProgress({ key: 'createCount', subKey, count });
    }
    return counted.length > 0;
  }

  private _getCreated(world: World): [type: string, count: number][] {
    const merged = world.getState(MergeSystem.STATE_MERGE)?.data.entity;
    const bought = world
      .getRecords(UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE)
      .filter(({ lockType }) => this._lockTypes.includes(lockType));
    return [
      ...(merged ? [[merged.type, 1] as [string, number]] : []),
      // A duplicated item was there before: its two copies are one more.
      ...world
        .getRecords(SeparateSystem.STATE)
        .map(({ entity, source }): [string, number] => [entity.type, source === 'SeparateEffect' ? 2 : 1]),
      ...bought.map(({ entity }): [string, number] => [entity.type, 1]),
    ];
  }
}
