import type { Component } from './Component';

export type ComponentClass<T extends Component = Component> = new () => T;
export type AbstractComponentClass<T extends Component = Component> = abstract new () => T;

interface ComponentOptions {
  /** Components that are added to the node before this one, if missing. */
  requires?: readonly ComponentClass[];
  /** Where an editor would list the component. The game itself doesn't read this. */
  menu?: string;
}

interface Entry extends ComponentOptions {
  name: string;
}

const byName = new Map<string, AbstractComponentClass>();
const entries = new Map<unknown, Entry>();

/** Registers a component under the name that prefabs, handlers and look-ups use. */
export function component(name: string, options: ComponentOptions = {}) {
  return (type: AbstractComponentClass): void => {
    if (byName.has(name)) throw new Error(`Two components are registered as "${name}"`);
    byName.set(name, type);
    entries.set(type, { ...options, name });
  };
}

export function componentByName(name: string): AbstractComponentClass | null {
  return byName.get(name) ?? null;
}

/** A readable name for error texts, of a class or of an instance. */
export function componentName(of: Component | AbstractComponentClass | string): string {
  if (typeof of === 'string') return of;
  const type = typeof of === 'function' ? of : of.constructor;
  return entries.get(type)?.name ?? type.name;
}

/** Returns the components that the class and its base classes require. */
export function requirementsOf(of: Component): ComponentClass[] {
  const found: ComponentClass[] = [];
  for (let type: unknown = of.constructor; typeof type === 'function'; type = Object.getPrototypeOf(type)) {
    found.unshift(...(entries.get(type)?.requires ?? []));
  }
  return found;
}
