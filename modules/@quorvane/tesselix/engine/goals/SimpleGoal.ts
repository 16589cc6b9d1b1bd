import type { Entity } from '../entities/Entity';
import { Goal } from './Goal';

/** Counts up to a total; never below 0 and never beyond. */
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

  /** What is left to do. */
  override get counter(): number | string {
    return this._total - this._count;
  }
}
