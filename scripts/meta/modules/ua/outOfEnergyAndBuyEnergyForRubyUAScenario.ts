import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { type UAEvent, UAScenario, type WatchedData } from './UAScenario';

const FIRST_ENERGY_PACK = 'energyOffer1';

/** The player has bought rubies and spent them on energy. */
export class outOfEnergyAndBuyEnergyForRubyUAScenario extends UAScenario {
  override async processEvent(name: string, data: WatchedData): Promise<UAEvent[]> {
    const { type, windowType, offerId } = data;
    const seen = this.sessionData;
    if (name === 'game:window' && type === 'open' && windowType === WINDOWS.ENERGY_SHOP) {
      seen['outOfEnergyWindowOpened'] = true;
    }
    if (name === 'game:payment' && offerId === FIRST_ENERGY_PACK) seen['energyBuyed'] = true;
    if (name === 'game:ua' && type === 'outOfRubyAndBuyRuby')
      Object.assign(seen, { rubyBuyed: true, offerId });
    if (!seen['outOfEnergyWindowOpened'] || !seen['energyBuyed'] || !seen['rubyBuyed']) return [];
    const counter = 'outOfEnergyAndBuyEnergyForRubyCount';
    return this.fire('outOfEnergyAndBuyEnergyForRuby', counter, { offerId: seen['offerId'] });
  }
}
