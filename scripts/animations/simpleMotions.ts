// Animations that change one thing about a node: its place, size, angle or opacity. Durations are in seconds.
// `stopAction` can stop a motion by its `tag`.

import type { ActionTag, Easing, EasingName, Node } from '@quorvane/stage';
import { type NodeAnimation, playTween } from './NodeAnimation';

interface AbsoluteMoveOptions {
  targetNode?: Node | null;
  duration: number;
  tag?: ActionTag;
  /** Both `x` and `y` are set; one that is left out is 0. */
  x?: number;
  y?: number;
  easing?: EasingName | Easing;
}

/** Not used yet. */
export class AbsoluteMoveAnimation implements NodeAnimation {
  constructor(private readonly options: AbsoluteMoveOptions) {}

  run(): Promise<void> {
    const { targetNode, duration, tag, x = 0, y = 0, easing } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { x, y }, { easing }), tag);
  }
}

interface RelativeMoveOptions {
  targetNode?: Node | null;
  duration: number;
  tag?: ActionTag;
  x?: number;
  y?: number;
}

/** Moves the node relative to where it is when the animation runs. */
export class RelativeMoveAnimation implements NodeAnimation {
  constructor(private readonly options: RelativeMoveOptions) {}

  run(): Promise<void> {
    const { targetNode, duration, tag, x = 0, y = 0 } = this.options;
    return playTween(
      targetNode,
      (motion, node) => motion.to(duration, { x: node.x + x, y: node.y + y }),
      tag,
    );
  }
}

interface ScaleOptions {
  targetNode?: Node | null;
  duration: number;
  scaleTo: number;
  easing?: EasingName | Easing;
}

export class ScaleAnimation implements NodeAnimation {
  constructor(private readonly options: ScaleOptions) {}

  run(): Promise<void> {
    const { targetNode, duration, scaleTo: scale, easing } = this.options;
    return playTween(targetNode, (motion) =>
      motion.to(duration, { scaleX: scale, scaleY: scale }, { easing }),
    );
  }
}

interface ScaleXYOptions {
  targetNode?: Node | null;
  duration: number;
  scaleToX: number;
  scaleToY: number;
}

export class ScaleXYAnimation implements NodeAnimation {
  constructor(private readonly options: ScaleXYOptions) {}

  run(): Promise<void> {
    const { targetNode, duration, scaleToX: scaleX, scaleToY: scaleY } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { scaleX, scaleY }));
  }
}

interface HeightToOptions {
  targetNode?: Node | null;
  duration: number;
  height: number;
}

export class HeightToAnimation implements NodeAnimation {
  constructor(private readonly options: HeightToOptions) {}

  run(): Promise<void> {
    const { targetNode, duration, height } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { height }));
  }
}

interface RotationOptions {
  targetNode?: Node | null;
  duration: number;
  /** Degrees, counter-clockwise. */
  angle: number;
  easing?: EasingName | Easing;
}

export class RotationAnimation implements NodeAnimation {
  constructor(private readonly options: RotationOptions) {}

  run(): Promise<void> {
    const { targetNode, duration, angle, easing } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { angle }, { easing }));
  }
}

export interface FadeOptions {
  targetNode?: Node | null;
  duration: number;
}

export class FadeToAnimation implements NodeAnimation {
  /** `fadeTo` is an opacity from 0 to 255. */
  constructor(protected readonly options: FadeOptions & { fadeTo: number }) {}

  run(): Promise<void> {
    const { targetNode, duration, fadeTo: opacity } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { opacity }));
  }
}

export class FadeInAnimation extends FadeToAnimation {
  constructor(options: FadeOptions) {
    super({ ...options, fadeTo: 255 });
  }
}

interface FadeOutOptions extends FadeOptions {
  /** Deactivates the node at the end. */
  toggleActive?: boolean;
}

export class FadeOutAnimation extends FadeToAnimation {
  private readonly deactivatesNode: boolean;

  constructor({ toggleActive = false, ...options }: FadeOutOptions) {
    super({ ...options, fadeTo: 0 });
    this.deactivatesNode = toggleActive;
  }

  override async run(): Promise<void> {
    await super.run();
    const { targetNode } = this.options;
    if (this.deactivatesNode && targetNode?.isValid) targetNode.active = false;
  }
}
