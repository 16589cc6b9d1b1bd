import type { ShopCategoryConfig } from '#scripts/configs/general/ShopCategoryConfig';
import { timerHelper } from '../services/timerHelper';
import type { ShopCategoryState } from './ShopState';

interface Period {
  /** The offers have to be renewed. */
  isDue: boolean;
  /** A period has begun or ended, or the player has paid for new offers. This resets most purchase counts. */
  isNew: boolean;
}

type Times = 'startedAt' | 'endedAt' | 'refreshPriceStartedAt';

/** A clock that was turned back must neither stop the shop for years nor bring new offers at once. */
function clampToNow(state: ShopCategoryState, now: number): void {
  for (const time of ['startedAt', 'endedAt', 'refreshPriceStartedAt'] satisfies Times[]) {
    if (state[time] !== undefined && state[time] > now) state[time] = now;
  }
}

/** Whether the shop's daily change of offers has come since `startedAt`. */
const isDayOver = (startedAt: number | undefined, now: number): boolean =>
  startedAt === undefined || now >= timerHelper.getShopRefreshDate(startedAt);

/** Lets sale periods and pauses begin and end. `isHeldBack` keeps a pause going. */
export function updateTimes(
  state: ShopCategoryState,
  config: ShopCategoryConfig,
  now: number,
  isHeldBack: () => boolean,
): Period {
  clampToNow(state, now);
  if (config.refreshPrice && isDayOver(state.refreshPriceStartedAt, now)) {
    state.refreshPriceStartedAt = now;
    state.refreshCount = 0;
  }
  const isPaid = state.needUpdate === true;
  delete state.needUpdate;
  const hasTimes = config.refreshTime !== undefined || config.refreshOnEndOfDay === true;
  const isNew = hasTimes && nextPeriod(state, config, now, isHeldBack);
  // Without times, the offers follow the configuration at every look. A former version may have had times.
  if (!hasTimes) delete state.startedAt;
  return { isDue: isNew || isPaid || !hasTimes, isNew: isNew || isPaid };
}

/** Returns true if a period has begun or ended. */
function nextPeriod(
  state: ShopCategoryState,
  config: ShopCategoryConfig,
  now: number,
  isHeldBack: () => boolean,
): boolean {
  const { downTime = 0, refreshTime = 0, refreshOnEndOfDay, cannotRefresh } = config;
  if (downTime && state.endedAt !== undefined) {
    if (now < state.endedAt + downTime || isHeldBack()) return false;
    delete state.endedAt;
    Object.assign(state, { startedAt: now, isNotAvailable: false });
    return true;
  }
  const { startedAt } = state;
  const isPeriodOver = refreshOnEndOfDay
    ? isDayOver(startedAt, now)
    : startedAt === undefined || now >= startedAt + refreshTime;
  if (!isPeriodOver) return false;
  // A pause follows, or the category closes for good: then periods go on, but it stays unavailable.
  const isLast = Boolean(downTime) || (cannotRefresh === true && !refreshOnEndOfDay);
  if (isLast && startedAt !== undefined) {
    Object.assign(state, { endedAt: now, isNotAvailable: true });
    delete state.startedAt;
  } else state.startedAt = now;
  return true;
}
