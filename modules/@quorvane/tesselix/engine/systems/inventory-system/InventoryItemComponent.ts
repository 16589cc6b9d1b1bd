import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The entity may be put into the storage. */
export class InventoryItemComponent extends Component {
  static override readonly KEY: ComponentKey<InventoryItemComponent> = ComponentKeys.inventoryItem;
}
