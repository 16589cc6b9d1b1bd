// The components of generators: a table for each trigger, and a limit.

import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import {
  EntityProbability,
  type EntityProbabilityOptions,
  type ProbabilityTable,
} from '../../models/EntityProbability';

export type EmitTable = ProbabilityTable<EntityProbability>;

export interface EmitOptions {
  /** Name of the strategy that makes the new entity. */
  type?: string;
  /** Name of the strategy that finds a cell for it. */
  target?: string;
  entities?: ProbabilityTable;
  /** The most entities that one tap, merge or other trigger emits. A full board or a limit allows fewer. */
  emitCount?: number;
  /** Whether the table comes from the save alone. */
  persistentState?: boolean;
  /** The saved table. */
  state?: ProbabilityTable;
}

/** Without `all`, only entries with a limited amount are saved: the others never change. */
const save = (table: EmitTable, all: boolean): ProbabilityTable =>
  Object.fromEntries(
    Object.entries(table)
      .filter(([, { amount }]) => all || Number.isInteger(amount))
      .map(([type, entry]): [string, EntityProbabilityOptions] => [type, entry.toJSON()]),
  );

/**
 * What a generator can emit. Usually the configuration decides, and the save only stores how much of a
 * limited stock is left. A persistent table comes from the save alone.
 *
 * Each trigger has its own table, in the subclass whose key names the trigger.
 */
export class EmitComponent extends Component {
  static override readonly KEY: ComponentKey<EmitComponent> = ComponentKeys.emit;
  static readonly TYPE_RANDOM = 'random';

  type: string;
  target: string;
  emitCount: number;
  private _persistentState: boolean;
  private _entities: EmitTable;

  constructor({
    type = '',
    target = '',
    entities = {},
    emitCount = 1,
    persistentState = false,
    state = {},
  }: EmitOptions = {}) {
    super();
    this.type = type;
    this.target = target;
    this.emitCount = emitCount;
    this._persistentState = persistentState;
    this._entities = this._createTable(entities, state);
  }

  get entities(): EmitTable {
    return this._entities;
  }

  get hasEntities(): boolean {
    return Object.values(this._entities).some(({ amount }) => amount > 0);
  }

  get persistentState(): boolean {
    return this._persistentState;
  }

  setPersistentState(persistentState: boolean): void {
    this._persistentState = persistentState;
  }

  /** For a persistent table, call `setPersistentState(false)` first, or the new one will be empty. */
  setEntityProbabilities(entities: ProbabilityTable): void {
    this._entities = this._createTable(entities, {});
  }

  override serialize(): EmitOptions | null {
    const { type, target, _entities: table, _persistentState: persistentState } = this;
    const state = save(table, persistentState);
    const saved: EmitOptions = Object.keys(state).length > 0 ? { state } : {};
    // The save's format has the table twice. Only `state` is read back.
    if (persistentState) Object.assign(saved, { type, target, entities: save(table, true), persistentState });
    return Object.keys(saved).length > 0 ? saved : null;
  }

  private _createTable(entities: ProbabilityTable, state: ProbabilityTable): EmitTable {
    const table: EmitTable = {};
    const source = this._persistentState ? state : entities;
    for (const [type, entry] of Object.entries(source)) table[type] = new EntityProbability(entry);
    for (const [type, entry] of Object.entries(table)) {
      const left = Object.hasOwn(state, type) ? state[type].amount : null;
      if (Number.isInteger(entry.amount) && Number.isInteger(left)) {
        entry.amount = Math.min(entry.amount, Number(left));
      }
    }
    return table;
  }
}

export class EmitOnTapComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitOnTapComponent> = ComponentKeys.emitOnTap;
}

/** Emits whenever there may be room for it. */
export class EmitAutoComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitAutoComponent> = ComponentKeys.emitAuto;
}

/** What the entity emits when a merge has created it. */
export class EmitOnMergeComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitOnMergeComponent> = ComponentKeys.emitOnMerge;
}

/** A second table for the same merge, from which the entity only sometimes emits. */
export class EmitWithProbabilityOnMergeComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitWithProbabilityOnMergeComponent> =
    ComponentKeys.emitWithProbabilityOnMerge;
}

/** What the entity leaves behind when it is removed. */
export class EmitOnRemoveComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitOnRemoveComponent> = ComponentKeys.emitOnRemove;
}

export interface LimitEmitOptions {
  currentEmitCount?: number;
  /** If missing, there is no limit. */
  maxEmitCount?: number | null;
}

/** Limits how often the entity can emit. Subclasses decide what happens at the limit. */
export class LimitEmitComponent extends Component {
  currentEmitCount: number;
  readonly maxEmitCount: number;

  constructor({ currentEmitCount, maxEmitCount }: LimitEmitOptions = {}) {
    super();
    this.currentEmitCount = currentEmitCount ?? 0;
    this.maxEmitCount = maxEmitCount ?? Number.POSITIVE_INFINITY;
  }

  get isReached(): boolean {
    return this.currentEmitCount >= this.maxEmitCount;
  }

  override serialize(): object | null {
    const { currentEmitCount } = this;
    return currentEmitCount === 0 ? null : { currentEmitCount };
  }
}
