import { AdCondition, type AdConditionOptions } from './AdCondition';

interface Options extends AdConditionOptions {
  adWatchTracker: { readonly watchedAt: number };
  /** Milliseconds. */
  timeout: number;
  _debug?: boolean;
}

/** Some time must pass after an ad. */
export class AdWatchTimeoutAdCondition extends AdCondition<Options> {
  protected override _check(): boolean {
    const { adWatchTracker, timeout, _debug } = this.options;
    const timeLeft = adWatchTracker.watchedAt + timeout - Date.now();
    if (timeLeft > 0 && _debug) console.log(`[${this.getName()}] time left: ${timeLeft}`);
    return timeLeft <= 0;
  }
}
