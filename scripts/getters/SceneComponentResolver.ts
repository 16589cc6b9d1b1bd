import { type AbstractComponentClass, type Component, director } from '@quorvane/stage';

/** Finds the first component of a kind in the present scene. */
export class SceneComponentResolver<T extends Component> {
  constructor(private readonly type: AbstractComponentClass<T>) {}

  resolve(): T | null {
    return director.scene?.getComponentInChildren(this.type) ?? null;
  }
}
