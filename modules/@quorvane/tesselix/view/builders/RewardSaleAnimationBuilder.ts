import { type CellRecord, type ComponentKey, ComponentKeys, type CostComponent } from '../../engine';
import type { RewardResource } from '../creators';
import { viewNodeOf } from '../grid';
import { RewardAnimationBuilder } from './RewardAnimationBuilder';

const SALE: ComponentKey<CostComponent> = ComponentKeys.sale;

/** Shows what the player got for a sold item. */
export class RewardSaleAnimationBuilder extends RewardAnimationBuilder {
  protected override _getResource({ cell, entity }: Partial<CellRecord>): RewardResource | null {
    const sale = entity?.getEnabledComponent(SALE);
    if (!cell || !sale) return null;
    return { type: sale.resource, amount: sale.cost, source: viewNodeOf(cell) };
  }
}
