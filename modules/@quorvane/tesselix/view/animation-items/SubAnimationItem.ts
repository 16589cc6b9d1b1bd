// The kinds of animations that prefabs set up.

import {
  type Atlas,
  type ClickHandler,
  type Clip,
  ClipPlayer,
  type Component,
  type ComponentClass,
  type Node,
  record,
  Sprite,
  type SpriteFrame,
} from '@quorvane/stage';
import {
  type Animation,
  ClipAnimation,
  DummyAnimation,
  FunctionAnimation,
  play,
  SpriteAtlasAnimation,
  SpriteAtlasAnimationComponent,
} from '../animations';

export const ensureComponent = <T extends Component>(node: Node, type: ComponentClass<T>): T =>
  node.getComponent(type) ?? node.addComponent(type);

/** What the caller adds to the settings that the prefab stores. */
export interface AnimationItemOptions {
  /** Whether it only fills the pauses between other animations. */
  idle?: boolean;
  /** Whether it can interrupt the current animation. */
  overrideCurrent?: boolean;
  /** The shortest time from one start of an idle animation to the next, in seconds. */
  delayFrom?: number;
  /** The longest such time. */
  delayTo?: number;
  loop?: boolean;
  [option: string]: unknown;
}

/** One kind of animation with its settings, as a prefab stores it. */
@record
export abstract class SubAnimationItem {
  _targetNode: Node | null = null;

  get targetNode(): Node | null {
    return this._targetNode;
  }
  set targetNode(node: Node | null) {
    this._targetNode = node;
  }

  abstract create(targetNode: Node | null, options?: AnimationItemOptions): Animation;

  /** Sets up the node of a new view. Not every kind starts to play. */
  abstract apply(targetNode: Node | null): Promise<void> | void;
}

@record
export class ClipAnimationItem extends SubAnimationItem {
  _clip: Clip | null = null;
  /** Plays on top of the current animation. */
  _additive = false;
  /** Ends as soon as the clip has started. */
  _resolve = false;

  constructor(fields: Partial<Pick<ClipAnimationItem, '_clip' | '_additive' | '_resolve'>> = {}) {
    super();
    Object.assign(this, fields);
  }

  set additive(additive: boolean) {
    this._additive = additive;
  }
  set resolve(resolve: boolean) {
    this._resolve = resolve;
  }

  create(targetNode: Node | null, options: AnimationItemOptions = {}): ClipAnimation {
    if (targetNode) this._prepare(targetNode);
    const defaults = { additive: this._additive, resolveImmediate: this._resolve };
    return new ClipAnimation(targetNode, this._clip?.name ?? '', { ...defaults, ...options });
  }

  apply(targetNode: Node | null): void {
    play(this.create(targetNode));
  }

  private _prepare(node: Node): void {
    const player = ensureComponent(node, ClipPlayer);
    // The clip may change the picture.
    ensureComponent(node, Sprite);
    // Adding it again would stop it.
    if (this._clip && player.getState(this._clip.name)?.clip !== this._clip) player.addClip(this._clip);
  }
}

/** Calls methods of components, and lasts until all of them are done. */
@record
export class ComponentSubAnimationItem extends SubAnimationItem {
  _handlers: ClickHandler[] = [];

  constructor(fields: Partial<Pick<ComponentSubAnimationItem, '_handlers'>> = {}) {
    super();
    Object.assign(this, fields);
  }

  create(): FunctionAnimation {
    return new FunctionAnimation(() => Promise.all(this._handlers.map(callHandler)));
  }

  apply(_targetNode: Node | null): Promise<void> {
    return play(this.create());
  }
}

function callHandler({ target, component, handler }: ClickHandler): unknown {
  const part = target?.getComponent(component);
  if (!part) throw new Error(`Not found component by '${component}'`);
  const method: unknown = Reflect.get(part, handler);
  if (typeof method !== 'function') throw new Error(`No handler by key '${handler}' in ${component}`);
  return method.call(part);
}

@record
export class SpriteAnimationItem extends SubAnimationItem {
  _spriteFrame: SpriteFrame | null = null;
  /** Stops the clips of `_clipNodes` first, since they could change the image again. */
  _stopClip = false;
  _clipNodes: Node[] = [];

  constructor(fields: Partial<Pick<SpriteAnimationItem, '_spriteFrame' | '_stopClip' | '_clipNodes'>> = {}) {
    super();
    Object.assign(this, fields);
  }

  create(targetNode: Node | null, { overrideCurrent }: AnimationItemOptions = {}): FunctionAnimation {
    return new FunctionAnimation(() => {
      if (overrideCurrent) targetNode?.getComponent(SpriteAtlasAnimationComponent)?.stop();
      this.apply(targetNode);
    });
  }

  apply(targetNode: Node | null): void {
    if (!targetNode) return;
    if (this._stopClip) for (const node of this._clipNodes) node.getComponent(ClipPlayer)?.current?.stop();
    ensureComponent(targetNode, Sprite).spriteFrame = this._spriteFrame;
  }
}

type Fields = Pick<
  SpriteAtlasAnimationItem,
  '_atlas' | '_startFrameIndex' | '_fps' | '_timeScale' | '_stopOnLastFrame' | '_resolve'
>;

@record
export class SpriteAtlasAnimationItem extends SubAnimationItem {
  _atlas: Atlas | null = null;
  _startFrameIndex = 0;
  _fps = 24;
  _timeScale = 1;
  /** If false, it goes back to the first frame. */
  _stopOnLastFrame = false;
  /** Ends as soon as it has started. */
  _resolve = false;

  constructor(fields: Partial<Fields> = {}) {
    super();
    Object.assign(this, fields);
  }

  set resolve(resolve: boolean) {
    this._resolve = resolve;
  }

  /** Unlike those of clips and skeletons, the stored settings take precedence over the options. */
  create(targetNode: Node | null, options: AnimationItemOptions = {}): SpriteAtlasAnimation | DummyAnimation {
    if (!targetNode) return new DummyAnimation();
    return new SpriteAtlasAnimation(targetNode, {
      ...options,
      atlas: this._atlas,
      startFrameIndex: this._startFrameIndex,
      fps: this._fps,
      timeScale: this._timeScale,
      stopOnLastFrame: this._stopOnLastFrame,
      resolveImmediate: this._resolve,
    });
  }

  /** Hands the player its settings without playing. */
  apply(targetNode: Node | null): void {
    const animation = this.create(targetNode);
    play(animation);
    animation.stop();
  }
}
