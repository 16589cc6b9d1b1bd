import { component, type Node, tween } from '@quorvane/stage';
import { AnimatedCharacterLayoutComponent } from './AnimatedCharacterLayoutComponent';

/** An animated character with a speech bubble. */
@component('CharacterBubbleAnimatedCharacterLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Common/AnimatedCharacterLayoutComponent',
})
export class CharacterBubbleAnimatedCharacterLayoutComponent extends AnimatedCharacterLayoutComponent {
  _bubble: Node | null = null;
  #isSpeaking = false;

  /** Does nothing while the bubble is still shown. */
  async showBubble(): Promise<void> {
    if (this.#isSpeaking || !this._bubble) return;
    this.#isSpeaking = true;
    const bubble = tween(this._bubble)
      .to(0.4, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' })
      .delay(2)
      .to(0.4, { scaleX: 0, scaleY: 0 }, { easing: 'backIn' });
    await bubble.start().finished;
    this.#isSpeaking = false;
  }
}
