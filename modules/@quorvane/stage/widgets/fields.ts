import type { Component, Node } from '../nodes';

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

/**
 * Calls `joined` as soon as a component gets its node. Widgets that set their node's size or flags can't wait
 * for `onLoad`, because trees are measured and filled long before they are live.
 */
export function onJoined<T extends Component>(type: { prototype: T }, joined: (part: T) => void): void {
  Object.defineProperty(type.prototype, 'node', {
    configurable: true,
    get: () => null,
    set(this: T, node: Node | null) {
      // The constructor sets null.
      if (!node) return;
      Object.defineProperty(this, 'node', {
        value: node,
        writable: true,
        enumerable: true,
        configurable: true,
      });
      joined(this);
    },
  });
}
