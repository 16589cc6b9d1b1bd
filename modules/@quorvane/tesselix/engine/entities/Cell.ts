import { Entity, LAYER_DEFAULT } from './Entity';

export const STATE_DISABLED = 0;
export const STATE_ENABLED = 1;

export interface CellOptions {
  row?: number;
  col?: number;
  state?: number;
}

/** A place on a grid with one slot per layer. It is empty if its slot on the default layer is empty. */
export class Cell extends Entity {
  // The constants above, for code that only has the class.
  static readonly STATE_DISABLED = STATE_DISABLED;
  static readonly STATE_ENABLED = STATE_ENABLED;

  readonly row: number;
  readonly col: number;
  state: number;
  /** Sorted by layer. Replaced rather than changed, so that a running loop isn't affected. */
  private _entities: readonly Entity[] = [];

  constructor(type = 'cell', { row = 0, col = 0, state = STATE_ENABLED }: CellOptions = {}) {
    super(type);
    this.row = row;
    this.col = col;
    this.state = state;
  }

  /** Lowest layer first. */
  get entities(): readonly Entity[] {
    return this._entities;
  }

  get invertedEntities(): Entity[] {
    return this._entities.toReversed();
  }

  get isEnabled(): boolean {
    return this.state === STATE_ENABLED;
  }

  get isFill(): boolean {
    return this.getEntity() !== null;
  }

  get isEmpty(): boolean {
    return !this.isFill;
  }

  get isAvailableForSetEntity(): boolean {
    return this.isEnabled && this.isEmpty;
  }

  getEntity(layer: number = LAYER_DEFAULT): Entity | null {
    return this._entities.find((entity) => entity.layer === layer) ?? null;
  }

  /** Puts an entity into the slot of its own layer. With null, empties the slot of `layer`. */
  setEntity(entity: Entity | null, layer: number = LAYER_DEFAULT): void {
    const slot = entity?.layer ?? layer;
    const others = this._entities.filter((other) => other.layer !== slot);
    this._entities = entity ? [...others, entity].sort((a, b) => a.layer - b.layer) : others;
  }

  clean(): readonly Entity[] {
    const entities = this._entities;
    this._entities = [];
    return entities;
  }

  getEntitiesByComponentName(key: string): Entity[] {
    return this.entities.filter((entity) => entity.hasEnabledComponent(key));
  }
}
