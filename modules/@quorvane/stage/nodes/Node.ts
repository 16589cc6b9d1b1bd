import { NodeEvent } from '../events/NodeEvent';
import { reportError } from '../frame/errors';
import { transformRect } from '../geometry/matrix';
import { type Rect, rectUnion } from '../geometry/shapes';
import type { Scene } from '../scenes/Scene';
import type { Component } from './Component';
import { CopyOnWriteList } from './CopyOnWriteList';
import { Change, markChanged } from './changes';
import { EventReceiver } from './EventReceiver';
import { MAX_Z_INDEX, MIN_Z_INDEX, type RenderGroup } from './groups';
import { endComponent, endTree, join, settle } from './lifecycle';
import { allIn, allOn, type ComponentKey, firstIn, firstOn } from './lookups';
import type { Mutable } from './mutable';
import { type ComponentClass, componentByName, componentName, requirementsOf } from './registry';

let count = 0;

/** Everything on the stage is a node: a place in the tree with components that give it its function. */
export class Node extends EventReceiver {
  declare readonly parent: Node | null;
  readonly uuid: string = `node-${++count}`;
  /** False from the moment of destruction on. */
  readonly isValid: boolean = true;
  /** Set by `Mask`, which hides the children outside this node. It only keeps them out of bounding boxes. */
  clipsChildren = false;
  /** Internal: its components are being loaded, and none is enabled before all are. */
  $isLoading = false;
  /** Internal: resumes what was paused with this node, once it is live. */
  $resume: (() => void) | null = null;

  private readonly kids = new CopyOnWriteList<Node>();
  private readonly parts = new CopyOnWriteList<Component>();
  private destroyCallbacks: Set<() => void> | null = null;
  private isActive = true;
  private z = 0;
  private ownGroup: RenderGroup | null = null;

  constructor(public name = 'Node') {
    super();
  }

  // The tree

  /** In drawing order. The list can be kept and iterated while children come and go. */
  override get children(): readonly Node[] {
    return this.kids.snapshot();
  }

  addChild(node: Node, zIndex = node.zIndex): this {
    node.z = toZIndex(zIndex);
    node.moveTo(this, Number.POSITIVE_INFINITY);
    return this;
  }

  /** The index counts all children, but the node stays among those with its own `zIndex`. */
  insertChild(node: Node, index: number): this {
    node.moveTo(this, index);
    return this;
  }

  /** Keeps the local position. The node wakes or sleeps according to its new place. */
  setParent(parent: Node | null): void {
    if (parent !== this.parent) this.moveTo(parent, Number.POSITIVE_INFINITY);
  }

  removeFromParent(): void {
    this.setParent(null);
  }

  removeAllChildren(): void {
    for (const child of this.children) child.removeFromParent();
  }

  destroyAllChildren(): void {
    for (const child of this.children) child.destroy();
  }

  get siblingIndex(): number {
    return this.parent ? this.parent.kids.indexOf(this) : 0;
  }
  set siblingIndex(index: number) {
    this.parent?.reorder(this, index);
  }

  /** The drawing order among siblings. A node that gets a new number comes last among its equals. */
  get zIndex(): number {
    return this.z;
  }
  set zIndex(value: number) {
    const next = toZIndex(value);
    if (next === this.z) return;
    this.z = next;
    this.parent?.reorder(this, Number.POSITIVE_INFINITY);
  }

  /** The scene at the root of this tree, running or not. */
  get scene(): Scene | null {
    let top: Node = this;
    while (top.parent) top = top.parent;
    return top.isScene ? (top as Scene) : null;
  }
  /** Overridden by `Scene`, which can't be imported here, as it extends this class. */
  protected get isScene(): boolean {
    return false;
  }

  /** True for the node itself, too. */
  isChildOf(node: Node): boolean {
    for (let at: Node | null = this; at; at = at.parent) if (at === node) return true;
    return false;
  }

  child(name: string): Node | null {
    for (const child of this.children) if (child.name === name) return child;
    return null;
  }

  /** Finds a node by its path, with slashes, including inactive nodes. */
  find(path: string): Node | null {
    const slash = path.indexOf('/');
    if (slash === 0) return this.find(path.slice(1));
    if (slash < 0) return this.child(path);
    const name = path.slice(0, slash);
    const rest = path.slice(slash + 1);
    for (const child of this.children) {
      const found = child.name === name ? child.find(rest) : null;
      if (found) return found;
    }
    return null;
  }

  private moveTo(parent: Node | null, index: number): void {
    if (!this.isValid || parent?.isValid === false) return;
    if (parent?.isChildOf(this))
      throw new Error(`Cannot move "${this.name}" into itself or its own descendant`);
    const old = this.parent;
    if (old && old === parent) {
      old.reorder(this, index);
      return;
    }
    this.transfer(parent, index);
    old?.emit(NodeEvent.CHILD_REMOVED, this);
    parent?.emit(NodeEvent.CHILD_ADDED, this);
    settle(this);
  }

  /** Internal: changes the parent without emitting events. */
  transfer(parent: Node | null, index = Number.POSITIVE_INFINITY): void {
    this.parent?.forget(this);
    (this as Mutable<Node>).parent = parent;
    parent?.kids.insert(this, parent.indexFor(this, index));
    if (parent) markChanged(parent, Change.CHILDREN);
    // The renderer must not take it for a node that has only moved.
    markChanged(this, Change.CHILDREN);
  }

  private forget(child: Node): void {
    this.kids.remove(child);
    markChanged(this, Change.CHILDREN);
  }

  private reorder(child: Node, index: number): void {
    const before = this.kids.indexOf(child);
    this.kids.remove(child);
    const after = this.indexFor(child, index);
    this.kids.insert(child, after);
    if (before === after) return;
    markChanged(this, Change.CHILDREN);
    this.emit(NodeEvent.CHILDREN_REORDERED, child);
  }

  /** Returns the index nearest to `wish` that keeps the children sorted. */
  private indexFor(child: Node, wish: number): number {
    let last = this.kids.length;
    while (last > 0 && this.kids.at(last - 1).z > child.z) last--;
    if (wish >= last) return last;
    let first = last;
    while (first > 0 && this.kids.at(first - 1).z === child.z) first--;
    return Math.max(first, Math.trunc(wish));
  }

  // Life

  get active(): boolean {
    return this.isActive;
  }
  set active(value: boolean) {
    if (value === this.isActive) return;
    this.isActive = value;
    markChanged(this, Change.ACTIVE);
    settle(this);
  }

  get activeInHierarchy(): boolean {
    return this.isLive;
  }

  /** Destroys this node and all nodes below it, within this call. */
  destroy(): void {
    if (!this.isValid) return;
    const parent = this.parent;
    parent?.forget(this);
    endTree(this);
    (this as Mutable<Node>).parent = null;
    parent?.emit(NodeEvent.CHILD_REMOVED, this);
  }

  /** Returns a function that removes the callback. On a destroyed node the callback runs immediately. */
  whenDestroyed(callback: () => void): () => void {
    if (!this.isValid) {
      callback();
      return () => {};
    }
    this.destroyCallbacks ??= new Set();
    this.destroyCallbacks.add(callback);
    return () => this.destroyCallbacks?.delete(callback);
  }

  /** Internal: called once the components have ended. */
  $end(): void {
    const callbacks = this.destroyCallbacks;
    this.destroyCallbacks = null;
    for (const callback of callbacks ?? []) {
      try {
        callback();
      } catch (error) {
        reportError(error);
      }
    }
    this.clearListeners();
  }

  // Components

  get components(): readonly Component[] {
    return this.parts.snapshot();
  }

  addComponent<T extends Component>(type: ComponentClass<T> | string): T {
    const found = typeof type === 'string' ? (componentByName(type) as ComponentClass<T> | null) : type;
    if (!found) throw new Error(`No component is registered as "${componentName(type as string)}"`);
    const part = new found();
    this.attach(part);
    return part;
  }

  /** Also adds the components that this one requires, if they are missing. */
  attach(part: Component): this {
    if (part.node) throw new Error(`${componentName(part)} is already on "${part.node.name}"`);
    for (const type of requirementsOf(part)) if (!firstOn(this, type)) this.attach(new type());
    (part as Mutable<Component>).node = this;
    part.$joined?.();
    this.parts.insert(part, this.parts.length);
    markChanged(this, Change.CONTENT);
    join(part);
    return this;
  }

  removeComponent(part: Component): void {
    if (part.node !== this || !part.isValid) return;
    this.parts.remove(part);
    endComponent(part);
    markChanged(this, Change.CONTENT);
  }

  getComponent<T extends Component>(type: ComponentKey<T>): T | null {
    return firstOn(this, type);
  }
  getComponents<T extends Component>(type: ComponentKey<T>): T[] {
    return allOn(this, type);
  }
  getComponentInChildren<T extends Component>(type: ComponentKey<T>): T | null {
    return firstIn(this, type);
  }
  getComponentsInChildren<T extends Component>(type: ComponentKey<T>): T[] {
    return allIn(this, type);
  }

  // Looks

  /** The node's own group, or null to be drawn with its parent. */
  get group(): RenderGroup | null {
    return this.ownGroup;
  }
  set group(value: RenderGroup | null) {
    if (value === this.ownGroup) return;
    this.ownGroup = value;
    markChanged(this, Change.GROUP);
  }

  get groupInHierarchy(): RenderGroup {
    for (let at: Node | null = this; at; at = at.parent) if (at.ownGroup) return at.ownGroup;
    return 'default';
  }

  /** Returns the box around this node and all active nodes below it, without what `clipsChildren` hides. */
  worldBoundingBox(): Rect {
    const { tx, ty } = this.worldMatrix();
    return this.shownBox() ?? { x: tx, y: ty, width: 0, height: 0 };
  }

  private shownBox(): Rect | null {
    const own = transformRect(this.worldMatrix(), this.ownBox());
    let box = own.width > 0 && own.height > 0 ? own : null;
    if (this.clipsChildren) return box;
    for (const child of this.children) {
      const shown = child.active ? child.shownBox() : null;
      if (shown) box = box ? rectUnion(box, shown) : shown;
    }
    return box;
  }
}

function toZIndex(value: number): number {
  return Math.max(MIN_Z_INDEX, Math.min(MAX_Z_INDEX, Math.trunc(value)));
}
