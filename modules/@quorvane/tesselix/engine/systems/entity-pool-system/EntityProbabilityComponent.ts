import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { ProbabilityTable } from '../../models/EntityProbability';

/** What a grid is filled with at random. */
export class EntityProbabilityComponent extends Component {
  static override readonly KEY: ComponentKey<EntityProbabilityComponent> = ComponentKeys.entityProbability;

  probabilities: ProbabilityTable = {};
  ignoredProbabilitiesOnInitialRandom: string[] = [];
}
