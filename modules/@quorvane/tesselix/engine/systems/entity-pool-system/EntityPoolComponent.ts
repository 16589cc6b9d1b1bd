import { Component } from '../../components/Component';
import type { Entity } from '../../entities/Entity';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** Groups of entities that wait to drop onto the board. */
export class EntityPoolComponent extends Component {
  static override readonly KEY: ComponentKey<EntityPoolComponent> = ComponentKeys.entityPool;

  readonly entities: Entity[][] = [];

  hasEntityGroups(): boolean {
    return this.entities.length > 0;
  }

  getEntityGroup(): Entity[] | null {
    return this.entities[0] ?? null;
  }

  popEntityGroup(): Entity[] | null {
    return this.entities.shift() ?? null;
  }

  pushEntityGroup(group: Entity[]): void {
    if (!Array.isArray(group)) throw new Error('Entities param must be a array of entities');
    this.entities.push(group);
  }
}
