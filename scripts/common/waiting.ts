import { type Component, globalEvents } from '@quorvane/stage';

type Callback<A extends unknown[]> = (...args: A) => unknown;

/** Only the first call counts. */
export function once<A extends unknown[]>(callback?: Callback<A> | null): (...args: A) => void {
  let isCalled = false;
  return (...args) => {
    if (isCalled) return;
    isCalled = true;
    callback?.(...args);
  };
}

/** Goes with the component: in a scene that has gone nothing goes on. */
export function pause(component: Component, seconds: number): Promise<void> {
  return new Promise((resolve) => component.scheduleOnce(() => resolve(), seconds));
}

interface Patience<T> {
  /** Who waits. */
  waiter: Component;
  event: string;
  /** What the event carries. */
  question: (answer: (value?: T) => void) => readonly unknown[];
  /** How long an answer may take, in seconds. */
  limit: number;
}

/**
 * Asks by an event. Several may listen, and none of them may answer: the first answer counts, and without one it
 * goes on after a while.
 */
export function firstAnswer<T = void>({
  waiter,
  event,
  question,
  limit,
}: Patience<T>): Promise<T | undefined> {
  if (!globalEvents.hasListener(event)) return Promise.resolve(undefined);
  return new Promise((resolve) => {
    const giveUp = (): void => {
      console.warn(`Nobody has answered "${event}"`);
      resolve(undefined);
    };
    waiter.scheduleOnce(giveUp, limit);
    globalEvents.emit(
      event,
      ...question((value) => {
        waiter.unschedule(giveUp);
        resolve(value);
      }),
    );
  });
}
