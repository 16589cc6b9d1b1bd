import type { NativeBridge } from '@quorvane/hostlink';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { format } from '#scripts/utils/helpers';
import { openCard } from './card';

const SECONDS = 5;

const timeLeft = (seconds: number): string => format(languageHelper.get('adBreakText'), seconds);

let isLoaded = false;

/** Shows a short pause in place of an ad. Leaving early costs the reward, as it does on a phone. */
export const browserAds: NativeBridge['AppLovinMax'] = {
  async init() {},

  async loadRewardedAd() {
    isLoaded = true;
  },

  async showRewardedAd() {
    if (!isLoaded) throw new Error('No loaded ad');
    isLoaded = false;
    const card = openCard({
      title: languageHelper.get('adBreakTitle'),
      text: timeLeft(SECONDS),
      no: languageHelper.get('adBreakLeave'),
    });
    let seconds = SECONDS;
    const clock = setInterval(() => {
      seconds -= 1;
      if (seconds > 0) card.setText(timeLeft(seconds));
      else card.close(true);
    }, 1000);
    const isWatched = await card.answer;
    clearInterval(clock);
    if (!isWatched) throw new Error('The ad was closed too early');
    // There is no revenue to report.
    return undefined;
  },
};
