import * as engine from '@quorvane/tesselix/engine';
import { AccelerateSystem } from '../../boosters/AccelerateSystem';
import { MergeEntitiesConfig } from '../../configs/MergeEntitiesConfig';
import { DecoratorCloneAnimationBuilder } from '../../presentation/flights/DecoratorCloneAnimationBuilder';
import { UnlockAnimationBuilder } from '../../presentation/locks/closing';
import {
  ReduceTimerAnimationBuilder,
  SkipTimerAnimationBuilder,
  UpdateUnlockResourceTimerAnimationBuilder,
} from '../../presentation/locks/timers';
import { RefreshEmitCountAnimationBuilder } from '../../presentation/marks/chargeBar';
import { UpdateUnlockByEntityIconsAnimationBuilder } from '../../presentation/marks/waiting';
import { MarkMergeItemActionBuilder, WebAnalyticsActionBuilder } from '../../presentation/reports';
import {
  BounceSelectionAnimationBuilder,
  EntityChargeBarAnimationBuilder,
  UnlockByEntityAnimationBuilder,
  UnlockByFuelAnimationBuilder,
} from '../../presentation/touch';
import { ReduceTimerInputHandler } from '../../timers/ReduceTimerInputHandler';
import { UnlockByEntityWithoutLockSystem } from '../../unlock/UnlockByEntityWithoutLockSystem';
import { UnlockByResourcesSystem } from '../../unlock/UnlockByResourcesSystem';
import type { AnimationContext } from './AnimationContext';
import { on, type Stage } from './entries';

/** Types of entities on the board that aren't items. */
export const NON_ITEM_TYPES = ['cell', 'grid', 'world'];

/** Stage for items that unlock or wait, and for how they respond to a touch. */
export function createLockStage({ world, views, sdks }: AnimationContext): Stage {
  const PAID = UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE;
  const DELIVERED = UnlockByEntityWithoutLockSystem.STATE_UNLOCK_BY_ENTITY;
  const SHORTENED = ReduceTimerInputHandler.STATE_UPDATE_TIMER;
  const TOUCHED = engine.InputSystem.STATE;
  const { itemPanel } = views;
  const open = () => new UnlockAnimationBuilder(itemPanel);
  const skipEffect = () =>
    new SkipTimerAnimationBuilder(
      new DecoratorCloneAnimationBuilder({
        animationName: 'timer',
        decoratorName: 'timerSkipAnim',
        instantRun: true,
      }),
    );
  const waitingIcons = new UpdateUnlockByEntityIconsAnimationBuilder({
    world,
    linesConfig: MergeEntitiesConfig,
  });
  return [
    on(engine.UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED, open()),
    on(engine.UnlockByChargePartRestoreSystem.STATE_UNLOCK_BY_CHARGE_PART_RESTORE, open()),
    on(PAID, open()),
    on(AccelerateSystem.STATE, skipEffect()),
    on(PAID, skipEffect()),
    on(SHORTENED, skipEffect()),
    on(PAID, new WebAnalyticsActionBuilder({ sdks })),
    on(PAID, new MarkMergeItemActionBuilder({ excludeTypes: NON_ITEM_TYPES })),
    on(DELIVERED, open()),
    on(engine.UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL, open()),
    on(
      engine.UpdateUnlockResourceTimerHandler.STATE_UPDATE_UNLOCK_RESOURCE,
      new UpdateUnlockResourceTimerAnimationBuilder(itemPanel),
    ),
    on(SHORTENED, new ReduceTimerAnimationBuilder(itemPanel)),
    on(TOUCHED, new BounceSelectionAnimationBuilder({ world })),
    on(TOUCHED, new EntityChargeBarAnimationBuilder({ world })),
    on(TOUCHED, new UnlockByEntityAnimationBuilder({ world })),
    on(TOUCHED, new UnlockByFuelAnimationBuilder({ world })),
    on(engine.RefreshEmitCountTimerSystem.STATE_TIMER_REFRESHED, new RefreshEmitCountAnimationBuilder()),
    on(engine.LockSystem.STATE_LOCK, waitingIcons),
    on(DELIVERED, waitingIcons),
  ];
}
