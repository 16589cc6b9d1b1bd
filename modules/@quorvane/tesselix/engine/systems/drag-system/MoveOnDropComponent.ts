import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The entity makes room when something is dropped on it. */
export class MoveOnDropComponent extends Component {
  static override readonly KEY: ComponentKey<MoveOnDropComponent> = ComponentKeys.moveOnDrop;
}
