import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { type UAEvent, UAScenario, type WatchedData } from './UAScenario';

/** The player lacks rubies and looks at the shop, one right after the other. */
export class outOfRubyAndOpenShopUAScenario extends UAScenario {
  override async processEvent(name: string, { type, windowType }: WatchedData): Promise<UAEvent[]> {
    if (name !== 'game:window' || type !== 'open') return [];
    const seen = this.sessionData;
    if (windowType === WINDOWS.NO_RUBY) seen['outOfRubyWindowOpened'] = true;
    else if (windowType === WINDOWS.SHOP) seen['shopWindowOpened'] = true;
    else this.resetSessionData();
    const isComplete = seen['outOfRubyWindowOpened'] && seen['shopWindowOpened'];
    return isComplete ? this.fire('outOfRubyAndOpenShop', 'outOfRubyAndOpenShopCount') : [];
  }
}
