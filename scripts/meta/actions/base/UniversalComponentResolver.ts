import { type AbstractComponentClass, type Component, componentName, director } from '@quorvane/stage';

/** Finds the one component of a kind that the scene must have, hidden or not. */
export class UniversalComponentResolver<T extends Component> {
  private readonly component: AbstractComponentClass<T>;

  constructor({ component }: { component: AbstractComponentClass<T> }) {
    this.component = component;
  }

  resolve(): T {
    const found = director.scene?.getComponentInChildren(this.component);
    if (!found) throw new Error(`Not found component by name '${componentName(this.component)}'`);
    return found;
  }
}
