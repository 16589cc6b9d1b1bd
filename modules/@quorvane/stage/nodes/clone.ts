import { EventTarget } from '../events/EventTarget';
import { Component } from './Component';
import { Node } from './Node';
import type { ComponentClass } from './registry';

const records = new WeakSet<object>();

/** Marks a class of plain data: copies of a node get their own instances of it. */
export function record(type: abstract new (...args: never[]) => object): void {
  records.add(type.prototype);
}

const NODE_FIELDS = [
  'name',
  'position',
  'scaleX',
  'scaleY',
  'angle',
  'rotationX',
  'rotationY',
  'anchorX',
  'anchorY',
  'size',
  'opacity',
  'color',
  'active',
  'group',
  'zIndex',
  'blocksInput',
  'clipsChildren',
] as const satisfies readonly (keyof Node)[];

/**
 * Copies a whole tree with its current fields, but without parent, listeners, schedules and actions.
 * References within the tree point into the copy. Lists, maps and other plain data are copied, too; the rest,
 * such as assets, is shared.
 */
export function cloneNode(node: Node): Node {
  const copies = new Map<unknown, unknown>();
  const copy = cloneTree(node, copies);
  for (const [part, twin] of [...copies]) {
    if (part instanceof Component) copyFields(part, twin as Component, copies);
  }
  return copy;
}

function cloneTree(node: Node, twins: Map<unknown, unknown>): Node {
  const copy = new Node();
  Object.assign(copy, Object.fromEntries(NODE_FIELDS.map((field) => [field, node[field]])));
  twins.set(node, copy);
  const parts = node.components.map((part) => {
    const clone = new (part.constructor as ComponentClass)();
    clone.$enabled = part.$enabled;
    twins.set(part, clone);
    return clone;
  });
  for (const part of parts) copy.attach(part);
  for (const child of node.children) copy.addChild(cloneTree(child, twins));
  return copy;
}

const INTERNAL_FIELDS = new Set(['node', '$life', '$enabled', '$timers']);

function copyFields(from: object, to: object, twins: Map<unknown, unknown>): void {
  for (const key of Object.keys(from)) {
    if (INTERNAL_FIELDS.has(key)) continue;
    const value: unknown = Reflect.get(from, key);
    // Handlers and emitters belong to the one that made them.
    if (typeof value === 'function' || (value instanceof EventTarget && !(value instanceof Node))) continue;
    const copy = copyValue(value, twins);
    // An object that the copy's constructor made for itself (an emitter, a timer) is kept.
    if (copy === value && isOwnInstance(Reflect.get(to, key), value)) continue;
    Reflect.set(to, key, copy);
  }
}

function isOwnInstance(own: unknown, value: unknown): boolean {
  if (typeof own !== 'object' || own === null || typeof value !== 'object' || value === null) return false;
  return own !== value && Object.getPrototypeOf(own) === Object.getPrototypeOf(value);
}

function copyValue(value: unknown, twins: Map<unknown, unknown>): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const existing = twins.get(value);
  if (existing) return existing;
  if (Array.isArray(value)) {
    const copy: unknown[] = [];
    twins.set(value, copy);
    for (const item of value) copy.push(copyValue(item, twins));
    return copy;
  }
  if (value instanceof Map) {
    const copy = new Map();
    twins.set(value, copy);
    for (const [key, item] of value) copy.set(copyValue(key, twins), copyValue(item, twins));
    return copy;
  }
  if (value instanceof Set) {
    const copy = new Set();
    twins.set(value, copy);
    for (const item of value) copy.add(copyValue(item, twins));
    return copy;
  }
  const prototype: object | null = Object.getPrototypeOf(value);
  if (prototype !== Object.prototype && prototype !== null && !records.has(prototype)) return value;
  const copy: object = Object.create(prototype);
  twins.set(value, copy);
  for (const key of Object.keys(value)) Reflect.set(copy, key, copyValue(Reflect.get(value, key), twins));
  return copy;
}
