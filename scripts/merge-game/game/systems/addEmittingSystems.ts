import * as engine from '@quorvane/tesselix/engine';
import { BubbleEmitValidator } from '../../emitting/BubbleEmitValidator';
import { EntitiesEmitValidator } from '../../emitting/EntitiesEmitValidator';
import { ExperienceEmitValidator } from '../../emitting/ExperienceEmitValidator';
import { TutorialActiveEmitValidator } from '../../emitting/TutorialActiveEmitValidator';
import { UnlockByEntityWithoutLockSystem } from '../../unlock/UnlockByEntityWithoutLockSystem';
import { UnlockByResourcesSystem } from '../../unlock/UnlockByResourcesSystem';
import type { BoardContext } from '../BoardContext';

/** Components that limit how many items a generator gives. */
const LIMITS = ['removeOnEmit', 'lockOnChargeSpend'];
/** Limits whose count goes down as the generator recharges. */
const CHARGED = ['lockOnChargeSpend'];
/** The type of the lock that `lockOnChargeSpend` puts on an empty generator. */
const CHARGE_LOCK = 'lockByChargeSpend';

/** After any of these, generators that give items by themselves may have room or charge to do so. */
const autoEmitStates: engine.StateKey[] = [
  engine.EntitySystem.STATE_CREATE_ENTITY,
  engine.RemoveSystem.STATE,
  engine.DestroySystem.STATE_DESTROY,
  engine.DragSystem.STATE_DROP,
  engine.UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED,
  UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE,
  UnlockByEntityWithoutLockSystem.STATE_UNLOCK_BY_ENTITY,
  engine.UnlockByChargePartRestoreSystem.STATE_UNLOCK_BY_CHARGE_PART_RESTORE,
  engine.UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL,
  engine.ChargeRestoreSystem.STATE_CHARGE_PART_RESTORED,
];

/** Adds the systems for what generators give and what it costs them. */
export function addEmittingSystems(kit: BoardContext): void {
  const { world, options } = kit;
  const { entities } = options.config;
  const entitySystem = kit.get(engine.EntitySystem.KEY);
  const strategies = {
    emptyCell: new engine.EmptyCellEmitTargetStrategy(),
    neighborEmptyCell: kit.neighborCell,
  };
  const entitiesValidator = new EntitiesEmitValidator({ entities });
  const generators: engine.EmitSystemOptions = {
    strategies,
    validators: [
      new engine.ResourceByTriggerEmitValidator(kit.resources('emitOnMerge')),
      entitiesValidator,
      new engine.ChargeEmitValidator(),
      new engine.AccumulateEmitValidator(),
    ],
    limits: LIMITS,
  };
  const onTap = { ...generators, producers: [new engine.OnTapEmitProducer()] };
  const onRemove = { strategies, validators: [entitiesValidator] };
  const onMerge = { strategies, validators: [entitiesValidator, new ExperienceEmitValidator()] };
  const byChance = {
    strategies,
    validators: [
      new TutorialActiveEmitValidator({ world }),
      new engine.ProbabilityEmitValidator({ random: kit.createRandom() }),
      entitiesValidator,
      new BubbleEmitValidator({ mergeGameManager: options.mergeGameManager }),
    ],
  };
  kit.add(engine.EmitSystem.KEY, new engine.EmitSystem(world, entitySystem, onTap));
  kit.add(
    engine.EmitAutoSystem.KEY,
    new engine.EmitAutoSystem(world, entitySystem, autoEmitStates, generators),
  );
  kit.add(engine.EmitOnRemoveSystem.KEY, new engine.EmitOnRemoveSystem(world, entitySystem, onRemove));
  kit.add(engine.EmitOnMergeSystem.KEY, new engine.EmitOnMergeSystem(world, entitySystem, onMerge));
  kit.add(
    engine.EmitWithProbabilityOnMergeSystem.KEY,
    new engine.EmitWithProbabilityOnMergeSystem(world, entitySystem, byChance),
  );
  addCharges(kit);
}

function addCharges(kit: BoardContext): void {
  const { world } = kit;
  kit.add(
    engine.ChargeSystem.KEY,
    new engine.ChargeSystem(world, [
      new engine.SpendChargePartOnEmiteChargeHandler(['emitOnTap', 'emitAuto']),
      new engine.UpdateUnlockResourceOnEmitChargeHandler([CHARGE_LOCK]),
      new engine.ValidateErrorChargeHandler(),
    ]),
  );
  for (const Restoring of [
    engine.ChargeRestoreOnTimerExpiredSystem,
    engine.ChargeRestoreOnUnlockByResourceSystem,
  ]) {
    kit.add(Restoring.KEY, new Restoring(world, CHARGED));
  }
  kit.add(
    engine.AccumulateSystem.KEY,
    new engine.AccumulateSystem(
      world,
      [new engine.OnTapAccumulateProducer(), new engine.ResetAccumulateOnEmitProducer()],
      [new engine.ResourceAccumulateValidator(kit.resources('accumulateOnMerge'))],
    ),
  );
}
