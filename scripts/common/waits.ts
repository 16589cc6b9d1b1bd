import type { EventKey } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import {
  type Component,
  director,
  type EventArguments,
  type EventName,
  globalEvents,
  globals,
  SystemEvent,
  system,
} from '@quorvane/stage';
import { ask, blockInput } from '#scripts/common/ask';
import { GameFlags } from '#scripts/common/GameFlags';
import { service } from '#scripts/common/services';
import type { inputBlocker } from '#scripts/legacy/components/interface/inputBlocker';

/** Milliseconds. */
const WINDOW_LOOK = 200;

export const pause = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/** True when the connection has come back meanwhile, which ends it. So does a call. */
export function pauseUntilOnline(milliseconds: number, call?: Promise<void>): Promise<boolean> {
  return new Promise((resolve) => {
    const { events } = system;
    const end = (isOnline: boolean): void => {
      clearTimeout(timer);
      events.off(SystemEvent.ONLINE, goOn);
      resolve(isOnline);
    };
    const goOn = (): void => end(true);
    const timer = setTimeout(() => end(false), milliseconds);
    events.on(SystemEvent.ONLINE, goOn);
    void call?.then(() => end(false));
  });
}

/** Until the player has closed whatever lies over the scene. */
export async function untilNoWindow(): Promise<void> {
  while (globals[GameFlags.WINDOW_IS_OPEN]) await pause(WINDOW_LOOK);
}

/** Who was to answer may have gone with the scene. */
export function whileSceneLasts(work: Promise<unknown>): Promise<void> {
  return new Promise((resolve, reject) => {
    const forget = director.scene?.whenDestroyed(() => resolve());
    work.then(() => resolve(), reject).finally(forget);
  });
}

/** Asks the scene by an event and waits for its answer. Where nobody listens there is nothing to wait for. */
export const askScene = <Name extends string>(
  event: EventName<Name>,
  question: (done: () => void) => EventArguments<Name>,
): Promise<void> => whileSceneLasts(ask(event, question));

/** Runs a window's action with these options added to its own. */
type Show = (options: { callbacks: readonly object[] }) => Promise<unknown>;

/** Ends with the window's event, when all windows are closed, or when it was refused because the game is busy. */
export function untilWindow(event: EventKey, show: Show): Promise<void> {
  return whileSceneLasts(
    new Promise<void>((resolve, reject) => {
      let isOpen = false;
      const open = (): void => {
        isOpen = true;
      };
      const callbacks = [
        { event: WindowComponent.EVENT_SHOW, once: true, callback: open },
        { event, once: true, callback: () => resolve() },
        { event: WindowComponent.EVENT_DISMISS, once: true, callback: () => resolve() },
      ];
      show({ callbacks }).then(() => isOpen || resolve(), reject);
    }),
  );
}

/**
 * The scene counts as free a moment after its last window has gone, and nothing new begins before. Windows that are
 * still open are not waited for.
 */
export async function untilSceneIsFree(): Promise<void> {
  if (service('WindowManager').getWindowCount() === 0) await whileSceneLasts(untilNoWindow());
}

/**
 * Ends when the player has taken what the window offers. When it has gone without that, or was refused, `onTaken` is not
 * called, and what is due stays due.
 */
export function untilTaken(
  show: (options: { callbacks: readonly object[]; cb: () => void }) => Promise<unknown>,
  onTaken: () => void = () => {},
): Promise<void> {
  return whileSceneLasts(
    new Promise<void>((resolve, reject) => {
      const cb = once(() => {
        onTaken();
        resolve();
      });
      let shown: WindowComponent | undefined;
      const see = (window: WindowComponent): void => {
        shown = window;
      };
      // By "back" the player only asks it to close, and a gift stays.
      untilWindow(WindowComponent.EVENT_DESTROY, ({ callbacks }) =>
        show({ callbacks: [...callbacks, { event: WindowComponent.EVENT_SHOW, callback: see }], cb }),
      )
        // Some call `cb` long after they have gone: the player may take a photo first.
        .then(() => shown?.events.settled())
        .then(resolve, reject);
    }),
  );
}

/**
 * Gives the player his hands once the work has begun, and leaves the scene as it was: checks that open windows run
 * while touches are blocked, but some are asked for by a touch.
 */
export async function withFreeHands<T>(work: () => Promise<T>): Promise<T> {
  const { scene } = director;
  const blocker = scene?.getComponentInChildren<inputBlocker>('inputBlocker');
  const wasBlocked = blocker?.isBlocking ?? true;
  try {
    const running = work();
    blockInput(false);
    return await running;
  } finally {
    if (director.scene === scene) blockInput(wasBlocked);
  }
}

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
export function pauseWith(component: Component, seconds: number): Promise<void> {
  return new Promise((resolve) => component.scheduleOnce(() => resolve(), seconds));
}

/** Until the next frame has been drawn. What follows then has its own turn, and doesn't make the frame longer. */
export function frameWith(component: Component): Promise<void> {
  return new Promise((resolve) => {
    component.scheduleOnce(() => setTimeout(() => component.isValid && resolve()), 0);
  });
}

interface Patience<T, Name extends string> {
  /** Who waits. */
  waiter: Component;
  event: EventName<Name>;
  /** What the event carries. */
  question: (answer: (value?: T) => void) => EventArguments<Name>;
  /** How long an answer may take, in seconds. */
  limit: number;
}

/**
 * Asks by an event. Several may listen, and none of them may answer: the first answer counts, and without one it
 * goes on after a while.
 */
export function firstAnswer<T, Name extends string>({
  waiter,
  event,
  question,
  limit,
}: Patience<T, Name>): Promise<T | undefined> {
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
