import { Component, component, type EasingName, type Tween, tween, type Vec2 } from '@quorvane/stage';
import { MathPathHyperbole } from './MathPathHyperbole';

export interface NodeMathPathMoveParams {
  targetPosition?: Vec2;
  /** How much the path bends. With more, the node reaches the height of its target earlier. */
  bendingIntensity?: number;
  /** Seconds. */
  animationTime?: number;
  easing?: EasingName;
}

/** Moves its node along a bent path. */
@component('NodeMathPathMove')
export class NodeMathPathMove extends Component {
  // Emitted by the node. Nothing listens yet.
  static readonly EVENT_START = 'NodeMathPathMove.EVENT_START';
  static readonly EVENT_FINISH = 'NodeMathPathMove.EVENT_FINISH';

  #params: Required<NodeMathPathMoveParams> = {
    targetPosition: { x: 0, y: 0 },
    bendingIntensity: 1,
    animationTime: 0.5,
    easing: 'easeOutInExpo',
  };
  #motion: Tween<{ progress: number }> | null = null;
  /** Lets the current `run()` end before the node has arrived. */
  #release: (() => void) | null = null;

  override onDestroy(): void {
    this.#cancel();
  }

  /** Params that are missing or 0 keep their former values. */
  setParams(params: NodeMathPathMoveParams): void {
    const definedParams = Object.entries(params).filter(([, value]) => Boolean(value));
    this.#params = { ...this.#params, ...Object.fromEntries(definedParams) };
  }

  /** Resolves when the node has arrived, is sent somewhere else or is destroyed. */
  async run(): Promise<void> {
    this.#cancel();
    this.node.emit(NodeMathPathMove.EVENT_START);
    const { targetPosition: end, bendingIntensity, animationTime, easing } = this.#params;
    const start = this.node.position;
    const path = { progress: 0 };
    const onChange = (): void => {
      if (!this.isValid) return;
      const remaining = MathPathHyperbole(path.progress, bendingIntensity);
      this.node.setPosition(
        start.x + (end.x - start.x) * path.progress,
        end.y - (end.y - start.y) * remaining,
      );
    };
    const motion = tween(path).to(animationTime, { progress: 1 }, { easing, onChange });
    this.#motion = motion;
    const result = await new Promise<'finished' | 'late' | 'cancelled'>((resolve) => {
      // Gives up after twice the time. Not a timer of the game, whose clock may be paused.
      const timer = setTimeout(resolve, 2000 * animationTime, 'late');
      this.#release = () => {
        clearTimeout(timer);
        resolve('cancelled');
      };
      void motion.start().finished.then(() => {
        clearTimeout(timer);
        resolve('finished');
      });
    });
    if (!this.isValid || result === 'cancelled') return;
    if (result === 'finished') {
      this.node.emit(NodeMathPathMove.EVENT_FINISH);
      return;
    }
    motion.stop();
    this.node.position = end;
    console.error('Animation timed out! Force set pos for target');
  }

  #cancel(): void {
    this.#motion?.stop();
    this.#release?.();
    this.#release = null;
  }
}
