// What the board reports to the rest of the game: analytics, item types seen, and changes for the scene to
// check.

import { globalEvents } from '@quorvane/stage';
import {
  ChargeComponent,
  type Entity,
  type EntityRecord,
  LockComponent,
  type MergeRecord,
  type PlaceRecord,
  RemoveOnMergeNeighborComponent,
  type State,
  TutorialComponent,
  type World,
} from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { Sdks } from '#scripts/sdks/sdks';
import { ExitGameInputHandler } from '../input/ExitGameInputHandler';
import type { PaidUnlockRecord } from '../unlock/UnlockByResourcesSystem';

/** Reports how many boxes are left when a merge has opened some. */
export class BoxAnalyticsActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: { sdks: Pick<Sdks, 'analytics'> }) {
    super();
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

type Removal = Partial<MergeRecord & PaidUnlockRecord>;

const isInWeb = (item: Entity | undefined): boolean =>
  item?.getEnabledComponent(LockComponent.KEY)?.type === 'web';

/** When a web is gone, reports how many are left, including those still in boxes. */
export class WebAnalyticsActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: { sdks: Pick<Sdks, 'analytics'> }) {
    super();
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

/**
 * Reports which charge comes next when a generator has used one up, but only if its charges take different
 * times to restore.
 */
export class ChargeSpentAnimationBuilder extends GameActionBuilder {
  override build(state: State<readonly Partial<EntityRecord>[]> | null): AnimationData[][] {
    for (const { entity } of state?.data ?? []) {
      const charge = entity?.getComponent(ChargeComponent.KEY);
      const kinds = charge?.partRestoreDurations.length ?? 0;
      if (!entity || !charge || kinds < 2) continue;
      service('sdks').analytics.event('game:merge:generatorCharge', {
        type: 'newLevel',
        generatorName: entity.type,
        generatorChargeLevel: (charge.currentChargeNumber + 1) % kinds,
      });
    }
    return [];
  }
}

export interface TutorialAnalyticsOptions {
  sdks: Pick<Sdks, 'analytics'>;
  world: World;
}

/** Reports how far players get in tutorials. */
export class TutorialAnalyticsActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: TutorialAnalyticsOptions) {
    super();
  }

  override build(state: State | null): AnimationData[][] {
    const tutorial = this._getTutorial();
    if (state && tutorial) {
      const { key: tutorialName, currentStepIndex: tutorialStep } = tutorial;
      this._options.sdks.analytics.event('game:tutorial', { type: state.type, tutorialName, tutorialStep });
    }
    return [];
  }

  protected _getTutorial(): TutorialComponent | null {
    return this._options.world.getEnabledComponent(TutorialComponent.KEY);
  }
}

export interface MarkMergeItemOptions {
  /** Types that aren't items. */
  excludeTypes?: readonly string[];
}

/** Records which item types the player has seen. An item under a web counts only once it is free. */
export class MarkMergeItemActionBuilder extends GameActionBuilder {
  private readonly _excludeTypes: readonly string[];

  constructor({ excludeTypes = [] }: MarkMergeItemOptions = {}) {
    super();
    this._excludeTypes = excludeTypes;
  }

  override build(state: State<readonly EntityRecord[]> | null): AnimationData[][] {
    const seen = (state?.data ?? []).filter(({ entity }) => this._isSeen(entity));
    const ids = seen.map(({ entity }) => config.merge.items[entity.type]);
    for (const id of new Set(ids)) if (typeof id === 'number') service('userStorage').markMergeItemOpened(id);
    return [];
  }

  private _isSeen(entity: EntityRecord['entity'] | undefined): boolean {
    if (!entity || this._excludeTypes.includes(entity.type)) return false;
    return entity.getComponent(LockComponent.KEY)?.type !== 'web';
  }
}

/** Tells the board's scene to check whether anything is due, unless the player is leaving. */
export class UpdateMergeManagerActionBuilder extends GameActionBuilder {
  constructor(private readonly _world: World) {
    super();
  }

  override build(): AnimationData[][] {
    const isLeaving = this._world.hasState(ExitGameInputHandler.STATE_EXIT_GAME);
    if (!isLeaving) globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
    return [];
  }
}
