import type { Entity } from '../entities/Entity';

const missing = (member: string): Error => new Error(`${member} not implemented`);

/** So many entities of some types are to be cleared from the board. */
export abstract class Goal {
  /** Who asks for it: the world, or an entity on the grid. */
  collector: Entity | null = null;

  /** Counts an entity. True when the entity is one of the goal's, also when there is nothing left to count. */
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

  /** What the player is shown, such as 3 or "2/5". Reckon with `count`. */
  get counter(): number | string {
    throw missing("Getter 'counter'");
  }
}
