import type { Component, ComponentClass, Node } from '@quorvane/stage';

export const ensureComponent = <T extends Component>(node: Node, type: ComponentClass<T>): T =>
  node.getComponent(type) ?? node.addComponent(type);
