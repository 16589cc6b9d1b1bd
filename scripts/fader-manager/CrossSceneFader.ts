import { Inject } from '@quorvane/corebits';
import {
  BlockInput,
  component,
  ease,
  fadeTo,
  isConnectionLost,
  type Label,
  type Node,
  type ProgressBar,
  run,
  scaleTo,
  stopAllActions,
  Widget,
} from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LoadingData } from '#scripts/scene-manager/SceneManagerContext';
import { BaseFader } from './BaseFader';
import { CurtainProgress } from './CurtainProgress';
import { colorLabels, fillHolder } from './dress';
import type { FaderConfigType } from './FaderConfigType';
import type { FaderManagerAssetsResolver } from './FaderManagerAssetsResolver';
import type { FaderManagerController } from './FaderManagerController';
import { startDots, stopDots } from './loadingDots';

/**
 * Seconds to wait after each fade. The curtain stays closed for at least this time, or it would flicker
 * when a scene loads quickly. After it has faded out, it still keeps touches from the scene for as long.
 */
const HOLD = 0.5;
/** Seconds of a fade without animation. */
const AT_ONCE = 0.001;
/** The curtain shrinks from this scale while it fades in, and grows back while it fades out. */
const HIDDEN_SCALE = 1.2;
/** Seconds: how long a fade-out waits for the progress bar to fill up, and how often it checks. */
const BAR_TIMEOUT = 1.5;
const BAR_CHECK_INTERVAL = 0.05;
/** The progress at which the bar counts as full. */
const BAR_ARRIVED = 0.98;
/** Seconds before a fade-out, in which the player sees the full bar. */
const FADE_OUT_DELAY = 0.1;
/** Milliseconds between two steps of the fake progress. */
const FAKE_PROGRESS_INTERVAL = 500;

interface CurtainLine {
  setString(key: TextKey, data: readonly unknown[]): void;
}

interface Logo {
  readonly node: Node;
  /** Shows the logo. */
  init(): void;
}

/** The curtain covers every change of scene and shows its progress. It outlives the scenes. */
@component('CrossSceneFader', {
  requires: [BlockInput],
  menu: 'scene-manager/interface/CrossSceneFader',
})
export class CrossSceneFader extends BaseFader {
  /** Seconds of a fade. */
  _animateTime = 0.2;
  /** Seconds until the next dot appears behind the loading text. */
  _dotsAnimateTime = 0.8;
  _dotsSymbol = '.';
  _dotsCount = 3;
  /** Holds the loading text and the progress bar. */
  _infoLayout: Node | null = null;
  _loadingLabel: Label | null = null;
  _loadingDotsLabel: Label | null = null;
  /** What the loading label says. */
  _loadingText: CurtainLine | null = null;
  _backgroundTarget: Node | null = null;
  _foregroundTarget: Node | null = null;
  _foregroundShadowTarget: Node | null = null;
  _progressBar: ProgressBar | null = null;
  _progressBarContainer: Node | null = null;
  _progressBarLabel: CurtainLine | null = null;
  /** The labels that take the colours of a look. */
  _loadingLabels: Label[] = [];
  _loadingLabelOutlineSize = 2;
  _version: Node | null = null;
  _logo: Logo | null = null;
  /** The age rating, for stores that demand one. */
  _ageRatingSamsung: Node | null = null;

  @Inject('FaderManager') private readonly _faderManager!: FaderManagerController;
  @Inject('FaderAssetResolver') private readonly _faderAssetResolver!: FaderManagerAssetsResolver;

  readonly #progress = new CurtainProgress();
  #look: FaderConfigType | null = null;
  #showsPercent = false;
  #percent = '';
  /** Whether the loading text says that the connection is lost. */
  #saysConnectionLost = false;
  #tellProgress: ((progress: number) => void) | null = null;
  #closed: Promise<unknown> = Promise.resolve();
  /** The scheduled step of the fake progress. */
  #pretend = (): void => {};

  override onLoad(): void {
    this.#blocker.enabled = false;
    this.enableAgeRating(false);
    this.setLoadingTextVisible(false);
    for (const part of this.#parts) part.opacity = 0;
    // Registered last, since the manager may use it at once.
    this.#register();
  }

  override update(dt: number): void {
    this.#progress.advance(dt);
    const { shown } = this.#progress;
    if (this._progressBar) this._progressBar.progress = shown;
    if (this.#showsPercent && this._progressBarContainer?.active)
      this.#showPercent(Math.min(100, shown * 100).toFixed(2));
    this.#tellProgress?.(shown);
    this.#updateLoadingText();
  }

  /** Gives the curtain its look for one scene change. */
  async prepare(look: FaderConfigType): Promise<void> {
    const { background, foreground, foregroundShadow } = look.content;
    this.#undress();
    this.#percent = '';
    if (this.#showsPercent) this.#showPercent('0');
    // Without the percentage, the label never changes. At present, all scene changes show it.
    else this._progressBarLabel?.setString('progressValue', [0, 100]);
    this.#look = look;
    for (const [i, item] of [background, foreground, foregroundShadow].entries()) {
      await fillHolder(this.#holders[i], item, this._faderAssetResolver);
    }
    colorLabels(this._loadingLabels, look.style?.labelLoading, this._loadingLabelOutlineSize);
  }

  /** Whether the curtain is closed. It also counts as closed while it fades. */
  get isClosed(): boolean {
    return this.#blocker.enabled;
  }

  /** Completes when the curtain hides the scene, which is before the fade-in has ended. */
  get closed(): Promise<unknown> {
    return this.#closed;
  }

  override async onFadeIn(): Promise<void> {
    // After the launch scene, the curtain may still be closed. Fading in anew would show what is behind it.
    const wasClosed = this.#blocker.enabled;
    this.#blocker.enabled = true;
    if (this._infoLayout) this._infoLayout.active = true;
    if (!wasClosed) {
      this.node.scale = HIDDEN_SCALE;
      for (const part of this.#parts) part.opacity = 0;
    }
    const isWhole = this.#parts.every((part) => !part.active || part.opacity === 255);
    // A curtain that already hid the whole scene needn't do so for the minimum time again.
    if (!isWhole) {
      this.#closed = this.#fade(255, 1, this.#look?.animation?.enableFadeIn);
      if (!(await this.#closed)) return;
      this.#fitScreen();
      if (!(await this._wait(HOLD))) return;
    }
    this.#startDots();
  }

  override async onFadeOut(): Promise<void> {
    if (!this.#blocker.enabled) return;
    if (this._progressBarContainer?.active && !(await this.#letBarArrive())) return;
    this.#tellProgress?.(1);
    if (!(await this._wait(FADE_OUT_DELAY))) return;
    if (!(await this.#fade(0, HIDDEN_SCALE, this.#look?.animation?.enableFadeOut))) return;
    if (!(await this._wait(HOLD))) return;
    this.#blocker.enabled = false;
    this.#fitScreen();
    stopDots(this._loadingDotsLabel);
    this.reset();
    // Otherwise the transparent layers would be drawn in every frame of the scene.
    this.#undress();
    if (this._infoLayout) this._infoLayout.active = false;
  }

  initLogo(): void {
    this._logo?.init();
  }

  setLoadingTextVisible(isVisible: boolean): void {
    for (const label of [this._loadingLabel, this._loadingDotsLabel])
      if (label) label.node.active = isVisible;
    stopDots(this._loadingDotsLabel);
    if (isVisible) this.#startDots();
  }

  disableLogo(): void {
    if (this._logo) this._logo.node.active = false;
  }

  disableVersion(): void {
    if (this._version) this._version.active = false;
  }

  enableAgeRating(isEnabled: boolean): void {
    if (this._ageRatingSamsung) this._ageRatingSamsung.active = isEnabled;
  }

  enableProgressBar(isEnabled: boolean): void {
    if (this._progressBarContainer) this._progressBarContainer.active = isEnabled;
  }

  enablePercentView(isEnabled: boolean): void {
    this.#showsPercent = isEnabled;
  }

  updateProgressBarByValue(progress: LoadingData): void {
    this.#progress.report(progress);
  }

  /** `progress` is from 0 to 1. It is shown until the next frame, when `update` sets the bar again. */
  updateProgressBarByPercent(progress: number): void {
    if (this._progressBar) this._progressBar.progress = Math.max(0, Math.min(1, progress));
  }

  override startFakeProgress(percent: number, milliseconds: number): void {
    this.stopFakeProgress();
    const share = percent / 100;
    const steps = Math.max(1, Math.floor(milliseconds / FAKE_PROGRESS_INTERVAL));
    this.#progress.startFakeProgress(share);
    this.#pretend = () => this.#progress.addFakeProgress(share / steps);
    this.schedule(this.#pretend, FAKE_PROGRESS_INTERVAL / 1000, steps);
  }

  override stopFakeProgress(): void {
    this.unschedule(this.#pretend);
    this.#progress.stopFakeProgress();
  }

  /** Until the curtain is open, `callback` gets what the bar shows, from 0 to 1, in every frame. */
  setCallbackProgress(callback: (progress: number) => void): void {
    this.#tellProgress = callback;
  }

  override reset(): void {
    this.stopFakeProgress();
    this.#progress.reset();
    this.#tellProgress = null;
    this.updateProgressBarByPercent(0);
  }

  #register(): void {
    try {
      this._faderManager.setComponentInstance(this);
    } catch (error) {
      console.error('FaderManager not found', error);
    }
  }

  get #blocker(): BlockInput {
    return this.getComponent(BlockInput)!;
  }

  get #holders(): readonly (Node | null)[] {
    return [this._backgroundTarget, this._foregroundTarget, this._foregroundShadowTarget];
  }

  #undress(): void {
    for (const holder of this.#holders) {
      if (!holder) continue;
      stopAllActions(holder);
      holder.destroyAllChildren();
    }
  }

  /** If the phone was turned while the curtain was enlarged, the curtain is too small now. */
  #fitScreen(): void {
    this.node.scale = 1;
    this.getComponent(Widget)?.refresh();
  }

  /** The nodes that fade. */
  get #parts(): Node[] {
    return [
      ...this.#holders,
      this._infoLayout,
      this._logo?.node,
      this._version,
      this._ageRatingSamsung,
    ].filter((part) => part != null);
  }

  /** Returns false if another fade has taken over. */
  async #fade(opacity: number, scale: number, isAnimated = true): Promise<boolean> {
    const seconds = isAnimated ? this._animateTime : AT_ONCE;
    stopAllActions(this.node);
    void run(this.node, ease(scaleTo(seconds, scale), 'quintIn'));
    for (const part of this.#parts) {
      stopAllActions(part);
      // An inactive part would only begin to fade when it is shown.
      if (part.active) void run(part, ease(fadeTo(seconds, opacity), 'quintIn'));
      else part.opacity = opacity;
    }
    return this._wait(seconds);
  }

  /** Fills the progress bar. Returns false if another fade has taken over. */
  async #letBarArrive(): Promise<boolean> {
    this.unschedule(this.#pretend);
    this.#progress.fill();
    for (
      let waited = 0;
      waited < BAR_TIMEOUT && this.#progress.shown < BAR_ARRIVED;
      waited += BAR_CHECK_INTERVAL
    ) {
      if (!(await this._wait(BAR_CHECK_INTERVAL))) return false;
    }
    return true;
  }

  #startDots(): void {
    startDots(this._loadingDotsLabel, {
      symbol: this._dotsSymbol,
      count: this._dotsCount,
      seconds: this._dotsAnimateTime,
    });
  }

  /** Tells the player when the curtain is waiting for the connection. */
  #updateLoadingText(): void {
    const isLost = this.#blocker.enabled && isConnectionLost();
    if (isLost === this.#saysConnectionLost) return;
    this.#saysConnectionLost = isLost;
    this._loadingText?.setString(isLost ? 'waitingForConnection' : 'loading', []);
  }

  #showPercent(percent: string): void {
    if (percent === this.#percent) return;
    this.#percent = percent;
    this._progressBarLabel?.setString('percentAmount', [percent]);
  }
}
