/** One particle, in its emitter's space around the node's anchor, y up. */
export interface Particle {
  x: number;
  y: number;
  /** Width and height of its picture. */
  size: number;
  /** Degrees, counter-clockwise. */
  angle: number;
  r: number;
  g: number;
  b: number;
  /** 0 to 255 */
  opacity: number;

  /** Units a second */
  speedX: number;
  speedY: number;
  /** Degrees a second */
  spin: number;
  /** Seconds */
  age: number;
  lifetime: number;
  startSize: number;
  endSize: number;
}

export function newParticle(): Particle {
  return {
    x: 0,
    y: 0,
    size: 0,
    angle: 0,
    r: 255,
    g: 255,
    b: 255,
    opacity: 255,
    speedX: 0,
    speedY: 0,
    spin: 0,
    age: 0,
    lifetime: 1,
    startSize: 0,
    endSize: 0,
  };
}
