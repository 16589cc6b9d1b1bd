// Offers the player a choice of what a generator will emit.

import { Random } from '@quorvane/corebits';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { EntityProbabilityOptions, ProbabilityTable } from '../../models/EntityProbability';
import type { CellRecord } from '../../models/records';
import type { EmitComponent } from '../emit-system/EmitComponent';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { TapSystem } from '../tap-system/TapSystem';
import {
  UpdateEntityProbabilityComponent,
  type UpdateEntityProbabilityOptions,
} from '../update-entity-probability-system/UpdateEntityProbabilityComponent';

export interface SelectableEntityProbabilityOptions extends UpdateEntityProbabilityOptions {
  /** What may be offered. */
  entities?: ProbabilityTable;
  /** How many of them are offered. */
  selectableEntitiesCount?: number;
  /** What is offered, once it has been drawn. */
  entityList?: string[];
}

const draw = (candidates: ProbabilityTable, count: number): string[] => {
  const random = new Random();
  const weights = Object.fromEntries(
    Object.entries(candidates).map(([type, { probability = 1 }]) => [type, probability]),
  );
  const drawn: string[] = [];
  while (drawn.length < count) {
    const type = random.getProbability(weights);
    if (!type) break;
    drawn.push(type);
    delete weights[type];
  }
  return drawn;
};

/** Lets the player choose what the owner will emit. The offer is drawn once and then saved. */
export class SelectableEntityProbabilityComponent extends UpdateEntityProbabilityComponent {
  static override readonly KEY: ComponentKey<SelectableEntityProbabilityComponent> =
    ComponentKeys.selectableEntityProbability;

  /** The offered types, in the order in which they were drawn. */
  readonly entities: readonly string[];
  /** What the owner will emit for each candidate. Without an amount in its entry, that is a single one. */
  readonly entitiesProbabilities: ProbabilityTable;

  constructor({
    entities = {},
    selectableEntitiesCount = 0,
    entityList,
    ...options
  }: SelectableEntityProbabilityOptions = {}) {
    super(options);
    this.entities = entityList ?? draw(entities, selectableEntitiesCount);
    this.entitiesProbabilities = Object.fromEntries(
      Object.entries(entities).map(([type, entry]) => [type, { ...entry, amount: entry.amount ?? 1 }]),
    );
  }

  getEntityProbability(type: string): EntityProbabilityOptions | null {
    return Object.hasOwn(this.entitiesProbabilities, type) ? this.entitiesProbabilities[type] : null;
  }

  override serialize(): object {
    return { entityList: this.entities, emitComponent: this.emitComponent };
  }
}

const KEYS = SystemKeys.SelectEntityProbabilitySystem;

export interface SelectEntityProbabilityRecord extends CellRecord {
  /** The offered types. */
  entities: readonly string[];
  /** What the player picked before. */
  preselectEntity: string | null;
}

/** Asks the game to show the player what there is to choose from. */
export class SelectEntityProbabilitySystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<SelectEntityProbabilitySystem> = KEYS.KEY;
  static readonly STATE_DO_SELECT_ENTITY_PROBABILITY: StateKey<CellRecord> =
    KEYS.STATE_DO_SELECT_ENTITY_PROBABILITY;
  static readonly STATE_SELECT_ENTITY_PROBABILITY: StateKey<SelectEntityProbabilityRecord> =
    KEYS.STATE_SELECT_ENTITY_PROBABILITY;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const request = this._world.getState(SelectEntityProbabilitySystem.STATE_DO_SELECT_ENTITY_PROBABILITY);
    const { cell, entity } = request?.data ?? {};
    const selectable = entity?.getEnabledComponent(SelectableEntityProbabilityComponent.KEY);
    if (!cell || !entity || !selectable) return false;
    const emitComponent = entity.getEnabledComponent<EmitComponent>(selectable.emitComponent);
    if (!emitComponent) return false;
    this._world.setState(SelectEntityProbabilitySystem.STATE_SELECT_ENTITY_PROBABILITY, {
      entities: selectable.entities,
      preselectEntity: Object.keys(emitComponent.entities)[0] ?? null,
      entity,
      cell,
    });
    return true;
  }
}

/** Requests the player's choice. Returns false if the entity offers none. */
export const requestSelection = (world: World, { cell, entity }: Partial<CellRecord> = {}): boolean => {
  if (!cell || !entity?.getEnabledComponentByClass(SelectableEntityProbabilityComponent)) return false;
  world.setState(SelectEntityProbabilitySystem.STATE_DO_SELECT_ENTITY_PROBABILITY, { cell, entity });
  return true;
};

export class SelectEntityProbabilityOnTapSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<SelectEntityProbabilityOnTapSystem> =
    SystemKeys.SelectEntityProbabilityOnTapSystem.KEY;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    return requestSelection(this._world, this._world.getState(TapSystem.STATE_TAP)?.data);
  }
}

/** Requests the choice for the entity that the input names, for example when a button is tapped. */
export class SelectEntityProbabilityInputHandler extends InputHandler {
  static readonly INPUT_TYPE_SELECT_ENTITY_PROBABILITY: string =
    SystemKeys.SelectEntityProbabilityInputHandler.INPUT_TYPE_SELECT_ENTITY_PROBABILITY;

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    const { INPUT_TYPE_SELECT_ENTITY_PROBABILITY } = SelectEntityProbabilityInputHandler;
    return type === INPUT_TYPE_SELECT_ENTITY_PROBABILITY && requestSelection(world, data);
  }
}
