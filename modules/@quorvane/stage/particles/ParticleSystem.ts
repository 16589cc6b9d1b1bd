import type { SpriteFrame } from '../assets';
import { addFrameStep, Phase } from '../frame';
import {
  type Color,
  identity,
  inverseTransformPoint,
  isInvertible,
  type Matrix,
  transformPoint,
  type Vec2,
  vec2,
  WHITE,
} from '../geometry';
import { component } from '../nodes';
import { CopyOnWriteList } from '../nodes/CopyOnWriteList';
import { RenderComponent } from '../widgets/RenderComponent';
import { newParticle, type Particle } from './Particle';

const emitters = new CopyOnWriteList<ParticleSystem>();

/** Emits particles that show `spriteFrame`. They stay behind when the node moves. */
@component('ParticleSystem')
export class ParticleSystem extends RenderComponent {
  readonly #living: Particle[] = [];
  /** Dead particles, to be reused. */
  readonly #spare: Particle[] = [];
  /** The node's world matrix when the living particles were last placed. */
  readonly #place: Matrix = identity();
  /** The number of particles that are due, including a fraction of one. */
  #owed = 0;
  /** Seconds since the emission began. */
  #time = 0;
  #isEmitting = false;

  spriteFrame: SpriteFrame | null = null;
  blend: 'normal' | 'additive' = 'normal';
  playOnLoad = true;
  /** Seconds during which new particles appear; endless by default. */
  duration = Number.POSITIVE_INFINITY;
  /** New particles per second. */
  emissionRate = 10;
  /** The maximum number of living particles. */
  capacity = 200;

  // The values of each particle. A spread is the largest random deviation to either side.
  /** Seconds */
  lifetime = 1;
  lifetimeSpread = 0;
  /** How far from the anchor particles can appear, on each axis. */
  areaSpread: Vec2 = vec2();
  /** Where they fly, in degrees counter-clockwise from the right. */
  direction = 90;
  directionSpread = 0;
  /** Units a second */
  speed = 100;
  speedSpread = 0;
  /** Acceleration, in units per second squared. */
  gravity: Vec2 = vec2();
  startSize = 20;
  endSize = 20;
  sizeSpread = 0;
  startAngle = 0;
  startAngleSpread = 0;
  /** Degrees a second */
  spin = 0;
  spinSpread = 0;
  startColor: Readonly<Color> = WHITE;
  endColor: Readonly<Color> = WHITE;
  startOpacity = 255;
  endOpacity = 0;

  /** The living particles. Read only: the list is updated in place. */
  get particles(): readonly Readonly<Particle>[] {
    return this.#living;
  }

  get isEmitting(): boolean {
    return this.#isEmitting;
  }

  /** Removes all particles and starts again. */
  restart(): void {
    this.#spare.push(...this.#living.splice(0));
    this.#time = 0;
    this.#owed = 0;
    this.#isEmitting = true;
    this.redraw();
  }

  /** Emits no more particles; living ones go on until their lifetime ends. */
  stop(): void {
    this.#isEmitting = false;
  }

  override onLoad(): void {
    if (this.playOnLoad) this.restart();
  }
  override onEnable(): void {
    emitters.insert(this, emitters.length);
  }
  override onDisable(): void {
    emitters.remove(this);
  }

  /** Internal: advances the particles by one frame. */
  $advance(dt: number): void {
    if (!this.#isEmitting && this.#living.length === 0) return;
    const wasSeen = this.#living.length > 0;
    this.keepPositions();
    this.move(dt);
    if (this.#isEmitting) this.emit(dt);
    if (wasSeen || this.#living.length > 0) this.redraw();
  }

  /** Keeps the living ones where they are on the screen, however the node has moved. */
  private keepPositions(): void {
    const now = this.node.worldMatrix();
    const before = this.#place;
    if (isSame(now, before) || !isInvertible(now)) return;
    for (const particle of this.#living) {
      const place = inverseTransformPoint(now, transformPoint(before, particle));
      const tip = { x: particle.x + particle.speedX, y: particle.y + particle.speedY };
      const heading = inverseTransformPoint(now, transformPoint(before, tip));
      particle.x = place.x;
      particle.y = place.y;
      particle.speedX = heading.x - place.x;
      particle.speedY = heading.y - place.y;
    }
    Object.assign(before, now);
  }

  private move(dt: number): void {
    const { gravity } = this;
    const living = this.#living;
    for (let i = living.length - 1; i >= 0; i--) {
      const particle = living[i];
      particle.age += dt;
      if (particle.age >= particle.lifetime) {
        living[i] = living[living.length - 1];
        living.pop();
        this.#spare.push(particle);
        continue;
      }
      particle.speedX += gravity.x * dt;
      particle.speedY += gravity.y * dt;
      particle.x += particle.speedX * dt;
      particle.y += particle.speedY * dt;
      particle.angle += particle.spin * dt;
      this.paint(particle);
    }
  }

  private emit(dt: number): void {
    this.#owed += Math.min(dt, this.duration - this.#time) * Math.max(0, this.emissionRate);
    this.#time += dt;
    for (; this.#owed >= 1; this.#owed--) if (this.#living.length < this.capacity) this.emitParticle();
    if (this.#time >= this.duration) this.stop();
  }

  private emitParticle(): void {
    const particle = this.#spare.pop() ?? newParticle();
    const heading = (spread(this.direction, this.directionSpread) * Math.PI) / 180;
    const speed = spread(this.speed, this.speedSpread);
    const sizeDeviation = spread(0, this.sizeSpread);
    particle.x = spread(0, this.areaSpread.x);
    particle.y = spread(0, this.areaSpread.y);
    particle.speedX = Math.cos(heading) * speed;
    particle.speedY = Math.sin(heading) * speed;
    particle.angle = spread(this.startAngle, this.startAngleSpread);
    particle.spin = spread(this.spin, this.spinSpread);
    particle.startSize = Math.max(0, this.startSize + sizeDeviation);
    particle.endSize = Math.max(0, this.endSize + sizeDeviation);
    particle.lifetime = Math.max(0, spread(this.lifetime, this.lifetimeSpread));
    particle.age = 0;
    this.paint(particle);
    this.#living.push(particle);
  }

  /** Sets the particle's size, opacity and colour for its age. */
  private paint(particle: Particle): void {
    const { startColor, endColor } = this;
    const share = particle.lifetime > 0 ? particle.age / particle.lifetime : 1;
    particle.size = particle.startSize + (particle.endSize - particle.startSize) * share;
    particle.opacity = this.startOpacity + (this.endOpacity - this.startOpacity) * share;
    particle.r = startColor.r + (endColor.r - startColor.r) * share;
    particle.g = startColor.g + (endColor.g - startColor.g) * share;
    particle.b = startColor.b + (endColor.b - startColor.b) * share;
  }
}

function spread(middle: number, variance: number): number {
  return variance === 0 ? middle : middle + (Math.random() * 2 - 1) * variance;
}

function isSame(m: Matrix, n: Matrix): boolean {
  return m.tx === n.tx && m.ty === n.ty && m.a === n.a && m.b === n.b && m.c === n.c && m.d === n.d;
}

addFrameStep(Phase.Skeletons, (dt) => {
  for (const emitter of emitters.snapshot()) if (emitter.isRunning) emitter.$advance(dt);
});
