import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The player may drag the entity. */
export class DragComponent extends Component {
  static override readonly KEY: ComponentKey<DragComponent> = ComponentKeys.drag;
}
