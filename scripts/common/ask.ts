import { type EventArguments, type EventName, globalEvents } from '@quorvane/stage';
import { GameEvents } from './GameEvents';
import { service } from './services';

type Done = () => void;

/** Asks others by an event and waits for their answer. Resolves at once when nobody listens. */
export function ask<Name extends string>(
  event: EventName<Name>,
  question: (done: Done) => EventArguments<Name>,
): Promise<void> {
  if (!globalEvents.hasListener(event)) return Promise.resolve();
  return new Promise((resolve) => {
    globalEvents.emit(event, ...question(resolve));
  });
}

/** Turns an operation with a callback into a promise. */
export function finished(begin: (done: Done) => unknown): Promise<void> {
  return new Promise((resolve) => {
    begin(resolve);
  });
}

export function blockInput(isBlocked: boolean): void {
  globalEvents.emit(GameEvents.BLOCK_USER_INPUT, isBlocked);
}

/** Sends statistics. Nobody waits for them, and a failure stops nothing. */
export function report(event: string, data: object): void {
  const warn = (error: unknown): void => console.warn(`"${event}" was not reported:`, error);
  try {
    const { analytics } = service('sdks');
    Promise.resolve(analytics.event(event, data)).catch(warn);
  } catch (error) {
    warn(error);
  }
}
