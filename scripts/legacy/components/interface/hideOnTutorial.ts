import { Component, component, globalEvents, type Node, stopTweens, tween } from '@quorvane/stage';
import { HudEvents } from '#scripts/common/HudEvents';

/** Seconds. */
const FADE = 0.3;

/** Hides its target while the tutorial shows something. Not used yet. */
@component('hideOnTutorial')
export class hideOnTutorial extends Component {
  isInstant = false;
  /** Without a target its own node becomes invisible, but only if `isInstant` is set. */
  target: Node | null = null;

  override onLoad(): void {
    globalEvents.on(HudEvents.SHOW_TUTORIAL_STEP, this.hide, this);
    globalEvents.on(HudEvents.HIDE_TUTORIAL_STEP, this.show, this);
  }

  hide(): void {
    this.#toggle(false);
  }

  show(): void {
    this.#toggle(true);
  }

  #toggle(isShown: boolean): void {
    const { target, isInstant } = this;
    const opacity = isShown ? 255 : 0;
    if (!target) {
      if (isInstant) this.node.opacity = opacity;
      return;
    }
    if (isInstant) {
      target.active = isShown;
      return;
    }
    stopTweens(target);
    if (isShown) target.active = true;
    const fade = tween(target).to(FADE, { opacity });
    if (!isShown) fade.set({ active: false });
    fade.start();
  }
}
