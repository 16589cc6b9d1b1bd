import type { Entity } from '../../entities/Entity';

export interface EntityQuery {
  type?: string;
  /** All of these components must be present and enabled. */
  enabledComponents?: string[];
  /** None of these components may be present and enabled. */
  disabledComponents?: string[];
  /** If true, both lists apply; otherwise only the first one that isn't empty. */
  compositeComponentsCondition?: boolean;
}

/** Finds entities by type and components. */
export class EntityFinder {
  find(entities: readonly Entity[], query: EntityQuery): Entity | null {
    return entities.find(this._getPredicate(query)) ?? null;
  }

  filter(entities: readonly Entity[], query: EntityQuery): Entity[] {
    return entities.filter(this._getPredicate(query));
  }

  protected _isEntityHasEnabledComponents(entity: Entity, keys: readonly string[]): boolean {
    return keys.every((key) => entity.hasEnabledComponent(key));
  }

  protected _isEntityHasDisabledComponents(entity: Entity, keys: readonly string[]): boolean {
    return !keys.some((key) => entity.hasEnabledComponent(key));
  }

  protected _getPredicate(query: EntityQuery): (entity: Entity) => boolean {
    const { type, enabledComponents = [], disabledComponents = [], compositeComponentsCondition } = query;
    const onlyFirstList = !compositeComponentsCondition && enabledComponents.length > 0;
    return (entity) =>
      (!type || type === entity.type) &&
      this._isEntityHasEnabledComponents(entity, enabledComponents) &&
      (onlyFirstList || this._isEntityHasDisabledComponents(entity, disabledComponents));
  }
}
