import { Component, type ComponentKey, type Entity } from '@quorvane/tesselix/engine';
import type { SimpleOrientedGraph, SimpleOrientedGraphVertex } from './Graph';

/** Links the world, and each place, to the ring of places along which the player's piece moves. */
export class GraphLinkComponent extends Component {
  static override readonly KEY: ComponentKey<GraphLinkComponent> = 'graph';

  graph: SimpleOrientedGraph | null = null;
}

interface VertexLinkOptions {
  /** True for what moves, whose place is saved. Where a building stands is in the tables. */
  serializable?: boolean;
  vertexId?: string;
}

/** The place on which an entity stands. */
export class VertexLinkComponent extends Component {
  static override readonly KEY: ComponentKey<VertexLinkComponent> = 'vertexLink';

  private readonly _isSaved: boolean;
  private _vertexId: string | undefined;
  private _vertex: SimpleOrientedGraphVertex | null = null;

  constructor({ serializable = false, vertexId }: VertexLinkOptions = {}) {
    super();
    this._isSaved = serializable;
    this._vertexId = vertexId;
  }

  get vertexId(): string | undefined {
    return this._vertexId;
  }

  get vertex(): SimpleOrientedGraphVertex | null {
    return this._vertex;
  }
  set vertex(vertex: SimpleOrientedGraphVertex | null) {
    this._vertex = vertex;
    this._vertexId = vertex?.id;
  }

  override serialize(): { vertexId?: string } | null {
    return this._isSaved ? { vertexId: this._vertexId } : null;
  }
}

/** The cell under a moving entity. */
export class CellLinkComponent extends Component {
  static override readonly KEY: ComponentKey<CellLinkComponent> = 'cellLink';

  cell: Entity | null = null;
}

export const cellUnder = (entity: Entity | null | undefined): Entity | null =>
  entity?.getEnabledComponentByClass(CellLinkComponent)?.cell ?? null;

export type Direction = readonly [x: number, y: number];

/**
 * The direction of a step along the ring. That of a place leads to the next place; that of the cell on it is
 * the direction of the step before.
 */
export class VectorComponent extends Component {
  static override readonly KEY: ComponentKey<VectorComponent> = 'vector';

  readonly vector: Direction;

  constructor({ vector = [1, 0] }: { vector?: Direction } = {}) {
    super();
    this.vector = vector;
  }
}
