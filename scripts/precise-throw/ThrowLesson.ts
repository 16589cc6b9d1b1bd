import {
  type ActionManager,
  type BackdropManager,
  BackdropScenarioProducer,
  CompositeTargetResolver,
  CursorScenarioProducer,
  DialogScenarioProducer,
  HightlightScenarioProducer,
  InputScenarioProducer,
  type Scenario,
  ScenarioManager,
  ScenarioProducer,
  type ScenarioStep,
  ScenarioTargetResolver,
  SceneHolderTargetResolver,
  type WindowManager,
} from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import {
  ComponentKeys,
  type Grid,
  type GridComponent,
  type InputSystem,
  type PipelineSystem,
  type World,
} from '@quorvane/tesselix/engine';
import type { ScenarioSource } from '@quorvane/tesselix/view';
import { itemNode } from '#scripts/merge-game/presentation/toolkit/itemViews';
import { InputSystemScenarioProducer } from '#scripts/merge-game/scene/InputSystemScenarioProducer';
import {
  ActionScenarioProducer,
  GameEventScenarioProducer,
  WindowScenarioProducer,
} from '#scripts/merge-game/tutorial/producers/actionProducers';
import {
  NodeGroupSwitchScenarioProducer,
  ToggleComponentScenarioProducer,
  ToggleNodeScenarioProducer,
} from '#scripts/merge-game/tutorial/producers/switchProducers';
import { isTargetOf, TargetComponentTargetResolver } from '#scripts/merge-game/tutorial/targets';

interface Place {
  row: number;
  col: number;
  layer: number;
}

const gridOf = (world: World): Grid => world.getComponent<GridComponent>(ComponentKeys.tiles)!.grid;

/** Finds what is in a cell, for a tutorial to point at. */
export class GridColRowLayerTargetResolver extends ScenarioTargetResolver {
  static readonly TARGET_TYPE = 'gridEntity';

  constructor(private readonly _world: World) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isTargetOf<Place>(target, GridColRowLayerTargetResolver.TARGET_TYPE)) {
      return super.resolveTarget(target);
    }
    const { row, col, layer } = target;
    const node = itemNode(gridOf(this._world).getCell(row, col).getEntity(layer));
    return node ? [node] : [];
  }
}

interface GridInputStep extends ScenarioStep {
  input: Place & { type: string };
}

/** Throws a dart for the player after a touch on the balloon. */
export class GridInputSystemScenarioProducer extends ScenarioProducer {
  constructor(
    private readonly _world: World,
    private readonly _inputs: Pick<InputSystemScenarioProducer, 'produce'>,
    /** Called when the throw is refused: without a dart, no balloon pops. */
    private readonly _onRefused: () => void = () => {},
  ) {
    super();
  }

  override produce({ input }: GridInputStep): Scenario {
    const { type, row, col, layer } = input;
    const grid = gridOf(this._world);
    const cell = grid.getCell(row, col);
    const entity = cell.getEntity(layer) ?? undefined;
    const scenario = this._inputs.produce({
      type: 'inputSystem',
      input: { type, data: { grid, cell, entity } },
    });
    const { run } = scenario;
    scenario.run = async () => {
      await run.call(scenario);
      if (entity && cell.getEntity(layer) === entity) this._onRefused();
    };
    return scenario;
  }
}

interface LessonOptions {
  world: World;
  inputSystem: InputSystem;
  pipelineSystem: PipelineSystem;
  actionManager: Pick<ActionManager, 'run'>;
  backdropManager: BackdropManager;
  windowManager: WindowManager;
  translate(key: string): string;
}

/** Plays the tutorial of the throw game, and can be ended at any point. */
export class ThrowLesson implements ScenarioSource {
  private readonly _scenarios: ScenarioManager;
  private readonly _played: Scenario[] = [];

  constructor(options: LessonOptions) {
    const { world, actionManager, backdropManager } = options;
    const targetResolver = new CompositeTargetResolver([
      new TargetComponentTargetResolver(),
      new SceneHolderTargetResolver(),
      new GridColRowLayerTargetResolver(world),
    ]);
    const onScreen = { backdropManager, targetResolver };
    const inputs = new InputSystemScenarioProducer(options.inputSystem, options.pipelineSystem);
    this._scenarios = new ScenarioManager({
      producers: {
        backdrop: new BackdropScenarioProducer({ backdropManager }),
        highlight: new HightlightScenarioProducer(onScreen),
        action: new ActionScenarioProducer(actionManager),
        switchGroup: new NodeGroupSwitchScenarioProducer(targetResolver),
        toggleNode: new ToggleNodeScenarioProducer(targetResolver),
        gameEvent: new GameEventScenarioProducer(),
        toggleComponent: new ToggleComponentScenarioProducer(targetResolver),
        cursor: new CursorScenarioProducer({ targetResolver }),
        input: new InputScenarioProducer(onScreen),
        gridInputSystem: new GridInputSystemScenarioProducer(world, inputs, () => this.end()),
        inputSystem: inputs,
        window: new WindowScenarioProducer(options.windowManager),
        dialog: new DialogScenarioProducer({ ...onScreen, translationHandler: options.translate }),
      },
    });
  }

  createScenario(description: unknown): Scenario {
    const scenario = this._scenarios.createScenario(description);
    this._played.push(scenario);
    return scenario;
  }

  /** Cancels what is playing and undoes the tutorial's changes to buttons, hot keys and the backdrop. */
  end(): void {
    for (const scenario of this._played.splice(0)) scenario.cancel();
    this._scenarios.undoAll();
  }
}
