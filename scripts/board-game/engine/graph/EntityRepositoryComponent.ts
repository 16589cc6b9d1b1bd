import {
  type ClassOf,
  Component,
  type ComponentKey,
  type Entity,
  type SavedEntity,
  type World,
} from '@quorvane/tesselix/engine';
import { withComponent } from './Graph';

/** The named entities on the dice board: the buildings and the player's piece. They are saved from here. */
export class EntityRepositoryComponent extends Component {
  static override readonly KEY: ComponentKey<EntityRepositoryComponent> = 'entities';

  private readonly _entities = new Map<string, Entity>();

  addEntity(entity: Entity): void {
    if (this._entities.has(entity.type)) throw new Error(`${entity.type} already in repository`);
    this._entities.set(entity.type, entity);
  }

  getEntity(type: string): Entity | null {
    return this._entities.get(type) ?? null;
  }

  getEntities(): Entity[] {
    return [...this._entities.values()];
  }

  getEntitiesByEnabledComponentClass<Type extends Component>(cls: ClassOf<Type>): Entity[] {
    return withComponent(this.getEntities(), cls);
  }

  override serialize(): Record<string, SavedEntity> {
    return Object.fromEntries(this.getEntities().map((entity) => [entity.type, entity.serialize()]));
  }
}

/** The type of the piece that the player moves. */
export const PLAYER = 'player';

export const findEntity = (world: World, type: string): Entity | null =>
  world.getEnabledComponent(EntityRepositoryComponent.KEY)?.getEntity(type) ?? null;

export const entitiesWith = <Type extends Component>(world: World, cls: ClassOf<Type>): Entity[] =>
  world.getEnabledComponent(EntityRepositoryComponent.KEY)?.getEntitiesByEnabledComponentClass(cls) ?? [];
