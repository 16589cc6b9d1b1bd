import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Options } from '../../models/records';

/** `type` names the retriever that selects the blast area; fields not listed here are its options. */
export interface BlastArea extends Options {
  type: string;
  /** Unless empty, the blast spares entities on the default layer that have none of these components. */
  allowComponents?: string[];
  /** The blast spares entities on the default layer that have one of these components. */
  disallowComponents?: string[];
}

/**
 * Lets the entity affect others when it explodes, and lets its neighbours set it off. The default area is its
 * own cell: it blasts no others.
 */
export class ExplodeComponent extends Component {
  static override readonly KEY: ComponentKey<ExplodeComponent> = ComponentKeys.explode;

  retriever: BlastArea;

  constructor({ retriever }: { retriever?: BlastArea } = {}) {
    super();
    this.retriever = retriever ?? { type: 'single', allowComponents: [], disallowComponents: [] };
  }
}

/** The entity explodes when a blast reaches it. */
export class ExplodeOnBlastComponent extends Component {
  static override readonly KEY: ComponentKey<ExplodeOnBlastComponent> = ComponentKeys.explodeOnBlast;
}

/** Others that this entity blasts explode as if they were part of a combination. */
export class ExplodeBlastAsCombinationComponent extends Component {
  static override readonly KEY: ComponentKey<ExplodeBlastAsCombinationComponent> =
    ComponentKeys.explodeBlastAsCombination;
}

/** When the entity explodes, it sets off those of its four neighbours that react to it. */
export class ExplodeAffectNeighborsComponent extends Component {
  static override readonly KEY: ComponentKey<ExplodeAffectNeighborsComponent> =
    ComponentKeys.explodeAffectNeighbors;
}

/** The entity is set off by a neighbour that explodes for any reason but a blast. */
export class ExplodeOnExplodeNeighborComponent extends Component {
  static override readonly KEY: ComponentKey<ExplodeOnExplodeNeighborComponent> =
    ComponentKeys.explodeOnExplodeNeighbor;

  /** Keyed by the names of strategies, one of which must agree. The engine ignores the options. */
  readonly strategies: Readonly<Record<string, Options>>;

  constructor({ strategies = { default: {} } }: { strategies?: Record<string, Options> } = {}) {
    super();
    this.strategies = strategies;
  }
}

/** The entity is set off by a neighbour that was blasted. */
export class ExplodeOnBlastNeighborComponent extends ExplodeOnExplodeNeighborComponent {
  static override readonly KEY: ComponentKey<ExplodeOnBlastNeighborComponent> =
    ComponentKeys.explodeOnBlastNeighbor;
}

/** The entity is set off by a neighbour that is part of a combination. */
export class ExplodeOnCombinationNeighborComponent extends ExplodeOnExplodeNeighborComponent {
  static override readonly KEY: ComponentKey<ExplodeOnCombinationNeighborComponent> =
    ComponentKeys.explodeOnCombinationNeighbor;
}

/** When the entity is to be removed, these layers of its cell explode, too. Needs an `ExplodeComponent`. */
export class ExplodeLayerOnRemoveComponent extends Component {
  static override readonly KEY: ComponentKey<ExplodeLayerOnRemoveComponent> =
    ComponentKeys.explodeLayerOnRemove;

  readonly layers: readonly number[];

  constructor({ layers = [] }: { layers?: number[] } = {}) {
    super();
    this.layers = layers;
  }
}

/** Whenever the entity explodes, these layers of its cell explode as well. */
export class ExplodeLayerOnExplodeComponent extends ExplodeLayerOnRemoveComponent {
  static override readonly KEY: ComponentKey<ExplodeLayerOnExplodeComponent> =
    ComponentKeys.explodeLayerOnExplode;
}

/** An entity that covers several cells explodes once in a pass, not once in each cell. */
export class ExplodeOneCellComponent extends Component {
  static override readonly KEY: ComponentKey<ExplodeOneCellComponent> = ComponentKeys.explodeOneCell;
}
