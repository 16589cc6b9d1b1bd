import { Random } from '@quorvane/corebits';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { EntityProbabilityOptions, ProbabilityTable } from '../../models/EntityProbability';
import {
  UpdateEntityProbabilityComponent,
  type UpdateEntityProbabilityOptions,
} from '../update-entity-probability-system/UpdateEntityProbabilityComponent';

export interface SelectableEntityProbabilityOptions extends UpdateEntityProbabilityOptions {
  /** What may be offered. */
  entities?: ProbabilityTable;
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
