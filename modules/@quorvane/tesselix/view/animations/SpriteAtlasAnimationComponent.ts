import { type Atlas, Component, component, Sprite } from '@quorvane/stage';
import type { Animation } from './Animation';

/** Shows the frames of an atlas one after another on its node's sprite. */
@component('SpriteAtlasAnimationComponent', { requires: [Sprite] })
export class SpriteAtlasAnimationComponent extends Component {
  _atlas: Atlas | null = null;
  _startFrameIndex = 0;
  _fps = 24;
  _timeScale = 1;
  /** Seconds before the first frame. If 0, it appears after the time of one frame. */
  _delay = 0;
  _loop = false;
  _playOnLoad = false;
  /** Whether the last frame stays at the end. If not, the first one returns, and the atlas is released. */
  _stopOnLastFrame = false;

  #animation: Animation | null = null;
  #frameIndex = 0;
  #tick: (() => void) | null = null;
  #end = (): void => {};

  set atlas(atlas: Atlas | null) {
    this._atlas = atlas;
  }
  set startFrameIndex(index: number) {
    this._startFrameIndex = index;
  }
  set fps(fps: number) {
    this._fps = fps;
  }
  set timeScale(timeScale: number) {
    this._timeScale = timeScale;
  }
  set delay(seconds: number) {
    this._delay = seconds;
  }
  set loop(loop: boolean) {
    this._loop = loop;
  }
  set stopOnLastFrame(stops: boolean) {
    this._stopOnLastFrame = stops;
  }

  /** The next frame to show. A new run continues from it. */
  get currentFrameIndex(): number {
    return this.#frameIndex;
  }
  set currentFrameIndex(index: number) {
    this.#frameIndex = index;
  }

  /** The animation that used this component last. */
  get animation(): Animation | null {
    return this.#animation;
  }
  set animation(animation: Animation | null) {
    this.#animation = animation;
  }

  isPlayingNow(): boolean {
    return this.#tick !== null;
  }

  override onLoad(): void {
    this.#frameIndex = this._startFrameIndex;
    if (this._playOnLoad) this.run();
  }

  /** Resolves when this run ends, by itself or because it is stopped. */
  run(): Promise<void> {
    this.stop();
    if (!this.isValid) return Promise.resolve();
    const end = new Promise<void>((resolve) => {
      this.#end = resolve;
    });
    this.#tick = () => this.#showNext();
    // One more than there are frames: the last call ends the run.
    const calls = this._loop ? Number.POSITIVE_INFINITY : this.#frames.length + 1;
    this.schedule(this.#tick, 1 / this._fps / this._timeScale, calls, this._delay);
    return end;
  }

  /** With `reset`, it shows the first frame and releases the atlas. */
  stop(reset = false): Promise<void> {
    if (this.#tick) this.unschedule(this.#tick);
    this.#tick = null;
    this.#end();
    if (reset) {
      this.#show(this._startFrameIndex);
      this._atlas = null;
    }
    return Promise.resolve();
  }

  override onDestroy(): void {
    this.stop();
  }

  get #frames() {
    return this._atlas?.frames() ?? [];
  }

  #showNext(): void {
    if (this.#frameIndex >= this.#frames.length) {
      this.#frameIndex = this._startFrameIndex;
      if (!this._loop) {
        this.stop(!this._stopOnLastFrame);
        return;
      }
    }
    this.#show(this.#frameIndex++);
  }

  #show(index: number): void {
    const frame = this.#frames[index];
    const sprite = this.getComponent(Sprite);
    if (frame && sprite) sprite.spriteFrame = frame;
  }
}
