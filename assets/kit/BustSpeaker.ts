import { SpeakerComponent } from '@quorvane/playrig';
import { component, loadAsset, reportError, Sprite, SpriteFrame } from '@quorvane/stage';

/** The bust of a character. Its pictures are large, so each is fetched when it is needed. */
@component('BustSpeaker', { requires: [Sprite] })
export class BustSpeaker extends SpeakerComponent {
  _character = '';
  _emotion = 'calm';

  override onEnable(): void {
    this.#showEmotion().catch(reportError);
  }

  /** Nobody has to wait for a picture: the words count more. */
  override async setEmotion(emotion: string): Promise<void> {
    this._emotion = emotion;
    if (this.isRunning) this.#showEmotion().catch(reportError);
  }

  async #showEmotion(): Promise<void> {
    const { _character: name, _emotion: emotion } = this;
    const frame = await loadAsset(SpriteFrame, `resources/characters/${name}/sprite/${name}_${emotion}`);
    const sprite = this.isValid && emotion === this._emotion ? this.getComponent(Sprite) : null;
    if (sprite) sprite.spriteFrame = frame;
  }
}
