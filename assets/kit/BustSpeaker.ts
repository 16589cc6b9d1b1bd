import { SpeakerComponent } from '@quorvane/playrig';
import { component, reportError } from '@quorvane/stage';
import { type DialogCharacter, dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { BustMotion } from '#scripts/meta/components/characters/BustMotion';
import { CharacterSpriteViewComponent } from '#scripts/meta/components/characters/CharacterSpriteViewComponent';

/** Lets the bust on its node speak in a tutorial. Loads the large pictures only when they are needed. */
@component('BustSpeaker', { requires: [CharacterSpriteViewComponent, BustMotion] })
export class BustSpeaker extends SpeakerComponent {
  _character: DialogCharacter = 'Doravi';
  _emotion = 'calm';

  override onEnable(): void {
    this.#showEmotion();
  }

  /** Doesn't wait for the picture: the words matter more. */
  override async setEmotion(emotion: string): Promise<void> {
    if (emotion !== this._emotion) this.getComponent(BustMotion)?.feel(emotion);
    this._emotion = emotion;
    if (this.isRunning) this.#showEmotion();
  }

  #showEmotion(): void {
    const view = this.getComponent(CharacterSpriteViewComponent);
    view?.setCharacter(dialogCharacters[this._character], this._emotion).catch(reportError);
  }
}
