import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { type UAEvent, UAScenario, type WatchedData } from './UAScenario';

/** The only pack among `energyPacks` that costs rubies: the others are free, or paid with an ad. */
const ENERGY_FOR_RUBIES = 'energyOffer1';

/** In any order, the player has seen the energy shop, paid rubies for energy, and bought missing rubies. */
export class outOfEnergyAndBuyEnergyForRubyUAScenario extends UAScenario {
  override async processEvent(name: string, data: WatchedData): Promise<UAEvent[]> {
    const { type, windowType, offerId } = data;
    const seen = this.sessionData;
    if (name === 'game:window' && type === 'open' && windowType === WINDOWS.ENERGY_SHOP) {
      seen['outOfEnergyWindowOpened'] = true;
    }
    if (name === 'game:payment' && offerId === ENERGY_FOR_RUBIES) seen['energyBuyed'] = true;
    if (name === 'game:ua' && type === 'outOfRubyAndBuyRuby')
      Object.assign(seen, { rubyBuyed: true, offerId });
    if (!seen['outOfEnergyWindowOpened'] || !seen['energyBuyed'] || !seen['rubyBuyed']) return [];
    const counter = 'outOfEnergyAndBuyEnergyForRubyCount';
    return this.fire('outOfEnergyAndBuyEnergyForRuby', counter, { offerId: seen['offerId'] });
  }
}
