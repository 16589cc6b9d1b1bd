// Tables for random entities: those of a grid and those of the world.

import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { ProbabilityTable } from '../../models/EntityProbability';

/** The table from which a grid is filled at random. */
export class EntityProbabilityComponent extends Component {
  static override readonly KEY: ComponentKey<EntityProbabilityComponent> = ComponentKeys.entityProbability;

  probabilities: ProbabilityTable = {};
  /** Copied from the level; the engine doesn't read it. */
  ignoredProbabilitiesOnInitialRandom: string[] = [];
}

export interface EntityProbabilityPresetOptions {
  /** For each entity type, how many tables have already been used. */
  entityPreset?: Record<string, number>;
  /** For each entity type, its tables: one for each new entity, in order. */
  preset?: Record<string, ProbabilityTable[]>;
}

/** Gives the first few entities of a type one fixed table each. Later ones keep their own tables. */
export class EntityProbabilityPresetComponent extends Component {
  static override readonly KEY: ComponentKey<EntityProbabilityPresetComponent> =
    ComponentKeys.entityProbabilityPreset;

  private _entityPreset: Record<string, number>;
  private readonly _preset: Record<string, ProbabilityTable[]>;

  constructor({ entityPreset = {}, preset = {} }: EntityProbabilityPresetOptions = {}) {
    super();
    this._entityPreset = entityPreset;
    this._preset = preset;
  }

  /** Returns the table for the next entity of the type, or null if all have been used. */
  getPresetProbabilities(type: string): ProbabilityTable | null {
    return this._preset[type]?.[this._entityPreset[type] ?? 0] ?? null;
  }

  /** Counts a table of the type as used. */
  increasePreset(type: string): void {
    if (this._preset[type]) this._entityPreset[type] = (this._entityPreset[type] ?? 0) + 1;
  }

  /** Restores how many tables of each type have already been used. */
  setEntityPreset(entityPreset: Record<string, number> | null = null): void {
    this._entityPreset = entityPreset ?? {};
  }

  override serialize(): { entityPreset: Record<string, number> } {
    return { entityPreset: this._entityPreset };
  }
}
