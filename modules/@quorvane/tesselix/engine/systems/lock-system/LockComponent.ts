import { Component } from '../../components/Component';
import { LAYER_DEFAULT } from '../../entities/Entity';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** What a lock makes of the entities in the cell of the locked one. */
export interface LockDefinition {
  layers?: readonly number[];
  /** Switched off while the lock holds. */
  components: readonly string[];
  /** Taken away for good when the lock opens. */
  removeOnUnlock?: readonly string[];
}

/** Lock type to its definition. */
export type LockTable = Readonly<Record<string, LockDefinition>>;

export interface LockOptions {
  type?: string;
  layers?: number[];
  components?: string[];
  removeSelf?: boolean;
}

/** While it is there, the entity does nothing that its lock forbids. */
export class LockComponent extends Component implements LockDefinition {
  static override readonly KEY: ComponentKey<LockComponent> = ComponentKeys.lock;

  readonly type: string;
  /** These two only count for a type that the lock table lacks. */
  readonly layers: readonly number[];
  readonly components: readonly string[];
  /** False keeps the entity locked: the next pass locks it again. */
  readonly removeSelf: boolean;

  constructor({ type = '', layers = [LAYER_DEFAULT], components = [], removeSelf = true }: LockOptions = {}) {
    super();
    this.type = type;
    this.layers = layers;
    this.components = components;
    this.removeSelf = removeSelf;
  }

  override serialize(): { type: string } {
    return { type: this.type };
  }
}
