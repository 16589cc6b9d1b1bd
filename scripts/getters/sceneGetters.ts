// Getters for parts of the scene and of the window in front, looked up only when they are needed.

import type { Getter } from '@quorvane/corebits';
import {
  type AbstractComponentClass,
  type Component,
  componentName,
  director,
  type Node,
} from '@quorvane/stage';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';

interface CurrentWindowNodeOptions {
  /** Names of children, with "/" between them. */
  path: string;
  /** The key of the window's layout from which the path starts. */
  layout: string;
  windowsHelper: Pick<WindowsHelper, 'getCurrentWindow'>;
}

/** Finds a node in the window in front. Not used yet. */
export class CurrentWindowNodeGetter implements Getter<Node> {
  constructor(private readonly options: CurrentWindowNodeOptions) {}

  get(): Node {
    const { path, layout: key, windowsHelper } = this.options;
    const window = windowsHelper.getCurrentWindow();
    const layout = window?.getLayout(key);
    if (!layout) throw new Error(`There is no layout "${key}" in the window "${window?.key ?? 'none'}"`);
    const node = layout.node.find(path);
    if (!node) throw new Error(`Not found Node by path '${path}'`);
    return node;
  }
}

/** Finds the first component of a kind in the current scene, hidden or not. Returns null without one. */
export class SceneComponentResolver<T extends Component> {
  constructor(private readonly type: AbstractComponentClass<T>) {}

  resolve(): T | null {
    return director.scene?.getComponentInChildren(this.type) ?? null;
  }
}

/** Like `SceneComponentResolver`, but throws if there is none. */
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
