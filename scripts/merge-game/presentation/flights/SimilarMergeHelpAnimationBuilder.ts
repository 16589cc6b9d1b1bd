import type { Node } from '@quorvane/stage';
import type { Entity, MergeHelpRecord, SimilarMergeHelp, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { NodeAnimation } from '#scripts/animations/NodeAnimation';
import { DelayAnimation, SequenceAnimation } from '#scripts/animations/sequences';
import { RelativeMoveAnimation, RotationAnimation, ScaleAnimation } from '#scripts/animations/simpleMotions';
import { restingScale } from '../toolkit/boardPlaces';
import { itemNode, lockTypeOf, pictureNode } from '../toolkit/itemViews';
import { HINT_MOVE } from './hand';

/** How far an item leans towards the other. */
const NUDGE = 20;
/** Seconds between the two motions of a hint, and after them before the next hint. */
const PAUSE = 0.06;
const REST = 2;

/** Makes two items that would merge lean towards each other. */
export class SimilarMergeHelpAnimationBuilder extends GameActionBuilder {
  /** Pictures of items with a running hint. */
  private readonly _busy = new WeakSet<Node>();

  override build(state: State<MergeHelpRecord | null> | null): AnimationData[][] {
    const help = state?.data?.help as SimilarMergeHelp | null | undefined;
    if (!help) return [];
    const { entity1, entity2 } = help;
    // The board doesn't wait for the hint to end.
    const hint = (): void => {
      if (this._lean(entity1, entity2)) this._lean(entity2, entity1);
    };
    return [[new AnimationData(null, new FunctionAnimation(hint))]];
  }

  /** Returns false if the item already has a running hint, or if one of the two isn't shown. */
  private _lean(item: Entity, other: Entity): boolean {
    const [node, goal, picture] = [itemNode(item), itemNode(other), pictureNode(item)];
    if (!node || !goal || !picture || this._busy.has(picture)) return false;
    this._busy.add(picture);
    const lock = lockTypeOf(item);
    // A web holds its item in place.
    if (lock === 'web') wiggle(picture).run();
    else nudge(node, goal).run();
    // A web, or whatever else locks the item, doesn't pulse with it.
    pulse(lock === null ? node : picture)
      .run()
      .then(() => this._busy.delete(picture));
    return true;
  }
}

function wiggle(targetNode: Node): NodeAnimation {
  const turn = (angle: number, duration: number) => new RotationAnimation({ targetNode, angle, duration });
  const swing = () => [turn(-2.4, 0.17), turn(2.4, 0.13), turn(-2.4, 0.2), turn(0, 0.17)];
  return new SequenceAnimation([...swing(), new DelayAnimation({ targetNode, duration: PAUSE }), ...swing()]);
}

function nudge(targetNode: Node, goal: Node): NodeAnimation {
  const distance = Math.hypot(goal.x - targetNode.x, goal.y - targetNode.y) || 1;
  const x = ((goal.x - targetNode.x) / distance) * NUDGE;
  const y = ((goal.y - targetNode.y) / distance) * NUDGE;
  const options = { targetNode, duration: 0.3, tag: HINT_MOVE };
  const push = () => [
    new RelativeMoveAnimation({ ...options, x, y }),
    new RelativeMoveAnimation({ ...options, x: -x, y: -y }),
  ];
  return new SequenceAnimation([
    ...push(),
    new DelayAnimation({ targetNode, duration: PAUSE, tag: HINT_MOVE }),
    ...push(),
  ]);
}

function pulse(targetNode: Node): NodeAnimation {
  const baseScale = restingScale(targetNode);
  const scaleBy = (scale: number, duration: number) =>
    new ScaleAnimation({ targetNode, scaleTo: scale * baseScale, duration });
  const beat = () => [scaleBy(1.06, 0.3), scaleBy(1, 0.37)];
  const wait = (duration: number) => new DelayAnimation({ targetNode, duration });
  return new SequenceAnimation([...beat(), wait(PAUSE), ...beat(), wait(REST)]);
}
