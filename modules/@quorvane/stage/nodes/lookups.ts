import type { Component } from './Component';
import type { Node } from './Node';
import { type AbstractComponentClass, componentByName } from './registry';

export type ComponentKey<T extends Component> = AbstractComponentClass<T> | string;

/** Returns null for a name that isn't registered. */
function classOf<T extends Component>(key: ComponentKey<T>): AbstractComponentClass<T> | null {
  return typeof key === 'string' ? (componentByName(key) as AbstractComponentClass<T> | null) : key;
}

export function firstOn<T extends Component>(node: Node, key: ComponentKey<T>): T | null {
  const type = classOf(key);
  return type && pick(node, type);
}

function pick<T extends Component>({ components }: Node, type: AbstractComponentClass<T>): T | null {
  for (let i = 0; i < components.length; i++) {
    const part = components[i];
    if (part instanceof type) return part;
  }
  return null;
}

export function allOn<T extends Component>(node: Node, key: ComponentKey<T>): T[] {
  const type = classOf(key);
  return type ? node.components.filter((part): part is T => part instanceof type) : [];
}

/** Searches the node itself and then its children, depth first, including inactive nodes. */
export function firstIn<T extends Component>(node: Node, key: ComponentKey<T>): T | null {
  const type = classOf(key);
  return type && seek(node, type);
}

function seek<T extends Component>(node: Node, type: AbstractComponentClass<T>): T | null {
  let found = pick(node, type);
  const { children } = node;
  for (let i = 0; i < children.length && !found; i++) found = seek(children[i], type);
  return found;
}

export function allIn<T extends Component>(node: Node, key: ComponentKey<T>): T[] {
  const type = classOf(key);
  const found: T[] = [];
  if (type) gather(node, type, found);
  return found;
}

function gather<T extends Component>(node: Node, type: AbstractComponentClass<T>, into: T[]): void {
  for (const part of node.components) if (part instanceof type) into.push(part);
  for (const child of node.children) gather(child, type, into);
}
