import { Random } from '@quorvane/corebits';
import type { ActionManager, BackdropManager, WindowManager } from '@quorvane/playrig';
import * as engine from '@quorvane/tesselix/engine';
import {
  AnimationComponent,
  DestroyAnimationBuilder,
  GameActionSystem,
  GoalCollectionViewComponent,
  RenderSystem,
  ScenarioGameActionBuilder,
} from '@quorvane/tesselix/view';
import { GridNodeGetter, WorldViewGetter } from '#scripts/getters/boardGetters';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MockInputHandler } from '#scripts/merge-game/game/MockInputHandler';
import {
  PrefabAnimationBuilder,
  PrefabAnimationBuilderHandler,
  PrefabAnimationCreator,
} from '#scripts/merge-game/presentation/flights/prefabs';
import { UserStorageResourceAdapter } from '#scripts/merge-game/save/UserStorageResourceAdapter';
import { UserStorageTutorialRegistry } from '#scripts/merge-game/save/UserStorageTutorialRegistry';
import { on, withSound } from '#scripts/merge-game/scene/pipeline/entries';
import {
  AnyTutorialStepCondition,
  NotTutorialStepCondition,
} from '#scripts/merge-game/tutorial/conditions/combined';
import { HasResourceCondition } from '#scripts/merge-game/tutorial/conditions/player';
import { OpenedWindowCondition } from '#scripts/merge-game/tutorial/conditions/windows';
import { BoardEventGameTutorialRegistryAdapter } from '#scripts/merge-game/tutorial/TutorialRegistryAdapter';
import {
  AddRewardToStorageAction,
  type AddRewardToStorageActionOptions,
  type GivenReward,
} from '#scripts/meta/actions/rewards/AddRewardToStorageAction';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { CharacterBubbleAnimatedCharacterLayoutComponent } from '#scripts/meta/windows/common/CharacterBubbleAnimatedCharacterLayoutComponent';
import { BalloonsAppearAnimationBuilder, ToysAppearAnimationBuilder } from './display/appearing';
import { CompletionPreciseThrowAnimationBuilder } from './display/CompletionPreciseThrowAnimationBuilder';
import { EntitiyGoalCollectAnimationBuilder } from './display/EntitiyGoalCollectAnimationBuilder';
import { MilestoneRewardCollectAnimationBuilder } from './display/MilestoneRewardCollectAnimationBuilder';
import { ProgressBarViewComponent } from './display/ProgressBarViewComponent';
import {
  BalloonPopPrefabAnimationConfigurator,
  BalloonsShakeAnimationBuilder,
  NoResourceBubbleAnimationBuilder,
} from './display/throwAnimations';
import { ActivateOnStateComponent, DataComponent, ModifyResourceComponent } from './engine/balloonComponents';
import * as balloons from './engine/balloonRules';
import { CustomGoalCreator, ProgressCounterSimpleGoal } from './engine/goals';
import { LevelAdapter } from './engine/LevelAdapter';
import { SerializableGoalCollectorComponent, SerializableSizeGridComponent } from './engine/levelComponents';
import { Milestone } from './engine/Milestone';
import { ProgressBarDataLoader, ProgressBarMilestoneSystem } from './engine/milestoneRules';
import { BALLOON, PreciseThrowEntitiesConfig, TURNED_SUFFIX } from './engine/PreciseThrowEntitiesConfig';
import { PreciseThrowEventGameSyncAdapter } from './engine/PreciseThrowEventGameSyncAdapter';
import { ProgressBarComponent } from './engine/ProgressBarComponent';
import { FreeUpCoveredEntitySystem, RemoveOnFreeUpSystem } from './engine/toyRules';
import { ViewCollectionComponent } from './engine/ViewCollectionComponent';
import { PreciseThrow } from './PreciseThrow';
import { ThrowLesson } from './ThrowLesson';
import { DefaultPreciseThrowGameTutorial } from './throwTutorial';

export interface PreciseThrowServices {
  eventGame: PreciseThrowEventGame;
  userStorage: UserStorage;
  actionManager: ActionManager;
  backdropManager: BackdropManager;
  windowManager: WindowManager;
  languageHelper: Pick<LanguageHelper, 'get'>;
  mergeGameKeyResolver: AddRewardToStorageActionOptions['mergeGameKeyResolver'];
}

/** Creates a board with its rules and animations. Each window needs a new one. */
export function createPreciseThrow(services: PreciseThrowServices): PreciseThrow {
  const board = createBoard(services);
  const lesson = createLesson(board, services);
  const rules = createRules(board, services, createStages(board, services, lesson));
  return new PreciseThrow({
    world: board.world,
    systems: [
      ...rules,
      [engine.LoadSystem.KEY, board.loadSystem],
      [engine.EntitySystem.KEY, board.entitySystem],
      [engine.InputSystem.KEY, board.inputSystem],
      [engine.PipelineSystem.KEY, board.pipelineSystem],
    ],
    pipeline: rules.map(([key]) => key),
    endLesson: () => lesson.end(),
  });
}

type Board = ReturnType<typeof createBoard>;

/** Creates the world with its balloons and toys, and what loads and saves it. */
function createBoard({ eventGame, userStorage }: PreciseThrowServices) {
  const resources = new UserStorageResourceAdapter({ attributes: { source: 'preciseThrow' } });
  const factory = new engine.EntityFactory(
    new engine.ComponentFactory(components),
    { ...engine.EntityClassRegister, gift: Milestone },
    PreciseThrowEntitiesConfig,
  );
  const world = factory.create('world') as engine.World;
  const entitySystem = new engine.EntitySystem({ world, factory, random: new Random() });
  const goals = new CustomGoalCreator({ default: ProgressCounterSimpleGoal });
  const inputSystem = new engine.InputSystem(world, [
    new balloons.SingleTapInputHandler(),
    new MockInputHandler(),
  ]);
  const pipelineSystem = new engine.PipelineSystem({ world });
  const loadSystem = new engine.LoadSystem(world, [
    { key: 'tiles', loader: new engine.GridDataLoader({ world, entitySystem }) },
    { key: 'goals', loader: new engine.GoalDataLoader(world, goals) },
    { key: 'progress', loader: new ProgressBarDataLoader(world, entitySystem, eventGame) },
    { key: 'tutorial', loader: new engine.TutorialDataLoader(world) },
  ]);
  const levels = new LevelAdapter(PreciseThrowEntitiesConfig, TURNED_SUFFIX, BALLOON);
  const syncStateSystem = new engine.SyncStateSystem(world, {
    syncAdapter: new PreciseThrowEventGameSyncAdapter(eventGame, resources, userStorage, levels),
    syncStates,
  });
  return {
    world,
    resources,
    entitySystem,
    goals,
    inputSystem,
    pipelineSystem,
    loadSystem,
    syncStateSystem,
  };
}

/** The classes of the components that `PreciseThrowEntitiesConfig` names. */
const components = {
  goals: SerializableGoalCollectorComponent,
  state: engine.StateComponent,
  input: engine.InputComponent,
  tiles: SerializableSizeGridComponent,
  viewCollection: ViewCollectionComponent,
  progress: ProgressBarComponent,
  tutorial: engine.TutorialComponent,
  data: DataComponent,
  render: engine.RenderComponent,
  animation: AnimationComponent,
  tap: engine.TapComponent,
  modifyResourceComponent: ModifyResourceComponent,
  activateOnState: ActivateOnStateComponent,
  removeOnActivate: engine.RemoveOnActivateComponent,
  activation: engine.ActivationComponent,
  size: engine.SizeComponent,
};

/** The board is saved after any of these. */
const syncStates: engine.StateKey[] = [
  engine.RemoveSystem.STATE,
  'load.tiles',
  engine.TutorialSystem.STATE_START_TUTORIAL_STEP,
  engine.TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP,
  engine.TutorialSystem.STATE_COMPLETE_TUTORIAL,
  ProgressBarMilestoneSystem.STATE_GET_REWARD,
];

function createLesson({ world, inputSystem, pipelineSystem }: Board, services: PreciseThrowServices) {
  return new ThrowLesson({
    world,
    inputSystem,
    pipelineSystem,
    actionManager: services.actionManager,
    backdropManager: services.backdropManager,
    windowManager: services.windowManager,
    translate: (key) => String(services.languageHelper.get(key, '')),
  });
}

/** Seconds until the toys of a new board appear, when its balloons are large enough to hide them. */
const TOYS_DELAY = 1;

/** Creates the animations for the board's states, in stages that play one after another. */
function createStages(board: Board, services: PreciseThrowServices, lesson: ThrowLesson) {
  const { world, resources, loadSystem, syncStateSystem, pipelineSystem } = board;
  const { eventGame, actionManager } = services;
  const character = new WorldViewGetter(world, CharacterBubbleAnimatedCharacterLayoutComponent);
  const progressView = new WorldViewGetter(world, ProgressBarViewComponent);
  const pop = new PrefabAnimationBuilder(
    new PrefabAnimationBuilderHandler({
      animationCreator: new PrefabAnimationCreator({
        prefab: 'resources/precise-throw/animations/balloonPop',
        animationKey: 'pop',
        resolveDelay: 0.35,
        prefabConfigurator: new BalloonPopPrefabAnimationConfigurator(),
      }),
    }),
    new GridNodeGetter(world, 'tiles'),
  );
  const toysAppear = new ToysAppearAnimationBuilder(engine.LAYER_LOWER, TOYS_DELAY, world);
  const collectToys = new EntitiyGoalCollectAnimationBuilder(
    new WorldViewGetter(world, GoalCollectionViewComponent),
    pipelineSystem,
    character,
  );
  const payLevel = new MilestoneRewardCollectAnimationBuilder(
    actionManager,
    progressView,
    world,
    credit(services),
  );
  const changeLevel = new CompletionPreciseThrowAnimationBuilder({
    world,
    resourceAdapter: resources,
    eventGame,
    loadSystem,
    syncStateSystem,
    pipelineSystem,
    actionManager,
  });
  const teach = new ScenarioGameActionBuilder(lesson);
  return [
    [on('load.tiles', new BalloonsAppearAnimationBuilder(world))],
    [on('load.tiles', withSound(toysAppear, 'earnHalloweenPoint'))],
    [
      on(
        engine.ActivationEntitySystem.STATE_INVALID_ACTIVATION,
        new NoResourceBubbleAnimationBuilder(character),
      ),
    ],
    [on(engine.ActivationEntitySystem.STATE_ACTIVATION, withSound(pop, 'bombexplode'))],
    [on(engine.RemoveSystem.STATE, new DestroyAnimationBuilder())],
    [on(engine.RemoveSystem.STATE, new BalloonsShakeAnimationBuilder(BALLOON, world))],
    [on(engine.RemoveSystem.STATE, collectToys)],
    [on(ProgressBarMilestoneSystem.STATE_GET_REWARD, withSound(payLevel, 'beautyStarFly'))],
    [on(engine.CompletionSystem.STATE, changeLevel)],
    [
      on(engine.TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP, teach),
      on(engine.TutorialSystem.STATE_START_TUTORIAL_STEP, teach),
    ],
  ];
}

/** Credits rewards at once: `ActionManager` would do it only after the board has been saved. */
const credit =
  ({ userStorage, mergeGameKeyResolver }: PreciseThrowServices) =>
  (reward: GivenReward, rewardSource: string): void => {
    const payment = { reward, rewardSource, save: false, userStorage, mergeGameKeyResolver };
    void new AddRewardToStorageAction(payment).run();
  };

type Rule = readonly [engine.SystemKey<engine.PipelineProcessSystem>, engine.PipelineProcessSystem];

/** Returns the rules in the order in which they run. */
function createRules(
  { world, resources, goals, syncStateSystem }: Board,
  { eventGame }: PreciseThrowServices,
  stages: ReturnType<typeof createStages>,
): readonly Rule[] {
  const teaching = createTeaching(world, eventGame);
  return [
    [engine.TapSystem.KEY, new engine.TapSystem(world)],
    [
      balloons.ActivateOnStateSystem.KEY,
      new balloons.ActivateOnStateSystem(world, [engine.TapSystem.STATE_TAP]),
    ],
    [
      engine.ActivationEntitySystem.KEY,
      new engine.ActivationEntitySystem(world, new balloons.ResourceActivationPolicy(resources)),
    ],
    [
      balloons.ModifyResourceOnActivateSystem.KEY,
      new balloons.ModifyResourceOnActivateSystem(world, resources),
    ],
    [engine.RemoveOnActivateSystem.KEY, new engine.RemoveOnActivateSystem(world)],
    [
      FreeUpCoveredEntitySystem.KEY,
      new FreeUpCoveredEntitySystem({
        world,
        states: [engine.RemoveOnActivateSystem.STATE_REMOVE_ON_ACTIVATE],
        blockingLayer: engine.LAYER_DEFAULT,
        unblockingLayer: engine.LAYER_LOWER,
      }),
    ],
    [RemoveOnFreeUpSystem.KEY, new RemoveOnFreeUpSystem(world)],
    [ProgressBarMilestoneSystem.KEY, new ProgressBarMilestoneSystem(world)],
    [engine.PrepareGoalSystem.KEY, new engine.PrepareGoalSystem(world, goals)],
    [engine.GoalSystem.KEY, new engine.GoalSystem(world, goals)],
    [engine.CompletionSystem.KEY, new engine.CompletionSystem(world)],
    [RenderSystem.KEY, new RenderSystem(world)],
    [engine.TutorialSystem.KEY, teaching],
    [GameActionSystem.KEY, new GameActionSystem(world, stages)],
    [engine.SyncStateSystem.KEY, syncStateSystem],
    [engine.CleanStateSystem.KEY, new engine.CleanStateSystem(world)],
  ];
}

/** Creates the system that plays the tutorials and remembers which ones the player has completed. */
function createTeaching(world: engine.World, eventGame: PreciseThrowEventGame): engine.TutorialSystem {
  const simpleConditions: engine.ConditionTable = {
    state: new engine.StateTutorialStepCondition({
      input: engine.InputSystem.STATE,
      remove: engine.RemoveSystem.STATE,
    }),
    hasResource: new HasResourceCondition(),
    openedWindow: new OpenedWindowCondition(),
  };
  const conditions: engine.ConditionTable = {
    ...simpleConditions,
    composite: new engine.CompositeTutorialStepCondition(simpleConditions),
    any: new AnyTutorialStepCondition(simpleConditions),
    not: new NotTutorialStepCondition(simpleConditions),
  };
  const tutorials = new UserStorageTutorialRegistry(
    world,
    DefaultPreciseThrowGameTutorial,
    new BoardEventGameTutorialRegistryAdapter(eventGame),
    simpleConditions,
  );
  return new engine.TutorialSystem(
    world,
    { scenario: new engine.ScenarioStepStrategy(conditions) },
    tutorials,
  );
}
