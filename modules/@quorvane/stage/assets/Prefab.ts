import { cloneNode, Node } from '../nodes';
import type { Scene } from '../scenes';
import { Asset } from './Asset';

/** Something that is made of code. */
export abstract class Built<T> extends Asset {
  private readonly spares: T[] = [];
  private wasMade = false;

  constructor(private readonly make: () => T) {
    super();
  }

  /** The first time takes longest, as its code has never run. */
  get isNew(): boolean {
    return !this.wasMade;
  }
  get spareCount(): number {
    return this.spares.length;
  }

  build(): T {
    this.wasMade = true;
    return this.spares.pop() ?? this.make();
  }

  /** Whoever has built it only to see what it needs leaves it for the next one to ask. */
  keep(made: T): void {
    this.wasMade = true;
    this.spares.push(made);
  }

  /** One more for those who will ask. */
  prepare(): void {
    this.keep(this.make());
  }
}

/** A tree to be made as often as needed. */
export class Prefab extends Built<Node> {}

export class SceneAsset extends Built<Scene> {
  /** The scene carries its asset's name, by which callers know where they are. */
  override build(): Scene {
    const scene = super.build();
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
