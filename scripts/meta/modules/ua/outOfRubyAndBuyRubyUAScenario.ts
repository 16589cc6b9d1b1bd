import { config } from '#scripts/configs/config';
import { type UAEvent, UAScenario, type WatchedData } from './UAScenario';

/** The player lacked rubies and looked at the shop, and has bought some before or after that. */
export class outOfRubyAndBuyRubyUAScenario extends UAScenario {
  override async processEvent(name: string, { type, offerId }: WatchedData): Promise<UAEvent[]> {
    const seen = this.sessionData;
    if (name === 'game:ua' && type === 'outOfRubyAndOpenShop') seen['outOfRubyAndOpenShop'] = true;
    if (name === 'game:payment' && isRubyPack(offerId)) Object.assign(seen, { rubyBuyed: true, offerId });
    if (!seen['outOfRubyAndOpenShop'] || !seen['rubyBuyed']) return [];
    return this.fire('outOfRubyAndBuyRuby', 'outOfRubyAndBuyRubyCount', { offerId: seen['offerId'] });
  }
}

const isRubyPack = (offerId: unknown): boolean =>
  Object.hasOwn(config.general.shop.hardCurrencyPacks.offers, String(offerId));
