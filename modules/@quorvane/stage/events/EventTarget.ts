import { reportError } from '../frame/errors';

export type EventKey = string | symbol | number;
export type AnyHandler = (...args: never[]) => unknown;

interface Listener {
  readonly handler: AnyHandler;
  readonly owner: unknown;
  once: boolean;
  /** Whether it was removed, perhaps during an `emit` that would still come to it. */
  gone: boolean;
}

/** Calls its listeners synchronously, in the order they were added, with unchanged arguments. */
export class EventTarget {
  private listeners: Map<EventKey, Listener[]> | null = null;

  /** `owner` is `this` inside the handler; listeners of a destroyed owner are dropped. */
  on<A extends unknown[]>(key: EventKey, handler: (...args: A) => unknown, owner?: unknown): this {
    this.listen(key, handler, owner, false);
    return this;
  }

  once<A extends unknown[]>(key: EventKey, handler: (...args: A) => unknown, owner?: unknown): this {
    this.listen(key, handler, owner, true);
    return this;
  }

  /** `owner` must be the one given to `on`. Without a handler, removes all listeners of the key. */
  off(key: EventKey, handler?: AnyHandler, owner?: unknown): this {
    this.drop(key, (l) => !handler || (l.handler === handler && l.owner === owner));
    return this;
  }

  offOwner(owner: unknown): this {
    const isIts = (listener: Listener): boolean => listener.owner === owner;
    // Checked first, because most owners listen to few keys, and a scene that ends has hundreds of owners.
    for (const [key, list] of this.listeners ?? []) if (list.some(isIts)) this.drop(key, isIts);
    return this;
  }

  /** Nothing calls the listeners of destroyed owners, but they would keep their whole scene in memory. */
  offDestroyed(): this {
    for (const [key, list] of this.listeners ?? []) if (list.some(isStale)) this.drop(key, isStale);
    return this;
  }

  emit(key: EventKey, ...args: unknown[]): void {
    const list = this.listeners?.get(key);
    if (!list) return;
    // Removals replace the list and additions come after `count`, so this loop only sees the original
    // listeners.
    const count = list.length;
    for (let i = 0; i < count; i++) {
      const listener = list[i];
      if (listener.gone) continue;
      if (this.isStopped(args)) return;
      const isOwnerDestroyed = isDestroyed(listener.owner);
      if (listener.once || isOwnerDestroyed) this.drop(key, (other) => other === listener);
      if (isOwnerDestroyed) continue;
      try {
        (listener.handler as (...args: unknown[]) => unknown).apply(listener.owner, args);
      } catch (error) {
        reportError(error);
      }
    }
  }

  hasListener(key: EventKey): boolean {
    const list = this.listeners?.get(key);
    return list?.some((listener) => !isDestroyed(listener.owner)) === true;
  }

  /** Overridden by targets whose listeners can keep an event from later ones. */
  protected isStopped(_args: readonly unknown[]): boolean {
    return false;
  }

  /** A quick check, so that setters only call `emit` if anybody listens. */
  protected get hasListeners(): boolean {
    return this.listeners !== null;
  }

  protected clearListeners(): void {
    for (const list of this.listeners?.values() ?? []) for (const listener of list) listener.gone = true;
    this.listeners = null;
  }

  private listen(key: EventKey, handler: AnyHandler, owner: unknown, once: boolean): void {
    // Otherwise keys whose events never come would keep the listeners of all earlier scenes.
    if (this.listeners?.get(key)?.some(isStale)) this.drop(key, isStale);
    this.listeners ??= new Map();
    const list = this.listeners.get(key);
    const existing = list?.find((l) => l.handler === handler && l.owner === owner);
    if (existing) {
      // `on` wins over `once`, whichever came first.
      existing.once &&= once;
      return;
    }
    const listener: Listener = { handler, owner, once, gone: false };
    if (list) list.push(listener);
    else this.listeners.set(key, [listener]);
  }

  private drop(key: EventKey, matches: (listener: Listener) => boolean): void {
    const list = this.listeners?.get(key);
    if (!list) return;
    const remaining = list.filter((listener) => {
      if (matches(listener)) listener.gone = true;
      return !listener.gone;
    });
    if (remaining.length > 0) this.listeners!.set(key, remaining);
    else this.listeners!.delete(key);
    if (this.listeners!.size === 0) this.listeners = null;
  }
}

function isStale(listener: Listener): boolean {
  return isDestroyed(listener.owner);
}

function isDestroyed(owner: unknown): boolean {
  return typeof owner === 'object' && owner !== null && 'isValid' in owner && owner.isValid === false;
}
