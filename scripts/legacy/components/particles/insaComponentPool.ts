import type { Component, Node } from '@quorvane/stage';
import type { EffectPool } from '../prefab-particles/PooledEffect';
import { gameHelper } from '../services/gameHelper';

/** A component that a pool keeps. It gives itself back when it has played. */
export interface Pooled extends Component {
  _pool: EffectPool | null;
  onSetToPool?(): void;
}

/** Components that wait on hidden nodes until they are needed. */
export class insaComponentPool implements EffectPool {
  #free: Pooled[] = [];
  /** All that belong here, also while they play. */
  #register: Pooled[] = [];

  put(component: Pooled, register = false, parent?: Node): void {
    component.node.active = false;
    // One that is given back twice must not play in two places.
    if (!this.#free.includes(component)) this.#free.push(component);
    component._pool = this;
    if (register) this.#register.push(component);
    parent?.addChild(component.node);
    component.onSetToPool?.();
  }

  /** The one that has rested longest, or false. */
  get(): Pooled | false {
    this.#free = this.#free.filter(isUsable);
    const component = this.#free.shift();
    if (!component) return false;
    component.node.active = true;
    return component;
  }

  /** Lets everything load beforehand. */
  prepare(parent: Node): void {
    this.#free = this.#free.filter(isUsable);
    this.#register = this.#register.filter(isUsable);
    for (const { node } of this.#register) {
      parent.addChild(node);
      if (parent.activeInHierarchy) gameHelper.activeRecursively(node);
    }
  }

  /** Ends whatever plays. */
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
