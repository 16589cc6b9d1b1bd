import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Options } from '../../models/records';

/** Component configurations that a level brings along. */
export class EntityComponentSetComponent extends Component {
  static override readonly KEY: ComponentKey<EntityComponentSetComponent> = ComponentKeys.entityComponentSet;

  set: Options[] = [];

  getComponentsConfig(index: number): Options | null {
    return this.set[index] ?? null;
  }
}
