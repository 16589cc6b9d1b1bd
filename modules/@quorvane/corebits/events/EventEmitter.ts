import type { AnyFunction, EventKey } from '../types';

type Callback = (...args: unknown[]) => unknown;

interface Listener {
  readonly callback: AnyFunction;
  readonly context: object | null;
  readonly priority: number;
}

/** Calls an event's listeners immediately, by priority, and lets the sender await their results. */
export class EventEmitter {
  private readonly listeners = new Map<string | symbol, Listener[]>();

  /** Listeners with a higher priority are called first, equal ones in the order they were added. */
  on<A extends unknown[]>(
    key: EventKey,
    callback: (...args: A) => unknown,
    context: object | null = null,
    priority = 0,
  ): void {
    const name = nameOf(key);
    const list = this.listeners.get(name) ?? [];
    list.push({ callback, context, priority });
    list.sort((a, b) => b.priority - a.priority);
    this.listeners.set(name, list);
  }

  /** The callback is registered inside a wrapper: remove it by its context, not by itself. */
  once<A extends unknown[]>(
    key: EventKey,
    callback: (...args: A) => unknown,
    context: object | null = null,
    priority = 0,
  ): void {
    const wrapper = (...args: A): unknown => {
      this.remove(key, wrapper, context);
      return callback.apply(context, args);
    };
    this.on(key, wrapper, context, priority);
  }

  /** Removes the listeners that match every given argument. An omitted argument matches all. */
  remove(key?: EventKey | null, callback?: AnyFunction | null, context?: object | null): void {
    const names = key === undefined || key === null ? [...this.listeners.keys()] : [nameOf(key)];
    for (const name of names) {
      const left = this.listeners
        .get(name)
        ?.filter((l) => (callback && l.callback !== callback) || (context && l.context !== context));
      if (left?.length) this.listeners.set(name, left);
      else this.listeners.delete(name);
    }
  }

  removeAll(key?: EventKey | null): void {
    if (key === undefined || key === null) this.listeners.clear();
    else this.listeners.delete(nameOf(key));
  }

  hasListener(key: EventKey): boolean {
    return this.listeners.has(nameOf(key));
  }

  /**
   * Calls every listener now and resolves with their results when all are done. If one throws synchronously,
   * the remaining ones aren't called and `emit` throws the error.
   */
  emit(key: EventKey, ...args: unknown[]): Promise<unknown[]> {
    const list = this.listeners.get(nameOf(key));
    if (!list) return Promise.resolve([]);
    return Promise.all([...list].map((l) => (l.callback as Callback).apply(l.context, args)));
  }
}

/** Tables written as plain records turn the event 1 into "1", so both must be the same event. */
function nameOf(key: EventKey): string | symbol {
  return typeof key === 'number' ? String(key) : key;
}
