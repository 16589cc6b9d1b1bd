import { type AnyHandler, EventTarget } from './EventTarget';

/**
 * The arguments of each event. Other files add theirs: `declare module '@quorvane/stage' { interface
 * GlobalEventMap { .. } }`.
 */
// Without `extends`, the formatter would make this a type, to which nothing can be added.
export interface GlobalEventMap extends Record<never, never> {}

export type EventArguments<Name extends string> = Name extends keyof GlobalEventMap
  ? GlobalEventMap[Name]
  : unknown[];

/** Only names in `GlobalEventMap` are allowed, except for names that are put together at run time. */
export type EventName<Name extends string> = string extends Name
  ? Name
  : Name extends keyof GlobalEventMap
    ? Name
    : keyof GlobalEventMap;

type EventHandler<Name extends string> =
  unknown[] extends EventArguments<Name> ? AnyHandler : (...args: EventArguments<Name>) => unknown;

/** A row in a table of listeners. */
export type GlobalListener = {
  [Name in keyof GlobalEventMap]: [event: Name, handler: EventHandler<Name>];
}[keyof GlobalEventMap];

/** An `EventTarget` with typed events. */
export interface GlobalEvents extends Pick<EventTarget, 'offOwner' | 'offDestroyed'> {
  on<Name extends string>(name: EventName<Name>, handler: EventHandler<Name>, owner?: unknown): this;
  once<Name extends string>(name: EventName<Name>, handler: EventHandler<Name>, owner?: unknown): this;
  off<Name extends string>(name: EventName<Name>, handler?: AnyHandler, owner?: unknown): this;
  emit<Name extends string>(name: EventName<Name>, ...args: EventArguments<Name>): void;
  hasListener<Name extends string>(name: EventName<Name>): boolean;
}

/** Events that concern no node in particular. */
export const globalEvents: GlobalEvents = new EventTarget();

/** Other files add their fields: `declare module '@quorvane/stage' { interface Globals { .. } }`. */
export interface Globals extends Record<string, unknown> {}

/** Flags and tables that outlast scenes. */
export const globals = {} as Globals;
