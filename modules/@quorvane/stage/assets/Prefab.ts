import { cloneNode, Node } from '../nodes';
import type { Scene } from '../scenes';
import { Asset } from './Asset';

/** A tree to be made as often as needed. */
export class Prefab extends Asset {
  constructor(readonly build: () => Node) {
    super();
  }
}

export class SceneAsset extends Asset {
  constructor(private readonly make: () => Scene) {
    super();
  }

  /** The scene carries its asset's name, by which callers know where they are. */
  build(): Scene {
    const scene = this.make();
    if (this.name) scene.name = this.name;
    return scene;
  }
}

export function definePrefab(build: () => Node): Prefab {
  return new Prefab(build);
}

export function defineScene(build: () => Scene): SceneAsset {
  return new SceneAsset(build);
}

/** An independent tree without parent; nothing of it runs before it joins the stage. */
export function instantiate(original: Prefab | Node): Node {
  return original instanceof Node ? cloneNode(original) : original.build();
}
