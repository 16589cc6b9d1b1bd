// Strategies that decide where the new entity goes.

import type { Component } from '../../../components/Component';
import type { Cell } from '../../../entities/Cell';
import type { ClassOf, Entity } from '../../../entities/Entity';
import type { EmitData } from '../../../models/records';
import { type Direction, EmptyCellRetriever, NeighborRetriever } from '../../../retrievers/Retriever';

export interface EmitTargetOptions {
  /** An entity must have all of these, although "excepted" sounds like the opposite. */
  exceptedEntityComponents?: ClassOf<Component>[];
  excludedEntityTypes?: string[];
  /** An entity must not have any of these. */
  excludedEntityComponents?: ClassOf<Component>[];
}

/** For strategies that choose a cell by the entity that stands there. Those below only look for free ones. */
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

/** Base class, which finds no cell. Subclasses return a free cell for the next entity, or null. */
export class EmitTargetStrategy extends ComponentEmitTargetStrategy {
  getEmitTarget(_emitData: EmitData): Cell | null {
    return null;
  }
}

/** Finds the nearest empty cell, however far away. */
export class EmptyCellEmitTargetStrategy extends EmitTargetStrategy {
  override getEmitTarget({ grid, cell }: EmitData): Cell | null {
    return new EmptyCellRetriever({ cell, limit: 1 }).retrieve(grid)[0]?.[0] ?? null;
  }
}

/** Only cells next to the emitter will do. */
export class NeighborEmptyCellEmitTargetStrategy extends EmitTargetStrategy {
  constructor(private readonly _dirs: readonly Direction[] = NeighborRetriever.DIRECTION_4) {
    super();
  }

  override getEmitTarget({ grid, cell }: EmitData): Cell | null {
    const [neighbors] = new NeighborRetriever({ chunk: [cell], dirs: this._dirs }).retrieve(grid);
    return neighbors.find((neighbor) => neighbor.isAvailableForSetEntity) ?? null;
  }
}
