import { ClipPlayer, type Node } from '@quorvane/stage';
import { LastingAnimation } from './Animation';

export interface ClipAnimationOptions {
  /** Plays on top of the current animation. */
  additive?: boolean;
  /** The next animation can start as soon as the clip has started, instead of after its end. */
  resolveImmediate?: boolean;
}

/** Plays a clip of the node's `ClipPlayer`. */
export class ClipAnimation extends LastingAnimation {
  private readonly _player: ClipPlayer | null;

  constructor(
    node: Node | null,
    private readonly _name: string,
    private readonly _options: ClipAnimationOptions,
  ) {
    super();
    this._player = node?.getComponent(ClipPlayer) ?? null;
  }

  override run(): Promise<void> {
    const { additive, resolveImmediate } = this._options;
    const state = additive ? this._player?.playAdditive(this._name) : this._player?.play(this._name);
    if (!state?.isPlaying) return this._finish();
    state.onStop = () => this._finish();
    if (resolveImmediate) this._resolve();
    return this.wait;
  }

  override stop(rewind = true): Promise<void> {
    const state = this._player?.getState(this._name);
    if (state?.isPlaying) {
      state.stop();
      if (rewind) state.rewind();
    }
    return this._finish();
  }
}
