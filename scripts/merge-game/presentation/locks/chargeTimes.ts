import { type ChargeComponent, TimerComponent } from '@quorvane/tesselix/engine';

/** What a lock's bar needs to know about the timer, in milliseconds. */
export type LockTimer = Pick<TimerComponent, 'duration' | 'timeLeft' | 'isExpired'> &
  Partial<Pick<TimerComponent, 'startTime' | 'skipDuration'>>;

type Charge = ChargeComponent | null;

/** How long the next parts take to be restored. That can change with each full charge. */
export function getChargeRestoreDuration(charge: ChargeComponent, parts: number): number {
  const { partRestoreDurations: durations, maxPartCount, totalRestored } = charge;
  let sum = 0;
  for (let i = 0; i < parts; i++) {
    const restored = (totalRestored + i) % (maxPartCount * durations.length);
    sum += durations[Math.min(Math.floor(restored / maxPartCount), durations.length - 1)] ?? 0;
  }
  return sum;
}

/** How long the bar takes to fill. For a generator, that includes the parts already restored. */
export function getTimerDuration(timer: LockTimer, charge: Charge): number {
  if (!charge) return timer.duration;
  const { currentPartRestoreDuration, restored, needToRestore } = charge;
  return currentPartRestoreDuration * restored + getChargeRestoreDuration(charge, needToRestore);
}

/** How much longer the lock stays closed. A generator's parts are restored one after the other. */
export function getTimerTimeLeft(timer: LockTimer, charge: Charge): number {
  if (!charge) return timer.timeLeft;
  const partTimer = charge.entity?.getComponent(TimerComponent.KEY);
  if (charge.needToRestore <= 0 || !partTimer) return 0;
  return getChargeRestoreDuration(charge, charge.needToRestore - 1) + partTimer.timeLeft;
}

/** Returns the time left once the skipped time has been turned into restored parts. */
export function getAccelerateTimerTimeLeft(timer: LockTimer, charge: Charge, now: number): number {
  if (!charge) return timer.timeLeft;
  const partDuration = charge.currentPartRestoreDuration;
  if (partDuration <= 0) return 0;
  // A timer shorter than the part continues one that was begun earlier.
  const begun = Math.max(partDuration - timer.duration, 0);
  const passed = begun + now + (timer.skipDuration ?? 0) - (timer.startTime ?? now);
  const restored = Math.floor(passed / partDuration);
  const spentOnNext = Math.max(passed - restored * partDuration, 0);
  return Math.max(Math.max(charge.needToRestore - restored, 0) * partDuration - spentOnNext, 0);
}

export const getTimerIsExpired = (timer: LockTimer, charge: Charge): boolean =>
  charge ? charge.needToRestore <= 0 : timer.isExpired;
