import { ease, fadeIn, type Node, scaleTo, tween } from '@quorvane/stage';
import { delayed } from './delayed';
import { TweenAnimation } from './TweenAnimation';

export interface ShowOptions {
  /** Seconds. */
  delay?: number;
  /** Seconds. */
  duration?: number;
  /** Lets it grow from nothing. */
  scaleIn?: boolean;
}

/** Lets a node appear. */
export class ShowAnimation extends TweenAnimation {
  constructor(
    private readonly _node: Node,
    private readonly _options: ShowOptions = {},
  ) {
    super(null, _node);
  }

  override run(): Promise<void> {
    const { delay = 0, duration = 0.2, scaleIn = false } = this._options;
    this._tween = delayed(tween(this._node), delay);
    if (scaleIn) {
      this._node.scale = 0;
      this._tween.parallel(ease(scaleTo(duration, 1), 'backOut'), fadeIn(0.3 * duration));
    } else this._tween.append(fadeIn(duration));
    return super.run();
  }
}
