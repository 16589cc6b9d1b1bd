import {
  type Action,
  delay,
  ease,
  fadeTo,
  moveTo,
  type Node,
  type Skeleton,
  sequence,
  set,
} from '@quorvane/stage';
import {
  ActionAnimation,
  type Animation,
  ChainAnimation,
  DummyAnimation,
  FunctionAnimation,
  GroupAnimation,
  play,
  SpineAnimation,
} from '@quorvane/tesselix/view';
import { AudioEffectsHelper } from '#scripts/merge-game/presentation/toolkit/sounds';
import { isSkipEnabled } from '../boardBuilders';
import type { CellEffectAnimationCreator } from './BoardGameCellEffectAnimationBuilder';
import { type Hop, type HopOptions, readHop } from './readHop';

/** A pace of 0 stands for the usual one. */
interface PaceOptions extends HopOptions {
  /** The speed of the skeletons' animations; 2 is twice as fast. */
  speedMultiplier?: number;
  /** Seconds that a hop takes. For a piece that reappears, half of them pass before the cell sinks. */
  durationMultiplier?: number;
}

const act = (node: Node, ...actions: Action[]): Animation => new ActionAnimation(sequence(...actions), node);

export const later = (node: Node, seconds: number, next: Animation): Animation =>
  new ChainAnimation([act(node, delay(seconds)), next]);

/** Plays the animation once. Does nothing for a view without a skeleton. */
export const animate = (spine: Skeleton | null, animationName: string, timeScale: number): Animation =>
  spine ? new SpineAnimation(spine, { animationName, timeScale }) : new DummyAnimation();

/** The ordinary hop from one cell to the next. Steps back are shown even to players who skip hops. */
export class GraphMoveCellEffectAnimationCreator implements CellEffectAnimationCreator {
  constructor(private readonly _options: PaceOptions & { animationName?: string }) {}

  create(): Animation {
    const hop = readHop(this._options);
    if (!hop || (isSkipEnabled(this._options.world) && hop.moves.type === 'forwardMoves')) {
      return new DummyAnimation();
    }
    if (hop.endsAtBuilding) return hop.face();
    const { node, from, to } = hop;
    const { speedMultiplier, durationMultiplier, animationName = 'jump' } = this._options;
    const speed = speedMultiplier || 1.5;
    const duration = durationMultiplier || 0.33;
    return new GroupAnimation([
      AudioEffectsHelper.create('jump'),
      act(node, set<Node>({ position: from }), ease(moveTo(duration, to), 'sineOut')),
      later(node, 0.75 * duration, animate(hop.cellSpine, 'animation', speed)),
      animate(hop.spine, animationName, speed),
      later(node, 0.5 * duration, hop.face()),
    ]);
  }
}

interface FastOptions extends PaceOptions {
  startAnimationName?: string;
  endAnimationName?: string;
}

/** Makes the player's piece vanish, and reappear where something happens. */
export class GraphSkipMoveCellEffectAnimationCreator implements CellEffectAnimationCreator {
  constructor(private readonly _options: FastOptions) {}

  create(): Animation {
    const hop = readHop(this._options);
    if (!hop || !isSkipEnabled(this._options.world)) return new DummyAnimation();
    const { node, from, to, moves } = hop;
    if (hop.endsAtBuilding) {
      // The piece appears one cell earlier. The jump to the building follows with `addBuildingLevel`.
      node.position = from;
      return this._appear(hop);
    }
    if (moves.type !== 'forwardMoves') return new DummyAnimation();
    const arrive = act(node, set<Node>({ position: to }));
    if (moves.isLastStep || hop.paysWhenPassing) return this._appear(hop, arrive);
    return new ChainAnimation([
      new GroupAnimation([new FunctionAnimation(() => this._vanish(hop)), hop.face()]),
      arrive,
    ]);
  }

  private _appear(hop: Hop, ...more: Animation[]): Animation {
    const { speedMultiplier, durationMultiplier, endAnimationName = 'fastEnd' } = this._options;
    const speed = speedMultiplier || 1;
    const duration = durationMultiplier || 0.5;
    return new GroupAnimation([
      hop.face(),
      ...more,
      // Earlier steps may have hidden the piece.
      act(hop.node, fadeTo(0, 255)),
      later(hop.node, 0.5 * duration, animate(hop.cellSpine, 'animation', speed)),
      animate(hop.spine, endAnimationName, speed),
    ]);
  }

  /** On later steps the piece is hidden already. */
  private async _vanish({ node, spine }: Hop): Promise<void> {
    if (node.opacity === 0) return;
    const { speedMultiplier, startAnimationName = 'fastStart' } = this._options;
    await play(animate(spine, startAnimationName, speedMultiplier || 1));
    node.opacity = 0;
  }
}
