import { delay, moveBy, type Node, run, sequence } from '@quorvane/stage';
import type { Entity, MergeHelpRecord, SimilarMergeHelp, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { NodeAnimation } from '#scripts/animations/NodeAnimation';
import { DelayAnimation, SequenceAnimation } from '#scripts/animations/sequences';
import { RotationAnimation, ScaleAnimation } from '#scripts/animations/simpleMotions';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { restingScale } from '../toolkit/boardPlaces';
import { itemNode, lockTypeOf, pictureNode } from '../toolkit/itemViews';
import { HINT_MOVE } from './hand';

/** How far an item leans towards the other. */
const NUDGE = 20;
/** Seconds between the two motions of a hint, and after them before an idle player gets the next one. */
const PAUSE = 0.06;
const REST = 2;

/** Pictures of items with a running hint. */
const busy = new WeakSet<Node>();
/** Pictures of items that had a hint a moment ago. */
const resting = new WeakSet<Node>();

/** Makes two items that would merge lean towards each other. */
export class SimilarMergeHelpAnimationBuilder extends GameActionBuilder {
  override build(state: State<MergeHelpRecord | null> | null): AnimationData[][] {
    const help = state?.data?.help as SimilarMergeHelp | null | undefined;
    if (!help) return [];
    const hint = (): void => {
      const picture = pictureNode(help.entity1);
      if (picture && !resting.has(picture)) this.show(help);
    };
    // The board doesn't wait for the hint to end.
    return [[new AnimationData(null, new FunctionAnimation(hint))]];
  }

  /** Also for hints that answer a tap, which come at once, unless one of the two hasn't landed yet. */
  show({ entity1, entity2 }: SimilarMergeHelp): void {
    if (isFlying(entity1) || isFlying(entity2)) return;
    if (this._lean(entity1, entity2)) this._lean(entity2, entity1);
  }

  /** Returns false if the item already has a running hint, or if one of the two isn't shown. */
  private _lean(item: Entity, other: Entity): boolean {
    const [node, goal, picture] = [itemNode(item), itemNode(other), pictureNode(item)];
    if (!node || !goal || !picture || busy.has(picture)) return false;
    busy.add(picture);
    resting.add(picture);
    const lock = lockTypeOf(item);
    // A web holds its item in place.
    if (lock === 'web') wiggle(picture).run();
    else nudge(node, goal);
    // A web, or whatever else locks the item, doesn't pulse with it.
    void this._pulse(lock === null ? node : picture, picture);
    return true;
  }

  private async _pulse(target: Node, picture: Node): Promise<void> {
    await pulse(target).run();
    busy.delete(picture);
    await new DelayAnimation({ targetNode: picture, duration: REST }).run();
    resting.delete(picture);
  }
}

/** A flight ends exactly on the cell, so an item that leans meanwhile would come to rest beside it. */
const isFlying = (item: Entity): boolean =>
  itemNode(item)?.getComponent(ActionAnimationController)?.isFlying === true;

function wiggle(targetNode: Node): NodeAnimation {
  const turn = (angle: number, duration: number) => new RotationAnimation({ targetNode, angle, duration });
  const swing = () => [turn(-2.4, 0.17), turn(2.4, 0.13), turn(-2.4, 0.2), turn(0, 0.17)];
  return new SequenceAnimation([...swing(), new DelayAnimation({ targetNode, duration: PAUSE }), ...swing()]);
}

/** Moves relatively, as the board may be shaking the item, too. */
function nudge(node: Node, goal: Node): void {
  const distance = Math.hypot(goal.x - node.x, goal.y - node.y) || 1;
  const x = ((goal.x - node.x) / distance) * NUDGE;
  const y = ((goal.y - node.y) / distance) * NUDGE;
  const push = sequence(moveBy(0.3, { x, y }), moveBy(0.3, { x: -x, y: -y }));
  void run(node, sequence(push, delay(PAUSE), push), HINT_MOVE);
}

function pulse(targetNode: Node): NodeAnimation {
  const baseScale = restingScale(targetNode);
  const scaleBy = (scale: number, duration: number) =>
    new ScaleAnimation({ targetNode, scaleTo: scale * baseScale, duration });
  const beat = () => [scaleBy(1.06, 0.3), scaleBy(1, 0.37)];
  return new SequenceAnimation([...beat(), new DelayAnimation({ targetNode, duration: PAUSE }), ...beat()]);
}
