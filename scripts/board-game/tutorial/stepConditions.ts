import type { WindowManager } from '@quorvane/playrig';
import {
  CompositeTutorialStepCondition,
  type ConditionRecord,
  type ConditionTable,
  type Entity,
  StateTutorialStepCondition,
  TutorialStepCondition,
  type World,
} from '@quorvane/tesselix/engine';
import {
  AnyTutorialStepCondition,
  NotTutorialStepCondition,
} from '#scripts/merge-game/tutorial/conditions/combined';
import {
  BattlePassRewardCheckStepCondition,
  ExecutedGameTaskCondition,
  HasResourceCondition,
} from '#scripts/merge-game/tutorial/conditions/player';
import { OpenedWindowCondition } from '#scripts/merge-game/tutorial/conditions/windows';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { BoardEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import type { StoredTasks } from '#scripts/meta/modules/tasks/taskGameStorage';
import { BoardGameCellEffectSystem } from '../engine/cell-effects/BoardGameCellEffectSystem';
import { BoardGameCellEffectsComponent, type CellEffectType } from '../engine/cell-effects/effects';
import { BoardGameDiceMultiplierSystem } from '../engine/dice/BoardGameDiceMultiplierSystem';
import { BoardGameDiceRollSystem } from '../engine/dice/BoardGameDiceRollSystem';
import { findEntity, PLAYER } from '../engine/graph/EntityRepositoryComponent';
import { cellUnder, VertexLinkComponent } from '../engine/graph/links';
import type { MovesComponent, MovesType } from '../engine/movement/MovesComponent';
import { BoardGameSkipPlayerAnimationComponent } from '../engine/movement/skipAnimation';

/** Checks whether the player has completed a lesson of this season. */
export class BoardTutorialStateStepCondition extends TutorialStepCondition {
  constructor(private readonly _eventGame: Pick<BoardEventGame, 'getCompletedTutorials'>) {
    super();
  }

  override check(record: ConditionRecord & { tutorial: string; isCompleted: boolean }): boolean {
    return this._eventGame.getCompletedTutorials().includes(record.tutorial) === record.isCompleted;
  }
}

interface EffectsRecord extends ConditionRecord {
  /** Whether effects of the cell remain. If this is set, `hasAppliedEffect` is ignored. */
  hasEffects?: boolean;
  hasAppliedEffect?: CellEffectType;
}

/** Checks the effects of the cell that the piece has reached. Always false while the game pauses them. */
export class CellEffectsTutorialStepCondition extends TutorialStepCondition {
  override check({ hasEffects, hasAppliedEffect }: EffectsRecord, world: World): boolean {
    const component = world.getEnabledComponentByClass(BoardGameCellEffectsComponent);
    if (!component) return false;
    if (hasEffects !== undefined) return component.hasEffects() === hasEffects;
    return component.getEffects().some(({ type, isApplied }) => isApplied && type === hasAppliedEffect);
  }
}

interface EntityRecord extends ConditionRecord {
  entityType: string;
}

const cellOf = (world: World, type: string): Entity | null => cellUnder(findEntity(world, type));

/** Checks whether the cell under an entity has a component. */
export class EntityCellTutorialStepCondition extends TutorialStepCondition {
  override check(
    { entityType, hasComponent }: EntityRecord & { hasComponent: string },
    world: World,
  ): boolean {
    return cellOf(world, entityType)?.hasEnabledComponent(hasComponent) ?? false;
  }
}

/** Checks whether an entity stands on a certain place of the ring. */
export class EntityVertexTutorialStepCondition extends TutorialStepCondition {
  override check({ entityType, vertexId }: EntityRecord & { vertexId: string }, world: World): boolean {
    const place = findEntity(world, entityType)?.getEnabledComponentByClass(VertexLinkComponent)?.vertex;
    return place?.id === vertexId;
  }
}

/** True from the start of the last step until its cell has applied all effects. */
export class LastPlayerMoveTutorialStepCondition extends TutorialStepCondition {
  override check(record: ConditionRecord & { movesComponentName?: MovesType }, world: World): boolean {
    const name = record.movesComponentName ?? 'forwardMoves';
    return findEntity(world, PLAYER)?.getComponent<MovesComponent>(name)?.isLastStep ?? false;
  }
}

export class SkipPlayerAnimationTutorialStepCondition extends TutorialStepCondition {
  override check({ isEnabled }: ConditionRecord & { isEnabled: boolean }, world: World): boolean {
    const component = world.getEnabledComponentByClass(BoardGameSkipPlayerAnimationComponent);
    return component?.isSkipEnabled === isEnabled;
  }
}

/** Checks whether the window is the topmost one. */
class CurrentWindowStepCondition extends TutorialStepCondition {
  constructor(private readonly _windowManager: Pick<WindowManager, 'getCurrentWindow'>) {
    super();
  }

  override check({ window }: ConditionRecord & { window: string }): boolean {
    return this._windowManager.getCurrentWindow()?.key === window;
  }
}

export interface StepConditionOptions {
  windowManager: Pick<WindowManager, 'getCurrentWindow'>;
  eventGame: Pick<BoardEventGame, 'getCompletedTutorials'>;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  taskGameStorage: StoredTasks;
}

/** How deeply "composite", "any" and "not" may be nested. */
const MAX_DEPTH = 3;

/** Creates the conditions with which lessons define when a step begins and when it is done. */
export function createStepConditions(options: StepConditionOptions): ConditionTable {
  const simple: ConditionTable = {
    state: new StateTutorialStepCondition({
      doDiceRoll: BoardGameDiceRollSystem.STATE_DO_DICE_ROLL,
      process: BoardGameCellEffectSystem.STATE_PROCESS,
      multiplierChange: BoardGameDiceMultiplierSystem.STATE_CHANGE_MULTIPLIER,
    }),
    hasResource: new HasResourceCondition(),
    openedWindow: new OpenedWindowCondition(),
    currentWindow: new CurrentWindowStepCondition(options.windowManager),
    entityVertex: new EntityVertexTutorialStepCondition(),
    BattlePassRewardCheck: new BattlePassRewardCheckStepCondition(options.eventGameManager),
    cellEffects: new CellEffectsTutorialStepCondition(),
    entityCell: new EntityCellTutorialStepCondition(),
    skipPlayerAnimation: new SkipPlayerAnimationTutorialStepCondition(),
    lastPlayerMove: new LastPlayerMoveTutorialStepCondition(),
    tutorialState: new BoardTutorialStateStepCondition(options.eventGame),
    executedGameTask: new ExecutedGameTaskCondition(options.taskGameStorage),
  };
  let table = simple;
  for (let depth = 0; depth < MAX_DEPTH; depth++) {
    table = {
      ...simple,
      composite: new CompositeTutorialStepCondition(table),
      any: new AnyTutorialStepCondition(table),
      not: new NotTutorialStepCondition(table),
    };
  }
  return table;
}
