import {
  bezierTo,
  component,
  ease,
  fadeOut,
  instantiate,
  type Node,
  ParticleSystem,
  type Prefab,
  parallel,
  rotateBy,
  run,
  Sprite,
  scaleTo,
  type Vec2,
  vec2,
} from '@quorvane/stage';
import { PooledEffect } from '../prefab-particles/PooledEffect';
import type { EffectRequest } from './EffectRequest';

/** Design units per second, and the seconds that every flight takes in addition. */
const SPEED = 1800;
const EXTRA_SECONDS = 0.4;
const SCALE_SECONDS = 0.3;
/** How far the path's control point is off the straight line, as a share of the distance. */
const BULGE = 0.3;

/**
 * Something that the player has earned flies to where it is counted: coins, which are the picture of the node
 * itself, or a star.
 */
@component('trailParticle')
export class trailParticle extends PooledEffect {
  /** A star, whose picture is its child "sprite". */
  roomBeautyStar: Node | null = null;
  /** The tail of the star. */
  starsParticleSystem: Prefab | null = null;
  #stars: ParticleSystem | null = null;

  protected override async play(request: EffectRequest): Promise<void> {
    const { node } = this;
    const end = this.place(request);
    this.showKind(request);
    if (end) await this.fly(end);
    // Callers wait for the arrival, not for the fading.
    request.onEnd?.();
    if (!node.isValid) return;
    if (end) await run(node, parallel(ease(scaleTo(SCALE_SECONDS, 0), 'sineOut'), fadeOut(SCALE_SECONDS)));
    if (!node.isValid) return;
    node.opacity = 255;
    this._pool?.put(this);
  }

  /** Puts the effect at its start. Returns the end of the flight, if any. */
  private place({ pos, target, targetNode, isWorldPos }: EffectRequest): Vec2 | undefined {
    const { node } = this;
    const toParent = (point: Vec2): Vec2 => (isWorldPos && node.parent ? node.parent.toLocal(point) : point);
    // If `pos` isn't a world position, the particle player has already put the node there.
    if (pos && isWorldPos) node.position = toParent(pos);
    return targetNode?.position ?? (target && toParent(target));
  }

  /** Shows the star with its tail. Money has neither: it is the picture of this node itself. */
  private showKind({ subType, scale = 1 }: EffectRequest): void {
    const { node, roomBeautyStar: star } = this;
    const isStar = subType === 'roomBeautyStar';
    // `fly` begins by bringing both to scale 1.
    node.scale = isStar ? 0 : scale;
    node.angle = 0;
    if (star) star.active = isStar;
    const coins = node.getComponent(Sprite);
    if (coins) coins.enabled = !isStar;
    this.#stars?.node.destroy();
    this.#stars = null;
    if (!star || !isStar || !this.starsParticleSystem) return;
    const stars = instantiate(this.starsParticleSystem);
    star.addChild(stars, -1);
    this.#stars = stars.getComponentInChildren(ParticleSystem);
  }

  private async fly(end: Vec2): Promise<void> {
    const { node } = this;
    await run(node, ease(scaleTo(SCALE_SECONDS, 1), 'sineIn'));
    if (!node.isValid) return;
    const { x, y } = node.position;
    const offset = vec2(end.x - x, end.y - y);
    const distance = Math.hypot(offset.x, offset.y);
    const time = EXTRA_SECONDS + distance / SPEED;
    const sprite = this.roomBeautyStar?.child('sprite');
    this.#stars?.restart();
    if (sprite) void run(sprite, ease(rotateBy(time, -360), 'sineIn'));
    // The sign makes the path bend upwards, whether the target is on the left or on the right.
    const side = offset.x < 0 ? -BULGE : BULGE;
    const middle = vec2(x + offset.x / 2 - offset.y * side, y + offset.y / 2 + offset.x * side);
    await run(node, ease(bezierTo(time, vec2(x, y), middle, end), 'sineIn'));
  }
}
