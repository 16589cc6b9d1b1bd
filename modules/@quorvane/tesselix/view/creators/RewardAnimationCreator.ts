import { Random } from '@quorvane/corebits';
import { type Node, tween, type Vec2 } from '@quorvane/stage';
import {
  type Animation,
  ChainAnimation,
  FunctionAnimation,
  GroupAnimation,
  MoveToNodeAnimation,
  MoveToPositionAnimation,
  ShowAnimation,
} from '../animations';
import { type FlightOptions, TargetAnimationCreator } from './TargetAnimationCreator';

export interface RewardAnimationOptions {
  /** Seconds from nothing to the target. */
  duration?: number;
  /** Its size halfway. */
  scaleMiddle?: number;
  /** Slides to where its flight starts instead of appearing there. */
  slideAppearance?: boolean;
  /** Degrees at the start and at the end of the flight. */
  rotation?: { from: number; to: number };
}

/** An icon appears somewhere around its place, then flies to its target. */
export class RewardAnimationCreator extends TargetAnimationCreator {
  private readonly _random = new Random();

  constructor(private readonly _options: RewardAnimationOptions = {}) {
    super();
  }

  create(
    node: Node,
    target: Node,
    { delay = 0, range = { x: 50, y: 50 } }: FlightOptions = {},
  ): ChainAnimation {
    const { duration = 0.7 } = this._options;
    return new ChainAnimation([
      this._appear(node, 0.33 * duration, delay, range),
      this._fly(node, target, 0.67 * duration),
    ]);
  }

  private _appear(node: Node, duration: number, delay: number, range: Readonly<Vec2>): Animation {
    const appearance = new GroupAnimation([new ShowAnimation(node, { delay, duration })]);
    const place = {
      x: node.x + this._random.getInteger(-range.x, range.x),
      y: node.y + this._random.getInteger(-range.y, range.y),
    };
    if (this._options.slideAppearance) {
      appearance.add(new MoveToPositionAnimation(node, place, { delay, duration, easing: 'sineOut' }));
    } else node.position = place;
    return appearance;
  }

  private _fly(node: Node, target: Node, duration: number): Animation {
    const { scaleMiddle = 1.5, rotation } = this._options;
    const flight = new GroupAnimation([
      new MoveToNodeAnimation(node, target, { duration, scaleMiddle, fadeOut: true }),
    ]);
    if (rotation) {
      node.angle = rotation.from;
      const turn = (): void => {
        tween(node).to(duration, { angle: rotation.to }).start();
      };
      flight.add(new FunctionAnimation(turn));
    }
    return flight;
  }
}
