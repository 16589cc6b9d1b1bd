import type { Skeleton, TrackEntry } from '@quorvane/stage';
import { LastingAnimation } from './Animation';

export interface SpineAnimationOptions {
  track?: number;
  /** Other animations don't wait for a loop: it counts as finished as soon as it begins. */
  loop?: boolean;
  /** Doesn't start the animation again if the track already shows it. */
  playOnce?: boolean;
  /** True by default. If false, and the track is still busy, it ends at once without playing. */
  overrideCurrent?: boolean;
  skin?: string;
  /** If missing, the skeleton's default animation. */
  animationName?: string;
  /** Seconds for one pass, whatever the animation's own length. */
  animationTime?: number;
  /** 2 is twice the normal speed. Ignored if `animationTime` is set. */
  timeScale?: number;
  /** The skeleton's event at which other animations can start, instead of at the end. */
  event?: string;
  /** Whether an `IdleAnimator` may stop it; true by default. */
  idle?: boolean;
}

/** The animation that started each track entry, so that each one is only told of its own end. */
const starters = new WeakMap<TrackEntry, SpineAnimation>();

/** Plays an animation of a skeleton. */
export class SpineAnimation extends LastingAnimation {
  readonly _options: SpineAnimationOptions;
  private _forgetNode = (): void => {};

  constructor(
    private readonly _skeleton: Skeleton | null,
    options: SpineAnimationOptions = {},
  ) {
    super();
    this._options = { track: 0, loop: false, playOnce: false, overrideCurrent: true, ...options };
  }

  override get idle(): boolean {
    return this._options.idle !== false;
  }

  override run(): Promise<void> {
    const skeleton = this._skeleton;
    if (!skeleton) {
      console.warn('SpineAnimation target is null');
      return this._finish();
    }
    const { track = 0, loop, playOnce, overrideCurrent, skin } = this._options;
    const name = this._options.animationName || skeleton.defaultAnimation;
    const current = skeleton.getCurrent(track);
    if (current && !current.complete && !overrideCurrent) return this._finish();
    if (skin) skeleton.setSkin(skin);
    if (playOnce && current?.animationName === name) return this._finish();

    const entry = skeleton.setAnimation(track, name, loop);
    if (!entry) {
      console.warn(`Not found track or track is empty by name: ${name}`);
      return this._finish();
    }
    if (current) starters.get(current)?._finish();
    this._setSpeed(entry);
    if (loop || entry.animationEnd === 0) return this._finish();
    this._listen(skeleton, entry);
    return this.wait;
  }

  private _setSpeed(entry: TrackEntry): void {
    const { animationTime, timeScale = 1 } = this._options;
    if (animationTime) entry.timeScale = (entry.animationEnd - entry.animationStart) / animationTime;
    else entry.timeScale *= timeScale;
  }

  private _listen(skeleton: Skeleton, entry: TrackEntry): void {
    starters.set(entry, this);
    skeleton.onEvent = (source, { name }) => starters.get(source)?._onEvent(name);
    // An event that has not come by then never will.
    skeleton.onComplete = (source) => starters.get(source)?._finish();
    this._forgetNode = skeleton.node.whenDestroyed(() => this._finish());
  }

  private _onEvent(event: string): void {
    if (event === this._options.event) this._resolve();
  }

  protected override _finish(): Promise<void> {
    this._forgetNode();
    return super._finish();
  }
}
