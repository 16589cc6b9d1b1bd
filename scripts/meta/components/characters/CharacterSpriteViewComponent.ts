import { Component, component, reportError, type Sprite, type SpriteFrame } from '@quorvane/stage';
import { AssetsManagerCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerCharactersStrategy';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { service } from '../../../common/services';

/** A character by their number; an empty text is nobody. */
type Character = number | '';

const isSomebody = (character: Character, emotion: string): character is number =>
  character !== '' && emotion !== '';

export function loadFace(character: number, emotion: string): Promise<SpriteFrame | undefined> {
  const { KEY: strategy, TYPE_SPRITE: type } = AssetsManagerCharactersStrategy;
  return service('AssetsManager').loadAsset<SpriteFrame>({
    strategy,
    options: { type, character, emotion },
  });
}

/** The bust of a character in some mood. */
@component('CharacterSpriteViewComponent', {
  menu: 'Ruzid/Common/Components/Characters/CharacterSpriteViewComponent',
})
export class CharacterSpriteViewComponent extends Component {
  _character: Character = dialogCharacters.Rirov;
  _emotion = '';
  _sprite: Sprite | null = null;

  override onLoad(): void {
    if (!this._sprite?.spriteFrame) this.#load().catch(reportError);
  }

  get character(): Character {
    return this._character;
  }
  get emotion(): string {
    return this._emotion;
  }
  get sprite(): Sprite | null {
    return this._sprite;
  }

  async setCharacter(character: Character, emotion: string): Promise<void> {
    if (character !== this._character || emotion !== this._emotion) this.reset();
    if (!isSomebody(character, emotion)) return;
    this._character = character;
    this._emotion = emotion;
    await this.#load();
  }

  reset(): void {
    this._character = '';
    this._emotion = '';
    if (this._sprite) this._sprite.spriteFrame = null;
  }

  async #load(): Promise<void> {
    const { _character: character, _emotion: emotion } = this;
    if (!isSomebody(character, emotion)) {
      if (this._sprite) this._sprite.spriteFrame = null;
      return;
    }
    try {
      const picture = await loadFace(character, emotion);
      // Somebody else may have been asked for meanwhile.
      const isWanted = character === this._character && emotion === this._emotion;
      if (picture && isWanted && this._sprite?.isValid) this._sprite.spriteFrame = picture;
    } catch (error) {
      console.error(`error load character ${character}_${emotion} sprite:`, error);
    }
  }
}
