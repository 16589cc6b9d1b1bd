import type { NativeBridge } from '@quorvane/hostlink';
import { openCard } from './card';

const SECONDS = 5;

const timeLeft = (seconds: number): string => `Your reward is ready in ${seconds} s`;

let isLoaded = false;

/** In place of an ad there is a short pause. Leaving early costs the reward, as it does on a phone. */
export const browserAds: NativeBridge['AppLovinMax'] = {
  async init() {},

  async loadRewardedAd() {
    isLoaded = true;
  },

  async showRewardedAd() {
    if (!isLoaded) throw new Error('No loaded ad');
    isLoaded = false;
    const card = openCard({ title: 'A short break', text: timeLeft(SECONDS), no: 'Leave without it' });
    let seconds = SECONDS;
    const clock = setInterval(() => {
      seconds -= 1;
      if (seconds > 0) card.setText(timeLeft(seconds));
      else card.close(true);
    }, 1000);
    const isWatched = await card.answer;
    clearInterval(clock);
    if (!isWatched) throw new Error('The ad was closed too early');
    return undefined;
  },
};
