import type { Component, Node } from '@quorvane/stage';
import type { EffectPool } from '../prefab-particles/PooledEffect';
import { gameHelper } from '../services/gameHelper';

/** A component that a pool lends. It returns itself when it has played. */
export interface Pooled extends Component {
  _pool: EffectPool | null;
  onSetToPool?(): void;
}

/** Components that wait on hidden nodes until they are needed. So far, only `put` and `get` are called. */
export class insaComponentPool implements EffectPool {
  #free: Pooled[] = [];
  /** All components of the pool, including those in use. */
  #register: Pooled[] = [];

  /** Takes a component back, or a new one in: then with `register` and the node that will hold it. */
  put(component: Pooled, register = false, parent?: Node): void {
    component.node.active = false;
    // A component that is returned twice must not be lent twice.
    if (!this.#free.includes(component)) this.#free.push(component);
    component._pool = this;
    if (register) this.#register.push(component);
    parent?.addChild(component.node);
    component.onSetToPool?.();
  }

  /** Lends the component that has been free the longest, or returns false if all are in use. */
  get(): Pooled | false {
    this.#free = this.#free.filter(isUsable);
    const component = this.#free.shift();
    if (!component) return false;
    component.node.active = true;
    return component;
  }

  /** Activates all nodes for a moment, so that their components load before they are needed. */
  prepare(parent: Node): void {
    this.#free = this.#free.filter(isUsable);
    this.#register = this.#register.filter(isUsable);
    for (const { node } of this.#register) {
      parent.addChild(node);
      if (parent.activeInHierarchy) gameHelper.activeRecursively(node);
    }
  }

  /** Takes back all components, even those that are playing. */
  utilize(parent: Node): void {
    this.#register = this.#register.filter((component) => {
      if (!isUsable(component)) console.error('insaComponentPool: node not found');
      return isUsable(component);
    });
    for (const component of this.#register) {
      parent.addChild(component.node);
      if (component.node.active && !this.#free.includes(component)) this.#free.push(component);
      component.node.active = false;
    }
  }

  clear(): void {
    for (const { node } of [...this.#free, ...this.#register]) if (node?.isValid) node.destroy();
    this.#free = [];
    this.#register = [];
  }
}

const isUsable = ({ node }: Pooled): boolean => node?.isValid === true;
