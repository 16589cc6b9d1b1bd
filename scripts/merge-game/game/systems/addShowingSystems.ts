import * as engine from '@quorvane/tesselix/engine';
import { RenderSystem } from '@quorvane/tesselix/view';
import { config as gameConfig } from '#scripts/configs/config';
import { BubbleAdEmitCounterStrategy } from '../../emitting/BubbleAdEmitCounterStrategy';
import { FindEntitySystem } from '../../entities/FindEntitySystem';
import { HMEntityPoolSystem } from '../../entities/HMEntityPoolSystem';
import { AddEventResourceOnSaleSystem } from '../../event-resources/AddEventResourceOnSaleSystem';
import { ExitGameInputHandler } from '../../input/ExitGameInputHandler';
import { SimpleGameActionSystem } from '../../input/SimpleGameActionSystem';
import type { BoardContext } from '../BoardContext';
import { createMergeHints } from '../mergeHints';

const { cashDashPoint, cashDashLevel, money, cup } = gameConfig.general.resources;

/** During a cash dash, an item sold for coins or cups also gives its price in the event's points. */
const eventSales = [
  {
    eventName: 'cashDash',
    eventResource: cashDashPoint,
    eventLevelResource: cashDashLevel,
    triggerResources: [money, cup],
  },
];

/** Seconds from the end of an action's animations to its repetition while the finger rests on an item. */
const HOLD_DELAY = 0.15;

/** After any of these, an action is no longer repeated, even if the finger still rests on the item. */
const holdEndStates: engine.StateKey[] = [
  engine.TutorialSystem.STATE_START_TUTORIAL_STEP,
  engine.TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP,
  ExitGameInputHandler.STATE_EXIT_GAME,
  engine.RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT,
  engine.OnTapCollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES,
  HMEntityPoolSystem.STATE_POP_ENTITY_ACTION,
];

/** Adds the systems for idle players, daily limits and sales, and those that show what has happened. */
export function addShowingSystems(kit: BoardContext): void {
  const { world, options } = kit;
  const { renderPipeline, gameActionPipeline } = options.config;
  const everySecond = new engine.InactiveEveryTimerStrategy({ world, inactiveEverySeconds: 1 });
  const resetStates = [engine.InputSystem.STATE];
  kit.add(
    engine.InactiveTimerSystem.KEY,
    new engine.InactiveTimerSystem({ world, strategies: [everySecond], resetStates }),
  );
  kit.add(engine.RefreshEmitCountTimerSystem.KEY, new engine.RefreshEmitCountTimerSystem(world));
  const emitCounterStrategies = [new BubbleAdEmitCounterStrategy(world)];
  kit.add(
    engine.DailyEntityEmitCounterSystem.KEY,
    new engine.DailyEntityEmitCounterSystem({ world, emitCounterStrategies }),
  );
  kit.add(
    engine.MergeHelpSystem.KEY,
    new engine.MergeHelpSystem({ world, strategies: createMergeHints(kit) }),
  );
  const sales = kit.resources('saleItemOnMerge');
  kit.add(engine.SaleSystem.KEY, new engine.SaleSystem(world, kit.get(engine.EntitySystem.KEY), sales));
  kit.add(
    AddEventResourceOnSaleSystem.KEY,
    new AddEventResourceOnSaleSystem(world, sales, eventSales, options.eventLevels),
  );
  kit.add(RenderSystem.KEY, new RenderSystem(world, renderPipeline));
  const gameActionSystem = new SimpleGameActionSystem(world, gameActionPipeline);
  kit.add(SimpleGameActionSystem.KEY, gameActionSystem);
  kit.add(FindEntitySystem.KEY, new FindEntitySystem(world, kit.entityFinder));
  kit.add(
    engine.HoldInputSystem.KEY,
    new engine.HoldInputSystem({ world, gameActionSystem, resetStates: holdEndStates, delay: HOLD_DELAY }),
  );
  kit.add(engine.CleanStateSystem.KEY, new engine.CleanStateSystem(world));
  kit.add(engine.DestroySystem.KEY, new engine.DestroySystem(world));
}
