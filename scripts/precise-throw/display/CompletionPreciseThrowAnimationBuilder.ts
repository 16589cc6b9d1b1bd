import type { ActionManager } from '@quorvane/playrig';
import { type Node, tween } from '@quorvane/stage';
import {
  ComponentKeys,
  type GridComponent,
  type LoadSystem,
  type PipelineSystem,
  type ResourceAdapter,
  type SyncStateSystem,
  type World,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  GoalCollectionViewComponent,
  GridViewComponent,
} from '@quorvane/tesselix/view';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { SerializableGoalCollectorComponent } from '../engine/levelComponents';
import { ProgressBarComponent } from '../engine/ProgressBarComponent';
import { ViewCollectionComponent } from '../engine/ViewCollectionComponent';
import { ProgressBarViewComponent } from './ProgressBarViewComponent';

interface CompletionOptions {
  world: World;
  resourceAdapter: ResourceAdapter;
  eventGame: Pick<PreciseThrowEventGame, 'getConfig' | 'resetLevelProgress'>;
  loadSystem: LoadSystem;
  syncStateSystem: SyncStateSystem;
  pipelineSystem: PipelineSystem;
  actionManager: Pick<ActionManager, 'run'>;
}

/** Seconds from when the bar has grown to the change of the board. Meanwhile the reward flies out. */
const REWARD_TIME = 1.6;
/** Seconds until the board begins to shrink. It is gone when the next one is laid out. */
const SHRINK_DELAY = 1.85;

/** How many parents above the grid's node the window's panel is. */
const PANEL_DEPTH = 4;

/** Leads from a finished level to the next one, and out of the game after the last. */
export class CompletionPreciseThrowAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: CompletionOptions) {
    super();
  }

  /** Counts the level at once, because its animations may be cut short at any time. */
  override build(): AnimationData[][] {
    const { world, resourceAdapter, eventGame } = this._options;
    const goals = world.getComponent(SerializableGoalCollectorComponent.KEY);
    // Later runs of the rules may report the same level again: without goals, it doesn't count twice.
    if (!goals?.isInited) return [];
    goals.resetGoals();
    const { levelResource, levels } = eventGame.getConfig();
    resourceAdapter.add(levelResource, 1);
    const level = resourceAdapter.get(levelResource);
    const flow = level < levels.length ? () => this._startNextLevel(level) : () => this._finish(level);
    return [[new AnimationData(null, new FunctionAnimation(flow))]];
  }

  private async _startNextLevel(level: number): Promise<void> {
    const { world, eventGame, pipelineSystem } = this._options;
    const grid = this._view(GridViewComponent);
    const ground = grid?.isValid ? grid.node.parent : null;
    // If the window is closed, the next board is laid out when it opens again.
    if (!grid || !ground) return;
    eventGame.resetLevelProgress();
    tween(ground)
      .delay(SHRINK_DELAY)
      .to(0.25, { scaleX: 0, scaleY: 0 }, { easing: 'sineIn' })
      .to(0.25, { scaleX: 1, scaleY: 1 }, { easing: 'sineOut' })
      .start();
    await this._view(ProgressBarViewComponent)?.setProgress(level);
    if (!grid.isValid) return;
    const progress = world.getComponent(ProgressBarComponent.KEY)!;
    progress.setCurrentLevel(level);
    const milestone = progress.updateAvailableMilestone();
    if (milestone) {
      void this._view(ProgressBarViewComponent)?.completeTick(milestone);
      // Pays the reward.
      pipelineSystem.process();
    }
    await tween(ground).delay(REWARD_TIME).start().finished;
    if (grid.isValid) this._changeBoard(grid);
  }

  private _changeBoard(grid: GridViewComponent): void {
    const { world, loadSystem, syncStateSystem, pipelineSystem } = this._options;
    grid.clean();
    world.getComponent<GridComponent>(ComponentKeys.tiles)?.grid.clean();
    const goals = this._view(GoalCollectionViewComponent);
    for (const place of goals?.placeholders ?? []) place.destroyAllChildren();
    loadSystem.load(syncStateSystem.load() ?? {});
    pipelineSystem.process();
  }

  /** The reward of the last level is paid by the window that ends the event. */
  private async _finish(level: number): Promise<void> {
    const { actionManager } = this._options;
    const grid = this._view(GridViewComponent);
    if (grid?.isValid) await this._celebrate(level, grid);
    // If the player has closed the window, something else may be open by now.
    if (grid?.isValid) await actionManager.run(ACTIONS.CLOSE_ALL_WINDOWS);
    await actionManager.run(ACTIONS.UPDATE_SCENE_MANAGER);
  }

  private async _celebrate(level: number, grid: GridViewComponent): Promise<void> {
    const bar = this._view(ProgressBarViewComponent);
    await bar?.setProgress(level);
    const progress = this._options.world.getComponent(ProgressBarComponent.KEY)!;
    progress.setCurrentLevel(level);
    const due = progress.updateAvailableMilestone();
    if (due) await bar?.completeTick(due);
    const panel = grid.isValid ? ancestor(grid.node, PANEL_DEPTH) : null;
    if (!panel) return;
    await tween(panel)
      .to(0.25, { scaleX: 1.05, scaleY: 1.05 }, { easing: 'backOut' })
      .to(0.15, { scaleX: 1, scaleY: 1 }, { easing: 'sineOut' })
      .start().finished;
  }

  private _view<View>(type: abstract new (...args: never[]) => View): View | null {
    return this._options.world.getComponent(ViewCollectionComponent.KEY)?.getView(type) ?? null;
  }
}

function ancestor(node: Node, depth: number): Node | null {
  let found: Node | null = node;
  for (let level = 0; level < depth && found; level++) found = found.parent;
  return found;
}
