// Handlers that count what the player does on the board.

import { EmitSystem, MergeSystem, type World } from '@quorvane/tesselix/engine';
import { SeparateSystem } from '../boosters/SeparateSystem';
import { TasksSystem } from '../orders/TasksSystem';
import { UnlockByResourcesSystem } from '../unlock/UnlockByResourcesSystem';
import { progressCounters } from './progressCounters';

/** Counts one kind of player action. */
export class ProgressTrackingHandler {
  /** Returns true if a counter has changed. */
  handle(_world: World): boolean {
    return false;
  }
}

export class MergeProgressTrackingHandler extends ProgressTrackingHandler {
  override handle(world: World): boolean {
    if (!world.hasState(MergeSystem.STATE_MERGE)) return false;
    progressCounters.addProgress({ key: 'mergeCount', count: 1 });
    return true;
  }
}

/** Counts what generators give. */
export class EmitProgressTrackingHandler extends ProgressTrackingHandler {
  /** Only items that came out for one of these reasons count, such as "emitOnTap". */
  constructor(private readonly _triggers: readonly string[]) {
    super();
  }

  override handle(world: World): boolean {
    const emits = world.getRecords(EmitSystem.STATE_EMIT);
    const count = emits.filter(({ trigger }) => this._triggers.includes(trigger)).length;
    if (count > 0) progressCounters.addProgress({ key: 'emitCount', count });
    return count > 0;
  }
}

export class CompleteTasksProgressTrackingHandler extends ProgressTrackingHandler {
  override handle(world: World): boolean {
    if (!world.hasState(TasksSystem.STATE_COMPLETE_TASK)) return false;
    progressCounters.addProgress({ key: 'tasksCompleteCount', count: 1 });
    return true;
  }
}

/**
 * Counts new items of the types that battle pass tasks ask for now. The code of the tasks creates and deletes
 * the counters.
 */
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
      // A duplicated item was there before, so its two copies count as one new item.
      ...world
        .getRecords(SeparateSystem.STATE)
        .map(({ entity, source }): [string, number] => [entity.type, source === 'SeparateEffect' ? 2 : 1]),
      ...bought.map(({ entity }): [string, number] => [entity.type, 1]),
    ];
  }
}
