import { type AnalyticsData, isOneOf, type ProviderEvent } from './AnalyticsEventMap';

const outOfResourceNames: Record<string, string> = {
  outOfRubyAndOpenShop: 'out_of_rubies',
  outOfRubyAndBuyRuby: 'out_of_rubies_and_buy_rubies',
  outOfEnergyAndBuyEnergyForRuby: 'out_of_energy_and_buy_energy_for_rubies',
};

/**
 * Reports that the player has run out of rubies, or has run out of something and bought more. `attempt`
 * counts how often that happened; only the given `attempts` are reported.
 */
export function outOfResource(
  { type = '', attempt }: AnalyticsData,
  attempts: number[],
): ProviderEvent | false {
  const name = Object.hasOwn(outOfResourceNames, type) && outOfResourceNames[type];
  return Boolean(name) && isOneOf(attempt, attempts) && { event: `${name}_${attempt}`, data: {} };
}

export const isAdMilestone = (watchCount: unknown): boolean => isOneOf(watchCount, [5, 10, 25, 50]);
