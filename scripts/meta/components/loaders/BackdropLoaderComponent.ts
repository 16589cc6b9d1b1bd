import {
  Component,
  component,
  type Easing,
  type EasingName,
  type Node,
  type Skeleton,
  stopTweens,
  tween,
} from '@quorvane/stage';
import type { SpinnerProgressComponent } from './SpinnerProgressComponent';

interface FadeOptions {
  /** Seconds, like the `delay` of `show`. */
  duration?: number;
  easing?: EasingName | Easing;
}

/** One call of `show` or `hide`. */
interface Course {
  /** False once it is over or another call has replaced it. */
  isOn: boolean;
  /** Each ends something that the call waits for. */
  readonly waits: (() => void)[];
}

/** Seconds of the shortest fade. */
const MIN_DURATION = 0.15;
/** Seconds that the cat may take to get up. */
const CAT_TIMEOUT = 2;

/** A loader with an animated cat, shown while a window loads. Each call replaces the one before. */
@component('BackdropLoaderComponent', { menu: 'Ruzid/Common/Components/BackdropLoaderComponent' })
export class BackdropLoaderComponent extends Component {
  _loaderNode: Node | null = null;
  _progressComponent: SpinnerProgressComponent | null = null;
  _spine: Skeleton | null = null;
  #course: Course = { isOn: false, waits: [] };

  override onLoad(): void {
    if (this._loaderNode) this._loaderNode.active = false;
  }

  override onDestroy(): void {
    this.clearState();
  }

  /** Whether the loader is visible, or soon will be. */
  get isOn(): boolean {
    return this._loaderNode?.isValid === true && this._loaderNode.active;
  }

  setProgress(percent = 0, completed = 0, total = 0): void {
    this._progressComponent?.setProgress(percent, completed, total);
  }

  /** Resolves when the loader is visible and the cat is up, or when another call replaces this one. */
  async show({ duration, delay, easing }: FadeOptions & { delay?: number } = {}): Promise<void> {
    const loader = this._loaderNode;
    if (!loader?.isValid) return;
    const seconds = Math.max(MIN_DURATION, duration || 0);
    const wait = Math.max(0, delay || 0);
    const course = this.#begin();
    loader.opacity = 0;
    loader.active = true;
    this.#setCat(true, 0);
    // Fades get half as long again as they should take.
    await this.#within(1.5 * (seconds + wait), fade(loader, 255, seconds, { wait, easing }));
    if (!course.isOn) return;
    this.#setCat(true, 255);
    const isUp = await this.#within(CAT_TIMEOUT, this.#playCat('catStart'));
    if (!course.isOn) return;
    if (this._spine) this._spine.onComplete = null;
    if (isUp) this.#cat?.setAnimation(0, 'catIdle', true);
  }

  /**
   * Resolves when the loader is gone, after its fade or the cat's last animation, whichever is faster; or
   * when another call replaces this one.
   */
  async hide({ duration, easing }: FadeOptions = {}): Promise<void> {
    const loader = this._loaderNode;
    if (!loader?.isValid || !loader.active) return;
    const seconds = Math.max(MIN_DURATION, duration || 0);
    const course = this.#begin();
    // If the player hasn't seen the loader appear, it goes at once.
    if (loader.opacity > 0) {
      const ends = [fade(loader, 0, seconds, { easing })];
      this.#cat?.setMix('catIdle', 'catEnd', 0.1);
      if (this.#cat) ends.push(this.#playCat('catEnd'));
      await this.#within(1.5 * seconds, Promise.race(ends));
      if (!course.isOn) return;
    }
    this.clearState();
    if (!loader.isValid) return;
    loader.opacity = 0;
    loader.active = false;
    this.#setCat(false, 0);
  }

  /** Stops everything under way, and resolves the promises that wait for it. */
  clearState(): void {
    if (this._loaderNode) stopTweens(this._loaderNode);
    if (this._spine) this._spine.onComplete = null;
    this.#course.isOn = false;
    for (const end of this.#course.waits.splice(0)) end();
  }

  #begin(): Course {
    this.clearState();
    this.#course = { isOn: true, waits: [] };
    return this.#course;
  }

  /** Resolves to false if the time runs out before `end` comes. */
  #within(seconds: number, end: Promise<unknown>): Promise<boolean> {
    return new Promise((resolve) => {
      // A page timer, since the game's own clock may be what stands still.
      const timer = setTimeout(resolve, 1000 * seconds, false);
      const finish = (): void => {
        clearTimeout(timer);
        resolve(true);
      };
      this.#course.waits.push(finish);
      void end.then(finish);
    });
  }

  get #cat(): Skeleton | null {
    return this._spine?.isValid ? this._spine : null;
  }

  #setCat(active: boolean, opacity: number): void {
    const node = this.#cat?.node;
    if (!node) return;
    node.opacity = opacity;
    node.active = active;
  }

  /** Resolves when the animation is over, or at once if the cat doesn't have it. */
  #playCat(name: string): Promise<void> {
    const cat = this.#cat;
    const entry = cat?.setAnimation(0, name, false);
    if (!cat || !entry) return Promise.resolve();
    return new Promise((resolve) => {
      cat.onComplete = (completed) => {
        if (completed === entry) resolve();
      };
    });
  }
}

function fade(
  node: Node,
  opacity: number,
  seconds: number,
  { wait = 0, easing }: { wait?: number; easing?: EasingName | Easing },
): Promise<void> {
  const motion = tween(node);
  if (wait > 0) motion.delay(wait);
  return motion.to(seconds, { opacity }, { easing }).start().finished;
}
