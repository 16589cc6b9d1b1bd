import { EventEmitter } from '@quorvane/corebits';
import { Component, component, type Node, stopTweens, type Tween, tween, type Vec2 } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { tell } from './helpers/tell';

interface TooltipOptions {
  message?: string;
  position?: Vec2;
}

/** A short text that is shown for a few seconds. */
@component('HintComponent', { menu: 'Ruzid/Common/Components/HintComponent' })
export class HintComponent extends Component {
  // Only `tooltip` emits these. Nothing outside this class listens yet.
  static readonly EVENT_SHOWN = 'shown';
  static readonly EVENT_HIDDEN = 'hidden';

  /** Seconds of a fade. */
  _toggleDuration = 0.2;
  /** Seconds for which the hint stays. */
  _tooltipDuration = 3;
  _label: LocalisedLabel | null = null;
  readonly events = new EventEmitter();
  /** Resolves the current motion's promise when the motion is cut short. */
  #cutShort: (() => void) | null = null;

  isShown(): boolean {
    return this.node.active;
  }

  setMessage(text: string): void {
    showRaw(this._label, text);
  }

  async show(instant = false): Promise<void> {
    await this.#appear(instant);
  }

  async hide(instant = false): Promise<void> {
    await this.#vanish(instant);
  }

  /** Shows the hint for a while. Resolves when it is hidden again, or when another call interrupts it. */
  async tooltip({ message, position }: TooltipOptions = {}): Promise<void> {
    if (message !== undefined) this.setMessage(message);
    if (position) this.node.position = position;
    if (!(await this.#appear())) return;
    void tell(this.events, HintComponent.EVENT_SHOWN);
    if (!(await this.#play((motion) => motion.delay(this._tooltipDuration)))) return;
    if (await this.#vanish()) await tell(this.events, HintComponent.EVENT_HIDDEN);
  }

  /** Shows the hint if it is hidden. Resolves when it has faded in, or when another call interrupts it. */
  async tooltipIfHidden(): Promise<void> {
    if (this.isShown()) return;
    await new Promise<void>((resolve) => {
      this.events.once(HintComponent.EVENT_SHOWN, resolve);
      void this.tooltip().then(resolve);
    });
  }

  #appear(instant = false): Promise<boolean> {
    this.node.opacity = 0;
    this.node.active = true;
    return this.#fadeTo(255, instant);
  }

  async #vanish(instant = false): Promise<boolean> {
    const isOver = await this.#fadeTo(0, instant);
    if (isOver) this.node.active = false;
    return isOver;
  }

  #fadeTo(opacity: number, instant: boolean): Promise<boolean> {
    return this.#play((motion) =>
      instant ? motion.set({ opacity }) : motion.to(this._toggleDuration, { opacity }),
    );
  }

  /** Resolves to false if the motion was interrupted or the hint destroyed. */
  #play(addSteps: (motion: Tween<Node>) => unknown): Promise<boolean> {
    stopTweens(this.node);
    this.#cutShort?.();
    const motion = tween(this.node);
    addSteps(motion);
    return new Promise((resolve) => {
      this.#cutShort = () => resolve(false);
      void motion.start().finished.then(() => resolve(this.isValid));
    });
  }
}
