// Components that any entity can have: its view node, its size and a tag for the game.

import type { Cell } from '../entities/Cell';
import { type ComponentKey, ComponentKeys } from '../keys';
import { Component } from './Component';

/** All that the rules need to know of a view node: that it can be removed. */
export interface ViewNode {
  readonly isValid?: boolean;
  destroy(): unknown;
}

export interface RenderOptions {
  type?: string;
  /** Names of the parts that make up the entity's view, such as its sprite and its lock. */
  decorators?: string[];
}

/** Links an entity to its view node. An entity without this component is invisible. */
export class RenderComponent<Node extends ViewNode = ViewNode> extends Component {
  static override readonly KEY: ComponentKey<RenderComponent> = ComponentKeys.render;

  /** For games; the engine's own renderers don't read it. */
  readonly type: string;
  readonly decorators: readonly string[];
  /** Set by the renderer that drew the entity. */
  node: Node | null = null;

  constructor({ type = 'entity', decorators = [] }: RenderOptions = {}) {
    super();
    this.type = type;
    this.decorators = decorators;
  }
}

/** The entity covers several cells. The grid records which ones when it places the entity. */
export class SizeComponent extends Component {
  static override readonly KEY: ComponentKey<SizeComponent> = ComponentKeys.size;

  readonly rows: number;
  readonly cols: number;
  /** The top left cell. */
  head: Cell | null = null;
  area: Cell[] = [];

  constructor({ rows, cols }: { rows?: number; cols?: number } = {}) {
    super();
    this.rows = rows || 1;
    this.cols = cols || 1;
  }
}

/** Data that only the game's own configuration and views understand. */
export class TagComponent extends Component {
  static override readonly KEY: ComponentKey<TagComponent> = ComponentKeys.tag;

  readonly value: unknown;

  constructor({ value }: { value?: unknown } = {}) {
    super();
    this.value = value;
  }
}
