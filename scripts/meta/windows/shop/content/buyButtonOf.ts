import { service } from '#scripts/common/services';
import type { ShopOfferState, ShopPrice } from '#scripts/legacy/components/shop/ShopState';
import { refreshDateOf } from './dateTimers';
import type { ShopContext } from './ShopContext';
import type { ShopBuyButtonContent } from './ShopWindowContent';

/** What the button of an offer says, and whether it can be tapped. */
export function buyButtonOf(
  offerId: string,
  category: string,
  { offer: { take = {} }, data }: ShopOfferState,
  context: ShopContext,
): ShopBuyButtonContent {
  const { config, shopManager, adService, paymentHelper, purchaseEnabled, userStorage } = context;
  const { realMoney, advertising } = config.general.resources;
  const { maxPurchaseCount, purchasedCount = 0, adsWatchCount = 0 } = data;
  const isReal = take.type === realMoney;
  const isFree = take.free === true;
  const isAd = !isFree && take.type === advertising;
  const isLeft = !maxPurchaseCount || purchasedCount < maxPurchaseCount;

  function label(): ShopBuyButtonContent['label'] {
    if (isFree) return 'free';
    if (isReal) return ['raw', priceTextOf(take)];
    if (!isAd) return ['raw', take.amount ?? ''];
    if (!isLeft) return refreshDateOf(category, context) ?? undefined;
    const { amount = 1 } = take;
    if (amount <= 1) return ['watch'];
    // After the purchase, `adsWatchCount` is 0 again, although all ads have been watched.
    return ['watchMany', shopManager.isOfferBought(offerId) ? amount : adsWatchCount, amount];
  }

  function isInteractable(): boolean {
    if (isReal && paymentHelper.purchasesSyncInProcess) return false;
    if (shopManager.isOfferLockedByOtherOffers(offerId)) return false;
    if (shopManager.isOfferLockedByRequiredResource(offerId)) return false;
    return !isAd || (adService.hasAd() && isLeft);
  }

  function style(): ShopBuyButtonContent['style'] {
    if (isFree) return 'free';
    if (isAd) return 'ads';
    const isTooDear =
      !isReal && take.type !== undefined && userStorage.getResource(take.type) < (take.amount ?? 0);
    return isTooDear ? 'tooExpensive' : 'default';
  }

  return {
    style: style(),
    label: label(),
    resourcePrice: { amount: take.amount },
    icon: { spinner: isAd && !isLeft, resource: isFree || isReal ? undefined : take.type },
    accent: isFree,
    // While purchases are off, the button can't be tapped, but doesn't turn gray.
    interactable: purchaseEnabled ? isInteractable() : [false, false],
  };
}

/** Returns a price as the store writes it, or else in the format of the player's language. */
export function priceTextOf({ price, amount, currency }: ShopPrice = {}): string {
  if (price) return String(price).trim();
  if (!amount || !currency) return '';
  const pattern = String(service('languageHelper').get(`currency_${currency}`, '') || '');
  return pattern ? pattern.replace('{0}', String(amount)) : `${amount} ${currency}`.trim();
}
