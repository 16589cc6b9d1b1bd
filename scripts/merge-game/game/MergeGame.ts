import * as engine from '@quorvane/tesselix/engine';
import {
  type GameActionPipeline,
  GameActionSystem,
  type RenderPipeline,
  RenderSystem,
} from '@quorvane/tesselix/view';
import { CollectResourceInputHandler } from '../input/CollectResourceInputHandler';
import { ExitGameInputHandler } from '../input/ExitGameInputHandler';
import { UpdateTasksInputHandler } from '../orders/UpdateTasksInputHandler';
import { ReduceTimerInputHandler } from '../timers/ReduceTimerInputHandler';
import { UnlockByResourcesInputHandler } from '../unlock/UnlockByResourcesSystem';
import { assembleSystems } from './assembleSystems';
import { BoardContext } from './BoardContext';
import type { MergeGameOptions } from './MergeGameOptions';

const { Input } = engine;

/** One running merge board. All input to it comes through this class. */
export class MergeGame extends engine.Engine {
  readonly resourcesPrefabs: Readonly<Record<string, string>>;
  private readonly _kit: BoardContext;
  private _isRunning = false;
  private _isRerunNeeded = false;

  constructor(options: MergeGameOptions) {
    super();
    this.resourcesPrefabs = options.config.resourcesPrefabs;
    this._kit = new BoardContext(options);
    assembleSystems(this._kit);
    for (const [key, system] of this._kit.systems) this.addSystem(key, system);
  }

  getWorld(): engine.World {
    return this._kit.world;
  }

  getComponentFactory(): engine.ComponentFactory {
    return this._kit.componentFactory;
  }

  setRenderPipeline(pipeline: RenderPipeline): void {
    this._kit.get(RenderSystem.KEY).setRenderPipeline(pipeline);
  }

  setGameActionPipeline(pipeline: GameActionPipeline): void {
    this._kit.get(GameActionSystem.KEY).setPipeline(pipeline);
  }

  /** Restores the player's board, which is shown after the next run of the rules. */
  load(): void {
    const record = this._kit.get(engine.SyncStateSystem.KEY).load();
    if (!record) {
      console.warn('Not found data for load');
      this._disableTasksAndTutorial();
      return;
    }
    try {
      this._kit.get(engine.LoadSystem.KEY).load(record);
      // Updates the prices that fall with the time left, as they aren't saved. `tick` would be too early: a
      // lock that ends before the rules have enforced it isn't reported as opened, so its chest stays closed.
      this._kit.get(engine.TimerSystem.KEY).refresh();
    } catch (error) {
      this._kit.syncAdapter.stop();
      this._disableTasksAndTutorial();
      throw error;
    }
  }

  /** Returns false if the board ignored the input. `force` sends it even while the board is locked. */
  input(input: engine.Input, force = false): boolean {
    const isTaken = this._kit.get(engine.InputSystem.KEY).process(input, force);
    if (isTaken) this.process();
    return isTaken;
  }

  /**
   * Runs the rules until none reports a change. However often this is called meanwhile, they run only once
   * more afterwards.
   */
  process(): void {
    if (this._isRunning) {
      this._isRerunNeeded = true;
      return;
    }
    const pipeline = this._kit.get(engine.PipelineSystem.KEY);
    this._isRunning = true;
    try {
      this._isRerunNeeded = false;
      pipeline.process();
      if (this._isRerunNeeded) pipeline.process();
    } finally {
      this._isRunning = false;
    }
  }

  /** Called once a second. */
  tick(): boolean {
    // Collected in a list so that every system ticks, even after one has returned true.
    const changes = [
      this._kit.get(engine.TimerSystem.KEY).tick(),
      this._kit.get(engine.InactiveTimerSystem.KEY).tick(),
      this._kit.get(engine.RefreshEmitCountTimerSystem.KEY).tick(),
      this._kit.get(engine.DailyEntityEmitCounterSystem.KEY).tick(),
    ];
    const hasChanged = changes.includes(true);
    if (hasChanged) this.process();
    return hasChanged;
  }

  /** Completes the tutorial's step if its condition is met, and saves the board. Called on leaving. */
  completeTutorial(): void {
    this._kit.get(engine.TutorialSystem.KEY).completeTutorial();
    this._kit.get(engine.SyncStateSystem.KEY).save();
  }

  /** Like the next three methods, acts on the selected item if `data` names none. */
  sale(data: engine.InputData = {}): boolean {
    return this._sendInput(engine.SaleInputHandler.INPUT_TYPE_SALE, data);
  }

  unlock(data: engine.InputData = {}, force = false): boolean {
    return this._sendInput(UnlockByResourcesInputHandler.INPUT_TYPE, data, force);
  }

  activate(data: engine.InputData = {}): boolean {
    return this._sendInput(engine.ActivationInputHandler.INPUT_TYPE_ACTIVATE, data);
  }

  collect(data: engine.InputData = {}): boolean {
    return this._sendInput(CollectResourceInputHandler.INPUT_TYPE, data);
  }

  undoSale(): boolean {
    return this._sendInput(engine.SaleInputHandler.INPUT_TYPE_UNDO_SALE);
  }

  /** Shows what a mystery box offers, so that the player can choose one thing. */
  open(data: engine.InputData): boolean {
    return this._sendInput(
      engine.SelectEntityProbabilityInputHandler.INPUT_TYPE_SELECT_ENTITY_PROBABILITY,
      data,
    );
  }

  reduceTimer(data: engine.InputData, force = false): boolean {
    return this._sendInput(ReduceTimerInputHandler.INPUT_TYPE, data, force);
  }

  completeTask(task: engine.Task): boolean {
    return this._sendInput(engine.TaskInputHandler.INPUT_TYPE, { task });
  }

  /** Tells the rules that the player is about to leave. The caller must leave the board itself. */
  exitGame(force = false): boolean {
    return this._sendInput(ExitGameInputHandler.INPUT_TYPE, {}, force);
  }

  /** Updates the orders after events have started or ended. */
  updateTasks(): boolean {
    return this._sendInput(UpdateTasksInputHandler.INPUT_TYPE, {}, true);
  }

  /** Orders and tutorials go by the player's board, so they stop if it couldn't be loaded. */
  private _disableTasksAndTutorial(): void {
    for (const key of [engine.ComponentKeys.tasks, engine.ComponentKeys.tutorial]) {
      const component = this.getWorld().getComponent<engine.Component>(key);
      if (component) component.enable = false;
    }
  }

  private _sendInput(type: engine.InputType, data: engine.InputData = {}, force = false): boolean {
    return this.input(new Input({ type, data }), force);
  }
}
