import {
  type Action,
  Component,
  call,
  component,
  delay,
  ease,
  fadeIn,
  fadeOut,
  forever,
  type Node,
  progress,
  run,
  sequence,
  stopAction,
  type Vec2,
  vec2,
} from '@quorvane/stage';
import { TouchWatcher } from './TouchWatcher';

/**
 * A hand that points at one place or moves along several. It hides while the player drags on its input
 * targets. Its node must be stored active; the hand hides itself when it is loaded.
 */
@component('CursorComponent', { menu: 'UI-Kit/Cursor/CursorComponent' })
export class CursorComponent extends Component {
  static readonly MOVE_ACTION_TAG = 1000;
  static readonly SHOW_ACTION_TAG = 1100;

  /** Seconds from one stop to the next. */
  _moveDuration = 1;
  _fadeDuration = 0.125;
  /** Seconds before the hand appears, and between two rounds. */
  _waitDuration = 0.5;

  protected _repeatForever = true;
  /** Each group of nodes is one stop, in the middle between them. */
  private _movePath: readonly (readonly Node[])[] = [];
  /** The path that is shown now. The nodes it leads to may still be moving. */
  #shownPath: readonly (readonly Node[])[] = [];
  /** The hand's place on the path: 0 is the first stop, 1.5 is halfway between the second and the third. */
  #passed = 0;
  private _hideOnTouchStart = false;
  /** Hidden only because the player drags. */
  private _hiddenOnTouchMove = false;
  private _defaultScale: number | null = null;
  #inputTargets: readonly Node[] = [];
  #scheduledShow: (() => void) | null = null;
  /** Called when the current fade ends, or when the node is disabled before that. */
  #afterFade: (() => void) | null = null;
  readonly #autoHide = (): void => this._hide(true);
  readonly #watcher = new TouchWatcher({
    start: () => {
      if (this._hideOnTouchStart) this._hide(false);
    },
    move: () => {
      if (this._hideOnTouchStart) return;
      // Set before the hand hides, so that the watcher still reports the end of the drag.
      this._hiddenOnTouchMove = true;
      this._hide(false);
    },
    end: () => {
      if (!this._hiddenOnTouchMove) return;
      void this.show(false);
      this._hiddenOnTouchMove = false;
    },
  });

  override onLoad(): void {
    this._hide(false);
    this._defaultScale = this.node.scale;
  }

  override update(): void {
    this.#stand(this.#passed);
  }

  override onDisable(): void {
    this.#endFade();
  }

  override onDestroy(): void {
    this.#afterFade = null;
    this.#watcher.stop();
  }

  /** Resolves before the hand is visible. With a `duration` above 0, it hides after that many seconds. */
  async show(animate = true, duration = 0, waitDuration = this._waitDuration): Promise<void> {
    this.#reset();
    this.#scheduledShow = () => {
      this.#scheduledShow = null;
      if (isThere(this._movePath)) this.#appear(animate, duration);
    };
    // Timers that are set while the node is inactive run all the same.
    this.scheduleOnce(this.#scheduledShow, waitDuration);
  }

  /** Starts only after the caller's synchronous code, so it also cancels a `show` called right after it. */
  async hide(animate = true): Promise<void> {
    await Promise.resolve();
    // Otherwise the end of a drag would show the hand again.
    this.#watcher.stop();
    this._hiddenOnTouchMove = false;
    this._hide(animate);
  }

  /** Takes effect the next time the hand is shown. */
  setMovePath(path: readonly (readonly Node[])[]): void {
    this._movePath = path;
  }

  /** The hand reacts to touches on these nodes from the next time it is shown. */
  setInputTargets(targets: readonly Node[] = []): void {
    this.#watcher.stop();
    this._hiddenOnTouchMove = false;
    this.#inputTargets = targets;
  }

  /** If false, a hand that moves along a path does so only once, and is invisible after that. */
  setRepeatForever(flag: boolean): void {
    this._repeatForever = flag;
  }

  /** If true, a touch hides the hand until the next `show`; if false, it is only hidden during a drag. */
  setHideOnTouchStart(flag: boolean): void {
    this._hideOnTouchStart = flag;
  }

  setScale(scale: number | null = this._defaultScale): void {
    if (scale !== null) this.node.scale = scale;
  }

  /** This hand has no states; those of `SpineCursorComponent` are animations. */
  setState(_name: string): void {}

  setDefaultState(): void {}

  protected _beforeShow(): void {
    if (!this._hiddenOnTouchMove) this.#watcher.start(this.#inputTargets);
  }

  protected _afterHide(): void {
    if (!this._hiddenOnTouchMove) this.#watcher.stop();
  }

  protected _hide(animate: boolean): void {
    this.#reset();
    if (!this.isValid || !this.node.active) return;
    const disappear = (): void => {
      this.node.opacity = 0;
      this.node.active = false;
      this._afterHide();
    };
    if (animate) this.#fade(fadeOut(this._fadeDuration), disappear);
    else disappear();
  }

  #appear(animate: boolean, duration: number): void {
    this.node.opacity = 0;
    this.node.active = true;
    this._beforeShow();
    // A group without nodes is no stop.
    this.#shownPath = this._movePath.filter((group) => group.length > 0);
    this.#stand(0);
    const legs = this.#shownPath.length - 1;
    if (legs > 0) this.#travel(legs);
    if (animate) this.#fade(fadeIn(this._fadeDuration));
    else this.node.opacity = 255;
    if (duration > 0) this.scheduleOnce(this.#autoHide, duration);
  }

  #travel(legs: number): void {
    const round = sequence(
      call(() => this.#stand(0)),
      // Brings the hand back in later rounds; `#appear` shows it in the first one.
      ease(fadeIn(this._fadeDuration), 'easeInExpo'),
      ease(
        progress(legs * this._moveDuration, (share) => this.#stand(share * legs)),
        'sineOut',
      ),
      ease(fadeOut(this._fadeDuration), 'easeInExpo'),
      delay(this._waitDuration),
    );
    void run(this.node, this._repeatForever ? forever(round) : round, CursorComponent.MOVE_ACTION_TAG);
  }

  /** Places the hand on its path, `passed` stops from the start. */
  #stand(passed: number): void {
    this.#passed = passed;
    const from = this.#shownPath[Math.floor(passed)];
    if (!from || !isThere(this.#shownPath)) return;
    const start = this.#placeOf(from);
    const end = this.#placeOf(this.#shownPath[Math.ceil(passed)] ?? from);
    const share = passed % 1;
    this.node.position = vec2(start.x + (end.x - start.x) * share, start.y + (end.y - start.y) * share);
  }

  /** The middle of these nodes, in the space of the hand's parent. */
  #placeOf(group: readonly Node[]): Vec2 {
    const centre = vec2();
    for (const node of group) {
      const { x, y } = node.toWorld(vec2());
      centre.x += x / group.length;
      centre.y += y / group.length;
    }
    return this.node.parent?.toLocal(centre) ?? centre;
  }

  #reset(): void {
    stopAction(this.node, CursorComponent.SHOW_ACTION_TAG);
    stopAction(this.node, CursorComponent.MOVE_ACTION_TAG);
    this.#afterFade = null;
    this.#shownPath = [];
    this.unschedule(this.#autoHide);
    if (this.#scheduledShow) this.unschedule(this.#scheduledShow);
    this.#scheduledShow = null;
  }

  #fade(fade: Action, onEnd = (): void => {}): void {
    this.#afterFade = onEnd;
    void run(this.node, ease(fade, 'easeInExpo'), CursorComponent.SHOW_ACTION_TAG).then(() => {
      if (this.#afterFade === onEnd) this.#endFade();
    });
  }

  #endFade(): void {
    const then = this.#afterFade;
    this.#afterFade = null;
    if (this.isValid) then?.();
  }
}

const isThere = (path: readonly (readonly Node[])[]): boolean =>
  path.flat().every((node) => node.isValid && node.activeInHierarchy);
