import {
  Component,
  component,
  findNode,
  Node,
  NodeEvent,
  progress,
  type RenderGroup,
  run,
} from '@quorvane/stage';
import { TouchBlocker } from './TouchBlocker';

export interface HighlightOptions {
  /** Whether the node can be touched, too; by default it can. */
  input?: boolean;
  /** The render group that the node moves into; by default the one that is drawn above the layer. */
  group?: RenderGroup;
}

export interface BackdropLook {
  /** Percent. */
  opacity?: number;
}

/**
 * A layer that dims what lies under it and blocks touches to it. Highlighted nodes move into a render group
 * that is drawn above.
 */
@component('BackdropController')
export class BackdropController extends Component {
  /** Emitted on the layer's node when a touch is blocked, with the nodes that can be touched. */
  static readonly EVENT_REFUSED = Symbol('refused');

  /** The node that is dimmed and blocked. If null, "Canvas". */
  _target: Node | null = null;
  /** Seconds. */
  _fadeInDuration = 0.1;
  /** Seconds. */
  _fadeOutDuration = 0.1;
  /** The layer's opacity while it is shown, in percent. */
  nodeOpacity = 75;
  _highlightGroup: RenderGroup = 'highlight';

  /** The opacity that `resetColor` restores. */
  #baseOpacity = 75;
  readonly #blocker = new TouchBlocker(() =>
    this.node.emit(BackdropController.EVENT_REFUSED, [...this.#blocker.allowed]),
  );
  readonly #highlighted = new Set<Node>();
  /** The render groups that highlighted nodes had before; null means their parent's. */
  readonly #groups = new Map<Node, RenderGroup | null>();
  /** The highlights that `stashHighlight` removed, the latest first. */
  #stash: Node[][] = [];
  /** The final opacity of the latest fade, even if an earlier fade ends after it. */
  #goal = 0;
  /** Identifies the latest fade. */
  #fade: object | null = null;
  /** Functions that end the running fades early. */
  readonly #fading = new Set<() => void>();

  override onLoad(): void {
    this._target ??= findNode('Canvas');
    this._target?.on(NodeEvent.SIZE_CHANGED, this.#fit, this);
    this.#baseOpacity = this.nodeOpacity;
    this.#fit();
    this.node.opacity = 0;
    this.node.active = false;
  }

  override onEnable(): void {
    if (this._target) this.#blocker.start(this._target);
  }

  override onDisable(): void {
    this.#blocker.stop();
    this.#unhighlightAll();
    this.#stash = [];
    this.#endFades();
  }

  /** Blocks touches from now on. */
  enable(): void {
    this.node.active = true;
  }

  /** Also ends all highlights and detaches all input. */
  disable(): void {
    this.node.active = false;
  }

  fadeIn(seconds = this._fadeInDuration): Promise<void> {
    this.#fit();
    return this.#fadeTo(this.#shownOpacity, seconds);
  }

  fadeOut(seconds = this._fadeOutDuration): Promise<void> {
    const isSeen = this.node.active && this.node.opacity !== 0;
    return this.#fadeTo(0, isSeen ? seconds : 0);
  }

  highlight(
    target: Node | Component,
    { input = true, group = this._highlightGroup }: HighlightOptions = {},
  ): void {
    const node = nodeOf(target);
    if (!node.isValid || this.#highlighted.has(node)) return;
    this.#groups.set(node, node.group);
    node.group = group;
    this.#highlighted.add(node);
    if (input) this.#blocker.allowed.add(node);
  }

  unhighlight(target: Node | Component): void {
    const node = nodeOf(target);
    if (!node.isValid || !this.#highlighted.delete(node)) return;
    node.group = this.#groups.get(node) ?? null;
    this.#groups.delete(node);
    this.#blocker.allowed.delete(node);
  }

  /** Also true while nothing is dimmed. */
  hasHighlight(target: Node | Component): boolean {
    return !this.node.active || this.node.opacity === 0 || this.#highlighted.has(nodeOf(target));
  }

  /** Lets touches reach the node, although it stays dimmed. */
  attachInput(target: Node | Component): void {
    this.#blocker.allowed.add(nodeOf(target));
  }
  detachInput(target: Node | Component): void {
    this.#blocker.allowed.delete(nodeOf(target));
  }

  /** Also true while nothing is blocked. */
  hasInput(target: Node | Component): boolean {
    return !this.node.active || this.#blocker.allowed.has(nodeOf(target));
  }

  /** If `apply` is false, the change only takes effect with the next `fadeIn`. */
  setRenderConfig({ opacity }: BackdropLook = {}, apply = true): void {
    if (typeof opacity === 'number') this.#setLevel(opacity, apply);
  }
  /** Restores the opacity that the layer had when it was loaded. */
  resetColor(apply = true): void {
    this.#setLevel(this.#baseOpacity, apply);
  }

  /** Removes the highlights until they are restored, and attached input for good. */
  stashHighlight(): void {
    this.#stash.unshift([...this.#highlighted]);
    this.#unhighlightAll();
  }
  /** Replaces the highlights by those that were stashed last. All of these can now be touched. */
  restoreHighlight(): void {
    this.#unhighlightAll();
    for (const node of this.#stash.shift() ?? []) this.highlight(node);
  }

  getHighlightedNodes(): ReadonlySet<Node> {
    return this.#highlighted;
  }

  get #shownOpacity(): number {
    return Math.round((this.nodeOpacity / 100) * 255);
  }

  #setLevel(opacity: number, apply: boolean): void {
    if (opacity === this.nodeOpacity) return;
    this.nodeOpacity = opacity;
    // A hidden layer stays hidden, and one that fades out goes on doing so.
    if (apply && this.#goal !== 0) void this.#fadeTo(this.#shownOpacity, this._fadeInDuration);
  }

  #unhighlightAll(): void {
    for (const node of [...this.#highlighted]) this.unhighlight(node);
    // What is left are destroyed nodes, and nodes that only had input attached.
    this.#highlighted.clear();
    this.#groups.clear();
    this.#blocker.allowed.clear();
  }

  /** Several fades can run at once, and each one completes, but the layer follows the latest. */
  #fadeTo(opacity: number, seconds: number): Promise<void> {
    const fade = {};
    this.#fade = fade;
    this.#goal = opacity;
    const from = this.node.opacity;
    const follow = (share: number): void => {
      if (this.#fade === fade) this.node.opacity = from + (opacity - from) * share;
    };
    if (!this.node.isLive || seconds <= 0) {
      follow(1);
      return Promise.resolve();
    }
    return new Promise((resolve) => {
      const end = (): void => {
        this.#fading.delete(end);
        resolve();
      };
      this.#fading.add(end);
      void run(this.node, progress(seconds, follow)).then(end);
    });
  }

  /** Ends all fades, since they would never end on an inactive layer. */
  #endFades(): void {
    this.#fade = null;
    this.node.opacity = this.#goal;
    for (const end of [...this.#fading]) end();
  }

  #fit(): void {
    if (this._target) this.node.size = this._target.size;
  }
}

function nodeOf(target: Node | Component): Node {
  return target instanceof Node ? target : target.node;
}
