import { type ComponentKey, ComponentKeys } from '../keys';
import { Component } from './Component';

/** What the rules need of a view node: that it can be taken away. */
export interface ViewNode {
  readonly isValid?: boolean;
  destroy(): unknown;
}

export interface RenderOptions {
  type?: string;
  decorators?: string[];
}

/** The link from an entity to what is seen of it. Without one the entity stays unseen. */
export class RenderComponent<Node extends ViewNode = ViewNode> extends Component {
  static override readonly KEY: ComponentKey<RenderComponent> = ComponentKeys.render;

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
