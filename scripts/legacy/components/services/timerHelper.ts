import { Inject } from '@quorvane/corebits';
import { globals } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import {
  getDateByDayOfWeek,
  getNearestMonthlyInterval,
  getNearestWeeklyInterval,
  getPreviousWeeklyInterval,
  getSeasonalInterval,
} from '#scripts/utils/calendar';
import type { LanguageHelper } from '../language/languageHelper';
import { appTime } from './appTime';

/** The hour at which the shop changes its offers, in local time. */
const REFRESH_HOUR = 10;

/** Puts the values into {0}, {1} and so on; a place without a value stays as it is. */
const fill = (text: string, values: readonly (number | string)[]): string =>
  text.replace(/\{(\d+)\}/g, (place, index: string) => String(values[Number(index)] ?? place));

/** Remaining times as texts, and the dates on which things begin and end. Mostly in seconds. */
export class TimerHelper {
  /** Not cached, because tests give the same helper other texts. */
  @Inject('languageHelper', false) private readonly languages!: LanguageHelper;

  readonly getDateByDayOfWeek = getDateByDayOfWeek;
  readonly getPreviousWeeklyInterval = getPreviousWeeklyInterval;
  readonly getNearestWeeklyInterval = getNearestWeeklyInterval;
  readonly getNearestMonthlyInterval = getNearestMonthlyInterval;
  readonly getSeasonalInterval = getSeasonalInterval;

  /** Follows the server's clock. */
  get appTime(): number {
    return appTime.appTime;
  }

  /** Follows the device's own clock. */
  get curTime(): number {
    return appTime.curTime;
  }

  twoDigits(number: number): string {
    return `0${number}`.slice(-2);
  }

  /** Returns the two largest units that are left; "--" if none is. `full` names minutes and seconds. */
  format(seconds: number, full = false): string {
    const [s, m, h] = [
      Math.floor(seconds) % 60,
      Math.floor(seconds / 60) % 60,
      Math.floor(seconds / 3600) % 24,
    ];
    const days = Math.floor(seconds / 86_400);
    const text = (key: TextKey, ...values: (number | string)[]): string =>
      fill(this.languages.get(key), values);
    if (seconds < 1) return '--';
    if (days > 0) return text('timerDays', days, h);
    // The seconds are for texts that want them; at present none does.
    if (h > 0) return text('timerHours', h, this.twoDigits(m), this.twoDigits(s));
    if (m > 0) return text(full ? 'timerMinutesFull' : 'timerMinutes', m, this.twoDigits(s));
    return text(full ? 'timerSecondsFull' : 'timerSeconds', this.twoDigits(s));
  }

  formatCountdown(seconds: number, isAtMaximum?: boolean): string {
    return isAtMaximum ? this.languages.get('maxCounter') : this.format(seconds);
  }

  /** Negative once the time is over. */
  getCountdown(start: number, duration: number): number {
    return duration - (this.appTime - start);
  }

  /** True for a time, in seconds, that the device's clock can't have reached yet. */
  isWrongTimer(time: number): boolean {
    return appTime.isWrongTimer(time);
  }

  /** The callback gets the server's time, or `appTime` if there is no answer in time. */
  getActualTime(callback: (seconds: number) => void): void {
    appTime.updateAppTime(callback);
  }

  /** Of two times in milliseconds. */
  getDiffInSecond(a: number, b: number): number {
    return (a - b) / 1000;
  }

  getSecondsSinceGameRun(): number {
    return this.getDiffInSecond(Date.now(), Number(globals['startGameTime']));
  }

  /** Such as 20250301 in local time. */
  getDateAsNumber(milliseconds?: number | null): number | undefined {
    if (!milliseconds) return undefined;
    const date = new Date(milliseconds);
    return date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate();
  }

  /** Takes and returns milliseconds, like `getShopRefreshDate`. */
  getEndOfDay(milliseconds: number): number {
    const date = new Date(milliseconds);
    return date.setHours(24, 0, 0, 0);
  }

  getShopRefreshDate(milliseconds: number): number {
    const date = new Date(milliseconds);
    const isPast = date.getHours() >= REFRESH_HOUR;
    return date.setHours(isPast ? 24 + REFRESH_HOUR : REFRESH_HOUR, 0, 0, 0);
  }

  getSecondsTimestamp(milliseconds: number): number {
    return Math.floor(milliseconds / 1000);
  }
}

export const timerHelper = new TimerHelper();

declare module '#scripts/common/services' {
  interface Services {
    timerHelper: TimerHelper;
  }
}
