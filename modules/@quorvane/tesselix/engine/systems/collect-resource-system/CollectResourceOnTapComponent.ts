import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** A tap takes the entity off the board and gives the player what it is worth. */
export class CollectResourceOnTapComponent extends Component {
  static override readonly KEY: ComponentKey<CollectResourceOnTapComponent> =
    ComponentKeys.collectResourceOnTap;
}
