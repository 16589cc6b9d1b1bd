import { EventObject } from '@quorvane/corebits';
import type { Component } from '../components/Component';
import type { ComponentKey } from '../keys';

// biome-ignore lint/complexity/noBannedTypes: abstract and concrete classes alike are looked up
export type ClassOf<Type> = Function & { readonly prototype: Type };

// The slots of a cell. A higher layer lies above a lower one.
export const LAYER_FLOOR = 3;
export const LAYER_LOWER = 4;
export const LAYER_DEFAULT = 5;
export const LAYER_UPPER = 6;

/** The saved form of an entity; each component's saved record is stored under its key. */
export interface SavedEntity {
  id?: string;
  type: string;
  components: Record<string, object>;
}

/** Something on a board: a type, and components that say what it is and can do. */
export class Entity extends EventObject {
  // The constants above, for code that only has the class.
  static readonly LAYER_FLOOR = LAYER_FLOOR;
  static readonly LAYER_LOWER = LAYER_LOWER;
  static readonly LAYER_DEFAULT = LAYER_DEFAULT;
  static readonly LAYER_UPPER = LAYER_UPPER;

  private readonly _components = new Map<string, Component>();

  constructor(
    readonly type: string,
    readonly id?: string,
    readonly layer: number = LAYER_DEFAULT,
  ) {
    super();
  }

  get components(): Readonly<Record<string, Component>> {
    return Object.fromEntries(this._components);
  }

  getComponent<Type extends Component = Component>(key: ComponentKey<Type>): Type | null {
    return (this._components.get(key) as Type | undefined) ?? null;
  }

  getEnabledComponent<Type extends Component = Component>(key: ComponentKey<Type>): Type | null {
    const component = this.getComponent(key);
    return component?.enable ? component : null;
  }

  hasEnabledComponent(key: string): boolean {
    return this.getEnabledComponent(key) !== null;
  }

  getComponentByClass<Type extends Component>(cls: ClassOf<Type>): Type | null {
    for (const component of this._components.values()) {
      if (component instanceof cls) return component as Type;
    }
    return null;
  }

  /** Checks only the first component of the class, even if that one is disabled. */
  getEnabledComponentByClass<Type extends Component>(cls: ClassOf<Type>): Type | null {
    const component = this.getComponentByClass(cls);
    return component?.enable ? component : null;
  }

  getComponentsByClass<Type extends Component>(cls: ClassOf<Type>): Type[] {
    return [...this._components.values()].filter((component) => component instanceof cls) as Type[];
  }

  getEnabledComponentsByClass<Type extends Component>(cls: ClassOf<Type>): Type[] {
    return this.getComponentsByClass(cls).filter((component) => component.enable);
  }

  addComponent(key: string, component: Component): void {
    this._components.set(key, component);
    component.initialize(this);
  }

  removeComponent(key: string): void {
    const component = this._components.get(key);
    if (!component) return;
    this._components.delete(key);
    component.release(this);
  }

  removeComponentByClass<Type extends Component>(cls: ClassOf<Type>): void {
    for (const [key, component] of [...this._components]) {
      if (component instanceof cls) this.removeComponent(key);
    }
  }

  serialize(): SavedEntity {
    const components: SavedEntity['components'] = {};
    for (const [key, component] of this._components) {
      const saved = component.serialize();
      if (saved) components[key] = saved;
    }
    return { id: this.id, type: this.type, components };
  }
}
