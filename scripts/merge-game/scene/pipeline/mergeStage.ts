import * as engine from '@quorvane/tesselix/engine';
import {
  EmitAnimationBuilder,
  LockEntityAnimationBuilder,
  MergeSpawnAnimationBuilder,
  SelectionAnimationBuilder,
} from '@quorvane/tesselix/view';
import {
  EmitOnRemoveAnimationCreator,
  EmitOnRemoveWebAnimationCreator,
  EmitOnTapAnimationCreator,
} from '../../presentation/flights/emitted';
import { MergeWithGlowAnimationBuilder } from '../../presentation/flights/merge';
import {
  BubbleLockAnimationCreator,
  ByEntityLockAnimationCreator,
  TimerLockAnimationCreator,
} from '../../presentation/locks/closing';
import { WebAnalyticsActionBuilder } from '../../presentation/reports';
import { MergeSoundDecoratorActionBuilder } from '../../presentation/wrappers/withSound';
import type { AnimationContext } from './AnimationContext';
import { inBackground, on, type Stage } from './entries';

const { Input } = engine;

/** Stage for merges and generators, and for the marker on the item that the player touched. */
export function createMergeStage({ world, views, sdks }: AnimationContext): Stage {
  const MERGED = engine.MergeSystem.STATE_MERGE;
  const EMITTED = engine.EmitSystem.STATE_EMIT;
  const jump = () => new EmitOnTapAnimationCreator(world);
  // A builder of its own, because `emitAnimation` has another animation for the same trigger.
  const webs = new EmitAnimationBuilder({
    creators: { emitOnRemove: new EmitOnRemoveWebAnimationCreator() },
  });
  const emitAnimation = new EmitAnimationBuilder({
    creators: {
      emitOnTap: jump(),
      // Seconds for a bubble to burst before the new item appears.
      emitOnRemove: new EmitOnRemoveAnimationCreator({ bubble: 0.12, bubbleAd: 0.12 }),
      emitOnMerge: jump(),
      emitWithProbabilityOnMerge: jump(),
      emitAuto: jump(),
    },
  });
  const inputTypes = [Input.TYPE_RAW, Input.TYPE_DROP, Input.TYPE_HOLD_START, Input.TYPE_HOLD_END];
  const lockAnimation = new LockEntityAnimationBuilder({
    creators: {
      timer: new TimerLockAnimationCreator(),
      delayTimer: new TimerLockAnimationCreator(),
      bubble: new BubbleLockAnimationCreator(),
      bubbleAd: new BubbleLockAnimationCreator(),
      lockByEntity: new ByEntityLockAnimationCreator(),
      lockByChargeSpend: new TimerLockAnimationCreator(),
    },
  });
  return [
    on(MERGED, new WebAnalyticsActionBuilder({ sdks })),
    on(MERGED, new MergeSpawnAnimationBuilder({ duration: 0.05, async: true })),
    on(MERGED, inBackground(new MergeSoundDecoratorActionBuilder(new MergeWithGlowAnimationBuilder()))),
    on(EMITTED, inBackground(webs)),
    on(EMITTED, inBackground(emitAnimation)),
    on(
      engine.InputSystem.STATE,
      new SelectionAnimationBuilder(views.selection, { permanent: true, inputTypes }),
    ),
    on(engine.LockSystem.STATE_LOCK, lockAnimation),
  ];
}
