import { type Node, stopAction } from '@quorvane/stage';
import type { Entity, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { NodeAnimation } from '#scripts/animations/NodeAnimation';
import { DelayAnimation, SequenceAnimation } from '#scripts/animations/sequences';
import { RelativeMoveAnimation, RotationAnimation, ScaleAnimation } from '#scripts/animations/simpleMotions';
import { HINT_MOVE } from '../../presentation/flights/hand';
import { restingScale } from '../../presentation/toolkit/boardPlaces';
import { itemNode } from '../../presentation/toolkit/itemViews';
import { worldPosition } from '../places';

export interface InventoryMergeHelpOptions {
  inventoryNode: Node;
  /** Tag by which the item's motion is stopped. */
  cancelMoveTag?: string;
  /** For states of a drag: stops the hint motion of the dragged item. */
  removeTweensByTag?: boolean;
}

/** The state that the builder is for: a drag has `entity`, a hint has `help`. */
interface Hint {
  entity?: Entity;
  /** Its first entity is the item that leans. */
  help?: { entities?: readonly Entity[] };
}

/** How far the item moves towards the inventory. */
const NUDGE = 20;
const FRONT_Z_INDEX = 1000;
/** Inventories with a running hint, whichever builder started it. */
const busy = new WeakSet<Node>();

/** Reminds a player with a full board of the inventory, by making an item lean towards it. */
export class InventoryMergeHelpAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: InventoryMergeHelpOptions) {
    super();
  }

  override build(state: State<Hint | null> | null): AnimationData[][] {
    const { removeTweensByTag, cancelMoveTag = HINT_MOVE, inventoryNode } = this._options;
    const { entity, help } = state?.data ?? {};
    const dragged = removeTweensByTag ? itemNode(entity) : null;
    if (dragged) stopAction(dragged, cancelMoveTag);
    const item = itemNode(help?.entities?.[0]);
    if (!item) return [];
    // The board doesn't wait for the hint to end.
    const hint = (): void => {
      if (busy.has(inventoryNode)) return;
      busy.add(inventoryNode);
      void rock(inventoryNode).run();
      void pulse(item).run();
      void nudge(item, inventoryNode, cancelMoveTag);
      const pause = new DelayAnimation({ targetNode: inventoryNode, duration: 2 });
      void new SequenceAnimation([pulse(inventoryNode), pause]).run().then(() => busy.delete(inventoryNode));
    };
    return [[new AnimationData(null, new FunctionAnimation(hint))]];
  }
}

function rock(targetNode: Node): NodeAnimation {
  const turn = (angle: number, duration: number) => new RotationAnimation({ targetNode, angle, duration });
  const swing = () => [turn(-2.4, 0.17), turn(2.4, 0.13), turn(-2.4, 0.2), turn(0, 0.17)];
  return new SequenceAnimation([...swing(), ...swing()]);
}

function pulse(targetNode: Node): NodeAnimation {
  const baseScale = restingScale(targetNode);
  const scaleBy = (scale: number, duration: number) =>
    new ScaleAnimation({ targetNode, scaleTo: scale * baseScale, duration });
  const beat = () => [scaleBy(1.06, 0.3), scaleBy(1, 0.37)];
  return new SequenceAnimation([...beat(), ...beat()]);
}

/**
 * Moves the item towards the goal and back, twice. If it is stopped early, the item stays in front of the
 * others until the code that stopped it puts it back.
 */
async function nudge(targetNode: Node, goal: Node, tag: string): Promise<void> {
  const [from, to] = [worldPosition(targetNode), worldPosition(goal)];
  const distance = Math.hypot(to.x - from.x, to.y - from.y) || 1;
  const x = ((to.x - from.x) / distance) * NUDGE;
  const y = ((to.y - from.y) / distance) * NUDGE;
  const order = targetNode.zIndex;
  targetNode.zIndex = FRONT_Z_INDEX;
  const nudgeBy = (direction: number) =>
    new RelativeMoveAnimation({ targetNode, duration: 0.3, tag, x: direction * x, y: direction * y });
  await new SequenceAnimation([1, -1, 1, -1].map(nudgeBy)).run();
  if (targetNode.isValid) targetNode.zIndex = order;
}
