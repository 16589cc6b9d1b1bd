import { type AbstractComponentClass, type Component, componentName, findNode, Node } from '@quorvane/stage';
import type { Getter } from './Getter';

/**
 * Finds a component on a node or below it. `node` can also be the node's path in the scene; by default it is
 * "Canvas".
 */
export class ComponentGetter<T extends Component = Component> implements Getter<T> {
  constructor(
    private readonly key: AbstractComponentClass<T> | string,
    private readonly node: Node | string | null = null,
  ) {}

  get(): T {
    const node = this.node instanceof Node ? this.node : findNode(this.node ?? 'Canvas');
    if (!node) throw new Error(`Not found Node by ${JSON.stringify(this.node)}`);
    const component = node.getComponent(this.key) ?? node.getComponentInChildren(this.key);
    if (!component) throw new Error(`Not found Component by ${JSON.stringify(componentName(this.key))}`);
    return component as T;
  }
}
