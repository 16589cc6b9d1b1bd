import type { Component } from '../../../components/Component';
import type { ClassOf, Entity } from '../../../entities/Entity';

export interface EmitTargetOptions {
  /** An entity must have all of these. */
  exceptedEntityComponents?: ClassOf<Component>[];
  excludedEntityTypes?: string[];
  /** An entity may have none of these. */
  excludedEntityComponents?: ClassOf<Component>[];
}

/** For strategies that choose a cell by the entity that stands there. */
export class ComponentEmitTargetStrategy {
  protected readonly _exceptedEntityComponents: readonly ClassOf<Component>[];
  protected readonly _excludedEntityTypes: readonly string[];
  protected readonly _excludedEntityComponents: readonly ClassOf<Component>[];

  constructor({
    exceptedEntityComponents = [],
    excludedEntityTypes = [],
    excludedEntityComponents = [],
  }: EmitTargetOptions = {}) {
    this._exceptedEntityComponents = exceptedEntityComponents;
    this._excludedEntityTypes = excludedEntityTypes;
    this._excludedEntityComponents = excludedEntityComponents;
  }

  protected _isCorrectEntity(entity: Entity, excludedTypes = this._excludedEntityTypes): boolean {
    const has = (componentClass: ClassOf<Component>) =>
      entity.getEnabledComponentsByClass(componentClass).length > 0;
    return (
      !excludedTypes.includes(entity.type) &&
      this._exceptedEntityComponents.every(has) &&
      !this._excludedEntityComponents.some(has)
    );
  }
}
