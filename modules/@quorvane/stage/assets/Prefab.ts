import { cloneNode, Node } from '../nodes';
import type { Scene } from '../scenes';
import { Asset } from './Asset';

/** An asset that is built by code. */
export abstract class Built<T> extends Asset {
  private readonly spares: T[] = [];
  private wasMade = false;

  constructor(private readonly make: () => T) {
    super();
  }

  /** Whether it was never built. The first time takes longest, as its code has never run. */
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

  /** Keeps an unused instance for the next `build`, such as one built to find out which assets it needs. */
  keep(instance: T): void {
    this.wasMade = true;
    this.spares.push(instance);
  }

  /** Makes a spare for a later `build`. */
  prepare(): void {
    this.keep(this.make());
  }
}

/** A tree to be made as often as needed. */
export class Prefab extends Built<Node> {}

export class SceneAsset extends Built<Scene> {
  /** Names the scene after its asset, so that callers can tell where they are. */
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

/** Returns an independent tree without a parent. Its components do nothing before it joins the stage. */
export function instantiate(original: Prefab | Node): Node {
  return original instanceof Node ? cloneNode(original) : original.build();
}
