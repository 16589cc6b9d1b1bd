// What a tutorial step waits for.

import type { GridComponent } from '../../components/GridComponent';
import type { World } from '../../entities/World';
import type { ComponentKey, StateKey } from '../../keys';
import type { Options } from '../../models/records';
import { InputComponent } from '../input-system/InputSystem';
import type { EntityFinder, EntityQuery } from './EntityFinder';

/** A condition record from the tutorial's data; `type` names the condition that reads it. */
export interface ConditionRecord extends Options {
  type: string;
}

/** Base of the classes that decide whether a tutorial step may start or complete. */
export class TutorialStepCondition {
  check(_condition: ConditionRecord, _world: World): boolean {
    return false;
  }
}

export type ConditionTable = Readonly<Record<string, TutorialStepCondition>>;

/**
 * Requires all conditions of a list. Types that aren't in its table are never met, so a list may only contain
 * another list if the table has this condition, too.
 */
export class CompositeTutorialStepCondition extends TutorialStepCondition {
  constructor(private readonly _conditions: ConditionTable = {}) {
    super();
  }

  override check(
    { conditions }: ConditionRecord & { conditions?: ConditionRecord[] },
    world: World,
  ): boolean {
    return (conditions ?? []).every(
      (condition) =>
        Object.hasOwn(this._conditions, condition.type) &&
        this._conditions[condition.type].check(condition, world),
    );
  }
}

export class HasEmptyCellTutorialStepCondition extends TutorialStepCondition {
  override check({ grid }: ConditionRecord & { grid: ComponentKey<GridComponent> }, world: World): boolean {
    const component = world.getEnabledComponent(grid);
    return Boolean(component?.grid.findCell((cell) => cell.isEmpty));
  }
}

interface HasEntityRecord extends ConditionRecord {
  grid: ComponentKey<GridComponent>;
  entity: EntityQuery;
}

export class HasEntityTutorialStepCondition extends TutorialStepCondition {
  protected readonly _entityFinder: EntityFinder;

  constructor({ entityFinder }: { entityFinder: EntityFinder }) {
    super();
    this._entityFinder = entityFinder;
  }

  override check({ grid, entity }: HasEntityRecord, world: World): boolean {
    const component = world.getEnabledComponent(grid);
    return Boolean(
      component?.grid.findCell((cell) => this._entityFinder.find(cell.entities, entity) !== null),
    );
  }
}

interface InputRecord extends ConditionRecord {
  entity?: { type?: string; components?: string[] };
}

/**
 * Requires the player's last input, such as a touch or a drop, to be with an entity of this kind. Never met
 * while the input is locked.
 */
export class InputTutorialStepCondition extends TutorialStepCondition {
  override check({ entity: wanted }: InputRecord, world: World): boolean {
    const touched = world.getEnabledComponent(InputComponent.KEY)?.currentInput?.data.entity;
    if (!touched || (wanted?.type && wanted.type !== touched.type)) return false;
    return (wanted?.components ?? []).every((key) => touched.hasEnabledComponent(key));
  }
}

/** Requires a state to be set in this pass. */
export class StateTutorialStepCondition extends TutorialStepCondition {
  /** The states of the board, by the names that tutorials use. */
  constructor(private readonly _states: Readonly<Record<string, StateKey>> = {}) {
    super();
  }

  override check({ state }: ConditionRecord & { state?: StateKey }, world: World): boolean {
    if (!state) return false;
    const isName = typeof state === 'string' && Object.hasOwn(this._states, state);
    return world.hasState(isName ? this._states[state] : state);
  }
}
