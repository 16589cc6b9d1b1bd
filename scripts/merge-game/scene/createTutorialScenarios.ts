import {
  type ActionManager,
  type BackdropManager,
  BackdropScenarioProducer,
  CompositeTargetResolver,
  CursorScenarioProducer,
  DialogScenarioProducer,
  EntityScenarioProducer,
  FilteringTargetResolver,
  FindTargetResolver,
  GridTargetResolver,
  HightlightScenarioProducer,
  InputScenarioProducer,
  InputTargetResolver,
  NotOverlapsHighlightedNodesFilter,
  ScenarioManager,
  type ScenarioTargetResolver,
  SceneHolderTargetResolver,
  ShownDialogHolderNodesFilter,
  type WindowManager,
} from '@quorvane/playrig';
import { InputSystem, PipelineSystem } from '@quorvane/tesselix/engine';
import { ScenarioGameActionBuilder } from '@quorvane/tesselix/view';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { ByConfigEntityFinder } from '../entities/ByConfigEntityFinder';
import type { MergeGame } from '../game/MergeGame';
import type { EventBarComponent } from '../panels/event-bar/EventBarComponent';
import type { EntityInfoComponent } from '../panels/item-info/EntityInfoComponent';
import type { TaskCollectionViewComponent } from '../panels/orders/TaskCollectionViewComponent';
import { endLostLesson } from '../tutorial/endLostLesson';
import {
  ActionScenarioProducer,
  GameEventScenarioProducer,
  WindowActionScenarioProducer,
  WindowScenarioProducer,
} from '../tutorial/producers/actionProducers';
import {
  EntityInfoScenarioProducer,
  EventBarScenarioProducer,
  TaskCollectionScenarioProducer,
} from '../tutorial/producers/panelProducers';
import {
  NodeGroupSwitchScenarioProducer,
  ToggleComponentScenarioProducer,
} from '../tutorial/producers/switchProducers';
import {
  ActiveInHierarchyHolderNodesFilter,
  CurrentWindowTargetResolver,
  TargetComponentTargetResolver,
  TaskPartTargetResolver,
  TaskTargetResolver,
  TutorialTargetEntityResolver,
} from '../tutorial/targets';
import { InputSystemScenarioProducer } from './InputSystemScenarioProducer';

export interface TutorialScenarioOptions {
  game: MergeGame;
  orderList: TaskCollectionViewComponent;
  itemPanel: EntityInfoComponent;
  eventBar: EventBarComponent;
  backdropManager: BackdropManager;
  windowManager: WindowManager;
  windowsHelper: WindowsHelper;
  actionManager: Pick<ActionManager, 'run'>;
  translate(key: string): string;
}

export interface TutorialScenarios {
  /** Plays the steps of the board's tutorials. */
  builder: ScenarioGameActionBuilder;
  targetResolver: ScenarioTargetResolver;
}

/** What the board's tutorials can point at and do. */
export function createTutorialScenarios(options: TutorialScenarioOptions): TutorialScenarios {
  const targetResolver = createTargetResolver(options);
  const { game, backdropManager, actionManager, windowManager, windowsHelper } = options;
  const onScreen = { backdropManager, targetResolver };
  const scenarios = new ScenarioManager({
    producers: {
      backdrop: new BackdropScenarioProducer({ backdropManager }),
      highlight: new HightlightScenarioProducer(onScreen),
      input: new InputScenarioProducer(onScreen),
      inputSystem: new InputSystemScenarioProducer(
        game.getSystem(InputSystem.KEY)!,
        game.getSystem(PipelineSystem.KEY)!,
      ),
      cursor: new CursorScenarioProducer({ targetResolver }),
      entity: new EntityScenarioProducer({
        world: game.getWorld(),
        componentFactory: game.getComponentFactory(),
        entityFinder: new ByConfigEntityFinder(),
      }),
      dialog: new DialogScenarioProducer({ ...onScreen, translationHandler: options.translate }),
      entityInfo: new EntityInfoScenarioProducer(options.itemPanel),
      window: new WindowScenarioProducer(windowManager),
      action: new ActionScenarioProducer(actionManager),
      windowAction: new WindowActionScenarioProducer(actionManager, windowsHelper),
      gameEvent: new GameEventScenarioProducer(),
      eventBar: new EventBarScenarioProducer(options.eventBar),
      taskCollection: new TaskCollectionScenarioProducer(options.orderList),
      toggleComponent: new ToggleComponentScenarioProducer(targetResolver),
      switchGroup: new NodeGroupSwitchScenarioProducer(targetResolver),
    },
  });
  const pipelineSystem = game.getSystem(PipelineSystem.KEY)!;
  endLostLesson({ world: game.getWorld(), pipelineSystem, scenarios, backdropManager, windowManager });
  return { builder: new ScenarioGameActionBuilder(scenarios), targetResolver };
}

/**
 * The resolvers are asked in order until one finds something. So a string is tried as the name of a place in
 * the scene before it is tried as a path.
 */
function createTargetResolver(options: TutorialScenarioOptions): ScenarioTargetResolver {
  const { orderList, backdropManager, windowManager } = options;
  const world = options.game.getWorld();
  const places = new SceneHolderTargetResolver();
  return new CompositeTargetResolver([
    new GridTargetResolver(world, new ByConfigEntityFinder()),
    new InputTargetResolver(world),
    places,
    new FindTargetResolver(),
    new TaskTargetResolver(orderList),
    new TaskPartTargetResolver(orderList),
    new FilteringTargetResolver({
      targetResolver: places,
      filters: {
        notOverlaps: new NotOverlapsHighlightedNodesFilter(backdropManager),
        shownDialog: new ShownDialogHolderNodesFilter(),
        active: new ActiveInHierarchyHolderNodesFilter(),
      },
    }),
    new TutorialTargetEntityResolver(world),
    new TargetComponentTargetResolver(),
    new CurrentWindowTargetResolver(windowManager),
  ]);
}
