import type { Vec2 } from '../geometry';

/** Moves an offset by itself. Returns null once it has arrived. */
export type ScrollMotion = (dt: number) => Vec2 | null;

/** Ends exactly at the goal. */
export function glide(from: Vec2, to: Vec2, seconds: number, slowing: boolean): ScrollMotion {
  let gone = 0;
  return (dt) => {
    if (gone >= seconds) return null;
    gone = Math.min(seconds, gone + dt);
    const t = gone / seconds;
    const way = slowing ? 1 - (1 - t) ** 4 : t;
    return { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way };
  };
}

/** Share of the speed that is left after a second. */
const LEFT_AFTER_SECOND = 0.05;
/** Units per second below which nobody sees it move. */
const STANDSTILL = 10;

/** Goes on after a fling and slows down, at most as far as `clamp` allows. */
export function coast(from: Vec2, speed: Vec2, clamp: (offset: Vec2) => Vec2): ScrollMotion {
  let offset = from;
  const left = { ...speed };
  return (dt) => {
    if (Math.hypot(left.x, left.y) < STANDSTILL) return null;
    const wished = { x: offset.x + left.x * dt, y: offset.y + left.y * dt };
    offset = clamp(wished);
    const slower = LEFT_AFTER_SECOND ** dt;
    left.x = offset.x === wished.x ? left.x * slower : 0;
    left.y = offset.y === wished.y ? left.y * slower : 0;
    return offset;
  };
}
