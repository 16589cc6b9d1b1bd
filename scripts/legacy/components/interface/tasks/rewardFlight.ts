import {
  type Action,
  bezierTo,
  call,
  cloneNode,
  delay,
  ease,
  fadeIn,
  fadeOut,
  instantiate,
  jumpBy,
  jumpTo,
  moveBy,
  type Node,
  ParticleSystem,
  type Prefab,
  parallel,
  removeSelf,
  rotateBy,
  run,
  scaleTo,
  sequence,
  type Vec2,
  vec2,
} from '@quorvane/stage';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ActionUtils } from '#scripts/merge-game/presentation/toolkit/ActionUtils';
import { playSound } from '../playSound';
import { landingOf, type RewardIcon } from './rewardIcons';

/** How an icon appears: it grows, jumps out of the furniture, or goes to the middle of the screen first. */
export type Entrance = 'grow' | 'jumpOut' | 'center';

export interface FlightPlan {
  /** Where the icons appear, in world coordinates. */
  from: Vec2;
  entrance: Entrance;
  /** Seconds that a flight takes at least and at most. */
  flightSeconds: readonly [least: number, most: number];
  /** How long an icon takes to jump out of the furniture. */
  jumpSeconds: number;
  trail: Prefab | null;
}

/** The distance between the middles of two icons. */
const SPACING = 150;
/** Seconds between two icons. */
const ICON_DELAY = 0.2;
/** How many copies fly ahead of an icon for experience points. */
const COPIES = 3;
/** Seconds by which the copies fly ahead. */
const LEAD = 0.3;
/** Degrees by which an icon with copies turns in flight. */
const SPIN = -300;

interface FlightStyle {
  scale: number;
  copies: number;
  spin: number;
}

const flightStyleOf = (resource: number): FlightStyle =>
  resource === resourcesEnum.experiencePoint
    ? { scale: 0.8, copies: COPIES, spin: SPIN }
    : { scale: 1, copies: 0, spin: 0 };

/** Resolves when the last icon has landed. An icon without a place to land is removed at once. */
export async function flyRewards(icons: readonly RewardIcon[], plan: FlightPlan): Promise<void> {
  await Promise.all(icons.map((icon, index) => flyIcon(icon, plan, index, icons.length)));
}

async function flyIcon(icon: RewardIcon, plan: FlightPlan, index: number, count: number): Promise<void> {
  const { node } = icon;
  const end = landingOf(icon);
  if (!end || !node.parent) {
    node.destroy();
    return;
  }
  const style = flightStyleOf(icon.resource);
  node.position = node.parent.toLocal(plan.from);
  await run(node, sequence(delay(ICON_DELAY * index), enter(node, plan, style, index, count)));
  if (!node.isValid) return;
  const fly = (spin: number, ...landing: Action[]): Action =>
    flight(node.position, end, plan.flightSeconds, { ...style, spin }, landing);
  // The other counters play their own sound when their amount grows.
  const chimes = icon.resource === resourcesEnum.experiencePoint;
  const chime = call(() => chimes && playSound('beautyStarGet'));
  for (let copy = 0; copy < style.copies; copy++) sendCopy(node, copy, fly(style.spin));
  const pause = delay(style.copies > 0 ? LEAD : 0);
  if (plan.trail) sendTrail(node, plan.trail, sequence(pause, fly(0)));
  await run(node, sequence(pause, fly(style.spin, chime)));
  node.destroy();
}

function enter(
  node: Node,
  { entrance, jumpSeconds }: FlightPlan,
  { scale }: FlightStyle,
  index: number,
  count: number,
): Action {
  const x = SPACING * (index - (count - 1) / 2);
  if (entrance === 'grow') {
    node.scale = 0;
    return parallel(fadeIn(0.1), ease(scaleTo(0.24, scale), 'backOut'));
  }
  // The icons wait for the last one, and then leave together.
  const together = delay(ICON_DELAY * (count - 1 - index) + ICON_DELAY);
  node.scale = scale;
  if (entrance === 'jumpOut') {
    return sequence(parallel(fadeIn(0.1), jumpOut(node, jumpSeconds, scale, vec2(x, -100))), together);
  }
  const [, bend, middle] = ActionUtils.bezierArc(node.position, vec2(x, 0));
  return sequence(parallel(fadeIn(0.1), ease(bezierTo(0.6, bend, bend, middle), 'sineOut')), together);
}

/** Makes the icon jump out and land at `offset` from its start, squashed and stretched like jelly. */
function jumpOut(node: Node, seconds: number, scale: number, offset: Vec2): Action {
  const stretch = (share: number, x: number, y: number): Action =>
    scaleTo(share * seconds, x * scale, y * scale);
  node.setScale(1.2 * scale, 0.8 * scale);
  return parallel(
    sequence(
      jumpBy(0.45 * seconds, vec2(0, 125), 50, 1),
      ease(moveBy(0.55 * seconds, vec2(0, -125)), 'bounceOut'),
    ),
    sequence(
      ease(stretch(0.1, 0.8, 1.2), 'sineOut'),
      stretch(0.3, 1.2, 0.8),
      stretch(0.2, 0.8, 1.2),
      ease(stretch(0.05, 1.2, 0.8), 'sineIn'),
      stretch(0.1, 0.9, 1.1),
      stretch(0.1, 1, 1),
    ),
    moveBy(seconds, offset),
  );
}

function flight(
  from: Vec2,
  end: Readonly<Vec2>,
  [least, most]: FlightPlan['flightSeconds'],
  { scale, spin }: FlightStyle,
  landing: readonly Action[],
): Action {
  const distance = Math.hypot(end.x - from.x, end.y - from.y);
  const seconds = Math.min(most, Math.max(least, Math.sqrt(distance / 1000)));
  const swell = sequence(
    ease(scaleTo(seconds / 2, 1.2 * scale), 'sineOut'),
    ease(scaleTo(seconds / 2, scale), 'sineIn'),
  );
  const turn = spin ? [ease(rotateBy(seconds, spin), 'sineInOut')] : [];
  return sequence(
    parallel(jumpTo(seconds, end, Math.min(260, 0.3 * distance), 1), swell, ...turn),
    parallel(...landing, scaleTo(0.2, 0.2), fadeOut(0.2)),
  );
}

function sendCopy(node: Node, index: number, fly: Action): void {
  const copy = cloneNode(node);
  node.parent?.addChild(copy, node.zIndex + COPIES - index);
  void run(copy, sequence(delay(0.1 * index), fly, removeSelf(true)));
}

/** Sends a trail along the flight. The particles it has scattered stay for a moment. */
async function sendTrail(node: Node, prefab: Prefab, fly: Action): Promise<void> {
  const trail = instantiate(prefab);
  Object.assign(trail, { position: node.position, group: node.group });
  node.parent?.addChild(trail, node.zIndex - 1);
  const particles = trail.getComponentInChildren(ParticleSystem);
  particles?.restart();
  await run(trail, fly);
  if (!trail.isValid) return;
  if (particles) particles.emissionRate = 0;
  void run(trail, sequence(delay(particles?.lifetime ?? 0), removeSelf(true)));
}
