import type { Vec2 } from '../geometry';

/** Moves an offset by itself. Returns null once it has arrived. */
export type ScrollMotion = (dt: number) => Vec2 | null;

/** Moves to another offset in the given time. `findGoal` is called in each frame, as the content may shrink. */
export function glide(from: Vec2, findGoal: () => Vec2, seconds: number, slowing: boolean): ScrollMotion {
  let elapsed = 0;
  return (dt) => {
    if (elapsed >= seconds) return null;
    elapsed = Math.min(seconds, elapsed + dt);
    const t = elapsed / seconds;
    const progress = slowing ? 1 - (1 - t) ** 4 : t;
    const to = findGoal();
    return { x: from.x + (to.x - from.x) * progress, y: from.y + (to.y - from.y) * progress };
  };
}

/** Share of the speed that is left after a second. */
const LEFT_AFTER_SECOND = 0.05;
/** Units per second below which nobody sees it move. */
const MIN_SPEED = 10;

/** Goes on after a fling and slows down, at most as far as `clamp` allows. */
export function coast(from: Vec2, speed: Vec2, clamp: (offset: Vec2) => Vec2): ScrollMotion {
  let offset = from;
  const remaining = { ...speed };
  return (dt) => {
    if (Math.hypot(remaining.x, remaining.y) < MIN_SPEED) return null;
    const target = { x: offset.x + remaining.x * dt, y: offset.y + remaining.y * dt };
    offset = clamp(target);
    const slower = LEFT_AFTER_SECOND ** dt;
    remaining.x = offset.x === target.x ? remaining.x * slower : 0;
    remaining.y = offset.y === target.y ? remaining.y * slower : 0;
    return offset;
  };
}
