import { type Container, RenderLayer } from 'pixi.js';
import { type Node, RENDER_GROUPS, type RenderGroup } from '../nodes';
import type { NodeView } from './NodeView';

/** Draws the render groups one over the other, wherever their nodes stand in the tree. */
export class GroupLayers {
  private readonly layers = new Map(RENDER_GROUPS.map((group) => [group, new RenderLayer()]));
  /** Views whose node has a group of its own. */
  private readonly lifted = new Set<NodeView>();
  private isStale = false;

  constructor(private readonly root: Container) {
    root.addChild(...this.layers.values());
  }

  /** Draws the whole tree with the first group, except for views that have another one. */
  addTree(tree: NodeView): void {
    this.layers.get('default')!.attach(tree);
  }

  /** Must be called for every view that appears or whose group changes. */
  note(view: NodeView): void {
    if (view.node.group !== null) this.lifted.add(view);
    this.isStale ||= this.lifted.size > 0;
  }

  /** Must be called when views have moved within the tree. */
  noteMove(): void {
    this.isStale ||= this.lifted.size > 0;
  }

  forget(view: NodeView): void {
    this.lifted.delete(view);
    view.parentRenderLayer?.detach(view);
  }

  /** Puts views into the layers of their groups, if anything has changed. */
  settle(): void {
    if (!this.isStale) return;
    this.isStale = false;
    for (const view of this.lifted) {
      const { node } = view;
      const above = node.parent?.groupInHierarchy ?? 'default';
      if (node.group === null) this.lifted.delete(view);
      if (node.group === null || node.group === above) view.parentRenderLayer?.detach(view);
      else this.layers.get(node.group)!.attach(view);
    }
    for (const layer of this.layers.values()) {
      if (layer.renderLayerChildren.length > 1) (layer.renderLayerChildren as NodeView[]).sort(inTreeOrder);
    }
  }

  /** Draws with only some of the groups. */
  withOnly(groups: readonly RenderGroup[], draw: () => void): void {
    this.root.removeChild(...this.layers.values());
    for (const [group, layer] of this.layers) if (groups.includes(group)) this.root.addChild(layer);
    try {
      draw();
    } finally {
      this.root.removeChild(...this.layers.values());
      this.root.addChild(...this.layers.values());
    }
  }
}

/** Sorts parents before their children, and siblings in their order. */
function inTreeOrder(a: NodeView, b: NodeView): number {
  const pathA = pathOf(a.node);
  const pathB = pathOf(b.node);
  const fork = pathA.findIndex((node, i) => node !== pathB[i]);
  if (fork < 0) return pathA.length - pathB.length;
  if (fork >= pathB.length) return 1;
  return pathA[fork].siblingIndex - pathB[fork].siblingIndex;
}

function pathOf(node: Node): Node[] {
  const path: Node[] = [];
  for (let at: Node | null = node; at; at = at.parent) path.unshift(at);
  return path;
}
