interface Watcher {
  fieldChanged(field: string): void;
}

/**
 * Decorator for a component's field: calls `fieldChanged` when the value changes. The value is stored as
 * `$name`, so that copies of a component include it without triggering anything.
 */
export function watched(target: Watcher, field: string): void {
  const store = `$${field}`;
  Object.defineProperty(target, field, {
    enumerable: true,
    configurable: true,
    get(this: Record<string, unknown>) {
      return this[store];
    },
    set(this: Record<string, unknown> & Watcher, value: unknown) {
      if (Object.is(this[store], value)) return;
      this[store] = value;
      this.fieldChanged(field);
    },
  });
}
