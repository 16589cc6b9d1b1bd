import { Component, component } from '@quorvane/stage';
import { FaderStateType } from './FaderStateType';

/** Base class of components that cover the screen and uncover it again. */
@component('BaseFader', { menu: 'scene-manager/interface/BaseFader' })
export class BaseFader extends Component {
  /**
   * As this isn't `FadedOut`, the first fade-in counts as an interrupting one. That makes no difference to
   * `CrossSceneFader`.
   */
  #state = FaderStateType.FadeOut;
  #interrupt = (): void => {};
  #interrupted = new Promise<false>(() => {});

  /** Completes when the screen is covered, or when another fade interrupts this one. */
  async doFadeIn(): Promise<void> {
    const isInterrupting = this.#begin(FaderStateType.FadeIn, FaderStateType.FadedOut);
    await this.onFadeIn(isInterrupting);
    if (this.#state === FaderStateType.FadeIn) this.#state = FaderStateType.FadedIn;
  }

  /** Completes when the screen is uncovered, or when another fade interrupts this one. */
  async doFadeOut(): Promise<void> {
    const isInterrupting = this.#begin(FaderStateType.FadeOut, FaderStateType.FadedIn);
    await this.onFadeOut(isInterrupting);
    if (this.#state === FaderStateType.FadeOut) this.#state = FaderStateType.FadedOut;
  }

  /** Covers the screen. `isInterrupting`: the last fade hasn't ended, or covered the screen, too. */
  async onFadeIn(_isInterrupting: boolean): Promise<void> {
    throw new Error('Method not implemented.');
  }

  /** Uncovers the screen. `isInterrupting`: the last fade hasn't ended, or uncovered the screen, too. */
  async onFadeOut(_isInterrupting: boolean): Promise<void> {
    throw new Error('Method not implemented.');
  }

  /** Called when a fade begins before the last one has ended, or repeats it. Ends the waits of that fade. */
  onRequireStopAnimations(): void {
    this.#interrupt();
  }

  override onDestroy(): void {
    this.#interrupt();
  }

  reset(): void {}
  /** For a scene whose real progress nothing reports: fills `percent` of the bar in that time. */
  startFakeProgress(_percent: number, _milliseconds: number): void {}
  stopFakeProgress(): void {}

  /** Waits in frame time. Returns false if the fade has been interrupted. */
  protected _wait(seconds: number): Promise<boolean> {
    const timeout = new Promise<true>((resolve) => this.scheduleOnce(() => resolve(true), seconds));
    return Promise.race([timeout, this.#interrupted]);
  }

  #begin(next: FaderStateType, expected: FaderStateType): boolean {
    const isInterrupting = this.#state !== expected;
    if (isInterrupting) this.onRequireStopAnimations();
    this.#interrupted = new Promise((resolve) => {
      this.#interrupt = () => resolve(false);
    });
    this.#state = next;
    return isInterrupting;
  }
}
