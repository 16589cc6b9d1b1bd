import {
  type Action,
  call,
  delay,
  ease,
  fadeIn,
  fadeOut,
  forever,
  instantiateFrom,
  jumpTo,
  moveTo,
  type Node,
  parallel,
  removeSelf,
  run,
  Skeleton,
  scaleTo,
  sequence,
  stopAction,
  type Vec2,
} from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';

/** What moves an item as a whole. The next such move takes its place. */
const MOVE = 'move';
const BREATH = 'breath';
/** Of an item's node: at rest, and in the hand. */
const REST = 0.5;
const LIFTED = 0.58;
const LAYER = 5;
const ABOVE_ALL = 1000;

function move(node: Node, ...steps: Action[]): void {
  stopAction(node, MOVE);
  node.opacity = 255;
  node.resumeInput();
  run(node, sequence(...steps), MOVE);
}

/** Leaves the item where it is, for somebody else to move. */
export const halt = (node: Node): void => stopAction(node, MOVE);

const putDown = (node: Node) =>
  call(() => {
    node.zIndex = LAYER;
  });

export function lift(node: Node): void {
  node.zIndex = ABOVE_ALL;
  move(node, ease(scaleTo(0.08, LIFTED), 'sineOut'));
}

export function glide(node: Node, to: Vec2, seconds: number): void {
  node.zIndex = ABOVE_ALL;
  const way = parallel(ease(moveTo(seconds, to), 'sineOut'), scaleTo(seconds, REST));
  move(node, way, putDown(node));
}

/** Out of its generator in a bow, and down with a bump. */
export function jumpOut(node: Node, from: Vec2, to: Vec2): void {
  const far = Math.hypot(to.x - from.x, to.y - from.y);
  const seconds = 0.3 + Math.min(far / 4000, 0.15);
  node.zIndex = ABOVE_ALL;
  node.position = { x: from.x, y: from.y + 30 };
  node.scale = REST * 0.3;
  move(
    node,
    parallel(jumpTo(seconds, to, 70 + far / 8, 1), ease(scaleTo(seconds * 0.7, REST * 1.15), 'sineOut')),
    call(() => {
      node.resumeInput();
      playEffect(node, 'landingAnim', 'animation');
    }),
    scaleTo(0.06, REST * 1.08, REST * 0.9),
    ease(scaleTo(0.16, REST), 'backOut'),
    putDown(node),
  );
  // A quick finger means the generator below it.
  node.pauseInput();
}

/** It won't. */
export function shake(node: Node, home: Vec2): void {
  const steps = [-9, 8, -5, 3, 0].map((x) => moveTo(0.05, { x: home.x + x, y: home.y }));
  move(node, scaleTo(0, REST), ...steps);
}

/** Twice a little way towards another place, and back. */
export function nudge(node: Node, home: Vec2, towards: Vec2): void {
  const isInHand = node.zIndex === ABOVE_ALL;
  if (isInHand) return;
  const far = Math.hypot(towards.x - home.x, towards.y - home.y) || 1;
  const near = {
    x: home.x + ((towards.x - home.x) / far) * 16,
    y: home.y + ((towards.y - home.y) / far) * 16,
  };
  const there = ease(moveTo(0.22, near), 'sineOut');
  const back = ease(moveTo(0.26, home), 'sineInOut');
  move(node, there, back, delay(0.08), there, back);
}

/** On and on, until it rests. */
export function breathe(node: Node): void {
  const swell = ease(scaleTo(0.8, 1.03), 'sineInOut');
  run(node, forever(sequence(swell, ease(scaleTo(0.8, 1), 'sineInOut'))), BREATH);
}

export function rest(node: Node): void {
  stopAction(node, BREATH);
  node.scale = 1;
}

/** Grows a moment, as something that has just got more. */
export function bump(node: Node, scale = 1.2): void {
  stopAction(node, MOVE);
  node.scale = 1;
  run(node, sequence(ease(scaleTo(0.08, scale), 'sineOut'), ease(scaleTo(0.18, 1), 'backOut')), MOVE);
}

/** A soft light behind an item that comes and goes. */
export function shine(item: Node): void {
  const light = decorate(item, 'mergeHintGlowAnim');
  light.opacity = 0;
  run(light, sequence(fadeIn(0.3), delay(0.5), fadeOut(0.4), removeSelf(true)));
}

/** Plays a light around an item, or dust below it, once. */
export function playEffect(item: Node, prefab: string, animation: string): void {
  const effect = decorate(item, prefab);
  playOnce(effect.getComponent(Skeleton)!, animation).then(() => effect.destroy());
}

function decorate(item: Node, prefab: string): Node {
  const decorator = instantiateFrom(`resources/merge/prefabs/${prefab}`);
  item.getComponent(EntityViewComponent)?.addDecorator(prefab, decorator);
  return decorator;
}

export function playOnce(skeleton: Skeleton, animation: string): Promise<void> {
  skeleton.node.active = true;
  const entry = skeleton.setAnimation(0, animation);
  return run(skeleton.node, delay(entry?.animationEnd ?? 0));
}
