import type { Color } from '../geometry/color';
import type { Component } from './Component';
import type { RenderGroup } from './groups';
import { Node } from './Node';
import { type ComponentClass, requirementsOf } from './registry';

/** What a prefab may set on a component: its public fields. */
export type ComponentFields<T extends Component> = Partial<Omit<T, keyof Component>> & { enabled?: boolean };

/** What a prefab may set on a node. Angles are in degrees, and the opacity goes from 0 to 255. */
export interface NodeFields {
  name?: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  anchorX?: number;
  anchorY?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  angle?: number;
  rotationX?: number;
  rotationY?: number;
  opacity?: number;
  color?: Readonly<Color>;
  active?: boolean;
  group?: RenderGroup | null;
  zIndex?: number;
  components?: readonly Component[];
  children?: readonly Node[];
}

/** Makes a component and sets its fields without running anything. Omitted fields keep their defaults. */
export function make<T extends Component>(type: ComponentClass<T>, fields: ComponentFields<T> = {}): T {
  return write(new type(), fields);
}

/** Makes a tree. Nothing in it comes to life before it joins the running scene. */
export function node(fields: NodeFields = {}): Node {
  const { components = [], children = [], ...ownFields } = fields;
  return populate(write(new Node(), ownFields), components, children);
}

/** A field given as undefined counts as left out. */
function write<T extends object>(to: T, fields: object): T {
  for (const [key, value] of Object.entries(fields)) if (value !== undefined) Reflect.set(to, key, value);
  return to;
}

/** Components come first, so that a node is complete when its children join. */
function populate(into: Node, components: readonly Component[], children: readonly Node[]): Node {
  for (const part of sortByDependency(components)) into.attach(part);
  for (const child of children) into.addChild(child);
  return into;
}

/** Sorts required components before those that require them, or they would be added twice. */
function sortByDependency(components: readonly Component[]): Component[] {
  const ordered: Component[] = [];
  const add = (part: Component): void => {
    if (ordered.includes(part)) return;
    for (const type of requirementsOf(part)) {
      const required = components.find((other) => other instanceof type && other !== part);
      if (required) add(required);
    }
    ordered.push(part);
  };
  components.forEach(add);
  return ordered;
}
