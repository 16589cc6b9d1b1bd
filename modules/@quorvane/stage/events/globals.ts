import { type EventKey, EventTarget } from './EventTarget';

/** By event, what it is told with. Callers add their own, as to `Globals`; the compiler checks these. */
// biome-ignore lint/suspicious/noEmptyInterface: it is filled from elsewhere
export interface GlobalEventArguments {}

export type ArgumentsOf<K extends EventKey> = K extends keyof GlobalEventArguments
  ? GlobalEventArguments[K]
  : unknown[];

class GlobalEvents extends EventTarget {
  override emit<K extends EventKey>(key: K, ...args: ArgumentsOf<K>): void {
    super.emit(key, ...(args as unknown[]));
  }
}

/** Events that concern no node in particular. */
export const globalEvents = new GlobalEvents();

/** Callers add their own fields: `declare module '@quorvane/stage' { interface Globals { .. } }`. */
export interface Globals extends Record<string, unknown> {}

/** Flags and tables that outlast scenes. */
export const globals = {} as Globals;
