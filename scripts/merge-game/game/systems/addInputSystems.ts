import * as engine from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { BubbleAdEntityCreateHandler } from '../../emitting/BubbleAdEntityCreateHandler';
import { HMEntityPoolSystem } from '../../entities/HMEntityPoolSystem';
import { GenerateResourceOnTapSystem } from '../../event-resources/GenerateResourceOnTapSystem';
import { CustomMergeStrategy } from '../../merging/CustomMergeStrategy';
import { TasksLoader } from '../../orders/TasksLoader';
import { UserStorageEntityPool } from '../../save/UserStorageEntityPool';
import { UserStorageTutorialRegistry } from '../../save/UserStorageTutorialRegistry';
import { MergeTutorialRegistryAdapter } from '../../tutorial/TutorialRegistryAdapter';
import { UnlockByEntityWithoutLockSystem } from '../../unlock/UnlockByEntityWithoutLockSystem';
import { UnlockByResourcesSystem } from '../../unlock/UnlockByResourcesSystem';
import type { BoardContext } from '../BoardContext';
import { createInputHandlers } from '../inputHandlers';
import { createStepConditions } from '../stepConditions';
import { syncStates } from '../syncStates';

/** After any of these, the item that was acted on is selected again. */
const reselectStates: engine.StateKey[] = [
  engine.SaleSystem.STATE_UNDO_SALE,
  UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE,
  engine.ActivationEntitySystem.STATE_ACTIVATION,
  UnlockByEntityWithoutLockSystem.STATE_UNLOCK_BY_ENTITY,
  engine.UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL,
];

/** Adds the systems for touches, merges, waits, choices, tutorials, saved boards and stored items. */
export function addInputSystems(kit: BoardContext): void {
  const { world, options } = kit;
  addEntities(kit);
  const input = new engine.InputSystem(world, createInputHandlers());
  kit.add(engine.InputSystem.KEY, input);
  kit.add(engine.InputQueueSystem.KEY, new engine.InputQueueSystem(world, input));
  const producers = [new engine.RawInputProducer(reselectStates)];
  kit.add(engine.AutoInputSystem.KEY, new engine.AutoInputSystem(world, producers));
  const merge = new engine.MergeSystem(world, kit.get(engine.EntitySystem.KEY), new CustomMergeStrategy());
  kit.add(engine.MergeSystem.KEY, merge);
  addTutorial(kit, merge);
  kit.add(engine.TapSystem.KEY, new engine.TapSystem(world));
  const priceHandlers = [new engine.UpdateUnlockResourceChargeTimerHandler()];
  kit.add(engine.TimerSystem.KEY, new engine.TimerSystem(world, priceHandlers));
  for (const Choice of [
    engine.SelectEntityProbabilitySystem,
    engine.SelectEntityProbabilityOnTapSystem,
    engine.UpdateSelectableEntityProbabilitySystem,
  ]) {
    kit.add(Choice.KEY, new Choice(world));
  }
  addPersistence(kit);
  kit.add(
    GenerateResourceOnTapSystem.KEY,
    new GenerateResourceOnTapSystem(world, kit.resources('generatorTapOnMerge'), options.eventGameManager),
  );
}

function addEntities(kit: BoardContext): void {
  const { world, entityFactory: factory, options } = kit;
  const { adService } = options;
  const adBubbles = new BubbleAdEntityCreateHandler({ world, random: kit.createRandom(), adService });
  const random = kit.createRandom();
  const entityCreateHandlers = [adBubbles];
  kit.add(engine.EntitySystem.KEY, new engine.EntitySystem({ world, factory, random, entityCreateHandlers }));
}

function addTutorial(kit: BoardContext, mergeSystem: engine.MergeSystem): void {
  const { world, entityFinder, options } = kit;
  const conditions = createStepConditions({
    eventGameManager: options.eventGameManager,
    entityFinder,
    mergeSystem,
    windowsHelper: service('WindowsHelper'),
  });
  const completed = new MergeTutorialRegistryAdapter();
  const { tutorials } = options.config;
  const registry = new UserStorageTutorialRegistry(world, tutorials, completed, conditions);
  const strategies = { scenario: new engine.ScenarioStepStrategy(conditions) };
  kit.add(engine.TutorialSystem.KEY, new engine.TutorialSystem(world, strategies, registry));
}

/** Adds the systems that load and save the board, open chests, and take items out of the storage. */
function addPersistence(kit: BoardContext): void {
  const { world, syncAdapter, options } = kit;
  const { mergeGameManager, entityPoolHandler } = options;
  const entitySystem = kit.get(engine.EntitySystem.KEY);
  kit.add(
    engine.LoadSystem.KEY,
    new engine.LoadSystem(world, [
      { key: 'tiles', loader: new engine.GridDataLoader({ world, entitySystem }) },
      { key: 'tasks', loader: new TasksLoader({ world, mergeGameManager }) },
      { key: 'tutorial', loader: new engine.TutorialDataLoader(world) },
      { key: 'entityProbabilityPreset', loader: new engine.EntityProbabilityPresetDataLoader(world) },
      { key: 'refreshEmitCountTimer', loader: new engine.RefreshEmitCountTimerDataLoader(world) },
      { key: 'dailyEntityEmitCounter', loader: new engine.DailyEntityEmitCounterDataLoader({ world }) },
    ]),
  );
  kit.add(engine.SyncStateSystem.KEY, new engine.SyncStateSystem(world, { syncAdapter, syncStates }));
  const policy = new engine.UniqueActivationEntityPolicy(world, [
    engine.ActivationEntitySystem.STATE_ACTIVATION,
    engine.EntitySystem.STATE_PERMANENT_CREATE_ENTITY,
    engine.RemoveSystem.STATE,
    engine.DestroySystem.STATE_DESTROY,
  ]);
  kit.add(engine.ActivationEntitySystem.KEY, new engine.ActivationEntitySystem(world, policy));
  const pool = new UserStorageEntityPool();
  const poolHandler = entityPoolHandler ?? { handle: () => null };
  kit.add(HMEntityPoolSystem.KEY, new HMEntityPoolSystem(world, entitySystem, pool, poolHandler));
}
