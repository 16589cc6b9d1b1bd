/** A product of the store or, with `type` and `amount`, a price in one of the game's own resources. */
export interface SoldOffer {
  id?: unknown;
  type?: unknown;
  amount?: unknown;
  price?: unknown;
  formatedPrice?: unknown;
  currency?: unknown;
}

export interface AnalyticsData {
  readonly [field: string]: unknown;
  readonly type?: string;
  readonly offer?: SoldOffer | null;
}

export interface AnalyticsEvent {
  /** What the caller reports, with the device and the player's progress. */
  data?: AnalyticsData | null;
  /** Further details from the caller, with the time and the player's activity. */
  extraData?: AnalyticsData | null;
}

export interface ProviderEvent {
  event: string;
  data?: object;
}

/** Maps the game's event keys to the provider's event name, or to a function that makes provider events. */
export type AnalyticsEventMap = Readonly<
  Record<string, string | ((event: AnalyticsEvent) => ProviderEvent[])>
>;

type Answer = ProviderEvent | false | null | undefined | '';
export type AnalyticsRule = (data: AnalyticsData, extra: AnalyticsData) => Answer | readonly Answer[];

/**
 * Rules return provider events. Falsy values are left out, so that a condition can stand before its event.
 * Missing records are passed as empty ones, so that no rule fails.
 */
export function eventMap(rules: Record<string, AnalyticsRule>): AnalyticsEventMap {
  const entries = Object.entries(rules).map(([key, rule]) => [
    key,
    ({ data, extraData }: AnalyticsEvent) =>
      [rule(data ?? {}, extraData ?? {})].flat().filter((event): event is ProviderEvent => Boolean(event)),
  ]);
  return Object.fromEntries(entries);
}

/** Returns `value` if it is a record, or else an empty one. */
export function part(value: unknown): AnalyticsData {
  return typeof value === 'object' && value !== null ? (value as AnalyticsData) : {};
}

export const isOneOf = (value: unknown, list: readonly unknown[]): boolean => list.includes(value);
export const isSet = (value: unknown): boolean => value !== undefined && value !== null && value !== '';
