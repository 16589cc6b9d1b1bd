import type { Component } from '../components/Component';
import type { Cell } from '../entities/Cell';
import { type ComponentKey, ComponentKeys } from '../keys';

/** A game's own component; the engine has no class for it. */
const GROUP: ComponentKey<Component & { readonly id?: number | string }> = ComponentKeys.group;

/** Named tests of whether two cells count as alike. */
export class CellComparer {
  static isTrue(_a: Cell, _b: Cell): boolean {
    return true;
  }

  /** An entity doesn't match itself. */
  static byType(a: Cell, b: Cell): boolean {
    const first = a.getEntity();
    const second = b.getEntity();
    return first !== null && second !== null && first !== second && first.type === second.type;
  }

  /** The id 0 means no group. */
  static byGroup(a: Cell, b: Cell): boolean {
    const id = a.getEntity()?.getComponent(GROUP)?.id;
    return Boolean(id) && id === b.getEntity()?.getComponent(GROUP)?.id;
  }

  static compare(name: string, a: Cell, b: Cell): boolean {
    switch (name) {
      case 'isTrue':
        return CellComparer.isTrue(a, b);
      case 'byType':
        return CellComparer.byType(a, b);
      case 'byGroup':
        return CellComparer.byGroup(a, b);
      default:
        throw new Error(`Not found cell comparison: ${name}`);
    }
  }
}
