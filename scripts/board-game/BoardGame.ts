import { Random } from '@quorvane/corebits';
import {
  CleanStateSystem,
  ComponentFactory,
  Engine,
  EntityFactory,
  EntitySystem,
  Input,
  InputComponent,
  type InputData,
  InputSystem,
  type InputType,
  LoadSystem,
  type PipelineProcessSystem,
  PipelineSystem,
  ScenarioStepStrategy,
  type StateKey,
  SyncStateSystem,
  type System,
  type SystemKey,
  TutorialSystem,
  type World,
} from '@quorvane/tesselix/engine';
import { GameActionSystem, type PrefabFactory, RenderSystem } from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import { MockInputHandler } from '#scripts/merge-game/game/MockInputHandler';
import { UserStorageResourceAdapter } from '#scripts/merge-game/save/UserStorageResourceAdapter';
import { UserStorageTutorialRegistry } from '#scripts/merge-game/save/UserStorageTutorialRegistry';
import { BoardEventGameTutorialRegistryAdapter } from '#scripts/merge-game/tutorial/TutorialRegistryAdapter';
import { BoardEventGameSyncAdapter } from './BoardEventGameSyncAdapter';
import type { DiceBoardEvent } from './DiceBoardEvent';
import { componentClasses, entitiesOf, entityClasses, initialStateOf } from './engine/boardEntities';
import { BoardGameCellEffectsComponent } from './engine/cell-effects/effects';
import { createLoaders, createRules } from './engine/createRules';
import { BoardGameDiceMultiplierSystem } from './engine/dice/BoardGameDiceMultiplierSystem';
import type { Die } from './engine/dice/BoardGameDiceRollSystem';
import {
  BoardGameDiceMultiplierChangeInputHandler,
  BoardGameDiceMultiplierSyncInputHandler,
  BoardGameDiceRollInputHandler,
  BoardGameSkipPlayerAnimationToggleInputHandler,
  SkinsSystemInputHandler,
} from './engine/inputHandlers';
import { BoardGameMovePlayerSystem } from './engine/movement/BoardGameMovePlayerSystem';
import { BoardGameSkipPlayerAnimationSystem } from './engine/movement/skipAnimation';
import { createEntityRenderer } from './engine/presentation/createEntityRenderer';
import { type BoardViews, createStages } from './engine/presentation/createStages';
import { GraphRenderer } from './engine/presentation/renderers';
import { ScreenLock } from './engine/presentation/ScreenLock';
import type { GraphViewComponent } from './engine/presentation/views/GraphViewComponent';
import { SkinsSystem } from './engine/skins/SkinsSystem';
import { createScenarios } from './tutorial/createScenarios';
import { createStepConditions } from './tutorial/stepConditions';

export interface BoardGameOptions extends BoardViews {
  eventGame: DiceBoardEvent;
  graphView: GraphViewComponent;
  prefabFactory: PrefabFactory;
}

/** States after which the board is saved. Each effect of a cell is saved separately. */
const syncStates: StateKey[] = [
  BoardGameMovePlayerSystem.STATE_STARTED,
  BoardGameMovePlayerSystem.STATE_PROCESSED,
  BoardGameDiceMultiplierSystem.STATE_PROCESS,
  BoardGameSkipPlayerAnimationSystem.STATE_PROCESS,
  SkinsSystem.STATE_CHANGED,
  TutorialSystem.STATE_START_TUTORIAL_STEP,
  TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP,
  TutorialSystem.STATE_COMPLETE_TUTORIAL,
];

/**
 * One running dice board. A move is a chain of rule runs, each starting when the previous one has been shown.
 */
export class BoardGame extends Engine {
  private readonly _world: World;
  private readonly _screen = new ScreenLock(service('BackdropManager'));
  private readonly _pipeline = new PipelineSystem();
  private _isReleased = false;

  constructor(options: BoardGameOptions) {
    super();
    const { eventGame } = options;
    const config = eventGame.getConfig();
    const { boardGame } = config;
    const components = new ComponentFactory(componentClasses);
    const factory = new EntityFactory(components, entityClasses, entitiesOf(boardGame));
    const world = factory.create('world') as World;
    this._world = world;

    const entitySystem = new EntitySystem({ world, factory, random: new Random() });
    this.addSystem(EntitySystem.KEY, entitySystem);
    this.addSystem(LoadSystem.KEY, new LoadSystem(world, createLoaders(world, entitySystem)));
    const inputSystem = new InputSystem(world, [
      new SkinsSystemInputHandler(),
      new BoardGameDiceRollInputHandler(),
      new BoardGameDiceMultiplierChangeInputHandler(),
      new BoardGameDiceMultiplierSyncInputHandler(),
      new BoardGameSkipPlayerAnimationToggleInputHandler(),
      new MockInputHandler(),
    ]);
    this.addSystem(InputSystem.KEY, inputSystem);
    this.addSystem(PipelineSystem.KEY, this._pipeline);

    const initialState = initialStateOf(boardGame, eventGame.getCompletedTutorials());
    const syncAdapter = new BoardEventGameSyncAdapter(eventGame, initialState);
    const syncStateSystem = new SyncStateSystem(world, { syncAdapter, syncStates });
    const resourceAdapter = new UserStorageResourceAdapter();
    const renderer = createEntityRenderer(options.prefabFactory);
    const scenarios = createScenarios({
      world,
      inputSystem,
      pipelineSystem: this._pipeline,
      backdropManager: service('BackdropManager'),
      windowManager: service('WindowManager'),
      translate: (key) => service('languageHelper').get(key, ''),
    });
    const stages = createStages({
      ...config,
      ...options,
      world,
      boardGame: this,
      resourceAdapter,
      scenarios,
      pipelineSystem: this._pipeline,
      syncStateSystem,
      actionManager: service('ActionManager'),
      rewardManager: service('RewardManager'),
      sdks: service('sdks'),
    });
    this._addToPipeline([
      [
        RenderSystem.KEY,
        // Draws the board's ring of cells as soon as its loader has built it.
        new RenderSystem(world, { 'load.graph': new GraphRenderer(options.graphView, renderer) }),
      ],
      [TutorialSystem.KEY, this._createTutorials(eventGame)],
      ...createRules({ world, config, resourceAdapter, eventGame }),
      [SyncStateSystem.KEY, syncStateSystem],
      [GameActionSystem.KEY, new GameActionSystem(world, stages)],
      [CleanStateSystem.KEY, new CleanStateSystem(world)],
    ]);
  }

  getWorld(): World {
    return this._world;
  }

  /** Whether the player's input is blocked. */
  get isLocked(): boolean {
    return this._screen.isLocked;
  }
  set isLocked(isLocked: boolean) {
    this._screen.isLocked = isLocked && !this._isReleased;
  }

  /** Nothing moves, nothing is shown. */
  get isAtRest(): boolean {
    return !this._isMoving && !this._isPlaying;
  }

  /** Restores the saved board. A move under way goes on at once, or after `resume` if `isWaiting`. */
  load({ isWaiting = false } = {}): void {
    this._get(LoadSystem.KEY).load(this._get(SyncStateSystem.KEY).load() ?? {});
    if (isWaiting) this._pauseEffects(true);
    this._pipeline.process();
  }

  /** Resumes the board once the player can see it. */
  resume(): void {
    this._pauseEffects(false);
    this._input(MockInputHandler.INPUT_TYPE);
  }

  /** Without `moves` the dice are thrown. The other arguments are those of `DiceRollRequest`. */
  doMove(moves?: readonly Die[], validate?: boolean, multiplier?: number): void {
    // An effect that could not be completed is tried again before anything new begins.
    if (this._isMoving) this._input(MockInputHandler.INPUT_TYPE);
    else this._input(BoardGameDiceRollInputHandler.INPUT_TYPE, { moves, validate, multiplier });
  }

  /** Unlocks the choice of a multiplier if the player has enough throws now, and updates its button. */
  updateMultiplier(): void {
    this._input(BoardGameDiceMultiplierSyncInputHandler.INPUT_TYPE);
  }

  /** Switches to the next multiplier that the player can pay for, or back to the first. */
  changeMultiplier(): void {
    // A reward that is still due is paid first, at the multiplier of its throw.
    if (this._isMoving) this._input(MockInputHandler.INPUT_TYPE);
    else this._input(BoardGameDiceMultiplierChangeInputHandler.INPUT_TYPE);
  }

  toggleSkipPlayerAnimation(): void {
    this._input(BoardGameSkipPlayerAnimationToggleInputHandler.INPUT_TYPE);
  }

  /**
   * Updates the look of the piece and runs the rules. Called when all windows are closed, as the player may
   * have bought the premium piece or throws there.
   */
  syncSkins(): void {
    this._input(SkinsSystemInputHandler.INPUT_TYPE);
  }

  /** Stops the board when its scene is left, and unlocks the screen for the next one. */
  release(): void {
    this._isReleased = true;
    this._pipeline.pipeline = [];
    this.isLocked = false;
  }

  private _pauseEffects(isPaused: boolean): void {
    const effects = this._world.getComponent(BoardGameCellEffectsComponent.KEY);
    if (effects) effects.enable = !isPaused;
  }

  private get _isMoving(): boolean {
    return this._get(BoardGameMovePlayerSystem.KEY).isMoving;
  }

  /** While something is shown the board takes no input. */
  private get _isPlaying(): boolean {
    return !this._world.getEnabledComponent(InputComponent.KEY);
  }

  private _createTutorials(eventGame: DiceBoardEvent): TutorialSystem {
    const conditions = createStepConditions({
      eventGame,
      eventGameManager: service('EventGameManager'),
      taskGameStorage: service('TaskGameStorageAdapter'),
      windowManager: service('WindowManager'),
    });
    const registry = new UserStorageTutorialRegistry(
      this._world,
      eventGame.getConfig().boardGame.tutorials,
      new BoardEventGameTutorialRegistryAdapter(eventGame),
      conditions,
    );
    return new TutorialSystem(this._world, { scenario: new ScenarioStepStrategy(conditions) }, registry);
  }

  private _addToPipeline(systems: readonly [SystemKey, PipelineProcessSystem][]): void {
    for (const [key, system] of systems) this.addSystem(key, system);
    this._pipeline.pipeline = systems.map(([, system]) => system);
  }

  private _get<Type extends System>(key: SystemKey<Type>): Type {
    return this.getSystem(key)!;
  }

  private _input(type: InputType, data: InputData = {}): void {
    if (this._get(InputSystem.KEY).process(new Input({ type, data }))) this._pipeline.process();
  }
}
