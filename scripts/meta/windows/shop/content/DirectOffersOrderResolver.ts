import type { ShopContext } from './ShopContext';

/** Tells which offers a group has, and in which order. */
export interface OffersOrderResolver {
  resolve(groupId: string, context: ShopContext): readonly string[];
}

/** A given order, unless somebody has left another one in the context. */
export class DirectOffersOrderResolver implements OffersOrderResolver {
  constructor(private readonly offers: readonly string[] = []) {}

  resolve(_groupId: string, { data }: ShopContext): readonly string[] {
    return data.offersOrder ?? this.offers;
  }
}
