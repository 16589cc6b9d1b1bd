import type { Atlas, Node } from '@quorvane/stage';
import { LastingAnimation } from './Animation';
import { SpriteAtlasAnimationComponent } from './SpriteAtlasAnimationComponent';

export interface SpriteAtlasAnimationOptions {
  atlas?: Atlas | null;
  startFrameIndex?: number;
  fps?: number;
  timeScale?: number;
  /** Seconds before the first frame. */
  delay?: number;
  loop?: boolean;
  /** If false, it goes back to the first frame at the end. */
  stopOnLastFrame?: boolean;
  /** Resolves `wait` as soon as the animation has started. `settled` still waits for the last frame. */
  resolveImmediate?: boolean;
  /** True by default. If false, and the player is still busy, it ends at once without playing. */
  overrideCurrent?: boolean;
  /** Whether an `IdleAnimator` may stop it; true by default. */
  idle?: boolean;
}

const DEFAULTS = {
  atlas: null,
  startFrameIndex: 0,
  fps: 24,
  timeScale: 1,
  delay: 0,
  loop: false,
  stopOnLastFrame: false,
  resolveImmediate: false,
  overrideCurrent: true,
};

/** Plays the frames of an atlas on a node that has a player for them. */
export class SpriteAtlasAnimation extends LastingAnimation {
  readonly _options: SpriteAtlasAnimationOptions & typeof DEFAULTS;

  constructor(
    private readonly _node: Node,
    options: SpriteAtlasAnimationOptions = {},
  ) {
    super();
    this._options = { ...DEFAULTS, ...options } as SpriteAtlasAnimationOptions & typeof DEFAULTS;
  }

  /** True from when it runs until another animation takes over the player. */
  override get active(): boolean {
    return this._player?.animation === this;
  }

  override get idle(): boolean {
    return this._options.idle !== false;
  }

  override run(): Promise<void> {
    const player = this._player;
    const { overrideCurrent, resolveImmediate } = this._options;
    if (!player || (player.isPlayingNow() && !overrideCurrent)) return this._finish();
    this._setUp(player);
    player.run().then(() => this._finish());
    if (resolveImmediate) this._resolve();
    return this.wait;
  }

  /** With `reset`, the node shows the first frame again. */
  override async stop(reset = false): Promise<void> {
    const player = this._player;
    if (player) {
      player.startFrameIndex = this._options.startFrameIndex;
      await player.stop(reset);
    }
    return this._finish();
  }

  private get _player(): SpriteAtlasAnimationComponent | null {
    return this._node.getComponent(SpriteAtlasAnimationComponent);
  }

  private _setUp(player: SpriteAtlasAnimationComponent): void {
    const { atlas, startFrameIndex, fps, timeScale, delay, loop, stopOnLastFrame } = this._options;
    player.animation = this;
    player.currentFrameIndex = startFrameIndex;
    Object.assign(player, { atlas, startFrameIndex, fps, timeScale, delay, loop, stopOnLastFrame });
  }
}
