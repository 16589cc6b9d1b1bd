import {
  type BackdropManager,
  BackdropScenarioProducer,
  CompositeTargetResolver,
  CursorScenarioProducer,
  DialogScenarioProducer,
  HightlightScenarioProducer,
  InputScenarioProducer,
  ScenarioManager,
  SceneHolderTargetResolver,
  type WindowManager,
} from '@quorvane/playrig';
import type { InputSystem, PipelineSystem, World } from '@quorvane/tesselix/engine';
import { ScenarioGameActionBuilder } from '@quorvane/tesselix/view';
import { InputSystemScenarioProducer } from '#scripts/merge-game/scene/InputSystemScenarioProducer';
import { endLostLesson } from '#scripts/merge-game/tutorial/endLostLesson';
import {
  GameEventScenarioProducer,
  WindowScenarioProducer,
} from '#scripts/merge-game/tutorial/producers/actionProducers';
import {
  NodeGroupSwitchScenarioProducer,
  ToggleComponentScenarioProducer,
} from '#scripts/merge-game/tutorial/producers/switchProducers';
import { TargetComponentTargetResolver } from '#scripts/merge-game/tutorial/targets';
import {
  CellEffectsScenarioProducer,
  WindowOpeningScenarioProducer,
  WindowTouchScenarioProducer,
} from './producers';
import {
  CellBuildingTargetResolver,
  CellLinkEntityRepositoryTargetResolver,
  EntityRepositoryTargetResolver,
  OpenPassTargetResolver,
} from './targetResolvers';

export interface ScenarioOptions {
  world: World;
  inputSystem: InputSystem;
  pipelineSystem: PipelineSystem;
  backdropManager: BackdropManager;
  windowManager: WindowManager;
  translate(key: string): string;
}

/** Defines what lessons can point at and do. The first resolver that finds a target's node decides. */
export function createScenarios(options: ScenarioOptions): ScenarioGameActionBuilder {
  const { world, backdropManager, windowManager } = options;
  const targetResolver = new CompositeTargetResolver([
    new SceneHolderTargetResolver(),
    new EntityRepositoryTargetResolver(world),
    new CellLinkEntityRepositoryTargetResolver(world),
    new CellBuildingTargetResolver(world),
    new TargetComponentTargetResolver(),
    new OpenPassTargetResolver(),
  ]);
  const onScreen = { backdropManager, targetResolver };
  const scenarios = new ScenarioManager({
    producers: {
      backdrop: new BackdropScenarioProducer({ backdropManager }),
      dialog: new DialogScenarioProducer({ ...onScreen, translationHandler: options.translate }),
      highlight: new HightlightScenarioProducer(onScreen),
      input: new InputScenarioProducer(onScreen),
      cursor: new CursorScenarioProducer({ targetResolver }),
      inputSystem: new InputSystemScenarioProducer(options.inputSystem, options.pipelineSystem),
      cellEffects: new CellEffectsScenarioProducer(world),
      gameEvent: new GameEventScenarioProducer(),
      toggleComponent: new ToggleComponentScenarioProducer(targetResolver),
      window: new WindowScenarioProducer(windowManager),
      windowOpening: new WindowOpeningScenarioProducer(windowManager, targetResolver),
      windowTouch: new WindowTouchScenarioProducer(windowManager, targetResolver),
      switchGroup: new NodeGroupSwitchScenarioProducer(targetResolver),
    },
  });
  endLostLesson({ ...options, scenarios });
  return new ScenarioGameActionBuilder(scenarios);
}
