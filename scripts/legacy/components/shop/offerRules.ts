import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type {
  ShopCategoryConfig,
  ShopOfferConfig,
  ShopPriceConfig,
} from '#scripts/configs/general/ShopCategoryConfig';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { storePrice } from './products';
import type { ShopCategoryState, ShopOffer, ShopOfferData, ShopOfferState, ShopPrice } from './ShopState';

/** Under these names an event's record keeps which offers were bought, and how often each. */
export const BOUGHT_OFFERS = 'boughtEventOffers';
export const purchasesParam = (offerId: string): string => `${offerId}_purchasedTimes`;

/** What the price of an offer depends on. */
export interface Situation {
  isPaidUser: boolean;
  hasAd: boolean;
  now: number;
  /** What a merge item costs on the current board. */
  costOf(itemId: number): ShopPrice | undefined;
  eventOf(name: string | undefined): EventGame | null;
  /** If several of them have a bonus for a category, the first one counts. */
  activeEvents: readonly string[];
}

/** The last entry repeats. */
const at = <T>(list: readonly T[], index: number): T | undefined => list[Math.min(index, list.length - 1)];

/** Fields of the configuration that are kept in an offer's `data`, not in the `offer` itself. */
const SEPARATE_FIELDS = [
  'maxPurchaseCount',
  'increasingTakeAmount',
  'increasingGiveAmount',
  'bigCard',
  'event',
] as const;

/** Copies the rules that belong in `data`. In a new period, most limits and growing prices start anew. */
export function renewOffer(
  state: ShopOfferState,
  rules: ShopOfferConfig,
  { refreshTime, refreshOnEndOfDay, downTime }: ShopCategoryConfig,
  isNewPeriod: boolean,
): void {
  const { offer, data } = state;
  // In a category with pauses (`downTime`), offers that have reached their limit stay sold out.
  const isLimitOver = refreshOnEndOfDay || (refreshTime && !downTime);
  const isStepped = Boolean(rules.increasingTakeAmount || rules.increasingGiveAmount);
  const isOver = (rules.maxPurchaseCount && isLimitOver) || (isStepped && (refreshOnEndOfDay || refreshTime));
  if (isNewPeriod && isOver) data.purchasedCount = 0;
  // There are hundreds of offers, and most have none of these fields.
  for (const field of SEPARATE_FIELDS) {
    const value = rules[field];
    if (value) Object.assign(data, { [field]: typeof value === 'object' ? structuredClone(value) : value });
    else if (field in data) delete data[field];
    if (field in offer) delete offer[field];
  }
}

/** Brings price and goods up to date, and the limit if a new version of the game has changed it. */
export function updateOffer(
  offerId: string,
  { offer, data }: ShopOfferState,
  rules: ShopOfferConfig,
  category: ShopCategoryState,
  categoryRules: ShopCategoryConfig,
  situation: Situation,
): void {
  if (data.maxPurchaseCount && rules.maxPurchaseCount) data.maxPurchaseCount = rules.maxPurchaseCount;
  updateDiminishingReturns(offer, data, rules, situation.now);
  const { purchasedCount = 0 } = data;
  const chosen = chooseTake(rules, purchasedCount, situation);
  if (chosen) offer.take = priceOf(offerId, offer, chosen, situation);
  // The amounts in an event's offers follow the event's own count, except in formulas.
  const event = situation.eventOf(data.event);
  const eventCount = event ? (event.getParam<number>(purchasesParam(offerId)) ?? 0) : undefined;
  growGive(offer, data, eventCount ?? purchasedCount);
  const { purchasedItemsCount = 0 } = category;
  const count = categoryRules.increasingTakeAmountForCategory ? purchasedItemsCount : purchasedCount;
  growTake(offer, data, count, eventCount);
  if (categoryRules.extraOffers) chooseExtra(offer, categoryRules.extraOffers, situation.activeEvents);
}

/** Each purchase brings less. The count starts again some time after it has reached `startCount`. */
function updateDiminishingReturns(
  offer: ShopOffer,
  data: ShopOfferData,
  rules: ShopOfferConfig,
  now: number,
): void {
  if (!rules.diminishingReturns) return;
  const { diminishingReturnsStartedAt: startedAt } = data;
  if (startedAt !== undefined && now >= startedAt + rules.diminishingReturns.duration) {
    data.purchasedCount = 0;
    delete data.diminishingReturnsStartedAt;
  }
  const goods = Array.isArray(rules.give) ? at(rules.give, data.purchasedCount ?? 0) : rules.give;
  // Offers that are put together in the game bring their own goods.
  if (goods) offer.give = structuredClone(goods) as ShopOffer['give'];
}

function chooseTake(
  { take, takePaidUser, takeNoAds }: ShopOfferConfig,
  count: number,
  { isPaidUser, hasAd }: Situation,
): ShopPriceConfig | undefined {
  const lists = [isPaidUser && takePaidUser, !hasAd && takeNoAds, take];
  for (const list of lists) {
    if (!list) continue;
    const prices = (Array.isArray(list) ? list : [list]) as readonly ShopPriceConfig[];
    if (prices.length > 0) return at(prices, count);
  }
  return undefined;
}

function priceOf(
  offerId: string,
  { give, take, overrideProductId }: ShopOffer,
  chosen: ShopPriceConfig,
  { costOf }: Situation,
): ShopPrice | undefined {
  // The price of another board's item stays as it was.
  if ('fillCostFromConfig' in chosen) return costOf(itemIn(give)) ?? take;
  if (!('type' in chosen) || chosen.type !== resourcesEnum.realMoney) return { ...chosen } as ShopPrice;
  return { type: chosen.type, ...storePrice(offerId, overrideProductId) };
}

export const itemIn = (give: ShopOffer['give']): number => [give].flat()[0]?.mergeItemId ?? Number.NaN;

function growGive({ give }: ShopOffer, { increasingGiveAmount }: ShopOfferData, count: number): void {
  if (!increasingGiveAmount) return;
  for (const [index, reward] of [give].flat().entries()) {
    const amounts = increasingGiveAmount[index];
    const amount = Array.isArray(amounts) ? at(amounts as readonly number[], count) : undefined;
    if (reward && amount !== undefined) reward.amount = amount;
  }
}

/** Formulas by which a price can follow the purchase count, instead of a list. */
const _valueResolvers = {
  powProgression: (count: number, base: number, factor: number): number => base ** count * factor,
};

function growTake(
  { take }: ShopOffer,
  { increasingTakeAmount: amounts }: ShopOfferData,
  count: number,
  eventCount: number | undefined,
): void {
  if (!take || !amounts || amounts.length === 0) return;
  const [formula, ...parameters] = amounts;
  const resolve = _valueResolvers[formula as keyof typeof _valueResolvers];
  const [base = 0, factor = 0] = parameters as number[];
  take.amount = resolve ? resolve(count, base, factor) : Number(at(amounts, eventCount ?? count));
  take.free = take.amount === 0;
}

/** Some events let the same money buy more. */
function chooseExtra(
  offer: ShopOffer,
  extraOffers: NonNullable<ShopCategoryConfig['extraOffers']>,
  activeEvents: readonly string[],
): void {
  const event = activeEvents.find((name) => extraOffers[name as keyof typeof extraOffers]);
  const give = offer[event ? `give_${event}` : 'give_default'];
  if (give) offer.give = structuredClone(give) as ShopOffer['give'];
}

export const hasBought = (event: EventGame, offerId: string): boolean =>
  event.getParam<readonly string[]>(BOUGHT_OFFERS)?.includes(offerId) ?? false;
