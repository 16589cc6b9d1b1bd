import { type ClickHandler, type Node, record } from '@quorvane/stage';
import { FunctionAnimation, play } from '../animations';
import { SubAnimationItem } from './SubAnimationItem';

/** Calls methods of components, and lasts until all of them are done. */
@record
export class ComponentSubAnimationItem extends SubAnimationItem {
  _handlers: ClickHandler[] = [];

  constructor(fields: Partial<Pick<ComponentSubAnimationItem, '_handlers'>> = {}) {
    super();
    Object.assign(this, fields);
  }

  create(): FunctionAnimation {
    return new FunctionAnimation(() => Promise.all(this._handlers.map(callHandler)));
  }

  apply(_targetNode: Node | null): Promise<void> {
    return play(this.create());
  }
}

function callHandler({ target, component, handler }: ClickHandler): unknown {
  const part = target?.getComponent(component);
  if (!part) throw new Error(`Not found component by '${component}'`);
  const method: unknown = Reflect.get(part, handler);
  if (typeof method !== 'function') throw new Error(`No handler by key '${handler}' in ${component}`);
  return method.call(part);
}
