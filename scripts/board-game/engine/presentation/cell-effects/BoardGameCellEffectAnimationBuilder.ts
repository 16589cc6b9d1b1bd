import { reportError } from '@quorvane/stage';
import type { PipelineSystem, State, SyncStateSystem, World } from '@quorvane/tesselix/engine';
import {
  type Animation,
  type AnimationData,
  DummyAnimation,
  FunctionAnimation,
  GameActionBuilder,
  play,
  within,
} from '@quorvane/tesselix/view';
import {
  type BoardGameCellEffect,
  BoardGameCellEffectsComponent,
  type CellEffectType,
} from '../../cell-effects/effects';

/** How an effect ends: with its animation, unless a payment is due. */
export interface EffectOutcome {
  /** From now on only `settle` ends the effect. Until then it stays due, and is shown again. */
  awaitPayment(): void;
  /** Marks the effect as done and saves the board; must go into the same save as the payment. */
  settle(): void;
}

export interface CellEffectAnimationCreator {
  create(effect: BoardGameCellEffect, outcome: EffectOutcome): Animation;
}

export type CellEffectCreators = Readonly<Partial<Record<CellEffectType, CellEffectAnimationCreator>>>;

interface Options {
  /** Locked while an effect is shown. Only a board on a screen needs it. */
  boardGame?: { isLocked: boolean };
  world: World;
  pipelineSystem: Pick<PipelineSystem, 'process'>;
  syncStateSystem: Pick<SyncStateSystem, 'save'>;
  creators: CellEffectCreators;
}

/** Shows one effect of a cell, and then lets the rules go on to the next. */
export class BoardGameCellEffectAnimationBuilder extends GameActionBuilder {
  /** The effect being shown. The rules announce it every time they run, until it is applied. */
  private _playing: BoardGameCellEffect | null = null;

  constructor(private readonly _options: Options) {
    super();
  }

  override build(state: State<{ effect: BoardGameCellEffect }> | null): AnimationData[][] {
    const effect = state?.data.effect;
    if (!effect || effect === this._playing) return [];
    this._playing = effect;
    const { boardGame = { isLocked: false } } = this._options;
    let isDue = false;
    const outcome: EffectOutcome = {
      awaitPayment: () => {
        isDue = true;
      },
      settle: () => {
        isDue = false;
        if (effect.isApplied) return;
        effect.apply();
        this._options.syncStateSystem.save();
      },
    };
    const animation = this._create(effect, outcome);
    const show = async (): Promise<void> => {
      // Not in a stage of its own: a run of several passes would lock once more after the effect, for good.
      boardGame.isLocked = true;
      if (this._areEffectsPaused) {
        this._playing = null;
        return;
      }
      await this._play(animation, effect);
      // What wasn't shown or paid stays due. The player's next press tries again.
      if (!animation || isDue) {
        boardGame.isLocked = false;
        return;
      }
      outcome.settle();
      this._options.pipelineSystem.process();
    };
    // The effect may wait for the player, and the move waits with it.
    return [[{ animation: new FunctionAnimation(show, Number.POSITIVE_INFINITY) }]];
  }

  /** Whether a lesson or the curtain holds the effects back. The rules run again when they are released. */
  private get _areEffectsPaused(): boolean {
    return this._options.world.getComponent(BoardGameCellEffectsComponent.KEY)?.enable === false;
  }

  /** An animation that never ends is given up, but doesn't begin a second time. */
  private async _play(animation: Animation | null, effect: BoardGameCellEffect): Promise<void> {
    const played = (animation ? play(animation) : Promise.resolve()).then(() => {
      if (this._playing === effect) this._playing = null;
    });
    const isOver = await within(played, animation?.timeout ?? 0);
    if (!isOver) reportError(new Error(`The effect ${effect.type} did not end`));
  }

  /** Returns null if that fails: the effect then stays due. An effect without a creator counts as shown. */
  private _create(effect: BoardGameCellEffect, outcome: EffectOutcome): Animation | null {
    const creator = this._options.creators[effect.type];
    if (!creator) {
      console.error(`No animation for effect ${effect.type}`);
      return new DummyAnimation();
    }
    try {
      return creator.create(effect, outcome);
    } catch (error) {
      reportError(error);
      return null;
    }
  }
}
