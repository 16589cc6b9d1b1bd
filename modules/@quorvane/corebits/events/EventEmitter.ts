import type { AnyFunction, EventKey } from '../types';

type Callback = (...args: unknown[]) => unknown;

interface Listener {
  readonly callback: AnyFunction;
  readonly context: object | null;
  readonly priority: number;
}

/** Named events whose listeners are called at once, by priority, and whose work can be awaited. */
export class EventEmitter {
  private readonly listeners = new Map<string | symbol, Listener[]>();

  /** Higher priorities are called first, equal ones in the order they came. */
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

  /** The callback is registered inside a wrapper: take it back by its context, not by itself. */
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

  /** Drops what matches everything that is given; what is left out matches all. */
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
   * Starts every listener now and completes with their results when all are done. A listener that throws
   * at once stops the remaining ones, and its fault leaves this call.
   */
  emit(key: EventKey, ...args: unknown[]): Promise<unknown[]> {
    const list = this.listeners.get(nameOf(key));
    if (!list) return Promise.resolve([]);
    return Promise.all([...list].map((l) => (l.callback as Callback).apply(l.context, args)));
  }
}

/** Tables written as plain records turn the event 1 into "1"; both are the same event. */
function nameOf(key: EventKey): string | symbol {
  return typeof key === 'number' ? String(key) : key;
}
