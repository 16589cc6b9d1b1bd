import { type ComponentKey, ComponentKeys } from '../../keys';
import { CostComponent } from '../collect-resource-system/CostComponent';

/** What the player gets for the entity. */
export class SaleComponent extends CostComponent {
  static override readonly KEY: ComponentKey<SaleComponent> = ComponentKeys.sale;
}
