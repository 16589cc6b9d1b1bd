import { ChargeComponent, type Entity, LockComponent, TimerComponent } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ReduceTimerComponent } from '../../timers/ReduceTimerComponent';

const DAY = 86_400_000;
const CHARGE_LOCK = 'lockByChargeSpend';
const TIMED_LOCKS = ['timer', 'delayTimer', 'bubble', 'bubbleAd'];

/**
 * Whether the item has a lock whose time isn't over yet. Always false during the tutorial for the storage, so
 * that nothing distracts from it.
 */
export function isWaiting(item: Entity | null): item is Entity {
  if (!item || service('userStorage').isTutorialActiveAndIncomplete('storage')) return false;
  const lock = item.getEnabledComponent(LockComponent.KEY);
  if (lock?.type === CHARGE_LOCK) return true;
  return Boolean(lock && TIMED_LOCKS.includes(lock.type) && item.getComponent(TimerComponent.KEY)?.timeLeft);
}

/** The whole wait and the time left, in milliseconds. A generator waits until it is fully charged. */
export function waitOf(item: Entity): { duration: number; timeLeft: number } {
  const timer = item.getComponent(TimerComponent.KEY);
  const charge = item.getComponent(ChargeComponent.KEY);
  const { duration = 0, timeLeft = 0 } = timer ?? {};
  if (!charge) return { duration, timeLeft };
  const part = charge.currentPartRestoreDuration;
  const whole = part * charge.restoreLimit;
  return { duration: whole, timeLeft: whole - part * charge.restored - (part - timeLeft) };
}

export type Reduction = 'impossible' | 'too early' | 'possible';

/**
 * Whether an ad would shorten the wait. An ad takes off a share of it, and is offered once no more than that
 * is left.
 */
export function reductionOf(item: Entity): Reduction {
  const timer = item.getEnabledComponent(TimerComponent.KEY);
  const offer = item.getEnabledComponent(ReduceTimerComponent.KEY);
  if (!timer || offer?.resource !== config.general.resources.advertising || offer.isLocked)
    return 'impossible';
  const isUsedUp =
    offer.currentReduceCount >= offer.reduceCount && Math.abs(Date.now() - offer.lastReduced) <= DAY;
  if (isUsedUp) return 'impossible';
  const charge = item.getComponent(ChargeComponent.KEY);
  const percent = charge
    ? (offer.reduceBy[charge.currentChargeNumber] ?? offer.reduceBy.at(-1))
    : offer.reduceBy[0];
  const { duration, timeLeft } = waitOf(item);
  return timeLeft <= ((percent ?? 0) / 100) * duration ? 'possible' : 'too early';
}
