// The goals of a level: how they are counted and described.

import type { Entity } from '../entities/Entity';
import type { Options } from '../models/records';

const missing = (member: string): Error => new Error(`${member} not implemented`);

/**
 * A number of entities of certain types that must be cleared from the board. Members that a subclass doesn't
 * define throw when they are used.
 */
export abstract class Goal {
  /** What the goal belongs to: the world, or an entity on the grid. */
  collector: Entity | null = null;

  /** Counts an entity. Returns true if the entity belongs to the goal, even if nothing is left to count. */
  process(_entity: Entity, _amount = 1): boolean {
    throw missing("Method 'process'");
  }

  isGoal(_entity: Entity): boolean {
    throw missing("Method 'isGoal'");
  }

  isGoalByType(_type: string): boolean {
    throw missing("Method 'isGoalByType'");
  }

  get isCompleted(): boolean {
    throw missing("Getter 'isCompleted'");
  }

  get total(): number {
    throw missing("Getter 'total'");
  }

  get count(): number {
    throw missing("Getter 'count'");
  }

  /** Also names the goal's icon. */
  get type(): string {
    throw missing("Getter 'type'");
  }

  get entityTypes(): readonly string[] {
    throw missing("Getter 'entityTypes'");
  }

  /** What the player sees, such as 3 or "2/5". Use `count` for calculations. */
  get counter(): number | string {
    throw missing("Getter 'counter'");
  }
}

/** Counts up to a total, never below 0 or beyond the total. */
export class SimpleGoal extends Goal {
  private readonly _entityTypes: readonly string[];
  private readonly _type: string;

  constructor(
    entityTypes: string | readonly string[],
    private readonly _total = 0,
    private _count = 0,
    type?: string,
  ) {
    super();
    this._entityTypes = typeof entityTypes === 'string' ? [entityTypes] : entityTypes;
    this._type = `task-${type || this._entityTypes[0]}`;
  }

  override process(entity: Entity, amount = 1): boolean {
    if (!this.isGoal(entity)) return false;
    if (!this.isCompleted) this._count = Math.min(Math.max(this._count + amount, 0), this._total);
    return true;
  }

  override isGoal(entity: Entity): boolean {
    return this.isGoalByType(entity.type);
  }

  override isGoalByType(type: string): boolean {
    return this._entityTypes.includes(type);
  }

  override get isCompleted(): boolean {
    return this._count >= this._total;
  }

  override get total(): number {
    return this._total;
  }

  override get count(): number {
    return this._count;
  }

  override get type(): string {
    return this._type;
  }

  override get entityTypes(): readonly string[] {
    return this._entityTypes;
  }

  /** How many are left. */
  override get counter(): number | string {
    return this._total - this._count;
  }
}

/** A goal as levels and saves describe it. */
export interface GoalRecord {
  type?: string;
  options?: Options;
}

/** Base of the classes that create goals. Each game has its own kinds. */
export abstract class GoalCreator {
  create(_type?: string, _options?: Options): Goal {
    throw missing("Method 'create'");
  }
}
