import {
  Component,
  component,
  findNode,
  globalEvents,
  globals,
  Layout,
  type Node,
  NodeEvent,
  type TouchEvent,
  type Vec2,
  vec2,
  view,
  Widget,
} from '@quorvane/stage';
import { report } from '#scripts/common/ask';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { refuse, shake } from '#scripts/common/refuse';

interface HighlightRequest {
  id: number;
  noPointer?: boolean;
}

/** Where the node belongs when the story doesn't show it. */
interface FormerPlace {
  parent: Node;
  position: Vec2;
  scaleX: number;
  scaleY: number;
  zIndex: number;
  siblingIndex: number;
  /** Moves the node at the front if this place has moved on the screen. */
  follow(): void;
}

const FRONT_LAYER = 'CinematicManager/tutorialFrontLayer';
/** The dialog, which gets all other touches meanwhile. */
const DIALOG_MANAGER = 'CinematicManager/dialogManager';
/** What a character says. Invisible if the dialog only waits for the tap. */
const WORDS = `${DIALOG_MANAGER}/DialogBlock`;
/** Seconds after which the node is placed again, as its parent may have been moving at first. */
const SETTLE_DELAY = 1;
/** From the screen's edge to a node whose own place is beyond it. */
const MARGIN = 100;

/** Returns the node's scale on the screen, with those of all nodes around it. */
const worldScaleOf = (node: Node): number => {
  const { a, b } = node.worldMatrix();
  return Math.hypot(a, b);
};

/** A list may be scrolled, but the player has to reach what the story points at. */
function inSight({ x, y }: Vec2): Vec2 {
  const { width, height } = view.visibleSize;
  const keep = (at: number, size: number): number => (at < 0 ? MARGIN : at > size ? size - MARGIN : at);
  return vec2(keep(x, width), keep(y, height));
}

/** Lets the story point at its node: lifts it to the front, where a tap on it continues the dialog. */
@component('tutorialTargetMetaComponent', { menu: 'Ruzid/Common/TutorialTargetComponent' })
export class tutorialTargetMetaComponent extends Component {
  /** Numbers by which the story points at the node. */
  ids: number[] = [];
  /** At the front, the node is scaled like the room. */
  roomScaleOnTutorialLayer = false;
  /** Factor for the node's scale at the front. */
  scaleOnTutorialLayer = 1;
  /** The node keeps its size on the screen, whatever the two fields above say. */
  autoCalcScale = false;
  /** False while the node is still appearing; its owner then calls `whenTargetIsReady`. */
  targetIsReady = true;

  #former: FormerPlace | null = null;
  /** What the dialog has asked for while the node is still appearing. */
  #awaited: HighlightRequest | null = null;

  get tutorialTargetActive(): boolean {
    return this.#former !== null;
  }

  override onLoad(): void {
    globalEvents.on(RoomSceneEvents.HIGHLIGHT_NODE, this.tryShowNodeForTutorial, this);
    globalEvents.on(DialogEvents.HIDE_NODES, this.restoreFormerState, this);
  }

  /** The place moves when the screen gets another shape. */
  override update(): void {
    this.#former?.follow();
  }

  /** If the node disappears, as the button of an event that ends, a tap anywhere continues the dialog. */
  override onDisable(): void {
    if (this.#former || this.#awaited) globalEvents.emit(DialogEvents.ENABLE_CLICKS);
  }

  /** `meant` tells the node from others with the same number. */
  tryShowNodeForTutorial(request?: HighlightRequest, meant = this.node): void {
    if (!request || !this.ids.includes(request.id) || meant !== this.node || this.isRemoving) return;
    if (this.targetIsReady) this.showNodeForTutorial(request);
    else this.#awaited = request;
  }

  /** Moves the node to the front if the dialog still waits for it. */
  whenTargetIsReady(): void {
    const request = this.#awaited;
    this.targetIsReady = true;
    this.#awaited = null;
    if (request) this.showNodeForTutorial(request);
  }

  showNodeForTutorial({ noPointer }: HighlightRequest): void {
    const { node } = this;
    const layer = findNode(FRONT_LAYER);
    if (!this.#former && layer && node.parent) this.lift(layer, node.parent);
    if (noPointer || !node.active || this.isRemoving) return;
    globalEvents.emit(DialogEvents.SHOW_POINTER, { state: true, position: node.position, target: node });
  }

  restoreFormerState(): void {
    const { node } = this;
    const former = this.#former;
    this.#awaited = null;
    if (!former) return;
    this.#former = null;
    node.off(NodeEvent.TOUCH_END, this.onTutorialTargetClick, this);
    findNode(DIALOG_MANAGER)?.off(NodeEvent.TOUCH_END, this.shakeNode, this);
    const { parent, position, scaleX, scaleY, zIndex, siblingIndex } = former;
    if (!parent.isValid) {
      node.destroy();
      return;
    }
    node.setParent(parent);
    Object.assign(node, { zIndex, position, scaleX, scaleY, siblingIndex });
    const layout = parent.getComponent(Layout);
    if (layout) layout.enabled = true;
  }

  /** Does nothing while no dialog is running, or while the node is in its own place. */
  onTutorialTargetClick(touch?: TouchEvent): void {
    if (!globals[GameFlags.DIALOG_IS_ACTIVE] || !this.#former) return;
    this.restoreFormerState();
    touch?.stopPropagation?.();
    globalEvents.emit(DialogEvents.CLICK);
  }

  /** `cleanerRoomMetaComponent` marks old furniture that it is taking away. */
  private get isRemoving(): boolean {
    return Boolean((this.node as { isRemoving?: boolean }).isRemoving);
  }

  private lift(layer: Node, parent: Node): void {
    const { node } = this;
    const { position, scaleX, scaleY, zIndex, siblingIndex } = node;
    const layout = parent.getComponent(Layout);
    if (layout) layout.enabled = false;
    const factor = this.factorOn(layer);
    const findSpot = (): Vec2 => layer.toLocal(inSight(parent.toWorld(position)));
    let spot = vec2();
    const place = (): void => {
      spot = findSpot();
      node.position = spot;
      node.setScale(scaleX * factor, scaleY * factor);
    };
    const follow = (): void => {
      // A widget keeps its node at the screen's edge, at the front, too.
      if (!parent.isValid || node.getComponent(Widget)) return;
      // Compared on the layer, which may move a frame later than the place.
      const { x, y } = findSpot();
      if (x !== spot.x || y !== spot.y) place();
    };
    const former: FormerPlace = { parent, position, scaleX, scaleY, zIndex, siblingIndex, follow };
    place();
    node.setParent(layer);
    this.#former = former;
    node.on(NodeEvent.TOUCH_END, this.onTutorialTargetClick, this);
    findNode(DIALOG_MANAGER)?.on(NodeEvent.TOUCH_END, this.shakeNode, this);
    this.scheduleOnce(() => {
      if (this.#former === former && parent.isValid) place();
      // The player was quicker, or the node's own place is gone.
      else report('game:error:tutorialStep', { isRestored: this.#former !== former, isValid: this.isValid });
    }, SETTLE_DELAY);
  }

  /** When the player taps beside the node, it shakes to show what the dialog waits for. */
  private shakeNode(): void {
    if (globals[GameFlags.DIALOG_TAKES_TAPS]) return;
    if (findNode(WORDS)?.opacity) shake(this.node);
    else refuse(this.node, 'pop-up-this-first');
  }

  private factorOn(layer: Node): number {
    const { node } = this;
    if (this.autoCalcScale)
      return worldScaleOf(node) / (worldScaleOf(layer) || 1) / (Math.abs(node.scaleX) || 1);
    return this.roomScaleOnTutorialLayer ? (globals.roomScale ?? 1) : this.scaleOnTutorialLayer;
  }
}
