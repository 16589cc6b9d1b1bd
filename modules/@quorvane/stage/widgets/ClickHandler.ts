import { reportError } from '../frame';
import { type Node, record } from '../nodes';

/** A call that a prefab stores: a method of a component on some node. */
export class ClickHandler {
  target: Node | null = null;
  /** The component's registered name. */
  component = '';
  /** The method's name. */
  handler = '';
  /** Passed to the method as its last argument. */
  data = '';

  constructor(fields: Partial<Pick<ClickHandler, 'target' | 'component' | 'handler' | 'data'>> = {}) {
    Object.assign(this, fields);
  }

  call(...args: unknown[]): void {
    if (!this.target?.isValid) return;
    const part = this.target.getComponent(this.component);
    const method: unknown = part && Reflect.get(part, this.handler);
    if (typeof method !== 'function') {
      throw new Error(`"${this.target.name}" has no ${this.component}.${this.handler} to call`);
    }
    method.call(part, ...args, this.data);
  }
}

record(ClickHandler);

/** Calls the handlers in the order of the list. If one fails, the others are still called. */
export function callAll(handlers: readonly ClickHandler[], ...args: unknown[]): void {
  for (const handler of [...handlers]) {
    try {
      handler.call(...args);
    } catch (error) {
      reportError(error);
    }
  }
}
