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
import type { inputBlocker } from '#scripts/legacy/components/interface/inputBlocker';
import { ask, blockInput } from './ask';
import { GameEvents } from './GameEvents';
import { GameFlags } from './GameFlags';
import { service } from './services';

/** Milliseconds. */
const WINDOW_CHECK_INTERVAL = 200;

export const pause = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Waits until the time is up, the connection is back (then returns true) or `wakeUp` resolves. */
export function pauseUntilOnline(milliseconds: number, wakeUp?: Promise<void>): Promise<boolean> {
  return new Promise((resolve) => {
    const { events } = system;
    const end = (isOnline: boolean): void => {
      clearTimeout(timer);
      events.off(SystemEvent.ONLINE, onOnline);
      resolve(isOnline);
    };
    const onOnline = (): void => end(true);
    const timer = setTimeout(() => end(false), milliseconds);
    events.on(SystemEvent.ONLINE, onOnline);
    void wakeUp?.then(() => end(false));
  });
}

/** Waits until no window is open over the scene. */
async function untilNoWindow(): Promise<void> {
  while (globals[GameFlags.WINDOW_IS_OPEN]) await pause(WINDOW_CHECK_INTERVAL);
}

/** Waits for the work, but no longer than the scene lasts: what was to answer may have gone with it. */
export function whileSceneLasts(work: Promise<unknown>): Promise<void> {
  return new Promise((resolve, reject) => {
    const unsubscribe = director.scene?.whenDestroyed(() => resolve());
    work.then(() => resolve(), reject).finally(unsubscribe);
  });
}

/** Asks the scene by an event and waits for its answer. Resolves at once when nobody listens. */
export const askScene = <Name extends string>(
  event: EventName<Name>,
  question: (done: () => void) => EventArguments<Name>,
): Promise<void> => whileSceneLasts(ask(event, question));

/** Runs a window's action with these options added to its own. */
type Show = (options: { callbacks: readonly object[] }) => Promise<unknown>;

/**
 * Waits for the window's event. Also ends when the game closes all windows at once, or was too busy to open
 * this one.
 */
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
 * Waits until the scene counts as free, a moment after its last window has closed; nothing new begins before
 * that. Doesn't wait for windows that are still open.
 */
export async function untilSceneIsFree(): Promise<void> {
  if (service('WindowManager').getWindowCount() === 0) await whileSceneLasts(untilNoWindow());
}

/**
 * Resolves when the player has taken what the window offers. If the window closes without that, or is
 * refused, it resolves without calling `onTaken`, and what is due stays due.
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
      // A request to close, as by the "back" key, isn't enough: a window with a gift may stay open.
      untilWindow(WindowComponent.EVENT_DESTROY, ({ callbacks }) =>
        show({ callbacks: [...callbacks, { event: WindowComponent.EVENT_SHOW, callback: see }], cb }),
      )
        // Some windows call `cb` long after they have closed: the player may take a photo first.
        .then(() => shown?.events.settled())
        .then(resolve, reject);
    }),
  );
}

/**
 * As `untilTaken`, for a window that pays what it offers. `onPaid` marks that as paid, in the same save if the
 * window passes it on to the payment. Not every window does, so it is called at the latest before `onTaken`.
 */
export function untilPaid(
  show: (options: { callbacks: readonly object[]; cb: () => void; onPaid: () => void }) => Promise<unknown>,
  onPaid?: () => void,
  onTaken?: () => void,
): Promise<void> {
  const mark = once(onPaid);
  return untilTaken(
    (options) => show({ ...options, onPaid: mark }),
    () => {
      mark();
      onTaken?.();
    },
  );
}

/** Set while a scene checks what is due. It releases touches at its end. */
const CHECKS = [GameFlags.UPDATING_ROOM_STATE, GameFlags.UPDATING_MERGE_STATE];

/**
 * Runs work that needs the player's touches, such as showing a window, and allows them meanwhile. Checks
 * start such work while touches are blocked, taps while they are allowed, so the former state is restored.
 */
export async function withInputEnabled<T>(work: () => Promise<T>): Promise<T> {
  const { scene } = director;
  const blocker = scene?.getComponentInChildren<inputBlocker>('inputBlocker');
  // Without a blocker, nothing listens to the calls below, and either value will do.
  const wasBlocked = blocker?.isBlocking ?? true;
  const owner = {};
  let isReleased = false;
  try {
    const running = work();
    blockInput(false);
    const listen = (isBlocked: boolean): void => {
      isReleased ||= !isBlocked;
    };
    globalEvents.on(GameEvents.BLOCK_USER_INPUT, listen, owner);
    return await running;
  } finally {
    globalEvents.offOwner(owner);
    // A purchase that had blocked touches may be over by now, and won't release them again. A scene's check
    // will, when it ends.
    const isOver = isReleased && !CHECKS.some((flag) => globals[flag]);
    if (director.scene === scene) blockInput(wasBlocked && !isOver);
  }
}

type Callback<A extends unknown[]> = (...args: A) => unknown;

/** Returns a function that calls `callback` the first time, and does nothing later. */
export function once<A extends unknown[]>(callback?: Callback<A> | null): (...args: A) => void {
  let isCalled = false;
  return (...args) => {
    if (isCalled) return;
    isCalled = true;
    callback?.(...args);
  };
}

/** Never resolves once the component is gone: nothing goes on in a scene that has ended. */
export function pauseWith(component: Component, seconds: number): Promise<void> {
  return new Promise((resolve) => component.scheduleOnce(() => resolve(), seconds));
}

/** Waits until the next frame has been drawn. What follows doesn't make that frame longer. */
export function frameWith(component: Component): Promise<void> {
  return new Promise((resolve) => {
    component.scheduleOnce(() => setTimeout(() => component.isValid && resolve()), 0);
  });
}

interface AnswerOptions<T, Name extends string> {
  /** The component that waits. */
  waiter: Component;
  event: EventName<Name>;
  /** What the event carries. */
  question: (answer: (value?: T) => void) => EventArguments<Name>;
  /** How long an answer may take, in seconds. */
  limit: number;
}

/**
 * Asks by an event and returns the first answer. Several may listen and none may answer: without an answer it
 * goes on after `limit`.
 */
export function firstAnswer<T, Name extends string>({
  waiter,
  event,
  question,
  limit,
}: AnswerOptions<T, Name>): Promise<T | undefined> {
  if (!globalEvents.hasListener(event)) return Promise.resolve(undefined);
  return new Promise((resolve) => {
    const onTimeout = (): void => {
      console.warn(`Timed out waiting for an answer to "${event}"`);
      resolve(undefined);
    };
    waiter.scheduleOnce(onTimeout, limit);
    globalEvents.emit(
      event,
      ...question((value) => {
        waiter.unschedule(onTimeout);
        resolve(value);
      }),
    );
  });
}
