import { EventTarget } from './EventTarget';

/** Events that concern no node in particular. */
export const globalEvents = new EventTarget();

/** Callers add their own fields: `declare module '@quorvane/stage' { interface Globals { .. } }`. */
export interface Globals extends Record<string, unknown> {}

/** Flags and tables that outlast scenes. */
export const globals = {} as Globals;
