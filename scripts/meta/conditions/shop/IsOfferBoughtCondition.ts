import { findShop } from '#scripts/common/findShop';
import { MetaCondition } from '../MetaCondition';

export class IsOfferBoughtCondition extends MetaCondition {
  private readonly offerId: string;

  constructor({ offerId }: { offerId: string }) {
    super();
    this.offerId = offerId;
  }

  override check(): boolean {
    return findShop()?.isOfferBought(this.offerId) ?? false;
  }
}
