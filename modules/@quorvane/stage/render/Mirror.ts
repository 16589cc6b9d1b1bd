import { Change, type Node } from '../nodes';
import { GroupLayers } from './GroupLayers';
import { NodeView } from './NodeView';
import { showContent } from './showContent';
import { World } from './World';

/** Keeps PixiJS's tree in step with the stage's, touching only what has changed. */
export class Mirror {
  readonly root = new World();
  readonly layers = new GroupLayers(this.root);
  private readonly views = new Map<Node, NodeView>();
  private tree: NodeView | null = null;
  /** Views without a parent. Those that get no new one in the same round are destroyed. */
  private loose: NodeView[] = [];
  /** Views that have only moved in this round. */
  private readonly moved: NodeView[] = [];
  /** Has another value in each update, so that no view is compared twice in one. */
  private round = 0;

  /** Applies the changes of these nodes. Returns whether the scene may look different now. */
  follow(scene: Node | null, changes: readonly Node[]): boolean {
    this.round++;
    let looksDifferent = false;
    if ((this.tree?.node ?? null) !== scene) {
      this.changeTree(scene);
      looksDifferent = true;
    }
    for (let i = 0; i < changes.length; i++) looksDifferent = this.apply(changes[i]) || looksDifferent;
    for (const view of this.loose) if (!view.parent) this.drop(view);
    this.loose = [];
    this.layers.settle();
    for (let i = 0; i < this.moved.length; i++) this.moved[i].carry();
    this.moved.length = 0;
    return looksDifferent;
  }

  /** Compares everything, for changes that no node reports, such as another screen size or other fonts. */
  refresh(): void {
    this.round++;
    if (this.tree) this.compare(this.tree);
    this.layers.settle();
  }

  private changeTree(scene: Node | null): void {
    const old = this.tree;
    this.tree = scene && this.viewOf(scene);
    if (this.tree) {
      this.root.addChildAt(this.tree, 0);
      this.layers.addTree(this.tree);
      this.compare(this.tree);
    }
    // The old tree is dropped last, because the views of persistent nodes have to move to the new tree first.
    if (old) this.drop(old);
  }

  private apply(node: Node): boolean {
    const bits = node.changed;
    const view = this.views.get(node);
    if (!view) return node.isLive && this.appear(node);
    if (bits === Change.TRANSFORM) {
      view.moveTo(node.localMatrix());
      this.moved.push(view);
      return true;
    }
    // Branches that only move do so as a whole, in convoys. Here something else has changed.
    view.disbandConvoys();
    if (bits & Change.TRANSFORM) view.placeAt(node.localMatrix());
    if (bits & Change.ACTIVE) {
      view.visible = node.active;
      // Changes made while it was inactive weren't reported.
      if (node.isLive) this.compare(view);
    }
    if (view.round === this.round) return true;
    if (bits & Change.GROUP) this.layers.note(view);
    if (bits & Change.CHILDREN) this.arrange(view, false);
    if (bits & Change.APPEARANCE) view.alpha = node.opacity / 255;
    const isSeen = bits & (Change.CONTENT | Change.APPEARANCE) && showContent(view);
    // Other content alone makes no difference if the node neither had nor has a picture or a mask.
    return bits !== Change.CONTENT || isSeen === true;
  }

  /** Updates the nearest ancestor that has a view, as there is something new below it. */
  private appear(node: Node): boolean {
    let above = node.parent;
    while (above && !this.views.has(above)) above = above.parent;
    const view = above && this.views.get(above);
    if (!view) return false;
    view.disbandConvoys();
    this.arrange(view, false);
    return true;
  }

  private viewOf(node: Node): NodeView {
    let view = this.views.get(node);
    if (!view) {
      view = new NodeView(node, this.root);
      this.views.set(node, view);
    }
    return view;
  }

  /** Updates the view and all live ones below it, whatever has changed. */
  private compare(view: NodeView): void {
    if (view.round === this.round) return;
    view.round = this.round;
    view.disbandConvoys();
    const { node } = view;
    view.placeAt(node.localMatrix());
    view.visible = node.active;
    view.alpha = node.opacity / 255;
    this.layers.note(view);
    showContent(view);
    this.arrange(view, true);
  }

  /**
   * Gives a view its node's children in order. Inactive ones that were never shown have no view. Without
   * `compareAll`, children that already have a view are only put in their places.
   */
  private arrange(view: NodeView, compareAll: boolean): void {
    const { children } = view.node;
    this.layers.noteMove();
    for (let i = view.children.length - 1; i >= view.firstNode; i--) {
      const child = view.children[i] as NodeView;
      if (child.node.parent === view.node) continue;
      view.removeChild(child);
      this.loose.push(child);
    }
    let place = view.firstNode;
    for (const child of children) {
      const existing = this.views.get(child);
      if (!existing && !child.isLive) continue;
      const shown = existing ?? this.viewOf(child);
      if (view.children[place] !== shown) view.addChildAt(shown, place);
      place++;
      if (!existing || (compareAll && child.isLive)) this.compare(shown);
      // It may have been switched off while the whole branch was inactive.
      else if (compareAll) shown.visible = child.active;
    }
  }

  private drop(view: NodeView): void {
    for (let i = view.children.length - 1; i >= view.firstNode; i--) this.drop(view.children[i] as NodeView);
    this.views.delete(view.node);
    this.layers.forget(view);
    view.destroy();
  }
}
