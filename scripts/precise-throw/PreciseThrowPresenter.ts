import type { ActionManager, Presenter } from '@quorvane/playrig';
import { globalEvents, type Node, reportRejection } from '@quorvane/stage';
import { Input, type InputOptions, TapComponent } from '@quorvane/tesselix/engine';
import {
  CellRenderDecorator,
  EntityRenderer,
  GoalCollectionViewComponent,
  GoalsBarRenderer,
  GridRenderer,
  type GridTapRecord,
  GridViewComponent,
  RenderSystem,
} from '@quorvane/tesselix/view';
import { HudEvents } from '#scripts/common/HudEvents';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { CharacterBubbleAnimatedCharacterLayoutComponent } from '#scripts/meta/windows/common/CharacterBubbleAnimatedCharacterLayoutComponent';
import type { BundlePrefabFactory } from '#scripts/prefab-factory/BundlePrefabFactory';
import { ProgressBarViewComponent } from './display/ProgressBarViewComponent';
import {
  CompositeRenderer,
  EntityDataHoldersActivationDecorator,
  GridScaleRenderer,
  ProgressBarRenderer,
} from './display/renderers';
import { ViewCollectionComponent } from './engine/ViewCollectionComponent';
import type { PreciseThrow } from './PreciseThrow';
import type { PrefabNode } from './PreciseThrowWindowLayoutComponent';

interface PresenterOptions {
  /** Called when a board is shown, because its prefabs are loaded by then. */
  createFactory: () => BundlePrefabFactory;
  actionManager: Pick<ActionManager, 'run'>;
}

interface ShownBoard {
  engine: PreciseThrow;
  prefabNodes: readonly PrefabNode[];
  /** Contains all views. */
  parentNode: Node;
  /** Milliseconds; false when the event doesn't run. */
  timeLeft: number | false;
}

/** Connects the board and its window: shows what the rules do, and plays what the player touches. */
export class PreciseThrowPresenter implements Presenter<ShownBoard> {
  private _engine: PreciseThrow | null = null;
  private _gridView: GridViewComponent | null = null;

  constructor(private readonly _options: PresenterOptions) {}

  async init({ engine, prefabNodes, parentNode, timeLeft }: ShownBoard): Promise<void> {
    const factory = this._options.createFactory();
    const entityRenderer = new EntityRenderer({
      prefabFactory: factory,
      // By the names that `PreciseThrowEntitiesConfig` uses.
      entityDecorators: {
        cell: new CellRenderDecorator(),
        entityDataHoldersActivation: new EntityDataHoldersActivationDecorator(),
      },
    });
    this._engine = engine;
    for (const { prefabName, node } of prefabNodes) node?.addChild(factory.create(prefabName));
    const progressBar = parentNode.getComponentInChildren(ProgressBarViewComponent)!;
    const goals = parentNode.getComponentInChildren(GoalCollectionViewComponent)!;
    const grid = parentNode.getComponentInChildren(GridViewComponent)!;
    const character = parentNode.getComponentInChildren(CharacterBubbleAnimatedCharacterLayoutComponent);
    this._gridView = grid;
    grid.node.on(GridViewComponent.EVENT_INPUT, this._throw, this);
    this._countDown(parentNode.getComponentInChildren(CountdownTimerComponent), timeLeft);
    engine.world
      .getComponent(ViewCollectionComponent.KEY)!
      .setViewCollection([grid, goals, progressBar, character]);
    engine.getSystem(RenderSystem.KEY)!.setRenderPipeline({
      'load.tiles': new CompositeRenderer([
        new GridRenderer(grid, entityRenderer),
        new GridScaleRenderer(grid, grid.node.parent!),
      ]),
      'load.goals': new GoalsBarRenderer({ goalsView: goals, prefabFactory: factory }),
      'load.progress': new ProgressBarRenderer(progressBar, entityRenderer),
    });
    engine.load();
    reportRejection(engine.process());
  }

  /** Returns false if the board ignored the input. With `force`, it accepts one even while it is moving. */
  input(type: InputOptions['type'], data: InputOptions['data'], { force = false } = {}): boolean {
    return this._engine?.input(new Input({ type, data }), force) ?? false;
  }

  release(): void {
    if (this._gridView?.isValid) this._gridView.node.offOwner(this);
    this._engine?.release();
    this._engine = null;
  }

  /** Ignores touches on toys: a toy's cell may still have a balloon, which would pop. */
  private _throw({ grid, cell, entity }: GridTapRecord): void {
    if (!entity.hasEnabledComponent(TapComponent.KEY)) return;
    if (this.input(Input.TYPE_RAW, { grid, cell, entity })) globalEvents.emit(HudEvents.UPDATE_COUNTERS);
  }

  private _countDown(timer: CountdownTimerComponent | null, timeLeft: number | false): void {
    if (!timer) return;
    timer.events.once(CountdownTimerComponent.EVENT_TIMES_UP, () =>
      reportRejection(this._options.actionManager.run(ACTIONS.CLOSE_ALL_WINDOWS)),
    );
    timer.setTargetDate(new Date(Date.now() + (timeLeft || 0)));
  }
}
